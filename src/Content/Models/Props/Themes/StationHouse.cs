using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>A long house under a red roof and its clock, whose face and hands are built by themselves.</summary>
public static class StationHouse
{
    /// <summary>Middle of the clock and its half width, in the frame of the house.</summary>
    public const float ClockHeight = 1.72f, ClockAhead = 0.80f, ClockSize = 0.27f;

    /// <summary>With a ticket window, a door and a gable for the clock.</summary>
    public static void Build(MeshBuilder mesh, Hue wall, Hue roof)
    {
        const float length = 3.3f, height = 1.12f, depth = 1.25f;
        mesh.Block(new(0, height / 2, 0), length, height, depth, wall, 0.03f);
        mesh.Block(new(0, 0.12f, 0), length + 0.08f, 0.24f, depth + 0.08f, wall.Darker(0.16f), 0.03f);
        using (mesh.At(0, height - 0.05f, 0))
        {
            Buildings.GableRoof(mesh, length + 0.5f, 0.78f, depth + 0.72f, roof);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.TwoSided(new(side * length / 2, height - 0.03f, -depth / 2), new(side * length / 2, height + 0.52f, 0), new(side * length / 2, height - 0.03f, depth / 2), wall);
        }

        using (mesh.At(0, 0.38f, depth / 2 + 0.01f))
        {
            mesh.Block(0.50f, 0.76f, 0.06f, Cream, 0.015f);
            using var door = mesh.At(0, -0.02f, 0.015f);
            mesh.Block(0.40f, 0.70f, 0.06f, roof.Darker(0.12f), 0.02f);
            mesh.Ball(new(0.13f, 0, 0.04f), 0.022f, 0xEDBE68, 6);
        }

        using (mesh.At(-1.22f, 0.56f, depth / 2 + 0.02f))
        {
            Buildings.WindowPane(mesh, 0.34f, 0.42f);
        }

        using (mesh.At(-0.66f, 0.56f, depth / 2 + 0.02f))
        {
            Buildings.WindowPane(mesh, 0.34f, 0.42f);
        }

        TicketWindow(mesh, 0.98f, depth / 2, roof);
        Gable(mesh, wall, roof);
        using var chimney = mesh.At(-1.15f, 1.70f, -0.28f);
        mesh.Block(0.22f, 0.55f, 0.22f, 0xD9A77C, 0.025f);
        mesh.Block(new(0, 0.28f, 0), 0.28f, 0.06f, 0.28f, Cream, 0.015f);
    }

    private static void TicketWindow(MeshBuilder mesh, float x, float wall, Hue roof)
    {
        using (mesh.At(x, 0.62f, wall + 0.02f))
        {
            Buildings.WindowPane(mesh, 0.56f, 0.40f);
        }

        mesh.Block(new(x, 0.36f, wall + 0.11f), 0.78f, 0.05f, 0.24f, WoodLight, 0.015f);
        // An awning in stripes.
        for (var stripe = 0; stripe < 6; stripe++)
        {
            using var _ = mesh.At(x - 0.35f + stripe * 0.14f, 0.93f, wall + 0.15f, pitch: 28);
            mesh.Block(0.14f, 0.025f, 0.34f, stripe % 2 == 0 ? roof : Cream, 0.004f);
        }
    }

    private static void Gable(MeshBuilder mesh, Hue wall, Hue roof)
    {
        using (mesh.At(0, ClockHeight - 0.10f, ClockAhead - 0.42f))
        {
            mesh.Block(0.80f, 0.86f, 0.70f, wall, 0.03f);
            using var above = mesh.At(0, 0.40f, 0, turn: 90);
            Buildings.GableRoof(mesh, 0.86f, 0.34f, 1.06f, roof);
        }

        using var rim = mesh.At(0, ClockHeight, ClockAhead - 0.09f, pitch: 90);
        mesh.Turned(22, false, 0, new(ClockSize + 0.06f, 0, roof.Darker(0.15f)), new(ClockSize + 0.055f, 0.05f, roof.Darker(0.05f)), new(ClockSize, 0.055f, Cream), new(ClockSize, 0.03f, Cream.Darker(0.1f)), new(0, 0.03f, Cream));
    }

    /// <summary>The shining face, around the frame's origin and looking along +z.</summary>
    public static void ClockFace(MeshBuilder mesh)
    {
        using var _ = mesh.At(0, 0, 0, pitch: 90);
        mesh.Turned(22, false, 0, new(ClockSize - 0.01f, -0.02f, 0xFFE3A8), new(ClockSize - 0.01f, 0, 0xFFE9BC), new(0, 0.002f, 0xFFF3D6));
    }

    /// <summary>Turns once an hour about its own z; at rest it points up.</summary>
    public static void MinuteHand(MeshBuilder mesh)
    {
        mesh.Block(new(0, ClockSize * 0.36f, 0), 0.035f, ClockSize * 0.95f, 0.02f, 0x5E4D52, 0.004f);
        mesh.Ball(0.034f, 0x5E4D52, 8);
    }

    /// <summary>Marks of the hours and the short hand, which nobody has ever seen move.</summary>
    public static void Hours(MeshBuilder mesh)
    {
        for (var hour = 0; hour < 12; hour++)
        {
            using var turned = mesh.At(0, 0, 0, roll: hour * 30);
            mesh.Block(new(0, ClockSize * 0.82f, 0), 0.018f, hour % 3 == 0 ? 0.06f : 0.035f, 0.012f, 0x8A6E66, 0.002f);
        }

        using var hand = mesh.At(0, 0, 0.005f, roll: -118);
        mesh.Block(new(0, ClockSize * 0.24f, 0), 0.042f, ClockSize * 0.6f, 0.02f, 0x5E4D52, 0.004f);
    }
}
