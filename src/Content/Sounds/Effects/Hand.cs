using Tindra.Content.Sounds.Instruments;
using Tindra.Content.Sounds.Music;

namespace Tindra.Content.Sounds.Effects;

/// <summary>A hand that makes single sounds: it strikes, plucks, blows, rustles and pours, each at its moment.</summary>
internal sealed class Hand(Tape tape, int seed)
{
    private readonly Random _chance = new(seed);

    public Tape Tape => tape;

    /// <summary>Another number from 0 to 1 each time.</summary>
    public float Share => _chance.NextSingle();

    public float Between(float from, float to) => from + (to - from) * _chance.NextSingle();

    /// <summary>Plays one note.</summary>
    /// <param name="instrument">What is played.</param>
    /// <param name="at">Seconds from the beginning.</param>
    /// <param name="note">"C5".</param>
    /// <param name="force">0 to 1.</param>
    /// <param name="held">Seconds.</param>
    /// <param name="pan">-1 left to 1 right.</param>
    public void Play(Instrument instrument, double at, string note, float force = 0.7f, double held = 0.4, float pan = 0) =>
        Play(instrument, at, Pitch.Hertz(Pitch.Of(note)), force, held, pan);

    public void Play(Instrument instrument, double at, float hertz, float force = 0.7f, double held = 0.4, float pan = 0)
    {
        var note = new Note(hertz, held, force, tape.Rate, _chance);
        var sound = new float[Math.Max(1, (int)(instrument.Lasts(note) * tape.Rate))];
        instrument.Play(sound, note);
        tape.Lay(sound, at, instrument.Gain, pan, instrument.Room);
    }

    /// <summary>Several notes, one after the other.</summary>
    /// <param name="instrument">What is played.</param>
    /// <param name="at">Seconds from the beginning.</param>
    /// <param name="step">Seconds between two notes.</param>
    /// <param name="notes">"C5 D5 G5".</param>
    /// <param name="force">0 to 1.</param>
    public void Run(Instrument instrument, double at, double step, string notes, float force = 0.7f)
    {
        foreach (var note in notes.Split(' '))
        {
            Play(instrument, at, note, force, step * 1.5);
            at += step;
        }
    }

    /// <summary>Air, water, cloth or paper: noise around a pitch that may glide.</summary>
    /// <param name="at">Seconds from the beginning.</param>
    /// <param name="seconds">Its length.</param>
    /// <param name="from">The pitch at the beginning, in hertz.</param>
    /// <param name="to">The pitch at the end.</param>
    /// <param name="q">Small is wide and airy, large is a tone.</param>
    /// <param name="gain">Its loudness.</param>
    /// <param name="peak">Where it is loudest, as a share of its length.</param>
    /// <param name="pan">-1 left to 1 right.</param>
    public void Breathe(double at, double seconds, float from, float to, float q = 0.8f, float gain = 0.3f, float peak = 0.3f, float pan = 0)
    {
        var sound = new float[(int)(seconds * tape.Rate)];
        var (low, band) = (0f, 0f);
        var damp = 1 / q;
        for (var i = 0; i < sound.Length; i++)
        {
            var share = (float)i / sound.Length;
            var hertz = from * MathF.Pow(to / from, share);
            // A filter whose pitch may move while it sounds.
            var turn = 2 * MathF.Sin(MathF.PI * Math.Min(hertz / tape.Rate, 0.16f));
            low += turn * band;
            band += turn * (_chance.NextSingle() * 2 - 1 - low - damp * band);
            var size = share < peak ? share / peak : (1 - share) / (1 - peak);
            sound[i] = band * size * size * damp;
        }

        tape.Lay(sound, at, gain, pan, 0.25f);
    }

    /// <summary>A pure tone that glides: drops, birds, bubbles, a laugh.</summary>
    /// <param name="at">Seconds from the beginning.</param>
    /// <param name="seconds">Its length.</param>
    /// <param name="from">Hertz at the beginning.</param>
    /// <param name="to">Hertz at the end.</param>
    /// <param name="gain">Its loudness.</param>
    /// <param name="pan">-1 left to 1 right.</param>
    /// <param name="peak">Where it is loudest, as a share of its length.</param>
    /// <param name="second">How much of the octave is in it.</param>
    public void Glide(double at, double seconds, float from, float to, float gain = 0.3f, float pan = 0, float peak = 0.12f, float second = 0.08f)
    {
        var sound = new float[(int)(seconds * tape.Rate)];
        var angle = 0.0;
        for (var i = 0; i < sound.Length; i++)
        {
            var share = (float)i / sound.Length;
            angle += Math.Tau * from * Math.Pow(to / from, share) / tape.Rate;
            var size = share < peak ? share / peak : (1 - share) / (1 - peak);
            sound[i] = (float)(Math.Sin(angle) + second * Math.Sin(angle * 2)) * size * size * (3 - 2 * size);
        }

        tape.Lay(sound, at, gain, pan);
    }

    /// <summary>Water that falls into water.</summary>
    public void Drop(double at, float hertz, float gain = 0.3f, float pan = 0)
    {
        Breathe(at, 0.012, hertz * 2.5f, hertz * 2, 1, gain * 0.5f, 0.1f, pan);
        Glide(at + 0.006, 0.09 * Math.Sqrt(700 / hertz), hertz * 0.8f, hertz * 1.5f, gain, pan, 0.08f);
    }

    /// <summary>A small crack: embers, crust, gravel, ice.</summary>
    public void Crack(double at, float hertz, float gain = 0.3f, float pan = 0) => Breathe(at, Between(0.004f, 0.018f), hertz, hertz * 0.7f, 1.2f, gain, 0.08f, pan);
}
