/*
 * Makes the clips for arrivals, whales and a walking traveler, from short touches to slow glides
 * of several seconds. Calls within a recipe need not stand in order of time, as each sound is laid
 * at the second it names.
 */
using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Effects;

/// <summary>Whoever comes and goes.</summary>
internal static class TravelSounds
{
    /// <summary>Steam, one bell, a door, a suitcase that is put down.</summary>
    public static readonly SoundClip Arrival = Effect.Of("travel/arrival", 4.6, static hand =>
    {
        for (var i = 0; i < 3; i++)
        {
            // The puffs start at 0, 0.26 and 0.6 s and weaken from 0.55 to 0.35, like an engine
            // that slows to a stop.
            hand.Breathe(i * (0.22 + i * 0.04), 0.3, 900, 500, 0.7f, 0.55f - i * 0.1f, 0.12f, -0.3f);
        }

        hand.Breathe(0.8, 1.6, 2600, 1300, 0.6f, 0.34f, 0.08f, -0.25f);
        hand.Play(Struck.Bell, 1.4, "C5", 0.45f, pan: 0.35f);
        hand.Play(Struck.Wood, 0.72, "A3", 0.7f);
        // The high q of 4 narrows the noise almost to a tone, a creak just after the wood at 0.72.
        hand.Breathe(0.74, 0.5, 240, 420, 4, 0.24f);
        // The suitcase stands.
        hand.Play(Struck.Wood, 2.05, "D3", 0.8f, pan: 0.15f);
    }, room: 1.1);

    public static readonly SoundClip Steam = Effect.Of("travel/steam", 1.4, static hand => hand.Breathe(0, 1.35, 3000, 1400, 0.6f, 0.5f, 0.07f), room: 0.6);

    public static readonly SoundClip Bell = Effect.Of("travel/bell", 2.8, static hand => hand.Play(Struck.Bell, 0, "C5", 0.7f), room: 1.2);

    /// <summary>More felt than heard.</summary>
    public static readonly SoundClip Whale = Effect.Of("travel/whale", 6, static hand =>
    {
        hand.Glide(0, 3.2, 62, 108, 0.9f, -0.2f, 0.5f, 0.4f);
        hand.Glide(0.05, 3.2, 124, 217, 0.3f, 0.2f, 0.5f, 0.2f);
        // The falling call enters 0.6 s before the rising one ends, so they cross. Each has a
        // quieter voice about an octave above it.
        hand.Glide(2.6, 3, 138, 74, 0.8f, 0.2f, 0.35f, 0.4f);
        hand.Glide(2.7, 2.7, 277, 149, 0.18f, -0.1f, 0.35f, 0.2f);
        hand.Breathe(0, 5.5, 160, 240, 0.6f, 0.5f, 0.5f);
    }, room: 2.6);

    /// <summary>A calf of cloud laughs itself to pieces.</summary>
    public static readonly SoundClip Laugh = Effect.Of("travel/laugh", 1.3, static hand =>
    {
        for (var i = 0; i < 5; i++)
        {
            // Each chirp is 0.12 s long in a step of 0.13, so 10 ms separate them. They climb from
            // 520 to 800 Hz at their start while moving from left to right.
            hand.Glide(i * 0.13, 0.12, 520 + i * 70, 760 + i * 90, 0.4f, i * 0.12f - 0.24f, 0.3f, 0.2f);
        }

        hand.Breathe(0.6, 0.6, 900, 2600, 0.6f, 0.4f, 0.15f);
    }, room: 0.9);

    /// <summary>A happy traveler hums the call while walking.</summary>
    public static readonly SoundClip Hum = Effect.Of("travel/hum", 2, static hand =>
    {
        // One voice sings all three notes, F, G and C as in StorySounds.LampCall, with 0.08 s
        // between one note's hold and the next.
        var voice = new Sung(1, 0.34f, 0.16f, 0.05f) { Opens = 0.07, Closes = 0.12, Breath = 0.02f, Tremble = 0.007f, Slide = 0.03f };
        hand.Play(voice, 0, "F4", 0.5f, 0.3);
        hand.Play(voice, 0.38, "G4", 0.5f, 0.3);
        hand.Play(voice, 0.76, "C5", 0.6f, 0.85);
    }, room: 0.5);
}
