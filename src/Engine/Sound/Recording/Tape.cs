namespace Tindra.Engine;

/// <summary>Two channels of sound that recipes play onto, and a third that only feeds the room around them.</summary>
public sealed class Tape
{
    // 0.3 % of full scale is below what anybody hears beside the sound itself.
    private const double EdgeSeconds = 0.004;
    private const float Ceiling = 0.89f;

    public Tape(double seconds, int rate, bool loops)
    {
        (Rate, Loops) = (rate, loops);
        var frames = Math.Max(1, (int)Math.Round(seconds * rate));
        (Left, Right, Room) = (new float[frames], new float[frames], new float[frames]);
    }

    public int Rate { get; }

    /// <summary>What is played beyond the end is heard at the beginning.</summary>
    public bool Loops { get; }

    public int Frames => Left.Length;

    public double Seconds => (double)Frames / Rate;

    public float[] Left { get; }

    public float[] Right { get; }

    /// <summary>Waits for somebody to build a room from it.</summary>
    public float[] Room { get; }

    /// <summary>Lays a sound over what is there.</summary>
    /// <param name="sound">One channel, at this tape's rate.</param>
    /// <param name="at">Seconds from the beginning; on a loop any number will do.</param>
    /// <param name="gain">1 leaves it as loud as it is.</param>
    /// <param name="pan">-1 left to 1 right.</param>
    /// <param name="room">How much of it the room gets.</param>
    public void Lay(ReadOnlySpan<float> sound, double at, float gain = 1, float pan = 0, float room = 0.3f)
    {
        var (right, left) = MathF.SinCos((pan + 1) * MathF.PI / 4);
        (left, right) = (left * gain * MathF.Sqrt(2), right * gain * MathF.Sqrt(2));
        var send = room * gain;
        var start = (long)Math.Round(at * Rate);
        if (Loops)
        {
            start = (start % Frames + Frames) % Frames;
        }
        else if (start < 0)
        {
            sound = sound[(int)Math.Min(-start, sound.Length)..];
            start = 0;
        }

        while (sound.Length > 0 && start < Frames)
        {
            var count = (int)Math.Min(sound.Length, Frames - start);
            var l = Left.AsSpan((int)start, count);
            var r = Right.AsSpan((int)start, count);
            var s = Room.AsSpan((int)start, count);
            for (var i = 0; i < count; i++)
            {
                var sample = sound[i];
                l[i] += sample * left;
                r[i] += sample * right;
                s[i] += sample * send;
            }

            sound = Loops ? sound[count..] : default;
            start = 0;
        }
    }

    /// <summary>Brings the sound to its loudness, rounds what would clip and softens both ends.</summary>
    internal void Finish(float level)
    {
        var loud = Loudness.Of(this);
        var gain = float.IsFinite(loud) ? MathF.Pow(10, (level - loud) / 20) : 0;
        var edge = Loops ? 0 : Math.Min((int)(EdgeSeconds * Rate), Frames / 2);
        for (var i = 0; i < Frames; i++)
        {
            // A struck sound keeps its attack: the way in takes an eighth of the way out.
            var fade = edge == 0 ? 1 : Math.Min(1, Math.Min(i * 8f / edge, (Frames - 1 - i) / (float)edge));
            Left[i] = Round(Left[i] * gain) * fade;
            Right[i] = Round(Right[i] * gain) * fade;
        }
    }

    /// <summary>Both channels in turn, as they are stored.</summary>
    internal short[] ToSamples()
    {
        var samples = GC.AllocateUninitializedArray<short>(Frames * 2, pinned: true);
        for (var i = 0; i < Frames; i++)
        {
            samples[i * 2] = (short)(Left[i] * short.MaxValue);
            samples[i * 2 + 1] = (short)(Right[i] * short.MaxValue);
        }

        return samples;
    }

    private static float Round(float sample)
    {
        const float knee = 0.6f;
        var size = MathF.Abs(sample);
        return size <= knee ? sample : MathF.CopySign(knee + (Ceiling - knee) * MathF.Tanh((size - knee) / (Ceiling - knee)), sample);
    }
}
