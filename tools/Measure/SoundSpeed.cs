/*
 * Measures recording, reopening and mixing of sounds with two hosts, one after the other. Both use
 * the same temporary folder: the first fills it with recordings, and the second begins with what
 * it finds there, so their order matters. Mix then runs on the second host, whose recordings are
 * all ready by that time. The folder is deleted only after both hosts are disposed.
 */
using Tindra.Content.Sounds;

namespace Tindra.Measure;

/// <summary>What a first start records, what a later one has to open, and what fifty voices cost.</summary>
internal static class SoundSpeed
{
    private const int Voices = 50;

    public static void Print()
    {
        var folder = Directory.CreateTempSubdirectory("tindra-sounds").FullName;
        using (var host = new Host())
        {
            // Both figures below count from here, so the one for everything includes the first
            // piece and the interface.
            var start = Processor.All;
            host.Voices.Recordings.Begin(SoundShelf.All, SoundShelf.Edition, folder);
            var early = SoundShelf.Interface.Append(SoundShelf.Music[0]).ToArray();
            Timing.Print("Record the first piece and the interface", 6000, Until(start, () => Array.TrueForAll(early, host.Voices.Recordings.IsReady)));
            Timing.Print("Record everything", 20000, Until(start, () => host.Voices.Recordings.Left == 0));
        }

        using (var host = new Host())
        {
            var start = Processor.All;
            host.Voices.Recordings.Begin(SoundShelf.All, SoundShelf.Edition, folder);
            Timing.Print("Open everything at a later start", 100, Until(start, () => host.Voices.Recordings.Left == 0));
            Mix(host);
        }

        Directory.Delete(folder, recursive: true);
    }

    private static void Mix(Host host)
    {
        var clips = SoundShelf.Music.Concat(SoundShelf.Places).ToArray();
        // The clips are dealt out in turn and start over when there are fewer of them than voices.
        for (var i = 0; i < Voices; i++)
        {
            // Half of them at another pitch than their own.
            var voice = new Voice { Clip = clips[i % clips.Length], Loop = true, Volume = 0.1f, Pitch = i % 2 == 0 ? 1 : 1.07f };
            host.Scenes.Add(new SceneObject("Voice", voice));
            voice.Play();
        }

        host.Step(1 / 60.0);
        // Rate / 100 points in time with two values each, so the 100 buffers that Second renders
        // make up one second.
        var buffer = new float[Tindra.Engine.Mix.Rate / 100 * 2];
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var best = double.MaxValue;
        for (var second = 0; second < 20; second++)
        {
            // Without a delegate, which would count as allocated.
            var start = Processor.Own;
            Second(host, buffer);
            // Keeps the cheapest of 20 rounds, which leaves out those that something else slowed
            // down.
            best = Math.Min(best, Processor.Own - start);
        }

        // The sum over all 20 rounds, for this thread only.
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        Timing.Print($"Mix {Voices} voices for a second", 50, best);
        Timing.Print("Allocated meanwhile", 0, allocated, "bytes");
    }

    private static void Second(Host host, float[] buffer)
    {
        for (var i = 0; i < 100; i++)
        {
            host.Voices.Mix.Render(buffer);
        }
    }

    /// <summary>Of all processors: two threads record.</summary>
    private static double Until(double start, Func<bool> done)
    {
        // Has no time limit, so done must come true at some point. It is asked every 5 ms, and
        // work done until the next look is counted as well.
        while (!done())
        {
            Thread.Sleep(5);
        }

        return Processor.All - start;
    }
}
