using System.Numerics;

namespace Tindra.Engine;

/// <summary>Something that stands, as it was when the work on a map began.</summary>
internal readonly record struct GroundThing(Mesh Mesh, Matrix4x4 World, Bounds Bounds, int Places, long Id);

/// <summary>How high things stand on a piece of ground, seen from above and blurred. Worked out on any thread.</summary>
/// <param name="Values">Row by row, the nearest first.</param>
/// <param name="Corner">The smallest x and z.</param>
/// <param name="Dot">World units to a value.</param>
internal sealed record GroundHeights(float[] Values, int Width, int Height, Vector2 Corner, float Dot)
{
    private const int Reach = 3, Most = 1536;

    /// <summary>So many dots from the edge the blur of a patch would be another one.</summary>
    private const int Blurred = 3 * Reach;

    private const float Finest = 0.145f, Rim = 2, Void = -8;

    /// <summary>World units: around a smaller change only a patch is worked out, and at once.</summary>
    private const float Patch = 18;

    /// <summary>What flies higher above the sea of clouds shades nothing.</summary>
    private const float Highest = 18;

    /// <summary>Only the ground around a change.</summary>
    public bool IsPart { get; private init; }

    /// <summary>A map of all ground that has things on it.</summary>
    public static GroundHeights Of(List<GroundThing> things)
    {
        if (things.Count == 0)
        {
            return new GroundHeights([Void], 1, 1, default, 1);
        }

        var all = things[0].Bounds;
        foreach (var thing in things)
        {
            all = all.With(thing.Bounds);
        }

        Vector2 corner = new(all.Min.X - Rim, all.Min.Z - Rim), size = new Vector2(all.Size.X, all.Size.Z) + new Vector2(2 * Rim);
        var dot = MathF.Max(Finest, MathF.Max(size.X, size.Y) / Most);
        int width = (int)(size.X / dot) + 1, height = (int)(size.Y / dot) + 1;
        return new GroundHeights([], width, height, corner, dot).With(things);
    }

    /// <summary>An empty map for the ground around a change.</summary>
    /// <returns>Null when that is much, or not inside this map.</returns>
    public GroundHeights? Part(Bounds change)
    {
        var (from, to) = (new Vector2(change.Min.X, change.Min.Z) - Corner, new Vector2(change.Max.X, change.Max.Z) - Corner);
        int left = (int)(from.X / Dot) - 2 * Blurred, near = (int)(from.Y / Dot) - 2 * Blurred, right = (int)(to.X / Dot) + 2 * Blurred, far = (int)(to.Y / Dot) + 2 * Blurred;
        return change == default || to.X - from.X > Patch || to.Y - from.Y > Patch || left < 0 || near < 0 || right >= Width || far >= Height
            ? null
            : new GroundHeights([], right - left, far - near, Corner + new Vector2(left, near) * Dot, Dot) { IsPart = true };
    }

    /// <summary>The same ground with all that stands there.</summary>
    public GroundHeights With(List<GroundThing> things)
    {
        var map = this with { Values = new float[Width * Height] };
        Array.Fill(map.Values, Void);
        var points = Array.Empty<Vector3>();
        var end = Corner + new Vector2(Width, Height) * Dot;
        foreach (var (mesh, world, bounds, _, _) in things)
        {
            if (bounds.Max.X >= Corner.X && bounds.Max.Z >= Corner.Y && bounds.Min.X <= end.X && bounds.Min.Z <= end.Y)
            {
                map.Add(mesh, world, ref points);
            }
        }

        map.Blur();
        return map;
    }

    /// <summary>What the blur has left right.</summary>
    public GroundHeights WithoutEdge()
    {
        var (width, height) = (Width - 2 * Blurred, Height - 2 * Blurred);
        var inner = new float[width * height];
        for (var row = 0; row < height; row++)
        {
            Array.Copy(Values, (row + Blurred) * Width + Blurred, inner, row * width, width);
        }

        return this with { Values = inner, Width = width, Height = height, Corner = Corner + new Vector2(Blurred) * Dot };
    }

    /// <param name="points">Room for all corners; one mesh after the other uses it.</param>
    private void Add(Mesh mesh, in Matrix4x4 world, ref Vector3[] points)
    {
        if (points.Length < mesh.Vertices.Length)
        {
            points = new Vector3[mesh.Vertices.Length];
        }

        for (var i = 0; i < mesh.Vertices.Length; i++)
        {
            var point = Vector3.Transform(mesh.Vertices[i].Position, world);
            points[i] = new Vector3((point.X - Corner.X) / Dot, point.Y, (point.Z - Corner.Y) / Dot);
        }

        for (var i = 0; i + 2 < mesh.Indices.Length; i += 3)
        {
            Add(points[mesh.Indices[i]], points[mesh.Indices[i + 1]], points[mesh.Indices[i + 2]]);
        }
    }

    /// <summary>A running mean in both directions. Three rounds of it are as good as a round blur.</summary>
    private void Blur()
    {
        var line = new float[Math.Max(Width, Height)];
        for (var round = 0; round < 3; round++)
        {
            Blur(line, Height, Width, Width, 1);
            Blur(line, Width, Height, 1, Width);
        }
    }

    /// <param name="before">Room for one line.</param>
    private void Blur(float[] before, int lines, int length, int nextLine, int next)
    {
        for (var line = 0; line < lines; line++)
        {
            var start = line * nextLine;
            for (var i = 0; i < length; i++)
            {
                before[i] = Values[start + i * next];
            }

            for (var i = 0; i < length; i++)
            {
                var sum = 0f;
                for (var j = i - Reach; j <= i + Reach; j++)
                {
                    sum += before[Math.Clamp(j, 0, length - 1)];
                }

                Values[start + i * next] = sum / (2 * Reach + 1);
            }
        }
    }

    private void Add(Vector3 a, Vector3 b, Vector3 c)
    {
        var area = (b.X - a.X) * (c.Z - a.Z) - (c.X - a.X) * (b.Z - a.Z);
        if (area == 0 || MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) > Highest)
        {
            return;
        }

        int left = (int)MathF.Floor(MathF.Min(a.X, MathF.Min(b.X, c.X))), right = (int)MathF.Max(a.X, MathF.Max(b.X, c.X));
        int near = (int)MathF.Floor(MathF.Min(a.Z, MathF.Min(b.Z, c.Z))), far = (int)MathF.Max(a.Z, MathF.Max(b.Z, c.Z));
        for (var z = Math.Max(0, near); z <= Math.Min(Height - 1, far); z++)
        {
            for (var x = Math.Max(0, left); x <= Math.Min(Width - 1, right); x++)
            {
                float px = x + 0.5f - a.X, pz = z + 0.5f - a.Z;
                var v = (px * (c.Z - a.Z) - (c.X - a.X) * pz) / area;
                var w = ((b.X - a.X) * pz - px * (b.Z - a.Z)) / area;
                if (v >= 0 && w >= 0 && v + w <= 1)
                {
                    ref var height = ref Values[z * Width + x];
                    height = MathF.Max(height, a.Y + v * (b.Y - a.Y) + w * (c.Y - a.Y));
                }
            }
        }
    }
}
