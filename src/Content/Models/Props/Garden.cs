/*
 * Adds water, planting and garden structures to the caller's mesh from coloured primitives. Flow
 * and Sway are settings on that mesh which apply to what is added next, so the methods that set
 * them put them back to None or 0; geometry moved across those lines would gain or lose its
 * motion. SeedBed and FlowerBed share BedFrame and rely on the height of its soil. Pond takes its
 * rings, stones, pads and reeds from one shoreline function, so they follow when the shape
 * changes.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>Water, beds and fences.</summary>
public static class Garden
{
    private static readonly Hue WaterDeep = 0x6FC3D6, WaterShallow = 0xA9E4E4, Foam = 0xF4FFFB;

    /// <summary>Rows that came up one after the other, one furrow that still waits, and a label that promises something.</summary>
    public static void SeedBed(MeshBuilder mesh)
    {
        BedFrame(mesh);
        for (var furrow = 0; furrow < 4; furrow++)
        {
            var z = -0.30f + furrow * 0.20f;
            mesh.Blob(new(0, 0.13f, z), new(0.68f, 0.05f, 0.07f), d => ((Hue)0xA98270).Lighter(d.Y > 0 ? 0.1f : 0), null, 8);
            // Furrow 0 fails this condition at once and stays bare. The others get six plants,
            // shifted by 0.05 in odd furrows, and the furrow's number serves as their age: 2, 3
            // and 4 leaves.
            for (var seed = 0; furrow > 0 && seed < 6; seed++)
            {
                using var _ = mesh.At(-0.57f + seed * 0.22f + furrow % 2 * 0.05f, 0.16f, z, turn: seed * 50);
                Seedling(mesh, furrow);
            }
        }

        mesh.Bar(new(0.55f, 0.1f, 0.25f), new(0.55f, 0.42f, 0.25f), 0.016f, WoodLight, 4);
        mesh.Block(new(0.55f, 0.42f, 0.27f), 0.20f, 0.14f, 0.02f, 0xFFDD80, 0.005f);
    }

    /// <summary>Two leaves to begin with, more every day.</summary>
    private static void Seedling(MeshBuilder mesh, int days)
    {
        // The leaves share the circle evenly: days = 1 gives two at 0 and 180 degrees, days = 3
        // gives four at right angles.
        for (var leaf = 0; leaf < days + 1; leaf++)
        {
            using var _ = mesh.At(Vector3.Zero, turn: leaf * 360f / (days + 1));
            var reach = 0.07f + 0.015f * days;
            // A leaf is two triangles that share the rib from foot to tip, in two greens so that
            // the fold shows. With days = 1, reach is 0.085 and the tip lies 0.0765 up and 0.102
            // out.
            mesh.TwoSided(default, new(-0.04f, reach * 0.7f, reach * 0.6f), new(0, reach * 0.9f, reach * 1.2f), 0x8CCB8C);
            mesh.TwoSided(default, new(0, reach * 0.9f, reach * 1.2f), new(0.04f, reach * 0.7f, reach * 0.6f), 0xB4DC86);
        }
    }

    /// <summary>
    /// Lays the soil and four boards around it. The soil's top is at 0.06 + 0.07 = 0.13, where
    /// FlowerBed plants its flowers and SeedBed centres its furrows, so a new height here has to be
    /// carried over to both.
    /// </summary>
    private static void BedFrame(MeshBuilder mesh)
    {
        const float width = 1.5f, depth = 0.9f;
        mesh.Block(new(0, 0.06f, 0), width - 0.06f, 0.14f, depth - 0.06f, 0x9A7565, 0.03f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // These boards reach x = ±0.79 and cover the ends of the side boards, whose outer
            // faces lie at ±0.785.
            mesh.Block(new(0, 0.085f, side * depth / 2), width + 0.08f, 0.19f, 0.07f, WoodLight, 0.018f);
            mesh.Block(new(side * width / 2, 0.085f, 0), 0.07f, 0.19f, depth, WoodLight.Darker(0.06f), 0.018f);
        }
    }

    /// <summary>Rows of flowers in a wooden frame.</summary>
    public static void FlowerBed(MeshBuilder mesh, params Hue[] petals)
    {
        BedFrame(mesh);
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 6; column++)
            {
                // A jitter of 0.03 is small against the spacing of 0.24 and 0.27, so the flowers
                // look planted by hand but still stand in rows.
                using var _ = mesh.At(-0.60f + column * 0.24f + mesh.Random(-0.03f, 0.03f), 0.13f, -0.27f + row * 0.27f + mesh.Random(-0.03f, 0.03f), turn: mesh.Random(0, 360), scale: mesh.Random(1.25f, 1.6f));
                // Hues go by row: with two of them, rows 0 and 2 share the first, and a fourth
                // would not be used. At least one is required, because the remainder by a length
                // of 0 throws.
                Plants.Flower(mesh, petals[row % petals.Length], 0.17f);
                LeafPair(mesh);
            }
        }
    }

    private static void LeafPair(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Mirroring by side also flips the winding of the triangle, which is why it has to be
            // two-sided.
            mesh.TwoSided(new(0, 0.01f, 0), new(side * 0.09f, 0.08f, 0.02f), new(side * 0.035f, 0.015f, 0.045f), 0x86C48A);
        }
    }

    /// <summary>A pond with a stony shore, light rings of shallow water, lily pads and reeds. Wide along x.</summary>
    public static void Pond(MeshBuilder mesh, float width, float depth)
    {
        const int steps = 32;
        (float Part, float Height, Hue Hue)[] rows =
            [(1.10f, 0.012f, 0xDDBE93), (1.02f, 0.030f, 0xEBD3A8), (0.985f, 0.016f, Foam), (0.95f, 0.018f, Foam), (0.945f, 0.018f, WaterShallow), (0.80f, 0.018f, WaterShallow), (0.62f, 0.018f, WaterDeep), (0, 0.018f, WaterDeep.Darker(0.08f))];
        // Rings run from the outside in. Parts 0.95 and 0.945 almost coincide, so foam gives way
        // to shallow water at a crisp line rather than in a long blend. Part 0 draws the last ring
        // together into one point.
        var points = new Vector3[rows.Length, steps];
        for (var row = 0; row < rows.Length; row++)
        {
            for (var step = 0; step < steps; step++)
            {
                points[row, step] = Shore(step * 360f / steps, rows[row].Part) + new Vector3(0, rows[row].Height, 0);
            }
        }

        // The shore stands, only the water inside it moves.
        mesh.Grid(Rows(points, 0, 3), (row, _) => rows[row].Hue, closed: true, smooth: true);
        mesh.Flow = Flow.Still;
        // Row 2, the inner foam ring, belongs to both grids, so shore and water meet without a
        // gap. Row numbers start at 0 within the slice, hence row + 2 for the hue. A ring added
        // further out shifts these offsets and the 3 above.
        mesh.Grid(Rows(points, 2, rows.Length - 2), (row, _) => rows[row + 2].Hue, closed: true, smooth: true);
        mesh.Flow = Flow.None;
        for (var stone = 0; stone < 17; stone++)
        {
            // Seventeen steps of 21.2 degrees come to 360.4, just about once around. The jitter of
            // 6 is less than half a step, so stones cannot change places. Part 1.05 sets them on
            // the slope outside the crest at 1.02.
            using var _ = mesh.At(Shore(stone * 21.2f + mesh.Random(-6, 6), 1.05f) + new Vector3(0, 0.03f, 0), turn: mesh.Random(0, 360), scale: mesh.Random(0.7f, 1.5f));
            Camp.Stone(mesh, 0.10f, mesh.Pick<Hue>(0xCDC3C9, 0xBBB1BE, 0xDDD3D0));
        }

        foreach (var (degrees, part) in ((float, float)[])[(150, 0.62f), (172, 0.45f), (205, 0.72f), (20, 0.70f)])
        {
            using var _ = mesh.At(Shore(degrees, part) + new Vector3(0, 0.028f, 0), turn: degrees * 3);
            // Blooming is decided by the exact angle from the list above; whoever changes 150 or
            // 20 there must change it here too.
            LilyPad(mesh, degrees is 150 or 20);
        }

        foreach (var degrees in (ReadOnlySpan<float>)[128, 137, 146, 60])
        {
            // Part 0.97 lies between the two foam rings, so the reeds stand at the waterline.
            using var _ = mesh.At(Shore(degrees, 0.97f));
            Reed(mesh);
        }

        // Gives the point at an angle, with part = 1 for the shoreline and 0 for the middle. Width
        // and depth act as radii, not full extents. The waves run three times and twice per turn,
        // whole numbers, so the outline closes at 360 degrees. At 0 degrees the factor is 1 + 0 +
        // 0.04 = 1.04.
        Vector3 Shore(float degrees, float part)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            var wave = 1 + 0.06f * MathF.Sin(degrees * MathF.PI / 60) + 0.04f * MathF.Cos(degrees * MathF.PI / 90);
            return new Vector3(cos * width * wave * part, 0, sin * depth * wave * part);
        }
    }

    /// <summary>
    /// Cuts count whole rows out of a grid, starting at first. Array.Copy treats a two-dimensional
    /// array as one long run, row after row: with 32 columns, first = 2 starts at element 64, and 6
    /// rows are 192 elements. It throws if the slice reaches past the last row.
    /// </summary>
    private static Vector3[,] Rows(Vector3[,] points, int first, int count)
    {
        var rows = new Vector3[count, points.GetLength(1)];
        Array.Copy(points, first * points.GetLength(1), rows, 0, rows.Length);
        return rows;
    }

    /// <summary>A stream that leaves the land: over the edge and down into the mist.</summary>
    /// <param name="depth">So far it falls.</param>
    /// <returns>Where it ends.</returns>
    public static Vector3 Waterfall(MeshBuilder mesh, Vector3 spring, Vector3 edge, float width, float depth)
    {
        // Only the horizontal direction counts. Spring and edge must differ in x or z, otherwise a
        // zero vector is normalized and the points become NaN.
        var outwards = Vector3.Normalize((edge - spring) with { Y = 0 });
        var aside = new Vector3(outwards.Z, 0, -outwards.X);
        // Three points lead over the edge, eight more go down. The last has i = 8, which puts it
        // 0.40 outwards and exactly depth below the edge; that is the point returned.
        Vector3[] line = [spring, edge - outwards * 0.1f, edge + outwards * 0.10f - Vector3.UnitY * 0.06f, .. Enumerable.Range(1, 8).Select(i => edge + outwards * (0.16f + 0.03f * i) - Vector3.UnitY * (0.10f + (depth - 0.10f) * i / 8))];
        const int streaks = 9;
        var points = new Vector3[line.Length, streaks + 1];
        for (var row = 0; row < line.Length; row++)
        {
            for (var streak = 0; streak <= streaks; streak++)
            {
                // Runs from -0.5 to 0.5 of the width. The stream is held to 0.9 on land and
                // spreads as it falls, up to 1.35 at row 10.
                var across = (streak / (float)streaks - 0.5f) * width * (row < 2 ? 0.9f : 1 + row * 0.035f);
                points[row, streak] = line[row] + aside * across;
            }
        }

        mesh.Flow = Flow.Falling;
        // Streaks 0, 1, 4, 7 and 8 are foam, the others water, darker once over the edge. From row
        // 6 on, everything whitens by another 0.15 per row.
        mesh.Grid(points, (row, streak) => (streak is 0 or streaks - 1 ? Foam : streak % 3 == 1 ? Foam : WaterShallow.Mix(WaterDeep, row < 2 ? 0.1f : 0.35f)).Mix(Foam, Math.Max(0, row - 5) * 0.15f), closed: false, smooth: false);
        mesh.Flow = Flow.None;
        return line[^1];
    }

    public static void LilyPad(MeshBuilder mesh, bool blooms)
    {
        // Thirteen points run from 20 to 340 degrees. The one appended near the centre cuts the
        // notch towards +x; it comes after the scaling by 0.15, so its 0.02 is already a final
        // size.
        var outline = Enumerable.Range(0, 13).Select(i => (i / 12f * 320 + 20) * MathF.PI / 180).Select(a => new Vector2(MathF.Cos(a), MathF.Sin(a)) * 0.15f).Append(new(0.02f, 0)).ToArray();
        mesh.Slab(outline, 0.014f, 0x8FD09A, 0x6DB592, 0.006f);
        if (blooms)
        {
            using var _ = mesh.At(-0.03f, 0.012f, 0.02f, scale: 1.25f);
            Ornaments.Blossom(mesh, 0xFFC2D0);
        }
    }

    public static void Reed(MeshBuilder mesh)
    {
        mesh.Sway = 0.4f;
        for (var stem = 0; stem < 3; stem++)
        {
            var foot = new Vector3(mesh.Random(-0.08f, 0.08f), 0, mesh.Random(-0.06f, 0.06f));
            var tip = foot + new Vector3(mesh.Random(-0.05f, 0.05f), mesh.Random(0.36f, 0.58f), 0);
            mesh.Bar(foot, tip, 0.010f, 0x7DB56F, 4);
            // The head hangs straight down from the tip even where the stem leans, by 0.05 at
            // most.
            mesh.Bar(tip - new Vector3(0, 0.10f, 0), tip, 0.026f, 0x9B6A50, 5);
        }

        mesh.Sway = 0;
    }

    /// <summary>A puddle, there while it rains; rings widen on it where drops fall.</summary>
    public static void Puddle(MeshBuilder mesh, float size)
    {
        // The disc is built with radius 1 and stretched into an oval: size 0.4 gives radii of 0.6
        // and 0.4. The factor of 1 leaves its small heights as they are.
        using (mesh.Stretch(size * 1.5f, 1, size))
        {
            mesh.Flow = Flow.Puddle;
            mesh.Turned(18, true, 0.05f, new(1, 0.008f, Foam), new(0.93f, 0.012f, WaterShallow), new(0, 0.012f, WaterDeep));
            mesh.Flow = Flow.None;
        }
    }

    /// <summary>Boards on posts, reaching out along +z.</summary>
    public static void Jetty(MeshBuilder mesh, float length)
    {
        // The cast drops the remainder: length 1 gives 5 boards, centred from 0 to 0.68, and
        // anything under 0.17 gives none.
        var boards = (int)(length / 0.17f);
        for (var board = 0; board < boards; board++)
        {
            using var _ = mesh.At(mesh.Random(-0.015f, 0.015f), 0.155f, board * 0.17f, turn: mesh.Random(-2, 2));
            mesh.Block(0.66f, 0.045f, 0.145f, board % 3 == 0 ? WoodLight.Darker(0.06f) : WoodLight, 0.014f);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (var z = 0.1f; z <= length; z += 0.62f)
            {
                mesh.Bar(new(side * 0.30f, -0.05f, z), new(side * 0.30f, 0.25f, z), 0.042f, WoodDark);
            }
        }
    }

    /// <summary>White pickets along a line, with a wavy top.</summary>
    public static void Fence(MeshBuilder mesh, Func<float, Vector3> along, int pickets, Hue paint)
    {
        // Draws pickets + 1 of them, so that both ends of the line get one: 4 means five pickets
        // and four gaps. The count must be at least 1, since 0 / 0f would hand NaN to along.
        for (var i = 0; i <= pickets; i++)
        {
            var here = along(i / (float)pickets);
            mesh.Block(here + new Vector3(0, 0.19f, 0), 0.085f, 0.36f + 0.03f * (i % 2), 0.045f, paint, 0.018f);
        }

        // The rails are straight pieces from picket to picket, so they follow a curved line as
        // closely as the pickets stand.
        for (var i = 0; i < pickets; i++)
        {
            Vector3 from = along(i / (float)pickets), to = along((i + 1f) / pickets);
            mesh.Bar(from + new Vector3(0, 0.24f, 0), to + new Vector3(0, 0.24f, 0), 0.022f, paint.Darker(0.06f), 4);
            mesh.Bar(from + new Vector3(0, 0.12f, 0), to + new Vector3(0, 0.12f, 0), 0.022f, paint.Darker(0.06f), 4);
        }
    }

    public static void BeeHive(MeshBuilder mesh)
    {
        mesh.Turned(8, false, 0, new(0.20f, 0, WoodDark), new(0.20f, 0.10f, Wood), new(0, 0.10f, Wood));
        for (var ring = 0; ring < 5; ring++)
        {
            using var _ = mesh.At(0, 0.16f + ring * 0.10f, 0);
            // The square makes the dome close ever faster: 0.23, 0.22, 0.19, 0.14, 0.07. Rings
            // reach 0.058 down and 0.06 up at a spacing of 0.10, so they overlap and leave no
            // slits.
            var size = 0.23f - 0.010f * ring * ring;
            mesh.Turned(16, true, 0, new(size * 0.86f, -0.058f, 0xE2AE5B), new(size, 0, 0xF5CB74), new(size * 0.86f, 0.058f, 0xF5CB74), new(ring == 4 ? 0 : size * 0.8f, 0.06f, 0xFFDF9C));
        }

        mesh.Blob(new(0, 0.22f, 0.205f), new(0.055f, 0.05f, 0.03f), _ => 0x6F4B42, null, 10);
    }

    public static void Well(MeshBuilder mesh, Hue roof)
    {
        for (var row = 0; row < 3; row++)
        {
            for (var stone = 0; stone < 10; stone++)
            {
                // Half a stone, 18 degrees, is added per row, so the joints of neighbouring rows
                // do not line up.
                using var turned = mesh.At(0, 0.075f + row * 0.14f, 0, turn: stone * 36 + row * 18);
                mesh.Block(new(0, 0, 0.37f), 0.225f, 0.13f, 0.12f, mesh.Pick<Hue>(0xCDC3C9, 0xBFB4C0, 0xDDD3D0), 0.028f);
            }
        }

        // The water's radius of 0.34 goes past the inner faces of the stones at 0.31, which hides
        // its rim.
        mesh.Turned(14, true, 0, new(0.34f, 0.30f, WaterDeep), new(0, 0.30f, WaterDeep.Darker(0.2f)));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.36f, 0.3f, 0), new(side * 0.36f, 1.08f, 0), 0.04f, Wood);
        }

        mesh.Bar(new(-0.36f, 0.86f, 0), new(0.36f, 0.86f, 0), 0.034f, WoodDark);
        using (mesh.At(0, 1.02f, 0))
        {
            Buildings.GableRoof(mesh, 1.05f, 0.34f, 0.80f, roof);
        }

        mesh.Bar(new(0.05f, 0.86f, 0), new(0.05f, 0.60f, 0), 0.009f, Cream, 4);
        using var bucket = mesh.At(0.05f, 0.50f, 0);
        mesh.Turned(10, false, 0, new(0, -0.07f, Wood), new(0.07f, -0.07f, Wood), new(0.088f, 0.07f, WoodLight), new(0.07f, 0.06f, WaterShallow), new(0, 0.05f, WaterShallow));
    }

    public static void Barrow(MeshBuilder mesh, Hue paint)
    {
        using (mesh.At(0, 0.30f, 0, pitch: 5))
        {
            mesh.Block(0.44f, 0.20f, 0.62f, paint, 0.04f);
        }

        // Turned shapes stand around the y axis; the roll lays the wheel's axle along x. With its
        // centre at 0.16 and a radius of 0.15 it just clears the ground.
        using (mesh.At(0, 0.16f, 0.42f, roll: 90))
        {
            mesh.Turned(14, false, 0, new(0, -0.03f, Cream), new(0.06f, -0.035f, Cream), new(0.14f, -0.03f, Iron), new(0.15f, 0, Iron), new(0.14f, 0.03f, Iron), new(0.06f, 0.035f, Cream), new(0, 0.03f, Cream));
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.07f, 0.16f, 0.42f), new(side * 0.23f, 0.38f, -0.68f), 0.022f, Wood);
            mesh.Bar(new(side * 0.18f, 0.28f, -0.22f), new(side * 0.19f, 0, -0.28f), 0.022f, Wood);
        }

        for (var i = 0; i < 8; i++)
        {
            // Remainder and whole division by 3 give column and row; eight flowers leave the last
            // place of the third row empty.
            using var _ = mesh.At(-0.13f + i % 3 * 0.13f, 0.37f, -0.20f + i / 3 * 0.19f, turn: i * 70, scale: 1.15f);
            Plants.Flower(mesh, mesh.Pick<Hue>(0xFFB3C0, 0xFFFFFF, 0xFFDD80), 0.12f);
        }
    }
}
