/*
 * Builds the tree with its nine doorways, and the things that stand or hang around it. Two tables
 * drive it: Trunk gives the thickness at each height, and Doors gives place, shape and paint of
 * each door. Build shapes the bark from the first and sets a doorway for every entry of the
 * second, at the place that At works out; DoorLeaf makes the matching leaf from the same Outline,
 * as a part that can swing. Jitter, Sway and Glow stay set on the builder until changed, so each
 * method resets what it has raised.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>The tree with nine doors, and what belongs to whoever lives in it. Lengths are traveler heights.</summary>
public static class GreatTree
{
    /// <summary>Where the knot-hole with the lamp is, above the ground.</summary>
    public const float Hollow = 2.08f;

    /// <summary>Upper doors open here.</summary>
    public const float Gallery = 1.52f;

    private static readonly Hue Bark = 0xA47C62, Leaves = 0x62A98E, Young = 0xA9DB74;

    /// <summary>One door: no two are alike.</summary>
    /// <param name="Turn">Where it looks: 180 is the player's side.</param>
    /// <param name="Rise">How much of its height the upper edge curves.</param>
    /// <param name="Top">The upper edge from its left (-1) to its right (1): 1 full height, 0 lowest.</param>
    public sealed record Door(float Turn, bool IsHigh, float Width, float Height, Hue Paint, Hue Window, float Rise, Func<float, float> Top);

    /// <summary>
    /// These must stand before Doors, since static fields are set from top to bottom and the table
    /// would otherwise hold nulls. Each takes x from -1 to 1 and gives 0 to 1. Round guards its
    /// root with Max, because rounding could take it just below zero; Wavy has its crests at -1, 0
    /// and 1, and its lows at -0.5 and 0.5.
    /// </summary>
    private static readonly Func<float, float> Round = static x => MathF.Sqrt(MathF.Max(0, 1 - x * x)), Pointed = static x => 1 - MathF.Abs(x), Square = static _ => 1, Slanted = static x => 0.5f + 0.5f * x,
        Wavy = static x => 0.5f + 0.5f * MathF.Cos(x * MathF.Tau), Leaf = static x => 1 - x * x;

    /// <summary>
    /// The order counts: LetterBoxes gives box number i the paint of door i. Low doors stand about
    /// 40 degrees apart, upper ones leave 180 free for the knot-hole, and the roots in Build run
    /// through the gaps between the low ones.
    /// </summary>
    public static readonly Door[] Doors =
    [
        new(180, false, 0.74f, 1.20f, 0xE9786B, 0xFFD98A, 0.37f, Round),
        new(138, false, 0.62f, 1.25f, 0x7FB9C9, 0xB6F0FF, 0.34f, Pointed),
        new(222, false, 0.82f, 1.08f, 0xFFD25E, 0xFFB765, 0.41f, Round),
        new(100, false, 0.60f, 1.14f, 0xF8BBC6, 0xFFC2E0, 0.20f, Slanted),
        new(260, false, 0.60f, 1.16f, 0x8FC7A5, 0xD3FF9E, 0.16f, Wavy),
        new(146, true, 0.60f, 1.00f, 0xB79BDB, 0xD9B8FF, 0.30f, Leaf),
        new(214, true, 0.56f, 1.04f, 0xF3A45F, 0xFFC069, 0.10f, Square),
        new(104, true, 0.54f, 1.00f, 0x5F7FB0, 0x9FC4FF, 0.27f, Round),
        new(256, true, 0.54f, 0.98f, 0xFFF3DC, 0xFFFFFF, 0.28f, Pointed),
    ];

    /// <summary>How thick the trunk is at a height.</summary>
    public static float Thick(float height)
    {
        (float Height, float Radius)[] shape = Trunk;
        // Finds the first entry that is at least as high and blends from the one before it. At
        // 2.08 that is 0.38 / 0.7 = 0.54 of the way from 1.29 to 1.22, so 1.25. Below the lowest
        // entry the first slope simply goes on, since Lerp does not clamp; above the highest its
        // radius holds.
        for (var i = 1; i < shape.Length; i++)
        {
            if (height <= shape[i].Height)
            {
                return float.Lerp(shape[i - 1].Radius, shape[i].Radius, (height - shape[i - 1].Height) / (shape[i].Height - shape[i - 1].Height));
            }
        }

        return shape[^1].Radius;
    }

    /// <summary>
    /// Heights have to rise from entry to entry, or Thick picks the wrong pair. Build also colours
    /// by row number, so another entry shifts where the darker bark begins.
    /// </summary>
    private static readonly (float Height, float Radius)[] Trunk = [(-0.05f, 1.80f), (0.10f, 1.56f), (0.45f, 1.43f), (1.0f, 1.35f), (1.7f, 1.29f), (2.4f, 1.22f), (2.9f, 1.18f), (3.4f, 1.24f), (3.8f, 0.9f)];

    /// <summary>Trunk and roots with nine doorways. The doors hang in them as parts of their own.</summary>
    public static void Build(MeshBuilder mesh)
    {
        // An even number, so that ribs and furrows still alternate where the last side meets the
        // first.
        const int sides = 22;
        var points = new Vector3[Trunk.Length, sides];
        for (var row = 0; row < Trunk.Length; row++)
        {
            for (var side = 0; side < sides; side++)
            {
                var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
                // Bark runs up in ribs.
                var radius = Trunk[row].Radius * (1 + (side % 2 == 0 ? 0.018f : -0.022f) + mesh.Random(-0.008f, 0.008f));
                points[row, side] = new Vector3(cos * radius, Trunk[row].Height, sin * radius);
            }
        }

        // Meant for bark and roots only: it is set back before the doorways, whose parts have to
        // fit each other.
        mesh.Jitter = 0.03f;
        // The lowest row and those above row 5 are mixed towards a darker brown, the rest keeps
        // the plain bark.
        mesh.Grid(points, static (row, side) => (side % 2 == 0 ? Bark : Bark.Darker(0.12f)).Mix(0x7C5B4E, row < 1 ? 0.4f : row > 5 ? 0.5f : 0), closed: true, smooth: false);
        foreach (var (turn, reach, size) in ((float, float, float)[])[(118, 1.25f, 0.27f), (159, 0.95f, 0.22f), (201, 1.05f, 0.23f), (241, 1.20f, 0.27f), (80, 1.1f, 0.26f), (280, 1.1f, 0.26f), (20, 0.8f, 0.3f), (325, 0.8f, 0.3f)])
        {
            using var _ = mesh.At(Vector3.Zero, turn: turn);
            // A root begins inside the trunk, at 1.28 where the bark is about 1.40 away, and ends
            // 0.12 below the ground, so neither end is seen. It thins to 0.28 of its size.
            mesh.Tube(7, Shapes.Curve(6, new(0, 0.62f, 1.28f), new(0.03f, 0.18f, 1.62f), new(-0.05f, 0.02f, 1.45f + reach * 0.6f), new(0.06f, -0.12f, 1.5f + reach)), t => size * (1 - 0.72f * t), static t => Bark.Darker(0.10f + 0.1f * t), smooth: false);
        }

        mesh.Jitter = 0;
        foreach (var door in Doors)
        {
            using var _ = mesh.At(At(door), turn: door.Turn);
            Doorway(mesh, door);
        }

        Hole(mesh);
    }

    /// <summary>The middle of a doorway's foot on the bark.</summary>
    public static Vector3 At(Door door, float ahead = 0)
    {
        // An upper door starts at the gallery, a low one on the ground.
        var low = door.IsHigh ? Gallery : 0;
        var (sin, cos) = MathF.SinCos(door.Turn * MathF.PI / 180);
        // The trunk narrows upwards, so its thickness is taken a little above the foot of the
        // door, and 0.985 sinks the place slightly into the bark. For the first door that is
        // Thick(0.144) = 1.544, times 0.985 = 1.52, straight towards -z. Ahead moves the point
        // outwards from there.
        return new Vector3(sin, 0, cos) * (Thick(low + door.Height * (door.IsHigh ? 0.3f : 0.12f)) * 0.985f + ahead) + new Vector3(0, low, 0);
    }

    private static void Doorway(MeshBuilder mesh, Door door)
    {
        var outline = Outline(door, 0.05f);
        Fill(mesh, outline, 0.035f, 0x54404C);
        // The outline's last point repeats its first. Without it the frame goes up, over and down,
        // and does not run across the threshold.
        var frame = Array.ConvertAll(outline[..^1], static point => new Vector3(point, 0.05f));
        mesh.Tube(5, [frame[0] with { Y = 0 }, .. frame[1..^1], frame[^1] with { Y = 0 }], static _ => 0.048f, static _ => WoodLight, smooth: false);
        mesh.Block(new(0, 0.02f, 0.10f), door.Width + 0.18f, 0.05f, 0.22f, Wood, 0.014f);
        // The trunk leans away above, so bark reaches back to it.
        for (var i = 1; i + 2 < outline.Length; i++)
        {
            // Two triangles make one strip from the frame's edge to 0.36 behind it.
            Vector3 a = new(outline[i], 0.05f), b = new(outline[i + 1], 0.05f), back = new(0, 0, -0.36f);
            mesh.TwoSided(a, b, b + back, Bark.Lighter(0.06f));
            mesh.TwoSided(a, b + back, a + back, Bark.Lighter(0.06f));
        }

        if (door.IsHigh)
        {
            Balcony(mesh);
        }
    }

    /// <summary>A ledge to step out onto.</summary>
    private static void Balcony(MeshBuilder mesh)
    {
        for (var board = 0; board < 5; board++)
        {
            // The ledge gets rounder the further out it goes, as the loss grows with the square:
            // 0.98, 0.95, 0.86, 0.71, 0.50.
            var wide = 0.98f - 0.06f * board * board * 0.5f;
            mesh.Block(new(0, -0.035f, 0.07f + board * 0.125f), wide, 0.05f, 0.115f, board % 2 == 0 ? WoodLight : Wood, 0.010f);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.34f, -0.05f, 0.50f), new(side * 0.30f, -0.48f, -0.02f), 0.035f, WoodDark, 6);
        }
    }

    /// <summary>The leaf of a door. Its hinge is the frame's origin, and it reaches to the right of whoever comes out.</summary>
    public static void DoorLeaf(MeshBuilder mesh, Door door)
    {
        // The outline is centred on x = 0; half a width to the side puts its edge on the hinge, so
        // turning the outer frame swings the door.
        using var _ = mesh.At(door.Width / 2, 0, 0);
        // The leaf is 0.012 smaller than the door's measure and the doorway 0.05 larger, which
        // leaves 0.062 of room at each side and above.
        var outline = Outline(door, -0.012f);
        Fill(mesh, outline, 0.030f, door.Paint);
        Fill(mesh, outline, 0, door.Paint.Darker(0.12f));
        // Front and back are flat sheets 0.030 apart; this closes the edge between them all the
        // way round, the bottom included, because the outline ends where it began.
        for (var i = 0; i + 1 < outline.Length; i++)
        {
            Vector3 a = new(outline[i], 0), b = new(outline[i + 1], 0), deep = new(0, 0, 0.030f);
            mesh.TwoSided(a, b, b + deep, door.Paint.Lighter(0.2f));
            mesh.TwoSided(a, b + deep, a + deep, door.Paint.Lighter(0.2f));
        }

        for (var board = 1; board < 4; board++)
        {
            // Grooves at -0.25, 0 and 0.25 of the width. The 4f matters: with whole numbers board
            // / 4 would be 0 each time.
            var x = door.Width * (board / 4f - 0.5f);
            mesh.Block(new(x, door.Height * 0.34f, 0.032f), 0.012f, door.Height * 0.62f, 0.008f, door.Paint.Darker(0.16f), 0.002f);
        }

        mesh.Ball(new(door.Width * 0.34f, door.Height * 0.40f, 0.05f), 0.030f, 0xEDBE68, 8);
        mesh.Glow = 1;
        using (mesh.At(0, door.Height * 0.70f, 0.032f))
        {
            mesh.Blob(new(door.Width * 0.20f, door.Width * 0.20f, 0.022f), _ => door.Window, null, 10, smooth: false);
        }

        mesh.Glow = 0;
        // Still within the leaf's frame, so the light moves along when the door swings.
        using var lit = mesh.At(0, door.Height * 0.7f, 0.3f);
        mesh.Lamp(0.22f, 1.1f);
    }

    /// <summary>From the lower right corner over the top to the lower left one, and back to the first.</summary>
    private static Vector2[] Outline(Door door, float grown)
    {
        // Eleven points for the upper edge, plus two lower corners and the closing point, make the
        // array's length of steps + 4.
        const int steps = 10;
        var points = new Vector2[steps + 4];
        float half = door.Width / 2 + grown, high = door.Height + grown;
        points[0] = new Vector2(half, 0);
        for (var i = 0; i <= steps; i++)
        {
            // Even steps of the angle, not of x, set points closer together towards the sides,
            // where a round top falls steepest.
            var x = MathF.Cos(i * MathF.PI / steps);
            // Top at 1 leaves the full height, 0 takes all of Rise away. The first door, not
            // grown, is 1.20 high in the middle and 1.20 - 0.37 = 0.83 at its sides.
            points[i + 1] = new Vector2(x * half, high - door.Rise * (1 - door.Top(x)));
        }

        points[^2] = new Vector2(-half, 0);
        // Repeating the first point lets callers walk from i to i + 1 without wrapping around.
        points[^1] = points[0];
        return points;
    }

    private static void Fill(MeshBuilder mesh, Vector2[] outline, float ahead, Hue hue)
    {
        // All triangles fan out from this point, so the whole edge must be in straight view of it.
        // At 0.45 of the height it stays below the lowest shoulder of any door here; a much larger
        // Rise could break that.
        var middle = new Vector3(0, outline.Max(static point => point.Y) * 0.45f, ahead);
        for (var i = 0; i + 1 < outline.Length; i++)
        {
            mesh.TwoSided(middle, new Vector3(outline[i], ahead), new Vector3(outline[i + 1], ahead), hue);
        }
    }

    /// <summary>A knot-hole, deep enough for a lamp.</summary>
    private static void Hole(MeshBuilder mesh)
    {
        // On the player's side and turned to face it, a little within the bark: 1.25 * 0.97 = 1.21
        // from the middle.
        using var _ = mesh.At(0, Hollow, -Thick(Hollow) * 0.97f, turn: 180);
        mesh.Blob(new(0, 0, 0.02f), new(0.33f, 0.38f, 0.035f), static _ => 0x5F4038, null, 16, smooth: false);
        // Seventeen points for sixteen steps, the last on the first, make a closed rim. It is 0.02
        // wider and higher than the dark patch, whose edge it covers.
        var rim = Enumerable.Range(0, 17).Select(static i => new Vector3(MathF.Cos(i * MathF.Tau / 16) * 0.35f, MathF.Sin(i * MathF.Tau / 16) * 0.40f, 0.04f)).ToArray();
        mesh.Tube(6, rim, static _ => 0.075f, static t => (int)(t * 16) % 2 == 0 ? Bark.Lighter(0.14f) : Bark, smooth: false);
    }

    /// <summary>Much wider than what carries it. The frame's ground is where the trunk ends.</summary>
    public static void Crown(MeshBuilder mesh)
    {
        mesh.Sway = 0.1f;
        foreach (var (x, y, z, size) in ((float, float, float, float)[])[
            (0, 0.95f, 0.75f, 1.72f), (1.95f, 0.75f, 0.75f, 1.55f), (-1.95f, 0.80f, 0.80f, 1.55f), (3.45f, 0.45f, 0.65f, 1.22f), (-3.45f, 0.50f, 0.70f, 1.24f), (4.25f, 0.10f, 0.45f, 0.80f), (-4.25f, 0.12f, 0.5f, 0.80f),
            (1.0f, 1.55f, 0.95f, 1.30f), (-1.05f, 1.50f, 1.0f, 1.30f), (2.7f, 0.12f, -0.12f, 0.92f), (-2.75f, 0.15f, -0.10f, 0.92f), (1.2f, 0.42f, -0.42f, 1.02f), (-1.2f, 0.45f, -0.40f, 1.02f), (0.0f, 0.50f, -0.62f, 0.98f)])
        {
            // Young leaves on top: the evening sun would turn a blue green grey.
            Plants.LeafBall(mesh, new(x, y, z), size, Leaves.Mix(Young, Math.Clamp(0.16f + y * 0.46f, 0, 0.85f)), 12);
        }

        mesh.Sway = 0;
    }

    /// <summary>Acorns that ring, on strings of different length. They hang from the frame's origin.</summary>
    public static void AcornBells(MeshBuilder mesh)
    {
        for (var bell = 0; bell < 4; bell++)
        {
            // The product is taken before the remainder, so bells 0 to 3 give 0, 3, 2, 1 and hang
            // at -0.42, -0.81, -0.68 and -0.55: uneven, yet the same each time.
            var (x, low) = ((bell - 1.5f) * 0.17f, -0.42f - bell * 7 % 4 * 0.13f);
            mesh.Bar(new(x, 0.25f, 0), new(x, low, 0), 0.008f, Cream, 3);
            // The cap rises 0.085 from here, and the string ends 0.07 above, inside it.
            using var _ = mesh.At(x, low - 0.07f, 0);
            mesh.Turned(9, true, 0, new(0, -0.13f, 0xEDBE68), new(0.055f, -0.07f, 0xEDBE68), new(0.068f, 0.015f, 0xF6D590));
            mesh.Turned(9, false, 0, new(0.082f, 0.0f, WoodDark), new(0.075f, 0.05f, Wood), new(0, 0.085f, Wood));
        }
    }

    /// <summary>Nine small boxes for nine doors.</summary>
    public static void LetterBoxes(MeshBuilder mesh)
    {
        mesh.Bar(new(0, -0.05f, 0), new(0, 1.10f, 0), 0.05f, WoodDark, 8);
        for (var box = 0; box < Doors.Length; box++)
        {
            // Three columns, filled from the lowest row up; box / 3 is a whole number. Box 5 hangs
            // at x = 0.21, y = 0.69. A tenth door would put its box at 1.07, into the little roof.
            using var _ = mesh.At((box % 3 - 1) * 0.21f, 0.50f + box / 3 * 0.19f, 0.075f);
            mesh.Block(0.185f, 0.16f, 0.13f, Doors[box].Paint, 0.018f);
            mesh.Block(new(0, 0.025f, 0.066f), 0.10f, 0.016f, 0.006f, WoodDark, 0.002f);
            // Two boxes, picked by number, have something white sticking out.
            if (box is 1 or 5)
            {
                mesh.Block(new(0.01f, 0.05f, 0.085f), 0.09f, 0.055f, 0.012f, 0xFFFFFF, 0.002f);
            }
        }

        mesh.Block(new(0, 1.08f, 0.06f), 0.74f, 0.04f, 0.30f, Leaves, 0.012f);
    }

    /// <summary>Hollow, and better for it.</summary>
    public static void DrumLog(MeshBuilder mesh)
    {
        // The roll lays the turned shape along x. At 0.21 above the ground and 0.215 thick, the
        // log just rests on it.
        using (mesh.At(0, 0.21f, 0, roll: 90))
        {
            mesh.Turned(11, false, 0.03f, new(0.14f, -0.44f, 0x5F4038), new(0.20f, -0.46f, WoodLight), new(0.215f, -0.40f, Bark), new(0.205f, 0.40f, Bark.Darker(0.06f)), new(0.195f, 0.46f, WoodLight), new(0.14f, 0.44f, 0x5F4038), new(0, 0.40f, 0x5F4038));
        }

        for (var slot = -1; slot <= 1; slot++)
        {
            // The outer slots are shorter than the middle one, 0.13 to 0.16. They are dark slabs
            // that end just above the bark, not holes.
            mesh.Block(new(slot * 0.20f, 0.415f, 0), 0.10f, 0.03f, 0.16f - MathF.Abs(slot) * 0.03f, 0x5F4038, 0.008f);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.10f - 0.05f, 0.44f, -0.02f), new(side * 0.10f + 0.16f, 0.455f, 0.10f), 0.014f, Cream, 5);
        }
    }

    /// <summary>A slice of an even older tree.</summary>
    public static void Stage(MeshBuilder mesh) => mesh.Turned(18, false, 0.02f, new(0.92f, -0.04f, Bark.Darker(0.15f)), new(0.88f, 0.15f, Bark), new(0.86f, 0.17f, WoodLight), new(0.62f, 0.172f, Wood.Lighter(0.1f)), new(0.60f, 0.173f, WoodLight), new(0.34f, 0.174f, Wood.Lighter(0.1f)), new(0.32f, 0.175f, WoodLight), new(0, 0.176f, WoodLight));

    /// <summary>Softer than it looks, and it looks soft. Long along z, the pillow at -z.</summary>
    public static void LeafBed(MeshBuilder mesh)
    {
        mesh.Turned(12, false, 0.06f, new(0.60f, -0.02f, Bark), new(0.62f, 0.13f, WoodLight), new(0.54f, 0.15f, Wood), new(0.50f, 0.10f, 0xC7DE83));
        // The product of two sines stays between -1 and 1, so the mix does between 0 and 1 and
        // makes soft patches. Random pushes the surface in or out by up to a twentieth.
        mesh.Blob(new(0, 0.10f, 0), new(0.52f, 0.11f, 0.52f), static d => ((Hue)0xC7DE83).Mix(0xF0C068, 0.5f + 0.5f * MathF.Sin(d.X * 9) * MathF.Sin(d.Z * 8)), d => d * (1 + mesh.Random(-0.05f, 0.05f)), 12, smooth: false);
        mesh.Blob(new(0, 0.22f, -0.33f), new(0.21f, 0.06f, 0.11f), static _ => 0xF8BBC6, null, 10);
    }

    /// <summary>A mushroom to walk up to, as high as a gallery.</summary>
    public static void TallMushroom(MeshBuilder mesh, float height, Hue cap)
    {
        // Only the stem grows with the height; the cap keeps its size. The height has to be more
        // than about 0.43, or 0.7 of it would lie above height - 0.13 and the stem would fold
        // back.
        mesh.Turned(10, true, 0, new(0.21f, -0.05f, 0xF3E7D2), new(0.14f, 0.2f, Cream), new(0.12f, height * 0.7f, Cream), new(0.15f, height - 0.13f, Cream.Darker(0.05f)));
        mesh.Turned(16, true, 0, new(0.12f, height - 0.13f, Cream.Darker(0.18f)), new(0.50f, height - 0.17f, cap.Darker(0.2f)), new(0.51f, height - 0.09f, cap), new(0.40f, height - 0.01f, cap.Lighter(0.1f)), new(0, height + 0.005f, cap.Lighter(0.18f)));
        mesh.Glow = 0.75f;
        for (var spot = 0; spot < 7; spot++)
        {
            var (sin, cos) = MathF.SinCos(spot * 0.9f);
            // The middle of each spot lies on the slope of the cap, which is about 0.05 below the
            // top at this radius, so half of it stands out.
            mesh.Blob(new(cos * 0.455f, height - 0.055f, sin * 0.455f), new(0.045f, 0.03f, 0.045f), static _ => 0xF6E6FF, null, 6);
        }

        mesh.Glow = 0;
    }
}
