/*
 * Makes the things a traveler can wear around the neck. Every public method returns a Worn for
 * Socket.Neck, and nothing is modeled until TravelerBody.Build runs its delegate with a
 * MeshBuilder. By then the mesh stands in the neck socket's frame on the Body bone, so y = 0 here
 * is 0.445 up the body, +z is ahead, and the thing follows the torso, not the head. Fit keeps its
 * default Open, so none of them moves ears or horns. Key and Medal share String for the cord.
 */
using static Tindra.Content.Models.Ornaments;

namespace Tindra.Content.Models;

/// <summary>Worn around the neck; the origin lies inside it.</summary>
public static class NeckThings
{
    private static readonly Hue Metal = 0xD9CFD6;

    public static Worn Scarf(Hue wool, Hue stripe) => new(Socket.Neck, mesh =>
    {
        mesh.Turned(18, true, 0, new(0.11f, -0.055f, wool.Darker(0.1f)), new(0.165f, -0.035f, wool), new(0.175f, 0.0f, wool.Lighter(0.08f)), new(0.155f, 0.035f, wool), new(0.10f, 0.045f, wool));
        using var _ = mesh.At(0.085f, -0.03f, 0.145f, pitch: -8, roll: 8);
        for (var part = 0; part < 4; part++)
        {
            // Blocks step down by 0.046 but are 0.048 high, so neighbors overlap and show no gap.
            // Parts 1 and 3 take the stripe.
            mesh.Block(new(0, -0.025f - part * 0.046f, part * 0.004f), 0.078f, 0.048f, 0.030f, part % 2 == 1 ? stripe : wool, 0.01f);
        }
    });

    public static Worn BowTie(Hue silk) => new(Socket.Neck, mesh =>
    {
        using var _ = mesh.At(0, -0.02f, 0.135f, pitch: -12);
        Bow(mesh, silk, 0.95f);
    });

    public static Worn Bell(Hue strap) => new(Socket.Neck, mesh =>
    {
        mesh.Turned(18, true, 0, new(0.115f, -0.03f, strap), new(0.148f, -0.018f, strap), new(0.148f, 0.008f, strap), new(0.11f, 0.02f, strap));
        // The top of the ball, at -0.045 + 0.036 = -0.009, reaches into the strap, so the bell
        // doesn't float below it.
        mesh.Ball(new(0, -0.045f, 0.148f), 0.036f, 0xFFD25E, 12);
    });

    public static Worn Camera(Hue strap) => new(Socket.Neck, mesh =>
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Tube(5, Shapes.Curve(6, new(side * 0.10f, 0.01f, 0.03f), new(side * 0.10f, -0.06f, 0.14f), new(side * 0.06f, -0.15f, 0.185f)), _ => 0.010f, _ => strap);
        }

