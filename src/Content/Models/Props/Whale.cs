namespace Tindra.Content.Models;

/// <summary>A friendly sky whale, about five units long, swimming towards +z, with a small garden on its back.</summary>
public static class Whale
{
    /// <summary>From nose to flukes.</summary>
    public const float Length = 5.3f;

    /// <summary>Where the flukes are joined.</summary>
    public static readonly Vector3 TailJoint = new(0, 0.86f, -2.72f);

    /// <summary>Where it breathes out.</summary>
    public static readonly Vector3 Blowhole = new(0, 0.95f, 1.45f);

    private const int Rows = 26;

    /// <summary>All of it in one.</summary>
    public static void Build(MeshBuilder mesh, Hue skin, Hue belly)
    {
        Hide(mesh, skin);
        Rest(mesh, belly);
        using (mesh.At(TailJoint))
        {
            Tail(mesh, skin);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var _ = mesh.At(FinJoint(side));
            Fin(mesh, side, skin);
        }
    }

    /// <param name="side">-1 left, 1 right.</param>
    public static Vector3 FinJoint(int side) => new(side * 1.02f, -0.50f, 0.62f);

    /// <summary>Back and sides, with freckles like stars: all that has the color of its skin.</summary>
    public static void Hide(MeshBuilder mesh, Hue skin)
    {
        Wrap(mesh, 19, static seam => (180 + seam, -seam), (degrees, _) => skin.Lighter(MathF.Max(0, MathF.Sin(degrees * MathF.PI / 180)) * 0.16f));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Tube(6, [.. Enumerable.Range(0, 7).Select(i => Skin(0.985f - i * 0.022f, Side(side, -26 + i * i * 0.5f)))], _ => 0.016f, _ => skin.Darker(0.35f));
            foreach (var (along, degrees) in ((float, float)[])[(0.74f, 38), (0.66f, 28), (0.60f, 44), (0.70f, 55), (0.52f, 30)])
            {
                mesh.Blob(Skin(along, Side(side, degrees)), new(0.055f), _ => skin.Lighter(0.6f), null, 7);
            }
        }
    }

    /// <summary>Belly, eyes and the garden on its back.</summary>
    public static void Rest(MeshBuilder mesh, Hue belly)
    {
        Wrap(mesh, 12, static seam => (-seam, -180 + seam), (_, column) => belly.Darker(column % 2 == 0 ? 0.09f : 0));
        Face(mesh, -1);
        Face(mesh, 1);
        Garden(mesh);
    }

    /// <summary>Around its joint.</summary>
    public static void Fin(MeshBuilder mesh, int side, Hue skin)
    {
        using var _ = mesh.At(Vector3.Zero, turn: side * 24, roll: -side * 26);
        mesh.Blob(new(0.78f, 0.085f, 0.34f), d => skin.Lighter(d.Y > 0 ? 0.08f : 0), d => new Vector3(d.X + side * 0.75f, d.Y, d.Z - 0.35f * (d.X * side + 1)), 14);
    }

    /// <summary>The flukes, around their joint.</summary>
    public static void Tail(MeshBuilder mesh, Hue skin)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var _ = mesh.At(side * 0.05f, 0, 0, turn: side * -26, roll: side * 14);
            mesh.Blob(new(0.60f, 0.075f, 0.30f), d => skin.Lighter(d.Y > 0 ? 0.10f : 0), d => new Vector3(d.X + side * 0.85f, d.Y, d.Z * (1.1f - 0.5f * side * d.X)), 14);
        }
    }

    /// <summary>A part of the round body, from nose to tail.</summary>
    /// <param name="edges">From how far the belly's seam is below the middle, in degrees, to where the part begins and ends.</param>
    private static void Wrap(MeshBuilder mesh, int columns, Func<float, (float From, float To)> edges, Func<float, int, Hue> paint)
    {
        var (points, turns) = (new Vector3[Rows, columns], new float[Rows, columns]);
        for (var row = 0; row < Rows; row++)
        {
            var t = row / (Rows - 1f);
            var (from, to) = edges(MathF.Asin(0.10f + 0.25f * (1 - t)) * 180 / MathF.PI);
            for (var column = 0; column < columns; column++)
            {
                // Columns turn the other way round than on a standing shape, since rows run ahead and not up.
                turns[row, column] = float.Lerp(from, to, column / (columns - 1f));
                points[row, column] = Skin(t, turns[row, column]);
            }
        }

        mesh.Grid(points, (row, column) => paint(turns[row, column], column), closed: false, smooth: true);
    }

    private static float Side(int side, float degrees) => side > 0 ? degrees : 180 - degrees;

    /// <inheritdoc cref="Skin"/>
    public static Vector3 On(float along, float degrees) => Skin(along, degrees);

    /// <summary>A point on the body. Along: 0 tail to 1 nose. Degrees: 0 right side, 90 back, 180 left side.</summary>
    private static Vector3 Skin(float along, float degrees)
    {
        var radius = along > 0.999f ? 0 : 0.14f + 1.02f * MathF.Pow(MathF.Sin(MathF.PI * MathF.Pow(along, 0.62f) * 0.5f + 0.02f), 1.5f);
        radius *= along > 0.72f ? MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((along - 0.72f) / 0.28f, 2.4f))) : 1;
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new Vector3(cos * radius * 1.08f, 0.85f * MathF.Pow(1 - along, 2.6f) + sin * radius * 0.9f, -2.7f + along * 4.9f);
    }

    private static void Face(MeshBuilder mesh, int side)
    {
        using (mesh.At(Skin(0.84f, Side(side, 6)), turn: side * 62))
        {
            mesh.Blob(new(0.105f, 0.13f, 0.05f), _ => 0x3B2A35, null, 12);
            mesh.Ball(new(-0.03f, 0.045f, 0.04f), 0.036f, 0xFFFFFF, 8);
        }

        using var _ = mesh.At(Skin(0.80f, Side(side, -9)), turn: side * 68, pitch: 12);
        mesh.Blob(new(0.17f, 0.09f, 0.035f), _ => 0xF9B4B4, null, 10);
    }

    private static void Garden(MeshBuilder mesh)
    {
        using var _ = mesh.At(0, 0.90f, 0.55f);
        mesh.Blob(new(0.66f, 0.13f, 0.80f), d => d.Y > 0 ? 0xA5D68C : 0x86C48A, null, 16);
        using (mesh.At(-0.12f, 0.10f, -0.15f, scale: 0.52f))
        {
            Plants.RoundTree(mesh, 0xF7B9C4);
        }

        using (mesh.At(0.28f, 0.08f, 0.30f, scale: 0.5f))
        {
            Plants.Bush(mesh, 0x9FD27F);
        }

        using var lamp = mesh.At(0.10f, 0.10f, 0.52f, scale: 0.55f, turn: 90);
        Lights.LampPost(mesh);
    }
}
