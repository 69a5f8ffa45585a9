namespace Tindra.Content.Models;

/// <summary>A low round rise with a flat top. Lengths are world units.</summary>
public readonly record struct Hill(float X, float Z, float Radius, float Height);

public sealed record LandColors(Hue Grass, Hue GrassLight, Hue GrassDark, Hue Soil, Hue Rock)
{
    public static readonly LandColors Meadow = new(0xA5D68C, 0xC0E29B, 0x86C48A, 0xD9A77C, 0xB59AA6);
}

/// <summary>
/// A floating piece of land around its own origin: soft ground on top, a hanging edge, soil and rock below. Lengths are world units.
/// </summary>
/// <param name="outline">How far the edge is from the middle, by degrees: 0 right, 90 back. See <see cref="Outlines"/>.</param>
public sealed class Land(Func<float, float> outline, int seed, LandColors colors, params Hill[] hills)
{
    private readonly float _phase = seed * 1.7f;
    private readonly float _size = Enumerable.Range(0, 72).Min(step => outline(step * 5)) + Enumerable.Range(0, 72).Max(step => outline(step * 5));

    /// <summary>What the ground adds to its hills at a place: terraces, a slope, a bowl.</summary>
    public Func<float, float, float>? Relief { get; init; }

    /// <summary>Another color than grass at a place, where it gives one.</summary>
    public Func<Vector3, Hue?>? Paint { get; init; }

    /// <summary>Builds the upper side instead of the soft ground, as far as the edge: for steps and walls.</summary>
    public Action<MeshBuilder>? Crown { get; init; }

    /// <summary>How deep the rock hangs.</summary>
    public float Depth { get; init; } = 11;

    /// <summary>The higher, the flatter the ground stays up to its edge.</summary>
    public float Brim { get; init; } = 14;

    /// <summary>Leafy strands hang from the front edge.</summary>
    public bool HasVines { get; init; } = true;

    /// <summary>The point of the ground at x and z.</summary>
    public Vector3 At(float x, float z)
    {
        var height = Relief?.Invoke(x, z) ?? 0;
        foreach (var hill in hills)
        {
            var near = 1 - Vector2.Distance(new(x, z), new(hill.X, hill.Z)) / hill.Radius;
            // A flat top and a soft foot: places need level ground.
            height += near > 0 ? hill.Height * SmoothStep(0, 0.55f, near) : 0;
        }

        return new Vector3(x, height, z);
    }

