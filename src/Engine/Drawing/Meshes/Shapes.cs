using System.Numerics;

namespace Tindra.Engine;

/// <summary>One ring of a turned shape.</summary>
public readonly record struct Ring(float Radius, float Height, Hue Hue);

/// <summary>The few shapes that everything in the world is made of.</summary>
public static class Shapes
{
    /// <summary>How many sides a round shape gets at the mesh's detail.</summary>
    private static int Rounds(this MeshBuilder mesh, int sides) => Math.Max(Math.Min(sides, 5), (int)MathF.Round(sides * mesh.Detail));

    /// <summary>Turned on a lathe, from the lowest ring to the highest. Uneven: each corner may stray by that part of the radius.</summary>
    public static void Turned(this MeshBuilder mesh, int sides, bool smooth, float uneven, params ReadOnlySpan<Ring> rings)
    {
        sides = smooth ? mesh.Rounds(sides) : sides;
        var points = new Vector3[rings.Length, sides];
        var hues = new Hue[rings.Length];
        for (var row = 0; row < rings.Length; row++)
        {
            hues[row] = rings[row].Hue;
            for (var side = 0; side < sides; side++)
            {
                var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
                var radius = rings[row].Radius * (uneven > 0 ? 1 + mesh.Random(-uneven, uneven) : 1);
                points[row, side] = new Vector3(cos * radius, rings[row].Height, sin * radius);
            }
        }

        mesh.Grid(points, (row, _) => hues[row], closed: true, smooth);
    }

    /// <summary>A round body around the frame's origin. Shape moves, and paint colors, each point by its direction from the center.</summary>
    public static void Blob(
        this MeshBuilder mesh, Vector3 radii, Func<Vector3, Hue> paint, Func<Vector3, Vector3>? shape = null, int detail = 12, bool smooth = true)
    {
        int columns = smooth ? mesh.Rounds(detail) : detail, rows = columns * 2 / 3 + 1;
        var points = new Vector3[rows, columns];
        var hues = new Hue[rows, columns];
        for (var row = 0; row < rows; row++)
        {
            var (rise, level) = MathF.SinCos(MathF.PI * (row / (rows - 1f) - 0.5f));
            for (var column = 0; column < columns; column++)
            {
                var (sin, cos) = MathF.SinCos(column * MathF.Tau / columns);
                var direction = new Vector3(cos * level, rise, sin * level);
                points[row, column] = radii * (shape?.Invoke(direction) ?? direction);
                hues[row, column] = paint(direction);
            }
        }

        mesh.Grid(points, (row, column) => hues[row, column], closed: true, smooth);
    }

    public static void Ball(this MeshBuilder mesh, float radius, Hue hue, int detail = 8, float flat = 1) =>
        mesh.Blob(new Vector3(radius, radius * flat, radius), _ => hue, null, detail);

    /// <inheritdoc cref="Blob(MeshBuilder, Vector3, Func{Vector3, Hue}, Func{Vector3, Vector3}?, int, bool)"/>
    /// <param name="place">Its middle, instead of the origin.</param>
    public static void Blob(
        this MeshBuilder mesh, Vector3 place, Vector3 radii, Func<Vector3, Hue> paint, Func<Vector3, Vector3>? shape = null, int detail = 12, bool smooth = true)
    {
        using var _ = mesh.At(place);
        mesh.Blob(radii, paint, shape, detail, smooth);
    }

    public static void Ball(this MeshBuilder mesh, Vector3 place, float radius, Hue hue, int detail = 8, float flat = 1)
    {
        using var _ = mesh.At(place);
        mesh.Ball(radius, hue, detail, flat);
    }

