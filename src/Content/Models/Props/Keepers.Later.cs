/*
 * Builds a moth, a pill bug and a glow-worm, again as a body and a head that the caller joins. The
 * pill bug and the glow-worm get their bodies from a loop that turns an index into a share from 0
 * to 1 and derives place and size from it. The heads finish with Face in the head's own frame.
 * GlowWorm also changes mesh.Glow, which stays as set until it is set again, so it has to be back
 * at 0 before unlit parts follow.
 */
namespace Tindra.Content.Models;

/// <summary>Keepers of the places farther out.</summary>
public static partial class Keepers
{
    /// <summary>A moth with folded wings, as near to the light as is polite.</summary>
    public static void Moth(MeshBuilder mesh)
    {
        Hue fur = 0xFFF3E4, wing = 0xE9B79A;
        // Bands appear below Y -0.2 alone, where the sine is positive; the rest of the fur gets a
        // Darker of 0.
        mesh.Blob(new(0, 0.16f, 0), new(0.10f, 0.15f, 0.10f), d => fur.Darker(d.Y < -0.2f && MathF.Sin(d.Y * 14) > 0 ? 0.12f : 0), null, 12);
        // The collar is ruffled by pushing its points in or out by up to 8 percent along two
        // sines. No random number is drawn, so it comes out the same each time.
        mesh.Blob(new(0, 0.27f, 0.01f), new(0.125f, 0.075f, 0.115f), d => ((Hue)0xFFFFFF).Darker(d.Y < 0 ? 0.06f : 0), d => d * (1 + 0.08f * MathF.Sin(d.X * 19 + d.Z * 13)), 12, smooth: false);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var _ = mesh.At(side * 0.055f, 0.25f, -0.06f, turn: side * 24, pitch: 14, roll: side * 12);
            // The corners have names because both triangles share the edge from root to low;
            // moving a corner here keeps the wing in one piece.
            Vector3 root = default, tip = new(side * 0.30f, -0.10f, -0.05f), low = new(side * 0.20f, -0.30f, -0.02f), tail = new(side * 0.03f, -0.24f, 0);
            mesh.TwoSided(root, tip, low, wing);
            mesh.TwoSided(root, low, tail, wing.Lighter(0.25f));
            mesh.Ball(new(side * 0.17f, -0.15f, -0.045f), 0.042f, 0x8C6F8E, 8, 0.9f);
            mesh.Ball(new(side * 0.172f, -0.148f, -0.062f), 0.026f, 0xFFE08A, 7, 0.9f);
        }
    }

    public static void MothHead(MeshBuilder mesh)
    {
        mesh.Blob(new(0.105f, 0.10f, 0.095f), static d => ((Hue)0xFFF8EE).Darker(d.Y < -0.3f ? 0.05f : 0), null, 14);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Feelers like small combs.
            Vector3 root = new(side * 0.035f, 0.08f, 0.03f), tip = new(side * 0.15f, 0.21f, 0.05f);
            mesh.Bar(root, tip, 0.009f, 0xC78F6F, 4);
            for (var hair = 1; hair <= 4; hair++)
            {
                // Dividing by 4.4 instead of 4 stops the last hair at 0.91 of the feeler, short of
                // its tip.
                var at = Vector3.Lerp(root, tip, hair / 4.4f);
                mesh.Bar(at, at + new Vector3(side * 0.045f, -0.01f, 0.005f), 0.006f, 0xDDA98A, 3);
                mesh.Bar(at, at + new Vector3(-side * 0.005f, 0.045f, 0.005f), 0.006f, 0xDDA98A, 3);
            }
        }

        Face(mesh, 0.055f, 0.01f, 0.078f);
    }

    /// <summary>A pill bug that has unrolled to have a look.</summary>
    public static void PillBug(MeshBuilder mesh)
    {
        Hue shell = 0x9D93C9;
        for (var plate = 0; plate < 7; plate++)
        {
            // Each plate lies over the next one.
            var share = plate / 6f;
            // The plates fan from front to back: the first is at z 0.17 with pitch 26, the fourth
            // is level at -0.01, and the last is at -0.19 with pitch -26.
            using var _ = mesh.At(0, 0.125f, 0.17f - share * 0.36f, pitch: 26 - share * 52);
            // Half an ellipse gives the bug its outline. The bracket runs from -0.75 to 0.75, so
            // the root stays real: the end plates are about 0.116 and the middle one 0.175.
            var size = 0.175f * MathF.Sqrt(1 - MathF.Pow(share * 1.5f - 0.75f, 2));
            // Odd plates are lighter by 0.12, which tells neighbours apart. The shape lambda cuts
            // the underside flat at Y -0.55.
            mesh.Blob(new(size, size * 0.95f, 0.052f), d => shell.Lighter(0.10f + 0.12f * (plate % 2) + (d.Y > 0 ? 0.12f * d.Y : 0)), static d => d with { Y = MathF.Max(d.Y, -0.55f) }, 11);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (var leg = 0; leg < 4; leg++)
            {
                mesh.Bar(new(side * 0.10f, 0.07f, 0.12f - leg * 0.08f), new(side * 0.15f, 0, 0.13f - leg * 0.08f), 0.011f, 0xFFE3B8, 4);
            }
        }
    }

    public static void PillBugHead(MeshBuilder mesh)
    {
        mesh.Blob(new(0.10f, 0.095f, 0.085f), static d => ((Hue)0xFFE9CC).Lighter(d.Y > 0 ? 0.2f * d.Y : 0), null, 13);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Tube(4, Shapes.Curve(4, new(side * 0.03f, 0.08f, 0.03f), new(side * 0.06f, 0.16f, 0.06f), new(side * 0.13f, 0.17f, 0.09f)), static _ => 0.009f, static _ => 0x8B80B8);
        }

        Face(mesh, 0.052f, 0.012f, 0.070f);
    }

    /// <summary>A glow-worm. Whoever counts it with the stars is forgiven.</summary>
    public static void GlowWorm(MeshBuilder mesh)
    {
        for (var ring = 0; ring < 5; ring++)
        {
            // Rings are thickest near index 1.6: 0.078 at the tail, 0.094 at ring 2 and 0.066 in
            // front. The division by 4f must stay in floating point, or share would be 0 until the
            // last ring.
            var (share, size) = (ring / 4f, 0.10f - 0.014f * MathF.Abs(ring - 1.6f));
            // The first two rings, at the tail, are the lit ones; Glow has to be set before their
            // blob is added.
            mesh.Glow = ring < 2 ? 1.7f : 0;
            // Squaring share keeps the tail low and raises the front: y is 0.075, then about 0.108
            // halfway, then 0.205.
            mesh.Blob(new(0, 0.075f + 0.13f * share * share, -0.20f + 0.29f * share), new(size, size, 0.058f), ring < 2 ? static _ => 0xF3FF9E : static d => ((Hue)0x8A78A8).Lighter(d.Y > 0 ? 0.2f * d.Y : 0), null, 10);
        }

        mesh.Glow = 0;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.05f, 0.12f, 0.06f), new(side * 0.09f, 0, 0.09f), 0.010f, 0x6E5E8E, 4);
            mesh.Bar(new(side * 0.05f, 0.08f, -0.02f), new(side * 0.10f, 0, -0.01f), 0.010f, 0x6E5E8E, 4);
        }

        // Lamp has no position of its own here, so the frame puts it between the two lit rings.
        // Move it along with them.
        using var _ = mesh.At(0, 0.1f, -0.15f);
        mesh.Lamp(0.3f, 1.3f);
    }

    /// <summary>
    /// The cap is a second blob, wider than the head (0.105 against 0.095) so that it covers it,
    /// with its lower half pressed flat at Y 0 to make the brim.
    /// </summary>
    public static void GlowWormHead(MeshBuilder mesh)
    {
        mesh.Blob(new(0.095f, 0.09f, 0.085f), static d => ((Hue)0xFFE3CC).Lighter(d.Y > 0 ? 0.2f * d.Y : 0), null, 13);
        // A cap against the bright light of others.
        mesh.Blob(new(0, 0.035f, -0.015f), new(0.105f, 0.078f, 0.095f), static _ => 0x8A78A8, static d => d with { Y = MathF.Max(d.Y, 0) }, 11);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.035f, 0.10f, 0.02f), new(side * 0.07f, 0.18f, 0.05f), 0.008f, 0x6E5E8E, 4);
            mesh.Ball(new(side * 0.072f, 0.185f, 0.052f), 0.016f, 0xF3FF9E, 5);
        }

        Face(mesh, 0.05f, 0.0f, 0.074f);
    }
}
