namespace Tindra.Content.Sounds.Instruments;

/// <summary>A string that is plucked, or struck by felt: many tones that die away, the high ones first, and a wooden body around them.</summary>
internal sealed record Strings(double Fades, float Body) : Instrument
{
    public static readonly Strings Ukulele = new(1.3, 420) { Soft = 0.5f, Pluck = 0.32f, Knock = 0.22f, Room = 0.2f };
    public static readonly Strings Guitar = new(2.6, 210) { Soft = 0.42f, Pluck = 0.2f, Knock = 0.18f, Room = 0.22f };
    public static readonly Strings DoubleBass = new(1.7, 105) { Soft = 0.95f, Pluck = 0.3f, Knock = 0.25f, Damper = 0.12, Room = 0.12f };
    public static readonly Strings FeltPiano = new(5.5, 190) { Soft = 0.85f, Pluck = 0.13f, Knock = 0.2f, Touch = 0.006, Pair = 0.0007f, Damper = 0.4, Room = 0.34f };

    // Nobody misses a tone that is so soft beside the others.
    private const float Faint = 0.005f;

    /// <summary>How quickly the tones get softer upwards.</summary>
    public float Soft { get; init; }

    /// <summary>Where the string is touched, as a share of its length.</summary>
    public float Pluck { get; init; }

    /// <summary>The touch on the wood.</summary>
    public float Knock { get; init; }

    public double Touch { get; init; } = 0.0015;

    /// <summary>Two strings to a note, a little apart.</summary>
    public float Pair { get; init; } = 0.0004f;

    /// <summary>Seconds in which the sound ends when the finger has left.</summary>
    public double Damper { get; init; } = 0.25;

    public override double Lasts(Note note) => Math.Min(RingsFor(note), note.Held + Damper * 1.6);

    public override void Play(Span<float> sound, Note note)
    {
        const int most = 24;
        var rings = RingsFor(note);
        var soft = Soft + (1 - note.Force) * 0.5f;
        for (var n = 1; n <= most; n++)
        {
            var ratio = n * MathF.Sqrt(1 + 0.0002f * n * n);
            var hertz = note.Hertz * ratio;
            if (hertz > 9000)
            {
                break;
            }

            var gain = MathF.Abs(MathF.Sin(n * MathF.PI * Pluck)) / MathF.Pow(n, 1 + soft) * note.Force * 1.6f;
            if (gain < Faint * note.Force)
            {
                continue;
            }

            var fades = rings / (1 + 0.28 * (n - 1) + 0.02 * (n - 1) * (n - 1)) / (1 + hertz / 6000);
            // The first string gives the attack, the second one sings on.
            sound.Ring(note.Rate, hertz * (1 - Pair), gain * 0.6f, fades * 0.45);
            sound.Ring(note.Rate, hertz * (1 + Pair), gain * 0.4f, fades);
        }

        sound.Hiss(note, Body * note.About(0.08f), 1.4f, Knock * note.Force, 0.07);
        var body = Biquad.Peak(Body, 4, 1.1f, note.Rate);
        var lid = Biquad.Peak(Body * 2.3f, 2.5f, 1.4f, note.Rate);
        foreach (ref var sample in sound)
        {
            sample = lid.Next(body.Next(sample));
        }

        sound.Soften(note.Rate, Touch);
        sound.Damp(note.Rate, note.Held, Damper);
        sound.Close(note.Rate);
    }

    private double RingsFor(Note note) => Fades * Math.Clamp(Math.Pow(220 / note.Hertz, 0.5), 0.35, 1.8);
}
