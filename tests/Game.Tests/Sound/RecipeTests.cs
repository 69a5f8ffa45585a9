/*
 * Renders the shipped sound recipes and measures them, without a running game. One test checks
 * loudness, peak and edges of each clip on a shelf, another the length and arrangement of the
 * music, and the last the names.
 */
using Tindra.Content.Sounds;

namespace Tindra.Tests;

/// <summary>What ears would notice at once.</summary>
public sealed class RecipeTests
{
    public static TheoryData<string> Shelves => new("Effects", "Places", "Music");

    [Theory]
    [MemberData(nameof(Shelves))]
    public void Sounds_of_a_family_are_equally_loud_and_neither_clip_nor_click(string shelf)
    {
        var clips = shelf switch { "Effects" => SoundShelf.Effects, "Places" => SoundShelf.Places, _ => SoundShelf.Music };
        // Clips are measured on two threads, so the faults need a concurrent bag. Gathering them
        // lets one run report every bad clip, and sorting steadies the list.
        var faults = new System.Collections.Concurrent.ConcurrentBag<string>();
        Parallel.ForEach(clips, new ParallelOptions { MaxDegreeOfParallelism = 2 }, clip =>
        {
            var tape = clip.Perform();
            var (loud, peak) = (Loudness.Of(tape), 0f);
            foreach (var channel in new[] { tape.Left, tape.Right })
            {
                foreach (var sample in channel)
                {
                    peak = Math.Max(peak, Math.Abs(sample));
                }

                // A loop may sound at its seam, but goes over it without a step.
                var (first, last) = (channel[0], channel[^1]);
                // A loop that ends at 0.30 and begins at 0.28 passes. A clip played once must
                // begin and end almost at zero, as 0.004 at one end is already too much.
                if (clip.Loops ? Math.Abs(first - last) > 0.05f : Math.Abs(first) + Math.Abs(last) > 0.003f)
                {
                    faults.Add($"{clip} clicks: {last:0.000} and {first:0.000}");
                }
            }

            if (Math.Abs(loud - clip.Level) > 1.5f)
            {
                faults.Add($"{clip} has {loud:0.0} dB instead of {clip.Level}");
            }

            if (peak > 0.9f)
            {
                faults.Add($"{clip} clips: {peak:0.00}");
            }
        });
        Assert.Empty(faults.Order());
    }

    /// <summary>Somebody works beside it: a piece that came back after two minutes would be known by heart at noon.</summary>
    [Fact]
    public void Music_is_a_long_evening_with_parts_that_rest_and_takes_no_more_memory_for_it()
    {
        const double most = 4_700_000;
        Assert.All(SoundShelf.Music, static clip =>
        {
            Assert.True(clip.Seconds >= 360, $"{clip} has {clip.Seconds:0} s");
            // This is the furthest point that is read from the recording, in samples, not the
            // length of the piece. At a rate of 22050 the limit would be about 213 s.
            Assert.True(clip.Passages.Max(static passage => passage.From + passage.Seconds) * clip.Rate < most);
            var moments = clip.Passages.GroupBy(static passage => passage.At).ToArray();
            // Passages with the same From replay one part. With ten different moments a part may
            // come seven times at most, and fewer than four moments always fail.
            Assert.All(clip.Passages.GroupBy(static passage => passage.From), part => Assert.InRange(part.Count(), 1, moments.Length - 3));
        });
    }

    [Fact]
    public void Every_name_is_taken_once() => Assert.Equal(SoundShelf.All.Count(), SoundShelf.All.Select(static clip => clip.Name).Distinct().Count());
}
