/*
 * Builds trees, bushes, grass and flowers, with mesh.Random making plants of one kind differ.
 * RoundTree and Bush heap up balls from LeafBall. Sway and Jitter are values on the mesh that hold
 * for whatever is added next, so a method sets them before the parts concerned and puts them back
 * to 0 at its end. They don't restore an earlier value, so a caller's own setting is lost.
 */
namespace Tindra.Content.Models;

/// <summary>Trees, bushes, grass and flowers. Each stands at the mesh's current frame.</summary>
public static class Plants
{
    private static readonly Hue Bark = 0xBD8C6C;

    /// <summary>A round tree: a short bent trunk and a heap of leaf balls, lighter towards the top.</summary>
    public static void RoundTree(MeshBuilder mesh, Hue leaves)
    {
        // The trunk is added before Sway is set and so gets none. It starts below the ground, and
        // its open top at 1.3 is hidden in the largest ball, which reaches down to about 0.90.
        mesh.Turned(7, true, 0, new(0.17f, -0.05f, Bark.Darker(0.2f)), new(0.10f, 0.2f, Bark), new(0.075f, 0.9f, Bark), new(0.05f, 1.3f, Bark));
        mesh.Sway = 0.35f;
        LeafBall(mesh, new(0, 1.45f, 0), 0.62f, leaves);
        LeafBall(mesh, new(0.42f, 1.22f, -0.1f), 0.40f, leaves, 8);
        LeafBall(mesh, new(-0.40f, 1.28f, 0.1f), 0.42f, leaves, 8);
        LeafBall(mesh, new(0.05f, 1.25f, -0.38f), 0.42f, leaves, 8);
        LeafBall(mesh, new(0.08f, 1.86f, 0.05f), 0.42f, leaves.Lighter(0.10f), 8);
        mesh.Sway = 0;
    }

    /// <summary>Faceted, and painted from shady below to sunny above.</summary>
    public static void LeafBall(MeshBuilder mesh, Vector3 center, float radius, Hue leaves, int detail = 9)
    {
        // A random turn and a slight tilt keep neighbouring balls from showing the same facets.
        // Sway is left alone here, so the caller's value applies.
        using var _ = mesh.At(center, turn: mesh.Random(0, 360), pitch: mesh.Random(-12, 12));
        mesh.Jitter = 0.035f;
        // The minus sign makes the amount for Darker positive on the lower half: Y -0.5 gives
        // 0.15. The shape lambda moves points in or out by up to 5 percent.
        mesh.Blob(new(radius, radius * 0.88f, radius), d => d.Y > 0 ? leaves.Lighter(0.24f * d.Y) : leaves.Darker(-0.30f * d.Y),
            d => d * (1 + mesh.Random(-0.05f, 0.05f)), detail, smooth: false);
        mesh.Jitter = 0;
    }

    /// <summary>Four skirts with drooping tips.</summary>
    public static void Pine(MeshBuilder mesh, Hue needles)
    {
        mesh.Turned(6, false, 0, new(0.13f, -0.05f, Bark.Darker(0.2f)), new(0.08f, 0.5f, Bark));
        mesh.Sway = 0.2f;
        mesh.Jitter = 0.03f;
        for (var skirt = 0; skirt < 4; skirt++)
        {
            const int tips = 16;
            // Skirts rise by 0.40 and narrow by 0.135: the lowest is at 0.32 with radius 0.66, the
            // highest at 1.52 with 0.255.
            float low = 0.32f + skirt * 0.40f, radius = 0.66f - skirt * 0.135f;
            Hue dark = needles.Darker(0.10f), light = needles.Lighter(0.10f + 0.05f * skirt);
            var points = new Vector3[4, tips];
            // One draw for the whole skirt, worth up to one tip or 22.5 degrees, so the skirts'
            // tips don't line up.
            var turn = mesh.Random(0, 1);
            for (var tip = 0; tip < tips; tip++)
            {
                var (sin, cos) = MathF.SinCos((tip + turn) * MathF.Tau / tips);
                // Even tips are long and hang down, odd ones are short and lifted. The number of
                // tips must stay even, or two of a kind would meet at the seam.
                var outer = radius * (tip % 2 == 0 ? 1.0f : 0.82f);
                var droop = tip % 2 == 0 ? -0.06f : 0.03f;
                points[0, tip] = new Vector3(cos * radius * 0.35f, low + 0.10f, sin * radius * 0.35f);
                points[1, tip] = new Vector3(cos * outer, low + droop, sin * outer);
                points[2, tip] = new Vector3(cos * radius * 0.5f, low + 0.30f, sin * radius * 0.5f);
                // All tips meet in one point here. It lies 0.72 above the skirt's base while the
                // next skirt begins 0.40 above it, so they overlap and no trunk shows between.
                points[3, tip] = new Vector3(0, low + 0.72f, 0);
            }

            // Row 0 is the inner underside, 1 the rim, 2 the upper slope and 3 the point. With
            // closed set, the last tip joins the first.
            mesh.Grid(points, (row, _) => row switch { 0 => dark.Darker(0.2f), 1 => light, 2 => needles, _ => dark }, closed: true, smooth: false);
        }

        mesh.Jitter = 0;
        mesh.Sway = 0;
    }

