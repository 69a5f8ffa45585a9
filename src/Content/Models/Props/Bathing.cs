/*
 * Draws a bathing place into the caller's MeshBuilder: basins and falling water, stones and
 * plants, and wooden things for the shore. Round shapes are profiles of radius, height and hue;
 * water and rim are grids of points computed here. Flow, Sway, Jitter and Glow act on whatever is
 * drawn while they are set, so the order of statements decides which surfaces move or shine.
 * Larger props reuse smaller ones, as WoodenSpout ends in a Spill and BucketTower repeats Bucket,
 * and some borrow from Buildings, Furniture and SmallThings.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>Warm water and what one needs beside it.</summary>
public static class Bathing
{
    private static readonly Hue WaterDeep = 0x6FC3D6, WaterShallow = 0xA9E4E4, Foam = 0xF4FFFB, Stone = 0xB4BCCB, Rim = 0xFFF3DC, Teal = 0x8FC7CB, Coral = 0xF08E78;

    /// <summary>A basin filled to the brim. Oval, wide along x; its water ends where the rim begins.</summary>
    /// <param name="wall">How far it stands above the frame's ground.</param>
    /// <param name="rim">Width of the rim.</param>
    public static void Basin(MeshBuilder mesh, float width, float depth, float wall, float rim)
    {
        const int steps = 56;
        // Runs from the foot outside, up over the rim and down the inner wall to below the water
        // line, so that no gap shows at the edge of the water.
        Rows(smooth: false, (rim + 0.10f, -0.06f, Stone.Darker(0.22f)), (rim + 0.02f, wall - 0.10f, Stone), (rim + 0.05f, wall - 0.05f, Rim.Darker(0.10f)), (rim + 0.03f, wall + 0.02f, Rim.Lighter(0.3f)), (0.05f, wall + 0.02f, Rim), (0, wall - 0.03f, Rim.Darker(0.06f)), (-0.02f, wall - 0.10f, Teal));
        mesh.Flow = Flow.Still;
        // The last row shrinks the shorter half axis to 0.001 and no further, since a negative one
        // would turn the ring inside out. With width 2 and depth 1.2 the water closes in a line
        // along x, from -0.801 to 0.801.
        Rows(smooth: true, (0, wall - 0.055f, Foam), (-0.07f, wall - 0.05f, Foam), (-0.10f, wall - 0.05f, WaterShallow), (-MathF.Min(width, depth) * 0.34f, wall - 0.05f, WaterShallow.Mix(WaterDeep, 0.8f)), (-MathF.Min(width, depth) + 0.001f, wall - 0.05f, WaterDeep));
        mesh.Flow = Flow.None;

        // Turns the profile into a closed grid of rows by steps and draws it with the builder's
        // current Flow, so Flow must be set before the call.
        void Rows(bool smooth, params ReadOnlySpan<(float Out, float Height, Hue Hue)> rows)
        {
            var points = new Vector3[rows.Length, steps];
            // The hues are copied into an array because the lambda below cannot capture a span.
            var hues = new Hue[rows.Length];
            for (var row = 0; row < rows.Length; row++)
            {
                hues[row] = rows[row].Hue;
                for (var step = 0; step < steps; step++)
                {
                    var (sin, cos) = MathF.SinCos(step * MathF.Tau / steps);
                    // Laid by hand: no two stones of the rim are quite level.
                    var uneven = smooth || rows[row].Out <= 0 ? 0 : 0.012f * MathF.Sin(step * 2.3f);
                    // Rows with Out at 0 or less stay level, so the uneven outer stones do not
                    // disturb the line where wall and water meet.
                    points[row, step] = new Vector3(cos * (width + rows[row].Out), rows[row].Height + uneven, sin * (depth + rows[row].Out));
                }
            }

            mesh.Grid(points, (row, _) => hues[row], closed: true, smooth);
        }
    }

    /// <summary>Water that runs over a rim towards +z and down.</summary>
    public static void Spill(MeshBuilder mesh, float width, float drop)
    {
        // One strand seen from the side: it starts behind the frame, rises over the rim and ends
        // at -drop, a little ahead.
        Vector3[] line = [new(0, 0.015f, -0.16f), new(0, 0.035f, 0.04f), new(0, 0.02f, 0.12f), new(0, -drop * 0.5f, 0.17f), new(0, -drop, 0.19f)];
        var points = new Vector3[line.Length, 5];
        for (var row = 0; row < line.Length; row++)
        {
            for (var strand = 0; strand < 5; strand++)
            {
                // Spreads five strands evenly from -width / 2 to width / 2.
                points[row, strand] = line[row] + new Vector3((strand / 4f - 0.5f) * width, 0, 0);
            }
        }

        mesh.Flow = Flow.Falling;
        mesh.Grid(points, (row, strand) => strand is 0 or 3 ? WaterShallow.Mix(Foam, 0.6f) : WaterShallow.Mix(WaterDeep, 0.2f), closed: false, smooth: false);
        mesh.Flow = Flow.None;
    }

    /// <summary>What shines below the water: from above it is a moon with two rings.</summary>
    public static void WaterLamp(MeshBuilder mesh)
    {
        // Only the upper half grows lighter, by up to 0.4 at the very top.
        mesh.Blob(new(0.25f, 0.07f, 0.25f), static d => ((Hue)0xFFE9A8).Lighter(0.4f * MathF.Max(0, d.Y)), null, 20);
        mesh.Glow = 1.45f;
        mesh.Turned(28, false, 0, new(0.40f, 0.004f, 0xFFF0C4), new(0.36f, 0.008f, 0xFFF0C4));
        mesh.Glow = 1.25f;
        mesh.Turned(28, false, 0, new(0.56f, 0.004f, 0xFFF6DA), new(0.53f, 0.008f, 0xFFF6DA));
    }

    /// <summary>A water lily as large as a seat, wide open on its leaf.</summary>
    public static void WaterLily(MeshBuilder mesh)
    {
        mesh.Turned(11, false, 0.04f, new(0.34f, 0, 0x6DB592), new(0.36f, 0.02f, 0x8FD09A), new(0, 0.012f, 0x7DC49A));
        for (var petal = 0; petal < 13; petal++)
        {
            // Eight lie, five stand.
            var stands = petal >= 8;
            // The turns do not collide: petals 0 to 7 lie 45 degrees apart, and petals 8 to 12
            // come to 216, 288, 0, 72 and 144 degrees, an even five.
            using var turned = mesh.At(0, 0.03f, 0, turn: stands ? petal * 72 : petal * 45 + 15);
            // Pitch comes in a second frame inside the turned one, so that each petal lifts along
            // its own direction.
            using var _ = mesh.At(0, 0, 0, pitch: stands ? -52 : -16);
            var paint = stands ? Coral.Lighter(0.55f) : Coral.Lighter(0.25f);
            Vector3 tip = new(0, 0, 0.29f), left = new(-0.115f, 0.03f, 0.17f), right = new(0.115f, 0.03f, 0.17f);
            // Two halves share the line from the heart to the tip; their different tints make the
            // fold visible.
            mesh.TwoSided(default, left, tip, paint.Lighter(0.12f));
            mesh.TwoSided(default, tip, right, paint);
        }

        mesh.Ball(new(0, 0.1f, 0), 0.07f, 0xFFD25E, 7);
    }

    /// <summary>A flat round stone to step on.</summary>
    public static void SteppingStone(MeshBuilder mesh, float size)
    {
        // The sides reach 0.12 below the frame's ground, so the foot stays hidden when the frame
        // lies at the surface.
        mesh.Turned(9, false, 0.06f, new(size * 0.9f, -0.12f, Stone.Darker(0.2f)), new(size, 0, Stone), new(size * 0.92f, 0.045f, Stone.Lighter(0.35f)), new(0, 0.05f, Stone.Lighter(0.2f)));
    }

    /// <summary>Flat and broken by hand, to lie among moss.</summary>
    public static void Flagstone(MeshBuilder mesh, float width, float depth)
    {
        // The outline below has radius 0.5, so width and depth are about the full size of the
        // stone. Height is not stretched, and large stones stay as thin as small ones.
        using var _ = mesh.Stretch(width, 1, depth);
        var hue = mesh.Pick<Hue>(0xC6CEDF, 0xD3D9E6, 0xDFE1E8, 0xD2CCE0);
        mesh.Turned(7, false, 0.10f, new(0.5f, 0.012f, hue.Darker(0.18f)), new(0.47f, 0.035f, hue.Lighter(0.2f)), new(0, 0.035f, hue));
    }

    /// <summary>Three rocks on each other, and a board that reaches out over the water along +z. Feet stand at 0.83.</summary>
    public static void DivingStone(MeshBuilder mesh)
    {
        mesh.Jitter = 0.03f;
        // From bottom to top. The top rock is cut flat at 0.9 of its half height, at 0.69 + 0.09 =
        // 0.78, and the board of 0.05 lies on it with its middle at 0.80; that gives the standing
        // height in the summary. Change these together.
        foreach (var (x, y, z, width, height, depth, hue) in ((float, float, float, float, float, float, Hue)[])[(0, 0.16f, -0.05f, 0.52f, 0.26f, 0.46f, Stone.Darker(0.08f)), (0.04f, 0.44f, -0.08f, 0.42f, 0.20f, 0.40f, Stone), (0, 0.69f, 0.10f, 0.37f, 0.10f, 0.56f, Stone.Lighter(0.25f))])
        {
            // Only the middle rock is turned, by 0.04 * 500 = 20 degrees.
            using var _ = mesh.At(x, y, z, turn: x * 500);
            mesh.Blob(new(width, height, depth), d => d.Y > 0.3f ? hue.Lighter(0.2f) : hue, d => new Vector3(Edge(d.X), Math.Clamp(d.Y * 1.5f, -1, 0.9f), Edge(d.Z)), 9, smooth: false);
        }

        // Set back before the board, so that its edges stay straight.
        mesh.Jitter = 0;
        using (mesh.At(0, 0.80f, 0.42f, pitch: -2))
        {
            mesh.Block(0.34f, 0.05f, 1.05f, WoodLight, 0.018f);
            mesh.Block(new(0, 0.004f, 0.44f), 0.345f, 0.052f, 0.12f, Coral, 0.010f);
        }

        // Pushes values below 1 outwards, 0.5 to about 0.57, for a boxier rock. The power is taken
        // of the absolute value, because a negative base with a broken exponent gives NaN; the
        // sign is put back afterwards.
        static float Edge(float way) => MathF.CopySign(MathF.Pow(MathF.Abs(way), 0.8f), way);
    }

    /// <summary>A trough on two forks. It pours into whatever lies ahead of it.</summary>
    public static void WoodenSpout(MeshBuilder mesh)
    {
        foreach (var z in (ReadOnlySpan<float>)[-0.62f, 0.02f])
        {
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                // Each pair crosses at four fifths of its length, at about 1.15 behind and 0.99 in
                // front. The trough lies in these forks, so their heights must follow its slope.
                mesh.Bar(new(side * 0.20f, -0.1f, z), new(side * -0.05f, z < -0.3f ? 1.46f : 1.26f, z), 0.034f, Wood);
            }
        }

        mesh.Tube(10, [new(0, 1.36f, -0.95f), new(0, 1.02f, 0.48f)], _ => 0.105f, t => t > 0.5f ? WoodLight.Lighter(0.15f) : WoodLight, smooth: false);
        using var _ = mesh.At(0, 1.03f, 0.50f);
        // The water starts at 1.03 and falls 0.92, so it ends at 0.11 above the frame's ground.
        Spill(mesh, 0.13f, 0.92f);
    }

    /// <summary>A line between two posts, long along x, with towels that still drip.</summary>
    public static void TowelLine(MeshBuilder mesh, params ReadOnlySpan<Hue> towels)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.92f, 0, 0), new(side * 0.96f, 1.12f, 0), 0.038f, Wood);
            mesh.Bar(new(side * 0.96f, 1.06f, -0.12f), new(side * 0.96f, 1.06f, 0.12f), 0.024f, WoodDark, 4);
        }

        mesh.Tube(4, Shapes.Curve(8, new(-0.95f, 1.07f, 0), new(0, 0.98f, 0), new(0.95f, 1.07f, 0)), _ => 0.010f, _ => Cream);
        for (var i = 0; i < towels.Length; i++)
        {
            // Each towel gets an equal share of 1.7 and fills 78 percent of it. Two towels are
            // 0.66 wide and hang at x = -0.425 and 0.425; with none, only the line is drawn.
            var width = 1.7f / towels.Length * 0.78f;
            var x = -0.85f + (i + 0.5f) * 1.7f / towels.Length;
            mesh.Sway = 0.25f;
            // The top edge rises towards the posts to follow the sagging line, and every second
            // towel is 0.1 longer.
            Cloth(mesh, x, width, 0.99f + 0.05f * MathF.Abs(x), 0.46f + 0.1f * (i % 2), towels[i]);
            mesh.Sway = 0;
        }
    }

    /// <summary>
    /// Four bands from top to bottom, the third in cream. Each starts where the one above ended, in
    /// height and in z, so the cloth has no gaps while it leans forward from 0.03 to 0.09. It uses
    /// the Sway that the caller has set.
    /// </summary>
    private static void Cloth(MeshBuilder mesh, float x, float width, float top, float length, Hue hue)
    {
        for (var band = 0; band < 4; band++)
        {
            float high = top - length * band / 4, low = top - length * (band + 1) / 4;
            var paint = band == 2 ? Cream : hue;
            float ahead = 0.03f + band * 0.015f, next = 0.03f + (band + 1) * 0.015f;
            mesh.TwoSided(new(x - width / 2, low, next), new(x - width / 2, high, ahead), new(x + width / 2, high, ahead), paint);
            mesh.TwoSided(new(x - width / 2, low, next), new(x + width / 2, high, ahead), new(x + width / 2, low, next), paint);
        }
    }

    /// <summary>Six buckets, as high as a traveler, because somebody had time.</summary>
    public static void BucketTower(MeshBuilder mesh)
    {
        (float X, float Y, float Z)[] places = [(-0.21f, 0, 0.05f), (0.21f, 0, 0.07f), (0, 0, -0.26f), (-0.07f, 0.30f, -0.04f), (0.19f, 0.30f, -0.03f), (0.05f, 0.60f, -0.02f)];
        for (var i = 0; i < places.Length; i++)
        {
            using var _ = mesh.At(places[i].X, places[i].Y, places[i].Z, turn: i * 40);
            // Index 5 is the single bucket on top; it depends on the order of the places, three
            // below, two in the middle, one above.
            Bucket(mesh, i == 5 ? Coral : Teal);
        }
    }

    public static void Bucket(MeshBuilder mesh, Hue band)
    {
        // Two rings at the same height keep the edges of the band sharp instead of blending its
        // hue into the wood. After the rim at 0.28 the profile turns inwards and down to a floor
        // at 0.10, so the bucket is open.
        mesh.Turned(11, false, 0, new(0.14f, 0, Wood), new(0.155f, 0.08f, WoodLight), new(0.158f, 0.08f, band), new(0.168f, 0.15f, band), new(0.168f, 0.15f, WoodLight), new(0.185f, 0.28f, WoodLight.Lighter(0.15f)), new(0.150f, 0.28f, WoodLight.Lighter(0.3f)), new(0.130f, 0.10f, WoodDark), new(0, 0.10f, WoodDark));
    }

    /// <summary>A hut with a curtain instead of a door.</summary>
    public static void BathHut(MeshBuilder mesh)
    {
        mesh.Block(new(0, 0.52f, 0), 1.20f, 1.04f, 0.90f, 0xFBE9CF, 0.03f);
        mesh.Block(new(0, 0.10f, 0), 1.28f, 0.20f, 0.98f, Stone, 0.03f);
        using (mesh.At(0, 1.02f, 0))
        {
            Buildings.GableRoof(mesh, 1.50f, 0.50f, 1.34f, Teal.Darker(0.12f));
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.TwoSided(new(side * 0.59f, 1.03f, -0.45f), new(side * 0.59f, 1.45f, 0), new(side * 0.59f, 1.03f, 0.45f), 0xFBE9CF);
        }

        mesh.Glow = 0.9f;
        // The lit doorway spans 0.14 to 0.86, but the strips in front of it end at 0.45, so light
        // shows below the curtain.
        mesh.Block(new(-0.18f, 0.50f, 0.452f), 0.52f, 0.72f, 0.012f, 0xE9B98A, 0.002f);
        mesh.Glow = 0.25f;
        for (var strip = 0; strip < 3; strip++)
        {
            using var _ = mesh.At(-0.36f + strip * 0.18f, 0.66f, 0.475f, turn: strip * 9 - 9);
            mesh.Block(0.165f, 0.42f, 0.015f, strip == 1 ? Cream : Teal, 0.004f);
        }

        mesh.Glow = 0;
        using (mesh.At(0.36f, 0.62f, 0.455f))
        {
            Buildings.WindowPane(mesh, 0.20f, 0.24f);
        }

        // Stands in front of the doorway, so that the light falls on the ground outside.
        using var lamp = mesh.At(-0.18f, 0.5f, 0.7f);
        mesh.Lamp(0.4f, 1.8f);
    }

    /// <summary>A tray that floats, with tea for whoever is next.</summary>
    public static void FloatingTray(MeshBuilder mesh)
    {
        // The frame's ground is the water line: the foot lies 0.02 below it. The inner floor is at
        // 0.03, the height at which pot and cup are placed.
        mesh.Turned(14, false, 0, new(0.24f, -0.02f, WoodDark), new(0.27f, 0.03f, WoodLight), new(0.27f, 0.055f, WoodLight.Lighter(0.3f)), new(0.23f, 0.05f, Wood), new(0.22f, 0.03f, Wood), new(0, 0.03f, Wood));
        using (mesh.At(-0.08f, 0.03f, 0.03f, turn: 40, scale: 1.1f))
        {
            Furniture.Teapot(mesh, Coral);
        }

        using var cup = mesh.At(0.11f, 0.03f, 0.04f, scale: 1.4f);
        SmallThings.TeaCup(mesh, Cream);
    }
}
