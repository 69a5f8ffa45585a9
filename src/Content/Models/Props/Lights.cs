/*
 * Builds lamps and lanterns, with wood and iron colours taken from Timber. LampPost joins BarePost
 * and HangingLantern at Hook, and the two can be called apart when the lantern has to move. Parts
 * that shine are added between setting mesh.Glow and putting it back to 0, since the value holds
 * for whatever follows. mesh.Lamp is a separate call that takes its place from the current frame.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>Everything that glows when dusk begins.</summary>
public static class Lights
{
    /// <summary>Where the lantern of a lamp post hangs.</summary>
    public static readonly Vector3 Hook = new(0.25f, 1.30f, 0);

    /// <summary>A post with a hanging lantern. The game lights it when dusk begins.</summary>
    public static void LampPost(MeshBuilder mesh)
    {
        BarePost(mesh);
        using var _ = mesh.At(Hook);
        HangingLantern(mesh);
    }

    /// <summary>Its lantern swings, and is a thing of its own.</summary>
    public static void BarePost(MeshBuilder mesh)
    {
        mesh.Turned(8, false, 0, new(0.10f, 0, WoodDark), new(0.09f, 0.09f, WoodDark.Lighter(0.15f)), new(0.045f, 0.12f, WoodDark), new(0.036f, 1.36f, WoodDark), new(0.05f, 1.39f, WoodDark.Lighter(0.2f)), new(0, 1.43f, WoodDark));
        // The arm's last point repeats Hook's numbers. Move one and the other has to follow, or
        // the lantern hangs beside its arm.
        mesh.Tube(6, Shapes.Curve(6, new(0, 1.26f, 0), new(0.13f, 1.38f, 0), new(0.25f, 1.30f, 0)), _ => 0.019f, _ => WoodDark);
    }

    /// <summary>Below its hook.</summary>
    public static void HangingLantern(MeshBuilder mesh)
    {
        // The lantern's centre comes 0.17 below the hook. Its wire rises 0.18 from there, so it
        // just overlaps the arm.
        using var _ = mesh.At(0, 1.13f - Hook.Y, 0);
        Lantern(mesh, 0xFFDF9C);
        mesh.Lamp(0.62f, 2.4f);
    }

    /// <summary>The first lamp of a place: taller than it needs to be, with a roof of its own.</summary>
    public static void TallLamp(MeshBuilder mesh, Hue roof)
    {
        mesh.Turned(8, false, 0, new(0.17f, 0, WoodDark), new(0.155f, 0.14f, WoodDark.Lighter(0.15f)), new(0.075f, 0.19f, WoodDark), new(0.052f, 2.28f, WoodDark), new(0.09f, 2.31f, WoodDark.Lighter(0.2f)), new(0.09f, 2.36f, WoodDark.Lighter(0.2f)), new(0, 2.36f, WoodDark));
        // Angles in degrees, turned into radians below. The four bars lean out from 0.13 to 0.155
        // and run from the post's top plate into the roof.
        foreach (var corner in (ReadOnlySpan<int>)[45, 135, 225, 315])
        {
            var (sin, cos) = MathF.SinCos(corner * MathF.PI / 180);
            mesh.Bar(new(cos * 0.13f, 2.36f, sin * 0.13f), new(cos * 0.155f, 2.70f, sin * 0.155f), 0.014f, Iron, 4);
        }

        mesh.Glow = 1;
        // Brightest round the waist: the amount is 0.4 at Y 0, 0.2 at half height and 0 at the
        // poles.
        mesh.Blob(new(0, 2.53f, 0), new(0.135f, 0.155f, 0.135f), d => ((Hue)0xFFDF9C).Lighter(0.4f - 0.4f * MathF.Abs(d.Y)), null, 14);
        mesh.Glow = 0;
        mesh.Turned(8, false, 0, new(0.14f, 2.69f, roof.Darker(0.2f)), new(0.25f, 2.68f, roof), new(0.24f, 2.72f, roof.Lighter(0.2f)), new(0.09f, 2.87f, roof), new(0.02f, 2.95f, roof.Lighter(0.15f)), new(0, 2.99f, 0xEDBE68));
        // The lamp is placed at 1.2, not at the glowing blob at 2.53, so a change in the post's
        // height doesn't carry it along.
        using var _ = mesh.At(0, 1.2f, 0);
        mesh.Lamp(0.6f, 3.4f);
    }

    public static void Lantern(MeshBuilder mesh, Hue paper)
    {
        mesh.Bar(new(0, 0.12f, 0), new(0, 0.18f, 0), 0.008f, Iron, 4);
        mesh.Glow = 1;
        mesh.Blob(new(0.115f, 0.125f, 0.115f), d => paper.Lighter(0.35f - 0.35f * MathF.Abs(d.Y)), null, 12);
        mesh.Glow = 0;
        // The two lids are added after Glow is back at 0, so they stay unlit. They reach from
        // 0.101 to 0.129 and cover the paper's poles at 0.125.
        foreach (var end in (ReadOnlySpan<int>)[-1, 1])
        {
            using var _ = mesh.At(0, end * 0.115f, 0);
            mesh.Turned(10, false, 0, new(0, -0.014f, Iron), new(0.05f, -0.014f, Iron), new(0.05f, 0.014f, Iron.Lighter(0.2f)), new(0, 0.014f, Iron.Lighter(0.2f)));
        }
    }

    /// <summary>A paper lantern that rises with the night wind.</summary>
    public static void SkyLantern(MeshBuilder mesh)
    {
        mesh.Glow = 1.85f;
        // Open below at radius 0.13 and closed at the top, so the small bright cone added next can
        // be seen inside.
        mesh.Turned(9, true, 0, new(0.13f, -0.20f, 0xFFC069), new(0.17f, -0.05f, 0xFFD58C), new(0.19f, 0.12f, 0xFFB765), new(0.12f, 0.23f, 0xF7A35C), new(0, 0.25f, 0xF7A35C));
        mesh.Turned(9, true, 0, new(0, -0.17f, 0xFFF6CF), new(0.12f, -0.19f, 0xFFF6CF));
        mesh.Glow = 0;
    }

    /// <summary>Small lanterns on a sagging line between two points.</summary>
    public static void LightChain(MeshBuilder mesh, Vector3 from, Vector3 to, float sag, params Hue[] papers)
    {
        // Seventeen points along a straight line, lowered by a parabola: nothing at the ends, 0.75
        // of sag at i 4 and all of it at i 8.
        var line = Enumerable.Range(0, 17).Select(i => Vector3.Lerp(from, to, i / 16f) - new Vector3(0, sag * (1 - MathF.Pow(i / 8f - 1, 2)), 0)).ToArray();
        mesh.Tube(4, line, _ => 0.009f, _ => WoodDark);
        // Even points from 2 to 14 carry seven lanterns; both ends of the line stay bare.
        for (var i = 2; i < 16; i += 2)
        {
            // With a half height of 0.066, a drop of 0.075 leaves the lantern's top just touching
            // the line, which is 0.009 thick.
            using var _ = mesh.At(line[i] - new Vector3(0, 0.075f, 0));
            mesh.Glow = 1;
            // i / 2 runs from 1 to 7, so the first lantern takes the second of several hues. At
            // least one hue is needed, because a remainder by zero throws.
            mesh.Blob(new(0.058f, 0.066f, 0.058f), _ => papers[i / 2 % papers.Length], null, 8);
            mesh.Glow = 0;
            mesh.Lamp(0.07f, 1.2f);
        }
    }
}
