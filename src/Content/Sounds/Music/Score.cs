using System.Globalization;
using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Music;

/// <summary>
/// Written music, played by hands that are never quite exact. Notes are "C5:2", a name and its eighths; "r" rests, "+" sounds together, and every bar
/// ends with "|".
/// </summary>
/// <param name="tape">What it is recorded on.</param>
/// <param name="tempo">Quarters a minute.</param>
/// <param name="eighths">Of one bar.</param>
/// <param name="seed">Of the small differences.</param>
/// <param name="start">Seconds from the beginning of the tape to the first bar.</param>
internal sealed class Score(Tape tape, double tempo, int eighths, int seed, double start)
{
    // Seconds that a player is early or late at most.
    private const double Loose = 0.009;

    // A breath before the next note of a melody.
    private const double Legato = 0.96;

    /// <summary>Bars of a phrase that is only chords.</summary>
    private const int Phrase = 4;

    // The A above the middle C.
    private const int Middle = 69;

    private readonly Random _chance = new(seed);
    private readonly double _eighth = 30 / tempo;
    private float[] _note = [];

    /// <summary>Plays a melody.</summary>
    /// <param name="instrument">Who plays.</param>
    /// <param name="bar">Where it begins, counted from 0.</param>
    /// <param name="notes">The melody.</param>
    /// <param name="force">0 to 1.</param>
    /// <param name="shift">Half tones higher than written.</param>
    public void Play(Instrument instrument, int bar, string notes, float force = 0.7f, int shift = 0)
    {
        var written = Bars(notes);
        for (var i = 0; i < written.Length; i++)
        {
            var (swell, at) = (force * Swell(i, written.Length), 0);
            foreach (var (names, length) in Notes(written[i], notes))
            {
                foreach (var name in names)
                {
                    // Leaning into what lies high is how one sings it.
                    var key = Pitch.Of(name);
                    Sound(instrument, bar + i, at, length * Legato, key + shift, swell * (1 + Math.Clamp(key - Middle, -12, 12) * 0.006f));
                }

                at += length;
            }
        }
    }

    /// <summary>Plays the same figure on every chord.</summary>
    /// <param name="instrument">Who plays.</param>
    /// <param name="bar">Where it begins, counted from 0.</param>
    /// <param name="chords">One for each bar.</param>
    /// <param name="figure">Like notes, with degrees of the chord for names: "1:2 5:2 10:4".</param>
    /// <param name="lowest">No root lies below this note.</param>
    /// <param name="force">0 to 1.</param>
    /// <param name="strum">Seconds between the strings of one stroke.</param>
    /// <param name="pedal">Every note rings until the chord changes.</param>
    public void Accompany(Instrument instrument, int bar, string chords, string figure, string lowest, float force = 0.5f, double strum = 0, bool pedal = false)
    {
        var (ground, first, up) = (Pitch.Of(lowest), bar, false);
        foreach (var name in chords.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // The hands below breathe with the melody.
            var swell = force * Swell((bar - first) % Phrase, Phrase);
            var (chord, at) = (Chord.Of(name), 0);
            foreach (var (degrees, length) in Notes(figure, figure))
            {
                for (var i = 0; i < degrees.Length; i++)
                {
                    var key = chord.Key(int.Parse(degrees[i], CultureInfo.InvariantCulture), ground);
                    Sound(instrument, bar, at, pedal ? eighths - at : length, key, swell, strum * (up ? degrees.Length - 1 - i : i));
                }

                // The hand comes back from below.
                up = degrees.Length > 1 && !up;
                at += length;
            }

            bar++;
        }
    }

    /// <summary>Beats without a pitch, for some bars: "d" the foot, "t" a tap, "s" a sweep.</summary>
    public void Beat(Instrument instrument, int bar, int bars, string figure, float force = 0.5f)
    {
        for (var i = 0; i < bars; i++)
        {
            var at = 0;
            foreach (var (names, length) in Notes(figure, figure))
            {
                foreach (var name in names)
                {
                    Sound(instrument, bar + i, at, name == "s" ? length : 0.2, name == "d" ? 36 : 84, force);
                }

                at += length;
            }
        }
    }

    /// <summary>A phrase rises to its middle and settles; its last bar is the softest.</summary>
    private static float Swell(int bar, int bars) => 0.9f + 0.14f * MathF.Sin(MathF.PI * (bar + 1) / (bars + 0.6f));

    private void Sound(Instrument instrument, int bar, int at, double length, int key, float force, double late = 0)
    {
        // The first beat leans in; the off-beats stay light.
        var weight = at == 0 ? 1.06f : (at & 1) == 0 ? 1 : 0.9f;
        var time = start + (bar * eighths + at) * _eighth + late;
        if (bar + at > 0)
        {
            time += (_chance.NextDouble() * 2 - 1) * Loose;
        }

        var note = new Note(Pitch.Hertz(key), length * _eighth, Math.Min(1, force * weight * (0.94f + 0.12f * _chance.NextSingle())), tape.Rate, _chance);
        var frames = (int)(instrument.Lasts(note) * tape.Rate);
        if (_note.Length < frames)
        {
            _note = new float[frames * 2];
        }

        var sound = _note.AsSpan(0, frames);
        sound.Clear();
        instrument.Play(sound, note);
        tape.Lay(sound, time, instrument.Gain, instrument.Pan, instrument.Room);
    }

    private static string[] Bars(string notes) => notes.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    private IEnumerable<(string[] Names, int Length)> Notes(string bar, string where)
    {
        var sum = 0;
        foreach (var word in bar.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var colon = word.IndexOf(':');
            var length = int.Parse(word.AsSpan(colon + 1), CultureInfo.InvariantCulture);
            yield return (word.StartsWith('r') ? [] : word[..colon].Split('+'), length);
            sum += length;
        }

        if (sum != eighths)
        {
            throw new FormatException($"\"{bar}\" has {sum} eighths instead of {eighths}, in {where}");
        }
    }
}
