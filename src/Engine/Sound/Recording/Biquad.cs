namespace Tindra.Engine;

/// <summary>A filter of second order: wood, air and distance. A value with a memory, so keep it in a variable, never in a read-only field.</summary>
public struct Biquad
{
    private readonly float _b0;
    private readonly float _b1;
    private readonly float _b2;
    private readonly float _a1;
    private readonly float _a2;
    private float _z1;
    private float _z2;

    private Biquad(double b0, double b1, double b2, double a0, double a1, double a2)
    {
        (_b0, _b1, _b2) = ((float)(b0 / a0), (float)(b1 / a0), (float)(b2 / a0));
        (_a1, _a2) = ((float)(a1 / a0), (float)(a2 / a0));
    }

    /// <param name="hertz">What is below gets softer.</param>
    /// <param name="q">0.7 is even; more lets the edge ring.</param>
    /// <param name="rate">Samples a second.</param>
    public static Biquad HighPass(float hertz, float q, int rate)
    {
        var (cos, alpha) = At(hertz, q, rate);
        return new Biquad((1 + cos) / 2, -(1 + cos), (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    /// <summary>Only what lies around a pitch, which stays as loud as it is.</summary>
    public static Biquad Band(float hertz, float q, int rate)
    {
        var (cos, alpha) = At(hertz, q, rate);
        return new Biquad(alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha);
    }

    /// <summary>A body that likes a pitch: so many decibels more of it.</summary>
    public static Biquad Peak(float hertz, float decibels, float q, int rate)
    {
        var (cos, alpha) = At(hertz, q, rate);
        var size = Math.Pow(10, decibels / 40);
        return new Biquad(1 + alpha * size, -2 * cos, 1 - alpha * size, 1 + alpha / size, -2 * cos, 1 - alpha / size);
    }

    public static Biquad HighShelf(float hertz, float decibels, int rate)
    {
        var (cos, alpha) = At(hertz, 0.707f, rate);
        var size = Math.Pow(10, decibels / 40);
        var root = 2 * Math.Sqrt(size) * alpha;
        return new Biquad(
            size * (size + 1 + (size - 1) * cos + root), -2 * size * (size - 1 + (size + 1) * cos), size * (size + 1 + (size - 1) * cos - root),
            size + 1 - (size - 1) * cos + root, 2 * (size - 1 - (size + 1) * cos), size + 1 - (size - 1) * cos - root);
    }

    public float Next(float sample)
    {
        var made = _b0 * sample + _z1;
        _z1 = _b1 * sample - _a1 * made + _z2;
        _z2 = _b2 * sample - _a2 * made;
        return made;
    }

    /// <param name="samples">Changed in place.</param>
    public void Run(Span<float> samples)
    {
        foreach (ref var sample in samples)
        {
            sample = Next(sample);
        }
    }

    private static (double Cos, double Alpha) At(float hertz, float q, int rate)
    {
        var (sin, cos) = Math.SinCos(Math.Tau * Math.Min(hertz, rate * 0.45) / rate);
        return (cos, sin / (2 * q));
    }
}
