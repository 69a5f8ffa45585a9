/*
 * Builds a swallow, a woodpecker and a hermit crab, with body and head as separate calls that the
 * caller puts together. Paired parts are mirrored by a loop over side -1 and 1. Tilted parts are
 * added inside a frame from mesh.At; where it is held by a using declaration it lasts to the end
 * of the enclosing scope, so whatever is added below it tilts too. The two birds' heads end with
 * Face, while the crab's head carries its eyes on stalks.
 */
namespace Tindra.Content.Models;

/// <summary>Keepers at the end of the way.</summary>
public static partial class Keepers
{
    /// <summary>A swallow in a scarf, about to leave.</summary>
    public static void Swallow(MeshBuilder mesh)
    {
        Hue back = 0x5573AE;
        mesh.Blob(new(0, 0.16f, -0.01f), new(0.115f, 0.145f, 0.135f), d => d.Z > 0.15f ? 0xFFF3E4 : back.Lighter(d.Y > 0 ? 0.12f * d.Y : 0), null, 14);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // This triangle and the next form one wing, split along the line from shoulder to tip.
            // The two corners on that line are written in both calls and must stay equal, or the
            // wing gapes.
            mesh.TwoSided(new(side * 0.11f, 0.24f, 0.02f), new(side * 0.145f, 0.13f, -0.05f), new(side * 0.05f, 0.03f, -0.33f), back.Darker(0.12f));
            mesh.TwoSided(new(side * 0.11f, 0.24f, 0.02f), new(side * 0.05f, 0.03f, -0.33f), new(side * 0.04f, 0.19f, -0.14f), back);
            mesh.TwoSided(new(side * 0.01f, 0.08f, -0.10f), new(side * 0.055f, 0.08f, -0.12f), new(side * 0.13f, 0.0f, -0.44f), back.Darker(0.2f));
            mesh.Bar(new(side * 0.04f, 0, 0.03f), new(side * 0.04f, 0.05f, 0.01f), 0.011f, 0xE59A5A, 4);
        }

