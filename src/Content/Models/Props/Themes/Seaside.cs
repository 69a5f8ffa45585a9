/*
 * Builds what stands and lies on a beach, from the lighthouse down to a single shell, into the
 * caller's MeshBuilder. The methods are independent of each other, except that the gate hangs up
 * shells made by Shell. They draw in the caller's frame, mostly with the ground at height 0. Tower
 * and GreatLamp are separate meshes: the lamp is drawn around its own origin, which belongs at
 * height Lamp above the tower's foot. Jitter, Sway and Glow stay on the builder, so a method that
 * sets one puts it back to 0 before it goes on.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>What one needs where the land stops. Lengths are traveler heights.</summary>
public static partial class Seaside
{
    /// <summary>
    /// The balloon uses these as well, so a new value recolours it together with tower, hut and
    /// castle.
    /// </summary>
    private static readonly Hue Red = 0xE9786B, White = 0xFFF3DC, Sea = 0x7FB9C9;

    /// <summary>The middle of the great lamp above the ground, and how high the tower is.</summary>
    public const float Lamp = 4.83f, Top = 5.75f;

    /// <summary>A trunk that has leaned into the wind all its life, and leaves like a fountain.</summary>
    public static void Palm(MeshBuilder mesh)
    {
        const int leaves = 7, steps = 4;
        Hue bark = 0xCDA37E, green = 0x86C48A;
        Vector3 top = new(0.46f, 2.05f, 0);
        // The trunk thins from 0.13 to 0.07. Its bands come from the whole part of t * 8.5, which
        // runs from 0 to 8, so both foot and crown have the plain bark.
        mesh.Tube(7, Shapes.Curve(9, new(0, -0.05f, 0), new(0.05f, 0.7f, 0), new(0.2f, 1.4f, 0), top), static t => 0.13f - 0.06f * t, t => (int)(t * 8.5f) % 2 == 0 ? bark : bark.Darker(0.12f), smooth: false);
        foreach (var (x, z) in ((float, float)[])[(-0.10f, 0.07f), (0.05f, 0.12f), (0.08f, -0.09f)])
        {
            mesh.Ball(top + new Vector3(x, -0.09f, z), 0.095f, WoodDark, 8);
        }

        mesh.Sway = 0.3f;
        for (var leaf = 0; leaf < leaves; leaf++)
        {
            // Odd leaves are turned 9 degrees further and pitched by 9, so the crown looks grown:
            // the first three stand at 14, about 74 and about 117 degrees.
            using var _ = mesh.At(top, turn: 14 + leaf * 360f / leaves + leaf % 2 * 9, pitch: leaf % 2 * 9);
            for (var step = 0; step < steps; step++)
            {
                var (from, to, hue) = (step / (float)steps, (step + 1f) / steps, green.Lighter(0.06f + 0.09f * step));
                foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                {
                    // Two triangles fill the piece between two steps on one side of the rib. The
                    // next step starts from the same Rib and Edge points, so the leaf has no gaps.
                    mesh.TwoSided(Rib(from), Edge(from, side), Edge(to, side), side < 0 ? hue : hue.Darker(0.07f));
                    mesh.TwoSided(Rib(from), Edge(to, side), Rib(to), side < 0 ? hue : hue.Darker(0.07f));
                }
            }
        }

        mesh.Sway = 0;

        // Up a little, and down again in a long arc.
        static Vector3 Rib(float along) => new(0, 0.86f * along - 1.3f * along * along, 1.12f * along);

        // Half the leaf's width follows a sine: 0.07 at the stem, 0.24 a little before the middle
        // and 0 at the tip. The edge hangs lower than the rib by 0.45 of that width, which folds
        // the leaf like a roof.
        static Vector3 Edge(float along, int side)
        {
            var width = 0.24f * MathF.Sin(MathF.PI * (0.1f + 0.9f * along));
            return Rib(along) + new Vector3(side * width, -0.45f * width, 0);
        }
    }

    /// <summary>The oldest lamp of all. What shines is not in it.</summary>
    public static void Tower(MeshBuilder mesh)
    {
        // Only the rock at the foot is uneven. The walls above need exact radii, as door and
        // windows are placed by the same formula.
        mesh.Jitter = 0.03f;
        mesh.Turned(11, false, 0.05f, new(1.42f, -0.06f, 0xB59AA6), new(1.30f, 0.16f, 0xC8BBC4), new(1.02f, 0.30f, 0xD8CDCF), new(0, 0.31f, 0xD8CDCF));
        mesh.Jitter = 0;
        const int bands = 7;
        // Seven bands of 0.585 reach from 0.28, just inside the rock, to 4.375, inside the
        // gallery's floor. Whoever changes number or height has to move the gallery too, since its
        // heights are written out.
        for (var band = 0; band < bands; band++)
        {
            float low = 0.28f + band * 0.585f, high = low + 0.585f;
            var hue = band % 2 == 0 ? Red : White;
            mesh.Turned(16, true, 0, new(Radius(low), low, hue.Darker(0.05f)), new(Radius(high), high, hue));
        }

        // The gallery, and glass around the lamp.
        mesh.Turned(16, false, 0, new(0.46f, 4.26f, WoodDark), new(0.74f, 4.36f, White), new(0.74f, 4.44f, White), new(0, 4.45f, 0xD8CDCF));
        for (var post = 0; post < 10; post++)
        {
            var (sin, cos) = MathF.SinCos(post * MathF.Tau / 10);
            mesh.Bar(new(cos * 0.70f, 4.44f, sin * 0.70f), new(cos * 0.70f, 4.70f, sin * 0.70f), 0.016f, Iron, 4);
        }

        // No point of this profile has radius 0, so it stays an open ring around the lamp. It lies
        // at the upper ends of the posts.
        mesh.Turned(20, false, 0, new(0.715f, 4.69f, Iron), new(0.715f, 4.72f, Iron), new(0.685f, 4.72f, Iron), new(0.685f, 4.69f, Iron));
        for (var frame = 0; frame < 6; frame++)
        {
            var (sin, cos) = MathF.SinCos((frame + 0.5f) * MathF.Tau / 6);
            mesh.Bar(new(cos * 0.42f, 4.44f, sin * 0.42f), new(cos * 0.42f, 5.20f, sin * 0.42f), 0.026f, Red.Darker(0.12f), 5);
        }

        mesh.Turned(14, false, 0, new(0.40f, 5.17f, Red.Darker(0.2f)), new(0.56f, 5.18f, Red), new(0.42f, 5.38f, Red.Lighter(0.1f)), new(0.14f, 5.56f, Red.Lighter(0.16f)), new(0, 5.60f, 0xEDBE68));
        mesh.Ball(new(0, 5.64f, 0), 0.075f, 0xEDBE68, 9);

        // The foot of the door is put 0.02 inside the wall, and the pitch of -5 leans it back with
        // the taper, which is about 5.6 degrees.
        using (mesh.At(0, 0.30f, Radius(0.6f) - 0.02f, pitch: -5))
        {
            mesh.Block(new(0, 0.42f, 0), 0.52f, 0.86f, 0.09f, White, 0.03f);
            mesh.Block(new(0, 0.39f, 0.03f), 0.39f, 0.74f, 0.08f, 0x5F7FB0, 0.03f);
            mesh.Ball(new(0.12f, 0.38f, 0.085f), 0.028f, 0xEDBE68, 7);
            mesh.Block(new(0, -0.03f, 0.14f), 0.64f, 0.07f, 0.28f, 0xD8CDCF, 0.02f);
        }

        foreach (var (turn, height) in ((float, float)[])[(28, 1.65f), (-30, 2.35f), (18, 3.15f), (-12, 3.75f)])
        {
            // The order of the two frames matters: the first turns about the tower's axis, the
            // second then moves out along the turned z. At height 1.65 that is 0.718 - 0.01, so
            // the pane sits in the wall on whichever side it faces.
            using var turned = mesh.At(0, height, 0, turn: turn);
            using var _ = mesh.At(0, 0, Radius(height) - 0.01f, pitch: -5);
            Buildings.WindowPane(mesh, 0.17f, 0.24f);
        }

        // The wall's radius at a height, 0.88 at the ground and about 0.45 under the gallery.
        // Bands, door and windows follow it, while the gallery's own 0.46 does not.
        static float Radius(float height) => 0.88f - 0.098f * height;
    }

    /// <summary>The great lamp itself: two lenses that look both ways.</summary>
    public static void GreatLamp(MeshBuilder mesh)
    {
        mesh.Blob(new(0.26f, 0.30f, 0.26f), static d => ((Hue)0xFFD98A).Lighter(0.5f - 0.4f * MathF.Abs(d.Y)), null, 14);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The lenses reach to 0.29 along z, past the 0.26 of the glowing body, and still have
            // room to turn inside the frame posts at 0.42.
            mesh.Blob(new(0, 0, side * 0.22f), new(0.22f, 0.22f, 0.07f), static _ => 0xFFF6D8, null, 12);
        }
    }

    /// <summary>Striped like everything that has been on holiday.</summary>
    public static void BeachHut(MeshBuilder mesh)
    {
        foreach (var (x, z) in ((float, float)[])[(-0.5f, -0.4f), (0.5f, -0.4f), (-0.5f, 0.4f), (0.5f, 0.4f)])
        {
            mesh.Bar(new(x, -0.06f, z), new(x, 0.2f, z), 0.05f, WoodDark, 6);
        }

        // Each board goes through the whole depth of the hut, so front and back get the same
        // stripes. They stand 0.14 apart and are 0.135 wide, which leaves a fine joint.
        for (var board = 0; board < 9; board++)
        {
            mesh.Block(new(-0.56f + board * 0.14f, 0.72f, 0), 0.135f, 1.04f, 1.02f, board % 2 == 0 ? Sea : White, 0.012f);
        }

        mesh.Block(new(0, 0.19f, 0.14f), 1.40f, 0.07f, 1.42f, WoodLight, 0.018f);
        // The quarter turn lays the ridge along z. The gap under it is closed by the two white
        // triangles at the front and back walls.
        using (mesh.At(0, 1.22f, 0, turn: 90))
        {
            Buildings.GableRoof(mesh, 1.28f, 0.46f, 1.56f, Red);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.TwoSided(new(-0.62f, 1.23f, side * 0.51f), new(0, 1.63f, side * 0.51f), new(0.62f, 1.23f, side * 0.51f), White);
        }

        using (mesh.At(0, 0.64f, 0.525f))
        {
            mesh.Block(0.44f, 0.80f, 0.05f, White, 0.016f);
            mesh.Block(new(0, -0.02f, 0.014f), 0.35f, 0.72f, 0.05f, Red, 0.016f);
            mesh.Glow = 1;
            mesh.Blob(new(0, 0.17f, 0.042f), new(0.085f, 0.085f, 0.012f), static _ => 0xFFE3A0, null, 10, smooth: false);
            mesh.Glow = 0;
        }

        mesh.Blob(new(0, 1.42f, 0.53f), new(0.12f, 0.10f, 0.03f), static _ => 0xF8BBC6, null, 9, smooth: false);
        // The step begins at z 0.85, just where the floor ends, and its top is at half the floor's
        // height.
        mesh.Block(new(0, 0.08f, 0.96f), 0.5f, 0.06f, 0.22f, Wood, 0.014f);
    }

    /// <summary>Its cloth is <paramref name="first"/> and white. Riders of daydreams look to +z.</summary>
    public static void DeckChair(MeshBuilder mesh, Hue first)
    {
        // The long bar and the short one cross, so the short one is set 0.03 further out. The
        // cloth below ends at the top of the long bars.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.26f, 0.02f, 0.42f), new(side * 0.26f, 0.82f, -0.44f), 0.024f, WoodLight, 5);
            mesh.Bar(new(side * 0.29f, 0.02f, -0.36f), new(side * 0.29f, 0.40f, 0.24f), 0.022f, Wood, 5);
        }

        // It hangs through, as it should.
        var line = Shapes.Curve(8, new(0, 0.33f, 0.30f), new(0, 0.22f, 0.02f), new(0, 0.42f, -0.24f), new(0, 0.82f, -0.44f));
        // The cloth is made of pieces between neighbouring points of the line, so the loop stops
        // one point early. Five stripes of 0.10 fill the width from -0.25 to 0.25, with the first
        // hue at both edges.
        for (var i = 0; i + 1 < line.Length; i++)
        {
            for (var stripe = 0; stripe < 5; stripe++)
            {
                Vector3 left = new(-0.25f + stripe * 0.10f, 0, 0), right = new(-0.15f + stripe * 0.10f, 0, 0);
                var hue = stripe % 2 == 0 ? first : White;
                mesh.TwoSided(line[i] + left, line[i + 1] + left, line[i + 1] + right, hue);
                mesh.TwoSided(line[i] + left, line[i + 1] + right, line[i] + right, hue);
            }
        }
    }

    /// <summary>Half a boat that has retired, with a seat in it. It looks to +z.</summary>
    public static void BoatBench(MeshBuilder mesh)
    {
        // The pitch stands the boat on end, leaning back a little. Its frame and scale close
        // before the seat is added, so seat, legs and cushion keep their plain lengths.
        using (mesh.At(0, 0.34f, -0.42f, pitch: -82, scale: 1.25f))
        {
            Shore.Boat(mesh, 0x5FA3B5);
        }

        mesh.Block(new(0, 0.31f, -0.05f), 0.74f, 0.05f, 0.36f, WoodLight, 0.014f);
        foreach (var x in (ReadOnlySpan<float>)[-0.28f, 0.28f])
        {
            mesh.Bar(new(x, 0, 0.04f), new(x, 0.30f, 0.04f), 0.03f, WoodDark, 5);
        }

        mesh.Blob(new(0.16f, 0.37f, -0.08f), new(0.13f, 0.05f, 0.12f), static _ => 0xFFD25E, null, 9);
    }

    /// <summary>Whatever came ashore, put up again.</summary>
    public static void DriftwoodGate(MeshBuilder mesh)
    {
        Hue grey = 0xC9B5A6;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Tube(7, Shapes.Curve(6, new(side * 0.62f, -0.06f, 0), new(side * 0.56f, 0.7f, 0.03f), new(side * 0.66f, 1.45f, -0.03f)), static t => 0.085f - 0.03f * t, _ => grey, smooth: false);
        }

        mesh.Tube(7, Shapes.Curve(7, new(-0.95f, 1.24f, 0), new(-0.3f, 1.38f, 0.02f), new(0.35f, 1.28f, 0), new(1.0f, 1.42f, 0)), static t => 0.07f - 0.02f * t, _ => grey.Lighter(0.12f), smooth: false);
        // Each second string is 0.12 shorter in its drop's end height, and the shell hangs 0.04
        // below that end. The 0.12 stands in both lines and has to change in both.
        for (var shell = 0; shell < 5; shell++)
        {
            var x = -0.44f + shell * 0.22f;
            mesh.Bar(new(x, 1.30f, 0), new(x, 1.02f - shell % 2 * 0.12f, 0), 0.006f, Cream, 3);
            using var _ = mesh.At(x, 0.98f - shell % 2 * 0.12f, 0, roll: shell * 20);
            Shell(mesh, shell % 2 == 0 ? 0xF8BBC6 : 0xFFF3DC, 0.09f);
        }
    }

    /// <summary>Ribbed, flat on its back. At night it remembers the sun.</summary>
    public static void Shell(MeshBuilder mesh, Hue hue, float size)
    {
        mesh.Glow = 0.8f;
        // The ribs fan out from a point near the back edge, each a sixth of a radian wide. Adding
        // 4 keeps the angle positive, since Atan2 gives no less than -3.15; otherwise the cut to
        // whole numbers would make one rib at 0 twice as wide. The last function lifts the lower
        // half to 0, which gives the flat underside.
        mesh.Blob(new(size, size * 0.42f, size * 0.85f), d => (int)((MathF.Atan2(d.X, d.Z + 0.9f) + 4) * 6) % 2 == 0 ? hue : hue.Lighter(0.35f), static d => d with { Y = MathF.Max(0, d.Y) }, 10, smooth: false);
        mesh.Glow = 0;
    }

    /// <summary>Letters that took the long way.</summary>
    public static void BottlePost(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.48f, -0.04f, 0), new(side * 0.48f, 1.08f, 0), 0.034f, WoodDark, 6);
        }

        for (var shelf = 0; shelf < 3; shelf++)
        {
            var y = 0.26f + shelf * 0.31f;
            mesh.Block(new(0, y, 0), 1.0f, 0.035f, 0.20f, WoodLight, 0.010f);
            for (var bottle = 0; bottle < 4; bottle++)
            {
                // Leaves gaps on the shelves. Of the places 0 to 11 this skips 3 and 8, the last
                // on the lowest shelf and the first on the top one.
                if ((shelf * 4 + bottle) % 5 == 3)
                {
                    continue;
                }

                Hue glass = ((shelf + bottle) % 3) switch { 0 => 0x8FC7A5, 1 => 0x8FC9E0, _ => 0xD9B8F0 };
                using var _ = mesh.At(-0.33f + bottle * 0.22f, y + 0.018f, 0);
                mesh.Turned(8, true, 0, new(0.055f, 0, glass), new(0.058f, 0.10f, glass), new(0.022f, 0.155f, glass.Lighter(0.2f)), new(0.022f, 0.20f, glass.Lighter(0.3f)), new(0.016f, 0.205f, 0xC98A5A), new(0, 0.225f, 0xC98A5A));
                mesh.Block(new(0, 0.07f, 0.052f), 0.04f, 0.08f, 0.012f, 0xFFFFFF, 0.002f);
            }
        }
    }

    /// <summary>The door works. Nobody fits.</summary>
    public static void SandCastle(MeshBuilder mesh)
    {
        Hue sand = 0xE9C98C;
        mesh.Turned(12, false, 0.05f, new(0.62f, -0.02f, sand.Darker(0.1f)), new(0.50f, 0.13f, sand), new(0, 0.14f, sand));
        foreach (var (x, z, height, radius) in ((float, float, float, float)[])[(-0.27f, -0.15f, 0.50f, 0.115f), (0.28f, -0.14f, 0.44f, 0.11f), (0.0f, 0.02f, 0.62f, 0.16f), (-0.26f, 0.24f, 0.32f, 0.09f), (0.28f, 0.24f, 0.30f, 0.09f)])
        {
            using var _ = mesh.At(x, 0.12f, z);
            // Wall, overhanging rim and pointed roof in one profile. The height must be well above
            // 0.12, or the wall would end below its foot. The middle tower has its tip at 0.62 +
            // 0.16, and with the frame's 0.12 that is 0.90, so the flagpole starting at 0.88
            // stands in it.
            mesh.Turned(9, false, 0.03f, new(radius * 1.1f, 0, sand), new(radius, height - 0.12f, sand.Lighter(0.12f)), new(radius * 1.2f, height - 0.11f, sand), new(radius * 1.15f, height - 0.05f, sand.Lighter(0.2f)), new(0, height + radius, sand.Darker(0.04f)));
        }

        mesh.Block(new(0, 0.24f, 0.175f), 0.12f, 0.20f, 0.03f, Red, 0.01f);
        mesh.Bar(new(0, 0.88f, 0.02f), new(0, 1.12f, 0.02f), 0.008f, WoodDark, 4);
        mesh.TwoSided(new(0, 1.12f, 0.02f), new(0.16f, 1.07f, 0.02f), new(0, 1.02f, 0.02f), Sea);
    }

    /// <summary>For a chin that has come a long way. Half its width is 1.</summary>
    public static void ChinPillow(MeshBuilder mesh)
    {
        // The hue changes in seven bands along x, with pink at both ends. The power of 0.7 pushes
        // points outwards, 0.5 to about 0.62, which makes the pillow boxier; it works on the
        // absolute value, because a negative base would give NaN, and Sign brings the side back.
        // The height is 0.55 of the full one in the middle and complete from two thirds outwards,
        // which leaves the hollow for the chin.
        mesh.Blob(new(1.0f, 0.24f, 0.46f), static d => (int)((d.X + 1.001f) * 3.5f) % 2 == 0 ? 0xF8BBC6 : 0xFFF3DC,
            static d => new Vector3(MathF.Sign(d.X) * MathF.Pow(MathF.Abs(d.X), 0.7f), d.Y * (0.55f + 0.45f * MathF.Min(1, MathF.Abs(d.X) * 1.5f)), MathF.Sign(d.Z) * MathF.Pow(MathF.Abs(d.Z), 0.7f)), 20);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The shaping leaves 1 at 1, so the buttons at x -1 and 1 sit on the very ends.
            mesh.Ball(new(side * 1.0f, 0.02f, 0), 0.07f, 0xEDBE68, 8);
        }
    }
}