    /// <summary>A round bar through the points; the radius runs over them.</summary>
    public static void Tube(this MeshBuilder mesh, int sides, Vector3[] path, Func<float, float> radius, Func<float, Hue> hue, bool smooth = true)
    {
        sides = smooth ? mesh.Rounds(sides) : sides;
        // One more row at each end closes the bar.
        var rows = path.Length + 2;
        var points = new Vector3[rows, sides];
        var aside = Vector3.Zero;
        for (var row = 0; row < rows; row++)
        {
            var index = Math.Clamp(row - 1, 0, path.Length - 1);
            var along = Vector3.Normalize(path[Math.Min(index + 1, path.Length - 1)] - path[Math.Max(index - 1, 0)]);
            // Each ring turns as little as it can from the one before, or bends would wring the bar.
            aside -= along * Vector3.Dot(aside, along);
            aside = Vector3.Normalize(aside.LengthSquared() > 0.01f ? aside : Vector3.Cross(along, MathF.Abs(along.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY));
            var over = Vector3.Cross(aside, along);
            var size = row == 0 || row == rows - 1 ? 0 : radius(index / (path.Length - 1f));
            for (var side = 0; side < sides; side++)
            {
                var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
                points[row, side] = path[index] + (aside * cos + over * sin) * size;
            }
        }

        mesh.Grid(points, (row, _) => hue(Math.Clamp(row - 1, 0, path.Length - 1) / (path.Length - 1f)), closed: true, smooth);
    }

    public static void Bar(this MeshBuilder mesh, Vector3 from, Vector3 to, float radius, Hue hue, int sides = 6) =>
        mesh.Tube(sides, [from, to], _ => radius, _ => hue, smooth: false);

    /// <summary>A box with cut edges around a point.</summary>
    public static void Block(this MeshBuilder mesh, Vector3 place, float width, float height, float depth, Hue hue, float bevel = 0.02f)
    {
        using var _ = mesh.At(place);
        mesh.Block(width, height, depth, hue, bevel);
    }

    /// <summary>A box around the frame's origin with cut edges. The bright line on a cut edge is what makes a toy look solid.</summary>
    public static void Block(this MeshBuilder mesh, float width, float height, float depth, Hue hue, float bevel = 0.02f)
    {
        // A cut that nobody can see would cost 32 triangles of 44.
        var cut = bevel > 0.0065f / mesh.Detail;
        bevel = !cut ? 0 : MathF.Min(bevel, MathF.Min(width, MathF.Min(height, depth)) * 0.45f);
        Vector3 half = new Vector3(width, height, depth) / 2, inner = half - new Vector3(bevel);
        var edge = hue.Lighter(0.22f);

        for (var axis = 0; axis < 3; axis++)
        {
            int second = (axis + 1) % 3, third = (axis + 2) % 3;
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                Face(hue, Corner(axis, side, second, -1, third, -1), Corner(axis, side, second, 1, third, -1),
                    Corner(axis, side, second, 1, third, 1), Corner(axis, side, second, -1, third, 1));
                foreach (var end in (ReadOnlySpan<int>)[-1, 1])
                {
                    if (!cut)
                    {
                        continue;
                    }

                    // The cut between this face and the next one.
                    Face(edge, Corner(axis, side, second, end, third, -1), Corner(axis, side, second, end, third, 1),
                        Corner(second, end, axis, side, third, 1), Corner(second, end, axis, side, third, -1));
                    foreach (var tip in (ReadOnlySpan<int>)[-1, 1])
                    {
                        if (axis == 0)
                        {
                            Face(edge, Corner(0, side, 1, end, 2, tip), Corner(1, end, 0, side, 2, tip), Corner(2, tip, 0, side, 1, end));
                        }
                    }
                }
            }
        }

        // The point on the face of 'axis', next to the corner that the three sides name.
        Vector3 Corner(int axis, int side, int second, int sideTwo, int third, int sideThree)
        {
            var point = Vector3.Zero;
            point[axis] = half[axis] * side;
            point[second] = inner[second] * sideTwo;
            point[third] = inner[third] * sideThree;
            return point;
        }

        void Face(Hue faceHue, params ReadOnlySpan<Vector3> corners)
        {
            var outward = Vector3.Dot(Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]), corners[0] + corners[1] + corners[2]) > 0;
            for (var i = 1; i + 1 < corners.Length; i++)
            {
                mesh.Triangle(corners[0], corners[outward ? i : i + 1], corners[outward ? i + 1 : i], faceHue);
            }
        }
    }

    /// <summary>A flat piece with the given outline (seen from above, counter-clockwise) standing from y 0 to its height, upper edge cut.</summary>
    public static void Slab(this MeshBuilder mesh, Vector2[] outline, float height, Hue top, Hue side, float bevel = 0.02f)
    {
        var center = outline.Aggregate(Vector2.Zero, (sum, point) => sum + point) / outline.Length;
        (float Inset, float Height, Hue Hue)[] rows =
            [(float.MaxValue, 0, side.Darker(0.15f)), (0, 0, side.Darker(0.15f)), (0, height - bevel, side), (bevel, height, top.Lighter(0.15f)), (bevel * 1.5f, height, top), (float.MaxValue, height, top)];
        var points = new Vector3[rows.Length, outline.Length];
        for (var row = 0; row < rows.Length; row++)
        {
            for (var i = 0; i < outline.Length; i++)
            {
                var inward = center - outline[i];
                var step = MathF.Min(rows[row].Inset, inward.Length());
                var point = outline[i] + (inward.Length() > 1e-5f ? Vector2.Normalize(inward) * step : Vector2.Zero);
                points[row, i] = new Vector3(point.X, rows[row].Height, point.Y);
            }
        }

        mesh.Grid(points, (row, _) => rows[row].Hue, closed: true, smooth: false);
    }

    /// <summary>A thin triangle that is seen from both sides: cloth, leaves, petals.</summary>
    public static void TwoSided(this MeshBuilder mesh, Vector3 a, Vector3 b, Vector3 c, Hue hue)
    {
        mesh.Triangle(a, b, c, hue);
        mesh.Triangle(a, c, b, hue.Darker(0.06f));
    }

    /// <summary>Points on a soft curve through the given ones.</summary>
    public static Vector3[] Curve(int steps, params ReadOnlySpan<Vector3> through)
    {
        var points = new Vector3[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            var position = i / (float)steps * (through.Length - 1);
            var index = Math.Min((int)position, through.Length - 2);
            var t = position - index;
            Vector3 a = through[Math.Max(0, index - 1)], b = through[index], c = through[index + 1], d = through[Math.Min(through.Length - 1, index + 2)];
            points[i] = 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
        }

        return points;
    }
}
