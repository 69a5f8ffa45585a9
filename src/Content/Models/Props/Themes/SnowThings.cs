/*
 * Builds a snow bear, a sledge and an ice lantern, each in its own method and straight into the
 * caller's mesh builder. Places are relative to the frame opened last: the bear's head frame lasts
 * to the end of its method, so eyes, muzzle and scarf move with the head.
 */
namespace Tindra.Content.Models;

/// <summary>What belongs to the first morning of winter.</summary>
public static class SnowThings
{
    private static readonly Hue Snow = 0xF6F4FA, Shade = 0xD5E2F2;

    /// <summary>Half a snow bear. It is never where it was.</summary>
    public static void SnowBear(MeshBuilder mesh)
    {
        Hue Skin(Vector3 d) => Shade.Mix(Snow, Math.Clamp(0.6f + d.Y, 0, 1));
        // Cutting d.Y off at -0.88 flattens the belly: 0.24 - 0.88 * 0.27 is about 0.002, so the
        // bear sits on the ground.
        mesh.Blob(new(0, 0.24f, 0), new(0.32f, 0.27f, 0.30f), Skin, d => d with { Y = MathF.Max(d.Y, -0.88f) }, 18);
        using var head = mesh.At(0, 0.62f, 0.02f);
        mesh.Blob(new(0.22f, 0.19f, 0.20f), Skin, null, 16);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Ball(new(side * 0.145f, 0.155f, 0), 0.062f, Snow, 10);
            mesh.Ball(new(side * 0.075f, 0.035f, 0.180f), 0.020f, 0x5A5160, 7);
        }

        using (mesh.At(0, -0.035f, 0.185f))
        {
            mesh.Blob(new(0.068f, 0.048f, 0.040f), _ => Snow, null, 10);
            mesh.Ball(new(0, 0.018f, 0.036f), 0.019f, 0xF08E78, 7);
        }

        // Measured from the head, this is 0.455 above the ground, where head (from 0.43) and body
        // (up to 0.51) overlap.
        using var scarf = mesh.At(0, -0.165f, 0);
        mesh.Turned(16, true, 0, new(0.14f, -0.045f, 0xE9786B), new(0.205f, -0.02f, 0xE9786B), new(0.205f, 0.02f, 0xF3A08F), new(0.14f, 0.045f, 0xE9786B));
    }

    public static void Sledge(MeshBuilder mesh, Hue paint)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Tube(6, Shapes.Curve(8, new(side * 0.19f, 0.025f, -0.46f), new(side * 0.19f, 0.025f, 0.34f), new(side * 0.19f, 0.14f, 0.54f), new(side * 0.19f, 0.26f, 0.46f)), _ => 0.024f, _ => paint);
            foreach (var z in (ReadOnlySpan<float>)[-0.30f, 0.18f])
            {
                // The struts end at 0.20, the underside of boards 0.03 thick centred at 0.215.
                mesh.Bar(new(side * 0.19f, 0.03f, z), new(side * 0.17f, 0.20f, z), 0.022f, Timber.Wood);
            }
        }

        for (var board = -1; board <= 1; board++)
        {
            mesh.Block(new(board * 0.135f, 0.215f, -0.05f), 0.115f, 0.03f, 0.82f, Timber.WoodLight, 0.010f);
        }
    }

    /// <summary>A lantern cut from ice.</summary>
    public static void IceLantern(MeshBuilder mesh)
    {
        mesh.Glow = 1;
        mesh.Turned(7, false, 0.04f, new(0.17f, 0, 0xCDE6F5), new(0.20f, 0.12f, 0xDDF1FA), new(0.17f, 0.40f, 0xEAF8FD), new(0.09f, 0.48f, 0xF6FCFF), new(0, 0.50f, 0xFFFFFF));
        mesh.Glow = 0;
        mesh.Lamp(0.6f, 2.2f);
    }
}
