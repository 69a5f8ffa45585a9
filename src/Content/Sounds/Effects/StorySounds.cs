using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Effects;

/// <summary>The lamp call and all that grows from it: three notes, one step up and a leap, as when a match is struck and held.</summary>
internal static class StorySounds
{
    /// <summary>The call in full: a place has its light again.</summary>
    public static readonly SoundClip LampCall = Effect.Of("story/lamp-call", 4.5, static hand =>
    {
        hand.Breathe(0, 0.3, 2400, 4600, 0.7f, 0.1f, 0.15f);
        hand.Play(Struck.MusicBox, 0.12, "F5", 0.6f);
        hand.Play(Struck.MusicBox, 0.56, "G5", 0.62f);
        hand.Play(Struck.MusicBox, 1, "C6", 0.74f);
        hand.Play(Strings.FeltPiano with { Gain = 0.8f }, 0.12, "F4", 0.5f, 0.5);
        hand.Play(Strings.FeltPiano with { Gain = 0.8f }, 0.56, "G4", 0.52f, 0.5);
        hand.Play(Strings.FeltPiano with { Gain = 0.8f }, 1, "C5", 0.6f, 2.2);
        hand.Play(Strings.FeltPiano with { Gain = 0.6f }, 1.01, "F3", 0.45f, 2.2);
        hand.Play(Sung.LowStrings with { Gain = 0.14f }, 0.8, "F3", 0.5f, 2);
        hand.Play(Sung.LowStrings with { Gain = 0.12f }, 0.8, "A3", 0.5f, 2);
        hand.Play(Sung.LowStrings with { Gain = 0.1f }, 0.8, "C4", 0.5f, 2);
        hand.Run(Struck.Glockenspiel with { Gain = 0.22f }, 1.25, 0.13, "F6 A6 C7", 0.4f);
    }, room: 2);

    /// <summary>The call, quick.</summary>
    public static readonly SoundClip QuestDone = Effect.Of("story/quest", 1.7, static hand =>
    {
        hand.Play(Struck.MusicBox, 0, "F5", 0.6f);
        hand.Play(Struck.MusicBox, 0.13, "G5", 0.6f);
        hand.Play(Struck.MusicBox, 0.26, "C6", 0.75f);
        hand.Play(Strings.Ukulele, 0.26, "F4", 0.4f, 0.6);
        hand.Play(Strings.Ukulele, 0.275, "A4", 0.4f, 0.6);
        hand.Play(Strings.Ukulele, 0.29, "C5", 0.4f, 0.6);
    }, room: 1.1);

    /// <summary>Its last two notes, and paper.</summary>
    public static readonly SoundClip Letter = Effect.Of("story/letter", 1.6, static hand =>
    {
        hand.Breathe(0, 0.16, 3000, 4800, 0.9f, 0.2f);
        hand.Breathe(0.15, 0.13, 4200, 2600, 0.9f, 0.16f);
        hand.Play(Struck.MusicBox, 0.24, "G5", 0.55f);
        hand.Play(Struck.MusicBox, 0.5, "C6", 0.65f);
    }, room: 1.1);

    public static readonly SoundClip Ticket = Effect.Of("story/ticket", 0.8, static hand =>
    {
        for (var i = 0; i < 26; i++)
        {
            // The paper gives way faster and faster.
            hand.Crack(0.34 * Math.Pow(i / 26.0, 0.7), 2600 + i * 60, 0.3f + i * 0.01f, i * 0.02f - 0.25f);
        }

        hand.Breathe(0, 0.36, 1800, 4200, 0.8f, 0.24f, 0.7f);
        hand.Play(Struck.Kalimba, 0.4, "G5", 0.35f);
    }, room: 0.5);

    /// <summary>The full light of an area: the clouds make room.</summary>
    public static readonly SoundClip Clouds = Effect.Of("story/clouds", 3.4, static hand =>
    {
        hand.Breathe(0, 3, 300, 1100, 0.6f, 0.4f, 0.4f, -0.5f);
        hand.Breathe(0.2, 3, 420, 900, 0.6f, 0.4f, 0.45f, 0.5f);
        hand.Play(Sung.Pad with { Gain = 0.16f }, 0.2, "F4", 0.5f, 1.6);
        hand.Play(Sung.Pad with { Gain = 0.14f }, 0.5, "C5", 0.5f, 1.4);
    }, room: 1.6);

    /// <summary>Up, and softly down on its feet.</summary>
    public static readonly SoundClip Grow = Effect.Of("story/grow", 0.7, static hand =>
    {
        hand.Glide(0, 0.16, 240, 520, 0.3f, 0, 0.6f, 0.2f);
        hand.Play(Struck.Kalimba, 0.14, "C5", 0.5f);
        hand.Play(Struck.Wood with { Gain = 0.5f }, 0.14, "C4", 0.5f);
    });

    public static readonly SoundClip Rainbow = Effect.Of("story/rainbow", 2.8, static hand =>
    {
        hand.Run(Struck.Glockenspiel, 0, 0.1, "C6 D6 E6 G6 A6 C7 D7", 0.4f);
        hand.Run(Struck.Vibraphone, 0.05, 0.2, "C5 G5 C6", 0.35f);
    }, room: 1.6);
}
