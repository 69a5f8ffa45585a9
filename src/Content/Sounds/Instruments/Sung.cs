/*
 * Sustained tones are read from two tables of one cycle each, a dull one and a bright one. For
 * each note Play has Fill build both from Harmonics, lets Sing add one voice per player to the
 * buffer, and then colours the sum with the body filter. Sing blends the tables by loudness, so a
 * tone brightens as it opens and darkens as it closes. Tables and phases live only as long as the
 * call, so the shared instruments keep nothing between notes.
 */
namespace Tindra.Content.Sounds.Instruments;

/// <summary>What sounds as long as somebody blows or bows. The tone opens, trembles a little when it has settled, and closes.</summary>
internal sealed record Sung(params float[] Harmonics) : Instrument
{
    /// <summary>
    /// Place n - 1 holds the strength of the tone at n times the pitch: here the third, 0.52,
    /// stands far above the second, 0.06.
    /// </summary>
    public static readonly Sung Clarinet = new(1, 0.06f, 0.52f, 0.05f, 0.26f, 0.06f, 0.14f, 0.04f, 0.07f, 0.02f, 0.03f) { Opens = 0.06, Closes = 0.09, Breath = 0.018f, Tremble = 0.0016f, Room = 0.32f };
    public static readonly Sung Melodica = new(1, 0.62f, 0.5f, 0.34f, 0.26f, 0.18f, 0.13f, 0.09f, 0.06f, 0.04f) { Opens = 0.035, Closes = 0.06, Breath = 0.012f, Tremble = 0.0012f, Room = 0.28f };
    public static readonly Sung Flute = new(1, 0.3f, 0.12f, 0.05f, 0.02f) { Opens = 0.07, Closes = 0.1, Breath = 0.05f, Tremble = 0.0035f, Room = 0.4f };
    public static readonly Sung Whistle = new(1, 0.045f, 0.012f) { Opens = 0.05, Closes = 0.08, Breath = 0.035f, Tremble = 0.006f, Slide = 0.035f, Room = 0.4f };
    public static readonly Sung Cello = new(1, 0.72f, 0.5f, 0.42f, 0.28f, 0.22f, 0.16f, 0.1f, 0.08f, 0.06f, 0.04f, 0.03f) { Opens = 0.16, Closes = 0.25, Breath = 0.01f, Tremble = 0.0042f, Players = 1, Body = 230, Room = 0.42f };
    public static readonly Sung LowStrings = new(1, 0.55f, 0.36f, 0.24f, 0.15f, 0.1f, 0.06f, 0.04f) { Opens = 0.5, Closes = 0.7, Breath = 0.006f, Tremble = 0.0028f, Players = 3, Body = 260, Room = 0.5f };
    public static readonly Sung Pad = new(1, 0.25f, 0.16f, 0.06f, 0.04f) { Opens = 0.9, Closes = 1.2, Tremble = 0.0015f, Players = 3, Room = 0.55f };

    /// <summary>
    /// Phase is counted in places of this table, not in radians.
    /// </summary>
    private const int Cycle = 1024;

    public double Opens { get; init; }

    public double Closes { get; init; }

    /// <summary>Air or hair that is heard beside the tone.</summary>
    public float Breath { get; init; }

    /// <summary>How far the pitch sways, as a share of it.</summary>
    public float Tremble { get; init; }

    /// <summary>How far below the note it begins, as a share of its pitch.</summary>
    public float Slide { get; init; }

    public int Players { get; init; } = 1;

    /// <summary>The pitch that its wood likes; 0 for none.</summary>
    public float Body { get; init; }

    /// <summary>
    /// The closing curve reaches zero just here, so Play needs no Close.
    /// </summary>
    public override double Lasts(Note note) => note.Held + Closes;

