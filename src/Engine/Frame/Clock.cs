using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>Where all time comes from. Tests bring their own.</summary>
public abstract class Clock
{
    /// <summary>Seconds since the start. They go on while the computer sleeps.</summary>
    public abstract double Seconds { get; }

    public abstract DateTime UtcNow { get; }

    public virtual DateTime LocalNow => UtcNow.ToLocalTime();
}

/// <summary>The computer's clock. A change of its date moves no seconds.</summary>
public sealed partial class SystemClock : Clock
{
    // The runtime's own timer stands still during sleep on some systems. CLOCK_BOOTTIME does not, nor does the Mac's CLOCK_MONOTONIC.
    private static readonly int Steady = OperatingSystem.IsMacOS() ? 6 : 7;
    private readonly double _start = Now();

    public override double Seconds => Now() - _start;

    public override DateTime UtcNow => DateTime.UtcNow;

    private static double Now()
    {
        if (OperatingSystem.IsWindows())
        {
            return AskWindows() / 1000.0;
        }

        if (Ask(Steady, out var time) != 0)
        {
            return Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;
        }

        return time.Seconds + time.Nanoseconds / 1e9;
    }

    [LibraryImport("kernel32.dll", EntryPoint = "GetTickCount64")]
    private static partial ulong AskWindows();

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int Ask(int clock, out Moment time);

    private readonly struct Moment
    {
        public readonly nint Seconds, Nanoseconds;
    }
}

/// <summary>Stands still until somebody moves it.</summary>
public sealed class ManualClock(DateTime start) : Clock
{
    private double _seconds, _wrong;

    public override double Seconds => _seconds;

    public override DateTime UtcNow => start.AddSeconds(_seconds + _wrong);

    public override DateTime LocalNow => UtcNow;

    public void Add(double seconds) => _seconds += seconds;

    /// <summary>Somebody sets the date. No time passes.</summary>
    public void SetWrong(double seconds) => _wrong = seconds;
}
