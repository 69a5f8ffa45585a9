using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;

namespace Tindra.Measure;

/// <summary>
/// Time that processors spent on this program. Unlike the clock's it hardly counts what the neighbors do, and with a software renderer it holds all the drawing.
/// </summary>
internal static partial class Processor
{
    private const int Process = 2, Thread = 3;

    /// <summary>Where the system counts what each thread of the software renderer has run.</summary>
    private static string[] _renderer = [];

    /// <summary>Milliseconds of all threads together.</summary>
    public static double All => OperatingSystem.IsLinux() ? Read(Process) : Environment.CpuUsage.TotalTime.TotalMilliseconds;

    /// <summary>Milliseconds of the calling thread; where no system tells them, the clock's.</summary>
    public static double Own => OperatingSystem.IsLinux() ? Read(Thread) : Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;

    /// <summary>Milliseconds that frames take: of the calling thread and of the software renderer's, without what the game works out beside them. Elsewhere all threads count.</summary>
    public static double Drawing
    {
        get
        {
            if (_renderer.Length == 0 || !File.Exists(_renderer[0]))
            {
                // Another window has other threads.
                _renderer = OperatingSystem.IsLinux() ? [.. Directory.GetDirectories("/proc/self/task").Where(IsRenderer).Select(static thread => $"{thread}/schedstat").Where(File.Exists)] : [];
            }

            return _renderer.Length == 0 ? All : Own + _renderer.Sum(static file => long.Parse(File.ReadAllText(file).Split(' ')[0], CultureInfo.InvariantCulture) / 1e6);
        }
    }

    private static bool IsRenderer(string thread) => File.ReadAllText($"{thread}/comm").StartsWith("llvmpipe", StringComparison.Ordinal);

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
