/*
 * Play picks one of three strokes by the same two limits that Lasts uses, so the length of the
 * buffer fits the stroke. The two must change together.
 */
namespace Tindra.Content.Sounds.Instruments;

/// <summary>Wire brushes on a drum. The note's pitch says which: below 300 a soft foot drum, above it a tap, with a held note a sweep.</summary>
internal sealed record Brush : Instrument
{
    private const float Foot = 300;
    private const double Sweep = 0.3;

    /// <summary>
    /// The low foot tone alone could ring 0.26 * 1.35 = 0.35 seconds; 0.3 cuts it short, and Close
    /// fades that edge.
    /// </summary>
    public override double Lasts(Note note) => note.Hertz < Foot ? 0.3 : note.Held >= Sweep ? note.Held + 0.1 : 0.16;

    public override void Play(Span<float> sound, Note note)
    {
        if (note.Hertz < Foot)
        {
            sound.Ring(note.Rate, 62 * note.About(0.02f), note.Force * 1.3f, 0.26);
            sound.Ring(note.Rate, 96, note.Force * 0.5f, 0.09);
            sound.Soften(note.Rate, 0.004);
        }
        else if (note.Held < Sweep)
        {
            sound.Hiss(note, 4200 * note.About(0.12f), 0.6f, note.Force * 0.6f, 0.12);
            sound.Ring(note.Rate, 205 * note.About(0.02f), note.Force * 0.16f, 0.07);
            sound.Soften(note.Rate, 0.003);
        }
        else
        {
            var air = Biquad.Band(3600, 0.5f, note.Rate);
            for (var i = 0; i < sound.Length; i++)
            {
                // Squared, the half wave runs 0, 0.5, 1, 0.5, 0 over the sound, so a sweep needs
                // no Soften.
                var stroke = MathF.Sin(MathF.PI * i / sound.Length);
                sound[i] = air.Next(note.Chance.NextSingle() * 2 - 1) * note.Force * 0.28f * stroke * stroke;
            }
        }

        sound.Close(note.Rate);
    }
}
