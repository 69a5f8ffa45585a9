/*
 * Steps and draws one template in a real window and prints time, draw calls and allocations. The
 * time limit isn't fixed but comes from Yardstick, measured on the same machine while the window
 * is still open. If the template or the window is missing, Print writes the reason to the error
 * output and measures nothing.
 */
namespace Tindra.Measure;

/// <summary>What it costs to draw a template that brings its own camera, at medium quality.</summary>
internal static class WorldMeasure
{
    private const int WarmUp = 30, Measured = 120;

    /// <summary>Times what a frame of the concept pictures' program costs.</summary>
    public const double Most = 1.25;

    public static void Print(string template)
    {
        using var host = new Host(new HostOptions { Content = [typeof(Content.Models.Cast).Assembly], Clock = new ManualClock(DateTime.UnixEpoch), Seed = 1 });
        if (Assets.Load<SceneObject>(template) is not { } world)
        {
            Console.Error.WriteLine($"There is no template {template}");
            return;
        }

        world.Copy();
        using var window = WorldWindow.Open(host, Yardstick.Width, Yardstick.Height);
        if (window is null)
        {
            Console.Error.WriteLine(host.Journal.Lines[^1].Text);
            return;
        }

        var (times, bytes) = (new List<double>(Measured), 0L);
        // Frames -30 to -1 are drawn but not recorded, so first-time work stays out of the
        // figures.
        for (var frame = -WarmUp; frame < Measured; frame++)
        {
            var (start, before) = (Processor.All, GC.GetAllocatedBytesForCurrentThread());
            host.Step(1 / 30.0);
            window.Draw();
            if (frame >= 0)
            {
                times.Add(Processor.All - start);
                bytes += GC.GetAllocatedBytesForCurrentThread() - before;
            }
        }

        // If Take returns 12 ms, the limit is 15. It runs after the loop, so its own drawing is in
        // none of the times.
        Timing.Print("A frame, all processors together", Most * Yardstick.Take(), Timing.Median(times));
        Timing.Print("Draw calls", 120, window.DrawCalls, "calls");
        // Whole bytes for a frame: 600 in all give 5, and fewer than 120 give 0.
        Timing.Print("Allocated", 0, bytes / Measured, "bytes");
    }
}
