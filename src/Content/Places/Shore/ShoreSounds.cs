using Tindra.Content.Sounds.Instruments;
using Tindra.Content.Sounds.Places;

namespace Tindra.Content.Places;

/// <summary>The Whale shore with closed eyes.</summary>
internal static class ShoreSounds
{
    /// <summary>Soft surf without water: clouds come in, think about it, and go out again.</summary>
    public static readonly SoundClip Always = PlaceSound.Of("place/12-shore", 30, static hand =>
    {
        for (var at = 0.0; at < 30; at += 6)
        {
            hand.Breathe(at, 3.4, 500, 1500, 0.5f, 0.34f, 0.6f, -0.3f);
            hand.Breathe(at + 2.8, 3.2, 1700, 420, 0.5f, 0.22f, 0.2f, 0.3f);
        }
    });

    /// <summary>Kites pull at their lines.</summary>
    public static readonly SoundClip Day = PlaceSound.Day("place/12-shore-day", 31, 2300, 2, -0.10f, static hand => hand.Now(4.4, (at, side) =>
    {
        for (var i = 0; i < 5; i++)
        {
            hand.Breathe(at + i * 0.07, hand.Between(0.04f, 0.08f), 2600, 1900, 1, 0.05f, 0.3f, side);
        }
    }));

    /// <summary>One long breath, now and then. It is felt more than heard.</summary>
    public static readonly SoundClip Night = PlaceSound.Of("place/12-shore-night", 32, static hand =>
    {
        hand.Wind(260, 0.16f);
        hand.Now(16, (at, _) =>
        {
            hand.Breathe(at, 4.2, 130, 210, 1.6f, 0.17f, 0.55f, -0.15f);
            hand.Glide(at + 4.6, 2.4, 92, 70, 0.055f, -0.15f, 0.4f, 0.2f);
        });
        hand.Now(11, (at, side) => hand.Play(Struck.Bell with { Gain = 0.03f }, at, "D5", 0.25f, pan: side));
    });
}
