/*
 * Measures what a full screen costs in three steps: copying a template and laying it out,
 * collecting its quads, and showing it unchanged in a window. Print repeats the first two in a new
 * host each round and reports medians, then hands over to Still. Still takes the difference
 * between frames with and without the interface layer.
 */
namespace Tindra.Measure;

/// <summary>Opening, painting and showing a full screen. The window's part needs a display; a virtual one is enough.</summary>
internal static class InterfaceSpeed
{
    public static void Print()
    {
        var (open, paint, first) = (new List<double>(), new List<double>(), 0.0);
        for (var i = 0; i < 20; i++)
        {
            using var host = Start();
            // Loading stays outside the timed part, so only copying and the layout step count.
            var template = Assets.Load<SceneObject>("gallery/elements")!;
            var canvas = host.Scenes.Add(new SceneObject("Canvas", new Canvas()));
            open.Add(Timing.Time(() =>
            {
                // Three of them are 300 elements.
                for (var copy = 0; copy < 3; copy++)
                {
                    template.Copy(canvas);
                }

                host.Step(1 / 60.0);
            }));
            paint.Add(Timing.Time(host.Quads.Collect));
            // Only round 0 sets this, while nothing is warm yet; later rounds keep the value.
            first = i == 0 ? open[0] + paint[0] : first;
        }

        Timing.Print("Open 300 elements and lay them out", 8, Timing.Median(open));
        Timing.Print("Paint a full screen anew", 60, Timing.Median(paint));
        Timing.Print("Both, the first time in a process", first);
        Still();
    }

    private static void Still()
    {
        using var host = Start();
        Assets.Load<SceneObject>("gallery/elements")!.Copy(host.Scenes.Add(new SceneObject("Canvas", new Canvas())));
        using var window = GameWindow.Open(host, "Measure", Yardstick.Width, Yardstick.Height, out var problem);
        if (window is null)
        {
            Console.WriteLine(problem);
            return;
        }

        // Taken before the layer is added. Medians of 5 ms with it and 3 ms without would be
        // reported as 2 ms.
        var empty = Frames(host);
        window.Add(new WindowInterface(host));
        // The result is dropped: these 100 frames take the layer's first, dearer work out of the
        // measured ones.
        Frames(host);
        Timing.Print("Show a full screen in which nothing changes", 3, Frames(host) - empty);
    }

    private static double Frames(Host host)
    {
        var times = new List<double>();
        for (var i = 0; i < 100; i++)
        {
            times.Add(Timing.Time(() => host.Step(1 / 60.0)));
        }

        return Timing.Median(times);
    }

    private static Host Start() => new(new HostOptions { Content = [typeof(Content.Kit).Assembly], Clock = new ManualClock(DateTime.UnixEpoch), Seed = 1 });
}
