/*
 * Builds playground and holiday things: swing, slide, telescope, trampoline, hammock, balloon,
 * easel and gift box. Most stand alone; Swing joins SwingFrame and SwingSeat at the beam's height,
 * and GiftBox borrows its bow from Ornaments. Slide, Hammock and Balloon fill a table of points by
 * row and column and hand it to mesh.Grid, whose lambda then picks colours by the same two
 * indexes. Wood, iron and cream colours come from Timber.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>Things to play with and to look through.</summary>
public static class Play
{
    /// <summary>Where the ropes of a swing hang.</summary>
    public const float SwingBeam = 1.60f;

    public static void Swing(MeshBuilder mesh, Hue paint)
    {
        SwingFrame(mesh, paint);
        // The seat is modeled downwards from the beam, so this frame lifts it into place. Turning
        // such a frame swings the seat about the beam.
        using var _ = mesh.At(0, SwingBeam, 0);
        SwingSeat(mesh);
    }

    public static void SwingFrame(MeshBuilder mesh, Hue paint)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // With the next bar this makes an A at either end: the feet are 0.84 apart in z and
            // both bars meet at 1.62, just over the beam's middle.
            mesh.Bar(new(side * 0.82f, 0, 0.42f), new(side * 0.70f, 1.62f, 0), 0.048f, paint, 8);
            mesh.Bar(new(side * 0.82f, 0, -0.42f), new(side * 0.70f, 1.62f, 0), 0.048f, paint, 8);
        }

        mesh.Bar(new(-0.84f, SwingBeam, 0), new(0.84f, SwingBeam, 0), 0.052f, WoodLight, 8);
    }

    /// <summary>Board and ropes, from the beam down.</summary>
    public static void SwingSeat(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Heights are written as height above ground less SwingBeam: 0.42 - 1.60 puts the
            // rope's end 1.18 below the beam. Changing SwingBeam lengthens the ropes and leaves
            // the seat where it was.
            mesh.Bar(new(side * 0.20f, 0, 0), new(side * 0.20f, 0.42f - SwingBeam, 0.16f), 0.013f, Cream, 5);
        }

        using var seat = mesh.At(0, 0.41f - SwingBeam, 0.16f, pitch: 7);
        mesh.Block(0.54f, 0.045f, 0.22f, 0xF08E78, 0.014f);
    }

    /// <summary>A ladder up, a curved chute down towards +z.</summary>
    public static void Slide(MeshBuilder mesh, Hue chute)
    {
        var run = Shapes.Curve(16, new(0, 1.10f, -0.42f), new(0, 1.04f, -0.16f), new(0, 0.52f, 0.52f), new(0, 0.17f, 1.02f), new(0, 0.13f, 1.32f));
        // Rows follow the length of the curve. The 10 must match the entries in section: more
        // would run past the table, fewer would leave columns at the origin.
        var points = new Vector3[run.Length, 10];
        (float X, float Y)[] section = [(-0.27f, -0.03f), (-0.29f, 0.15f), (-0.245f, 0.15f), (-0.215f, 0.025f), (-0.10f, 0), (0.10f, 0), (0.215f, 0.025f), (0.245f, 0.15f), (0.29f, 0.15f), (0.27f, -0.03f)];
        for (var row = 0; row < run.Length; row++)
        {
            for (var column = 0; column < section.Length; column++)
            {
                // The section is moved along the run but not tilted with it, so the side walls are
                // 0.15 high measured straight up, even on the steep stretch.
                points[row, column] = run[row] + new Vector3(section[column].X, section[column].Y, 0);
            }
        }

        // Columns 3 to 6 are the bed between the walls and are painted lighter. Closing the grid
        // joins the last column to the first, which makes the underside.
        mesh.Grid(points, (_, column) => column is >= 3 and <= 6 ? chute.Lighter(0.35f) : chute, closed: true, smooth: false);
        mesh.Block(new(0, 1.07f, -0.62f), 0.60f, 0.05f, 0.46f, WoodLight, 0.015f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.27f, 0, -0.44f), new(side * 0.27f, 1.50f, -0.44f), 0.036f, Cream, 8);
            mesh.Bar(new(side * 0.27f, 0, -1.06f), new(side * 0.27f, 1.50f, -0.80f), 0.036f, Cream, 8);
            mesh.Bar(new(side * 0.27f, 1.46f, -0.84f), new(side * 0.27f, 1.46f, -0.40f), 0.036f, 0xF08E78, 8);
        }

        for (var rung = 1; rung < 5; rung++)
        {
            var t = rung / 5f;
            // The rungs follow the leaning rear posts, which move 0.26 in z over a height of 1.50.
            // Up to 1.08 that comes to about 0.19, hence the factor; change both together.
            mesh.Bar(new(-0.27f, t * 1.08f, -1.06f + t * 0.19f), new(0.27f, t * 1.08f, -1.06f + t * 0.19f), 0.026f, WoodLight);
        }
    }

    /// <summary>A brass telescope on a tripod, looking up and away.</summary>
    public static void Telescope(MeshBuilder mesh, Hue tube)
    {
        Hue brass = 0xEDBE68;
        foreach (var leg in (ReadOnlySpan<int>)[30, 150, 270])
        {
            // Degrees to radians. The legs are 120 degrees apart, and the one at 270 points
            // straight back to -z.
            var (sin, cos) = MathF.SinCos(leg * MathF.PI / 180);
            mesh.Bar(new(cos * 0.36f, 0, sin * 0.36f), new(cos * 0.04f, 0.80f, sin * 0.04f), 0.032f, Wood);
        }

        mesh.Ball(new(0, 0.84f, 0), 0.075f, brass, 10);
        // Pitch 52 leans the upright tube towards +z, so it looks 38 degrees above the horizon.
        // The frame also holds the small bar added last.
        using var _ = mesh.At(0, 0.93f, 0, pitch: 52);
        // Points are radius, height and colour from the eye end to the front. Two points at one
        // height make a flat step, as at -0.43. Near the end the profile turns back from 0.57 to
        // 0.53, which sets the glass inside the rim.
        mesh.Turned(16, false, 0,
            new(0, -0.52f, Iron), new(0.042f, -0.52f, Iron), new(0.042f, -0.43f, Iron), new(0.058f, -0.43f, brass), new(0.060f, -0.16f, brass), new(0.085f, -0.15f, brass.Lighter(0.3f)),
            new(0.085f, -0.10f, brass), new(0.088f, -0.10f, tube), new(0.100f, 0.44f, tube), new(0.125f, 0.45f, brass.Lighter(0.3f)), new(0.125f, 0.56f, brass), new(0.105f, 0.57f, brass), new(0.10f, 0.53f, 0xBDE8F2), new(0, 0.55f, 0xE3F7FA));
        mesh.Bar(new(0.02f, 0.10f, -0.13f), new(0.02f, -0.20f, -0.10f), 0.024f, brass, 8);
    }

    public static void Trampoline(MeshBuilder mesh, Hue edge)
    {
        mesh.Turned(20, true, 0, new(0.50f, 0.27f, edge.Darker(0.1f)), new(0.64f, 0.28f, edge), new(0.65f, 0.32f, edge.Lighter(0.1f)), new(0.54f, 0.345f, edge.Lighter(0.2f)), new(0.50f, 0.33f, edge));
        // The mat begins at radius 0.51, under the ring's inner edge at 0.50, so no gap shows. It
        // sinks from 0.32 to 0.285 in the middle.
        mesh.Turned(20, true, 0, new(0.51f, 0.32f, 0x6E7FB8), new(0.2f, 0.29f, 0x7F90C8), new(0, 0.285f, 0x8B9BD2));
        for (var leg = 0; leg < 6; leg++)
        {
            var (sin, cos) = MathF.SinCos(leg * MathF.Tau / 6);
            mesh.Bar(new(cos * 0.56f, 0, sin * 0.56f), new(cos * 0.56f, 0.28f, sin * 0.56f), 0.034f, Cream);
        }
    }

    /// <summary>Cloth between two posts, long along x.</summary>
    public static void Hammock(MeshBuilder mesh, Hue cloth)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.98f, 0, 0), new(side * 1.05f, 1.02f, 0), 0.052f, Wood, 8);
            mesh.Bar(new(side * 1.03f, 0.90f, 0), new(side * 0.66f, 0.60f, 0), 0.013f, Cream, 5);
        }

        const int steps = 13;
        var top = new Vector3[5, steps];
        var below = new Vector3[5, steps];
        for (var row = 0; row < 5; row++)
        {
            for (var step = 0; step < steps; step++)
            {
                // Both t and across run from -1 to 1; the f in the divisors keeps the division
                // from dropping fractions.
                float t = step / (steps - 1f) * 2 - 1, across = (row - 2) / 2f;
                // The cloth hangs as a parabola, 0.36 high in the middle and 0.61 at the ends. Its
                // long edges are raised by 0.09 at the middle and by nothing at the ends, and its
                // half width shrinks from 0.30 to 0.135 towards the ropes.
                var point = new Vector3(t * 0.70f, 0.36f + 0.25f * t * t + 0.09f * across * across * (1 - t * t), across * 0.30f * (1 - 0.55f * t * t));
                (top[4 - row, step], below[row, step]) = (point, point - new Vector3(0, 0.012f, 0));
            }
        }

        // The two sheets lie 0.012 apart. The top one is stored with its rows reversed, so its
        // faces look the other way and the cloth shows from above and below. Stripes are two steps
        // wide.
        mesh.Grid(below, (_, step) => step / 2 % 2 == 0 ? cloth : Cream, closed: false, smooth: false);
        mesh.Grid(top, (_, step) => step / 2 % 2 == 0 ? cloth : Cream, closed: false, smooth: false);
    }

    /// <summary>A striped balloon with a basket; hangs in the sky above its frame.</summary>
    public static void Balloon(MeshBuilder mesh, Hue first, Hue second)
    {
        // Keep this a multiple of 6: the colours repeat after six gores and the swell after two,
        // so both meet cleanly where the grid closes.
        const int gores = 24;
        (float Radius, float Height)[] rows = [(0.10f, 0.78f), (0.20f, 0.86f), (0.52f, 1.22f), (0.78f, 1.68f), (0.83f, 2.05f), (0.72f, 2.42f), (0.44f, 2.70f), (0, 2.80f)];
        var points = new Vector3[rows.Length, gores];
        for (var row = 0; row < rows.Length; row++)
        {
            for (var gore = 0; gore < gores; gore++)
            {
                var (sin, cos) = MathF.SinCos(gore * MathF.Tau / gores);
                // Odd gores are drawn in by 3.5 percent, which gives the balloon its ribs.
                var swell = gore % 2 == 0 ? 1 : 0.965f;
                points[row, gore] = new(cos * rows[row].Radius * swell, rows[row].Height, sin * rows[row].Radius * swell);
            }
        }

        mesh.Glow = 0.35f;
        // Row 0 is a cream band at the mouth. Above it, colours change every two gores: 0 and 1
        // take first, 2 and 3 cream, 4 and 5 second.
        mesh.Grid(points, (row, gore) => row == 0 ? Cream : gore / 2 % 3 == 0 ? first : gore / 2 % 3 == 1 ? Cream : second, closed: true, smooth: false);
        mesh.Glow = 0;
        mesh.Turned(10, false, 0, new(0, 0, WoodDark), new(0.17f, 0, Wood), new(0.20f, 0.25f, WoodLight), new(0.215f, 0.29f, Cream), new(0.17f, 0.28f, WoodDark), new(0, 0.10f, WoodDark));
        for (var rope = 0; rope < 4; rope++)
        {
            // 0.78 is about an eighth of a turn, so the ropes stand on the diagonals. They end at
            // height 0.82 and radius 0.15, right on the balloon's narrow mouth.
            var (sin, cos) = MathF.SinCos(rope * MathF.PI / 2 + 0.78f);
            mesh.Bar(new(cos * 0.19f, 0.28f, sin * 0.19f), new(cos * 0.15f, 0.82f, sin * 0.15f), 0.009f, Cream, 4);
        }
    }

    public static void Easel(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.27f, 0, 0.12f), new(side * 0.04f, 1.08f, -0.10f), 0.024f, WoodLight);
        }

        mesh.Bar(new(0, 0, -0.36f), new(0, 1.02f, -0.10f), 0.024f, WoodLight);
        // The board leans back by 12 degrees, and the coloured patches added below share its
        // frame, so their x and y count from the board's middle.
        using var _ = mesh.At(0, 0.62f, 0.055f, pitch: -12);
        mesh.Block(0.58f, 0.46f, 0.035f, Cream, 0.01f);
        foreach (var (x, y, width, height, hue) in ((float, float, float, float, Hue)[])[(0, 0.06f, 0.50f, 0.26f, 0xAEDDEB), (0, -0.13f, 0.50f, 0.13f, 0xA5D68C), (-0.12f, -0.03f, 0.16f, 0.12f, 0xF3A08F), (0.14f, 0.12f, 0.07f, 0.07f, 0xFFD872)])
        {
            mesh.Block(new(x, y, 0.020f + width * 0.002f), width, height, 0.006f, hue, 0.002f);
        }
    }

    public static void GiftBox(MeshBuilder mesh, Hue paper, Hue ribbon)
    {
        using (mesh.At(0, 0.17f, 0))
        {
            mesh.Block(0.44f, 0.34f, 0.44f, paper, 0.025f);
            // The ribbon is 0.006 wider and 0.005 taller than the box. At equal size their faces
            // would lie in one plane and flicker.
            mesh.Block(0.10f, 0.345f, 0.446f, ribbon, 0.004f);
            mesh.Block(0.446f, 0.345f, 0.10f, ribbon, 0.004f);
        }

        // The lid reaches from 0.315 to 0.405 and so overlaps the box, whose top is at 0.34; it
        // juts out 0.025 on each side.
        using (mesh.At(0, 0.36f, 0))
        {
            mesh.Block(0.49f, 0.09f, 0.49f, paper.Lighter(0.15f), 0.025f);
            mesh.Block(0.10f, 0.096f, 0.496f, ribbon, 0.004f);
            mesh.Block(0.496f, 0.096f, 0.10f, ribbon, 0.004f);
        }

        // The bow is modeled upright, facing z; the pitch leans it back so that it shows from
        // above.
        using var _ = mesh.At(0, 0.46f, 0, pitch: -25);
        Ornaments.Bow(mesh, ribbon, 2.1f);
    }
}
