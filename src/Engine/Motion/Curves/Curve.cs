namespace Tindra.Engine;

/// <summary>One point of a curve. The slopes are values per unit of time, before and after it.</summary>
public readonly record struct Key(double Time, float Value, float SlopeIn = 0, float SlopeOut = 0);

/// <summary>A value over time through any number of keys. Before the first and after the last it stands still.</summary>
public sealed class Curve(params Key[] keys)
{
    /// <summary>Rounds all corners and never swings beyond a key.</summary>
    public static Curve Smooth(params ReadOnlySpan<(double Time, float Value)> points)
    {
        var keys = new Key[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var slope = 0f;
            if (i > 0 && i < points.Length - 1)
            {
                var (before, after) = (Slope(points[i - 1], points[i]), Slope(points[i], points[i + 1]));
                slope = before * after <= 0 ? 0 : 2 * before * after / (before + after);
            }

            keys[i] = new Key(points[i].Time, points[i].Value, slope, slope);
        }

        return new Curve(keys);
    }

    public float At(double time)
    {
        if (keys.Length == 0)
        {
            return 0;
        }

        var next = 0;
        while (next < keys.Length && keys[next].Time <= time)
        {
            next++;
        }

        if (next == 0 || next == keys.Length)
        {
            return keys[Math.Max(next - 1, 0)].Value;
        }

        var (from, to) = (keys[next - 1], keys[next]);
        var length = (float)(to.Time - from.Time);
        var t = (float)(time - from.Time) / length;
        var (t2, t3) = (t * t, t * t * t);
        return (2 * t3 - 3 * t2 + 1) * from.Value + (t3 - 2 * t2 + t) * length * from.SlopeOut
            + (3 * t2 - 2 * t3) * to.Value + (t3 - t2) * length * to.SlopeIn;
    }

    private static float Slope((double Time, float Value) from, (double Time, float Value) to) =>
        to.Time > from.Time ? (float)((to.Value - from.Value) / (to.Time - from.Time)) : 0;
}
