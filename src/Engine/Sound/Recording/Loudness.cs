namespace Tindra.Engine;

/// <summary>How loud people find a sound: its energy without the deepest notes and with a little more of the high ones, over the parts that are heard.</summary>
public static class Loudness
{
    private const double Window = 0.1;

    // What is so many decibels softer than the rest does not count.
    private const double Gate = 10;

    // The rest is the mean of a piece, as broadcasters gate it: a few strong notes do not make it loud. Of anything shorter than so many seconds
    // it is the loudest moment, because nobody waits for its end.
    private const double Piece = 10;

    /// <summary>Decibels below full scale; minus infinity for silence.</summary>
    public static float Of(Tape tape)
    {
        var length = Math.Max(1, Math.Min(tape.Frames, (int)(Window * tape.Rate)));
        var energies = new double[(tape.Frames + length - 1) / length];
        Add(tape.Left, tape.Rate, length, energies);
        Add(tape.Right, tape.Rate, length, energies);
        var rest = tape.Frames < Piece * tape.Rate ? energies.Max() : Mean(energies, 0);
        return (float)(10 * Math.Log10(Mean(energies, rest * Math.Pow(10, -Gate / 10)) / length / 2));
    }

    private static double Mean(double[] energies, double least)
    {
        var (sum, count) = (0.0, 0);
        foreach (var energy in energies)
        {
            if (energy > least)
            {
                sum += energy;
                count++;
            }
        }

        return count == 0 ? 0 : sum / count;
    }

    private static void Add(float[] samples, int rate, int length, double[] energies)
    {
        // The weighting of broadcast loudness: a shelf of 4 dB above 1.7 kHz, nothing below 38 Hz.
        var shelf = Biquad.HighShelf(1682, 4, rate);
        var low = Biquad.HighPass(38, 0.5f, rate);
        for (var i = 0; i < samples.Length; i++)
        {
            double heard = low.Next(shelf.Next(samples[i]));
            energies[i / length] += heard * heard;
        }
    }
}
