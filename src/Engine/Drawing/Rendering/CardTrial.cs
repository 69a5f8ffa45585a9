using System.Diagnostics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>
/// Finds out once, soon after the world has come, whether the graphics card is quick. Then the world is drawn twice as wide and high, which smooths every edge;
/// a renderer on the processor never is.
/// </summary>
internal sealed class CardTrial
{
    private const int FirstFrame = 45, Frames = 6;

    /// <summary>While a scene loads there is little to draw, which every renderer does quickly.</summary>
    private const int FullWorld = 15;

    /// <summary>Milliseconds for a whole picture of the world, so that four times the pixels still leave room.</summary>
    private const double Quick = 3.5;
    private int _frame;
    private long _start;
    private double _sum;

    /// <summary>The smallest scale to draw with.</summary>
    public float Scale { get; private set; } = 1;

    public void Begin() => _start = _frame is >= FirstFrame and < FirstFrame + Frames ? Stopwatch.GetTimestamp() : 0;

    /// <param name="last">What was drawn last: reading it waits until the card has done everything.</param>
    public unsafe void End(DrawTarget last, int drawCalls)
    {
        if (_frame >= FirstFrame + Frames || drawCalls < FullWorld)
        {
            return;
        }

        _frame++;
        if (_start == 0)
        {
            return;
        }

        Raylib.MemFree(Rlgl.ReadTexturePixels(last.Color.Id, last.Width, last.Height, PixelFormat.UncompressedR8G8B8A8));
        _sum += Stopwatch.GetElapsedTime(_start).TotalMilliseconds;
        if (_frame == FirstFrame + Frames && _sum / Frames < Quick)
        {
            Scale = 2;
        }
    }
}
