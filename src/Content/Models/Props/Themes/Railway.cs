using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>What stands around at a small station. The house is a <see cref="StationHouse"/>, rails and carriages are in <see cref="Buildings"/>.</summary>
public static class Railway
{
    /// <summary>Boards on posts with a yellow line that nobody steps over. Long along x, the rails lie on the +z side; its top is <see cref="PlatformHeight"/> high.</summary>
    public static void Platform(MeshBuilder mesh, float length, float depth)
    {
        var boards = (int)(length / 0.30f);
        for (var board = 0; board < boards; board++)
        {
            using var _ = mesh.At((board + 0.5f) * length / boards - length / 2, PlatformHeight - 0.03f, mesh.Random(-0.015f, 0.015f), turn: mesh.Random(-0.4f, 0.4f));
            mesh.Block(length / boards - 0.012f, 0.06f, depth, mesh.Pick(WoodLight, WoodLight.Darker(0.05f), WoodLight.Lighter(0.08f)), 0.014f);
        }

        mesh.Block(new(0, PlatformHeight + 0.004f, depth / 2 - 0.16f), length, 0.012f, 0.07f, 0xFFD872, 0.003f);
        mesh.Block(new(0, PlatformHeight - 0.10f, depth / 2 - 0.03f), length, 0.10f, 0.07f, WoodDark, 0.01f);
        for (var x = -length / 2 + 0.25f; x < length / 2; x += 1.05f)
        {
            // The front posts stand on nothing but rock far below.
            mesh.Bar(new(x, -1.7f, depth / 2 - 0.55f), new(x, PlatformHeight - 0.05f, depth / 2 - 0.12f), 0.055f, Wood);
        }
    }

    public const float PlatformHeight = 0.17f;

    /// <summary>A barrel on legs, with a pipe that reaches out along +x.</summary>
    public static void WaterTower(MeshBuilder mesh, Hue cap)
    {
        foreach (var (x, z) in ((float, float)[])[(-0.42f, -0.42f), (0.42f, -0.42f), (-0.42f, 0.42f), (0.42f, 0.42f)])
        {
            mesh.Bar(new(x * 1.15f, 0, z * 1.15f), new(x * 0.9f, 1.42f, z * 0.9f), 0.055f, Wood);
            mesh.Bar(new(x * 1.1f, 0.25f, z * 1.1f), new(-x * 0.95f, 1.15f, z * 0.95f), 0.028f, WoodLight, 4);
        }

        mesh.Turned(14, false, 0, new(0.64f, 1.40f, WoodDark), new(0.68f, 1.44f, WoodDark), new(0.68f, 1.50f, WoodLight));
        for (var stave = 0; stave < 14; stave++)
        {
            using var turned = mesh.At(0, 1.92f, 0, turn: stave * 360f / 14);
            mesh.Block(new(0, 0, 0.585f), 0.265f, 0.88f, 0.06f, stave % 3 == 0 ? WoodLight : stave % 3 == 1 ? WoodLight.Darker(0.07f) : Wood.Lighter(0.1f), 0.014f);
        }

        foreach (var height in (ReadOnlySpan<float>)[1.62f, 2.20f])
        {
            mesh.Turned(14, false, 0, new(0.625f, height, Iron), new(0.635f, height + 0.01f, Iron), new(0.635f, height + 0.06f, Iron.Lighter(0.1f)), new(0.62f, height + 0.07f, Iron));
        }

        mesh.Turned(14, false, 0, new(0.76f, 2.33f, cap.Darker(0.1f)), new(0.74f, 2.40f, cap), new(0.34f, 2.66f, cap.Lighter(0.08f)), new(0, 2.78f, cap.Lighter(0.18f)));
        mesh.Tube(8, Shapes.Curve(7, new(0.5f, 1.62f, 0), new(0.95f, 1.68f, 0), new(1.22f, 1.52f, 0), new(1.25f, 1.18f, 0)), _ => 0.055f, _ => Iron);
    }

