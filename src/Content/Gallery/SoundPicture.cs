/*
 * Draws a clip as a wave with a loudness line in the upper 36 percent of the field, and its
 * pitches over time below. Paint has the clip performed once and hands the same tape to three
 * painters, each covering the full width. PaintPitches calls Listen for each column, which turns a
 * short stretch of the tape into the strengths of its frequencies by a fast Fourier transform.
 */
namespace Tindra.Content.Gallery;

/// <summary>What a sound looks like: its wave with its loudness, and below it how strong each pitch is at each moment, deep ones at the bottom.</summary>
internal sealed record SoundPicture(SoundClip Clip) : Drawing
{
    /// <summary>
    /// Has to be a power of two, because Listen halves it down to single samples.
    /// </summary>
    private const int Window = 2048;
    private const float Deepest = 50;
    private const float Highest = 14000;

    // Decibels from the strongest tone to white paper.
    private const float Range = 66;

    public override void Paint(Pen pen, float width, float height)
    {
        var tape = Clip.Perform();
        var wave = height * 0.36f;
        pen.Fill(0, 0, width, height, 8, Theme.Paper);
        PaintWave(pen, tape, width, wave);
        PaintLoudness(pen, tape, width, wave);
        PaintPitches(pen, tape, width, wave, height);
    }

    private static void PaintWave(Pen pen, Tape tape, float width, float height)
    {
        // Full scale is the edge of the field.
        for (var x = 0; x < width; x++)
        {
            // Each pixel column covers its share of the frames, and at least one, so that a short
            // tape still gives a sample to each column.
            var part = tape.Left.AsSpan((int)(x / width * tape.Frames), Math.Max(1, (int)(tape.Frames / width)));
            var (least, most) = (0f, 0f);
            foreach (var sample in part)
            {
                (least, most) = (Math.Min(least, sample), Math.Max(most, sample));
            }

            // A sample of 1 reaches the top and -1 the bottom. The half pixel on both sides keeps
            // silence visible as a thin line.
            pen.Fill(x, height / 2 * (1 - most) - 0.5f, x + 1, height / 2 * (1 - least) + 0.5f, 0, Theme.Ad);
        }
    }

    /// <summary>A line of how loud it is: full scale at the top of the field, 48 decibels less at the bottom.</summary>
    private static void PaintLoudness(Pen pen, Tape tape, float width, float height)
    {
        const float range = 48;
        // A tenth of a second, or an 80th of the tape once it lasts longer than 8 s, but never
        // more than the tape has. That last limit also keeps the upper bound of the Clamp below
        // from becoming negative.
        var window = Math.Min(tape.Frames, Math.Max(tape.Rate / 10, tape.Frames / 80));
        for (var x = 0; x < width; x++)
        {
            var from = Math.Clamp((int)(x / width * tape.Frames) - window / 2, 0, tape.Frames - window);
            // Not zero, since the logarithm of silence would be minus infinity; this gives -120
            // decibels, which Math.Min holds at the bottom.
            var energy = 1e-12;
            for (var i = from; i < from + window; i += 4)
            {
                // Only each fourth frame is read, over two channels, so the factor 2 / window
                // makes the sum a mean: full scale throughout comes to 1, which is 0 decibels.
                energy += (tape.Left[i] * tape.Left[i] + tape.Right[i] * tape.Right[i]) * 2 / window;
            }

            var y = height * Math.Min(1, -10 * (float)Math.Log10(energy) / range);
            pen.Fill(x, y - 0.75f, x + 1, y + 0.75f, 0, Theme.Buy);
        }
    }

    private static void PaintPitches(Pen pen, Tape tape, float width, float top, float bottom)
    {
        const int cell = 2;
        var (columns, rows) = ((int)width / cell, (int)(bottom - top) / cell);
        var strengths = new float[columns, rows];
        var strongest = float.MinValue;
        var (real, imaginary) = (new double[Window], new double[Window]);
        for (var column = 0; column < columns; column++)
        {
            Listen(tape, (int)((column + 0.5) / columns * tape.Frames) - Window / 2, real, imaginary);
            for (var row = 0; row < rows; row++)
            {
                // Rows rise by equal ratios, not equal steps, so each octave is equally high.
                // Times Window / Rate, a frequency becomes an index: at a rate of 44100, 50 Hz
                // gives 2.3, so index 2.
                var from = (int)(Deepest * MathF.Pow(Highest / Deepest, (float)row / rows) * Window / tape.Rate);
                var to = (int)(Deepest * MathF.Pow(Highest / Deepest, (row + 1f) / rows) * Window / tape.Rate);
                var power = 1e-12;
                // The upper half of the transform only mirrors the lower one for real samples, so
                // it is left out. Low rows may share an index.
                for (var i = from; i <= Math.Min(to, Window / 2 - 1); i++)
                {
                    power = Math.Max(power, real[i] * real[i] + imaginary[i] * imaginary[i]);
                }

                strengths[column, row] = 10 * (float)Math.Log10(power);
                strongest = Math.Max(strongest, strengths[column, row]);
            }
        }

        // A second pass, because the strongest value of the whole picture has to be known before
        // any cell can be shaded.
        for (var column = 0; column < columns; column++)
        {
            for (var row = 0; row < rows; row++)
            {
                // The strongest cell gets a share of 1. One that is 33 decibels weaker gets 0.5
                // and is drawn at an alpha of 0.25; from 66 decibels down nothing is drawn.
                if ((strengths[column, row] - strongest) / Range + 1 is > 0 and var share)
                {
                    pen.Fill(column * cell, bottom - (row + 1) * cell, (column + 1) * cell, bottom - row * cell, 0, Theme.Ink.WithAlpha(share * share));
                }
            }
        }
    }

    /// <summary>The strengths of all pitches around one moment.</summary>
    private static void Listen(Tape tape, int from, double[] real, double[] imaginary)
    {
        for (var i = 0; i < Window; i++)
        {
            var at = from + i;
            // Windows at either end reach beyond the tape; what lies outside counts as silence.
            var sample = at >= 0 && at < tape.Frames ? tape.Left[at] + tape.Right[at] : 0;
            // Bits in reverse: the way in for the butterflies below.
            var place = 0;
            // With 11 bits, 1 goes to 1024 and 3 to 1536. Each place is hit exactly once, so
            // nothing is left in the arrays from the column before.
            for (var (bit, rest) = (Window >> 1, i); rest > 0; bit >>= 1, rest >>= 1)
            {
                place |= (rest & 1) * bit;
            }

            (real[place], imaginary[place]) = (sample * (0.5 - 0.5 * Math.Cos(Math.Tau * i / Window)), 0);
        }

        // Each pass joins pairs of finished transforms into ones twice as long, from 2 up to the
        // full window.
        for (var size = 2; size <= Window; size *= 2)
        {
            for (var k = 0; k < size / 2; k++)
            {
                var (sin, cos) = Math.SinCos(-Math.Tau * k / size);
                for (var i = k; i < Window; i += size)
                {
                    var j = i + size / 2;
                    // The turned second half is kept in x and y, as the next line overwrites it.
                    // Place j has to be written before i, because it needs the old value at i.
                    var (x, y) = (real[j] * cos - imaginary[j] * sin, real[j] * sin + imaginary[j] * cos);
                    (real[j], imaginary[j]) = (real[i] - x, imaginary[i] - y);
                    (real[i], imaginary[i]) = (real[i] + x, imaginary[i] + y);
                }
            }
        }
    }
}
