using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>What stands in and around an old tree.</summary>
public static class Woods
{
    /// <summary>A thick hollow trunk with a door, a round window and a wide crown.</summary>
    public static void HollowTree(MeshBuilder mesh, Hue leaves)
    {
        Hue bark = 0xA87B5E;
        mesh.Jitter = 0.03f;
        mesh.Turned(11, false, 0.05f, new(0.78f, -0.04f, bark.Darker(0.25f)), new(0.52f, 0.16f, bark.Darker(0.08f)), new(0.42f, 0.55f, bark), new(0.38f, 1.05f, bark), new(0.46f, 1.45f, bark.Darker(0.12f)));
        mesh.Jitter = 0;
        using (mesh.At(0, 0.33f, 0.42f, pitch: -10))
        {
            mesh.Blob(new(0.175f, 0.30f, 0.05f), _ => WoodLight, d => d with { Y = MathF.Max(d.Y, -0.85f) }, 16, smooth: false);
            using var door = mesh.At(0, -0.01f, 0.025f);
            mesh.Blob(new(0.135f, 0.25f, 0.045f), _ => 0xE9786B, d => d with { Y = MathF.Max(d.Y, -0.85f) }, 14, smooth: false);
            mesh.Ball(new(0.075f, 0, 0.045f), 0.018f, 0xEDBE68, 7);
        }

        using (mesh.At(0.09f, 0.95f, 0.385f))
        {
            mesh.Blob(new(0.125f, 0.125f, 0.04f), _ => WoodLight, null, 14, smooth: false);
            mesh.Glow = 1;
            using var pane = mesh.At(0, 0, 0.022f);
            mesh.Blob(new(0.088f, 0.088f, 0.03f), _ => 0xFFE3A0, null, 12);
            mesh.Glow = 0;
        }

        mesh.Sway = 0.2f;
        foreach (var (x, y, z, size) in ((float, float, float, float)[])[(0, 2.0f, 0, 0.78f), (0.68f, 1.72f, 0.05f, 0.56f), (-0.70f, 1.76f, 0, 0.58f), (0.1f, 1.72f, -0.62f, 0.56f), (-0.12f, 1.66f, 0.55f, 0.46f), (0.35f, 2.42f, -0.05f, 0.50f), (-0.38f, 2.40f, 0.05f, 0.46f)])
        {
            Plants.LeafBall(mesh, new(x, y, z), size, y > 2.2f ? leaves.Lighter(0.1f) : leaves, 10);
        }

        mesh.Sway = 0;
    }

    public static void Mushroom(MeshBuilder mesh, Hue cap)
    {
        mesh.Turned(9, true, 0, new(0.085f, 0, 0xF3E7D2), new(0.055f, 0.12f, Cream), new(0.06f, 0.22f, Cream));
        mesh.Turned(14, true, 0, new(0.05f, 0.215f, Cream.Darker(0.15f)), new(0.205f, 0.195f, cap.Darker(0.15f)), new(0.20f, 0.245f, cap), new(0.13f, 0.325f, cap.Lighter(0.12f)), new(0, 0.355f, cap.Lighter(0.2f)));
        foreach (var (turn, height, out_) in ((float, float, float)[])[(20, 0.285f, 0.165f), (140, 0.285f, 0.165f), (255, 0.285f, 0.165f), (80, 0.335f, 0.09f), (200, 0.335f, 0.09f)])
        {
            using var turned = mesh.At(0, height, 0, turn: turn);
            mesh.Blob(new(0, 0, out_), new(0.026f, 0.012f, 0.026f), _ => 0xFFFBF2, null, 7);
        }
    }

    public static void Stump(MeshBuilder mesh)
    {
        mesh.Turned(10, false, 0.06f, new(0.27f, 0, WoodDark), new(0.20f, 0.08f, WoodDark.Lighter(0.1f)), new(0.185f, 0.27f, Wood), new(0.175f, 0.285f, WoodLight), new(0.12f, 0.288f, Wood), new(0.115f, 0.289f, WoodLight), new(0, 0.29f, WoodLight));
    }
}
