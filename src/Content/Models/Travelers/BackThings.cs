/*
 * Makes the things that travelers wear on their backs, each as a Worn that pairs the back socket
 * with a function that builds its mesh. Measures are taken from the socket, so negative z leads
 * away from the body. Parts that need a turn or a place of their own are built in a frame from At,
 * which ends with its using. Backpack, Guitar, Roll, Case, Kite and Swirl call Straps, while the
 * wings and the cape go without. Sway stays set on the builder, so Kite sets it back to 0 once the
 * tail is done.
 */
namespace Tindra.Content.Models;

/// <summary>Worn on the back; the origin lies on the skin between the shoulders, +z is where the traveler looks.</summary>
public static class BackThings
{
    public static Worn Backpack(Hue canvas, Hue blanket) => new(Socket.Back, mesh =>
    {
        using var _ = mesh.At(0, 0.01f, -0.085f);
        mesh.Block(0.25f, 0.27f, 0.14f, canvas, 0.045f);
        mesh.Block(new(0, -0.045f, -0.075f), 0.165f, 0.115f, 0.05f, canvas.Lighter(0.16f), 0.02f);
        using (mesh.At(0, 0.175f, -0.01f, roll: 90))
        {
            mesh.Turned(14, false, 0, new(0, -0.185f, 0xFFF3DC), new(0.045f, -0.185f, 0xFFF3DC), new(0.066f, -0.183f, blanket.Lighter(0.2f)), new(0.068f, -0.17f, blanket), new(0.068f, 0.17f, blanket), new(0.066f, 0.183f, blanket.Lighter(0.2f)), new(0.045f, 0.185f, 0xFFF3DC), new(0, 0.185f, 0xFFF3DC));
        }

        Straps(mesh, canvas.Darker(0.25f), 0.085f);
    });

    public static Worn Guitar(Hue wood) => new(Socket.Back, mesh =>
    {
        using (mesh.At(0, -0.01f, -0.055f, roll: 34))
        {
            SmallThings.Guitar(mesh, wood);
        }

        Straps(mesh, 0xE58C72, 0);
    });

