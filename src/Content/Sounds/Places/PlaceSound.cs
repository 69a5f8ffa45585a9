using Tindra.Content.Sounds.Effects;
using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Places;

/// <summary>What is always heard somewhere. It goes round, and whatever begins near its end goes on at its beginning.</summary>
internal static class PlaceSound
{
    private const int Rate = 24000;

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
}
