/*
 * Builds what stands around a tea place, from the counter to a single sugar lump, by adding
 * primitives to the caller's MeshBuilder. Cups, teapot, lantern, stones and leaves come from other
 * classes and are placed by opening a frame with mesh.At before the call; disposing the frame ends
 * its effect. Jitter and Sway stay set on the builder, so the methods that raise them return them
 * to 0. The stone lantern and its glow are separate calls, and LanternFire is the height that
 * joins them.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>What belongs to tea, and what one looks at while it draws.</summary>
public static class Teaware
{
    /// <summary>Where the fire of a stone lantern burns.</summary>
    public const float LanternFire = 0.93f;

    private static readonly Hue Glaze = 0xFFF6E6, Blue = 0x7C9FD6, Blossom = 0xF8BBC6, Stone = 0xCDC3C9;

    /// <summary>Tea is ordered over it. The side for guests looks along +z.</summary>
    public static void Counter(MeshBuilder mesh)
    {
        mesh.Block(new(0, 0.24f, 0), 1.30f, 0.48f, 0.40f, WoodLight, 0.025f);
        for (var board = 0; board < 5; board++)
        {
            // Boards are 0.26 apart and 0.235 wide, which leaves gaps of 0.025. They stand 0.015
            // out from the front of the body at z 0.20.
            mesh.Block(new(-0.52f + board * 0.26f, 0.24f, 0.205f), 0.235f, 0.40f, 0.02f, board % 2 == 0 ? Glaze : Blue, 0.008f);
        }

        mesh.Block(new(0, 0.505f, 0.02f), 1.44f, 0.055f, 0.52f, Wood, 0.02f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.64f, 0, -0.24f), new(side * 0.64f, 1.46f, -0.24f), 0.032f, WoodDark);
            // The slanted bar runs just under the cloth: at z 0.30 it is at 1.20, the cloth at
            // about 1.23.
            mesh.Bar(new(side * 0.64f, 1.20f, 0.30f), new(side * 0.64f, 1.44f, -0.24f), 0.02f, WoodDark, 4);
        }

        // Cloth in stripes, with a hem of half moons.
        for (var stripe = 0; stripe < 7; stripe++)
        {
            var hue = stripe % 2 == 0 ? Blue : Glaze;
            // Seven stripes of 0.22 reach from -0.77 to 0.77. The number is odd, so both outer
            // stripes are blue.
            float left = -0.77f + stripe * 0.22f, right = left + 0.22f;
            Vector3 a = new(left, 1.50f, -0.30f), b = new(right, 1.50f, -0.30f), c = new(right, 1.20f, 0.36f), d = new(left, 1.20f, 0.36f);
            Vector3 e = new(left + 0.03f, 1.10f, 0.38f), f = new(right - 0.03f, 1.10f, 0.38f);
            mesh.TwoSided(d, a, b, hue);
            mesh.TwoSided(d, b, c, hue);
            // The hanging flap narrows from 0.22 to 0.16, which leaves a notch of 0.06 between
            // neighbours at the lower edge.
            mesh.TwoSided(e, d, c, hue.Darker(0.06f));
            mesh.TwoSided(e, c, f, hue.Darker(0.06f));
        }

        // This frame has to close before the cups are placed, or they would be turned and scaled
        // with the pot. The counter's top is at 0.5325, so things set at 0.53 sink in slightly and
        // show no gap.
        using (mesh.At(-0.36f, 0.53f, 0, turn: 30, scale: 1.5f))
        {
            Furniture.Teapot(mesh, Blossom);
        }

        foreach (var (x, z, hue) in ((float, float, Hue)[])[(0.06f, 0.12f, Glaze), (0.26f, 0.02f, Blossom), (0.46f, 0.12f, Glaze)])
        {
            // The turn follows from x, about 24, 104 and 184 degrees, so the handles point
            // different ways.
            using var _ = mesh.At(x, 0.53f, z, turn: x * 400);
            SmallThings.TeaCup(mesh, hue, 1.7f);
        }

        using var lantern = mesh.At(0.40f, 1.02f, 0.14f, scale: 0.8f);
        Lights.Lantern(mesh, 0xFFDF9C);
        mesh.Lamp(0.4f, 1.6f);
    }

    /// <summary>Washed, stacked, and as high as a traveler.</summary>
    public static void CupTower(MeshBuilder mesh)
    {
        mesh.Turned(12, false, 0, new(0.24f, 0, WoodDark), new(0.24f, 0.05f, Wood), new(0, 0.05f, WoodLight));
        for (var cup = 0; cup < 7; cup++)
        {
            var lean = 0.018f * MathF.Sin(cup * 1.9f);
            // Cups shrink from scale 3.5 to 2.54 while the step stays 0.150. Each must be taller
            // than the step to hold the next one's foot: cup 5, at scale 2.7, is 0.162 high. A
            // smaller scale or a larger step opens gaps in the tower.
            using var _ = mesh.At(lean, 0.05f + cup * 0.150f, lean, turn: cup * 77, scale: 3.5f - cup * 0.16f);
            SmallThings.TeaCup(mesh, (cup % 3) switch { 0 => Glaze, 1 => Blue, _ => Blossom });
        }
    }

    /// <summary>Four feet, a house for the fire, and a roof that turns up at its corners.</summary>
    public static void StoneLantern(MeshBuilder mesh)
    {
        mesh.Jitter = 0.025f;
        mesh.Turned(8, false, 0.02f, new(0.30f, 0, Stone.Darker(0.15f)), new(0.29f, 0.10f, Stone), new(0.20f, 0.15f, Stone.Lighter(0.2f)), new(0.115f, 0.20f, Stone), new(0.10f, 0.58f, Stone.Lighter(0.1f)), new(0.25f, 0.68f, Stone), new(0.27f, 0.75f, Stone.Lighter(0.25f)), new(0, 0.76f, Stone.Lighter(0.1f)));
        foreach (var corner in (ReadOnlySpan<int>)[45, 135, 225, 315])
        {
            var (sin, cos) = MathF.SinCos(corner * MathF.PI / 180);
            using var _ = mesh.At(cos * 0.20f, LanternFire, sin * 0.20f, turn: 45);
            // The posts reach from 0.76, the top of the base, to 1.10, a little into the roof that
            // starts at 1.08. The box of LanternGlow is 0.30 high and fits between when centered
            // at LanternFire.
            mesh.Block(0.06f, 0.34f, 0.06f, Stone, 0.008f);
        }

        // Half of the 45 degrees between eight corners, so the roof's corners stand over the
        // middles of the base's sides.
        using (mesh.At(0, 0, 0, turn: 22.5f))
        {
            mesh.Turned(8, false, 0, new(0.20f, 1.08f, Stone.Darker(0.2f)), new(0.42f, 1.12f, Stone), new(0.40f, 1.18f, Stone.Lighter(0.25f)), new(0.18f, 1.30f, Stone.Lighter(0.1f)), new(0.07f, 1.36f, Stone), new(0.10f, 1.42f, Stone.Lighter(0.2f)), new(0, 1.54f, Stone.Lighter(0.3f)));
        }

        mesh.Jitter = 0;
    }

    /// <summary>What shines in a stone lantern, around its own middle.</summary>
    public static void LanternGlow(MeshBuilder mesh) => mesh.Block(0.28f, 0.30f, 0.28f, 0xFFDF9C, 0.03f);

    /// <summary>Gravel in rings around a stone that has nothing to say. Flat; its radius is 0.8.</summary>
    public static void RakedGravel(MeshBuilder mesh)
    {
        Hue light = 0xFFFAF0, dark = 0xE4D8D2;
        // The border reaches out to 0.86. Inside it, ridges at 0.045 and furrows at 0.025 take
        // turns every 0.08 of radius; height and hue change together, so keep them paired.
        mesh.Turned(30, false, 0.01f,
            new(0.86f, 0, 0xB9AEBB), new(0.84f, 0.045f, 0xD8CDCB), new(0.79f, 0.045f, 0xD8CDCB), new(0.78f, 0.025f, dark),
            new(0.70f, 0.045f, light), new(0.62f, 0.025f, dark), new(0.54f, 0.045f, light), new(0.46f, 0.025f, dark), new(0.38f, 0.045f, light), new(0.30f, 0.025f, dark), new(0.22f, 0.045f, light), new(0, 0.03f, light));
        // Closed before the small stone is placed, whose offset therefore counts from the middle
        // of the gravel.
        using (mesh.At(0.03f, 0.08f, 0.06f, turn: 30))
        {
            Camp.Stone(mesh, 0.19f, 0xB9AEBB);
        }

        using var small = mesh.At(-0.22f, 0.06f, -0.06f);
        Camp.Stone(mesh, 0.09f, 0xCDC3C9);
    }

    /// <summary>Clipped bushes along a line.</summary>
    public static void TeaRow(MeshBuilder mesh, params ReadOnlySpan<Vector3> line)
    {
        mesh.Sway = 0.1f;
        foreach (var place in line)
        {
            // The hue is picked anew for each bush. An empty line builds nothing.
            Plants.LeafBall(mesh, place + new Vector3(0, 0.12f, 0), 0.235f, mesh.Pick<Hue>(0x8CCB8C, 0x9FD27F, 0x86C48A), 7);
        }

        mesh.Sway = 0;
    }

    public static void SugarLump(MeshBuilder mesh, float size = 0.3f)
    {
        // Raised by half its size, so it stands on the ground at any size.
        mesh.Block(new(0, size / 2, 0), size, size, size, 0xFFFCF5, 0.03f);
    }
}
