namespace Tindra.Content.Sounds.Instruments;

/// <summary>The room around the players: eight echoes that feed each other and get darker on their way.</summary>
internal static class SmallRoom
{
    private const int Lines = 8;

    // Seconds; no two share a rhythm.
    private static readonly double[] Ways = [0.0297, 0.0371, 0.0411, 0.0437, 0.0531, 0.0593, 0.0671, 0.0733];

    /// <summary>Builds the room from what was sent to it.</summary>
    /// <param name="tape">Where it is heard.</param>
    /// <param name="rings">Seconds until its echo is a thousandth.</param>
    /// <param name="gain">1 is as loud as what was sent.</param>
    /// <param name="dark">0 keeps the high tones, 1 swallows them.</param>
    public static void BuildRoom(this Tape tape, double rings, float gain = 1, float dark = 0.4f)
    {
        var (lines, at, lows, keeps) = (new float[Lines][], new int[Lines], new float[Lines], new float[Lines]);
        for (var i = 0; i < Lines; i++)
        {
            lines[i] = new float[(int)(Ways[i] * tape.Rate)];
            keeps[i] = (float)Math.Pow(10, -3 * Ways[i] / rings);
        }

        // On a loop the echo of the end is there at the beginning.
        var early = tape.Loops ? Math.Min(tape.Frames, (int)(rings * 1.5 * tape.Rate)) : 0;
        Span<float> now = stackalloc float[Lines];
        for (var i = -early; i < tape.Frames; i++)
        {
            var sent = tape.Room[i < 0 ? i + tape.Frames : i];
            var sum = 0f;
            for (var line = 0; line < Lines; line++)
            {
                var came = lines[line][at[line]];
                lows[line] += (came - lows[line]) * (1 - dark);
                now[line] = lows[line] * keeps[line];
                sum += now[line];
            }

            sum *= 2f / Lines;
            float left = 0, right = 0;
            for (var line = 0; line < Lines; line++)
            {
                lines[line][at[line]] = now[line] - sum + sent;
                at[line] = at[line] + 1 == lines[line].Length ? 0 : at[line] + 1;
                if ((line & 1) == 0)
                {
                    left += (line & 2) == 0 ? now[line] : -now[line];
                }
                else
                {
                    right += (line & 2) == 0 ? now[line] : -now[line];
                }
            }

            if (i >= 0)
            {
                tape.Left[i] += left * gain * 0.5f;
                tape.Right[i] += right * gain * 0.5f;
            }
        }
    }
}
