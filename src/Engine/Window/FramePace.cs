using System.Diagnostics;

namespace Tindra.Engine;

/// <summary>Spaces frames evenly. Raylib's own wait would swallow a press that is released before the next look at the mouse, so the time between is spent looking.</summary>
internal sealed class FramePace
{
    private static readonly TimeSpan Look = TimeSpan.FromMilliseconds(2);
    private long _last = Stopwatch.GetTimestamp();
    private long _due = Stopwatch.GetTimestamp();

    /// <summary>Waits for the next frame and returns the seconds since the one before.</summary>
    public double Wait(int framesPerSecond, Action look)
    {
        _due += Stopwatch.Frequency / framesPerSecond;
        look();
        while (Stopwatch.GetTimestamp() < _due)
        {
            var left = Stopwatch.GetElapsedTime(Stopwatch.GetTimestamp(), _due);
            if (left > TimeSpan.Zero)
            {
                Thread.Sleep(left < Look ? left : Look);
            }

            look();
        }

        var now = Stopwatch.GetTimestamp();
        // A late frame is not made up for by a hurried one.
        _due = Math.Max(_due, now - Stopwatch.Frequency / framesPerSecond);
        var elapsed = Stopwatch.GetElapsedTime(_last, now).TotalSeconds;
        _last = now;
        return elapsed;
    }

    /// <summary>The seconds since the last frame, for one that comes without waiting.</summary>
    public double Now()
    {
        var now = Stopwatch.GetTimestamp();
        var elapsed = Stopwatch.GetElapsedTime(_last, now).TotalSeconds;
        _last = _due = now;
        return elapsed;
    }

    /// <summary>The frame after a pause comes at once, and counts as a usual one.</summary>
    public void Skip(int framesPerSecond) => _due = _last = Stopwatch.GetTimestamp() - Stopwatch.Frequency / framesPerSecond;
}