        // The frame stays open to the end of the method, so the hanging end of the scarf tilts
        // with the ring. Add untilted parts above this line.
        using var _ = mesh.At(0, 0.275f, 0.01f, pitch: 8);
        // The profile does not come down to radius 0, which leaves the middle of the ring open for
        // the neck.
        mesh.Turned(12, true, 0, new(0.07f, -0.03f, 0xFFD25E), new(0.112f, -0.015f, 0xFFD25E), new(0.112f, 0.02f, 0xFFE08A), new(0.07f, 0.035f, 0xFFD25E));
        mesh.Block(new(0.055f, -0.06f, 0.115f), 0.05f, 0.13f, 0.02f, 0xFFD25E, 0.006f);
    }

    public static void SwallowHead(MeshBuilder mesh)
    {
        Hue back = 0x5573AE;
        // The throat is tested before the pale underside, so the low front, say Z 0.6 and Y -0.5,
        // takes the throat's colour.
        mesh.Blob(new(0.105f, 0.095f, 0.10f), d => d.Z > 0.45f && d.Y < 0.25f ? 0xE98A68 : d.Y < -0.45f ? 0xFFF3E4 : back.Lighter(d.Y > 0 ? 0.15f * d.Y : 0), null, 15);
        using (mesh.At(0, -0.008f, 0.095f, pitch: 90))
        {
            mesh.Turned(6, false, 0, new(0.026f, 0, 0x6E5A6A), new(0, 0.065f, 0x6E5A6A));
        }

        Face(mesh, 0.055f, 0.018f, 0.076f);
    }

    /// <summary>A woodpecker who has been knocked at.</summary>
    public static void Woodpecker(MeshBuilder mesh)
    {
        Hue coat = 0x4F5A6E;
        // Two nested choices: the front beyond Z 0.2 is split at Y -0.5 into two colours, and the
        // rest is coat.
        mesh.Blob(new(0, 0.17f, 0), new(0.105f, 0.165f, 0.115f), d => d.Z > 0.2f ? d.Y < -0.5f ? 0xE9786B : 0xFFF3E4 : coat, null, 14);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using (mesh.At(side * 0.10f, 0.18f, -0.03f, roll: side * 8))
            {
                // The sine makes bars across the wing, one about every 0.57 of d.Y, with the light
                // bar a little narrower because of the 0.2 limit. A static lambda can't capture
                // coat, so its number is repeated here and must follow it.
                mesh.Blob(new(0.03f, 0.125f, 0.085f), static d => MathF.Sin(d.Y * 11) > 0.2f ? 0xFFF3E4 : 0x4F5A6E, null, 11);
            }

            mesh.Bar(new(side * 0.04f, 0, 0.04f), new(side * 0.04f, 0.05f, 0.01f), 0.012f, 0xB99A86, 4);
        }

        mesh.TwoSided(new(-0.05f, 0.09f, -0.08f), new(0.05f, 0.09f, -0.08f), new(0, -0.03f, -0.22f), coat.Darker(0.15f));
    }

    public static void WoodpeckerHead(MeshBuilder mesh)
    {
        mesh.Blob(new(0.095f, 0.095f, 0.10f), static d => d.Y > 0.45f && d.Z < 0.6f ? 0xE9574F : d.Z > 0.1f ? 0xFFF3E4 : 0x4F5A6E, null, 15);
        // Three cones make the crest, further back and leaning further back as they go: the last
        // stands at z -0.07 with a pitch of -65.
        for (var feather = 0; feather < 3; feather++)
        {
            using var _ = mesh.At(0, 0.075f, 0.02f - feather * 0.045f, pitch: -25 - feather * 20);
            mesh.Turned(5, false, 0, new(0.030f, 0, 0xE9574F), new(0, 0.10f, 0xF08E78));
        }

        // Two degrees past level, so the bill dips slightly.
        using (mesh.At(0, -0.005f, 0.09f, pitch: 92))
        {
            mesh.Turned(6, false, 0, new(0.022f, 0, 0x6E5A6A), new(0, 0.13f, 0x8C7785));
        }

        Face(mesh, 0.052f, 0.015f, 0.078f);
    }

    /// <summary>A hermit crab whose house is a teacup this week.</summary>
    public static void HermitCrab(MeshBuilder mesh)
    {
        Hue shell = 0xE9786B;
        using (mesh.At(0, 0.17f, -0.09f, pitch: -32))
        {
            // The cup is upside down: its open rim is at y -0.03 and its closed base at 0.21. The
            // pitch of -32 swings the opening forward, towards the head.
            mesh.Turned(16, true, 0, new(0.15f, -0.03f, 0xFFFFFF), new(0.165f, 0, 0x7FB9C9), new(0.15f, 0.13f, 0xFFF8EE), new(0.10f, 0.20f, 0x7FB9C9), new(0, 0.21f, 0xFFF8EE));
            // Both ends of the handle lie just inside the cup's wall, so no gap shows where they
            // join.
            mesh.Tube(6, Shapes.Curve(7, new(-0.14f, 0.13f, -0.03f), new(-0.25f, 0.11f, -0.03f), new(-0.23f, 0.02f, -0.03f), new(-0.15f, 0.03f, -0.03f)), static _ => 0.018f, static _ => 0xFFF8EE);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (var leg = 0; leg < 3; leg++)
            {
                // The feet fan out: the first leg goes from z 0.08 to 0.14, while the last starts
                // and ends at -0.02. Thickness halves from 0.018 to 0.009 as t runs from 0 to 1.
                mesh.Tube(4, Shapes.Curve(3, new(side * 0.06f, 0.09f, 0.08f - leg * 0.05f), new(side * 0.16f, 0.11f, 0.12f - leg * 0.07f), new(side * 0.20f, 0, 0.14f - leg * 0.08f)), static t => 0.018f - 0.009f * t, _ => shell.Lighter(0.1f));
            }

            // One claw waves, one has something to carry.
            using var claw = mesh.At(side * 0.14f, side > 0 ? 0.17f : 0.07f, 0.19f, roll: side * -20);
            // The claw's frame is declared inside the loop, so it closes with each pass and the
            // second claw doesn't inherit the first one's place.
            mesh.Blob(new(0.05f, 0.062f, 0.04f), _ => shell, null, 9);
            mesh.Blob(new(side * 0.012f, 0.062f, 0.012f), new(0.018f, 0.035f, 0.02f), _ => shell.Lighter(0.15f), null, 6);
        }
    }

    public static void HermitCrabHead(MeshBuilder mesh)
    {
        Hue shell = 0xF08E78;
        mesh.Blob(new(0.10f, 0.08f, 0.085f), d => shell.Lighter(d.Y > 0 ? 0.25f * d.Y : 0), null, 13);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.045f, 0.05f, 0.035f), new(side * 0.06f, 0.14f, 0.05f), 0.014f, shell, 5);
            mesh.Ball(new(side * 0.062f, 0.155f, 0.055f), 0.034f, 0xFFFFFF, 8);
            // The pupil's front is at z 0.098 and the white's at 0.089, so it stands out by 0.009.
            mesh.Ball(new(side * 0.062f, 0.157f, 0.075f), 0.023f, Dark, 8);
            mesh.Ball(new(side * 0.062f, -0.01f, 0.066f), 0.021f, Blush, 6);
        }
    }
}