    public override void Play(Span<float> sound, Note note)
    {
        // The extra place repeats the start of the cycle, so that reading between 1023 and 1024
        // needs no wrap.
        Span<float> soft = stackalloc float[Cycle + 1];
        Span<float> bright = stackalloc float[Cycle + 1];
        Fill(soft, note, 0.5f);
        Fill(bright, note, 0.86f);
        for (var player = 0; player < Players; player++)
        {
            // A single player keeps the exact pitch. Several differ by up to 0.22 percent, about 1
            // Hz at 440, and share the loudness.
            Sing(sound, soft, bright, note, Players == 1 ? 1 : note.About(0.0022f), 1f / Players);
        }

        if (Body > 0)
        {
            Biquad.Peak(Body, 4, 0.9f, note.Rate).Run(sound);
        }
    }

    private void Sing(Span<float> sound, Span<float> soft, Span<float> bright, Note note, float tune, float share)
    {
        // Opening takes at most 60 percent of the held time: LowStrings held for 0.5 seconds open
        // in 0.3, not 0.5.
        var (held, opens) = (note.Held, Math.Min(Opens * note.About(0.2f), note.Held * 0.6));
        var air = Biquad.Band(Math.Clamp(note.Hertz * 2.2f, 900, 5000), 0.8f, note.Rate);
        var sway = (5.1 * note.About(0.06f)) * Math.Tau / note.Rate;
        // Several players start at random places in the cycle, so their waves do not line up; one
        // alone starts at zero, without a click.
        double phase = note.Chance.NextDouble() * (Players > 1 ? Cycle : 0), angle = 0;
        var step = note.Hertz * tune * Cycle / note.Rate;
        var size = note.Force * share;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (double)i / note.Rate;
            var open = time < opens ? Ease(time / opens) : 1;
            // Past the end the share would turn negative, and Ease(-0.5) is 1: without Max the
            // tone would come back.
            var close = time > held ? Ease(Math.Max(0, 1 - (time - held) / Closes)) : 1;
            // Long notes breathe: they grow a little and settle.
            var level = (float)(open * close) * (0.9f + 0.1f * (float)Math.Sin(Math.Min(1, time / Math.Max(0.4, held)) * Math.PI));
            // The sway waits 0.22 seconds and is full after about 0.55.
            var settled = (float)Math.Clamp((time - 0.22) * 3, 0, 1);
            angle += sway;
            // The slide is nearly gone after 0.1 seconds: Whistle begins 3.5 percent low and is
            // then only 0.2 percent low.
            var bend = 1 + Tremble * settled * (float)Math.Sin(angle) - Slide * (float)Math.Exp(-time * 28);
            phase += step * bend;
            // One subtraction is enough as long as a step is shorter than the cycle, which holds
            // for pitches below the sample rate.
            if (phase >= Cycle)
            {
                phase -= Cycle;
            }

            var at = (int)phase;
            var between = (float)(phase - at);
            var dark = soft[at] + (soft[at + 1] - soft[at]) * between;
            var light = bright[at] + (bright[at + 1] - bright[at]) * between;
            // At full level a force of 1 gives the bright table alone, a force of 0.5 about two
            // thirds of the way to it.
            var shine = level * (0.35f + 0.65f * note.Force);
            var breath = Breath > 0 ? air.Next(note.Chance.NextSingle() * 2 - 1) * Breath * (1.6f - settled * 0.6f) * 3 : 0;
            sound[i] += (dark + (light - dark) * shine + breath) * level * size;
        }
    }

    /// <summary>One cycle of the tone, without anything that the rate cannot carry.</summary>
    private void Fill(Span<float> cycle, Note note, float shine)
    {
        cycle.Clear();
        var falls = 1f;
        // Higher tones would fold back as false pitches. At 24000 samples the limit is 10080 Hz,
        // so a note of 880 keeps 11 tones and Cello loses its twelfth.
        for (var n = 1; n <= Harmonics.Length && n * note.Hertz < note.Rate * 0.42f; n++)
        {
            var gain = Harmonics[n - 1] * falls;
            falls *= shine;
            for (var i = 0; i < cycle.Length; i++)
            {
                cycle[i] += gain * MathF.Sin(MathF.Tau * n * i / Cycle);
            }
        }
    }

    /// <summary>
    /// Flat at both ends, so level changes have no corners; the share must lie within 0 and 1.
    /// </summary>
    private static double Ease(double share) => share * share * (3 - 2 * share);
}
