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

    /// <summary>A soft line through points around the middle, in order of their degrees. Every point must be seen from the middle.</summary>
    public static Func<float, float> Through(params Vector2[] points)
    {
        var known = points.Select(point => (Degrees: (MathF.Atan2(point.Y, point.X) * 180 / MathF.PI + 360) % 360, Reach: point.Length())).OrderBy(point => point.Degrees).ToArray();
        return degrees =>
        {
            degrees = (degrees % 360 + 360) % 360;
            var next = Array.FindIndex(known, point => point.Degrees > degrees);
            var index = next < 0 ? known.Length - 1 : next - 1;
            (float Degrees, float Reach) At(int i)
            {
                var round = (int)MathF.Floor(i / (float)known.Length);
                var point = known[i - round * known.Length];
                return (point.Degrees + round * 360, point.Reach);
            }

            var (a, b, c, d) = (At(index - 1), At(index), At(index + 1), At(index + 2));
            var t = (degrees - b.Degrees) / MathF.Max(0.01f, c.Degrees - b.Degrees);
            return 0.5f * (2 * b.Reach + (c.Reach - a.Reach) * t + (2 * a.Reach - 5 * b.Reach + 4 * c.Reach - d.Reach) * t * t + (3 * b.Reach - a.Reach - 3 * c.Reach + d.Reach) * t * t * t);
        };
    }
}
