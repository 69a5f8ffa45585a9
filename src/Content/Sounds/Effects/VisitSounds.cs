using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Effects;

/// <summary>A coat that is sewn, and a pot that eats.</summary>
internal static class VisitSounds
{
    /// <summary>A needle goes through thick cloth, faster and faster, and the thread is pulled.</summary>
    public static readonly SoundClip Sewing = Effect.Of("visit/sewing", 1.2, static hand =>
    {
        for (var i = 0; i < 7; i++)
        {
            hand.Crack(0.72 * Math.Pow(i / 7.0, 0.8), 1900 + i * 120, 0.34f, i * 0.06f - 0.2f);
        }

        hand.Breathe(0.74, 0.22, 1400, 3200, 0.9f, 0.2f, 0.7f);
        hand.Play(Struck.Kalimba, 0.92, "G5", 0.4f);
    }, room: 0.5);

    /// <summary>A chip of moon falls in, rings, and is swallowed.</summary>
    public static readonly SoundClip Gulp = Effect.Of("visit/gulp", 1.3, static hand =>
    {
        hand.Run(Struck.Glass, 0, 0.08, "E6 B6", 0.35f);
        hand.Glide(0.3, 0.2, 320, 130, 0.7f, 0, 0.25f, 0.3f);
        hand.Drop(0.52, 420, 0.5f);
    });

    /// <summary>It speaks seldom, and from far below.</summary>
    public static readonly SoundClip Murmur = Effect.Of("visit/murmur", 1.3, static hand =>
    {
        hand.Glide(0, 0.24, 150, 190, 0.6f, 0, 0.4f, 0.35f);
        hand.Glide(0.3, 0.2, 200, 165, 0.5f, 0, 0.4f, 0.35f);
        hand.Glide(0.56, 0.34, 170, 128, 0.6f, 0, 0.3f, 0.35f);
    }, room: 1);

    public static readonly SoundClip Card = Effect.Of("visit/card", 0.6, static hand =>
    {
        hand.Breathe(0, 0.12, 2200, 4200, 0.9f, 0.2f);
        hand.Play(Struck.Kalimba, 0.05, "C6", 0.3f);
    });
}
