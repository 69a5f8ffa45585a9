using Tindra.Content.Sounds.Effects;
using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Places;

/// <summary>What is always heard somewhere. It goes round, and whatever begins near its end goes on at its beginning.</summary>
internal static class PlaceSound
{
    private const int Rate = 24000;

    /// <summary>Rain is warm: much of it low, with single drops close by.</summary>
    public static readonly SoundClip Rain = Of("place/rain", 20, static hand =>
    {
        hand.Wind(1300, 0.5f);
        hand.Wind(3000, 0.3f);
        hand.Now(0.035, (at, side) => hand.Crack(at, hand.Between(1500, 5000), 0.16f, side));
        hand.Now(0.16, (at, side) => hand.Drop(at, hand.Between(700, 2000), 0.1f, side));
    });

    /// <param name="name">"place/camp-day".</param>
    /// <param name="seconds">Long enough that nobody notices the second time.</param>
    /// <param name="make">Lays everything that is heard.</param>
    public static SoundClip Of(string name, double seconds, Action<Hand> make) => new(name, seconds, tape =>
    {
        make(new Hand(tape, seed: name.Length * 17 + name[^3]));
        tape.BuildRoom(rings: 1.2, gain: 0.6f, dark: 0.5f);
    })
    {
        Rate = Rate,
        Loops = true,
        Level = Levels.Place,
    };

    /// <summary>Air that comes and goes.</summary>
    public static void Wind(this Hand hand, float hertz, float gain)
    {
        const double gust = 5;
        for (var at = 0.0; at < hand.Tape.Seconds; at += gust / 3)
        {
            hand.Breathe(at, gust, hertz * hand.Between(0.8f, 1.1f), hertz * hand.Between(0.8f, 1.3f), 0.6f, gain * hand.Between(0.6f, 1), 0.5f, hand.Between(-0.6f, 0.6f));
        }
    }

    /// <summary>Something that happens now and then, never twice at once.</summary>
    /// <param name="hand">Makes it.</param>
    /// <param name="seconds">From one to the next, about.</param>
    /// <param name="happens">Gets the moment and the side it comes from.</param>
    public static void Now(this Hand hand, double seconds, Action<double, float> happens)
    {
        var count = Math.Max(1, (int)Math.Round(hand.Tape.Seconds / seconds));
        for (var i = 0; i < count; i++)
        {
            happens((i + 0.15 + hand.Share * 0.7) * hand.Tape.Seconds / count, hand.Between(-0.7f, 0.7f));
        }
    }

    /// <summary>A bird with a phrase of its own: some notes that rise or fall.</summary>
    public static void Bird(this Hand hand, double at, float hertz, int notes, float rise, float gain, float pan)
    {
        for (var i = 0; i < notes; i++)
        {
            var tone = hertz * (1 + i * rise) * hand.Between(0.97f, 1.03f);
            hand.Glide(at, hand.Between(0.07f, 0.13f), tone, tone * (1 + rise * 1.5f), gain * hand.Between(0.7f, 1), pan, 0.3f, 0.03f);
            at += hand.Between(0.11f, 0.19f);
        }
    }

    /// <summary>One cricket, all night.</summary>
    public static void Cricket(this Hand hand, float hertz, double pause, float gain, float pan)
    {
        var count = (int)(hand.Tape.Seconds / pause);
        for (var i = 0; i < count; i++)
        {
            for (var pulse = 0; pulse < 3; pulse++)
            {
                hand.Glide((i + hand.Share * 0.06) * hand.Tape.Seconds / count + pulse * 0.034, 0.03, hertz, hertz * 0.99f, gain, pan, 0.4f, 0);
            }
        }
    }

    public static void Owl(this Hand hand, double at, float gain, float pan)
    {
        hand.Glide(at, 0.36, 350, 330, gain, pan, 0.4f, 0.1f);
        hand.Glide(at + 0.62, 0.2, 345, 338, gain * 0.7f, pan, 0.4f, 0.1f);
        hand.Glide(at + 0.9, 0.7, 356, 322, gain, pan, 0.3f, 0.1f);
    }

    /// <summary>A frog that has time.</summary>
    public static void Frog(this Hand hand, double at, float hertz, float gain, float pan)
    {
        for (var i = 0; i < 7; i++)
        {
            hand.Glide(at + i * 0.028, 0.03, hertz, hertz * 1.12f, gain * (0.5f + i * 0.07f), pan, 0.3f, 0.5f);
        }
    }

    /// <summary>Birds and a little wind.</summary>
    /// <param name="bird">How high they sing, in hertz.</param>
    /// <param name="notes">How many in a phrase.</param>
    /// <param name="rise">From one note to the next.</param>
    /// <param name="also">What only this place has.</param>
    public static SoundClip Day(string name, double seconds, float bird, int notes, float rise, Action<Hand> also) => Of(name, seconds, hand =>
    {
        hand.Wind(520, 0.16f);
        hand.Now(4.2, (at, side) => hand.Bird(at, bird, notes, rise, 0.11f, side));
        hand.Now(6.7, (at, side) => hand.Bird(at, bird * 1.27f, notes + 2, -rise * 0.6f, 0.06f, side));
        also(hand);
    });

    /// <summary>Crickets, and an owl that is far away.</summary>
    /// <param name="cricket">How high they sing, in hertz.</param>
    /// <param name="also">What only this place has.</param>
    public static SoundClip Night(string name, double seconds, float cricket, Action<Hand> also) => Of(name, seconds, hand =>
    {
        hand.Wind(300, 0.22f);
        hand.Cricket(cricket, 0.74, 0.05f, -0.5f);
        hand.Cricket(cricket * 0.93f, 0.92, 0.035f, 0.6f);
        hand.Now(14, (at, side) => hand.Owl(at, 0.1f, side));
        also(hand);
    });

    public static void Fire(this Hand hand, float gain)
    {
        hand.Wind(210, 0.5f * gain);
        hand.Now(0.11, (at, _) => hand.Crack(at, hand.Between(900, 3800), hand.Share * hand.Share * 0.5f * gain, 0.1f));
        hand.Now(2.7, (at, _) => hand.Crack(at, 700, 0.8f * gain, 0.1f));
    }

    public static void Brook(this Hand hand, float hertz, float gain)
    {
        hand.Wind(hertz * 1.2f, gain);
        hand.Now(0.07, (at, side) => hand.Glide(at, hand.Between(0.03f, 0.08f), hertz * hand.Between(0.5f, 1.2f), hertz * hand.Between(0.9f, 1.6f), gain * 0.3f, side * 0.6f, 0.3f));
    }
}
