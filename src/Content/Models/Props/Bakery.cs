/*
 * Builds the oven, the wheat, the bread and the sack by sending shapes to a MeshBuilder that the
 * caller owns; nothing is returned or kept here. Places come from frames opened with mesh.At,
 * which nest and end with their using scope. Jitter, Glow and Sway are settings on that shared
 * builder and work on what is drawn after them, so they go back to 0 once their part is done.
 * BunRack fills its shelves by calling Loaf.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>From the field to the loaf.</summary>
public static class Bakery
{
    private static readonly Hue Brick = 0xD9695F, Crust = 0xE2A765;

    /// <summary>A round oven with a crooked chimney; its door always glows.</summary>
    public static void Oven(MeshBuilder mesh)
    {
        mesh.Turned(14, false, 0.02f, new(0.66f, 0, 0xB59AA6), new(0.66f, 0.24f, 0xCDC3C9), new(0.60f, 0.26f, 0xDDD3D0), new(0.57f, 0.28f, Brick));
        mesh.Jitter = 0.04f;
        mesh.Turned(14, false, 0.015f, new(0.58f, 0.27f, Brick.Darker(0.1f)), new(0.60f, 0.52f, Brick), new(0.50f, 0.80f, Brick.Lighter(0.06f)), new(0.28f, 0.98f, Brick.Lighter(0.1f)), new(0, 1.03f, Brick.Lighter(0.12f)));
        mesh.Jitter = 0;
        mesh.Tube(8, Shapes.Curve(8, new(0.12f, 0.85f, -0.20f), new(0.17f, 1.25f, -0.24f), new(0.10f, 1.50f, -0.22f), new(0.19f, 1.78f, -0.22f)), t => 0.115f - 0.02f * t, t => t > 0.86f ? Cream : Brick.Darker(0.08f), smooth: false);
        // This frame stays open to the end of the method, so the fire and the lamp are placed
        // relative to the door.
        using var door = mesh.At(0, 0.50f, 0.555f, pitch: -6);
        mesh.Blob(new(0.235f, 0.235f, 0.07f), _ => 0xCDC3C9, d => d with { Y = MathF.Max(d.Y, -0.7f) }, 16, smooth: false);
        mesh.Glow = 1.7f;
        using var fire = mesh.At(0, -0.01f, 0.035f);
        mesh.Blob(new(0.165f, 0.165f, 0.05f), d => d.Y < 0 ? 0xFFC15A : 0xFF9152, d => d with { Y = MathF.Max(d.Y, -0.7f) }, 14);
        mesh.Glow = 0;
        mesh.Lamp(0.8f, 2.4f);
    }

    /// <summary>A row of ripe wheat, long along x.</summary>
    public static void Wheat(MeshBuilder mesh, int stalks)
    {
        mesh.Sway = 0.7f;
        for (var stalk = 0; stalk < stalks; stalk++)
        {
            // Centres the row: five stalks stand at x from -0.22 to 0.22 before the random shift.
            // With 0 stalks nothing is drawn.
            var foot = new Vector3((stalk - (stalks - 1) / 2f) * 0.11f + mesh.Random(-0.02f, 0.02f), 0, mesh.Random(-0.05f, 0.05f));
            var tip = foot + new Vector3(mesh.Random(-0.05f, 0.05f), mesh.Random(0.46f, 0.60f), mesh.Random(-0.03f, 0.03f));
            mesh.Bar(foot, tip, 0.010f, 0xE2C069, 4);
            using var ear = mesh.At(tip, turn: mesh.Random(0, 90));
            mesh.Turned(5, false, 0.1f, new(0, -0.05f, 0xE9BE5A), new(0.036f, 0.01f, 0xF5CB74), new(0.030f, 0.09f, 0xF8D98F), new(0, 0.17f, 0xFFE9B0));
        }

        mesh.Sway = 0;
    }

    public static void Loaf(MeshBuilder mesh, float size = 1)
    {
        // The lift fits the cut underside: 0.7 of the half height 0.060 is 0.042, so the loaf
        // rests just above the ground.
        using var _ = mesh.At(0, 0.045f * size, 0, scale: size);
        // The sine leaves pale cuts across the top, around d.X of ±0.17 and ±0.52.
        mesh.Blob(new(0.115f, 0.060f, 0.070f), d => d.Y > 0.55f && MathF.Abs(MathF.Sin(d.X * 9)) > 0.75f ? 0xFBE3B4 : Crust.Lighter(d.Y > 0 ? 0.15f * d.Y : 0), d => d with { Y = MathF.Max(d.Y, -0.7f) }, 18);
    }

    /// <summary>Shelves on wheels with fresh buns.</summary>
    public static void BunRack(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.42f, 0.06f, -0.16f), new(side * 0.42f, 1.12f, -0.16f), 0.026f, Wood);
            mesh.Bar(new(side * 0.42f, 0.06f, 0.16f), new(side * 0.42f, 1.12f, 0.16f), 0.026f, Wood);
        }

        for (var shelf = 0; shelf < 3; shelf++)
        {
            using var _ = mesh.At(0, 0.26f + shelf * 0.34f, 0, pitch: 7);
            mesh.Block(0.88f, 0.035f, 0.38f, WoodLight, 0.010f);
            for (var bun = 0; bun < 3; bun++)
            {
                // Opened inside the shelf's frame, so the buns tilt with their shelf.
                using var at = mesh.At(-0.27f + bun * 0.27f, 0.015f, 0.01f, turn: mesh.Random(-12, 12));
                Loaf(mesh);
            }
        }
    }

    public static void FlourSack(MeshBuilder mesh)
    {
        // The last ring lies lower than the one before it, 0.42 after 0.45, which lets the mouth
        // sink in.
        mesh.Turned(10, true, 0.05f, new(0, 0, 0xE9DAC2), new(0.17f, 0.01f, 0xE9DAC2), new(0.20f, 0.14f, 0xF3E7D2), new(0.17f, 0.30f, 0xF7EEDF), new(0.075f, 0.36f, 0xF3E7D2), new(0.055f, 0.385f, 0xE9786B), new(0.11f, 0.45f, 0xFBF3E6), new(0, 0.42f, 0xE9DAC2));
    }
}
