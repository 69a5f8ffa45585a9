/*
 * Describes the tea garden's sound in three clips, each written by a callback that plays on a
 * Hand. Always is a brook with pairs of cup strokes; Day and Night share Chime and differ in the
 * seconds they pass to it, 6 and 10.
 */
using Tindra.Content.Sounds.Effects;
using Tindra.Content.Sounds.Instruments;
using Tindra.Content.Sounds.Places;

namespace Tindra.Content.Places;

/// <summary>The Tea garden with closed eyes.</summary>
internal static class TeaSounds
{
    /// <summary>Thin water and cups.</summary>
    public static readonly SoundClip Always = PlaceSound.Of("place/4-garden", 24, static hand =>
    {
        hand.Brook(1500, 0.18f);
        hand.Now(5, (at, side) =>
        {
            hand.Play(Struck.Cup with { Gain = 0.16f }, at, "B5", 0.5f, pan: side);
            hand.Play(Struck.Cup with { Gain = 0.12f }, at + 0.12, "E6", 0.4f, pan: side);
        });
    });

    public static readonly SoundClip Day = PlaceSound.Day("place/4-garden-day", 28, 3100, 4, 0.07f, static hand => Chime(hand, 6));

    public static readonly SoundClip Night = PlaceSound.Night("place/4-garden-night", 30, 4300, static hand => Chime(hand, 10));

    /// <summary>A wind chime of three notes: the lamp's own.</summary>
    private static void Chime(Hand hand, double seconds) => hand.Now(seconds, (at, side) =>
    {
        foreach (var note in hand.Share < 0.5f ? new[] { "F5", "G5", "C6" } : ["C6", "F5", "G5"])
        {
            hand.Play(Struck.Glass with { Gain = 0.09f, Fades = 1.8 }, at, note, hand.Between(0.4f, 0.7f), pan: side * 0.5f);
            // Moves this chime's own clock, so the next note falls 0.14 to 0.5 later, and the
            // third at most 1.0 after the first.
            at += hand.Between(0.14f, 0.5f);
        }
    });
}