    /// <summary>A point between the middle (0) and the edge (1).</summary>
    public Vector3 Edge(float degrees, float part = 1)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var reach = outline(degrees) * part;
        return At(cos * reach, sin * reach);
    }

    /// <summary>The edge as a line of points.</summary>
    /// <param name="part">1 is the edge itself, less lies within.</param>
    public Vector3[] Outline(int corners = 48, float part = 1) => [.. Enumerable.Range(0, corners).Select(corner => Edge(corner * 360f / corners, part))];

    /// <summary>How far out a place lies: 0 middle, 1 edge, more beyond.</summary>
    public float Part(float x, float z) => new Vector2(x, z).Length() / outline(MathF.Atan2(z, x) * 180 / MathF.PI);

    public void Build(MeshBuilder mesh)
    {
        var columns = Math.Max(32, (int)(_size * 1.45f) * 2);
        if (Crown is not null)
        {
            Crown(mesh);
            BuildUnderside(mesh, columns);
            return;
        }

        // As far apart as the columns are at the edge.
        var rings = columns / 6;
        var top = new Vector3[rings + 1, columns];
        var hues = new Hue[rings + 1, columns];
        for (var ring = 0; ring <= rings; ring++)
        {
            for (var column = 0; column < columns; column++)
            {
                // Rows must run up the outside first and then inwards, like on any turned shape.
                var part = 1 - ring / (float)rings;
                var point = Edge(column * 360f / columns, part);
                top[ring, column] = point - new Vector3(0, 0.20f * MathF.Pow(part, Brim), 0);
                hues[ring, column] = Paint?.Invoke(point) ?? Grass(point);
            }
        }

        mesh.Grid(top, (row, column) => hues[row, column], closed: true, smooth: true);
        BuildUnderside(mesh, columns);
    }

    private Hue Grass(Vector3 point)
    {
        var patch = MathF.Sin(point.X * 0.45f + _phase) * MathF.Sin(point.Z * 0.375f + _phase * 2) + 0.5f * MathF.Sin(point.X * 1.05f - point.Z * 0.85f);
        return patch > 0 ? colors.Grass.Mix(colors.GrassLight, MathF.Min(patch, 1) * 0.8f) : colors.Grass.Mix(colors.GrassDark, MathF.Min(-patch, 1) * 0.55f);
    }

    private void BuildUnderside(MeshBuilder mesh, int columns)
    {
        // Each row: how far in from the edge, how far down, how much the ribs of the rock show, and its color.
        (float Inset, float Drop, float Ribs, Hue Hue)[] rows =
        [
            (0.94f, 1.000f, 0.0f, colors.Rock.Darker(0.30f)),
            (0.66f, 0.840f, 0.6f, colors.Rock.Darker(0.24f)),
            (0.42f, 0.660f, 1.0f, colors.Rock.Darker(0.16f)),
            (0.23f, 0.484f, 1.0f, colors.Rock.Darker(0.06f)),
            (0.124f, 0.323f, 1.3f, colors.Rock.Lighter(0.04f)),
            (0.060f, 0.185f, 1.0f, colors.Rock.Lighter(0.22f)),
            (0.052f, 0.119f, 0.2f, colors.Soil.Darker(0.06f)),
            (0.040f, 0.048f, 0.1f, colors.Soil.Lighter(0.08f)),
        ];
        var steps = columns / 2;
        // Every second rib stands out: rock breaks into pillars, not into cushions.
        var ribs = Enumerable.Range(0, steps).Select(i => (i % 2 == 0 ? 0.9f : -0.7f) + mesh.Random(-0.7f, 0.7f)).ToArray();
        var points = new Vector3[rows.Length, steps];
        for (var row = 0; row < rows.Length; row++)
        {
            for (var column = 0; column < steps; column++)
            {
                var rib = rows[row].Ribs * (ribs[column] + mesh.Random(-0.3f, 0.3f));
                var degrees = column * 360f / steps;
                var point = Edge(degrees, 1 - rows[row].Inset - 0.032f * rib);
                points[row, column] = point with { Y = Edge(degrees).Y - (rows[row].Drop + 0.032f * rib) * Depth };
            }
        }

        mesh.Jitter = 0.05f;
        mesh.Grid(points, (row, _) => rows[row].Hue, closed: true, smooth: false);
        if (HasVines)
        {
            Vines(mesh);
        }

        // The grass hangs over the edge in uneven drops.
        var fringe = new Vector3[3, columns * 2];
        for (var column = 0; column < columns * 2; column++)
        {
            var degrees = column * 180f / columns;
            var drop = (column % 2 == 0 ? 0.40f : 0.80f) + mesh.Random(-0.10f, 0.16f);
            fringe[0, column] = Edge(degrees, 0.985f) - new Vector3(0, drop + 0.2f, 0);
            fringe[1, column] = Edge(degrees, 1.010f) - new Vector3(0, 0.32f, 0);
            // Tucked under the top, so that no light shines through the seam.
            fringe[2, column] = Edge(degrees, 0.975f) - new Vector3(0, 0.17f, 0);
        }

        mesh.Jitter = 0.02f;
        mesh.Grid(fringe, (row, _) => row == 0 ? colors.GrassDark.Darker(0.12f) : row == 1 ? colors.GrassDark : colors.Grass, closed: true, smooth: false);
        mesh.Jitter = 0;
    }

    private void Vines(MeshBuilder mesh)
    {
        for (var vine = 0; vine < _size * 0.7f; vine++)
        {
            var top = Edge(mesh.Random(222, 322), 1.0f) - new Vector3(0, 0.5f, 0.06f);
            var leaves = (int)mesh.Random(5, 15);
            for (var leaf = 0; leaf < leaves; leaf++)
            {
                // Each leaf begins inside the one above it: a strand, not single leaves in the air.
                var node = top - new Vector3(0, leaf * 0.144f, 0);
                var side = leaf % 2 == 0 ? 1 : -1;
                var size = 0.26f * (1 - 0.55f * leaf / leaves);
                Vector3 low = node + new Vector3(-side * size * 0.15f, -size * 1.15f, -0.04f), outer = node + new Vector3(side * size * 0.8f, -size * 0.75f, -0.07f);
                mesh.Triangle(node, side > 0 ? outer : low, side > 0 ? low : outer, colors.GrassDark.Lighter(0.02f + 0.03f * leaf));
            }
        }
    }

    public static float SmoothStep(float from, float to, float value)
    {
        var t = Math.Clamp((value - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }
}
