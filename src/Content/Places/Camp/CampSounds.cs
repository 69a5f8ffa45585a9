/*
 * Holds the camp's sound clips, each played by a small score on a hand: a fire with a rattling
 * lid, and a frog for the day and another for the night.
 */
using Tindra.Content.Sounds.Instruments;
using Tindra.Content.Sounds.Places;

namespace Tindra.Content.Places;

/// <summary>The camp with closed eyes.</summary>
internal static class CampSounds
{
    /// <summary>Fire and a kettle lid.</summary>
    public static readonly SoundClip Always = PlaceSound.Of("place/1-camp", 26, static hand =>
    {
        hand.Fire(1);
        hand.Now(6, (at, _) =>
        {
            for (var i = 0; i < 6; i++)
            {
                // The taps get quicker and softer: the second comes after 0.066, the last at 0.25,
                // with strength down from 0.5 to 0.2.
                hand.Play(Struck.Cup with { Gain = 0.16f }, at + i * (0.07 - i * 0.004), "E5", 0.5f - i * 0.06f, pan: 0.2f);
            }
        });
    });

    public static readonly SoundClip Day = PlaceSound.Day("place/1-camp-day", 27, 2900, 3, 0.12f, static hand => hand.Now(9, (at, _) => hand.Frog(at, 310, 0.16f, -0.5f)));

    public static readonly SoundClip Night = PlaceSound.Night("place/1-camp-night", 28, 4100, static hand => hand.Now(9.3, (at, _) => hand.Frog(at, 300, 0.2f, -0.5f)));
}