        using var _ = mesh.At(0, -0.175f, 0.195f, pitch: -8);
        mesh.Block(0.135f, 0.085f, 0.055f, 0x6F6577, 0.012f);
        // Turned spins its profile around y. A pitch of 90 points that axis ahead, so profile
        // heights become distance out of the camera.
        using var lens = mesh.At(0, -0.002f, 0.03f, pitch: 90);
        mesh.Turned(14, false, 0, new(0.033f, 0, Metal), new(0.033f, 0.024f, Metal), new(0.024f, 0.026f, 0x9CD3E6), new(0, 0.028f, 0xC9EEF6));
    });

    /// <summary>A big leaf as a collar, stalk ahead.</summary>
    public static Worn Leaf() => new(Socket.Neck, mesh =>
    {
        Hue green = 0x8CC783;
        for (var leaf = 0; leaf < 5; leaf++)
        {
            // The turn comes first, so that the step along z in the next frame follows it. Leaves
            // land at 36, 108, 180, 252 and 324 degrees, with a gap at the very front.
            using var turned = mesh.At(0, 0, 0, turn: leaf * 72 + 36);
            using var _ = mesh.At(0, -0.022f, 0.145f, pitch: 34);
            mesh.Blob(new(0.078f, 0.012f, 0.068f), d => MathF.Abs(d.X) < 0.12f ? green.Lighter(0.4f) : green.Lighter(leaf % 2 * 0.08f), d => d with { X = d.X * (1 - 0.45f * MathF.Max(0, d.Z)) }, 10);
        }
    });

    /// <summary>A stiff collar of folds, as worn on solemn days.</summary>
    public static Worn Ruff() => new(Socket.Neck, mesh =>
    {
        // Keep this even: up and down folds alternate, and with an odd count two alike would meet
        // where the grid closes.
        const int folds = 28;
        Hue linen = 0xFFFBF2;
        var points = new Vector3[4, folds];
        for (var fold = 0; fold < folds; fold++)
        {
            var (sin, cos) = MathF.SinCos(fold * MathF.Tau / folds);
            // Moves the outer two rows alone. Fold 0 has its outer edge from 0 to 0.024, fold 1
            // from -0.040 to -0.016, while the inner rows stay level.
            var lift = fold % 2 == 0 ? 0.020f : -0.020f;
            (float Radius, float Height)[] rows = [(0.115f, -0.018f), (0.208f, -0.020f + lift), (0.208f, 0.004f + lift), (0.110f, 0.022f)];
            for (var row = 0; row < rows.Length; row++)
            {
                points[row, fold] = new Vector3(cos * rows[row].Radius, rows[row].Height, sin * rows[row].Radius);
            }
        }

        mesh.Grid(points, (row, fold) => fold % 2 == 0 ? linen : linen.Darker(0.10f), closed: true, smooth: false);
    });

    /// <summary>A key on a string. Nobody knows to what.</summary>
    public static Worn Key() => new(Socket.Neck, mesh =>
    {
        Hue brass = 0xEDBE68;
        String(mesh, 0xC98F8A, -0.10f);
        using var _ = mesh.At(0, -0.115f, 0.180f, pitch: -10);
        // This frame has to end before the bars, whose coordinates count from the key's own frame.
        using (mesh.At(0, -0.01f, 0))
        {
            Hoop(mesh, 0.030f, 0.010f, brass);
        }

        mesh.Bar(new(0, -0.04f, 0), new(0, -0.135f, 0), 0.011f, brass, 8);
        mesh.Bar(new(0, -0.125f, 0), new(0.034f, -0.125f, 0), 0.010f, brass, 4);
        mesh.Bar(new(0, -0.098f, 0), new(0.026f, -0.098f, 0), 0.010f, brass, 4);
    });

    /// <summary>A medal for being there.</summary>
    public static Worn Medal() => new(Socket.Neck, mesh =>
    {
        String(mesh, 0x7FB9C9, -0.085f);
        using var _ = mesh.At(0, -0.125f, 0.183f, pitch: 82);
        mesh.Turned(16, false, 0, new(0, -0.008f, 0xEDBE68), new(0.050f, -0.008f, 0xEDBE68), new(0.053f, 0.004f, 0xFFDF9C), new(0.043f, 0.011f, 0xFFDF9C), new(0.040f, 0.008f, 0xF5CB74), new(0, 0.010f, 0xF5CB74));
        using var star = mesh.At(0, 0.014f, 0);
        // Ten corners 36 degrees apart, the even ones at 0.030 and the odd ones at 0.013, give a
        // star with five points.
        mesh.Slab([.. Enumerable.Range(0, 10).Select(i => new Vector2(MathF.Cos(i * MathF.Tau / 10), MathF.Sin(i * MathF.Tau / 10)) * (i % 2 == 0 ? 0.030f : 0.013f))], 0.006f, 0xFFF8E8, 0xFFE9B0, 0.002f);
    });

    /// <summary>Two ends of a string that meet on the chest.</summary>
    private static void String(MeshBuilder mesh, Hue hue, float low)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Both halves end at x = 0 and so meet at the height low. Callers set their pendant's
            // frame near that point by hand: change the two together.
            mesh.Tube(5, Shapes.Curve(6, new(side * 0.105f, 0.005f, 0.01f), new(side * 0.085f, -0.04f, 0.125f), new(0, low, 0.172f)), _ => 0.010f, _ => hue);
        }
    }
}
