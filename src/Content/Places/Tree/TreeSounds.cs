/*
 * Makes the sound of the tree in three clips. Always lays a breath and a wooden knock over two
 * winds. Day and Night play the same Drum pattern, with 8 seconds and gain 0.16 by day, 15 and
 * 0.07 by night.
 */
using Tindra.Content.Sounds.Effects;
using Tindra.Content.Sounds.Instruments;
using Tindra.Content.Sounds.Places;

namespace Tindra.Content.Places;

/// <summary>The Hollow tree with closed eyes.</summary>
internal static class TreeSounds
{
    /// <summary>Leaves like rain, and a hinge that has something to say.</summary>
    public static readonly SoundClip Always = PlaceSound.Of("place/11-tree", 28, static hand =>
    {
        hand.Wind(2700, 0.30f);
        hand.Wind(1700, 0.18f);
        hand.Now(7, (at, side) =>
        {
            hand.Breathe(at, 0.7, 520, 760, 11, 0.07f, 0.6f, side * 0.6f);
            hand.Play(Struck.Wood with { Gain = 0.16f }, at + 1.5, hand.Between(170, 260), 0.4f, pan: side * 0.6f);
        });
    });

    /// <summary>Somebody tries the drum log.</summary>
    public static readonly SoundClip Day = PlaceSound.Day("place/11-tree-day", 32, 2700, 4, 0.05f, static hand => Drum(hand, 8, 0.16f));

    public static readonly SoundClip Night = PlaceSound.Night("place/11-tree-night", 30, 3500, static hand => Drum(hand, 15, 0.07f));

    private static void Drum(Hand hand, double seconds, float gain) => hand.Now(seconds, (at, _) =>
    {
        float[] notes = [196, 196, 262, 196, 294, 262];
        for (var i = 0; i < notes.Length; i++)
        {
            // The notes start at 0, 0.24, 0.48, 0.72, 1.08 and 1.32: the extra 0.12 from the fifth
            // on makes a short rest before it. The side is ignored and pan is fixed, so the drum
            // stays in one place.
            hand.Play(Struck.Wood with { Gain = gain }, at + i * 0.24 + (i > 3 ? 0.12 : 0), notes[i], 0.5f, pan: -0.3f);
        }
    });
}
