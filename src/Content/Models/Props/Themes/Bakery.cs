/*
 * Builds the props of a bakery, from wheat in the field to loaves on a table, by adding primitives
 * to the caller's MeshBuilder. Larger props are made of smaller ones: BunRack and LongTable call
 * Loaf, HandCart calls Sheaf, and Sheaf and WheatRow share Ear. Places are set by nested frames
 * from mesh.At, which end when disposed. Glow, Sway and Jitter hold for what is built after them,
 * so they are set just before the geometry they are meant for and returned to 0 afterwards. Some
 * shapes draw numbers from mesh.Random, so adding or reordering draws can change what follows.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>From the field to the loaf.</summary>
public static class Bakery
{
    private static readonly Hue Brick = 0xD9695F, Crust = 0xE2A765;

    /// <summary>A round oven with a crooked chimney; its door always glows.</summary>
    public static void Oven(MeshBuilder mesh)
    {
        mesh.Turned(14, false, 0.02f, new(0.66f, 0, 0xB59AA6), new(0.66f, 0.24f, 0xCDC3C9), new(0.60f, 0.26f, 0xDDD3D0), new(0.57f, 0.28f, Brick));
        // Only the dome is uneven. It starts at 0.27, just below the top of the base at 0.28, so
        // no gap shows between them.
        mesh.Jitter = 0.04f;
        mesh.Turned(14, false, 0.015f, new(0.58f, 0.27f, Brick.Darker(0.1f)), new(0.60f, 0.52f, Brick), new(0.50f, 0.80f, Brick.Lighter(0.06f)), new(0.28f, 0.98f, Brick.Lighter(0.1f)), new(0, 1.03f, Brick.Lighter(0.12f)));
        mesh.Jitter = 0;
        // The chimney starts inside the dome, which hides its lower end. It narrows from 0.115 to
        // 0.095 and turns cream near the top.
        mesh.Tube(8, Shapes.Curve(8, new(0.12f, 0.85f, -0.20f), new(0.17f, 1.25f, -0.24f), new(0.10f, 1.50f, -0.22f), new(0.19f, 1.78f, -0.22f)), t => 0.115f - 0.02f * t, t => t > 0.86f ? Cream : Brick.Darker(0.08f), smooth: false);
        using var door = mesh.At(0, 0.50f, 0.555f, pitch: -6);
        // Whatever lies below -0.7 is lifted to it, which cuts the round shape to a flat sill
        // about 0.16 below its middle (0.7 * 0.235).
        mesh.Blob(new(0.235f, 0.235f, 0.07f), _ => 0xCDC3C9, d => d with { Y = MathF.Max(d.Y, -0.7f) }, 16, smooth: false);
        mesh.Glow = 1.7f;
        // Nested in the frame of the door, so the fire tilts with it. It reaches 0.085 forward and
        // the stone 0.07, so it is not buried.
        using var fire = mesh.At(0, -0.01f, 0.035f);
        mesh.Blob(new(0.165f, 0.165f, 0.05f), d => d.Y < 0 ? 0xFFC15A : 0xFF9152, d => d with { Y = MathF.Max(d.Y, -0.7f) }, 14);
        mesh.Glow = 0;
        mesh.Lamp(0.8f, 2.4f);
    }

    /// <summary>A row of ripe wheat, long along x.</summary>
    public static void Wheat(MeshBuilder mesh, int stalks)
    {
        mesh.Sway = 0.7f;
        for (var stalk = 0; stalk < stalks; stalk++)
        {
            // Centers the row on the frame: four stalks stand at -0.165, -0.055, 0.055 and 0.165
            // before the random shift. The 2f matters, since whole-number division would move even
            // counts off center.
            var foot = new Vector3((stalk - (stalks - 1) / 2f) * 0.11f + mesh.Random(-0.02f, 0.02f), 0, mesh.Random(-0.05f, 0.05f));
            var tip = foot + new Vector3(mesh.Random(-0.05f, 0.05f), mesh.Random(0.46f, 0.60f), mesh.Random(-0.03f, 0.03f));
            mesh.Bar(foot, tip, 0.010f, 0xE2C069, 4);
            // The frame is turned but not tilted, so ears stand upright on leaning stalks. They
            // start 0.05 below the tip and cover the stalk's end.
            using var ear = mesh.At(tip, turn: mesh.Random(0, 90));
            mesh.Turned(5, false, 0.1f, new(0, -0.05f, 0xE9BE5A), new(0.036f, 0.01f, 0xF5CB74), new(0.030f, 0.09f, 0xF8D98F), new(0, 0.17f, 0xFFE9B0));
        }

        mesh.Sway = 0;
    }

    public static void Loaf(MeshBuilder mesh, float size = 1)
    {
        // The lift grows with the size as well: the flat underside is 0.042 below the middle at
        // size 1, so the loaf rests just above the floor at any size.
        using var _ = mesh.At(0, 0.045f * size, 0, scale: size);
        // Pale cuts appear only near the top, in bands across x, for example around 0.17 and 0.52
        // to either side. Elsewhere the crust gets lighter with height; below the middle the
        // amount is held at 0.
        mesh.Blob(new(0.115f, 0.060f, 0.070f), d => d.Y > 0.55f && MathF.Abs(MathF.Sin(d.X * 9)) > 0.75f ? 0xFBE3B4 : Crust.Lighter(d.Y > 0 ? 0.15f * d.Y : 0), d => d with { Y = MathF.Max(d.Y, -0.7f) }, 18);
    }

    /// <summary>Shelves on wheels with fresh buns.</summary>
    public static void BunRack(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.42f, 0.06f, -0.16f), new(side * 0.42f, 1.12f, -0.16f), 0.026f, Wood);
            mesh.Bar(new(side * 0.42f, 0.06f, 0.16f), new(side * 0.42f, 1.12f, 0.16f), 0.026f, Wood);
        }

        for (var shelf = 0; shelf < 3; shelf++)
        {
            using var _ = mesh.At(0, 0.26f + shelf * 0.34f, 0, pitch: 7);
            mesh.Block(0.88f, 0.035f, 0.38f, WoodLight, 0.010f);
            for (var bun = 0; bun < 3; bun++)
            {
                // Opened inside the frame of the shelf, so the buns lean with it.
                using var at = mesh.At(-0.27f + bun * 0.27f, 0.015f, 0.01f, turn: mesh.Random(-12, 12));
                Loaf(mesh);
            }
        }
    }

    public static void FlourSack(MeshBuilder mesh)
    {
        // After the tied neck at 0.385 the cloth flares to 0.11 and dips back to 0.42 in the
        // middle, which gives the gathered top.
        mesh.Turned(10, true, 0.05f, new(0, 0, 0xE9DAC2), new(0.17f, 0.01f, 0xE9DAC2), new(0.20f, 0.14f, 0xF3E7D2), new(0.17f, 0.30f, 0xF7EEDF), new(0.075f, 0.36f, 0xF3E7D2), new(0.055f, 0.385f, 0xE9786B), new(0.11f, 0.45f, 0xFBF3E6), new(0, 0.42f, 0xE9DAC2));
    }

    /// <summary>A dense row of ripe wheat along a line on the ground: stalks as one golden wall, ears above it. The line lies at the height of the frame.</summary>
    public static void WheatRow(MeshBuilder mesh, params ReadOnlySpan<Vector3> line)
    {
        Hue gold = 0xF5CB74, stubble = 0xD9A95C;
        // Five rows go across the line: foot, flank, crest, flank, foot. The columns follow its
        // points.
        var wall = new Vector3[5, line.Length];
        for (var i = 0; i < line.Length; i++)
        {
            // The first and last points get 0.3 of the width and height, so the wall tapers off:
            // the crest at point 0 is 0.108 high instead of 0.36.
            var end = i == 0 || i == line.Length - 1 ? 0.3f : 1;
            var top = 0.36f + 0.03f * MathF.Sin(i * 2.1f);
            (float Aside, float Height)[] rows = [(-0.13f, -0.03f), (-0.15f, top * 0.55f), (0, top), (0.15f, top * 0.55f), (0.13f, -0.03f)];
            for (var row = 0; row < rows.Length; row++)
            {
                // The width is laid along z and does not turn with the line, so the wall is thick
                // only where the line runs mostly along x. The feet go below the line to meet
                // uneven ground.
                wall[row, i] = line[i] + new Vector3(0, rows[row].Height * end, rows[row].Aside * end);
            }
        }

        // Ripe wheat keeps some of the day.
        mesh.Glow = 0.16f;
        mesh.Sway = 0.25f;
        // Every second column is a little darker, which reads as stalks.
        mesh.Grid(wall, (row, i) => (row is 0 or 4 ? stubble : row == 2 ? gold.Lighter(0.25f) : gold).Darker(i % 2 * 0.07f), closed: false, smooth: false);
        // Ears are built in the frame of the row: the wind moves each with the stalks below it.
        for (var i = 1; i < line.Length - 1; i++)
        {
            // The end points are left out, as the wall there is far lower than the 0.32 at which
            // ears begin. A line of two points or fewer gets no ears.
            var foot = line[i] + new Vector3(mesh.Random(-0.03f, 0.03f), 0.32f, mesh.Random(-0.09f, 0.09f));
            Ear(mesh, foot, foot + new Vector3(mesh.Random(-0.06f, 0.06f), 0.27f, mesh.Random(-0.06f, 0.06f)), gold);
        }

        (mesh.Sway, mesh.Glow) = (0, 0);
    }

    /// <summary>
    /// A spindle: 0.008 thick at both ends and 0.058 at the two points between, lighter towards the
    /// tip. Foot and tip are in the frame that is open at the call.
    /// </summary>
    private static void Ear(MeshBuilder mesh, Vector3 foot, Vector3 tip, Hue gold) =>
        mesh.Tube(4, [foot, Vector3.Lerp(foot, tip, 0.35f), Vector3.Lerp(foot, tip, 0.65f), tip], static t => t is 0 or 1 ? 0.008f : 0.058f, t => gold.Lighter(0.1f + t * 0.55f), smooth: false);

    /// <summary>A long table for six, with what came out of the oven this morning. Long along x.</summary>
    public static void LongTable(MeshBuilder mesh)
    {
        for (var board = 0; board < 3; board++)
        {
            // The outer boards are turned by one degree in opposite directions, so the table looks
            // made by hand. The top is at 0.485.
            using var _ = mesh.At(0, 0.46f, -0.17f + board * 0.17f, turn: board - 1);
            mesh.Block(1.90f, 0.05f, 0.16f, board == 1 ? WoodLight : WoodLight.Darker(0.05f), 0.016f);
        }

        using (mesh.At(0, 0.488f, 0))
        {
            mesh.Block(1.10f, 0.012f, 0.535f, Cream, 0.004f);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                // The stripes rise 0.004 above the cloth, so the two surfaces do not flicker
                // through each other.
                mesh.Block(new(side * 0.46f, 0.003f, 0), 0.07f, 0.014f, 0.54f, Brick, 0.003f);
            }
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The two bars of a side lean against each other in z and cross like an X. They end at
            // 0.44, inside the boards, whose underside is at 0.435.
            mesh.Bar(new(side * 0.76f, 0, -0.20f), new(side * 0.70f, 0.44f, 0.12f), 0.036f, Wood);
            mesh.Bar(new(side * 0.76f, 0, 0.20f), new(side * 0.70f, 0.44f, -0.12f), 0.036f, Wood);
        }

        foreach (var (x, z, turn, size) in ((float, float, float, float)[])[(-0.16f, 0.02f, 20, 1.7f), (0.20f, -0.05f, -30, 1.35f), (0.72f, 0.08f, 60, 1.1f)])
        {
            using var _ = mesh.At(x, 0.495f, z, turn);
            Loaf(mesh, size);
        }

        // The jug stands beyond the cloth, which ends at x -0.55, so it is set at the height of
        // the bare boards.
        using (mesh.At(-0.62f, 0.485f, -0.06f))
        {
            mesh.Turned(10, false, 0, new(0.055f, 0, 0x8FC7CB), new(0.075f, 0.08f, 0x8FC7CB), new(0.045f, 0.15f, 0xA9DCDC), new(0.055f, 0.18f, 0xC5E8E6), new(0, 0.16f, Cream));
        }

        foreach (var (x, z) in ((float, float)[])[(-0.42f, 0.15f), (0.42f, 0.15f), (-0.40f, -0.16f), (0.44f, -0.17f)])
        {
            using var _ = mesh.At(x, 0.495f, z);
            mesh.Turned(9, false, 0, new(0.05f, 0, Cream), new(0.08f, 0.012f, 0xFFFFFF), new(0, 0.010f, Cream));
        }
    }

    /// <summary>A low bench without a back, long along x. Its seat is 0.27 high.</summary>
    public static void Form(MeshBuilder mesh, float length)
    {
        mesh.Block(new(0, 0.245f, 0), length, 0.05f, 0.20f, Wood, 0.016f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Legs stand 0.16 in from the ends, at -0.79 and 0.79 for a length of 1.9. The length
            // must be well above 0.32, where both would meet in the middle.
            mesh.Block(new(side * (length / 2 - 0.16f), 0.11f, 0), 0.07f, 0.23f, 0.17f, WoodDark, 0.014f);
        }
    }

    /// <summary>Dough rests in it, under a cloth.</summary>
    public static void KneadingTrough(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.36f, 0, 0.18f), new(side * 0.30f, 0.42f, -0.12f), 0.032f, WoodDark);
            mesh.Bar(new(side * 0.36f, 0, -0.18f), new(side * 0.30f, 0.42f, 0.12f), 0.032f, WoodDark);
        }

        mesh.Block(new(0, 0.44f, 0), 0.96f, 0.22f, 0.44f, WoodLight, 0.04f);
        // The trough is a solid block with its top at 0.55, so only the upper part of the dough
        // shows, up to 0.71. Its half widths, 0.40 and 0.17, must stay below the block's 0.48 and
        // 0.22, or it would come out at the sides.
        mesh.Blob(new(0, 0.56f, 0), new(0.40f, 0.15f, 0.17f), static d => ((Hue)0xFBEFD8).Lighter(d.Y > 0 ? 0.2f * d.Y : 0), null, 16);
    }

    /// <summary>A heap to fall into. Whoever sleeps in it lies 0.22 high.</summary>
    public static void StrawHeap(MeshBuilder mesh)
    {
        Hue straw = 0xF0CB7C;
        mesh.Jitter = 0.06f;
        // The underside is cut flat first, then everything within the inner circle is lowered by
        // 0.22 to make the hollow. At the crown that leaves 0.78 * 0.34, about 0.27, before the
        // random factor. A new hollow has to be matched by the height of the pillow below.
        mesh.Blob(new(0.78f, 0.34f, 0.56f), d => d.Y > 0.4f ? straw.Lighter(0.15f) : straw.Darker(0.10f * (0.4f - d.Y)), d => (d with { Y = MathF.Max(d.Y, -0.1f) - (d.X * d.X + d.Z * d.Z < 0.35f ? 0.22f : 0) }) * (1 + mesh.Random(-0.06f, 0.06f)), 13, smooth: false);
        mesh.Jitter = 0;
        for (var i = 0; i < 54; i++)
        {
            // A step of 2.4 radians is about 137.5 degrees, close to the golden angle, so the
            // straws spread around the heap without forming spokes.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Three rings by turns: reach 1, 0.84 and 0.68, with feet at 0.03, 0.15 and 0.27, so
            // the inner ones start higher on the slope.
            var reach = 1 - 0.16f * (i % 3);
            var foot = new Vector3(cos * 0.74f * reach, 0.03f + 0.12f * (i % 3), sin * 0.53f * reach);
            var tip = foot + new Vector3(cos * 0.17f + mesh.Random(-0.08f, 0.08f), mesh.Random(0.02f, 0.16f), sin * 0.17f + mesh.Random(-0.08f, 0.08f));
            // The offset stands at a right angle to the way out from the middle, which makes a
            // blade 0.052 wide at the foot and pointed at the tip.
            mesh.TwoSided(foot - new Vector3(sin, 0, -cos) * 0.026f, tip, foot + new Vector3(sin, 0, -cos) * 0.026f, (i % 3) switch { 0 => 0xFFEBB4, 1 => 0xF8D98F, _ => 0xDDB368 });
        }

        using var pillow = mesh.At(-0.46f, 0.27f, 0.02f, turn: 12, roll: -14);
        // The root pushes x and z outwards, 0.25 to 0.5 for example, and turns the round outline
        // into a pillow's corners. It is taken of the absolute value and the sign put back, as the
        // root of a negative number is NaN.
        mesh.Blob(new(0.17f, 0.07f, 0.24f), static _ => 0xF3A08F, static d => new Vector3(MathF.CopySign(MathF.Sqrt(MathF.Abs(d.X)), d.X), d.Y, MathF.CopySign(MathF.Sqrt(MathF.Abs(d.Z)), d.Z)) * 0.9f, 12);
    }

    /// <summary>Two wheels, two handles, one load.</summary>
    public static void HandCart(MeshBuilder mesh)
    {
        mesh.Block(new(0, 0.36f, 0), 0.62f, 0.06f, 0.92f, WoodLight, 0.016f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Block(new(side * 0.31f, 0.46f, 0), 0.04f, 0.17f, 0.92f, Brick, 0.014f);
            // The roll is mirrored with the side, so the hubs face opposite ways. With a radius of
            // 0.255 around a middle at 0.25 the wheels just touch the ground.
            using (mesh.At(side * 0.385f, 0.25f, 0.04f, roll: -side * 90))
            {
                mesh.Turned(13, false, 0, new(0.25f, -0.03f, WoodDark), new(0.255f, 0.025f, WoodDark), new(0.20f, 0.03f, WoodLight), new(0.07f, 0.02f, WoodLight), new(0.06f, 0.05f, Brick), new(0, 0.055f, Brick));
            }

            mesh.Bar(new(side * 0.22f, 0.37f, 0.44f), new(side * 0.18f, 0.44f, 1.00f), 0.024f, Wood);
        }

        mesh.Bar(new(-0.20f, 0.44f, 0.98f), new(0.20f, 0.44f, 0.98f), 0.024f, Wood);
        for (var sheaf = 0; sheaf < 5; sheaf++)
        {
            // Sheaves lie almost flat, by turns at x -0.17 and 0.13, and move 0.15 along the cart
            // each time.
            using var _ = mesh.At(-0.17f + sheaf % 2 * 0.30f, 0.46f, -0.30f + sheaf * 0.15f, turn: sheaf * 31 - 40, pitch: 78);
            Sheaf(mesh);
        }
    }

    /// <summary>A bound bunch of wheat that stands by itself.</summary>
    public static void Sheaf(MeshBuilder mesh)
    {
        // The two brick points at the narrow waist are the band that ties the bunch.
        mesh.Turned(9, false, 0.10f, new(0.15f, 0, 0xDDB368), new(0.065f, 0.22f, 0xE9BE5A), new(0.078f, 0.24f, Brick), new(0.070f, 0.29f, Brick), new(0.13f, 0.42f, 0xF5CB74), new(0, 0.46f, 0xE9BE5A));
        for (var ear = 0; ear < 9; ear++)
        {
            var (sin, cos) = MathF.SinCos(ear * MathF.Tau / 8);
            // Eight ears stand in a ring, 45 degrees apart. The ninth would share the angle of the
            // first, but a reach of 0 puts it upright in the middle.
            var reach = ear == 8 ? 0 : 1f;
            Ear(mesh, new Vector3(cos * 0.09f * reach, 0.38f, sin * 0.09f * reach), new Vector3(cos * 0.19f * reach, 0.64f + 0.03f * (ear % 2), sin * 0.19f * reach), 0xF5CB74);
        }
    }

    /// <summary>Crumbs are sold from it, by weight.</summary>
    public static void CrumbTray(MeshBuilder mesh)
    {
        mesh.Turned(9, false, 0, new(0.16f, 0, WoodDark), new(0.13f, 0.05f, Wood), new(0.06f, 0.08f, Wood), new(0.05f, 0.30f, Wood));
        mesh.Block(new(0, 0.33f, 0), 0.78f, 0.07f, 0.42f, Brick, 0.02f);
        mesh.Block(new(0, 0.365f, 0), 0.70f, 0.012f, 0.35f, Cream, 0.003f);
        for (var i = 0; i < 13; i++)
        {
            // The sine scatters the crumbs across the tray in the same way at each build and
            // within 0.11 of the middle, well inside the cream sheet. They end at x 0.164 and
            // leave the right side free.
            using var _ = mesh.At(-0.28f + i * 0.037f, 0.385f, 0.11f * MathF.Sin(i * 2.3f), turn: i * 40);
            mesh.Block(0.036f, 0.026f, 0.034f, i % 3 == 0 ? 0xF0CF8C : Crust, 0.001f);
        }
    }

    /// <summary>Leans against whatever is behind it.</summary>
    public static void Paddle(MeshBuilder mesh)
    {
        // The foot is set forward to make room for the lean: at 13 degrees the middle of the
        // blade, 1.26 along the pole, is shifted by about 0.28.
        using var _ = mesh.At(0, 0, 0.22f, pitch: -13);
        mesh.Bar(new(0, 0, 0), new(0, 1.10f, 0), 0.024f, WoodLight);
        mesh.Block(new(0, 1.26f, 0), 0.26f, 0.36f, 0.03f, WoodLight.Lighter(0.15f), 0.012f);
    }
}