    /// <summary>A flat cart with other people's suitcases.</summary>
    public static void LuggageCart(MeshBuilder mesh)
    {
        mesh.Block(new(0, 0.28f, 0), 1.16f, 0.07f, 0.62f, WoodLight, 0.02f);
        foreach (var (x, z) in ((float, float)[])[(-0.38f, -0.33f), (0.38f, -0.33f), (-0.38f, 0.33f), (0.38f, 0.33f)])
        {
            using var _ = mesh.At(x, 0.15f, z, pitch: 90);
            mesh.Turned(10, false, 0, new(0, -0.02f, Iron), new(0.14f, -0.02f, Iron), new(0.15f, 0, Iron), new(0.14f, 0.02f, Iron), new(0.07f, 0.03f, 0xEDBE68), new(0, 0.03f, 0xEDBE68));
        }

        mesh.Tube(6, [new(-0.56f, 0.30f, 0.22f), new(-0.74f, 0.74f, 0.22f), new(-0.74f, 0.74f, -0.22f), new(-0.56f, 0.30f, -0.22f)], _ => 0.024f, _ => Iron, smooth: false);
        foreach (var (x, y, z, turn, paint) in ((float, float, float, float, Hue)[])[(-0.24f, 0.315f, 0.02f, 4, 0xE07F6C), (0.28f, 0.315f, 0.05f, -12, 0x7FB9C9), (-0.05f, 0.615f, 0.02f, 14, 0xF5CB74)])
        {
            using var _ = mesh.At(x, y, z, turn);
            Suitcase(mesh, paint);
        }
    }

    public static void Suitcase(MeshBuilder mesh, Hue leather)
    {
        using (mesh.At(0, 0.15f, 0))
        {
            mesh.Block(0.46f, 0.30f, 0.19f, leather, 0.035f);
            foreach (var x in (ReadOnlySpan<float>)[-0.13f, 0.13f])
            {
                mesh.Block(new(x, 0, 0), 0.045f, 0.306f, 0.197f, leather.Darker(0.25f), 0.004f);
            }
        }

        mesh.Tube(5, Shapes.Curve(5, new(-0.07f, 0.30f, 0), new(0, 0.375f, 0), new(0.07f, 0.30f, 0)), _ => 0.014f, _ => leather.Darker(0.3f));
    }

    /// <summary>Four boards of hats that somebody left on the train. All of them have been waited for at least once.</summary>
    public static void HatShelf(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Block(new(side * 0.62f, 0.58f, 0), 0.06f, 1.16f, 0.32f, Wood, 0.015f);
        }

