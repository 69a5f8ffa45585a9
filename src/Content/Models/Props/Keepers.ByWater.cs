/*
 * Builds a frog, a duck and a sparrow from rounded blobs, bars and balls added to the caller's
 * mesh. An animal takes two calls, one for the body and one for the head, and neither calls the
 * other: the head is modeled about its own origin, so the caller has to place it. Left and right
 * come from a loop over side -1 and 1, which mirrors x. The duck's and sparrow's heads finish with
 * Face for eyes and cheeks, while the frog's sets its own.
 */
namespace Tindra.Content.Models;

/// <summary>Keepers who sit where it is wet, and one who sits where there are crumbs.</summary>
public static partial class Keepers
{
    /// <summary>A frog with its hands on its knees.</summary>
    public static void Frog(MeshBuilder mesh)
    {
        Hue skin = 0x9BCF86, belly = 0xF3F2C6;
        using (mesh.At(0, 0.15f, -0.02f, pitch: -16))
        {
            // The lambda paints by d, a direction on the unit ball and not a position: the belly
            // is the front patch beyond Z 0.45. The test on d.Y keeps the amount given to Lighter
            // from going negative on the lower half.
            mesh.Blob(new(0.155f, 0.16f, 0.15f), d => d.Z > 0.45f && MathF.Abs(d.X) < 0.7f ? belly : skin.Lighter(d.Y > 0 ? 0.12f * d.Y : 0), null, 16);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using (mesh.At(side * 0.145f, 0.09f, 0.02f, turn: side * 24))
            {
                mesh.Blob(new(0.07f, 0.095f, 0.135f), _ => skin.Darker(0.06f), null, 10);
            }

            mesh.Blob(new(side * 0.165f, 0.02f, 0.15f), new(0.065f, 0.022f, 0.08f), _ => skin.Lighter(0.12f), null, 8);
            mesh.Bar(new(side * 0.10f, 0.17f, 0.09f), new(side * 0.075f, 0.03f, 0.17f), 0.026f, skin, 6);
        }
    }

    public static void FrogHead(MeshBuilder mesh)
    {
        // The skin number is written again here and in Frog, so change both or head and body no
        // longer match.
        Hue skin = 0x9BCF86;
        mesh.Blob(new(0.165f, 0.105f, 0.135f), d => d.Y < -0.28f ? 0xF3F2C6 : skin.Lighter(d.Y > 0 ? 0.16f * d.Y : 0), null, 16);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using (mesh.At(side * 0.085f, 0.085f, 0.045f))
            {
                mesh.Ball(0.055f, skin.Lighter(0.1f), 10);
                // Set off centre by about 0.033 with a radius of 0.033, the pupil reaches 0.066
                // and so shows through the 0.055 eyeball.
                mesh.Ball(new(side * 0.006f, 0.012f, 0.030f), 0.033f, Dark, 8);
            }

            mesh.Ball(new(side * 0.115f, -0.005f, 0.090f), 0.026f, Blush, 6);
        }
    }

    /// <summary>A duck that has not been in yet.</summary>
    public static void Duck(MeshBuilder mesh)
    {
        Hue down = 0xFFE08A;
        // The second lambda lifts the tail. It starts from zero at Z -0.5, so there is no step,
        // and at Z -1 adds 0.45, which the 0.125 radius makes about 0.056.
        mesh.Blob(new(0, 0.17f, -0.03f), new(0.155f, 0.125f, 0.21f), d => down.Lighter(d.Y > 0 ? 0.2f * d.Y : 0), d => d with { Y = d.Y + (d.Z < -0.5f ? (-d.Z - 0.5f) * 0.9f : 0) }, 16);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using (mesh.At(side * 0.14f, 0.185f, -0.05f, turn: side * -10))
            {
                mesh.Blob(new(0.035f, 0.075f, 0.13f), _ => down.Darker(0.07f), null, 9);
            }

            mesh.Bar(new(side * 0.065f, 0.01f, 0), new(side * 0.06f, 0.09f, -0.01f), 0.016f, 0xF3A45F, 5);
            mesh.Blob(new(side * 0.07f, 0.012f, 0.035f), new(0.05f, 0.014f, 0.065f), _ => 0xF3A45F, null, 7);
        }
    }

    public static void DuckHead(MeshBuilder mesh)
    {
        Hue down = 0xFFE08A;
        mesh.Blob(new(0.115f, 0.115f, 0.11f), d => down.Lighter(d.Y > 0 ? 0.22f * d.Y : 0), null, 14);
        mesh.Blob(new(0, -0.018f, 0.125f), new(0.062f, 0.022f, 0.06f), _ => 0xF3A45F, null, 9);
        // A small towel, folded: it is ready.
        using (mesh.At(0, 0.115f, -0.01f, pitch: -6))
        {
            mesh.Block(0.13f, 0.035f, 0.11f, 0x8FC7CB, 0.012f);
        }

        Face(mesh, 0.062f, 0.02f, 0.092f);
    }

    /// <summary>A sparrow, fluffed up.</summary>
    public static void Sparrow(MeshBuilder mesh)
    {
        Hue brown = 0xB98560, pale = 0xFBEBD2;
        mesh.Blob(new(0, 0.155f, -0.01f), new(0.155f, 0.145f, 0.155f), d => d.Z > 0.25f || d.Y < -0.35f ? pale : brown.Lighter(d.Y > 0 ? 0.12f * d.Y : 0), null, 16);
        mesh.Bar(new(0, 0.16f, -0.13f), new(0, 0.23f, -0.30f), 0.036f, brown.Darker(0.15f), 5);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Blob(new(side * 0.145f, 0.16f, -0.03f), new(0.032f, 0.085f, 0.12f), d => d.Y < -0.2f ? pale : brown.Darker(0.16f), null, 9);
            mesh.Bar(new(side * 0.05f, 0, 0.05f), new(side * 0.05f, 0.05f, 0.03f), 0.012f, 0xE58C72, 4);
        }
    }

    public static void SparrowHead(MeshBuilder mesh)
    {
        Hue brown = 0xB98560, pale = 0xFBEBD2;
        // The order of the tests matters: the crown is tested first and wins over the pale front
        // and cheeks where they overlap.
        mesh.Blob(new(0.115f, 0.105f, 0.105f), d => d.Y > 0.32f ? 0xA76C4B : d.Z > 0.1f || MathF.Abs(d.X) > 0.75f ? pale : brown, null, 16);
        // Pitch 90 lays the upright cone forward along +z, so the beak ends at z 0.165.
        using (mesh.At(0, -0.005f, 0.10f, pitch: 90))
        {
            mesh.Turned(6, false, 0, new(0.030f, 0, 0x75697A), new(0, 0.065f, 0x8D7F8F));
        }

        Face(mesh, 0.062f, 0.018f, 0.085f);
    }

    /// <summary>
    /// Works in the caller's current frame, so close any tilted frame first. The cheeks follow from
    /// the eyes: with the duck's 0.062, 0.02 and 0.092 they land at x 0.082, y -0.022 and z 0.080.
    /// </summary>
    private static void Face(MeshBuilder mesh, float aside, float up, float ahead)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Ball(new(side * aside, up, ahead), 0.023f, Dark, 8);
            mesh.Ball(new(side * (aside + 0.02f), up - 0.042f, ahead - 0.012f), 0.021f, Blush, 6);
        }
    }
}
