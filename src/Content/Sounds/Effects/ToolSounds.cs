/*
 * Makes the sounds of tools in use, each as a small sequence of movement, contact and aftermath.
 * Loops scatter many grains with the Hand's random numbers; since those are seeded by the clip's
 * name, the scatter comes out the same each time the clip is built. Changing the number or order
 * of random calls changes every grain after that point.
 */
using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Effects;

/// <summary>What travelers hold, and what it does.</summary>
internal static class ToolSounds
{
    public static readonly SoundClip Water = Effect.Of("tool/water", 2.2, static hand =>
    {
        hand.Breathe(0, 2.1, 2400, 2800, 0.6f, 0.16f, 0.3f);
        for (var i = 0; i < 46; i++)
        {
            // The 46 drops start between 0.1 and 1.9 s, so the last has faded before the stream
            // under them stops at 2.1 s.
            hand.Drop(0.1 + hand.Share * 1.8, hand.Between(900, 2400), 0.12f, hand.Between(-0.4f, 0.4f));
        }
    }, room: 0.3);

    /// <summary>The line flies, and a cork falls into the clouds.</summary>
    public static readonly SoundClip Cast = Effect.Of("tool/cast", 1.3, static hand =>
    {
        hand.Breathe(0, 0.4, 900, 3400, 1.4f, 0.3f, 0.6f);
        // The cork lands 0.32 s after the air has ended, a silence that gives the throw its
        // distance. A lower drop lasts longer: the one at 420 Hz glides for about 0.116 s, the one
        // at 620 Hz for about 0.096 s.
        hand.Drop(0.72, 420, 0.5f);
        hand.Drop(0.8, 620, 0.24f);
    }, room: 0.6);

    public static readonly SoundClip Cup = Effect.Of("tool/cup", 0.7, static hand =>
    {
        hand.Play(Struck.Cup, 0, "A6", 0.5f);
        hand.Play(Struck.Cup, 0.09, "E6", 0.3f);
    }, room: 0.4);

    public static readonly SoundClip Stir = Effect.Of("tool/stir", 1.5, static hand =>
    {
        for (var i = 0; i < 4; i++)
        {
            // Each stroke lasts 0.02 s longer than the step, so the strokes overlap. The lowest
            // bit of i swings the pan between -0.2 and 0.2, and the cup rings near the middle of
            // each stroke.
            hand.Breathe(i * 0.34, 0.36, 500, 900, 1.2f, 0.26f, 0.5f, (i & 1) * 0.4f - 0.2f);
            hand.Play(Struck.Cup with { Gain = 0.3f }, i * 0.34 + 0.17, "D5", 0.4f);
        }
    }, room: 0.4);

    public static readonly SoundClip Sweep = Effect.Of("tool/sweep", 0.8, static hand =>
    {
        hand.Breathe(0, 0.5, 1800, 3600, 0.7f, 0.4f, 0.35f, -0.2f);
        for (var i = 0; i < 14; i++)
        {
            hand.Crack(0.08 + hand.Share * 0.4, hand.Between(2200, 4200), 0.16f, hand.Between(-0.3f, 0.3f));
        }
    }, room: 0.3);

    public static readonly SoundClip Swish = Effect.Of("tool/swish", 0.6, static hand => hand.Breathe(0, 0.42, 700, 2600, 1.6f, 0.5f, 0.55f), room: 0.4);

    public static readonly SoundClip Lens = Effect.Of("tool/lens", 0.6, static hand =>
    {
        hand.Breathe(0, 0.2, 700, 1500, 3, 0.3f, 0.6f);
        // Clicks at the very moment the sliding air ends.
        hand.Play(Struck.Wood, 0.2, "A5", 0.5f);
    }, room: 0.3);

    /// <summary>A match is struck and held.</summary>
    public static readonly SoundClip Match = Effect.Of("tool/match", 1.5, static hand =>
    {
        hand.Breathe(0, 0.16, 2400, 4200, 0.8f, 0.34f, 0.4f);
        // The flame begins 0.03 s before the strike is over, so no hole opens between them. It
        // peaks early, near 0.23 s, then sinks in pitch and loudness.
        hand.Breathe(0.13, 1.2, 2200, 600, 0.6f, 0.34f, 0.08f);
        hand.Play(Struck.MusicBox with { Gain = 0.5f }, 0.36, "C6", 0.4f);
    }, room: 0.7);

    public static readonly SoundClip Umbrella = Effect.Of("tool/umbrella", 0.8, static hand =>
    {
        hand.Breathe(0, 0.18, 500, 1400, 0.8f, 0.4f, 0.8f);
        // The snap follows the first breath's peak at 0.144 s, and the cloth settles from 0.18 s.
        hand.Play(Struck.Wood, 0.17, "G4", 0.5f);
        hand.Breathe(0.18, 0.35, 1000, 420, 0.7f, 0.34f, 0.1f);
    }, room: 0.4);

    public static readonly SoundClip Dig = Effect.Of("tool/dig", 0.8, static hand =>
    {
        hand.Breathe(0, 0.14, 1600, 900, 0.8f, 0.5f, 0.3f);
        hand.Breathe(0.28, 0.3, 900, 400, 0.7f, 0.4f, 0.15f);
        hand.Play(Struck.Wood with { Gain = 0.4f }, 0.01, "C4", 0.6f);
    }, room: 0.3);

    public static readonly SoundClip Knock = Effect.Of("tool/knock", 0.6, static hand =>
    {
        hand.Play(Struck.Wood, 0, "F4", 0.7f);
        hand.Play(Struck.Wood, 0.2, "F4", 0.5f);
    }, room: 0.4);

    public static readonly SoundClip Strum = Effect.Of("tool/strum", 2, static hand =>
    {
        var at = 0.0;
        foreach (var note in new[] { "G3", "D4", "G4", "B4", "D5" })
        {
            hand.Play(Strings.Guitar, at, note, 0.5f, held: 1.4);
            // Five strings, 35 ms apart: the last starts at 0.14 s and is held until 1.54 s,
            // within the clip's 2 s.
            at += 0.035;
        }
    }, room: 0.8);
}
