using System.Diagnostics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>
/// Finds out, soon after the world has come, whether the graphics card is quick. Then the world is drawn up to twice as wide and high, which smooths every edge;
/// a renderer on the processor never is. The answer holds for as many points as the card has shown: in a much larger window it is tried again.
/// </summary>
internal sealed class CardTrial
{
    private const int FirstFrame = 45, Frames = 6;

    /// <summary>While a scene loads there is little to draw, which every renderer does quickly.</summary>
    private const int FullWorld = 15;

    /// <summary>Milliseconds for a whole picture of the world, so that this many times the points still leave room.</summary>
    private const double Quick = 3.5, More = 4;

    /// <summary>Times the window of the last trial.</summary>
    private const double MuchLarger = 1.5;
    private int _frame;
    private long _start;
    private double _sum;

    // Points of the window that was there, and the most that a quick card is asked for.
    private double _window, _most;

    /// <summary>How much finer than the window a quick card draws; 0 for another one.</summary>
    public float ScaleFor(int width, int height) => (float)Math.Min(2, Math.Sqrt(_most / ((double)width * height)));

    public void Begin(int width, int height)
    {
        var window = (double)width * height;
        if (_most > 0 && _frame >= FirstFrame + Frames && window > _window * MuchLarger)
        {
            (_frame, _sum) = (FirstFrame, 0);
        }

        _window = _frame == FirstFrame ? window : _window;
        _start = _frame is >= FirstFrame and < FirstFrame + Frames ? Stopwatch.GetTimestamp() : 0;
    }

    /// <param name="scene">What the world was drawn into.</param>
    /// <param name="last">What was drawn last: reading it waits until the card has done everything.</param>
    public unsafe void End(DrawTarget scene, DrawTarget last, int drawCalls)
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
        if (_frame == FirstFrame + Frames)
        {
            Judge((double)scene.Width * scene.Height, _sum / Frames);
        }
    }

    /// <param name="points">That were drawn.</param>
    /// <param name="milliseconds">For all of them.</param>
    internal void Judge(double points, double milliseconds) =>
        // Who was quick in a small window may still have drawn too much in a large one.
        _most = milliseconds < Quick ? points * More : _most > 0 ? points * Math.Min(1, Quick * More / milliseconds) : 0;
}
