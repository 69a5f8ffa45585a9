using Tindra.Content.Sounds.Effects;
using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Places;

/// <summary>The places as one hears them with closed eyes: what is always there, the day, and the night.</summary>
internal static class PlaceSounds
{
    /// <summary>Fire and a kettle lid.</summary>
    public static readonly SoundClip Camp = PlaceSound.Of("place/1-camp", 26, static hand =>
    {
        Fire(hand, 1);
        hand.Now(6, (at, _) =>
        {
            for (var i = 0; i < 6; i++)
            {
                hand.Play(Struck.Cup with { Gain = 0.16f }, at + i * (0.07 - i * 0.004), "E5", 0.5f - i * 0.06f, pan: 0.2f);
            }
        });
    });

    public static readonly SoundClip CampDay = Day("place/1-camp-day", 27, 2900, 3, 0.12f, static hand => hand.Now(9, (at, _) => hand.Frog(at, 310, 0.16f, -0.5f)));

    public static readonly SoundClip CampNight = Night("place/1-camp-night", 28, 4100, static hand => hand.Now(9.3, (at, _) => hand.Frog(at, 300, 0.2f, -0.5f)));

    /// <summary>Water on leaves, a well chain.</summary>
    public static readonly SoundClip Meadow = PlaceSound.Of("place/2-meadow", 25, static hand =>
    {
        hand.Wind(700, 0.24f);
        hand.Now(0.6, (at, side) => hand.Drop(at, hand.Between(900, 1900), 0.1f, side));
        hand.Now(12, (at, _) =>
        {
            for (var i = 0; i < 9; i++)
            {
                hand.Play(Struck.Cup with { Gain = 0.07f }, at + i * 0.16, hand.Between(1300, 1500), 0.5f, pan: 0.4f);
            }
        });
    });

    /// <summary>Bees in two pitches.</summary>
    public static readonly SoundClip MeadowDay = Day("place/2-meadow-day", 29, 3500, 5, -0.05f, static hand =>
    {
        hand.Now(4, (at, side) => Bee(hand, at, 196, side));
        hand.Now(5, (at, side) => Bee(hand, at, 247, side));
    });

    public static readonly SoundClip MeadowNight = Night("place/2-meadow-night", 26, 4500, static hand => hand.Now(5, (at, side) => hand.Breathe(at, 1.4, 1800, 2600, 0.7f, 0.05f, 0.5f, side)));

    /// <summary>Rails that tick as they cool, and steam.</summary>
    public static readonly SoundClip Station = PlaceSound.Of("place/3-station", 27, static hand =>
    {
        hand.Wind(420, 0.3f);
        hand.Now(0.9, (at, side) => hand.Play(Struck.Cup with { Gain = 0.05f }, at, hand.Between(2100, 2700), hand.Between(0.3f, 0.8f), pan: side));
        hand.Now(7, (at, _) => hand.Breathe(at, 1.9, 2400, 1100, 0.6f, 0.09f, 0.16f, -0.4f));
    });

    /// <summary>One bell.</summary>
    public static readonly SoundClip StationDay = Day("place/3-station-day", 31, 2500, 2, 0.2f, static hand => hand.Play(Struck.Bell with { Gain = 0.14f }, 11, "C5", 0.5f, pan: 0.4f));

    public static readonly SoundClip StationNight = Night("place/3-station-night", 27, 3900, static hand => hand.Now(2.4, (at, _) => hand.Play(Struck.Wood with { Gain = 0.12f }, at, "A4", 0.3f, pan: 0.3f)));

    /// <summary>Thin water and cups.</summary>
    public static readonly SoundClip Garden = PlaceSound.Of("place/4-garden", 24, static hand =>
    {
        Brook(hand, 1500, 0.18f);
        hand.Now(5, (at, side) =>
        {
            hand.Play(Struck.Cup with { Gain = 0.16f }, at, "B5", 0.5f, pan: side);
            hand.Play(Struck.Cup with { Gain = 0.12f }, at + 0.12, "E6", 0.4f, pan: side);
        });
    });

    public static readonly SoundClip GardenDay = Day("place/4-garden-day", 28, 3100, 4, 0.07f, static hand => Chime(hand, 6));

    public static readonly SoundClip GardenNight = Night("place/4-garden-night", 30, 4300, static hand => Chime(hand, 10));

    /// <summary>Drops, slow bubbles, a wooden bucket.</summary>
    public static readonly SoundClip Pond = PlaceSound.Of("place/5-pond", 26, static hand =>
    {
        Brook(hand, 700, 0.14f);
        hand.Now(1.3, (at, side) => hand.Drop(at, hand.Between(500, 1100), 0.2f, side));
        hand.Now(2.1, (at, side) =>
        {
            for (var i = 0; i < 4; i++)
            {
                hand.Glide(at + i * 0.15, 0.1, 190 + i * 20, 330 + i * 30, 0.16f, side, 0.3f);
            }
        });
        hand.Now(13, (at, _) => hand.Play(Struck.Wood with { Gain = 0.5f }, at, "C4", 0.5f, pan: 0.3f));
    });

