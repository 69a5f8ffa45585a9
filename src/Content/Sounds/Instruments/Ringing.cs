using System.Runtime.InteropServices;

namespace Tindra.Content.Sounds.Instruments;

/// <summary>The atoms of all sounds here: a tone that dies away, noise, and hands that shape them.</summary>
internal static class Ringing
{
    /// <summary>Adds a pure tone that starts at once and is a thousandth as loud after some seconds.</summary>
    /// <remarks>A number in the plane turns and shrinks; as many moments as the processor has lanes turn together.</remarks>
    public static void Ring(this Span<float> sound, int rate, float hertz, float gain, double fades)
    {
        if (hertz <= 0 || hertz > rate * 0.46f || fades <= 0)
        {
            return;
        }

        // Beyond that it is below a ten-thousandth.
        sound = sound[..(int)Math.Min(sound.Length, fades * 1.35 * rate)];
        var lanes = Vector<float>.Count;
        var turn = Math.Tau * hertz / rate;
        var shrink = Math.Exp(-6.9078 / (fades * rate));
        Span<float> x = stackalloc float[lanes];
        Span<float> y = stackalloc float[lanes];
        for (var i = 0; i < lanes; i++)
        {
            var (sin, cos) = Math.SinCos(turn * i);
            var size = gain * Math.Pow(shrink, i);
            (x[i], y[i]) = ((float)(cos * size), (float)(sin * size));
        }

        var (stepSin, stepCos) = Math.SinCos(turn * lanes);
        var step = Math.Pow(shrink, lanes);
        var (a, b) = (new Vector<float>((float)(stepCos * step)), new Vector<float>((float)(stepSin * step)));
        var (across, up) = (new Vector<float>(x), new Vector<float>(y));
        var blocks = MemoryMarshal.Cast<float, Vector<float>>(sound);
        foreach (ref var block in blocks)
        {
            block += up;
            (across, up) = (across * a - up * b, across * b + up * a);
        }

        for (var i = blocks.Length * lanes; i < sound.Length; i++)
        {
            sound[i] += up[i - blocks.Length * lanes];
        }
    }

    /// <summary>Adds a breath of noise around a pitch that dies away.</summary>
    public static void Hiss(this Span<float> sound, Note note, float hertz, float q, float gain, double fades)
    {
        var filter = Biquad.Band(hertz, q, note.Rate);
        var shrink = (float)Math.Exp(-6.9078 / (fades * note.Rate));
        var size = gain;
        foreach (ref var sample in sound[..(int)Math.Min(sound.Length, fades * 1.2 * note.Rate)])
        {
            sample += filter.Next(note.Chance.NextSingle() * 2 - 1) * size;
            size *= shrink;
        }
    }

    /// <summary>The touch is soft: the first moments rise along half a wave.</summary>
    public static void Soften(this Span<float> sound, int rate, double seconds)
    {
        var length = (int)Math.Min(sound.Length, seconds * rate);
        for (var i = 0; i < length; i++)
        {
            sound[i] *= 0.5f - 0.5f * MathF.Cos(MathF.PI * i / length);
        }
    }

    /// <summary>A finger or a damper ends the sound.</summary>
    public static void Damp(this Span<float> sound, int rate, double after, double seconds)
    {
        var shrink = (float)Math.Exp(-4.6 / (seconds * rate));
        var size = 1f;
        for (var i = (int)(after * rate); i < sound.Length; i++)
        {
            sound[i] *= size *= shrink;
        }
    }

    /// <summary>The last moments go to nothing, so that no edge is heard.</summary>
    public static void Close(this Span<float> sound, int rate, double seconds = 0.03)
    {
        var length = (int)Math.Min(sound.Length, seconds * rate);
        for (var i = 0; i < length; i++)
        {
            sound[^(i + 1)] *= (float)i / length;
        }
    }
}
