using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>What one walks on above the clouds.</summary>
public static partial class Harbour
{
    /// <summary>Planks on long legs, towards +z. Their upper side is the frame's ground.</summary>
    public static void Deck(MeshBuilder mesh, float length, float width)
    {
        const float plank = 0.41f;
        var count = (int)(length / plank);
        for (var i = 0; i < count; i++)
        {
            using var _ = mesh.At(0.012f * MathF.Sin(i * 2.1f), -0.042f, (i + 0.5f) * length / count, turn: 1.4f * MathF.Sin(i * 3.3f));
            mesh.Block(width + 0.05f * MathF.Sin(i * 1.7f), 0.075f, length / count - 0.03f, WoodDark.Lighter(0.14f + 0.09f * MathF.Abs(MathF.Sin(i * 2.6f))), 0.016f);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * width * 0.36f, -0.12f, 0), new(side * width * 0.36f, -0.12f, length - 0.05f), 0.045f, WoodDark, 5);
        }
    }

    /// <summary>A square deck half over the edge, with struts down to the rock.</summary>
    /// <param name="side">1: the land is to the left of it, towards -x; -1: to the right.</param>
    public static void Landing(MeshBuilder mesh, int side)
    {
        Deck(mesh, 1.6f, 1.6f);
        foreach (var z in (ReadOnlySpan<float>)[0.22f, 1.38f])
        {
            mesh.Bar(new(side * 0.70f, -0.13f, z), new(-side * 0.35f, -1.35f, z), 0.055f, WoodDark.Lighter(0.08f), 5);
            mesh.Bar(new(-side * 0.1f, -0.13f, z), new(-side * 0.3f, -1.2f, z), 0.05f, WoodDark, 5);
            mesh.Turned(6, false, 0, new(0.07f, -0.2f, WoodDark), new(0.065f, 0.24f, Wood), new(0.08f, 0.25f, WoodLight), new(0, 0.3f, WoodLight));
        }
    }

    /// <summary>A leg of a deck. It goes down until nobody can see it, and its head is there to tie boats to.</summary>
    public static void Pile(MeshBuilder mesh) =>
        mesh.Turned(7, false, 0, new(0.085f, -3.4f, WoodDark.Darker(0.12f)), new(0.075f, -0.1f, WoodDark), new(0.07f, 0.27f, WoodDark.Lighter(0.06f)), new(0.085f, 0.29f, Wood), new(0.075f, 0.35f, WoodLight), new(0, 0.36f, WoodLight));

    /// <summary>Steps from the deck down to the clouds, for whoever arrives by boat. The deck is at the frame's ground, the steps lead to +z.</summary>
    public static void LandingSteps(MeshBuilder mesh, int count)
    {
        for (var step = 0; step < count; step++)
        {
            mesh.Block(new(0, -0.10f - step * 0.17f, 0.14f + step * 0.24f), 0.86f, 0.05f, 0.25f, step % 2 == 0 ? WoodDark.Lighter(0.2f) : WoodDark.Lighter(0.28f), 0.014f);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.40f, -0.12f, 0), new(side * 0.40f, -0.12f - count * 0.17f, 0.08f + count * 0.24f), 0.035f, WoodDark, 6);
            mesh.Bar(new(side * 0.42f, -0.1f, 0.04f), new(side * 0.42f, 0.46f, 0.04f), 0.028f, WoodDark, 6);
            mesh.Tube(5, Ways.Hanging(new(side * 0.42f, 0.42f, 0.04f), new(side * 0.42f, 0.40f - count * 0.17f, 0.04f + count * 0.24f), 0.08f, 6), _ => 0.015f, _ => 0xF3E0BE, smooth: false);
            mesh.Bar(new(side * 0.42f, -0.1f - count * 0.17f, 0.04f + count * 0.24f), new(side * 0.42f, 0.44f - count * 0.17f, 0.04f + count * 0.24f), 0.028f, WoodDark, 6);
        }
    }
}
