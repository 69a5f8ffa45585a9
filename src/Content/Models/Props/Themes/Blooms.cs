using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>What a clock made of flowers needs.</summary>
public static class Blooms
{
    private const int Petals = 7;

    /// <summary>A closed bud, as high as two travelers, lit from inside at night. Its front petal is missing: that one opens by itself.</summary>
    public static void GreatBud(MeshBuilder mesh, Hue hue)
    {
        mesh.Glow = 0.42f;
        for (var petal = 1; petal < Petals; petal++)
        {
            using var _ = mesh.At(0, 0, 0, turn: petal * 360f / Petals);
            Petal(mesh, petal % 2 == 0 ? hue : hue.Lighter(0.16f), 0.62f);
        }

        mesh.Glow = 0;
        for (var leaf = 0; leaf < 6; leaf++)
        {
            using var turned = mesh.At(0, 0, 0, turn: leaf * 60 + 30);
            using var _ = mesh.At(0, 0.02f, 0.34f, pitch: 34);
            Shell(mesh, 0x8CCB8C, 0.20f, 0.62f, 0.05f, 6);
        }
    }

    /// <summary>The petal that looks out first. The frame is the foot of the bud, +z is where it opens.</summary>
    public static void FirstPetal(MeshBuilder mesh, Hue hue)
    {
        mesh.Glow = 0.42f;
        Petal(mesh, hue.Lighter(0.2f), 0.60f);
        mesh.Glow = 0;
    }

    /// <summary>Seen from outside it swells, then closes over the middle.</summary>
    private static void Petal(MeshBuilder mesh, Hue hue, float belly)
    {
        const int rows = 8, columns = 5;
        var outer = new Vector3[rows, columns];
        var inner = new Vector3[rows, columns];
        for (var row = 0; row < rows; row++)
        {
            var t = row / (rows - 1f);
            var reach = belly * (0.42f + 0.9f * MathF.Sin(MathF.PI * (0.08f + 0.87f * MathF.Pow(t, 0.85f)))) * (1 - 0.25f * t - 0.52f * MathF.Pow(t, 7));
            for (var column = 0; column < columns; column++)
            {
                var u = column / (columns - 1f) * 2 - 1;
                var width = 34 * (1 - 0.72f * t * t * t);
                var (sin, cos) = MathF.SinCos(-u * width * MathF.PI / 180);
                // A keel along the middle catches the light.
                var point = new Vector3(sin * reach, 0.05f + 2.05f * t - 0.10f * MathF.Abs(u) * t, cos * reach * (1 + 0.05f * (1 - MathF.Abs(u))));
                outer[row, column] = point;
                inner[row, columns - 1 - column] = point * new Vector3(0.97f, 1, 0.97f);
            }
        }

        mesh.Grid(outer, (row, column) => hue.Darker(0.14f * (1 - row / 7f)).Lighter(row > 5 ? 0.30f : column == 2 ? 0.16f : 0), closed: false, smooth: true);
        mesh.Grid(inner, (_, _) => hue.Lighter(0.4f), closed: false, smooth: true);
    }

    /// <summary>A leaf that stands up and bends outwards.</summary>
    private static void Shell(MeshBuilder mesh, Hue hue, float width, float height, float bend, int rows)
    {
        var points = new Vector3[rows, 3];
        var back = new Vector3[rows, 3];
        for (var row = 0; row < rows; row++)
        {
            var t = row / (rows - 1f);
            var half = width * MathF.Sin(MathF.PI * (0.18f + 0.82f * t));
            for (var column = 0; column < 3; column++)
            {
                points[row, column] = new Vector3((1 - column) * half, height * t, bend * MathF.Sin(t * 3) - (column == 1 ? 0 : 0.03f));
                back[row, 2 - column] = points[row, column];
            }
        }

        mesh.Grid(points, (row, _) => hue.Lighter(0.05f * row), closed: false, smooth: false);
        mesh.Grid(back, (row, _) => hue.Darker(0.08f), closed: false, smooth: false);
    }

