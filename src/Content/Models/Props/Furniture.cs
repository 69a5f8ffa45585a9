/*
 * Adds seats, a tea table, a teapot and a letter box to the caller's mesh from coloured
 * primitives, with the ground at y = 0. The methods keep no state of their own; they share the
 * mesh and its current placement, which At changes until the returned handle is disposed. TeaTable
 * calls Teapot inside such a placement, so Teapot builds around its own origin. The sizes are
 * fixed numbers that fit one another: whoever moves one part has to check its neighbours.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>Places to sit and what stands on a table.</summary>
public static class Furniture
{
    public static void Bench(MeshBuilder mesh, Hue paint)
    {
        // Boards 0.115 deep lie 0.13 apart, at z = -0.12, 0.01 and 0.14, which leaves gaps of
        // 0.015.
        for (var board = 0; board < 3; board++)
        {
            mesh.Block(new(0, 0.31f, -0.12f + board * 0.13f), 1.18f, 0.045f, 0.115f, paint, 0.014f);
        }

        for (var board = 0; board < 2; board++)
        {
            using var _ = mesh.At(0, 0.50f + board * 0.15f, -0.235f - board * 0.035f, pitch: -13);
            mesh.Block(1.18f, 0.115f, 0.04f, paint.Lighter(0.08f), 0.014f);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The front legs end at 0.30, inside the seat board whose underside is at 0.2875; the
            // rear ones run on to 0.72 behind the back.
            mesh.Bar(new(side * 0.47f, 0, 0.12f), new(side * 0.47f, 0.30f, 0.10f), 0.034f, Iron);
            mesh.Bar(new(side * 0.47f, 0, -0.20f), new(side * 0.47f, 0.72f, -0.29f), 0.034f, Iron);
            mesh.Tube(6, Shapes.Curve(6, new(side * 0.545f, 0.32f, 0.15f), new(side * 0.55f, 0.46f, 0.12f), new(side * 0.55f, 0.47f, -0.20f)), _ => 0.026f, _ => Iron);
        }
    }

    public static void Stool(MeshBuilder mesh, Hue cushion)
    {
        mesh.Turned(10, false, 0.03f, new(0.17f, 0, WoodDark), new(0.155f, 0.20f, Wood), new(0.16f, 0.215f, WoodLight), new(0, 0.215f, WoodLight));
        // The cushion reaches down to 0.193 and so sinks into the seat, whose top is at 0.215. Its
        // upper half brightens with d.Y, the lower half keeps the plain hue.
        mesh.Blob(new(0, 0.235f, 0), new(0.165f, 0.042f, 0.165f), d => cushion.Lighter(d.Y > 0 ? 0.15f * d.Y : 0), null, 14);
    }

    /// <summary>A low round table with cloth, teapot, cups and a cake.</summary>
    /// <param name="isLaid">Otherwise two cups stand at its edge, and the rest is free.</param>
    public static void TeaTable(MeshBuilder mesh, Hue cloth, bool isLaid = true)
    {
        mesh.Turned(10, false, 0, new(0.19f, 0, WoodDark), new(0.17f, 0.04f, Wood), new(0.06f, 0.07f, Wood), new(0.05f, 0.36f, Wood));
        // An even count keeps outward and inward folds alternating where the last column meets the
        // first.
        const int folds = 28;
        var skirt = new Vector3[5, folds];
        for (var i = 0; i < folds; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / folds);
            // Even columns swell by 0.025, odd ones draw in by 0.01. The wave fades on the way up:
            // full at the hem (0.565 against 0.53), 0.3 of it at height 0.39, none from the
            // table's edge inwards.
            var wave = i % 2 == 0 ? 0.025f : -0.01f;
            (float Radius, float Height)[] rows = [(0.54f + wave, 0.22f), (0.535f + wave, 0.235f), (0.52f + wave * 0.3f, 0.39f), (0.49f, 0.415f), (0, 0.42f)];
            for (var row = 0; row < rows.Length; row++)
            {
                skirt[row, i] = new(cos * rows[row].Radius, rows[row].Height, sin * rows[row].Radius);
            }
        }

        mesh.Grid(skirt, (row, _) => row < 2 ? Cream : row < 4 ? cloth : cloth.Lighter(0.25f), closed: true, smooth: false);
        if (isLaid)
        {
            // The pot's placement ends with this block; held any longer, it would carry the cups
            // along.
            using var pot = mesh.At(-0.06f, 0.425f, 0.04f, turn: 40);
            Teapot(mesh, 0x8FC7CB);
        }

        // The turn comes from x, so the cups point different ways: 0.30 gives 90 degrees, -0.32
        // gives -96. The two on the free table stand about 0.40 from the middle and, with saucers
        // of 0.078, stay within the top's 0.49.
        foreach (var (x, z) in ((float, float)[])(isLaid ? [(0.30f, 0.16f), (-0.32f, -0.10f), (0.02f, -0.33f)] : [(0.37f, 0.16f), (-0.39f, 0.08f)]))
        {
            using var _ = mesh.At(x, 0.425f, z, turn: x * 300);
            mesh.Turned(12, true, 0, new(0.05f, 0, 0xFFFFFF), new(0.078f, 0.012f, 0xFFFFFF), new(0, 0.01f, 0xFFFFFF));
            SmallThings.TeaCup(mesh, 0xFFFFFF, 1.15f);
        }

        if (!isLaid)
        {
            return;
        }

        // This placement lasts to the end of the method, so anything added below is set relative
        // to the cake.
        using var cake = mesh.At(0.26f, 0.425f, -0.18f);
        mesh.Turned(14, false, 0, new(0.12f, 0, 0xFFFFFF), new(0.135f, 0.012f, 0xFFFFFF), new(0.10f, 0.014f, 0xF1C58F), new(0.10f, 0.06f, 0xF1C58F), new(0.10f, 0.061f, 0xFFC2CC), new(0.092f, 0.095f, 0xFFC2CC), new(0, 0.10f, 0xFFDDE2));
        mesh.Ball(new(0, 0.118f, 0), 0.026f, 0xE9576B, 8);
    }

    public static void Teapot(MeshBuilder mesh, Hue glaze)
    {
        mesh.Turned(16, true, 0, new(0, 0, glaze), new(0.065f, 0, glaze), new(0.105f, 0.055f, glaze), new(0.085f, 0.125f, glaze.Lighter(0.2f)), new(0.045f, 0.145f, Cream), new(0.02f, 0.16f, Cream), new(0, 0.162f, Cream));
        mesh.Ball(new(0, 0.175f, 0), 0.02f, Cream, 8);
        // The spout starts inside the belly, which hides its open end, and thins from 0.026 to
        // 0.014.
        mesh.Tube(8, Shapes.Curve(6, new(0.08f, 0.05f, 0), new(0.145f, 0.075f, 0), new(0.165f, 0.14f, 0)), t => 0.026f - 0.012f * t, _ => glaze);
        mesh.Tube(6, Shapes.Curve(7, new(-0.085f, 0.115f, 0), new(-0.155f, 0.12f, 0), new(-0.155f, 0.05f, 0), new(-0.09f, 0.035f, 0)), _ => 0.012f, _ => glaze);
    }

    public static void MailBox(MeshBuilder mesh, Hue paint)
    {
        mesh.Bar(new(0, -0.02f, 0), new(0, 0.56f, 0), 0.036f, Wood);
        using var _ = mesh.At(0, 0.68f, 0);
        Vector2[] section = [new(0.13f, -0.10f), new(0.13f, 0.05f), new(0.09f, 0.115f), new(0, 0.14f), new(-0.09f, 0.115f), new(-0.13f, 0.05f), new(-0.13f, -0.10f)];
        using (mesh.At(0, 0, -0.18f, pitch: 90))
        {
            // Negating Y reverses the winding of the outline, and Reverse restores it. The pitch
            // of 90 lays the 0.36 of thickness along z, from -0.18 to 0.18, right behind the slot
            // plate at 0.185.
            mesh.Slab([.. section.Select(point => new Vector2(point.X, -point.Y)).Reverse()], 0.36f, paint.Lighter(0.2f), paint, 0.018f);
        }

        mesh.Block(new(0, 0.0f, 0.185f), 0.15f, 0.022f, 0.01f, Cream, 0.003f);
        mesh.Bar(new(0.14f, 0.0f, -0.03f), new(0.14f, 0.21f, -0.03f), 0.012f, Cream, 4);
        mesh.Block(new(0.14f, 0.19f, 0.02f), 0.014f, 0.07f, 0.10f, 0xFFD25E, 0.004f);
    }
}
