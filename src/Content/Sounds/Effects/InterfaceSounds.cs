/*
 * Makes the short clips for taps, pages and counters, mostly from a struck note or two with some
 * noise for paper. Times are seconds from the clip's start, and each sound is laid at its own
 * time, so layers may overlap freely. Most rooms here are small, which keeps quick repeats from
 * blurring.
 */
using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Effects;

/// <summary>Paper, felt and wood under a finger.</summary>
internal static class InterfaceSounds
{
    public static readonly SoundClip Tap = Effect.Of("ui/tap", 0.25, static hand =>
    {
        hand.Play(Struck.Wood, 0, "G5", 0.4f);
        // Only 4 ms behind the wood, so the ear takes both as one touch.
        hand.Play(Struck.Kalimba with { Gain = 0.5f }, 0.004, "C6", 0.4f);
    }, room: 0.3);

    public static readonly SoundClip Switch = Effect.Of("ui/switch", 0.3, static hand =>
    {
        hand.Play(Struck.Wood, 0, "E5", 0.5f);
        hand.Play(Struck.Wood, 0.07, "A5", 0.6f);
    }, room: 0.3);

    /// <summary>A page is unfolded, and its first note is the call's.</summary>
    public static readonly SoundClip Open = Effect.Of("ui/open", 0.7, static hand =>
    {
        hand.Breathe(0, 0.22, 900, 3200, 0.7f, 0.3f, 0.5f);
        hand.Play(Struck.Kalimba, 0.06, "C5", 0.5f);
        hand.Play(Struck.Kalimba, 0.13, "G5", 0.55f);
    });

    /// <summary>
    /// Open turned around: the same two notes in reverse order, and air that glides down instead of
    /// up.
    /// </summary>
    public static readonly SoundClip Close = Effect.Of("ui/close", 0.6, static hand =>
    {
        hand.Breathe(0, 0.2, 2800, 800, 0.7f, 0.3f, 0.3f);
        hand.Play(Struck.Kalimba, 0.04, "G5", 0.45f);
        hand.Play(Struck.Kalimba, 0.11, "C5", 0.5f);
    });

    /// <summary>Something heavy is set down on grass.</summary>
    public static readonly SoundClip SetDown = Effect.Of("ui/set-down", 0.45, static hand =>
    {
        // The peak is a share of the length: 0.05 * 0.2 puts the thud's loudest point at 10 ms,
        // the moment when the wood below is struck.
        hand.Glide(0, 0.2, 150, 62, 0.7f, peak: 0.05f);
        hand.Breathe(0.005, 0.18, 900, 300, 0.7f, 0.3f, 0.1f);
        hand.Play(Struck.Wood with { Tick = 0.1f, Touch = 0.004 }, 0.01, "F3", 0.3f);
    }, room: 0.25);

    /// <summary>One soft knock on wood.</summary>
    public static readonly SoundClip Refused = Effect.Of("ui/refused", 0.35, static hand =>
    {
        hand.Play(Struck.Wood with { Tick = 0.1f, Touch = 0.004 }, 0, "D4", 0.55f);
        // An octave under the wood and held for just 0.08 s, so it adds weight without becoming a
        // note of its own.
        hand.Play(Strings.DoubleBass, 0, "D3", 0.3f, 0.08);
    }, room: 0.3);

    /// <summary>Paid: two coins on a counter.</summary>
    public static readonly SoundClip Paid = Effect.Of("ui/paid", 0.8, static hand =>
    {
        hand.Play(Struck.Wood, 0, "C5", 0.4f);
        hand.Play(Struck.Glockenspiel, 0.02, "E6", 0.5f);
        hand.Play(Struck.Glockenspiel, 0.1, "A6", 0.55f);
    });

    public static readonly SoundClip Shutter = Effect.Of("ui/shutter", 0.35, static hand =>
    {
        // A crack and a wood note 2 ms later form one click; the second pair at 0.1 closes it,
        // with the air between them ending as it starts. Crack draws its length, 4 to 18 ms, from
        // the seeded Hand, so adding a random call before it changes the clicks after it.
        hand.Crack(0, 3000, 0.6f);
        hand.Play(Struck.Wood, 0.002, "B5", 0.4f);
        hand.Breathe(0.03, 0.07, 2400, 3600, 0.9f, 0.2f);
        hand.Crack(0.1, 2200, 0.7f);
        hand.Play(Struck.Wood, 0.102, "F5", 0.5f);
    }, room: 0.25);

    /// <summary>Words of the story appear.</summary>
    public static readonly SoundClip Words = Effect.Of("ui/words", 1.8, static hand =>
    {
        hand.Breathe(0, 0.9, 500, 1400, 0.6f, 0.12f, 0.5f);
        hand.Play(Struck.Vibraphone, 0.05, "F5", 0.3f);
        hand.Play(Struck.Vibraphone, 0.12, "C6", 0.26f);
    }, room: 1.2);
}
