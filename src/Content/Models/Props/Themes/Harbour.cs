/*
 * Builds the harbour's props as geometry: a lantern stall, a worktable, a boat, posts, racks and
 * small goods. A public method adds its shapes to the MeshBuilder it is handed and returns
 * nothing, so the caller chooses the place by opening a frame with At beforehand. LanternStall,
 * CloudBoat and LanternPost share PaperLantern for their lanterns and add the Lamp themselves,
 * since PaperLantern only draws. The state to watch is in the builder: a frame from At holds until
 * its using scope ends, and Glow holds until it is set again.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>What a harbour needs whose boats sail on clouds.</summary>
public static partial class Harbour
{
    /// <summary>Paper of lanterns. The first one is the place's own.</summary>
    public static readonly Hue[] Papers = [0xF08E78, 0xFFDF9C, 0x8FD0D6, 0xFFF3DC, 0xF5B8C8];

    private static readonly Hue Teal = 0x5FA3B5;

    /// <summary>Half of the masts' height and more: the stall behind stays to be seen between them.</summary>
    private const float Mast = 3.4f;

    /// <summary>A counter below an awning, full of lanterns. Whoever buys stands at +z.</summary>
    public static void LanternStall(MeshBuilder mesh)
    {
        mesh.Block(new(0, 0.24f, 0.22f), 1.72f, 0.46f, 0.30f, Wood, 0.018f);
        for (var board = 0; board < 7; board++)
        {
            // Seven boards 0.20 wide at a pitch of 0.24 leave gaps of 0.04 in which the wood
            // behind shows. They reach 0.01 into the counter's front at z 0.37 and stand out by
            // 0.02, so no two faces lie in one plane.
            mesh.Block(new(-0.72f + board * 0.24f, 0.23f, 0.375f), 0.20f, 0.38f, 0.03f, board % 2 == 0 ? Teal : Teal.Lighter(0.22f), 0.010f);
        }

        mesh.Block(new(0, 0.485f, 0.24f), 1.86f, 0.05f, 0.44f, WoodLight, 0.016f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The front posts end at 1.38 and the rear ones at 1.66 because the awning climbs
            // towards the back; change them together with the heights in Awning.
            mesh.Bar(new(side * 0.84f, 0, 0.26f), new(side * 0.84f, 1.38f, 0.30f), 0.040f, WoodDark, 8);
            mesh.Bar(new(side * 0.84f, 0, -0.50f), new(side * 0.84f, 1.66f, -0.50f), 0.040f, WoodDark, 8);
        }

        mesh.Block(new(0, 0.68f, -0.50f), 1.66f, 1.36f, 0.05f, WoodDark.Lighter(0.12f), 0.014f);
        Awning(mesh);
        mesh.Bar(new(-0.92f, 1.36f, 0.42f), new(0.92f, 1.36f, 0.42f), 0.020f, WoodDark, 6);
        for (var i = 0; i < 6; i++)
        {
            // The frame closes at the end of each pass, so positions count from the stall and do
            // not add up. Six lanterns share five papers: the modulo gives the sixth the first
            // colour again.
            using var _ = mesh.At(-0.74f + i * 0.296f, 1.15f - 0.06f * (i % 2), 0.43f);
            PaperLantern(mesh, Papers[i % Papers.Length], i % 3 == 1 ? 1.15f : 0.95f);
        }

        // On the shelf they wait for their light.
        for (var i = 0; i < 5; i++)
        {
            // The colours start two further on than in the hanging row, so equal indices do not
            // show the same paper.
            using var _ = mesh.At(-0.62f + i * 0.31f, 0.98f, -0.36f);
            PaperLantern(mesh, Papers[(i + 2) % Papers.Length], 0.9f, hangs: false);
        }

        mesh.Block(new(0, 0.85f, -0.38f), 1.6f, 0.035f, 0.22f, WoodLight, 0.010f);
        // 0.51 is the upper side of the counter, 0.485 plus half of 0.05.
        using (mesh.At(-0.56f, 0.51f, 0.27f))
        {
            PaperLantern(mesh, Papers[0], 1.05f, hangs: false);
        }

        mesh.Block(new(0.42f, 0.525f, 0.27f), 0.26f, 0.03f, 0.18f, 0xFFF8E8, 0.006f);
        mesh.Block(new(0.44f, 0.55f, 0.26f), 0.22f, 0.02f, 0.16f, Papers[0], 0.006f);
        // Opened last on purpose: it stays open until the method returns, and only the lamp may be
        // moved by it. One lamp serves the whole stall.
        using var middle = mesh.At(0, 0.9f, 0.5f);
        mesh.Lamp(0.95f, 4.2f);
    }

    /// <summary>Paper around a light, with a ring of wood above and below.</summary>
    /// <param name="hangs">Otherwise it stands on the frame's ground.</param>
    public static void PaperLantern(MeshBuilder mesh, Hue paper, float scale = 1, bool hangs = true)
    {
        // A hanging lantern has its origin in its middle, a standing one at its foot. The lift of
        // 0.115 is a little less than the 0.12 down to the lower ring, so a standing lantern sinks
        // by 0.005 times the scale and shows no gap.
        using var _ = mesh.At(0, hangs ? 0 : 0.115f * scale, 0, scale: scale);
        // Glow belongs to the builder, not to one shape. It goes back to 0 before the wood is
        // drawn, and is 0 on return whatever the caller had set.
        mesh.Glow = 1;
        mesh.Turned(9, false, 0, new(0.055f, -0.105f, paper.Darker(0.08f)), new(0.105f, -0.055f, paper), new(0.118f, 0.01f, paper.Lighter(0.25f)), new(0.10f, 0.07f, paper), new(0.055f, 0.105f, paper.Lighter(0.1f)));
        mesh.Glow = 0;
        mesh.Turned(7, false, 0, new(0, -0.12f, WoodDark), new(0.06f, -0.12f, WoodDark), new(0.06f, -0.10f, Wood));
        mesh.Turned(7, false, 0, new(0.06f, 0.10f, WoodDark), new(0.06f, 0.12f, Wood), new(0, 0.12f, Wood));
        if (hangs)
        {
            // The wire ends 0.21 times the scale above the origin; whoever hangs a lantern needs
            // that number to meet a hook.
            mesh.Bar(new(0, 0.115f, 0), new(0, 0.21f, 0), 0.007f, WoodDark, 4);
        }
    }

    /// <summary>A table with sheets of paper, a frame of willow, and one lantern that is nearly done.</summary>
    public static void PaperTable(MeshBuilder mesh)
    {
        mesh.Block(new(0, 0.36f, 0), 1.04f, 0.05f, 0.56f, WoodLight, 0.016f);
        foreach (var (x, z) in ((float, float)[])[(-0.44f, -0.2f), (0.44f, -0.2f), (-0.44f, 0.2f), (0.44f, 0.2f)])
        {
            // The feet stand further out than the heads, 0.466 against 0.44 in x, and the heads
            // end inside the table top, which begins at 0.335.
            mesh.Bar(new(x * 1.06f, 0, z * 1.1f), new(x, 0.35f, z), 0.030f, WoodDark, 6);
        }

        for (var sheet = 0; sheet < 4; sheet++)
        {
            // Sheets 0.010 thick lie 0.011 apart, so their faces never coincide. The turns are
            // -20, -3, 14 and 31.
            using var _ = mesh.At(-0.28f + sheet * 0.015f, 0.392f + sheet * 0.011f, 0.03f, turn: sheet * 17 - 20);
            mesh.Block(0.32f, 0.010f, 0.24f, Papers[sheet % Papers.Length], 0.003f);
        }

        using (mesh.At(0.16f, 0.385f, -0.08f))
        {
            for (var rib = 0; rib < 5; rib++)
            {
                // Five ribs, a fifth of a circle apart, each bulging from 0.05 to 0.11 and back,
                // much like the outline of the finished paper.
                var (sin, cos) = MathF.SinCos(rib * MathF.Tau / 5);
                mesh.Tube(4, Shapes.Curve(5, new(cos * 0.05f, 0, sin * 0.05f), new(cos * 0.11f, 0.11f, sin * 0.11f), new(cos * 0.05f, 0.23f, sin * 0.05f)), _ => 0.007f, _ => 0xDDB389);
            }
        }

        using (mesh.At(0.38f, 0.385f, 0.08f))
        {
            // The last point lies on the axis, 0.005 below the rim, which closes the pot with a
            // slightly sunken surface.
            mesh.Turned(9, false, 0, new(0.05f, 0, 0xFFF3DC), new(0.06f, 0.08f, 0xFFF3DC), new(0.05f, 0.085f, 0xE7D9C0), new(0, 0.08f, 0xFFFBF0));
            mesh.Bar(new(0.01f, 0.06f, 0), new(0.07f, 0.20f, 0.02f), 0.008f, WoodDark, 4);
        }
    }

    /// <summary>A boat with a thin mast and its sail rolled up. Its water line, if there were water, is the frame's ground; the bow points to +z.</summary>
    public static void CloudBoat(MeshBuilder mesh, Hue paint, Hue sail)
    {
        const int steps = 13, sides = 9;
        // Both grids run from stern to bow in the first index and from rim to rim in the second.
        Vector3[,] hull = new Vector3[steps, sides], inside = new Vector3[steps, sides];
        for (var step = 0; step < steps; step++)
        {
            // Runs from -1 at the stern over 0 at step 6 to 1 at the bow. At both ends the root
            // below would be 0; the floor of 0.0006 keeps a half width of about 0.011, so the end
            // rows do not collapse into a line.
            var t = step / (steps - 1f) * 2 - 1;
            // Full behind, a long curved bow in front.
            var wide = 0.46f * MathF.Sqrt(MathF.Max(0.0006f, 1 - MathF.Pow(MathF.Abs(t), t > 0 ? 2.2f : 3.4f)));
            // The cube keeps the bow low until late: 0.05 at t = 0.5, but 0.42 at the tip. The
            // stern rises by only 0.14.
            var rise = t > 0 ? 0.42f * t * t * t : 0.14f * t * t;
            for (var side = 0; side < sides; side++)
            {
                var (sin, cos) = MathF.SinCos(MathF.PI * side / (sides - 1));
                // Side 0 is the rim at +x, side 4 the keel, side 8 the rim at -x. Max is needed
                // because the sine of MathF.PI comes out slightly below zero, and a negative base
                // with the power 0.8 gives NaN. Amidships the keel lies at 0.30 - 0.46 = -0.16,
                // below the water line.
                hull[step, side] = new Vector3(cos * wide, 0.30f - 0.46f * MathF.Pow(MathF.Max(0, sin), 0.8f) * (1 - 0.35f * t * t) + rise, t * 1.16f);
                // Stored in reverse order across the boat, which turns the winding round so that
                // this shell faces inwards. Its floor amidships is at 0.02, well above the keel.
                inside[step, sides - 1 - side] = new Vector3(cos * wide * 0.88f, 0.32f - 0.30f * sin * (1 - 0.45f * t * t) + rise, t * 1.08f);
            }
        }

        // The callback gets strips, not points: nine points make strips 0 to 7, so 0 and 7 are the
        // two at the rims.
        mesh.Grid(hull, (_, side) => side is 0 or 7 ? Cream : side is 1 or 6 ? paint.Lighter(0.1f) : paint, closed: false, smooth: false);
        mesh.Grid(inside, (_, _) => WoodLight, closed: false, smooth: false);
        foreach (var z in (ReadOnlySpan<float>)[-0.62f, -0.06f, 0.44f])
        {
            mesh.Block(new(0, 0.25f, z), 0.76f, 0.04f, 0.18f, Wood, 0.012f);
        }

        // The foot is at 0, just under the inner floor at 0.02, so its end is hidden.
        mesh.Bar(new(0, 0, 0.12f), new(0, Mast, 0.08f), 0.028f, WoodDark, 7);
        // The boom runs aft. For the sail on it, the factor 3.9 instead of 4 keeps the band number
        // at 3 when t reaches 1; a 4 would begin a fifth band there.
        mesh.Bar(new(0, 0.92f, 0.08f), new(0, 1.02f, -0.98f), 0.020f, WoodDark, 6);
        // Rolled along the boom, tied in four places.
        mesh.Tube(8, [new(0, 1.00f, 0.02f), new(0, 1.07f, -0.3f), new(0, 1.09f, -0.62f), new(0, 1.08f, -0.94f)], static t => 0.075f - 0.03f * t, t => (int)(t * 3.9f) % 2 == 0 ? sail : sail.Lighter(0.3f), smooth: false);
        foreach (var (y, z) in ((float, float)[])[(Mast - 0.05f, 1.12f), (Mast - 0.05f, -1.12f)])
        {
            // The two ropes end near the rim, which is higher at the bow than at the stern; the
            // heights follow from the rise of the hull.
            mesh.Bar(new(0, y, 0.08f), new(0, z > 0 ? 0.70f : 0.44f, z), 0.007f, Cream, 3);
        }

        // A block rather than a using declaration, so that the masthead's frame is closed before
        // the lantern's is opened. Otherwise the lantern would be placed from the masthead.
        using (mesh.At(0, Mast, 0.08f))
        {
            mesh.Ball(0.045f, 0xEDBE68, 7);
            mesh.TwoSided(new(0, -0.06f, 0), new(0, -0.26f, 0), new(0.36f, -0.18f, -0.05f), Papers[0]);
        }

        using var lantern = mesh.At(0, 0.93f, 1.10f);
        PaperLantern(mesh, Papers[1], 1.1f);
        mesh.Lamp(0.4f, 2);
    }

    /// <summary>A post in the clouds, far longer than anybody can see, with a lantern on a hook. The deck is at the frame's ground.</summary>
    public static void LanternPost(MeshBuilder mesh, Hue paper)
    {
        mesh.Turned(8, false, 0, new(0.085f, -3.4f, WoodDark.Darker(0.1f)), new(0.08f, 0, WoodDark), new(0.066f, 1.02f, WoodDark.Lighter(0.08f)), new(0.078f, 1.05f, Wood), new(0.07f, 1.10f, WoodLight), new(0, 1.12f, WoodLight));
        // A turn of rope at the height where a boat would pull.
        mesh.Turned(8, false, 0, new(0.092f, 0.30f, 0xDDB389), new(0.105f, 0.36f, 0xF3E0BE), new(0.092f, 0.42f, 0xDDB389));
        mesh.Tube(5, Shapes.Curve(5, new(0, 0.98f, 0), new(0.12f, 1.08f, 0.02f), new(0.22f, 1.00f, 0.03f)), _ => 0.013f, _ => Iron);
        // With scale 1.3 the wire reaches 0.77 + 0.273 = 1.043, enough to overlap the end of the
        // hook at 1.00.
        using var _ = mesh.At(0.22f, 0.77f, 0.03f);
        PaperLantern(mesh, paper, 1.3f);
        // PaperLantern has closed its own frame by now, so the lamp sits in the lantern's middle.
        mesh.Lamp(0.34f, 1.9f);
    }

    /// <summary>The last post: three times as tall, with an arm for a lantern that is meant to be seen.</summary>
    public static void GreatPost(MeshBuilder mesh)
    {
        mesh.Turned(8, false, 0, new(0.13f, -3.4f, WoodDark.Darker(0.1f)), new(0.12f, 0, WoodDark), new(0.075f, 2.42f, WoodDark.Lighter(0.08f)), new(0.10f, 2.45f, Wood), new(0.085f, 2.53f, WoodLight), new(0, 2.58f, WoodLight));
        mesh.Turned(8, false, 0, new(0.13f, 0.30f, 0xDDB389), new(0.15f, 0.38f, 0xF3E0BE), new(0.13f, 0.46f, 0xDDB389));
        mesh.Bar(new(0, 2.36f, 0), new(-0.62f, 2.36f, 0), 0.035f, WoodDark, 6);
        mesh.Bar(new(0, 2.02f, 0), new(-0.36f, 2.34f, 0), 0.024f, WoodDark, 6);
        // The hook ends at 2.20 and carries nothing here. GreatLantern reaches 0.29 above its
        // origin, so its cap meets the hook when it is placed at x -0.52, y 1.91.
        mesh.Bar(new(-0.52f, 2.36f, 0), new(-0.52f, 2.20f, 0), 0.012f, Iron, 4);
        foreach (var step in (ReadOnlySpan<float>)[0.7f, 0.98f, 1.26f, 1.54f, 1.82f])
        {
            // One bar goes right through the post and makes a rung on both sides. The post is at
            // most 0.12 thick from its axis, so 0.15 always sticks out.
            mesh.Bar(new(-0.15f, step, 0), new(0.15f, step, 0), 0.018f, WoodLight, 5);
        }
    }

    /// <summary>Hangs from its middle, as large as a head.</summary>
    public static void GreatLantern(MeshBuilder mesh)
    {
        Hue paper = Papers[0];
        // Neither Glow nor Lamp is touched here, unlike with the small lanterns: the paper takes
        // whatever Glow the builder has at the time.
        mesh.Turned(12, false, 0, new(0.10f, -0.24f, paper), new(0.20f, -0.17f, paper.Lighter(0.25f)), new(0.255f, -0.05f, 0xFFD0A0), new(0.265f, 0.03f, 0xFFE3B8), new(0.21f, 0.17f, paper.Lighter(0.3f)), new(0.11f, 0.25f, paper));
        mesh.Turned(8, false, 0, new(0, -0.28f, WoodDark), new(0.115f, -0.28f, WoodDark), new(0.115f, -0.235f, Wood));
        mesh.Turned(8, false, 0, new(0.12f, 0.24f, WoodDark), new(0.12f, 0.285f, Wood), new(0, 0.29f, Wood));
        foreach (var x in (ReadOnlySpan<float>)[-0.05f, 0, 0.05f])
        {
            mesh.Bar(new(x, -0.28f, 0), new(x * 1.5f, -0.42f, 0), 0.010f, paper, 4);
        }
    }

    /// <summary>Caught, washed, and hung up until somebody asks.</summary>
    public static void HatRack(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.66f, 0, 0), new(side * 0.60f, 1.16f, 0), 0.036f, WoodDark, 7);
            mesh.Bar(new(side * 0.66f, 0, 0.22f), new(side * 0.62f, 0.62f, 0), 0.024f, WoodDark, 6);
        }

        foreach (var (y, hats) in ((float, string[])[])[(1.02f, ["Beret", "Straw", "Knit"]), (0.56f, ["Drip", "Bake", "Trail"])])
        {
            mesh.Bar(new(-0.66f, y, 0), new(0.66f, y, 0), 0.024f, Wood, 6);
            for (var i = 0; i < hats.Length; i++)
            {
                // Three places at -0.42, 0 and 0.42; a fourth hat in a row would land at 0.84,
                // beyond the end of the rail.
                var x = -0.42f + i * 0.42f;
                mesh.Bar(new(x, y, 0), new(x, y + 0.02f, 0.12f), 0.016f, WoodLight, 5);
                using var _ = mesh.At(x, y - 0.05f, 0.10f, pitch: 62, scale: 0.72f);
                // The names are keys into Wardrobe and have to match it. The hat builds itself
                // into the tilted, smaller frame opened just above.
                Wardrobe.Find(hats[i]).Build(mesh);
            }
        }
    }

    /// <summary>A net that dries, with corks along its rim.</summary>
    public static void NetFrame(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.74f, 0, 0), new(side * 0.70f, 1.10f, 0), 0.034f, WoodDark, 7);
        }

        mesh.Bar(new(-0.78f, 1.06f, 0), new(0.78f, 1.06f, 0), 0.022f, Wood, 6);
        Hue twine = 0xF3E0BE;
        for (var i = 0; i <= 8; i++)
        {
            var x = -0.64f + i * 0.16f;
            // The strands hang lowest in the middle: the end is at 0.50 for i = 0 and 8, and at
            // 0.34 for i = 4.
            var end = 0.34f + 0.16f * MathF.Abs(i / 4f - 1);
            mesh.Bar(new(x, 1.05f, 0), new(x * 0.94f, end, 0.10f), 0.006f, twine, 3);
            if (i < 8)
            {
                // Two slanting threads cross between this strand and the next, 0.16 further on.
                // Nine strands have eight gaps, hence the check.
                mesh.Bar(new(x, 1.05f, 0), new(x + 0.14f, 0.52f, 0.07f), 0.006f, twine, 3);
                mesh.Bar(new(x + 0.16f, 1.05f, 0), new(x + 0.02f, 0.52f, 0.07f), 0.006f, twine, 3);
            }

            mesh.Ball(new(x * 0.94f, end, 0.10f), 0.035f, i % 2 == 0 ? 0xD9A77C : Papers[0], 6);
        }
    }

    public static void RopeCoil(MeshBuilder mesh)
    {
        for (var turn = 0; turn < 3; turn++)
        {
            // Hoops laid flat, each a little narrower than the one below. Their distance of 0.055
            // is less than twice 0.034, so they press into each other like rope.
            using var _ = mesh.At(0, 0.035f + turn * 0.055f, 0, pitch: 90);
            Ornaments.Hoop(mesh, 0.17f - turn * 0.012f, 0.034f, turn % 2 == 0 ? 0xF3E0BE : 0xDDB389);
        }

        // The loose end starts at 0.17, the size of the lowest hoop, and so seems to come out of
        // it.
        mesh.Tube(5, Shapes.Curve(6, new(0.17f, 0.03f, 0), new(0.30f, 0.02f, 0.06f), new(0.36f, 0.02f, 0.20f)), _ => 0.026f, _ => 0xF3E0BE);
    }

    public static void Crate(MeshBuilder mesh, Hue mark)
    {
        mesh.Block(new(0, 0.17f, 0), 0.36f, 0.33f, 0.34f, Wood, 0.014f);
        foreach (var y in (ReadOnlySpan<float>)[0.05f, 0.29f])
        {
            // The bands are larger than the box by 0.0125 on each side, so they stand out instead
            // of sharing its faces.
            mesh.Block(new(0, y, 0), 0.385f, 0.055f, 0.365f, WoodLight, 0.010f);
        }

        // The mark fills 0.115 to 0.225, which is free between the two bands, and its back is sunk
        // into the box.
        mesh.Block(new(0, 0.17f, 0.172f), 0.15f, 0.11f, 0.012f, mark, 0.004f);
    }

    /// <summary>It has never been wet.</summary>
    public static void Buoy(MeshBuilder mesh, Hue paint)
    {
        // The colour depends on the height of the direction alone, which gives a cream belt around
        // the middle.
        mesh.Blob(new(0, 0.17f, 0), new(0.165f, 0.18f, 0.165f), d => MathF.Abs(d.Y) < 0.3f ? Cream : paint, null, 11);
        mesh.Turned(7, false, 0, new(0.04f, 0.33f, Iron), new(0.03f, 0.40f, Iron), new(0, 0.41f, Iron));
    }

    private static void Awning(MeshBuilder mesh)
    {
        // Nine stripes need ten columns of points. The odd number gives both outer stripes the
        // same colour.
        const int stripes = 9, folds = 4;
        var cloth = new Vector3[folds + 1, stripes + 1];
        for (var row = 0; row <= folds; row++)
        {
            for (var stripe = 0; stripe <= stripes; stripe++)
            {
                var share = row / (float)folds;
                // Only the hem is scalloped: its odd points are 0.05 higher than the even ones.
                var scallop = row == 0 ? 0.05f * (stripe % 2) : 0;
                // Rows 0 and 1 share z 0.66, so the first strip hangs down as a border. From row 1
                // the cloth climbs from about 1.36 to 1.715 at z -0.56, and the sine lets it sag
                // in between.
                cloth[row, stripe] = new Vector3(-0.98f + stripe * 1.96f / stripes, 1.30f + scallop + (row == 0 ? 0 : 0.10f + 0.42f * (share - 0.25f) - 0.05f * MathF.Sin(share * MathF.PI)), 0.66f - (row == 0 ? 0 : 1.22f * (share - 0.25f) / 0.75f));
            }
        }

        Hue Stripe(int _, int stripe) => stripe % 2 == 0 ? Papers[0] : Cream;
        mesh.Grid(cloth, Stripe, closed: false, smooth: false);
        var below = new Vector3[folds + 1, stripes + 1];
        for (var row = 0; row <= folds; row++)
        {
            for (var stripe = 0; stripe <= stripes; stripe++)
            {
                // The same cloth, 0.012 lower and with its columns reversed, so that it faces down
                // and can be seen from below the awning.
                below[row, stripe] = cloth[row, stripes - stripe] - new Vector3(0, 0.012f, 0);
            }
        }

        // Strip s down here lies under strip 8 - s of the cloth. With nine stripes both have the
        // same colour anyway, but with an even number the colours would be swapped without this
        // mirroring.
        mesh.Grid(below, (row, stripe) => Stripe(row, stripes - 1 - stripe).Darker(0.12f), closed: false, smooth: false);
    }
}
