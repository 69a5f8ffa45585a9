/*
 * Builds small props out of coloured primitives that are added to the MeshBuilder the caller
 * passes in. The methods keep no state of their own; what carries over from step to step is the
 * builder's Glow and the frame opened with mesh.At, which holds until it is disposed. Umbrella
 * puts its pole, UmbrellaGrip and UmbrellaCloth together, and the latter two can also be called
 * alone. WateringCan and TeaCup are reused by larger props, which place them by opening a frame
 * first.
 */
namespace Tindra.Content.Models;

/// <summary>Things that fit in a paw or on a table.</summary>
public static class SmallThings
{
    public static void WateringCan(MeshBuilder mesh, Hue tin)
    {
        // The profile goes from the middle of the bottom out, up to the rim at 0.06 and back in to
        // radius 0 at 0.045, so the water lies 0.015 below the rim.
        mesh.Turned(14, true, 0, new(0, -0.07f, tin.Darker(0.2f)), new(0.076f, -0.07f, tin.Darker(0.1f)), new(0.08f, -0.06f, tin), new(0.068f, 0.055f, tin), new(0.062f, 0.06f, tin.Lighter(0.4f)), new(0.052f, 0.055f, tin.Darker(0.3f)), new(0, 0.045f, 0x9AD4E4));
        mesh.Tube(8, [new(0, -0.035f, 0.06f), new(0, 0.03f, 0.13f), new(0, 0.075f, 0.165f)], t => 0.02f - 0.007f * t, _ => tin);
        using (mesh.At(0, 0.08f, 0.17f, pitch: 50))
        {
            mesh.Turned(10, false, 0, new(0.012f, -0.01f, tin), new(0.036f, 0.014f, tin.Lighter(0.3f)), new(0, 0.02f, tin.Darker(0.2f)));
        }

        mesh.Tube(6, Shapes.Curve(8, new(0, 0.05f, 0.05f), new(0, 0.125f, 0.0f), new(0, 0.06f, -0.085f), new(0, -0.03f, -0.075f)), _ => 0.0095f, _ => tin.Darker(0.15f));
    }

    public static void HandLantern(MeshBuilder mesh, Hue frame)
    {
        mesh.Turned(8, false, 0, new(0, -0.075f, frame), new(0.052f, -0.075f, frame), new(0.052f, -0.055f, frame.Lighter(0.2f)), new(0.04f, -0.05f, frame));
        // Glow holds for what is built after it, so it is raised only for the glass and must be
        // back at 0 before the cap.
        mesh.Glow = 1.6f;
        mesh.Turned(8, true, 0, new(0.038f, -0.05f, 0xFFD98A), new(0.043f, 0, 0xFFEDB8), new(0.038f, 0.045f, 0xFFD98A));
        mesh.Glow = 0;
        mesh.Turned(8, false, 0, new(0.038f, 0.04f, frame), new(0.056f, 0.045f, frame), new(0.018f, 0.085f, frame.Lighter(0.2f)), new(0, 0.09f, frame));
        mesh.Tube(5, Shapes.Curve(6, new(-0.03f, 0.07f, 0), new(0, 0.155f, 0), new(0.03f, 0.07f, 0)), _ => 0.006f, _ => frame);
    }

    /// <param name="longer">The cloth is so much higher above the handle.</param>
    public static void Umbrella(MeshBuilder mesh, Hue cloth, Hue second, float longer = 0)
    {
        // The pole ends 0.02 below the top of the cloth, so it does not poke through; both rise by
        // the same amount.
        mesh.Bar(new(0, -0.12f, 0), new(0, 0.86f + longer, 0), 0.012f, 0xB98560);
        UmbrellaGrip(mesh);
        UmbrellaCloth(mesh, cloth, second, longer);
    }

    public static void UmbrellaGrip(MeshBuilder mesh) =>
        mesh.Tube(6, Shapes.Curve(5, new(0, -0.11f, 0), new(0, -0.16f, 0.02f), new(0, -0.13f, 0.05f)), _ => 0.014f, _ => 0xE58C72);

    /// <summary>Its top is 0.88 above the frame.</summary>
    public static void UmbrellaCloth(MeshBuilder mesh, Hue cloth, Hue second, float longer = 0)
    {
        const int ribs = 10;
        var points = new Vector3[5, ribs * 2];
        for (var i = 0; i < ribs * 2; i++)
        {
            // Even columns lie on a rib, odd ones between two. The first angle is not repeated at
            // the end, because the grid is closed.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / (ribs * 2));
            // Cloth hangs a little between the ribs.
            var hang = i % 2 == 0 ? 0 : 0.045f;
            (float Radius, float Height)[] rows = [(0.40f, 0.60f), (0.475f - hang, 0.555f + hang * 0.6f), (0.36f, 0.735f), (0.19f, 0.845f), (0, 0.88f)];
            for (var row = 0; row < rows.Length; row++)
            {
                // Between ribs the edge moves in and up: radius 0.475 - 0.045 = 0.43, height 0.555
                // + 0.027 = 0.582.
                points[row, i] = new(cos * rows[row].Radius, rows[row].Height + longer, sin * rows[row].Radius);
            }
        }

        // Colours change after two columns. Twenty columns make ten panels, an even number, so the
        // colours still alternate where the last panel meets the first.
        mesh.Grid(points, (row, i) => row == 0 ? cloth.Darker(0.35f) : (i / 2 % 2 == 0 ? cloth : second), closed: true, smooth: false);
        mesh.Ball(new(0, 0.90f + longer, 0), 0.022f, 0xFFF3DC, 6);
    }

    /// <summary>Its strings look to -z, its neck points up.</summary>
    public static void Guitar(MeshBuilder mesh, Hue wood)
    {
        mesh.Blob(new(0, -0.07f, 0), new(0.135f, 0.115f, 0.045f), d => d.Z < -0.55f ? wood.Lighter(0.25f) : wood, null, 18);
        mesh.Blob(new(0, 0.055f, 0), new(0.10f, 0.09f, 0.045f), d => d.Z < -0.55f ? wood.Lighter(0.25f) : wood, null, 16);
        mesh.Bar(new(0, 0.10f, -0.01f), new(0, 0.42f, -0.01f), 0.022f, 0x8A5F4C);
        mesh.Block(new(0, 0.45f, -0.01f), 0.07f, 0.09f, 0.03f, 0x8A5F4C, 0.01f);
    }

    public static void TeaCup(MeshBuilder mesh, Hue glaze, float scale = 1)
    {
        // The frame stays open to the end of the method, so cup and handle scale together. The
        // foot is at height 0 and stays put at any scale.
        using var _ = mesh.At(Vector3.Zero, scale: scale);
        mesh.Turned(14, true, 0, new(0, 0, glaze), new(0.026f, 0, glaze), new(0.042f, 0.022f, glaze), new(0.047f, 0.06f, glaze.Lighter(0.4f)), new(0.041f, 0.058f, glaze.Lighter(0.3f)), new(0.038f, 0.046f, 0xC98A5A), new(0, 0.046f, 0xD99C68));
        mesh.Tube(5, Shapes.Curve(6, new(0.043f, 0.045f, 0), new(0.070f, 0.04f, 0), new(0.066f, 0.018f, 0), new(0.038f, 0.016f, 0)), _ => 0.0065f, _ => glaze);
    }
}
