/*
 * Composes the meadow's sound as three clips: one of wind, drops and a chain, one of bees for the
 * day, one of breaths for the night. Each clip gives PlaceSound a recipe, which plays on the hand
 * it receives. Inside it, Now passes on the time and side at which a sound is to be played.
 */
using Tindra.Content.Sounds.Effects;
using Tindra.Content.Sounds.Instruments;
using Tindra.Content.Sounds.Places;

namespace Tindra.Content.Places;

/// <summary>The Flower meadow with closed eyes.</summary>
internal static class MeadowSounds
{
    /// <summary>Water on leaves, a well chain.</summary>
    public static readonly SoundClip Always = PlaceSound.Of("place/2-meadow", 25, static hand =>
    {
        hand.Wind(700, 0.24f);
        hand.Now(0.6, (at, side) => hand.Drop(at, hand.Between(900, 1900), 0.1f, side));
        hand.Now(12, (at, _) =>
        {
            // Nine strokes, 0.16 apart, make one rattle; the last begins 1.28 after the first.
            for (var i = 0; i < 9; i++)
            {
                hand.Play(Struck.Cup with { Gain = 0.07f }, at + i * 0.16, hand.Between(1300, 1500), 0.5f, pan: 0.4f);
            }
        });
    });

    /// <summary>Bees in two pitches.</summary>
    public static readonly SoundClip Day = PlaceSound.Day("place/2-meadow-day", 29, 3500, 5, -0.05f, static hand =>
    {
        hand.Now(4, (at, side) => Bee(hand, at, 196, side));
        hand.Now(5, (at, side) => Bee(hand, at, 247, side));
    });

    public static readonly SoundClip Night = PlaceSound.Night("place/2-meadow-night", 26, 4500, static hand => hand.Now(5, (at, side) => hand.Breathe(at, 1.4, 1800, 2600, 0.7f, 0.05f, 0.5f, side)));

    /// <summary>Wings close by: soft, and gone before anybody looks.</summary>
    private static void Bee(Hand hand, double at, float hertz, float side)
    {
        hand.Glide(at, 1.8, hertz, hertz * 1.06f, 0.07f, side, 0.5f, 0.7f);
        // A fainter tone about an octave higher, on the other side: at 196 it glides from about
        // 394 to 412.
        hand.Glide(at + 0.02, 1.8, hertz * 2.01f, hertz * 2.1f, 0.03f, -side * 0.5f, 0.5f, 0.5f);
    }
}
