/*
 * Fills a host with objects, some of which also have an update, a machine or a tween, and measures
 * bare steps of 1/60. Print first runs 2000 frames unmeasured, then takes the median time, and
 * then counts allocations in a separate run, so that Timing's own list and delegate don't show up
 * there. A manual clock and a fixed seed keep the scene the same from run to run.
 */
using static Tindra.Engine.MachineWords;

namespace Tindra.Measure;

/// <summary>What a frame of a full scene costs when nothing is drawn.</summary>
internal static class StageSpeed
{
    private const int Objects = 3000, Updates = 500, Machines = 30, Tweens = 50;

    public static void Print()
    {
        using var host = new Host(new HostOptions { Clock = new ManualClock(DateTime.UnixEpoch), Seed = 1 });
        for (var i = 0; i < Objects; i++)
        {
            var one = new SceneObject("");
            if (i < Updates)
            {
                one.Attach(new Turns());
            }

            host.Scenes.Add(one);
            // Every 100th object gets a machine, which makes 30. Tweens go to 1, 61, 121 and so
            // on, which makes 50, and never to an object with a machine.
            if (i % (Objects / Machines) == 0)
            {
                // The clip in Nodding moves a child by this name, so the two must agree.
                one.Add(new SceneObject("Part"));
                one.Attach(new Animator(Nodding));
            }

            if (i % (Objects / Tweens) == 1)
            {
                // Far longer than the 6000 steps below, which add up to 100, so no tween ends
                // while frames are measured.
                one.ScaleTo(2, 100_000);
            }
        }

        const int frames = 2000;
        Frames(host, frames);
        var took = Timing.Median(frames, () => host.Step(1 / 60.0));
        Timing.Print($"{Objects} objects, {Updates} updates, {Machines} machines, {Tweens} tweens", 0.5, took);
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        Frames(host, frames);
        // A division of whole numbers: less than one byte a frame on average prints as 0.
        Timing.Print("Allocated in a frame", 0, (GC.GetAllocatedBytesForCurrentThread() - bytes) / frames, "bytes");
    }

    private static void Frames(Host host, int count)
    {
        for (var frame = 0; frame < count; frame++)
        {
            host.Step(1 / 60.0);
        }
    }

    /// <summary>
    /// Begins and ends at the same angle, so the loop closes without a jump.
    /// </summary>
    private static Machine Nodding() => new(Layer("Way", State("Nods", new NodeClip(2, loops: true).Move("Part", Channel.LocalEuler, (0, (0f, 0f, 0f)), (1, (9f, 0f, 0f)), (2, (0f, 0f, 0f))))));

    private sealed class Turns : Component
    {
        protected internal override void OnUpdate() => Object.LocalEuler = new Vector3(0, (float)Time.Now % 360, 0);
    }
}
