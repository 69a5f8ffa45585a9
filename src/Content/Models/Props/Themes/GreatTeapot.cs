/*
 * Builds a teapot as big as a hill, in two models: the pot with spout and handle, and the lid,
 * whose own ground is the pot's rim, so it has to be placed at LidHeight. The belly is one curve,
 * computed once and cut into painted bands; spout and handle are tubes whose ends disappear in it.
 * Sizes are tied to each other by number, so a change to the curve has to be followed in the
 * flowers, the glowing strip and the tube ends.
 */
namespace Tindra.Content.Models;

/// <summary>A hill that looks like a teapot. Lengths are world units; the frame's ground is its foot, the spout looks along +x.</summary>
public static class GreatTeapot
{
    /// <summary>Belly, and where the lid lies.</summary>
    public const float Radius = 4.55f, LidHeight = 4.42f;

    /// <summary>
    /// The spout's path ends here and its lip is built around the same point, so moving it keeps
    /// the two together.
    /// </summary>
    public static readonly Vector3 SpoutTip = new(7.75f, 4.5f, 0);

    private static readonly Hue Glaze = 0xFFF6E6, Blue = 0x7C9FD6, Blossom = 0xF8BBC6;

    /// <summary>Radius and height, from the foot to the rim.</summary>
    private static readonly Vector3[] Profile = Shapes.Curve(28, new(3.4f, -0.5f, 0), new(3.5f, 0.1f, 0), new(4.2f, 0.9f, 0), new(Radius, 1.9f, 0), new(4.4f, 2.85f, 0), new(3.9f, 3.6f, 0), new(3.2f, 4.15f, 0), new(2.8f, LidHeight, 0));

    public static void Body(MeshBuilder mesh)
    {
        // Detail is raised for the large round belly only, and restored before the small things
        // are built.
        var detail = mesh.Detail;
        mesh.Detail *= 1.5f;
        // From one step of the profile to the next: painted bands have sharp edges.
        Band(0, 6, Blue);
        // Each band starts on the step where the last one ended. That ring is built twice, once in
        // each colour, which keeps the edge sharp; a skipped step would leave a hole in the belly.
        Band(6, 7, Glaze.Darker(0.05f));
        Band(7, 9, Glaze);
        Band(9, 17, Blue);
        Band(17, 22, Glaze);
        Band(22, 23, Blue);
        Band(23, 28, Glaze);
        mesh.Detail = detail;
        for (var flower = 0; flower < 9; flower++)
        {
            using var turned = mesh.At(0, 1.88f, 0, turn: 98 + flower * 21);
            // The first frame picks the direction, this one goes out to the belly's widest place
            // and tips the flower so that its upper side looks outwards. The turns go from 98 to
            // 266 degrees, so about half of the belly is painted.
            using var _ = mesh.At(0, 0, Radius + 0.02f, pitch: 90);
            Painted(mesh, flower % 3 == 1 ? Blossom : Glaze, 0.52f);
        }

        // The light inside shows below the lid.
        mesh.Glow = 0.9f;
        // Slightly narrower than the lid's lowest ring, 2.74 to 2.78, so a lid that lies on the
        // pot covers the strip.
        mesh.Turned(40, true, 0, new(2.74f, LidHeight - 0.02f, 0xFFD98A), new(2.70f, LidHeight + 0.16f, 0xFFD98A));
        mesh.Glow = 0;
        // This frame has to end here, since spout and handle are measured from the ground of the
        // pot.
        using (mesh.At(0, LidHeight, 0))
        {
            mesh.Lamp(0.55f, 5);
        }

        Spout(mesh);
        Handle(mesh);

        void Band(int from, int to, Hue hue)
        {
            var rings = new Ring[to - from + 1];
            for (var i = 0; i < rings.Length; i++)
            {
                var (radius, height) = (Profile[from + i].X, Profile[from + i].Y);
                // Paint is darkened by 0.16 at the ground, fading out at a height of 1.4, and
                // lightened from 2 upwards, up to 0.12 at 4. At 0.7 it is 0.08 darker, at 3 it is
                // 0.06 lighter.
                rings[i] = new Ring(radius, height, hue.Darker(0.16f * (1 - Math.Clamp(height / 1.4f, 0, 1))).Lighter(0.12f * Math.Clamp((height - 2) / 2, 0, 1)));
            }

            mesh.Turned(64, true, 0, rings);
        }
    }

