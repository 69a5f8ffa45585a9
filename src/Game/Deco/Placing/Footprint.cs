/// <summary>What a thing covers, seen from above: a box with round corners around its middle. World units.</summary>
/// <param name="Width">Along its own x.</param>
/// <param name="Depth">Along its own z.</param>
/// <param name="Corner">Radius of the corners.</param>
public sealed record Footprint(float Width, float Depth, float Corner = 0)
{
    // Points along the edge are at most so far apart.
    private const float EdgeStep = 0.2f;

    public static Footprint Round(float radius) => new(radius * 2, radius * 2, radius);

    /// <summary>From the middle to where the corners begin.</summary>
    public Vector2 Core => new(MathF.Max(0, Width / 2 - Corner), MathF.Max(0, Depth / 2 - Corner));

    /// <summary>Wider on all sides.</summary>
    public Footprint Grown(float by) => new(Width + 2 * by, Depth + 2 * by, MathF.Max(0, Corner + by));

    /// <summary>Its edge as a line of points, around the middle.</summary>
    internal IEnumerable<Vector2> Outline()
    {
        var (core, bends) = (Core, Math.Max(1, (int)MathF.Ceiling(Corner * MathF.PI / 2 / EdgeStep)));
        for (var side = 0; side < 4; side++)
        {
            // Each round corner, then the straight way to the next one.
            var corner = new Vector2(side is 0 or 3 ? core.X : -core.X, side < 2 ? core.Y : -core.Y);
            for (var bend = 0; bend < bends; bend++)
            {
                yield return corner + Way(side + bend / (float)bends) * Corner;
            }

            for (var (way, length) = (0f, 2 * (side % 2 == 0 ? core.X : core.Y)); way < length; way += EdgeStep)
            {
                yield return corner + Way(side + 1) * Corner + Way(side + 2) * way;
            }
        }

        static Vector2 Way(float quarters)
        {
            var (sin, cos) = MathF.SinCos(quarters * MathF.PI / 2);
            return new Vector2(cos, sin);
        }
    }
}

/// <summary>A footprint on the ground.</summary>
/// <param name="Turn">Degrees, to the right.</param>
public readonly record struct Patch(Footprint Shape, Vector2 Middle, float Turn)
{
    /// <summary>From the space of the footprint into the world.</summary>
    public Vector2 At(Vector2 own)
    {
        var (sin, cos) = MathF.SinCos(Turn * MathF.PI / 180);
        return Middle + new Vector2(own.X * cos + own.Y * sin, own.Y * cos - own.X * sin);
    }

    /// <summary>Places are stored in hundredths: what was inside stays inside.</summary>
    public bool Covers(Vector2 point) => Away(point) <= Shape.Corner + 0.015f;

    /// <summary>How much air lies between the two; below 0 they overlap by so much.</summary>
    public float Gap(in Patch other)
    {
        var depth = Depth(other);
        return (depth > 0 ? -depth : MathF.Min(Nearest(other), other.Nearest(this))) - Shape.Corner - other.Shape.Corner;
    }

    /// <summary>From a point to the core.</summary>
    private float Away(Vector2 point)
    {
        var (sin, cos) = MathF.SinCos(Turn * MathF.PI / 180);
        var way = point - Middle;
        var own = new Vector2(way.X * cos - way.Y * sin, way.Y * cos + way.X * sin);
        return Vector2.Max(Vector2.Abs(own) - Shape.Core, Vector2.Zero).Length();
    }

    /// <summary>From here to the nearest corner of the other's core.</summary>
    private float Nearest(in Patch other)
    {
        var (core, nearest) = (other.Shape.Core, float.PositiveInfinity);
        for (var corner = 0; corner < 4; corner++)
        {
            nearest = MathF.Min(nearest, Away(other.At(new Vector2(corner < 2 ? core.X : -core.X, corner % 2 == 0 ? core.Y : -core.Y))));
        }

        return nearest;
    }

    /// <summary>How far one core lies in the other; 0 or less when one of their four directions shows air between them.</summary>
    private float Depth(in Patch other)
    {
        var (way, depth) = (other.Middle - Middle, float.PositiveInfinity);
        foreach (var turn in (ReadOnlySpan<float>)[Turn, Turn + 90, other.Turn, other.Turn + 90])
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            var axis = new Vector2(cos, -sin);
            depth = MathF.Min(depth, Reach(axis) + other.Reach(axis) - MathF.Abs(Vector2.Dot(way, axis)));
        }

        return depth;
    }

    private float Reach(Vector2 axis)
    {
        var (sin, cos) = MathF.SinCos(Turn * MathF.PI / 180);
        return MathF.Abs(Vector2.Dot(new Vector2(cos, -sin), axis)) * Shape.Core.X + MathF.Abs(Vector2.Dot(new Vector2(sin, cos), axis)) * Shape.Core.Y;
    }
}
