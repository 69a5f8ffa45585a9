namespace Tindra.Content.Sounds.Instruments;

/// <summary>One of the tones that a bar, a tine or a glass sounds with.</summary>
/// <param name="Ratio">Its pitch in pitches of the note.</param>
/// <param name="Gain">Its loudness beside the note.</param>
/// <param name="Fades">How long it rings, beside the note.</param>
internal readonly record struct Partial(float Ratio, float Gain, float Fades);

/// <summary>Everything that is hit once and then left alone: each material has its own tones.</summary>
internal sealed record Struck(double Fades, params Partial[] Partials) : Instrument
{
    public static readonly Struck MusicBox = new(2.6, new(1, 1, 1), new(2.003f, 0.16f, 0.6f), new(3.01f, 0.1f, 0.4f), new(6.27f, 0.2f, 0.16f), new(11.2f, 0.05f, 0.05f)) { Tick = 0.12f, Room = 0.42f };
    public static readonly Struck Kalimba = new(1.5, new(1, 1, 1), new(2.01f, 0.1f, 0.5f), new(5.42f, 0.16f, 0.14f), new(9.1f, 0.05f, 0.05f)) { Tick = 0.3f, TickHertz = 320, Room = 0.34f };
    public static readonly Struck Vibraphone = new(4.6, new(1, 1, 1), new(4.0f, 0.22f, 0.4f), new(9.9f, 0.05f, 0.1f)) { Touch = 0.004, Tremble = 0.22f, Room = 0.45f };
    public static readonly Struck Glockenspiel = new(2.2, new(1, 1, 1), new(2.756f, 0.3f, 0.5f), new(5.404f, 0.14f, 0.24f), new(8.93f, 0.05f, 0.1f)) { Tick = 0.08f, Room = 0.4f };
    public static readonly Struck Wood = new(0.14, new(1, 1, 1), new(2.57f, 0.45f, 0.6f), new(4.9f, 0.2f, 0.35f)) { Tick = 0.4f, TickHertz = 900, Room = 0.18f };
    public static readonly Struck Glass = new(0.9, new(1, 1, 1), new(2.32f, 0.5f, 0.7f), new(4.25f, 0.3f, 0.4f), new(6.63f, 0.16f, 0.22f)) { Tick = 0.1f, Room = 0.3f };
    public static readonly Struck Bell = new(3.4, new(0.5f, 0.35f, 1), new(1, 1, 0.9f), new(1.19f, 0.5f, 0.7f), new(1.5f, 0.25f, 0.5f), new(2, 0.6f, 0.5f), new(2.76f, 0.3f, 0.3f), new(4.1f, 0.16f, 0.15f)) { Tick = 0.1f, Room = 0.4f };
    public static readonly Struck Cup = new(0.35, new(1, 1, 1), new(2.71f, 0.6f, 0.7f), new(5.2f, 0.3f, 0.4f)) { Tick = 0.2f, Room = 0.2f };

    /// <summary>The noise of the touch itself.</summary>
    public float Tick { get; init; }

    public float TickHertz { get; init; } = 3500;

    /// <summary>Seconds that a soft mallet needs.</summary>
    public double Touch { get; init; } = 0.0012;

    /// <summary>How deep a slowly turning disc lets it swell.</summary>
    public float Tremble { get; init; }

    public override double Lasts(Note note) => RingsFor(note) * 1.1;

    public override void Play(Span<float> sound, Note note)
    {
        foreach (var partial in Partials)
        {
            // A hard hit wakes the high tones.
            var gain = partial.Ratio <= 1.2f ? partial.Gain : partial.Gain * (0.35f + 0.9f * note.Force);
            sound.Ring(note.Rate, note.Hertz * partial.Ratio * note.About(0.0006f), gain * note.Force, RingsFor(note) * partial.Fades);
        }

        if (Tick > 0)
        {
            sound.Hiss(note, TickHertz * note.About(0.1f), 1.2f, Tick * note.Force, 0.03);
        }

        sound.Soften(note.Rate, Touch);
        if (Tremble > 0)
        {
            // The disc turns at its own pace, whatever is played.
            var (turn, phase) = (Math.Tau * 4.3 / note.Rate, note.Chance.NextDouble() * Math.Tau);
            for (var i = 0; i < sound.Length; i++)
            {
                sound[i] *= 1 - Tremble * (0.5f + 0.5f * (float)Math.Sin(phase + turn * i));
            }
        }

        sound.Close(note.Rate);
    }

    /// <summary>High bars are short and ring for less long.</summary>
    private double RingsFor(Note note) => Fades * Math.Clamp(Math.Pow(440 / note.Hertz, 0.45), 0.35, 1.6);
}
