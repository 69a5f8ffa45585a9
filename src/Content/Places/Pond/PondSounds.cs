/*
 * Sets up three clips for the pond: one for any hour, one for day and one for night. Each passes a
 * lambda that gets a hand and calls it to place the sounds. Callbacks given to Now receive a
 * moment and a side, and count any later sound of the same group from that moment.
 */
using Tindra.Content.Sounds.Instruments;
using Tindra.Content.Sounds.Places;

namespace Tindra.Content.Places;

/// <summary>The Still pond with closed eyes.</summary>
internal static class PondSounds
{
    /// <summary>Drops, slow bubbles, a wooden bucket.</summary>
    public static readonly SoundClip Always = PlaceSound.Of("place/5-pond", 26, static hand =>
    {
        hand.Brook(700, 0.14f);
        hand.Now(1.3, (at, side) => hand.Drop(at, hand.Between(500, 1100), 0.2f, side));
        hand.Now(2.1, (at, side) =>
        {
            // Four glides, 0.15 apart, climb and widen: the first goes from 190 to 330, the last
            // from 250 to 420.
            for (var i = 0; i < 4; i++)
            {
                hand.Glide(at + i * 0.15, 0.1, 190 + i * 20, 330 + i * 30, 0.16f, side, 0.3f);
            }
        });
        hand.Now(13, (at, _) => hand.Play(Struck.Wood with { Gain = 0.5f }, at, "C4", 0.5f, pan: 0.3f));
    });

    public static readonly SoundClip Day = PlaceSound.Day("place/5-pond-day", 29, 2300, 3, -0.1f, static hand => hand.Now(14, (at, side) =>
    {
        // A duck has an opinion.
        hand.Frog(at, 460, 0.12f, side);
        hand.Frog(at + 0.34, 430, 0.1f, side);
    }));

    public static readonly SoundClip Night = PlaceSound.Night("place/5-pond-night", 27, 3700, static hand =>
    {
        hand.Now(3.4, (at, side) => hand.Frog(at, 520, 0.12f, side));
        hand.Now(5.3, (at, side) => hand.Frog(at, 390, 0.14f, side));
    });
}
