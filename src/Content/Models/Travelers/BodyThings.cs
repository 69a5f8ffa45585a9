/*
 * Makes belts, a snow cloud, knitted stars, a beard and teeth, each as a Worn that pairs a socket
 * with a function that builds its mesh. What goes around the body first moves its frame to the
 * body's axis and down to the ground, so that heights count from there and radii from the axis.
 * Things along the way round are then placed by two nested frames, a turn and a step outwards, in
 * that order. The cloud hangs on the head instead, and beard and teeth on the eyes.
 */
namespace Tindra.Content.Models;

/// <summary>What some wear over their clothes and never take off.</summary>
public static class BodyThings
{
    /// <summary>A belt with tools in it.</summary>
    public static Worn ToolBelt(Hue leather) => new(Socket.Back, mesh =>
    {
        // The body's own axis lies ahead of the socket, its ground below it.
        using var _ = mesh.At(0, -0.29f, 0.135f);
        mesh.Turned(18, true, 0, new(0.150f, 0.185f, leather), new(0.186f, 0.19f, leather), new(0.186f, 0.225f, leather.Lighter(0.1f)), new(0.150f, 0.23f, leather));
        mesh.Block(new(0, 0.207f, 0.185f), 0.045f, 0.045f, 0.016f, 0xEDBE68, 0.006f);
        foreach (var (turn, hue) in ((float, Hue)[])[(62, 0xE9786B), (-58, 0x7FB9C9), (88, 0xDDB389)])
        {
            using var turned = mesh.At(0, 0.17f, 0, turn: turn);
            // The step follows the turned z, so the pouch faces outwards wherever it sits. Its
            // back lies at 0.198 - 0.015 = 0.183, just inside the belt's 0.186, so no gap shows.
            using var pouch = mesh.At(0, 0, 0.198f);
            mesh.Block(0.062f, 0.065f, 0.03f, leather.Lighter(0.08f), 0.01f);
            mesh.Bar(new(0, 0.02f, 0), new(0.004f, 0.088f, 0), 0.010f, hue, 6);
        }
    });

    /// <summary>A belt with three combs.</summary>
    public static Worn CombBelt() => new(Socket.Back, mesh =>
    {
        using var _ = mesh.At(0, -0.29f, 0.135f);
        mesh.Turned(18, true, 0, new(0.170f, 0.235f, 0x94684F), new(0.193f, 0.24f, 0xC08F69), new(0.190f, 0.265f, 0xC08F69), new(0.165f, 0.27f, 0x94684F));
        foreach (var (turn, hue) in ((float, Hue)[])[(-34, 0xF08E78), (0, 0xFFD25E), (34, 0x7FB9C9)])
        {
            using var turned = mesh.At(0, 0.215f, 0, turn: turn);
            using var comb = mesh.At(0, 0, 0.208f);
            mesh.Block(0.065f, 0.022f, 0.014f, hue, 0.004f);
            for (var tooth = -2; tooth <= 2; tooth++)
            {
                mesh.Bar(new(tooth * 0.013f, -0.005f, 0), new(tooth * 0.013f, -0.048f, 0), 0.0045f, hue.Lighter(0.15f), 4);
            }
        }
    });

    /// <summary>A small cloud that snows on one traveler alone.</summary>
    public static Worn SnowCloud() => new(Socket.Head, mesh =>
    {
        using var _ = mesh.At(0, 0.30f, -0.03f);
        // The glow covers cloud and flakes alike and goes back to 0 at the end, since it stays
        // with the builder.
        mesh.Glow = 1.12f;
        foreach (var (x, y, z, size) in ((float, float, float, float)[])[(0, 0.02f, 0, 0.105f), (0.11f, 0, 0.01f, 0.078f), (-0.115f, -0.004f, 0, 0.082f), (0.035f, -0.01f, 0.075f, 0.07f), (-0.05f, 0, -0.07f, 0.074f), (0.185f, -0.012f, 0, 0.045f)])
        {
            mesh.Blob(new(x, y, z), new(size, size * 0.8f, size), d => ((Hue)0xF4F6FC).Darker(d.Y < 0 ? -0.14f * d.Y : 0), null, 12);
        }

        for (var flake = 0; flake < 4; flake++)
        {
            // A step of 2.4, about 137 degrees, sets each flake well apart from the last, and each
            // hangs 0.024 lower.
            mesh.Ball(new(MathF.Sin(flake * 2.4f) * 0.15f, -0.09f - 0.024f * flake, MathF.Cos(flake * 2.4f) * 0.13f), 0.010f, 0xFFFFFF, 5);
        }

        mesh.Glow = 0;
    });

    /// <summary>Stars knitted into a jumper.</summary>
    public static Worn Stars(Hue hue) => new(Socket.Back, mesh =>
    {
        using var _ = mesh.At(0, -0.29f, 0.135f);
        foreach (var (turn, height, size) in ((float, float, float)[])[(-24, 0.345f, 0.032f), (26, 0.348f, 0.028f), (-14, 0.190f, 0.036f), (30, 0.194f, 0.034f), (-60, 0.195f, 0.032f), (74, 0.19f, 0.03f), (180, 0.345f, 0.036f), (160, 0.19f, 0.034f), (-150, 0.19f, 0.034f)])
        {
            using var turned = mesh.At(0, height, 0, turn: turn);
            // Stars above 0.28 lie closer to the axis and lean back by 90 - 66 = 24 degrees, to
            // follow the body where it slopes; those below lean by only 2.
            using var star = mesh.At(0, 0, height > 0.28f ? 0.150f : 0.174f, pitch: height > 0.28f ? 66 : 88);
            mesh.Slab([.. Enumerable.Range(0, 10).Select(i => new Vector2(MathF.Sin(i * MathF.Tau / 10), -MathF.Cos(i * MathF.Tau / 10)) * (i % 2 == 0 ? size : size * 0.45f)).Reverse()], 0.008f, hue, hue, 0.002f);
        }
    });

    /// <summary>Whiskers of a beard under the chin.</summary>
    public static Worn Beard(Hue hair) => new(Socket.Eyes, mesh =>
        mesh.Tube(8, Shapes.Curve(6, new(0, -0.125f, 0.012f), new(0, -0.185f, 0.030f), new(0, -0.235f, 0.020f)), t => 0.040f * (1.02f - t), _ => hair));

    /// <summary>Two front teeth.</summary>
    public static Worn Teeth() => new(Socket.Eyes, mesh =>
    {
        using var _ = mesh.At(0, -0.108f, 0.050f, pitch: -6);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Middles 0.025 apart and a width of 0.022 leave a gap of 0.003 between the teeth.
            mesh.Block(new(side * 0.0125f, 0, 0), 0.022f, 0.034f, 0.012f, 0xFFFBF2, 0.004f);
        }
    });
}