    public static Worn LeafWings(Hue wing) => new(Socket.Back, mesh =>
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var _ = mesh.At(side * 0.05f, 0.03f, -0.045f, turn: side * -24, roll: side * -38);
            // Adding 0.85 moves the ball up until it hangs by its lower end: with a radius of 0.20
            // the leaf reaches from 0.03 below the joint to 0.37 above it.
            mesh.Blob(new(0.105f, 0.20f, 0.016f), d => wing.Lighter(0.35f * (d.Y + 1) / 2), d => d + new Vector3(0, 0.85f, 0), 14);
            // This frame lies within the one above, so the small leaf is rolled by 38 + 62 = 100
            // degrees in all and points a little below the level.
            using var __ = mesh.At(0, 0, 0, roll: side * -62);
            mesh.Blob(new(0.075f, 0.125f, 0.014f), d => wing.Lighter(0.2f), d => d + new Vector3(0, 0.85f, 0), 12);
        }
    });

    /// <summary>A blanket, rolled and strapped.</summary>
    public static Worn Roll(Hue wool, Hue stripe) => new(Socket.Back, mesh =>
    {
        using (mesh.At(0, 0.02f, -0.075f, roll: 90))
        {
            // Where the hue changes, two rings of one radius lie only 0.002 apart, so the stripes
            // keep sharp edges.
            mesh.Turned(16, false, 0, new(0, -0.20f, 0xFFF3DC), new(0.05f, -0.20f, 0xFFF3DC), new(0.082f, -0.197f, wool), new(0.085f, -0.12f, wool), new(0.085f, -0.118f, stripe), new(0.085f, -0.07f, stripe), new(0.085f, -0.068f, wool), new(0.085f, 0.068f, wool), new(0.085f, 0.07f, stripe), new(0.085f, 0.118f, stripe), new(0.085f, 0.12f, wool), new(0.082f, 0.197f, wool), new(0.05f, 0.20f, 0xFFF3DC), new(0, 0.20f, 0xFFF3DC));
        }

        Straps(mesh, 0x94684F, 0.085f);
    });

    /// <summary>A suitcase with worn corners, carried like a rucksack.</summary>
    public static Worn Case(Hue leather) => new(Socket.Back, mesh =>
    {
        using (mesh.At(0, -0.005f, -0.07f))
        {
            mesh.Block(0.32f, 0.235f, 0.105f, leather, 0.022f);
            mesh.Block(0.327f, 0.035f, 0.112f, leather.Darker(0.28f), 0.006f);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                mesh.Block(new(side * 0.085f, 0, -0.055f), 0.035f, 0.045f, 0.014f, 0xEDBE68, 0.005f);
            }

            mesh.Tube(6, Shapes.Curve(6, new(-0.05f, 0.115f, 0), new(0, 0.165f, 0), new(0.05f, 0.115f, 0)), _ => 0.013f, _ => leather.Darker(0.3f));
        }

        Straps(mesh, leather.Darker(0.28f), 0.085f);
    });

    /// <summary>A kite that has not flown yet today, with its tail of bows.</summary>
    public static Worn Kite(Hue first, Hue second) => new(Socket.Back, mesh =>
    {
        using (mesh.At(0, 0.04f, -0.045f, roll: -14, pitch: -6))
        {
            Vector3 top = new(0, 0.27f, 0), low = new(0, -0.24f, 0), left = new(-0.19f, 0.07f, 0.012f), right = new(0.19f, 0.07f, 0.012f), middle = new(0, 0.07f, -0.02f);
            // The four panels share a middle that lies behind the corners, which makes the kite
            // hollow, and those opposite each other have the same hue.
            mesh.TwoSided(top, middle, left, first);
            mesh.TwoSided(top, right, middle, second);
            mesh.TwoSided(low, left, middle, second);
            mesh.TwoSided(low, middle, right, first);
            mesh.Bar(top, low, 0.008f, 0xC08F69, 5);
            mesh.Bar(left, right, 0.008f, 0xC08F69, 5);
            mesh.Sway = 0.3f;
            for (var bow = 0; bow < 4; bow++)
            {
                using var _ = mesh.At(0.014f * MathF.Sin(bow * 2.2f), -0.275f - bow * 0.05f, -0.006f * bow, roll: bow * 40);
                mesh.TwoSided(new(-0.035f, 0.018f, 0), new(0, 0, 0), new(-0.035f, -0.018f, 0), bow % 2 == 0 ? first : second);
                mesh.TwoSided(new(0.035f, 0.018f, 0), new(0.035f, -0.018f, 0), new(0, 0, 0), bow % 2 == 0 ? first : second);
            }

            mesh.Sway = 0;
        }

        Straps(mesh, 0xFFF3DC, 0);
    });

    /// <summary>A cape down to the knees, open in front.</summary>
    public static Worn Cape(Hue cloth, Hue lining) => new(Socket.Back, mesh =>
    {
        const int folds = 15;
        var outer = new Vector3[5, folds];
        // Filled from the other end of each row, so that its faces look the other way, and 0.012
        // nearer to the axis than the outside, so that the two don't coincide.
        var inner = new Vector3[5, folds];
        // The body's own axis lies ahead of the socket.
        const float axis = 0.135f, below = -0.29f;
        for (var row = 0; row < 5; row++)
        {
            for (var fold = 0; fold < folds; fold++)
            {
                // Zero degrees is straight behind. The 15 folds are 224 / 14 = 16 degrees apart,
                // from -112 to 112, which leaves 136 degrees open in front.
                var (sin, cos) = MathF.SinCos((-112 + fold * 224f / (folds - 1)) * MathF.PI / 180);
                var (radius, height) = row switch { 0 => (0.275f, 0.11f), 1 => (0.252f, 0.17f), 2 => (0.215f, 0.28f), 3 => (0.165f, 0.385f), _ => (0.125f, 0.455f) };
                // Every second fold is drawn in, by 7 % at the hem and less with each row: 0.93 at
                // row 0, 0.965 at row 2 and 1 at the neck. With an odd number of folds both edges
                // stay out.
                radius *= fold % 2 == 0 ? 1 : 1 - 0.07f * (4 - row) / 4f;
                var point = new Vector3(sin * radius, height + below, axis - cos * radius);
                (outer[row, fold], inner[row, folds - 1 - fold]) = (point, point + new Vector3(-sin, 0, cos) * 0.012f);
            }
        }

        mesh.Grid(outer, (row, _) => row == 0 ? cloth.Darker(0.08f) : cloth.Lighter(0.04f * row), closed: false, smooth: true);
        mesh.Grid(inner, (_, _) => lining, closed: false, smooth: true);
        mesh.Ball(new(0, 0.145f, axis + 0.118f), 0.022f, 0xEDBE68, 8);
    });

    /// <summary>A bag like a snail's house.</summary>
    public static Worn Swirl(Hue shell) => new(Socket.Back, mesh =>
    {
        using (mesh.At(0, -0.005f, -0.03f, roll: 8))
        {
            // The front is cut off at 0.2 * 0.125 = 0.025, which ends 0.005 behind the skin, as
            // the frame lies at -0.03.
            mesh.Blob(new(0.165f, 0.165f, 0.125f), d => shell.Lighter(0.2f * MathF.Max(0, d.Y)), d => d with { Z = MathF.Min(d.Z, 0.2f) }, 20);
            // The line of the spiral runs over the dome, from the rim to the middle.
            mesh.Tube(6, [.. Enumerable.Range(0, 40).Select(i => OnDome(0.94f * (1 - i / 41f), i * 0.36f))], t => 0.015f * (1.1f - 0.5f * t), _ => shell.Darker(0.42f));
            mesh.Tube(8, Shapes.Curve(5, new(-0.10f, -0.125f, 0), new(0, -0.165f, 0), new(0.10f, -0.125f, 0)), _ => 0.030f, _ => 0xFFF3DC);

            // Part is the share of the shell's radius and must not go beyond 1, or the root is not
            // a number; here it runs from 0.94 down to about 0.05. The depth follows the dome, and
            // the last 0.004 lifts the line off it.
            static Vector3 OnDome(float part, float turn) => new(MathF.Sin(turn) * part * 0.165f, -MathF.Cos(turn) * part * 0.165f, -0.125f * MathF.Sqrt(1 - part * part) - 0.004f);
        }

        Straps(mesh, 0x94684F, 0.085f);
    });

    /// <summary>Wide dark wings with pointed fingers.</summary>
    public static Worn BatWings(Hue skin) => new(Socket.Back, mesh =>
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Vector3 root = new(side * 0.04f, 0.06f, -0.02f), joint = new(side * 0.24f, 0.20f, -0.09f), low = new(side * 0.05f, -0.15f, -0.03f);
            // The last tip is the point at the body, so each of the three panels below can reach
            // for the next tip without running past the end.
            Vector3[] tips = [new(side * 0.46f, 0.05f, -0.13f), new(side * 0.36f, -0.10f, -0.11f), new(side * 0.21f, -0.18f, -0.08f), low];
            mesh.Tube(6, [root, joint, tips[0]], t => 0.018f - 0.008f * t, _ => skin.Darker(0.2f));
            for (var finger = 0; finger < 3; finger++)
            {
                // Cloth is drawn in between two fingers.
                var hem = Vector3.Lerp(tips[finger], tips[finger + 1], 0.5f) + (joint - tips[finger]) * 0.22f;
                mesh.TwoSided(joint, tips[finger], hem, skin.Lighter(0.05f * finger));
                mesh.TwoSided(joint, hem, tips[finger + 1], skin.Lighter(0.05f * finger + 0.03f));
                mesh.Bar(joint, tips[finger + 1], 0.007f, skin.Darker(0.2f), 5);
            }

            mesh.TwoSided(joint, low, root, skin);
        }
    });

    /// <summary>
    /// With apart above 0 there are two mirrored straps, over the shoulders and back under the
    /// arms. With 0 there is a single one, which starts at x = 0.06, crosses the chest through
    /// 0.012 and ends at -0.17 on the other side.
    /// </summary>
    private static void Straps(MeshBuilder mesh, Hue hue, float apart)
    {
        foreach (var side in apart > 0 ? (ReadOnlySpan<int>)[-1, 1] : [1])
        {
            var x = apart > 0 ? apart : 0.06f;
            mesh.Tube(6, Shapes.Curve(10, new(side * x, 0.10f, -0.02f), new(side * x, 0.165f, 0.12f), new(side * x * (apart > 0 ? 1.25f : 0.2f), 0.08f, 0.275f), new(apart > 0 ? side * x * 1.5f : -0.14f, -0.06f, 0.27f), new(apart > 0 ? side * 0.15f : -0.17f, -0.12f, 0.10f)), _ => 0.0145f, _ => hue);
        }
    }
}