    public static readonly SoundClip PondDay = Day("place/5-pond-day", 29, 2300, 3, -0.1f, static hand => hand.Now(14, (at, side) =>
    {
        // A duck has an opinion.
        hand.Frog(at, 460, 0.12f, side);
        hand.Frog(at + 0.34, 430, 0.1f, side);
    }));

    public static readonly SoundClip PondNight = Night("place/5-pond-night", 27, 3700, static hand =>
    {
        hand.Now(3.4, (at, side) => hand.Frog(at, 520, 0.12f, side));
        hand.Now(5.3, (at, side) => hand.Frog(at, 390, 0.14f, side));
    });

    /// <summary>Wheat, crust that crackles, wood on stone.</summary>
    public static readonly SoundClip Field = PlaceSound.Of("place/6-field", 25, static hand =>
    {
        hand.Wind(2600, 0.26f);
        hand.Wind(900, 0.2f);
        hand.Now(0.25, (at, _) => hand.Crack(at, hand.Between(1800, 4000), 0.12f, 0.3f));
        hand.Now(8, (at, _) => hand.Breathe(at, 0.5, 420, 700, 2, 0.2f, 0.6f, 0.3f));
    });

    public static readonly SoundClip FieldDay = Day("place/6-field-day", 30, 3900, 2, 0.03f, static hand => hand.Now(3.5, (at, side) => hand.Bird(at, 4300, 3, -0.04f, 0.05f, side)));

    public static readonly SoundClip FieldNight = Night("place/6-field-night", 29, 4000, static hand => Fire(hand, 0.35f));

    /// <summary>Rain is warm: much of it low, with single drops close by.</summary>
    public static readonly SoundClip Rain = PlaceSound.Of("place/rain", 20, static hand =>
    {
        hand.Wind(1300, 0.5f);
        hand.Wind(3000, 0.3f);
        hand.Now(0.035, (at, side) => hand.Crack(at, hand.Between(1500, 5000), 0.16f, side));
        hand.Now(0.16, (at, side) => hand.Drop(at, hand.Between(700, 2000), 0.1f, side));
    });

    private static SoundClip Day(string name, double seconds, float bird, int notes, float rise, Action<Hand> also) => PlaceSound.Of(name, seconds, hand =>
    {
        hand.Wind(520, 0.16f);
        hand.Now(4.2, (at, side) => hand.Bird(at, bird, notes, rise, 0.11f, side));
        hand.Now(6.7, (at, side) => hand.Bird(at, bird * 1.27f, notes + 2, -rise * 0.6f, 0.06f, side));
        also(hand);
    });

    private static SoundClip Night(string name, double seconds, float cricket, Action<Hand> also) => PlaceSound.Of(name, seconds, hand =>
    {
        hand.Wind(300, 0.22f);
        hand.Cricket(cricket, 0.74, 0.05f, -0.5f);
        hand.Cricket(cricket * 0.93f, 0.92, 0.035f, 0.6f);
        hand.Now(14, (at, side) => hand.Owl(at, 0.1f, side));
        also(hand);
    });

    private static void Fire(Hand hand, float gain)
    {
        hand.Wind(210, 0.5f * gain);
        hand.Now(0.11, (at, _) => hand.Crack(at, hand.Between(900, 3800), hand.Share * hand.Share * 0.5f * gain, 0.1f));
        hand.Now(2.7, (at, _) => hand.Crack(at, 700, 0.8f * gain, 0.1f));
    }

    private static void Brook(Hand hand, float hertz, float gain)
    {
        hand.Wind(hertz * 1.2f, gain);
        hand.Now(0.07, (at, side) => hand.Glide(at, hand.Between(0.03f, 0.08f), hertz * hand.Between(0.5f, 1.2f), hertz * hand.Between(0.9f, 1.6f), gain * 0.3f, side * 0.6f, 0.3f));
    }

    /// <summary>Wings close by: soft, and gone before anybody looks.</summary>
    private static void Bee(Hand hand, double at, float hertz, float side)
    {
        hand.Glide(at, 1.8, hertz, hertz * 1.06f, 0.07f, side, 0.5f, 0.7f);
        hand.Glide(at + 0.02, 1.8, hertz * 2.01f, hertz * 2.1f, 0.03f, -side * 0.5f, 0.5f, 0.5f);
    }

    /// <summary>A wind chime of three notes: the lamp's own.</summary>
    private static void Chime(Hand hand, double seconds) => hand.Now(seconds, (at, side) =>
    {
        foreach (var note in hand.Share < 0.5f ? new[] { "F5", "G5", "C6" } : ["C6", "F5", "G5"])
        {
            hand.Play(Struck.Glass with { Gain = 0.09f, Fades = 1.8 }, at, note, hand.Between(0.4f, 0.7f), pan: side * 0.5f);
            at += hand.Between(0.14f, 0.5f);
        }
    });
}