    public static void Bush(MeshBuilder mesh, Hue leaves, Hue? berries = null)
    {
        mesh.Sway = 0.2f;
        LeafBall(mesh, new(0, 0.20f, 0), 0.34f, leaves, 8);
        LeafBall(mesh, new(0.27f, 0.13f, 0.05f), 0.23f, leaves.Lighter(0.06f), 7);
        LeafBall(mesh, new(-0.25f, 0.14f, -0.06f), 0.25f, leaves.Darker(0.04f), 7);
        // Without berries the pattern fails at once and the loop adds nothing.
        for (var i = 0; berries is { } hue && i < 9; i++)
        {
            // A step of 2.4 radians, about 137.5 degrees, scatters the berries round the bush
            // without rows.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // i % 3 picks one of three levels, and the higher ones lie further in: 0.24 high at
            // 0.31 out, up to 0.44 high at 0.17 out.
            mesh.Blob(new(cos * (0.31f - 0.07f * (i % 3)), 0.24f + 0.10f * (i % 3), sin * (0.29f - 0.07f * (i % 3))), new(0.042f), _ => hue, null, 4, smooth: false);
        }

        mesh.Sway = 0;
    }

    /// <summary>Five blades from one root.</summary>
    public static void GrassTuft(MeshBuilder mesh, Hue grass)
    {
        mesh.Sway = 0.6f;
        for (var blade = 0; blade < 5; blade++)
        {
            // 1.26 is about a fifth of a full turn. The random part stays below that step, so
            // blades keep their order round the root.
            var (sin, cos) = MathF.SinCos(blade * 1.26f + mesh.Random(0, 0.8f));
            var tip = new Vector3(cos * 0.10f, mesh.Random(0.14f, 0.24f), sin * 0.10f);
            var aside = new Vector3(-sin, 0, cos) * 0.024f;
            var foot = new Vector3(cos, 0, sin) * 0.02f;
            // The blade is added twice with its feet swapped, so that one of the two faces the
            // viewer from either side.
            mesh.Triangle(foot - aside, tip, foot + aside, grass.Darker(0.12f), grass.Lighter(0.35f), grass.Darker(0.12f));
            mesh.Triangle(foot + aside, tip, foot - aside, grass.Darker(0.12f), grass.Lighter(0.35f), grass.Darker(0.12f));
        }

        mesh.Sway = 0;
    }

    /// <summary>A flower large enough to read from the game's camera: five folded petals around a yellow eye. There are many, so it is cheap.</summary>
    public static void Flower(MeshBuilder mesh, Hue petals, float height = 0.2f)
    {
        mesh.Sway = 0.6f;
        mesh.Triangle(new(-0.012f, 0, 0), new(0, height, 0), new(0.012f, 0, 0), 0x7DB56F);
        mesh.Triangle(new(0.012f, 0, 0), new(0, height, 0), new(-0.012f, 0, 0), 0x7DB56F);
        // The frame lasts to the end of the method and carries petals and eye. A turn of up to 72
        // degrees is enough, as five petals look alike again after that.
        using var _ = mesh.At(0, height, 0, turn: mesh.Random(0, 72), pitch: mesh.Random(-26, -10));
        for (var petal = 0; petal < 5; petal++)
        {
            using var turned = mesh.At(Vector3.Zero, turn: petal * 72);
            // Left and right lie higher than root and tip, so the two triangles meet in a crease
            // along the petal's middle.
            Vector3 root = new(0, 0, 0.01f), tip = new(0, 0.012f, 0.105f), left = new(-0.045f, 0.026f, 0.065f), right = new(0.045f, 0.026f, 0.065f);
            mesh.Triangle(root, left, tip, petals.Lighter(0.3f), petals, petals);
            mesh.Triangle(root, tip, right, petals.Lighter(0.15f), petals.Darker(0.05f), petals.Darker(0.05f));
        }

        mesh.Turned(5, false, 0, new(0.034f, 0.008f, 0xF5B94E), new(0, 0.036f, 0xFFDD7A));
        mesh.Sway = 0;
    }
}