    /// <summary>One step of a round stair: a low wall of cream stone with soil on top. World units around the frame's origin.</summary>
    /// <param name="low">Where the wall begins.</param>
    public static void RoundStep(MeshBuilder mesh, float outer, float inner, float low, float high, Hue wall, Hue top)
    {
        var sides = Math.Max(20, (int)(outer * 6.5f));
        (float Radius, float Height, Hue Hue)[] rows =
            [(outer, low - 0.05f, wall.Darker(0.2f)), (outer, high - 0.04f, wall), (outer - 0.05f, high + 0.035f, wall.Lighter(0.4f)), (outer - 0.13f, high + 0.03f, top), (inner - 0.02f, high, top.Darker(0.05f))];
        var points = new Vector3[rows.Length, sides];
        for (var side = 0; side < sides; side++)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
            for (var row = 0; row < rows.Length; row++)
            {
                points[row, side] = new Vector3(cos * rows[row].Radius, rows[row].Height, sin * rows[row].Radius);
            }
        }

        mesh.Jitter = 0.03f;
        mesh.Grid(points, (row, _) => rows[row].Hue, closed: true, smooth: false);
        mesh.Jitter = 0;
    }

    /// <summary>A flower that is awake: five broad petals that look up and to the player. It is read from afar, so it is all face.</summary>
    public static void Open(MeshBuilder mesh, Hue hue)
    {
        mesh.Sway = 0.4f;
        using var _ = mesh.At(0, 0.15f, 0, pitch: -24);
        for (var petal = 0; petal < 5; petal++)
        {
            using var turned = mesh.At(Vector3.Zero, turn: petal * 72);
            Vector3 root = default, tip = new(0, 0.02f, 0.17f), left = new(-0.072f, 0.035f, 0.12f), right = new(0.072f, 0.035f, 0.12f);
            mesh.Triangle(root, left, tip, hue.Darker(0.1f), hue.Lighter(0.25f), hue.Lighter(0.15f));
            mesh.Triangle(root, tip, right, hue.Darker(0.1f), hue.Lighter(0.1f), hue);
            // Whoever stands among them sees them from behind.
            mesh.Triangle(root, tip, left, hue);
            mesh.Triangle(root, right, tip, hue.Darker(0.08f));
        }

        mesh.Turned(5, false, 0, new(0.05f, 0.01f, 0xF5B94E), new(0, 0.05f, 0xFFDD7A));
        mesh.Sway = 0;
    }

    /// <summary>A flower that sleeps: a green bud with a tip of color.</summary>
    public static void Closed(MeshBuilder mesh, Hue hue)
    {
        mesh.Sway = 0.4f;
        // There are hundreds.
        mesh.Turned(4, false, 0.1f, new(0.034f, 0, 0x8CCB8C), new(0.042f, 0.07f, hue), new(0, 0.125f, hue));
        mesh.Sway = 0;
    }

    /// <summary>Pegs with cans in three colors.</summary>
    public static void CanRack(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.52f, 0, 0), new(side * 0.52f, 0.74f, 0), 0.038f, Wood);
        }

        mesh.Block(new(0, 0.66f, 0), 1.16f, 0.10f, 0.06f, WoodLight, 0.015f);
        mesh.Block(new(0, 0.16f, 0.02f), 1.10f, 0.05f, 0.26f, WoodLight, 0.012f);
        foreach (var (x, y, tin) in ((float, float, Hue)[])[(-0.32f, 0.50f, 0xFFDD80), (0.02f, 0.50f, 0xC9B7F0), (0.35f, 0.50f, 0x8FC7A5), (-0.18f, 0.29f, 0xF4B6BE)])
        {
            using var _ = mesh.At(x, y, 0.08f, turn: 90, scale: 1.25f);
            SmallThings.WateringCan(mesh, tin);
        }
    }

    /// <summary>A small cupboard, a drawer for every kind of seed.</summary>
    public static void SeedDrawers(MeshBuilder mesh)
    {
        mesh.Block(new(0, 0.42f, 0), 0.86f, 0.76f, 0.34f, WoodLight, 0.03f);
        mesh.Block(new(0, 0.83f, 0), 0.96f, 0.06f, 0.44f, Wood, 0.02f);
        Hue[] paints = [0xFFDD80, 0xC9B7F0, Cream, 0xC0E29B, 0xF4B6BE, 0xFFDD80, Cream, 0xC9B7F0, 0xC0E29B];
        for (var drawer = 0; drawer < 9; drawer++)
        {
            // One is never quite closed.
            using var _ = mesh.At(-0.27f + drawer % 3 * 0.27f, 0.19f + drawer / 3 * 0.23f, drawer == 5 ? 0.235f : 0.17f);
            mesh.Block(0.235f, 0.19f, 0.06f, paints[drawer], 0.012f);
            mesh.Ball(new(0, 0, 0.04f), 0.022f, 0xEDBE68, 6);
        }

        using var pot = mesh.At(0.25f, 0.86f, 0);
        mesh.Turned(8, false, 0, new(0.06f, 0, 0xE58C72), new(0.09f, 0.12f, 0xE58C72), new(0.075f, 0.115f, 0x9A7565), new(0, 0.11f, 0x9A7565));
        Plants.Flower(mesh, 0xFFDD80, 0.3f);
    }

    /// <summary>A dial on a short column. It is right as long as the sun shines.</summary>
    public static void Sundial(MeshBuilder mesh)
    {
        Hue stone = 0xE6DBD6;
        mesh.Turned(8, false, 0.02f, new(0.26f, 0, stone.Darker(0.12f)), new(0.26f, 0.08f, stone), new(0.14f, 0.13f, stone), new(0.12f, 0.48f, stone), new(0.33f, 0.54f, stone.Darker(0.05f)), new(0.34f, 0.60f, stone.Lighter(0.3f)), new(0.29f, 0.615f, Cream), new(0, 0.615f, Cream));
        for (var hour = 0; hour < 9; hour++)
        {
            using var turned = mesh.At(0, 0.62f, 0, turn: hour * 40);
            mesh.Block(new(0, 0, 0.23f), 0.03f, 0.012f, 0.07f, hour % 3 == 0 ? 0xC9A3E8 : 0xEDBE68, 0.003f);
        }

        mesh.TwoSided(new(0, 0.61f, -0.16f), new(0, 0.86f, 0.16f), new(0, 0.61f, 0.16f), 0xEDBE68);
    }

    /// <summary>A pole with long ribbons that the wind plays with.</summary>
    public static void RibbonPole(MeshBuilder mesh, params Hue[] silks)
    {
        mesh.Turned(7, false, 0, new(0.06f, -0.03f, Cream.Darker(0.1f)), new(0.04f, 2.3f, Cream), new(0, 2.32f, Cream));
        mesh.Ball(new(0, 2.38f, 0), 0.085f, 0xEDBE68, 9);
        mesh.Sway = 0.5f;
        for (var ribbon = 0; ribbon < silks.Length; ribbon++)
        {
            var (sin, cos) = MathF.SinCos((ribbon * 360f / silks.Length + 20) * MathF.PI / 180);
            var line = Shapes.Curve(7, new(0, 2.24f, 0), new(cos * 0.5f + 0.2f, 2.12f, sin * 0.35f), new(cos * 0.72f + 0.5f, 1.66f, sin * 0.5f), new(cos * 0.85f + 0.95f, 1.5f, sin * 0.55f));
            for (var i = 0; i + 1 < line.Length; i++)
            {
                Vector3 half = new(0, 0.055f, 0), a = line[i], b = line[i + 1];
                mesh.TwoSided(a + half, b + half, b - half, silks[ribbon]);
                mesh.TwoSided(a + half, b - half, a - half, silks[ribbon].Lighter(0.06f));
            }
        }

        mesh.Sway = 0;
    }

    public static void Butterfly(MeshBuilder mesh, Hue wings)
    {
        mesh.Bar(new(0, 0, -0.07f), new(0, 0.01f, 0.08f), 0.013f, 0x5B4550, 5);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.TwoSided(new(0, 0.01f, 0.05f), new(side * 0.16f, 0.10f, 0.13f), new(side * 0.13f, 0.08f, -0.01f), wings);
            mesh.TwoSided(new(0, 0.01f, 0.02f), new(side * 0.13f, 0.08f, -0.01f), new(side * 0.10f, 0.06f, -0.11f), wings.Lighter(0.3f));
        }
    }

    /// <summary>Three bees on their way around the frame's origin.</summary>
    public static void Bees(MeshBuilder mesh, float reach)
    {
        for (var bee = 0; bee < 3; bee++)
        {
            using var turned = mesh.At(0, bee * 0.22f - 0.2f, 0, turn: bee * 131);
            using var _ = mesh.At(reach * (1 - bee * 0.17f), 0, 0, scale: 0.42f, pitch: -10);
            mesh.Blob(new(0.12f, 0.11f, 0.17f), d => d.Z is > -0.6f and < -0.1f or > 0.35f ? 0x5B4550 : 0xFFD25E, null, 9);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                mesh.TwoSided(new(side * 0.05f, 0.08f, 0), new(side * 0.26f, 0.24f, -0.14f), new(side * 0.10f, 0.22f, 0.08f), 0xF4FAFC);
            }
        }
    }
}
