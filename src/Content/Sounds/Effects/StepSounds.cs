/*
 * Makes footsteps from filtered noise for the surface and, on most grounds, a low glide or wood
 * note for the weight of the foot. The rooms stay small, so steps in a row remain distinct.
 */
using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Effects;

/// <summary>Small feet on every ground.</summary>
internal static class StepSounds
{
    public static readonly SoundClip Grass = Effect.Of("step/grass", 0.22, static hand =>
    {
        hand.Breathe(0, 0.13, 1500, 2600, 0.7f, 0.4f, 0.25f);
        hand.Glide(0, 0.06, 130, 80, 0.3f);
    }, room: 0.15);

    public static readonly SoundClip Leaves = Effect.Of("step/leaves", 0.24, static hand =>
    {
        hand.Breathe(0.01, 0.15, 2600, 1700, 0.7f, 0.3f, 0.4f);
        hand.Crack(0.03, 3200, 0.3f);
        hand.Glide(0, 0.06, 120, 76, 0.3f);
    }, room: 0.15);

    public static readonly SoundClip Wood = Effect.Of("step/wood", 0.26, static hand =>
    {
        hand.Play(Struck.Wood with { Touch = 0.003, Tick = 0.15f }, 0, "G3", 0.6f);
        hand.Breathe(0, 0.05, 700, 500, 0.8f, 0.16f);
    }, room: 0.25);

    /// <summary>Snow is nearly silent.</summary>
    public static readonly SoundClip Snow = Effect.Of("step/snow", 0.3, static hand =>
    {
        hand.Breathe(0, 0.2, 700, 1500, 1.1f, 0.4f, 0.5f);
        // Nine crunches, 16 ms apart from 0.02 to 0.148 s, all start while the breath of 0.2 s
        // still sounds.
        for (var i = 0; i < 9; i++)
        {
            hand.Crack(0.02 + i * 0.016, hand.Between(1200, 2400), 0.16f);
        }
    }, room: 0.1);

    public static readonly SoundClip Splash = Effect.Of("step/splash", 0.6, static hand =>
    {
        hand.Breathe(0, 0.25, 1400, 3000, 0.6f, 0.3f, 0.15f);
        for (var i = 0; i < 6; i++)
        {
            // Drops start between 0.05 and 0.35 s. Even the longest, at 700 Hz, ends by about 0.45
            // s, which leaves the clip's 0.6 s room to fade.
            hand.Drop(0.05 + hand.Share * 0.3, hand.Between(700, 1800), 0.16f, hand.Between(-0.3f, 0.3f));
        }
    }, room: 0.4);
}
