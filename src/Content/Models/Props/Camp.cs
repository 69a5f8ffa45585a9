/*
 * Draws tents, a fire with its kettle, signs and a bell into the caller's MeshBuilder. Cloth is
 * made from grids and thin triangles, wood from bars, and stones from blobs with random dents.
 * Glow, Sway and Jitter belong to the builder and last until changed, so the methods step them
 * from part to part and leave those they set at 0. Parts that need a life of their own are
 * separate calls: Flames goes with CampFire, and SmallBell hangs at BellHook on the BellPost.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>What a resting place needs. Every prop stands on the frame's ground and faces +z.</summary>
public static class Camp
{
    /// <summary>A ridge tent with sagging canvas, striped, open in front, glowing from within at night.</summary>
    public static void RidgeTent(MeshBuilder mesh, Hue canvas)
    {
        // Width is measured from the ridge to one side, so the tent is 1.84 across; depth is the
        // whole length, from -0.95 to 0.95.
        const float width = 0.92f, height = 1.28f, depth = 1.9f;
        // The points between foot and ridge lie below the straight line, 0.34 of the height
        // instead of 0.40 and 0.70 instead of 0.73. That is the sag of the canvas.
        Vector2[] section = [new(-width, 0), new(-width * 0.60f, height * 0.34f), new(-width * 0.27f, height * 0.70f), new(0, height), new(width * 0.27f, height * 0.70f), new(width * 0.60f, height * 0.34f), new(width, 0)];
        const int stripes = 9;
        mesh.Glow = 0.38f;
        for (var stripe = 0; stripe < stripes; stripe++)
        {
            // Each stripe is 1.9 / 9, about 0.21 deep, and begins exactly where the last one
            // ended. An odd count gives both ends the colour of the canvas.
            float front = depth / 2 - stripe * depth / stripes, back = front - depth / stripes;
            Sheet(section, front, back, stripe % 2 == 0 ? canvas : Cream);
        }

        // Two flaps, folded aside, and the warm dark between them.
        Hue inside = canvas.Darker(0.45f).Mix(0xFFB45E, 0.25f);
        mesh.Glow = 0.9f;
        // Set back by 0.16 so that the opening has depth. The second triangle is the same in
        // reverse order, because each one shows only a single side; the middle hue warms the tip.
        mesh.Triangle(new(-width * 0.9f, 0, depth / 2 - 0.16f), new(0, height * 0.93f, depth / 2 - 0.16f), new(width * 0.9f, 0, depth / 2 - 0.16f), inside, inside.Mix(0xFFC97A, 0.5f), inside);
        mesh.Triangle(new(width * 0.9f, 0, depth / 2 - 0.16f), new(0, height * 0.93f, depth / 2 - 0.16f), new(-width * 0.9f, 0, depth / 2 - 0.16f), inside, inside.Mix(0xFFC97A, 0.5f), inside);
        mesh.Glow = 0.3f;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Vector3 top = new(0, height, depth / 2 + 0.005f), foot = new(side * width, 0, depth / 2 + 0.005f), middle = new(side * width * 0.36f, 0.30f, depth / 2 + 0.09f), hem = new(side * width * 0.52f, 0, depth / 2 + 0.04f);
            // Each flap is two triangles from the ridge: one lies against the edge, the other
            // folds forward to z = 0.09 before the front.
            mesh.TwoSided(top, foot, hem, canvas.Lighter(0.12f));
            mesh.TwoSided(top, hem, middle, canvas.Lighter(0.28f));
        }

        mesh.Glow = 0;
        // Drawn after Glow is back at 0, so the back wall stays dark, again once for each side.
        mesh.Triangle(new(-width, 0, -depth / 2), new(0, height, -depth / 2), new(width, 0, -depth / 2), canvas.Darker(0.1f));
        mesh.Triangle(new(width, 0, -depth / 2), new(0, height, -depth / 2), new(-width, 0, -depth / 2), canvas.Darker(0.1f));
        mesh.Bar(new(0, height - 0.02f, -depth / 2 - 0.12f), new(0, height - 0.02f, depth / 2 + 0.14f), 0.032f, WoodDark);
        foreach (var end in (ReadOnlySpan<int>)[-1, 1])
        {
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                mesh.Bar(new(0, height, end * (depth / 2 + 0.10f)), new(side * (width + 0.32f), 0, end * (depth / 2 + 0.30f)), 0.010f, Cream, 4);
                // The pegs start 0.10 above the ground and end 0.04 below it, close to where the
                // ropes come down.
                mesh.Bar(new(side * (width + 0.32f), 0.10f, end * (depth / 2 + 0.28f)), new(side * (width + 0.34f), -0.04f, end * (depth / 2 + 0.33f)), 0.026f, WoodDark, 5);
            }
        }

        // Stretches the section between two depths as a grid of two columns.
        void Sheet(Vector2[] curve, float front, float back, Hue hue)
        {
            var points = new Vector3[curve.Length, 2];
            for (var i = 0; i < curve.Length; i++)
            {
                (points[i, 0], points[i, 1]) = (new(curve[i], front), new(curve[i], back));
            }

            // Index 3 is the ridge among the seven points, and it catches the light. A change to
            // the section has to move this number too.
            mesh.Grid(points, (row, _) => hue.Lighter(row == 3 ? 0.2f : 0), closed: false, smooth: true);
        }
    }

    /// <summary>A round tent with a pointed roof, scalloped edge, door and flag.</summary>
    public static void RoundTent(MeshBuilder mesh, Hue canvas, Hue flag)
    {
        // Must stay a multiple of 12: the scallops repeat every 2 sides, the wall stripes every 4
        // and the roof stripes every 6, and any other count would break a pattern where the circle
        // closes.
        const int sides = 24;
        mesh.Glow = 0.35f;
        var wall = new Vector3[2, sides];
        var roof = new Vector3[5, sides];
        for (var side = 0; side < sides; side++)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
            (wall[0, side], wall[1, side]) = (new(cos * 0.88f, 0, sin * 0.88f), new(cos * 0.86f, 0.72f, sin * 0.86f));
            // Moves only the two lowest rows of the roof up and down by turns. The edge still
            // hangs below the top of the wall at 0.72 and outside it, so no gap opens.
            var scallop = side % 2 == 0 ? 0.07f : -0.035f;
            (float Radius, float Height)[] rows = [(0.90f, 0.62f + scallop), (1.02f, 0.60f + scallop), (0.96f, 0.76f), (0.42f, 1.20f), (0.03f, 1.72f)];
            for (var row = 0; row < rows.Length; row++)
            {
                roof[row, side] = new(cos * rows[row].Radius, rows[row].Height, sin * rows[row].Radius);
            }
        }

        mesh.Grid(wall, (row, side) => side / 2 % 2 == 0 ? Cream : Cream.Darker(0.07f), closed: true, smooth: false);
        mesh.Grid(roof, (row, side) => side / 3 % 2 == 0 ? canvas.Lighter(0.06f * row) : Cream, closed: true, smooth: false);
        mesh.Glow = 0.95f;
        mesh.Block(new(0, 0.30f, 0.852f), 0.44f, 0.64f, 0.05f, 0xC98F66, 0.02f);
        mesh.Glow = 0.2f;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var _ = mesh.At(side * 0.245f, 0.31f, 0.865f, turn: side * 18, roll: side * -5);
            mesh.Block(0.14f, 0.66f, 0.05f, canvas.Lighter(0.25f), 0.02f);
        }

        mesh.Glow = 0;
        mesh.Bar(new(0, 1.66f, 0), new(0, 2.10f, 0), 0.020f, WoodDark);
        Pennant(mesh, new(0, 2.02f, 0), flag);
    }

    /// <summary>A tent that is only folded: a roll of striped cloth and its poles.</summary>
    public static void RolledTent(MeshBuilder mesh, Hue canvas)
    {
        // Lays the roll along z. Inside this frame local y runs along the cloth, and seven stripes
        // of 0.14 fill it from -0.49 to 0.49.
        using (mesh.At(0, 0.13f, 0, pitch: 90))
        {
            for (var stripe = 0; stripe < 7; stripe++)
            {
                using var _ = mesh.At(0, -0.49f + stripe * 0.14f, 0);
                var hue = stripe % 2 == 0 ? canvas : Cream;
                mesh.Turned(10, false, 0.02f, new(0.13f, 0, hue), new(0.14f, 0.07f, hue.Lighter(0.1f)), new(0.13f, 0.14f, hue));
            }

            // Only the ends are seen.
            mesh.Turned(10, false, 0, new(0, -0.49f, canvas.Darker(0.15f)), new(0.13f, -0.49f, canvas.Darker(0.15f)));
            // Goes from the edge to the middle, the other way round from the disc at the far end,
            // so that each disc faces outwards.
            mesh.Turned(10, false, 0, new(0.13f, 0.49f, canvas.Darker(0.15f)), new(0, 0.49f, canvas.Darker(0.15f)));
        }

        foreach (var x in (ReadOnlySpan<float>)[-0.20f, 0.20f])
        {
            mesh.Bar(new(x, 0.03f, -0.56f), new(x * 1.15f, 0.03f, 0.54f), 0.03f, WoodDark);
        }
    }

    /// <summary>
    /// Place is the point on the pole at the middle of the flag's edge. Sway is 0 afterwards, so a
    /// caller that sways has to set it again.
    /// </summary>
    public static void Pennant(MeshBuilder mesh, Vector3 place, Hue hue)
    {
        mesh.Sway = 0.8f;
        Vector3 top = place + new Vector3(0.02f, 0.09f, 0), low = place + new Vector3(0.02f, -0.09f, 0), tip = place + new Vector3(0.34f, 0.02f, -0.05f);
        mesh.TwoSided(top, tip, low, hue);
        mesh.Sway = 0;
    }

    /// <summary>What burns in a <see cref="CampFire"/>. It always glows.</summary>
    public static void Flames(MeshBuilder mesh)
    {
        // Three shells, from wide and dim to narrow and bright.
        foreach (var (radius, height, hue, glow) in ((float, float, Hue, float)[])[(0.155f, 0.46f, 0xFF9152, 1.75f), (0.110f, 0.34f, 0xFFC15A, 1.9f), (0.06f, 0.22f, 0xFFF0B0, 2f)])
        {
            mesh.Glow = glow;
            // The smaller a shell, the further it stands towards +z: 0.008, 0.026 and 0.046. The
            // turns of about 140, 99 and 54 degrees keep their edges from lining up.
            using var _ = mesh.At(0, 0.07f, -radius * 0.4f + 0.07f, turn: radius * 900);
            mesh.Turned(7, false, 0.12f, new(0, 0, hue), new(radius, 0.06f, hue), new(radius * 0.85f, height * 0.4f, hue), new(radius * 0.35f, height * 0.75f, hue), new(0, height, hue));
        }

        mesh.Glow = 0;
        // Placed after the frames of the shells have ended, so the light sits in the caller's own
        // frame.
        mesh.Lamp(0.75f, 3.4f);
    }

    /// <summary>A ring of stones and logs, ready for <see cref="Flames"/>; a kettle hangs above when wanted.</summary>
    public static void CampFire(MeshBuilder mesh, bool kettle = true)
    {
        for (var stone = 0; stone < 10; stone++)
        {
            var (sin, cos) = MathF.SinCos(stone * MathF.Tau / 10);
            using var _ = mesh.At(cos * 0.36f, 0.035f, sin * 0.36f, turn: mesh.Random(0, 360));
            Stone(mesh, 0.095f, mesh.Pick<Hue>(0xC9BEC4, 0xB9AEBB, 0xD8CDCB));
        }

        mesh.Turned(12, false, 0, new(0.34f, 0, 0x6D5560), new(0, 0.03f, 0x6D5560));
        for (var log = 0; log < 4; log++)
        {
            using var _ = mesh.At(0, 0, 0, turn: log * 90 + 20);
            mesh.Bar(new(0.24f, 0.03f, 0), new(-0.02f, 0.19f, 0.02f), 0.042f, WoodDark);
        }

        if (!kettle)
        {
            return;
        }

        foreach (var leg in (ReadOnlySpan<int>)[0, 120, 240])
        {
            var (sin, cos) = MathF.SinCos((leg + 30) * MathF.PI / 180);
            // The legs run 0.05 past the middle, so they cross at a height of 1.0 and stick out a
            // little above, as tied poles do.
            mesh.Bar(new(cos * 0.50f, 0, sin * 0.50f), new(-cos * 0.05f, 1.10f, -sin * 0.05f), 0.024f, Wood);
        }

        // The hook ends at 0.80 and the lid of the kettle at 0.805, so the two touch. Move them
        // together.
        mesh.Bar(new(0, 1.04f, 0), new(0, 0.80f, 0), 0.008f, Iron, 4);
        using var pot = mesh.At(0, 0.68f, 0);
        mesh.Turned(14, true, 0, new(0, -0.10f, Iron.Darker(0.2f)), new(0.10f, -0.09f, Iron), new(0.135f, 0, Iron), new(0.11f, 0.075f, Iron.Lighter(0.15f)), new(0.05f, 0.105f, Iron.Lighter(0.2f)), new(0, 0.125f, Iron.Lighter(0.25f)));
    }

    /// <summary>
    /// Sets Jitter to 0 at its end and not to its earlier value. A low Detail gives a coarser blob.
    /// </summary>
    public static void Stone(MeshBuilder mesh, float size, Hue hue)
    {
        mesh.Jitter = 0.04f;
        // Moves each point in or out by up to 13 percent. Below the middle d.Y is negative, so the
        // minus sign keeps the darkening positive, up to 0.2 underneath.
        mesh.Blob(new(size * 1.15f, size * 0.8f, size), d => d.Y > 0 ? hue.Lighter(0.25f * d.Y) : hue.Darker(-0.2f * d.Y), d => d * (1 + mesh.Random(-0.13f, 0.13f)), mesh.Detail < 1 ? 5 : 7, smooth: false);
        mesh.Jitter = 0;
    }

    /// <summary>Arrows that point to where travelers go next.</summary>
    public static void SignPost(MeshBuilder mesh, params Hue[] boards)
    {
        mesh.Turned(7, false, 0.02f, new(0.06f, -0.03f, WoodDark), new(0.05f, 1.25f, Wood), new(0.03f, 1.30f, WoodLight), new(0, 1.31f, WoodLight));
        for (var i = 0; i < boards.Length; i++)
        {
            // Boards point to +x and -x by turns, each 0.25 below the last. The fifth sits at 0.10
            // and just touches the ground, so a sixth would sink into it; without boards only the
            // post is drawn.
            var side = i % 2 == 0 ? 1 : -1;
            using var _ = mesh.At(side * 0.12f, 1.10f - i * 0.25f, 0.055f, turn: side * -9, pitch: 90, roll: 0);
            Vector2[] arrow = [new(0.36f, 0), new(0.25f, 0.10f), new(-0.27f, 0.10f), new(-0.27f, -0.10f), new(0.25f, -0.10f)];
            // Mirroring x alone would reverse the direction in which the outline runs and turn the
            // faces inwards, so the order of the points is reversed as well.
            var outline = side > 0 ? arrow : [.. arrow.Select(point => point with { X = -point.X }).Reverse()];
            mesh.Slab(outline, 0.05f, boards[i], boards[i].Darker(0.2f), 0.014f);
            mesh.Block(new(-side * 0.03f, 0.052f, 0), 0.26f, 0.006f, 0.022f, Cream, 0.002f);
        }
    }

    /// <summary>Where the small bell hangs, in traveler heights.</summary>
    public static readonly Vector3 BellHook = new(-0.24f, 1.04f, 0);

    /// <summary>A bell like at a platform, for a train that does not stop here.</summary>
    public static void BellPost(MeshBuilder mesh)
    {
        mesh.Turned(8, false, 0, new(0.09f, 0, WoodDark), new(0.08f, 0.08f, WoodDark.Lighter(0.15f)), new(0.042f, 0.11f, WoodDark), new(0.036f, 1.12f, WoodDark), new(0.055f, 1.15f, 0xE9786B), new(0, 1.21f, 0xE9786B));
        mesh.Bar(new(0, BellHook.Y - 0.05f, 0), BellHook, 0.02f, WoodDark, 5);
    }

    /// <summary>Around its hook, with the cord that one pulls.</summary>
    public static void SmallBell(MeshBuilder mesh)
    {
        // The origin is the hook, and bell and cord lie below it, down to about -0.40. Turning the
        // frame therefore swings the bell around the point it hangs from.
        mesh.Turned(12, true, 0.03f, new(0.08f, -0.20f, 0x9A7440), new(0.125f, -0.215f, 0xD9A955), new(0.12f, -0.19f, 0xF5D48A), new(0.085f, -0.11f, 0xEDBE68), new(0.06f, -0.04f, 0xF5CE80), new(0, -0.02f, 0xEDBE68));
        mesh.Bar(new(0, -0.2f, 0), new(0, -0.36f, 0), 0.009f, 0xE9786B, 4);
        mesh.Ball(new(0, -0.37f, 0), 0.028f, 0xE9786B, 6);
    }
}
