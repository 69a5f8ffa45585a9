/*
 * Holds the three clips that SnowPlace names in its Facts. Each is a recipe run on a hand: wind is
 * laid down first, then Now adds passing sounds through a callback. The callback gets a moment and
 * a side, and what it plays is timed from that moment.
 */
using Tindra.Content.Sounds.Instruments;
using Tindra.Content.Sounds.Places;

namespace Tindra.Content.Places;

/// <summary>The First snow with closed eyes. It is mostly silence, and one hears it.</summary>
internal static class SnowSounds
{
    /// <summary>Icicles, and far off a slope that settles.</summary>
    public static readonly SoundClip Always = PlaceSound.Of("place/10-snow", 31, static hand =>
    {
        hand.Wind(240, 0.16f);
        hand.Now(5.2, (at, side) =>
        {
            for (var i = 0; i < 3; i++)
            {
                // The gap is drawn anew for each strike, yet they stay in order: the second comes
                // 0.16 to 0.3 after the first, the third 0.32 to 0.6.
                hand.Play(Struck.Bell with { Gain = 0.045f }, at + i * hand.Between(0.16f, 0.3f), hand.Between(2100, 3600), 0.3f, pan: side);
            }
        });
        hand.Now(10, (at, side) => hand.Breathe(at, 1.6, 420, 240, 0.8f, 0.10f, 0.25f, side));
    });

    /// <summary>A spoon in a cup.</summary>
    public static readonly SoundClip Day = PlaceSound.Of("place/10-snow-day", 29, static hand =>
    {
        hand.Wind(620, 0.07f);
        hand.Now(7, (at, _) =>
        {
            for (var turn = 0; turn < 5; turn++)
            {
                // An even beat of 0.27 and a fixed pan keep the five strikes in one spot; only the
                // pitch wavers.
                hand.Play(Struck.Bell with { Gain = 0.028f }, at + turn * 0.27, hand.Between(3300, 3700), 0.25f, pan: -0.35f);
            }
        });
        hand.Now(9.3, (at, side) => hand.Bird(at, 3600, 2, 0.12f, 0.05f, side));
    });

    public static readonly SoundClip Night = PlaceSound.Of("place/10-snow-night", 30, static hand =>
    {
        hand.Wind(210, 0.20f);
        hand.Now(15, (at, side) => hand.Owl(at, 0.06f, side));
    });
}
