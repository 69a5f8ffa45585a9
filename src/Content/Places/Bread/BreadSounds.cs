/*
 * Holds the sounds of the Bread field as three recipes: one for the whole time, one for day and
 * one for night. Each is a function that plays on the hand it is given, and BreadPlace.Facts
 * passes the clips on.
 */
using Tindra.Content.Sounds.Places;

namespace Tindra.Content.Places;

/// <summary>The Bread field with closed eyes.</summary>
internal static class BreadSounds
{
    /// <summary>Wheat, crust that crackles, wood on stone.</summary>
    public static readonly SoundClip Always = PlaceSound.Of("place/6-field", 25, static hand =>
    {
        hand.Wind(2600, 0.26f);
        hand.Wind(900, 0.2f);
        // Between is called inside the callback, so each crack draws its own value.
        hand.Now(0.25, (at, _) => hand.Crack(at, hand.Between(1800, 4000), 0.12f, 0.3f));
        hand.Now(8, (at, _) => hand.Breathe(at, 0.5, 420, 700, 2, 0.2f, 0.6f, 0.3f));
    });

    public static readonly SoundClip Day = PlaceSound.Day("place/6-field-day", 30, 3900, 2, 0.03f, static hand => hand.Now(3.5, (at, side) => hand.Bird(at, 4300, 3, -0.04f, 0.05f, side)));

    public static readonly SoundClip Night = PlaceSound.Night("place/6-field-night", 29, 4000, static hand => hand.Fire(0.35f));
}
