using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Tindra.Measure;

/// <summary>
/// Time that processors spent on this program. Unlike the clock's it hardly counts what the neighbors do, and with a software renderer it holds all the drawing.
/// </summary>
internal static partial class Processor
{
    private const int Process = 2, Thread = 3;

    /// <summary>Milliseconds of all threads together.</summary>
    public static double All => OperatingSystem.IsLinux() ? Read(Process) : Environment.CpuUsage.TotalTime.TotalMilliseconds;

    /// <summary>Milliseconds of the calling thread; where no system tells them, the clock's.</summary>
    public static double Own => OperatingSystem.IsLinux() ? Read(Thread) : Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;

    private static double Read(int clock)
    {
        _ = Ask(clock, out var time);
        return time.Seconds * 1000.0 + time.Nanoseconds / 1e6;
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int Ask(int clock, out Time time);

    private readonly struct Time
    {
        public readonly nint Seconds, Nanoseconds;
    }
}
