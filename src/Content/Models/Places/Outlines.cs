namespace Tindra.Content.Models;

/// <summary>Edges of land: from degrees (0 right, 90 back) to the way from the middle, in world units.</summary>
public static class Outlines
{
    /// <summary>An oval that waves a little, so that no two places look alike.</summary>
    /// <param name="wave">0 is even, 1 as uneven as land may be.</param>
    public static Func<float, float> Oval(float width, float depth, int seed, float wave = 1)
    {
        var phase = seed * 1.7f;
        return degrees =>
        {
            var angle = degrees * MathF.PI / 180;
            var (sin, cos) = MathF.SinCos(angle);
            float x = cos * width / 2, z = sin * depth / 2;
            return MathF.Sqrt(x * x + z * z) * (1 + wave * (0.045f * MathF.Sin(3 * angle + phase) + 0.03f * MathF.Sin(5 * angle - phase)));
        };
    }

    /// <summary>A box with round corners.</summary>
    public static Func<float, float> Box(float width, float depth) => degrees =>
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        // Between an oval (2) and a sharp box (without end).
        const float corners = 5;
        return MathF.Pow(MathF.Pow(MathF.Abs(cos) * 2 / width, corners) + MathF.Pow(MathF.Abs(sin) * 2 / depth, corners), -1 / corners);
    };
}
