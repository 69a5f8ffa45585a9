/*
 * Builds the two things that fly at the seaside, a kite and a balloon, into the caller's
 * MeshBuilder. Both are computed from a few points and work in the caller's frame. The balloon
 * takes its Red, White and Sea from the other half of this partial class, and it leaves the
 * builder's Glow at 0.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>What flies there.</summary>
public static partial class Seaside
{
    /// <summary>A kite with a tail, flying flat before the wind. Its middle is the frame's origin.</summary>
    public static void Kite(MeshBuilder mesh, Hue first, Hue second)
    {
        using var _ = mesh.At(Vector3.Zero, pitch: 52);
        // The middle lies 0.05 above the four corners, so the panels form a shallow ridge instead
        // of one flat sheet. Opposite panels share a hue.
        Vector3 top = new(0, 0, 0.46f), left = new(-0.34f, 0, 0.12f), right = new(0.34f, 0, 0.12f), low = new(0, 0, -0.52f), middle = new(0, 0.05f, 0.12f);
        mesh.TwoSided(top, right, middle, first);
        mesh.TwoSided(right, low, middle, second);
        mesh.TwoSided(low, left, middle, first);
        mesh.TwoSided(left, top, middle, second);
        var tail = Shapes.Curve(9, low, new(0.14f, -0.02f, -0.82f), new(-0.10f, -0.05f, -1.12f), new(0.10f, -0.08f, -1.45f));
        mesh.Tube(3, tail, static _ => 0.008f, static _ => Cream);
        // The first bow is at point 2, which keeps the cloth free. The two wings of a bow differ
        // in hue, and they swap at points divisible by 4.
        for (var bow = 2; bow < tail.Length; bow += 2)
        {
            mesh.TwoSided(tail[bow], tail[bow] + new Vector3(0.09f, 0.02f, 0.04f), tail[bow] + new Vector3(0.09f, -0.02f, -0.04f), bow % 4 == 0 ? first : second);
            mesh.TwoSided(tail[bow], tail[bow] + new Vector3(-0.09f, 0.02f, 0.04f), tail[bow] + new Vector3(-0.09f, -0.02f, -0.04f), bow % 4 == 0 ? second : first);
        }
    }

    /// <summary>For four, and for whoever holds the basket. Riders stand at the frame's ground.</summary>
    public static void Balloon(MeshBuilder mesh)
    {
        // The number has to be even, because each second gore is drawn in to 0.965 and the ring
        // closes on itself. The cloth repeats after 12 gores, two per hue, so 24 also lets the
        // colours meet at the seam.
        const int gores = 24;
        (float Radius, float Height)[] rows = [(0.22f, 1.62f), (0.38f, 1.72f), (0.84f, 2.15f), (1.18f, 2.75f), (1.22f, 3.25f), (1.04f, 3.75f), (0.62f, 4.12f), (0, 4.25f)];
        var points = new Vector3[rows.Length, gores];
        for (var row = 0; row < rows.Length; row++)
        {
            for (var gore = 0; gore < gores; gore++)
            {
                var (sin, cos) = MathF.SinCos(gore * MathF.Tau / gores);
                points[row, gore] = new Vector3(cos, 0, sin) * rows[row].Radius * (gore % 2 == 0 ? 1 : 0.965f) + new Vector3(0, rows[row].Height, 0);
            }
        }

        Hue[] cloth = [0xF08E78, White, 0xFFD25E, White, Sea, White];
        mesh.Glow = 0.4f;
        mesh.Grid(points, (row, gore) => row == 0 ? Red : cloth[gore / 2 % cloth.Length], closed: true, smooth: false);
        mesh.Glow = 1.9f;
        mesh.Blob(new(0, 1.52f, 0), new(0.07f, 0.12f, 0.07f), static _ => 0xFFD98A, null, 8);
        mesh.Glow = 0;
        mesh.Lamp(0.5f, 2.4f);
        // The stretch makes the basket oval, 0.78 by 0.70 at the rim, and ends before the ropes,
        // whose corners are given in unstretched lengths.
        using (mesh.Stretch(1.12f, 1, 1))
        {
            mesh.Turned(14, false, 0, new(0, -0.09f, WoodDark), new(0.56f, -0.08f, WoodDark), new(0.62f, 0.08f, Wood), new(0.65f, 0.24f, WoodLight), new(0.67f, 0.38f, Wood), new(0.70f, 0.39f, Red), new(0.70f, 0.46f, Red.Lighter(0.15f)), new(0.63f, 0.46f, Red), new(0.60f, 0.03f, WoodDark), new(0, 0.0f, WoodLight));
        }

        foreach (var (x, z) in ((float, float)[])[(-0.52f, -0.40f), (0.52f, -0.40f), (-0.52f, 0.40f), (0.52f, 0.40f)])
        {
            mesh.Bar(new(x, 0.44f, z), new(x * 0.5f, 1.74f, z * 0.55f), 0.014f, Cream, 4);
        }
    }
}
