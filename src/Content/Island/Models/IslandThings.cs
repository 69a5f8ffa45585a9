/*
 * Models the island's own pieces by writing shapes into a MeshBuilder. The public methods do not
 * depend on each other and share only helpers such as Flowers and the Timber colors. mesh.At and
 * mesh.Stretch open a frame that lasts until it is disposed, so the reach of a using decides which
 * shapes it moves. Glow, Sway and Flow stay on the builder until changed, which is why they are
 * put back after the shapes that need them.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>Pieces that are only found on the island.</summary>
public static class IslandThings
{
    public static void FlowerPot(MeshBuilder mesh)
    {
        Hue clay = 0xE09468;
        // The profile runs from the middle of the base outward, up over the lip and down inside to
        // the soil, which rises 0.02 toward the center.
        mesh.Turned(14, false, 0, new(0, 0, clay.Darker(0.2f)), new(0.15f, 0, clay.Darker(0.15f)), new(0.20f, 0.24f, clay), new(0.235f, 0.25f, clay.Lighter(0.15f)), new(0.235f, 0.32f, clay.Lighter(0.15f)), new(0.19f, 0.32f, clay), new(0.18f, 0.29f, 0x8A6553), new(0, 0.31f, 0x8A6553));
        Flowers(mesh, 0.30f, 0.12f, 9);
    }

    public static void Vase(MeshBuilder mesh)
    {
        Hue glaze = 0x8FC7CB;
        // The neck narrows to 0.05 at the opening, so the flowers get a reach of only 0.045.
        mesh.Turned(16, true, 0, new(0, 0, glaze), new(0.085f, 0, glaze.Darker(0.1f)), new(0.145f, 0.10f, glaze), new(0.125f, 0.22f, glaze.Lighter(0.15f)), new(0.055f, 0.32f, Cream), new(0.075f, 0.37f, Cream), new(0.05f, 0.365f, glaze.Darker(0.3f)));
        Flowers(mesh, 0.34f, 0.045f, 5);
    }

    /// <summary>Laid for two, so that there is room for one thing more.</summary>
    public static void TeaTable(MeshBuilder mesh) => Furniture.TeaTable(mesh, 0xF6C1C6, isLaid: false);

    /// <summary>Too big to carry, so somebody has moved in.</summary>
    public static void GreatPumpkin(MeshBuilder mesh)
    {
        Hue skin = 0xF3A254;
        // Rib is 0 in ten grooves around the pumpkin and 1 between them, so the skin is drawn in
        // by 6% and darkened there. Clamping Y at -0.86 cuts the base flat at 0.52 - 0.86 * 0.58,
        // about 0.02 above the floor.
        mesh.Blob(new(0, 0.52f, 0), new(0.72f, 0.58f, 0.70f), d => Rib(d) < 0.3f ? skin.Darker(0.14f) : skin.Lighter(0.12f * MathF.Max(0, d.Y)), d => new Vector3(d.X * (0.94f + 0.06f * Rib(d)), MathF.Max(d.Y, -0.86f), d.Z * (0.94f + 0.06f * Rib(d))), 40);
        mesh.Tube(8, Shapes.Curve(6, new(0, 1.05f, 0), new(0.02f, 1.25f, 0), new(0.14f, 1.36f, 0.02f)), t => 0.085f - 0.03f * t, _ => 0x7DA56B);
        using (mesh.At(0, 0.33f, 0.605f, pitch: 20))
        {
            mesh.Blob(new(0.18f, 0.27f, 0.06f), _ => WoodLight, d => d with { Y = MathF.Max(d.Y, -0.9f) }, 14, smooth: false);
            // Smaller than the frame but set further forward, to 0.08 against 0.06, or the frame
            // would hide it.
            mesh.Blob(new(0, -0.01f, 0.03f), new(0.14f, 0.225f, 0.05f), _ => 0x7FB9C9, d => d with { Y = MathF.Max(d.Y, -0.9f) }, 14, smooth: false);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Glow = 1;
            using var window = mesh.At(side * 0.36f, 0.66f, 0.575f, turn: side * 30, pitch: -14);
            mesh.Blob(new(0.085f, 0.085f, 0.035f), _ => 0xFFE3A0, null, 12);
            mesh.Glow = 0;
        }

        static float Rib(Vector3 d) => MathF.Abs(MathF.Sin(MathF.Atan2(d.Z, d.X) * 5));
    }

    public static void Rug(MeshBuilder mesh)
    {
        Hue[] rings = [0xF08E78, Cream, 0x7FB9C9, 0xFFD25E, 0xF3A08F];
        var radius = 0.68f;
        // From the outside in, with radii 0.68, 0.545, 0.41, 0.275 and 0.14. Each ring is a whole
        // disc, so the next one has to lie 0.002 higher to be seen. A sixth would have almost no
        // radius left.
        for (var ring = 0; ring < rings.Length; ring++)
        {
            using var _ = mesh.Stretch(1.25f, 1, 1);
            mesh.Turned(28, true, 0, new(radius, 0.004f, rings[ring].Darker(0.1f)), new(radius - 0.005f, 0.026f + 0.002f * ring, rings[ring]), new(0, 0.028f + 0.002f * ring, rings[ring]));
            radius -= 0.135f;
        }
    }

    /// <summary>A small iron stove with a kettle.</summary>
    public static void Stove(MeshBuilder mesh)
    {
        foreach (var (x, z) in ((float, float)[])[(-0.2f, -0.15f), (0.2f, -0.15f), (-0.2f, 0.15f), (0.2f, 0.15f)])
        {
            // The feet stand 15% wider than the tops, which end at 0.14, just inside the body that
            // begins at 0.13.
            mesh.Bar(new(x * 1.15f, 0, z * 1.15f), new(x, 0.14f, z), 0.03f, Iron.Darker(0.1f));
        }

        using (mesh.At(0, 0.38f, 0))
        {
            mesh.Block(0.56f, 0.50f, 0.44f, Iron, 0.05f);
            mesh.Block(new(0, 0.27f, 0), 0.64f, 0.06f, 0.52f, Iron.Lighter(0.18f), 0.02f);
            mesh.Glow = 1.6f;
            mesh.Block(new(0, -0.02f, 0.215f), 0.30f, 0.22f, 0.03f, 0xFFB45E, 0.012f);
            mesh.Glow = 0;
            for (var bar = -1; bar <= 1; bar++)
            {
                mesh.Bar(new(bar * 0.085f, -0.14f, 0.24f), new(bar * 0.085f, 0.10f, 0.24f), 0.014f, Iron.Darker(0.2f), 5);
            }
        }

        // Starts inside the top plate, whose upper side is at 0.68, so no gap shows. The kettle
        // stands at that same height.
        mesh.Bar(new(-0.15f, 0.66f, -0.12f), new(-0.15f, 1.45f, -0.12f), 0.06f, Iron, 10);
        using (mesh.At(-0.15f, 1.50f, -0.12f))
        {
            mesh.Turned(10, false, 0, new(0.05f, -0.05f, Iron), new(0.12f, 0, Iron.Lighter(0.15f)), new(0, 0.07f, Iron.Lighter(0.2f)));
        }

        using var pot = mesh.At(0.11f, 0.68f, 0.04f, scale: 1.25f, turn: -30);
        Furniture.Teapot(mesh, 0xF08E78);
        mesh.Lamp(0.6f, 2);
    }

    /// <summary>A tree that carries books.</summary>
    public static void BookTree(MeshBuilder mesh)
    {
        Hue[] covers = [0xF08E78, 0x7FB9C9, 0xFFD25E, 0x8FC7A5, 0xB79BDB, 0xE9786B];
        mesh.Turned(8, false, 0.04f, new(0.24f, -0.02f, WoodDark), new(0.13f, 0.10f, Wood), new(0.105f, 0.9f, Wood), new(0.07f, 1.35f, Wood));
        foreach (var (height, turn, length) in ((float, float, float)[])[(0.44f, 20, 0.46f), (0.76f, 168, 0.44f), (1.04f, -24, 0.36f)])
        {
            using var branch = mesh.At(0, height, 0, turn: turn);
            mesh.Bar(new(0.05f, -0.10f, 0), new(length * 0.75f, 0, 0), 0.032f, Wood);
            mesh.Block(new(length / 2 + 0.05f, 0.015f, 0), length, 0.035f, 0.20f, WoodLight, 0.010f);
            // As many as fit: 6, 5 and 4 books on boards of 0.46, 0.44 and 0.36.
            for (var book = 0; book < (int)(length / 0.075f); book++)
            {
                var tall = 0.15f + 0.035f * (book * 7 % 3);
                // Half the book's height is added to stand it on the board, whatever its size.
                // Each fourth book leans.
                using var _ = mesh.At(0.12f + book * 0.068f, 0.035f + tall / 2, 0, roll: book % 4 == 3 ? -9 : 0);
                // The height of the board shifts the first cover: 4, 7 and 10 give indexes 4, 1
                // and 4.
                mesh.Block(0.054f, tall, 0.145f, covers[(book + (int)(height * 10)) % covers.Length], 0.008f);
            }
        }

        mesh.Sway = 0.2f;
        Plants.LeafBall(mesh, new(0, 1.62f, 0), 0.42f, 0x9FD27F);
        Plants.LeafBall(mesh, new(0.28f, 1.45f, 0.05f), 0.26f, 0xB4DC86, 8);
        Plants.LeafBall(mesh, new(-0.27f, 1.48f, -0.04f), 0.28f, 0x8CCB8C, 8);
        mesh.Sway = 0;
    }

    /// <summary>Long along x.</summary>
    public static void ArchBridge(MeshBuilder mesh)
    {
        const int boards = 15;
        for (var board = 0; board < boards; board++)
        {
            // Dividing by boards - 1 lets the last board reach t = 1. Board 7 is then t = 0.5: x
            // 0, y 0.47 and no lean.
            var (x, y, lean) = Arch(board / (boards - 1f));
            using var _ = mesh.At(x, y, 0, roll: lean);
            // 1.8 over 14 steps is about 0.129, so boards of 0.128 all but touch along x.
            mesh.Block(0.128f, 0.045f, 0.74f, board % 3 == 0 ? WoodLight.Darker(0.06f) : WoodLight, 0.014f);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Tube(7, [.. Enumerable.Range(0, 13).Select(i => Rail(i / 12f, 0.34f, side))], _ => 0.034f, _ => 0xF08E78);
            mesh.Tube(6, [.. Enumerable.Range(0, 13).Select(i => Rail(i / 12f, -0.05f, side))], _ => 0.045f, _ => Wood);
            for (var post = 0; post < 5; post++)
            {
                mesh.Bar(Rail(post / 4f, -0.04f, side), Rail(post / 4f, 0.38f, side), 0.036f, Wood);
            }
        }

        // Boards, rails and posts all take their course from here, so a change to the curve moves
        // the whole bridge.
        static (float X, float Y, float Lean) Arch(float t) => ((t - 0.5f) * 1.8f, 0.05f + 0.42f * MathF.Sin(t * MathF.PI), 38 * MathF.Cos(t * MathF.PI));

        static Vector3 Rail(float t, float over, int side) => new(Arch(t).X, Arch(t).Y + over, side * 0.35f);
    }

    /// <summary>Pipes that the wind plays.</summary>
    public static void WindOrgan(MeshBuilder mesh)
    {
        mesh.Block(new(0, 0.16f, 0), 1.16f, 0.32f, 0.46f, Wood, 0.04f);
        for (var pipe = 0; pipe < 7; pipe++)
        {
            // 0.62 at both ends, rising by 0.14 per pipe to 1.04 in the middle.
            var height = 0.62f + 0.14f * (3 - MathF.Abs(pipe - 3));
            using var _ = mesh.At((pipe - 3) * 0.148f, 0.31f, 0);
            // The profile turns in at the lip and closes lower down in a dark color, so the pipe
            // looks open.
            mesh.Turned(10, false, 0, new(0.036f, 0, 0xE2B15B), new(0.062f, 0.08f, 0xEDBE68), new(0.062f, height, 0xF8D98F), new(0.072f, height + 0.02f, 0xFFE9B0), new(0.045f, height + 0.02f, 0x94684F), new(0, height - 0.02f, 0x94684F));
            mesh.Block(new(0, 0.15f, 0.060f), 0.055f, 0.03f, 0.012f, 0x94684F, 0.003f);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.55f, 0.3f, 0), new(side * 0.55f, 1.22f, 0), 0.030f, WoodDark, 8);
            Camp.Pennant(mesh, new(side * 0.55f, 1.13f, 0), side < 0 ? 0xF08E78 : 0x7FB9C9);
        }
    }

    /// <summary>A stone basin, and a small whale that blows water instead of questions.</summary>
    public static void WhaleFountain(MeshBuilder mesh)
    {
        mesh.Turned(20, false, 0.01f, new(0.95f, 0, 0xB59AA6), new(0.98f, 0.20f, 0xCDC3C9), new(0.96f, 0.27f, 0xE6DDE0), new(0.82f, 0.27f, 0xE6DDE0), new(0.80f, 0.20f, 0xCDC3C9));
        mesh.Flow = Flow.Still;
        // Reaches 0.02 past the inner foot of the basin wall, so no gap shows at the water's edge.
        mesh.Turned(24, true, 0, new(0.82f, 0.20f, 0xF4FFFB), new(0.77f, 0.205f, 0xA9E4E4), new(0.4f, 0.205f, 0x6FC3D6), new(0, 0.205f, 0x6FC3D6));
        mesh.Flow = Flow.None;
        using (mesh.At(0, 0.62f, -0.04f, scale: 0.27f))
        {
            Whale.Build(mesh, 0x7FB2DC, 0xF6F3F2);
        }

        mesh.Glow = 1.15f;
        foreach (var turn in (ReadOnlySpan<int>)[0, 72, 144, 216, 288])
        {
            using var _ = mesh.At(0, 0.93f, 0.10f, turn: turn);
            // Each jet thins from 0.032 to 0.020 and turns pale in the last 30% of its curve.
            mesh.Tube(7, Shapes.Curve(8, new(0, 0, 0), new(0, 0.30f, 0.05f), new(0, 0.36f, 0.16f), new(0, 0.18f, 0.30f)), t => 0.032f - 0.012f * t, t => t > 0.7f ? 0xF4FFFB : 0xA9E4E4);
        }

        mesh.Glow = 0;
    }

    private static void Flowers(MeshBuilder mesh, float height, float reach, int count)
    {
        Hue[] petals = [0xFFB3C0, 0xFFFFFF, 0xFFDD80, 0xC9B7F0];
        for (var flower = 0; flower < count; flower++)
        {
            // 2.4 radians is close to the golden angle, and the square root below spreads the
            // flowers evenly over the circle. Nine flowers with a reach of 0.12 lie from about
            // 0.022 to 0.115 out, so none passes the reach.
            var (sin, cos) = MathF.SinCos(flower * 2.4f);
            var out_ = reach * MathF.Sqrt((flower + 0.3f) / count);
            using var _ = mesh.At(cos * out_, height, sin * out_, turn: flower * 70, pitch: 18 * sin, roll: -18 * cos, scale: 1.25f);
            Plants.Flower(mesh, petals[flower % petals.Length], 0.15f + 0.03f * (flower % 3));
        }
    }
}
