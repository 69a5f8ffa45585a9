using Tindra.Content.Sounds.Effects;
using Tindra.Content.Sounds.Instruments;
using Tindra.Content.Sounds.Places;

namespace Tindra.Content.Places;

/// <summary>The Lantern pier with closed eyes.</summary>
internal static class PierSounds
{
    /// <summary>Planks, ropes, and paper in the wind.</summary>
    public static readonly SoundClip Always = PlaceSound.Of("place/7-pier", 27, static hand =>
    {
        hand.Wind(380, 0.34f);
        hand.Now(1.7, (at, side) => Flutter(hand, at, side));
        // A plank, and the one beside it that has the same opinion.
        hand.Now(4.6, (at, side) =>
        {
            var wood = hand.Between(120, 175);
            hand.Play(Struck.Wood with { Gain = 0.22f }, at, wood * 2, 0.4f, pan: side);
            hand.Play(Struck.Wood with { Gain = 0.13f }, at + hand.Between(0.2f, 0.5f), wood * 2.3f, 0.3f, pan: side);
        });
        // Ropes pull tight and give again.
        hand.Now(6.5, (at, side) => hand.Breathe(at, hand.Between(0.7f, 1.2f), 260, 390, 7, 0.07f, 0.7f, side * 0.8f));
    });

    public static readonly SoundClip Day = PlaceSound.Day("place/7-pier-day", 31, 1900, 2, -0.16f, static hand => Bell(hand, 12));

    public static readonly SoundClip Night = PlaceSound.Night("place/7-pier-night", 29, 3700, static hand =>
    {
        Bell(hand, 15);
        hand.Now(2.2, (at, side) => Flutter(hand, at, side * 0.5f));
    });

    private static void Flutter(Hand hand, double at, float side)
    {
        for (var i = 0; i < 4; i++)
        {
            hand.Breathe(at, hand.Between(0.04f, 0.09f), 3300, 2300, 0.9f, 0.06f, 0.3f, side);
            at += hand.Between(0.05f, 0.11f);
        }
    }

    /// <summary>A harbor bell, far out, moved by a cloud.</summary>
    private static void Bell(Hand hand, double seconds) => hand.Now(seconds, (at, side) =>
    {
        hand.Play(Struck.Bell with { Gain = 0.07f }, at, "F4", 0.4f, pan: side * 0.6f);
        hand.Play(Struck.Bell with { Gain = 0.045f }, at + 1.1, "F4", 0.3f, pan: side * 0.6f);
    });
}
