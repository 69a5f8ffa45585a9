/*
 * Checks that sounds are recorded in the background, kept in a folder and measured for loudness.
 * Record uses a new host each time, so a recording can be found again only through the folder. The
 * count in _played tells whether the recipe really ran. The folder is made anew for each test and
 * deleted afterwards.
 */
namespace Tindra.Tests;

public sealed class RecordingTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("sounds").FullName;
    private int _played;

    [Fact]
    public void A_sound_is_recorded_once_and_again_when_its_recipe_changes()
    {
        var clip = new SoundClip("test/wave", 0.2, Play);
        Record(clip, "1");
        Record(clip, "1");
        Assert.Equal(1, _played);

        Record(clip, "2");
        Assert.Equal(2, _played);
        // Edition "2" has replaced the file of edition "1", not joined it.
        var file = Assert.Single(Directory.GetFiles(_folder));

        // A file that was cut off is no recording, and neither is one with a hole.
        var whole = File.ReadAllBytes(file);
        File.WriteAllBytes(file, whole[..^100]);
        Record(clip, "2");
        Assert.Equal(3, _played);
        // Bytes 5000 to 9095 become zero while the length stays the same, so a check of the length
        // alone would miss this damage.
        File.WriteAllBytes(file, [.. whole[..5000], .. new byte[4096], .. whole[9096..]]);
        Record(clip, "2");
        Assert.Equal(4, _played);
        // Play gives the same wave each time, so the repaired file must match the first one byte
        // by byte.
        Assert.Equal(whole, File.ReadAllBytes(file));
    }

    [Fact]
    public void A_recipe_that_fails_is_silent_and_named()
    {
        using var host = new Host();
        var (bad, good) = (new SoundClip("test/bad", 0.1, static _ => throw new FormatException("no such note")), new SoundClip("test/good", 0.1, Play));
        // The failing clip comes first, to show that the next one is still recorded.
        host.Voices.Recordings.Begin([bad, good], "", null);
        Assert.True(SpinWait.SpinUntil(() => host.Voices.Recordings.Left == 0, 10_000));
        Assert.True(host.Voices.Recordings.IsReady(good));
        // The journal is read only after a step, since the failure happened away from the frame
        // loop.
        host.Step(0.01);
        Assert.Contains(host.Journal.Lines, static line => line.Text.Contains("test/bad") && line.Text.Contains("no such note"));
    }

    [Fact]
    public void A_piece_with_a_few_strong_notes_is_as_loud_as_an_even_one_of_the_same_energy()
    {
        // Both have the same mean square: a tenth of the time at 0.256 and nine tenths at 0.0624
        // give 0.00655 + 0.00350, about 0.01, which is 0.1 squared.
        Assert.Equal(Loud(20, static _ => 0.1f), Loud(20, static second => second % 10 < 1 ? 0.256f : 0.0624f), 0.2f);
        // Pauses don't count, and of a short sound only what stands out.
        Assert.Equal(Loud(20, static _ => 0.1f), Loud(20, static second => second < 10 ? 0.1f : 0), 0.2f);
        Assert.Equal(Loud(2, static _ => 0.1f), Loud(2, static second => second < 0.5 ? 0.1f : 0.02f), 0.2f);

        static float Loud(double seconds, Func<double, float> level)
        {
            var tape = new Tape(seconds, 8000, loops: false);
            for (var i = 0; i < tape.Frames; i++)
            {
                tape.Left[i] = tape.Right[i] = level(i / 8000.0) * MathF.Sin(i * 0.4f);
            }

            return Loudness.Of(tape);
        }
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// Waits up to ten seconds for the clip to be ready; only then may _played and the file be
    /// looked at.
    /// </summary>
    private void Record(SoundClip clip, string edition)
    {
        using var host = new Host();
        host.Voices.Recordings.Begin([clip], edition, _folder);
        Assert.True(SpinWait.SpinUntil(() => host.Voices.Recordings.IsReady(clip), 10_000));
    }

    private void Play(Tape tape)
    {
        // Recipes may run on another thread than the test, hence the atomic count.
        Interlocked.Increment(ref _played);
        for (var i = 0; i < tape.Frames; i++)
        {
            tape.Left[i] = tape.Right[i] = MathF.Sin(i * 0.05f);
        }
    }
}
