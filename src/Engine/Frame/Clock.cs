using System.Diagnostics;

namespace Tindra.Engine;

/// <summary>Where all time comes from. Tests bring their own.</summary>
public abstract class Clock
{
    /// <summary>Seconds since the start. They go on while the computer sleeps.</summary>
    public abstract double Seconds { get; }

    public abstract DateTime UtcNow { get; }

    public virtual DateTime LocalNow => UtcNow.ToLocalTime();
}

/// <summary>The computer's clock. A change of the date moves nothing: it only shows sleep, which the steady timer may miss.</summary>
public sealed class SystemClock : Clock
{
    private readonly long _start = Stopwatch.GetTimestamp();
    private DateTime _seen = DateTime.UtcNow;
    private double _steady;
    private double _slept;

    public override double Seconds
    {
        get
        {
            var steady = Stopwatch.GetElapsedTime(_start).TotalSeconds;
            var now = DateTime.UtcNow;
            var missed = (now - _seen).TotalSeconds - (steady - _steady);
            // Between two questions of a running game lie milliseconds; a gap of a minute is sleep.
            if (missed > 60)
            {
                _slept += missed;
            }

            (_seen, _steady) = (now, steady);
            return steady + _slept;
        }
    }

    public override DateTime UtcNow => DateTime.UtcNow;
}

/// <summary>Stands still until somebody moves it.</summary>
public sealed class ManualClock(DateTime start) : Clock
{
    private double _seconds;

    public override double Seconds => _seconds;

    public override DateTime UtcNow => start.AddSeconds(_seconds);

    public override DateTime LocalNow => UtcNow;

    public void Add(double seconds) => _seconds += seconds;
}
