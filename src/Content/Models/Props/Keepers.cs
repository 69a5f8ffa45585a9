/*
 * Holds the two colours the keepers share for eyes and cheeks, and builds a snail, a bumblebee and
 * a tortoise. The body and head methods don't call one another: each adds its pieces to the mesh
 * it is given, in the frame the caller has open. Blobs take one lambda for colour and an optional
 * one that bends the shape, both working on a unit direction before the radii apply.
 */
namespace Tindra.Content.Models;

/// <summary>
/// The small animals that stay. Each is a body and a head of its own that turns about its neck; both face +z. They are modeled a little larger than life,
/// or nobody would see them from where the player looks.
/// </summary>
public static partial class Keepers
{
    /// <summary>
    /// Changing Dark repaints more than eyes: the bumblebee's feelers and the peak of the
    /// tortoise's cap use it too.
    /// </summary>
    private static readonly Hue Dark = 0x3B2A35, Blush = 0xFF9E96;

    /// <summary>A snail with a shell like a rolled blanket.</summary>
    public static void Snail(MeshBuilder mesh)
    {
        Hue skin = 0xF6D9A8, shell = 0xF08E78;
        // Holding Y at -0.7 or above gives a flat sole, 0.7 * 0.075 or about 0.053 below the
        // blob's centre.
        mesh.Blob(new(0.13f, 0.075f, 0.30f), d => skin.Lighter(d.Y > 0 ? 0.15f * d.Y : 0), d => d with { Y = MathF.Max(d.Y, -0.7f) }, 12);
        // The quarter turn brings the shell's thin axis across the body, so its round faces look
        // left and right.
        using (mesh.At(0, 0.21f, -0.06f, turn: 90))
        {
            // The light ring is measured from the shell's axis by X and Y. Z is left out, so both
            // faces get the same ring.
            mesh.Blob(new(0.21f, 0.21f, 0.135f), d => new Vector2(d.X, d.Y).Length() is > 0.45f and < 0.72f ? shell.Lighter(0.55f) : shell.Lighter(d.Y * 0.15f + 0.05f), null, 18);
        }
    }

    public static void SnailHead(MeshBuilder mesh)
    {
        Hue skin = 0xF6D9A8;
        mesh.Blob(new(0.10f, 0.11f, 0.10f), d => skin.Lighter(d.Y > 0 ? 0.2f * d.Y : 0), null, 12);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.045f, 0.07f, 0.02f), new(side * 0.085f, 0.21f, 0.05f), 0.017f, skin, 6);
            // The eye is larger than the stalk and sits just past its end, which hides the open
            // tip.
            mesh.Ball(new(side * 0.088f, 0.225f, 0.055f), 0.036f, Dark, 8);
            mesh.Ball(new(side * 0.062f, -0.015f, 0.075f), 0.024f, Blush, 6);
        }
    }

    /// <summary>A bumblebee that has sat down to think.</summary>
    public static void Bumblebee(MeshBuilder mesh)
    {
        // In the pattern, and binds tighter than or, so this reads as two separate dark bands, one
        // behind the middle and one ahead of it.
        mesh.Blob(new(0, 0.17f, -0.05f), new(0.17f, 0.16f, 0.21f), d => d.Z is > -0.62f and < -0.18f or > 0.3f and < 0.7f ? 0x5B4550 : ((Hue)0xFFD25E).Lighter(d.Y * 0.15f + 0.1f), null, 18);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var _ = mesh.At(side * 0.10f, 0.32f, -0.08f, turn: side * -30, roll: side * 28);
            // The shift by 0.8 in X and -0.4 in Z moves the wing about 0.096 outwards and 0.03
            // back, so it tilts from near its root and not about its middle.
            mesh.Blob(new(0.12f, 0.012f, 0.075f), _ => 0xE4F4F8, d => new Vector3(d.X + side * 0.8f, d.Y, d.Z - 0.4f), 10);
        }
    }

    public static void BumblebeeHead(MeshBuilder mesh)
    {
        mesh.Blob(new(0.115f, 0.105f, 0.10f), d => ((Hue)0xFFDC85).Lighter(d.Y > 0 ? 0.3f * d.Y : 0), null, 12);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Ball(new(side * 0.052f, 0.015f, 0.086f), 0.025f, Dark, 8);
            mesh.Ball(new(side * 0.07f, -0.022f, 0.074f), 0.022f, Blush, 6);
            mesh.Bar(new(side * 0.035f, 0.09f, 0.01f), new(side * 0.075f, 0.19f, 0.05f), 0.010f, Dark, 4);
            mesh.Ball(new(side * 0.075f, 0.195f, 0.05f), 0.019f, 0xFFD25E, 6);
        }
    }

    /// <summary>A tortoise with a stationmaster's cap.</summary>
    public static void Tortoise(MeshBuilder mesh)
    {
        Hue shell = 0x7DA86B, skin = 0xD3CE8F;
        // Jitter stays on the mesh until changed. It is set for the shell and must return to 0
        // before the feet are added.
        mesh.Jitter = 0.04f;
        // The profile climbs from the rim to radius 0 at 0.285, which closes the top; below the
        // rim it is open.
        mesh.Turned(9, false, 0.03f, new(0.22f, 0.05f, shell.Darker(0.25f)), new(0.235f, 0.085f, 0xEBD3A8), new(0.20f, 0.16f, shell), new(0.12f, 0.25f, shell.Lighter(0.12f)), new(0, 0.285f, shell.Lighter(0.25f)));
        mesh.Jitter = 0;
        foreach (var (x, z) in ((float, float)[])[(-0.15f, 0.13f), (0.15f, 0.13f), (-0.15f, -0.14f), (0.15f, -0.14f)])
        {
            mesh.Ball(new(x, 0.045f, z), 0.058f, skin, 8);
        }
    }

    public static void TortoiseHead(MeshBuilder mesh)
    {
        Hue skin = 0xD3CE8F;
        mesh.Blob(new(0.10f, 0.095f, 0.115f), d => skin.Lighter(d.Y > 0 ? 0.18f * d.Y : 0), null, 12);
        using (mesh.At(0, 0.07f, -0.015f, pitch: -8))
        {
            mesh.Turned(12, false, 0, new(0.092f, 0, 0x5F7FB0), new(0.10f, 0.055f, 0x5F7FB0), new(0.112f, 0.075f, ((Hue)0x5F7FB0).Lighter(0.15f)), new(0, 0.09f, ((Hue)0x5F7FB0).Lighter(0.1f)));
            // This frame opens inside the cap's, so the peak leans with the cap. Both close at the
            // end of the block, before eyes and cheeks are placed.
            using var peak = mesh.At(0, 0.008f, 0.085f, pitch: 14);
            mesh.Blob(new(0.075f, 0.010f, 0.05f), _ => Dark, null, 8);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Ball(new(side * 0.062f, 0.02f, 0.082f), 0.021f, Dark, 6);
            mesh.Ball(new(side * 0.066f, -0.025f, 0.07f), 0.022f, Blush, 6);
        }
    }
}