        Hue[] felts = [0xE07F6C, 0xF5CB74, 0x7FB9C9, 0x8FC7A5, 0xC9B7F0, 0xF4B6BE, Cream, 0x5F7FB0];
        for (var board = 0; board < 3; board++)
        {
            using var shelf = mesh.At(0, 0.20f + board * 0.40f, 0);
            mesh.Block(1.24f, 0.045f, 0.34f, WoodLight, 0.012f);
            for (var hat = 0; hat < 3; hat++)
            {
                using var _ = mesh.At(-0.38f + hat * 0.38f, 0.025f, 0.01f, turn: hat * 50 + board * 30, scale: 0.95f + (hat + board) % 2 * 0.12f);
                Hat(mesh, felts[(board * 3 + hat) % felts.Length], (board + hat) % 3);
            }
        }
    }

    private static void Hat(MeshBuilder mesh, Hue felt, int shape)
    {
        var (brim, top) = shape switch { 0 => (0.155f, 0.15f), 1 => (0.12f, 0.20f), _ => (0.165f, 0.11f) };
        mesh.Turned(11, false, 0, new(brim, 0, felt.Darker(0.1f)), new(brim, 0.014f, felt.Lighter(0.1f)), new(0.095f, 0.022f, felt.Darker(0.25f)), new(0.095f, 0.055f, felt.Darker(0.25f)), new(0.09f, 0.056f, felt), new(0.082f, top, felt.Lighter(0.1f)), new(0, top + (shape == 2 ? 0.03f : 0), felt.Lighter(0.15f)));
    }

    /// <summary>A board with a roof of its own and one line on it.</summary>
    public static void Timetable(MeshBuilder mesh, Hue roof)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.36f, 0, 0), new(side * 0.36f, 1.16f, 0), 0.036f, Wood);
        }

        using (mesh.At(0, 0.78f, 0.03f))
        {
            mesh.Block(0.80f, 0.52f, 0.05f, 0x5F7FB0, 0.015f);
            using var line = mesh.At(-0.06f, 0.10f, 0.03f);
            mesh.Block(0.46f, 0.045f, 0.01f, Cream, 0.003f);
            mesh.Block(new(0.33f, 0, 0), 0.06f, 0.06f, 0.012f, 0xFFD872, 0.003f);
        }

        using var above = mesh.At(0, 1.10f, 0);
        Buildings.GableRoof(mesh, 0.98f, 0.16f, 0.40f, roof);
    }

    /// <summary>A bell on a post. Its frame is the post's foot; the bell itself hangs at <see cref="BellHeight"/>.</summary>
    public static void BellPost(MeshBuilder mesh)
    {
        mesh.Turned(7, false, 0, new(0.07f, -0.02f, WoodDark), new(0.045f, 1.34f, Wood), new(0, 1.37f, WoodLight));
        mesh.Tube(6, Shapes.Curve(5, new(0, 1.14f, 0), new(0.16f, 1.27f, 0), new(0.30f, 1.22f, 0)), _ => 0.022f, _ => Iron);
    }

    public const float BellHeight = 1.20f, BellAside = 0.30f;

    public static void Bell(MeshBuilder mesh)
    {
        Hue brass = 0xEDBE68;
        mesh.Turned(12, false, 0, new(0, -0.20f, brass.Darker(0.3f)), new(0.14f, -0.235f, brass.Lighter(0.25f)), new(0.145f, -0.215f, brass), new(0.10f, -0.12f, brass), new(0.075f, -0.04f, brass.Lighter(0.1f)), new(0, 0, brass.Lighter(0.2f)));
        mesh.Ball(new(0, -0.25f, 0), 0.034f, Iron, 6);
    }

    /// <summary>An open door in the right side of a wagon, with warm light behind it. The frame is that of the wagon.</summary>
    public static void Doorway(MeshBuilder mesh)
    {
        using var _ = mesh.At(0.325f, 0.54f, 0, turn: 90);
        mesh.Block(0.36f, 0.56f, 0.03f, Cream, 0.01f);
        mesh.Glow = 1.25f;
        mesh.Block(new(0, 0, 0.012f), 0.29f, 0.50f, 0.02f, 0xFFDFA0, 0.003f);
        mesh.Glow = 0;
        mesh.Block(new(0, -0.30f, 0.05f), 0.34f, 0.03f, 0.10f, WoodLight, 0.008f);
    }

    /// <summary>Closes the doorway and slides along the wagon, over its own z.</summary>
    public static void DoorPanel(MeshBuilder mesh, Hue paint)
    {
        using var _ = mesh.At(0.352f, 0.54f, 0, turn: 90);
        mesh.Block(0.30f, 0.51f, 0.025f, paint, 0.012f);
        using var pane = mesh.At(0, 0.10f, 0.012f);
        Buildings.WindowPane(mesh, 0.13f, 0.16f);
    }

    /// <summary>A plank on two wheels for one, on a single rail: who is in no hurry need not wait for the train. Its rider sits at the frame's ground, ahead is +z.</summary>
    public static void RailScooter(MeshBuilder mesh)
    {
        mesh.Block(new(0, -0.035f, 0), 0.22f, 0.05f, 0.74f, 0xE07F6C, 0.018f);
        foreach (var z in (ReadOnlySpan<float>)[-0.25f, 0.25f])
        {
            using var _ = mesh.At(0, -0.115f, z, roll: 90);
            mesh.Turned(10, false, 0, new(0, -0.035f, 0xEDBE68), new(0.075f, -0.04f, Iron), new(0.085f, 0, Iron), new(0.075f, 0.04f, Iron), new(0, 0.035f, 0xEDBE68));
        }

        mesh.Bar(new(0, -0.02f, 0.33f), new(0, 0.40f, 0.37f), 0.016f, Iron, 5);
        mesh.Bar(new(-0.14f, 0.40f, 0.37f), new(0.14f, 0.40f, 0.37f), 0.02f, WoodDark, 6);
        mesh.Bar(new(0, -0.02f, -0.35f), new(0, 0.52f, -0.38f), 0.011f, Cream, 4);
        Camp.Pennant(mesh, new(0, 0.45f, -0.38f), 0xFFD872);
    }

    /// <summary>Where rails end: a buffer across them, facing +z.</summary>
    public static void Buffer(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.24f, 0, -0.28f), new(side * 0.24f, 0.44f, 0), 0.045f, WoodDark);
            mesh.Bar(new(side * 0.24f, 0, 0.06f), new(side * 0.24f, 0.44f, 0), 0.045f, WoodDark);
        }

        mesh.Block(new(0, 0.42f, 0.04f), 0.82f, 0.17f, 0.09f, 0xE07F6C, 0.02f);
    }
}
