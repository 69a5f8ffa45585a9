using System.Diagnostics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>
/// Finds out once, soon after the start, whether the graphics card is quick. Then the world is drawn twice as wide and high, which smooths every edge;
/// a renderer on the processor never is.
/// </summary>
internal sealed class CardTrial
{
    private const int FirstFrame = 45, Frames = 6;

    /// <summary>Milliseconds for a whole picture of the world, so that four times the pixels still leave room.</summary>
    private const double Quick = 3.5;
    private int _frame;
    private long _start;
    private double _sum;

    /// <summary>The smallest scale to draw with.</summary>
    public float Scale { get; private set; } = 1;

    private bool IsRunning => _frame is >= FirstFrame and < FirstFrame + Frames;

    public void Begin()
    {
        _frame = Math.Min(_frame + 1, FirstFrame + Frames + 1);
        _start = IsRunning ? Stopwatch.GetTimestamp() : 0;
    }

    /// <param name="last">What was drawn last: reading it waits until the card has done everything.</param>
    public unsafe void End(DrawTarget last)
    {
        if (!IsRunning)
        {
            return;
        }

        Raylib.MemFree(Rlgl.ReadTexturePixels(last.Color.Id, last.Width, last.Height, PixelFormat.UncompressedR8G8B8A8));
        _sum += Stopwatch.GetElapsedTime(_start).TotalMilliseconds;
        if (_frame == FirstFrame + Frames - 1 && _sum / Frames < Quick)
        {
            Scale = 2;
        }
    }
}
