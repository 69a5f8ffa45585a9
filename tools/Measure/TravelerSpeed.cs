/*
 * Finds the cost of the travelers as a difference: the same world is measured with them and again
 * after they are switched off. Before the first measurement the host runs 72,000 coarse steps of
 * 0.1, so that what happens only at the beginning isn't counted. Both measurements use the same
 * number and length of frames, or they could not be subtracted.
 */
namespace Tindra.Measure;

/// <summary>What 24 travelers cost who live on two pieces of ground: a frame without any drawing.</summary>
internal static class TravelerSpeed
{
    private const double Frame = 1 / 60.0;

    public static void Print()
    {
        using var host = new Host(new HostOptions { Content = [typeof(Content.Models.Cast).Assembly], Clock = new ManualClock(DateTime.UnixEpoch), Seed = 1 });
        var world = Assets.Load<SceneObject>("gallery/strolling, all")!.Copy();
        // Everybody has been everywhere once.
        Play(host, 20 * 60 * 60, 0.1);
        var (with, bytes) = Measure(host);
        foreach (var traveler in world.AllBelow<Brambleworks.Actor.BaseActor>())
        {
            traveler.Object.Active = false;
        }

        // Lets the effects of switching off pass before the second measurement.
        Play(host, 60, Frame);
        var (without, _) = Measure(host);
        Timing.Print("24 travelers in a frame", 0.5, with - without);
        Timing.Print("The world without them", without);
        // From the first measurement, so the travelers' share is included.
        Timing.Print("Allocated in a frame", bytes, "bytes");
    }

    private static void Play(Host host, int frames, double length)
    {
        for (var frame = 0; frame < frames; frame++)
        {
            host.Step(length);
        }
    }

    /// <summary>
    /// A mean and not a median, so rare costly frames count too. Bytes are divided as a double:
    /// 10,000 over 20,000 frames give 0.5.
    /// </summary>
    private static (double Milliseconds, double Bytes) Measure(Host host)
    {
        const int frames = 20_000;
        var (start, bytes) = (Processor.Own, GC.GetAllocatedBytesForCurrentThread());
        Play(host, frames, Frame);
        return ((Processor.Own - start) / frames, (GC.GetAllocatedBytesForCurrentThread() - bytes) / (double)frames);
    }
}