    /// <summary>The lid is a garden of its own; its knob has begun to bloom. Its ground is the rim of the pot.</summary>
    public static void Lid(MeshBuilder mesh)
    {
        mesh.Turned(64, true, 0, new(2.78f, 0.02f, Blue.Darker(0.2f)), new(3.02f, 0.10f, Blue), new(3.02f, 0.26f, Blue.Lighter(0.15f)), new(2.86f, 0.36f, Blue.Lighter(0.2f)));
        mesh.Turned(64, true, 0, new(2.86f, 0.36f, Glaze), new(2.2f, 0.54f, Glaze));
        // The grass begins about 0.02 below the glaze that surrounds it, so no gap shows between
        // them.
        mesh.Turned(48, true, 0.02f, new(2.26f, 0.50f, 0x9CCB8B), new(2.14f, 0.62f, 0xB9DC9B), new(0, 0.78f, 0xC8E6A8));
        mesh.Turned(7, true, 0, new(0.30f, 0.68f, 0x94684F), new(0.19f, 0.95f, 0xBD8C6C), new(0.16f, 1.7f, 0xBD8C6C));
        mesh.Sway = 0.12f;
        Plants.LeafBall(mesh, new(0, 2.32f, 0), 0.86f, Blossom, 11);
        Plants.LeafBall(mesh, new(0.72f, 1.96f, -0.25f), 0.52f, Blossom);
        Plants.LeafBall(mesh, new(-0.74f, 2.0f, 0.10f), 0.50f, Blossom.Darker(0.05f));
        Plants.LeafBall(mesh, new(-0.12f, 1.9f, -0.66f), 0.48f, Blossom.Lighter(0.08f));
        mesh.Sway = 0;

        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Four distances in turn, 1.1, 1.37, 1.63 and 1.9, all of them within the grass, which
            // ends at 2.14.
            var reach = 1.1f + 0.8f * (i % 4) / 3;
            using var _ = mesh.At(cos * reach, 0.66f, sin * reach, turn: i * 50, scale: PlaceBuilder.ModelScale);
            Plants.Flower(mesh, i % 2 == 0 ? 0xFFFFFF : Blossom, 0.14f);
        }
    }

    private static void Spout(MeshBuilder mesh)
    {
        var path = Shapes.Curve(14, new(3.6f, 1.35f, 0), new(5.1f, 1.75f, 0), new(6.1f, 2.9f, 0), new(6.9f, 3.95f, 0), SpoutTip);
        // The spout thins from 0.98 to 0.40, reaches that at t = 0.91, and keeps it up to the lip.
        mesh.Tube(24, path, static t => 0.98f - 0.58f * MathF.Min(1, t * 1.1f), static t => t > 0.86f ? Blue : Glaze.Darker(0.10f * (1 - t)));
        using var _ = mesh.At(SpoutTip, roll: -52);
        // The profile goes over the lip and in to radius 0, which closes the open end of the tube.
        mesh.Turned(16, false, 0, new(0.36f, -0.10f, Blue), new(0.47f, 0.02f, Blue.Lighter(0.2f)), new(0.44f, 0.12f, Blue.Lighter(0.35f)), new(0.30f, 0.08f, 0xB98560), new(0, 0.05f, 0xA9744F));
    }

    /// <summary>High enough for a way below it.</summary>
    private static void Handle(MeshBuilder mesh)
    {
        using var _ = mesh.At(Vector3.Zero, turn: -12);
        // Both ends lie inside the belly and are not seen. Between them the handle thins from 0.52
        // to 0.40 and thickens again.
        mesh.Tube(16, Shapes.Curve(20, new(-3.1f, 4.05f, 0), new(-4.6f, 5.0f, 0), new(-5.9f, 5.0f, 0), new(-6.5f, 4.2f, 0), new(-5.9f, 3.25f, 0), new(-4.0f, 2.7f, 0)), static t => 0.52f - 0.12f * MathF.Sin(t * MathF.PI), static _ => Blue);
    }

    /// <summary>A blossom as a brush would set it.</summary>
    private static void Painted(MeshBuilder mesh, Hue petals, float size)
    {
        // Five petals at four points each: reach goes through 1, 0.76, 0.52 and 0.76 of the size.
        // Keep a multiple of four per petal, or the tips get lost between points.
        const int points = 20;
        for (var i = 0; i < points; i++)
        {
            // The later point comes first, so that the triangle faces up; point 20 falls on point
            // 0 and closes the flower.
            mesh.Triangle(new(0, 0.03f, 0), Petal(i + 1), Petal(i), petals);
        }

        mesh.Turned(7, false, 0, new(size * 0.24f, 0.03f, 0xFFD98A), new(0, 0.06f, 0xFFD98A));

        Vector3 Petal(int i)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / points);
            var reach = size * (0.76f + 0.24f * MathF.Cos(i * MathF.Tau / points * 5));
            return new Vector3(cos * reach, 0.01f, sin * reach);
        }
    }
}
