/*
 * Builds a domed oven with a crooked chimney and an arched front, and separately the fire in its
 * mouth. Build adds everything but the fire, calling Chimney and Front once the dome stands.
 * Embers works around its own origin, so the caller has to place the mesh at Mouth first. Arch
 * draws both the dark opening and the glowing one, which is smaller and lies a little further
 * forward. Jitter and Glow are settings on the mesh and are put back after use, since they would
 * otherwise carry over into later shapes.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>A round oven, large enough for everybody's bread, with a chimney that has grown in its own time. It looks along +z.</summary>
public static class GreatOven
{
    /// <summary>The middle of its mouth.</summary>
    public static readonly Vector3 Mouth = new(0, 0.56f, 1.21f);

    /// <summary>
    /// The chimney's path ends at this X and Z, and its cap, set at 3.16 and 0.17 high, closes
    /// around this height. Moving the point sideways takes both along, but their heights are
    /// written out in Chimney.
    /// </summary>
    public static readonly Vector3 ChimneyTop = new(0.36f, 3.32f, -0.30f);

    private static readonly Hue Brick = 0xD9695F, Clay = 0xE58A72, Stone = 0xCDB9B4;

    public static void Build(MeshBuilder mesh)
    {
        mesh.Turned(18, false, 0.02f, new(1.24f, -0.3f, Stone.Darker(0.2f)), new(1.26f, 0.13f, Stone), new(1.21f, 0.19f, Stone.Lighter(0.35f)), new(1.06f, 0.20f, Stone.Lighter(0.2f)));
        mesh.Jitter = 0.035f;
        // The dome starts at 0.18, just below the top of the base at 0.20, so the uneven clay
        // leaves no gap there.
        mesh.Turned(18, false, 0.012f, new(1.08f, 0.18f, Brick.Darker(0.12f)), new(1.11f, 0.50f, Brick), new(1.05f, 0.86f, Brick.Lighter(0.04f)), new(0.88f, 1.20f, Clay), new(0.60f, 1.46f, Clay.Lighter(0.08f)), new(0.28f, 1.60f, Clay.Lighter(0.14f)), new(0, 1.63f, Clay.Lighter(0.16f)));
        mesh.Jitter = 0;
        // Here and there a stone shows through the clay.
        foreach (var (turn, height, pitch) in ((float, float, float)[])[(-52, 0.62f, -4), (-41, 0.74f, -9), (40, 0.86f, -16), (51, 0.72f, -8), (-24, 1.26f, -44), (66, 0.44f, 0)])
        {
            using var turned = mesh.At(0, height, 0, turn: turn);
            // Turning comes first, then the step outwards along the turned z. The distance follows
            // the dome's profile by height: 0.62 gives 1.075, 0.86 gives 1.04, 1.26 gives 0.80. A
            // new profile needs new distances and pitches.
            using var _ = mesh.At(0, 0, height > 1.2f ? 0.80f : height > 0.8f ? 1.04f : 1.075f, pitch: pitch);
            mesh.Block(0.24f, 0.11f, 0.06f, Stone.Lighter(0.35f), 0.02f);
        }

        Chimney(mesh);
        Front(mesh);
    }

    private static void Chimney(MeshBuilder mesh)
    {
        var path = Shapes.Curve(9, new(0.30f, 1.20f, -0.34f), new(0.44f, 1.85f, -0.38f), new(0.24f, 2.42f, -0.34f), new(0.40f, 2.90f, -0.32f), ChimneyTop with { Y = 3.20f });
        // A ring spans the way to the next point, so the loop stops one short of the end.
        for (var i = 0; i + 1 < path.Length; i++)
        {
            // Ring on ring, each with a will of its own.
            using var _ = mesh.At(path[i], turn: i * 37, roll: (path[i].X - path[i + 1].X) * 60);
            // The extra 0.03 of height pushes a ring into the next one and closes the joint where
            // the path bends.
            var (size, height, hue) = (0.27f - i * 0.011f, path[i + 1].Y - path[i].Y + 0.03f, i % 3 == 1 ? Clay : Brick.Lighter(i * 0.012f));
            mesh.Turned(9, false, 0.02f, new(size, 0, hue.Darker(0.08f)), new(size * 1.02f, height * 0.75f, hue), new(size * 0.94f, height, hue.Lighter(0.25f)), new(0, height, hue));
        }

        using var top = mesh.At(ChimneyTop with { Y = 3.16f }, roll: -7);
        // The profile climbs the outside, crosses the rim and goes back down to 0.06, which leaves
        // a dark hollow at the top.
        mesh.Turned(9, false, 0, new(0.20f, 0, Cream.Darker(0.1f)), new(0.27f, 0.05f, Cream), new(0.26f, 0.17f, Cream.Lighter(0.2f)), new(0.16f, 0.17f, Cream), new(0.14f, 0.06f, 0x6F4B42), new(0, 0.06f, 0x6F4B42));
    }

    /// <summary>An arch of stones, the dark behind it, and a shelf on which loaves cool.</summary>
    private static void Front(MeshBuilder mesh)
    {
        using (mesh.At(0, Mouth.Y, 1.08f))
        {
            Arch(mesh, 0.40f, 0x7A4A42, 0.065f);
            for (var stone = 0; stone <= 8; stone++)
            {
                var angle = MathF.PI * stone / 8;
                var (sin, cos) = MathF.SinCos(angle);
                // Nine stones stand 22.5 degrees apart on a half circle. Taking 90 off the angle
                // keeps their width along the arc: the top stone, at 90 degrees, gets no roll, the
                // right one gets -90.
                using var _ = mesh.At(cos * 0.47f, -0.03f + sin * 0.47f, 0.05f, roll: angle * 180 / MathF.PI - 90);
                mesh.Block(0.175f, 0.16f, 0.20f, stone % 2 == 0 ? Cream : Stone.Lighter(0.3f), 0.025f);
            }

            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                // These carry the arch down to -0.285, about where the dark opening has its foot,
                // at -0.72 * 0.40 = -0.288.
                mesh.Block(new(side * 0.47f, -0.19f, 0.05f), 0.16f, 0.19f, 0.20f, Cream, 0.025f);
            }
        }

        mesh.Block(new(0, 0.235f, 1.25f), 1.30f, 0.09f, 0.50f, Stone.Lighter(0.3f), 0.03f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Block(new(side * 0.48f, 0.09f, 1.26f), 0.22f, 0.24f, 0.42f, Brick.Darker(0.06f), 0.02f);
        }

        using (mesh.At(0.50f, 0.28f, 1.34f, turn: 24))
        {
            Bakery.Loaf(mesh, 1.15f);
        }

        // The name cannot be a plain underscore: the loop above declares one, and C# forbids the
        // same local name in an enclosing scope.
        using var _l = mesh.At(-0.50f, 0.28f, 1.33f, turn: -16);
        Bakery.Loaf(mesh, 1.15f);
    }

    /// <summary>The fire behind the arch, around <see cref="Mouth"/>.</summary>
    public static void Embers(MeshBuilder mesh)
    {
        // The caller's glow is kept and put back before the blob, so the stronger glow applies to
        // the arch alone.
        var fire = mesh.Glow;
        mesh.Glow = 1.28f;
        Arch(mesh, 0.38f, 0xE9784F, 0);
        mesh.Glow = fire;
        // Holding d.Y at -0.6 or above flattens the underside, so the flames end at -0.10 - 0.6 *
        // 0.17, about -0.20.
        mesh.Blob(new(0, -0.10f, 0.03f), new(0.27f, 0.17f, 0.05f), static d => d.Y > 0 ? 0xFFD98A : 0xFF9152, static d => d with { Y = MathF.Max(d.Y, -0.6f) }, 16);
    }

    private static void Arch(MeshBuilder mesh, float size, Hue hue, float ahead)
    {
        const int steps = 10;
        Vector3 foot = new(size, -size * 0.72f, ahead), last = foot;
        // Fans triangles out from the centre: up from the right foot, over the half circle, and on
        // the extra pass i = 11 down to the left foot. Min holds the angle at half a turn there,
        // though that pass doesn't use it.
        for (var i = 0; i <= steps + 1; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * Math.Min(i, steps) / steps);
            var next = i > steps ? foot with { X = -size } : new Vector3(cos * size, sin * size, ahead);
            mesh.Triangle(new(0, 0, ahead), last, next, hue.Lighter(0.15f), hue, hue);
            last = next;
        }

        // Closes the fan along the bottom, from the left foot back to the right, in the same
        // winding as the rest.
        mesh.Triangle(new(0, 0, ahead), foot with { X = -size }, foot, hue.Lighter(0.15f), hue, hue);
    }
}
