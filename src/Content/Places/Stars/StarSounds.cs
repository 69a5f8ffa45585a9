/*
 * Defines the three sounds that StarPlace takes for the hill: one for all hours, with wind and
 * ticking gears, and one each for day and night. The last two share Glints, which plays a short
 * run of glass notes from a given time and side.
 */
using Tindra.Content.Sounds.Effects;
using Tindra.Content.Sounds.Instruments;
using Tindra.Content.Sounds.Places;

namespace Tindra.Content.Places;

/// <summary>The Star hill with closed eyes.</summary>
internal static class StarSounds
{
    /// <summary>High wind, and gear wheels that follow one star.</summary>
    public static readonly SoundClip Always = PlaceSound.Of("place/9-hill", 28, static hand =>
    {
        hand.Wind(1500, 0.2f);
        hand.Wind(640, 0.26f);
        // Five rounds, starting at 0.6, 6, 11.4, 16.8 and 22.2. Seven teeth take 1.26, so about
        // four seconds of rest follow.
        for (var at = 0.6; at < 27; at += 5.4)
        {
            // Seven teeth, and a rest.
            for (var tooth = 0; tooth < 7; tooth++)
            {
                hand.Play(Struck.Wood with { Gain = 0.055f }, at + tooth * 0.21, tooth % 2 == 0 ? 980 : 860, 0.35f, pan: -0.1f);
            }

            hand.Breathe(at, 1.6, 330, 300, 6, 0.03f, 0.5f, -0.1f);
        }
    });

    public static readonly SoundClip Day = PlaceSound.Day("place/9-hill-day", 29, 3500, 1, 0.3f, static hand => hand.Now(13, (at, side) => Glints(hand, at, side)));

    public static readonly SoundClip Night = PlaceSound.Night("place/9-hill-night", 32, 4500, static hand => hand.Now(6, (at, side) => Glints(hand, at, side)));

    /// <summary>A star, if one could hear it.</summary>
    private static void Glints(Hand hand, double at, float side)
    {
        // Share is read once per call and picks the two notes or the three.
        foreach (var note in hand.Share < 0.5f ? new[] { "D6", "A6" } : ["F#6", "D7", "A6"])
        {
            hand.Play(Struck.Glass with { Gain = 0.035f, Fades = 2.2 }, at, note, hand.Between(0.3f, 0.6f), pan: side);
            // Moves only this call's own copy of the time, so the notes follow each other and the
            // caller's time stays as it was.
            at += hand.Between(0.2f, 0.45f);
        }
    }
}
