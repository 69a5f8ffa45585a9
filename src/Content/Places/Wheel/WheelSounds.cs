/*
 * Records the sounds of the wheel's place: a base of wind, creaking wood and a spring, and an
 * organ with one tune for the day and another for the night. Always is played by its own lambda,
 * while Day and Night both go through Organ with their own start, gain and notes.
 */
using Tindra.Content.Sounds.Effects;
using Tindra.Content.Sounds.Instruments;
using Tindra.Content.Sounds.Places;

namespace Tindra.Content.Places;

/// <summary>The Slow wheel with closed eyes.</summary>
internal static class WheelSounds
{
    /// <summary>Slow wood, and a spring now and then.</summary>
    public static readonly SoundClip Always = PlaceSound.Of("place/8-wheel", 29, static hand =>
    {
        hand.Wind(460, 0.22f);
        hand.Now(3.6, (at, _) =>
        {
            // The axle has something to say, but it takes its time.
            hand.Breathe(at, 1.5, 210, 165, 9, 0.075f, 0.45f, 0.1f);
            // The knock comes 1.4 after the breath begins, with a pitch drawn anew from 150 to
            // 190, so no two need to sound alike.
            hand.Play(Struck.Wood with { Gain = 0.11f }, at + 1.4, hand.Between(150, 190), 0.35f, pan: 0.1f);
        });
        hand.Now(9, (at, side) =>
        {
            // Three hops, each shorter, higher and softer: the gain goes 0.05, 0.037, 0.024. A
            // fifth would fall below zero.
            for (var i = 0; i < 3; i++)
            {
                hand.Glide(at + i * 0.34, 0.26 - i * 0.04, 210 + i * 25, 420 + i * 30, 0.05f - i * 0.013f, side, 0.1f, 0.3f);
            }
        });
    });

    /// <summary>A small organ, far away.</summary>
    public static readonly SoundClip Day = PlaceSound.Day("place/8-wheel-day", 32, 3000, 2, 0.12f, static hand => Organ(hand, 2, 0.05f, "C5 E5 G5 A5 G5 E5 D5 F5 A5 G5 E5 C5"));

    public static readonly SoundClip Night = PlaceSound.Night("place/8-wheel-night", 33, 3900, static hand => Organ(hand, 5, 0.03f, "C5 D5 G5 E5 D5 C5"));

    private static void Organ(Hand hand, double at, float gain, string tune)
    {
        const double beat = 0.46;
        var pipe = Sung.Melodica with { Gain = gain };
        // Notes are parted by exactly one space; a double one would yield an empty name.
        var notes = tune.Split(' ');
        for (var i = 0; i < notes.Length; i++)
        {
            hand.Play(pipe, at + i * beat, notes[i], 0.5f, beat * 0.9, 0.6f);
            // Each group of three notes has a longer C4 under the first and a short E4 under the
            // other two, as in a waltz. Tunes of 12 and 6 notes end on a full group.
            if (i % 3 == 0)
            {
                hand.Play(pipe, at + i * beat, "C4", 0.4f, beat * 0.7, 0.6f);
            }
            else
            {
                hand.Play(pipe, at + i * beat, "E4", 0.25f, beat * 0.35, 0.6f);
            }
        }
    }
}
