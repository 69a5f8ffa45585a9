using System.Diagnostics;

namespace Tindra.Measure;

/// <summary>What it costs to draw the sample place. With the software renderer the processor's time tells more than the clock's: it does not count the neighbors.</summary>
internal static class WorldMeasure
{
    private const int WarmUp = 30, Measured = 120;

    /// <param name="template">One that brings its own camera.</param>
    public static int Run(string template)
    {
        using var host = new Host(new HostOptions { Content = [typeof(Content.Models.Cast).Assembly], Clock = new ManualClock(DateTime.UnixEpoch), Seed = 1 });
        if (Assets.Load<SceneObject>(template) is not { } world)
        {
            Console.Error.WriteLine($"There is no template {template}");
            return 1;
        }

        world.Copy();
        using var window = WorldWindow.Open(host, 720, 1280);
        if (window is null)
        {
            Console.Error.WriteLine(host.Journal.Lines[^1].Text);
            return 1;
        }

        var frames = new double[Measured];
        var process = Process.GetCurrentProcess();
        var (busy, bytes) = (TimeSpan.Zero, 0L);
        for (var frame = -WarmUp; frame < Measured; frame++)
        {
            if (frame == 0)
            {
                process.Refresh();
                (busy, bytes) = (process.TotalProcessorTime, GC.GetAllocatedBytesForCurrentThread());
            }

            var start = Stopwatch.GetTimestamp();
            host.Step(1 / 30.0);
            window.Draw();
            if (frame >= 0)
            {
                frames[frame] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            }
        }

        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        process.Refresh();
        busy = process.TotalProcessorTime - busy;
        Array.Sort(frames);
        Console.WriteLine($"mean {frames.Average():F1} ms, median {frames[Measured / 2]:F1} ms, slowest tenth from {frames[Measured * 9 / 10]:F1} ms");
        Console.WriteLine($"processor {busy.TotalMilliseconds / Measured:F1} ms a frame, {window.DrawCalls} draw calls, {bytes / Measured} bytes allocated a frame");
        return 0;
    }
}
