/*
 * Builds winter scenery and props, from folded mountains down to a suitcase, by adding shapes to
 * the caller's mesh builder. The class itself holds only constants and colours, but Glow, Jitter
 * and the open frame live on the builder, so methods that change them put them back before they
 * return. Some props come in two parts: HutSnow repeats heights and places from CocoaHut, and
 * IceFlame is built around its own origin for the caller to place in IceLamp. Drift supplies the
 * snow pillows for other props here.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>What stands in the snow.</summary>
public static class Winter
{
    private static readonly Hue Snow = 0xFFFFFF, Shade = 0xCBE0F4, Ice = 0xBFE3F2, Wool = 0xE9786B;
    /// <summary>
    /// CocoaHut indexes the first three and Scarves the first five directly, so the list must not
    /// get shorter than five. Only MittenTree wraps around.
    /// </summary>
    private static readonly Hue[] Wools = [0xE9786B, 0xFFD25E, 0x7FB9C9, 0xB79BDB, 0x8FC7A5, 0xF3A08F];

    /// <summary>Where the flame of the lamp burns.</summary>
    public const float Flame = 0.74f;

    /// <summary>Mountains like a folded napkin: creases come forward, and each face is flat.</summary>
    /// <param name="folds">From the left: where, how high, and how far its foot stands out to the front.</param>
    public static void Napkin(MeshBuilder mesh, params (float X, float Height, float Out)[] folds)
    {
        // Five rows go from the front foot over the crest to the back foot, with the front at -z.
        // A fold of height 2 and Out 1 gives y = -0.12, 0.6, 1.32, 2, -0.12 at z = -1, -0.72,
        // -0.32, 0, 1.
        var points = new Vector3[5, folds.Length];
        for (var i = 0; i < folds.Length; i++)
        {
            var (x, height, ahead) = folds[i];
            points[0, i] = new Vector3(x, -0.12f, -ahead);
            points[1, i] = new Vector3(x, height * 0.30f, -ahead * 0.72f);
            points[2, i] = new Vector3(x, height * 0.66f, -ahead * 0.32f);
            points[3, i] = new Vector3(x, height, 0);
            points[4, i] = new Vector3(x, -0.12f, 0.5f + ahead * 0.5f);
        }

        // Jitter is meant for this grid alone. A strip counts as lit when its fold stands out less
        // than the next one; Math.Min compares the last fold with itself, which keeps the index in
        // range.
        mesh.Jitter = 0.012f;
        // One side of each crease is lit.
        mesh.Grid(points, (row, column) => folds[column].Out < folds[Math.Min(column + 1, folds.Length - 1)].Out ? Snow.Mix(0xC4E2F6, 0.75f - row * 0.25f) : ((Hue)0xA9DCEB).Mix(0x7FB4E2, 0.9f - row * 0.2f), closed: false, smooth: false);
        mesh.Jitter = 0;
    }

    /// <summary>Knitted for a mountain. Its tip sticks out of the frame's ground.</summary>
    public static void PeakCap(MeshBuilder mesh)
    {
        // Squeezes the depth of both cap and bobble to 0.62 until the method ends.
        using var _ = mesh.Stretch(1, 1, 0.62f);
        mesh.Turned(16, true, 0, new(0.66f, -0.02f, Snow.Darker(0.04f)), new(0.80f, 0.08f, Snow), new(0.76f, 0.30f, Snow), new(0.64f, 0.36f, Wool.Darker(0.08f)), new(0.58f, 0.55f, Wool), new(0.47f, 0.80f, 0xFFD9A8), new(0.40f, 0.94f, 0xFFD9A8), new(0.33f, 1.04f, Wool), new(0.14f, 1.30f, Wool), new(0, 1.34f, Wool));
        // Reaches down to 1.22 and so hides the closed tip of the cap at 1.34.
        mesh.Ball(new(0, 1.46f, 0), 0.24f, Snow, 10);
    }

    /// <summary>A pillow of snow.</summary>
    public static void Drift(MeshBuilder mesh, float width, float height, float depth, int detail = 12) =>
        mesh.Blob(new(width, height, depth), static d => Shade.Mix(Snow, Math.Clamp(0.55f + d.Y * 0.9f, 0, 1)), static d => d with { Y = MathF.Max(d.Y, -0.3f) }, detail);

    /// <summary>Cocoa is handed out to +z. Its roof is bare: snow is <see cref="HutSnow"/>.</summary>
    public static void CocoaHut(MeshBuilder mesh)
    {
        Hue wall = 0xB9866A;
        mesh.Block(new(0, 0.52f, 0), 1.50f, 1.04f, 1.02f, wall, 0.03f);
        // Logs 0.15 high at steps of 0.25 leave 0.10 of wall showing between them. Their front
        // lies at z = 0.54, which is why the window below reaches 0.56.
        for (var log = 0; log < 4; log++)
        {
            mesh.Block(new(0, 0.13f + log * 0.25f, 0), 1.58f, 0.15f, 1.08f, log % 2 == 0 ? wall.Darker(0.10f) : wall.Lighter(0.06f), 0.03f);
        }

        using (mesh.At(0, 1.02f, 0))
        {
            Buildings.GableRoof(mesh, 1.86f, 0.56f, 1.62f, Wool);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Closes the end between wall and roof. The base at 1.03 sits just below the wall's
            // top at 1.04, so no slit opens.
            mesh.TwoSided(new(side * 0.75f, 1.03f, -0.51f), new(side * 0.75f, 1.40f, 0), new(side * 0.75f, 1.03f, 0.51f), wall.Lighter(0.1f));
        }

        mesh.Glow = 1;
        mesh.Block(new(0, 0.66f, 0.535f), 0.96f, 0.42f, 0.05f, 0xFFDD96, 0.006f);
        mesh.Glow = 0;
        mesh.Block(new(0, 0.41f, 0.66f), 1.16f, 0.06f, 0.30f, WoodLight, 0.014f);
        foreach (var x in (ReadOnlySpan<float>)[-0.5f, 0.5f])
        {
            mesh.Block(new(x, 0.66f, 0.56f), 0.07f, 0.46f, 0.07f, Cream, 0.012f);
            // The bracket starts at the counter's underside, 0.41 - 0.03 = 0.38, and runs back
            // down to the wall.
            mesh.Bar(new(x, 0.38f, 0.76f), new(x * 0.96f, 0.16f, 0.56f), 0.022f, Wood, 5);
        }

        for (var cup = 0; cup < 3; cup++)
        {
            // 0.44 is the top of the counter; cups and kettle both stand on it, so they must move
            // with it.
            using var _ = mesh.At(-0.32f + cup * 0.3f, 0.44f, 0.70f, turn: cup * 70);
            SmallThings.TeaCup(mesh, Wools[cup], 1.35f);
        }

        // A kettle of cocoa, and beside it the sign: a cup that steams.
        using (mesh.At(0.12f, 0.44f, 0.575f))
        {
            mesh.Turned(10, true, 0, new(0.09f, 0, 0x7F6FA0), new(0.11f, 0.07f, 0x8F80B0), new(0.07f, 0.15f, 0x9F92BE), new(0, 0.17f, 0xEDBE68));
        }

        mesh.Bar(new(1.02f, -0.03f, 0.62f), new(1.02f, 1.22f, 0.62f), 0.03f, WoodDark);
        using (mesh.At(1.02f, 0.98f, 0.66f, turn: 8, pitch: -8))
        {
            mesh.Block(0.40f, 0.36f, 0.05f, Cream, 0.016f);
            // Cutting d.Y off at 0.35 gives the cup a flat rim. The two small brown balls above it
            // are the steam.
            mesh.Blob(new(0, -0.04f, 0.035f), new(0.105f, 0.085f, 0.02f), static _ => Wool, static d => d with { Y = MathF.Min(d.Y, 0.35f) }, 10, smooth: false);
            mesh.Ball(new(0.12f, -0.03f, 0.035f), 0.032f, Wool, 6);
            mesh.Ball(new(-0.03f, 0.08f, 0.035f), 0.025f, 0xC98A5A, 6);
            mesh.Ball(new(0.03f, 0.10f, 0.035f), 0.025f, 0xC98A5A, 6);
        }

        // The chimney ends at 1.78. HutSnow puts its cap at the same x and z at 1.80, so change
        // both together.
        mesh.Block(new(0.48f, 1.52f, -0.30f), 0.20f, 0.52f, 0.20f, 0xA9A0B6, 0.02f);
        mesh.Lamp(0.7f, 2.4f);
    }

    /// <summary>What the clouds forget on the hut.</summary>
    public static void HutSnow(MeshBuilder mesh)
    {
        foreach (var (turn, seed) in ((float, float)[])[(0, 1), (180, 2)])
        {
            // The turn must come before the shift and the pitch, so that they follow it to the
            // other slope. The pitch of 35 fits the roof: 0.56 of rise over half of 1.62 is about
            // 34.7 degrees.
            using var side = mesh.At(0, 1.02f, 0, turn: turn);
            using var _ = mesh.At(0, 0.34f, 0.42f, pitch: 35);
            // The power of 0.55 pushes the round blob towards a box: 0.5 becomes about 0.68. It
            // works on the absolute value and restores the sign afterwards, because a negative
            // base would give NaN. The seed shifts the wave, up to 7 percent of the depth, so the
            // two slopes don't match.
            mesh.Blob(new(0.97f, 0.13f, 0.56f), static d => Shade.Mix(Snow, Math.Clamp(0.7f + d.Y, 0, 1)),
                d => new Vector3(MathF.Sign(d.X) * MathF.Pow(MathF.Abs(d.X), 0.55f), d.Y, MathF.Sign(d.Z) * MathF.Pow(MathF.Abs(d.Z), 0.55f) * (1 + 0.07f * MathF.Sin(d.X * 7 + seed))), 18);
        }

        mesh.Blob(new(0.48f, 1.80f, -0.30f), new(0.14f, 0.07f, 0.14f), static _ => Snow, null, 9);
    }

    /// <summary>Six blades of ice around a flame. The flame is <see cref="IceFlame"/>.</summary>
    public static void IceLamp(MeshBuilder mesh)
    {
        Drift(mesh, 0.62f, 0.20f, 0.56f, 14);
        // Set after the drift, so the snow at the foot does not glow.
        mesh.Glow = 0.4f;
        mesh.Turned(7, false, 0.05f, new(0.30f, 0.12f, 0xA9D6EC), new(0.33f, 0.34f, 0xCDE9F6), new(0.24f, 0.42f, 0xE3F4FB), new(0, 0.43f, 0xF3FBFF));
        for (var blade = 0; blade < 6; blade++)
        {
            // The frame closes at the end of each pass, so the turns don't add up: 30, 90, 150 and
            // so on to 330.
            using var _ = mesh.At(Vector3.Zero, turn: blade * 60 + 30);
            var high = blade % 2 == 0 ? 1.30f : 1.12f;
            mesh.Tube(4, [new(0, 0.34f, 0.27f), new(0, 0.80f, 0.32f), new(0, high, 0.17f)], static t => 0.075f - 0.035f * t, static t => ((Hue)0xB4DDF0).Lighter(t * 0.5f), smooth: false);
        }

        // The tall blades end at 1.30 inside this cap, the short ones at 1.12 just under its lower
        // edge.
        mesh.Turned(6, false, 0, new(0.16f, 1.13f, 0xB9E0F1), new(0.29f, 1.17f, 0xD9EFF8), new(0.13f, 1.42f, 0xEDF8FD), new(0, 1.72f, 0xFFFFFF));
        mesh.Glow = 0;
    }

    /// <summary>
    /// Above the middle the shape shrinks by up to 45 percent, and the factor is 1 at d.Y = 0, so
    /// the halves join without a step.
    /// </summary>
    public static void IceFlame(MeshBuilder mesh) =>
        mesh.Blob(new(0.15f, 0.22f, 0.15f), static d => ((Hue)0xFFD98A).Lighter(0.5f - 0.4f * MathF.Abs(d.Y)), static d => d * (d.Y > 0 ? 1 - 0.45f * d.Y * d.Y : 1), 12);

    /// <summary>It grows one at a time. Nobody has found a pair yet.</summary>
    public static void MittenTree(MeshBuilder mesh)
    {
        Hue bark = 0x8F7A86;
        mesh.Tube(7, Shapes.Curve(6, new(0, -0.05f, 0), new(0.05f, 0.6f, 0), new(-0.03f, 1.25f, 0.02f)), static t => 0.105f - 0.05f * t, _ => bark);
        // Counts on across the branches. Two mittens on each of five branches make ten, so the six
        // wools start over at the seventh.
        var mitten = 0;
        foreach (var (turn, low, high, reach) in ((float, float, float, float)[])[(10, 0.62f, 1.18f, 0.62f), (82, 0.80f, 1.42f, 0.58f), (155, 0.70f, 1.30f, 0.66f), (228, 0.95f, 1.62f, 0.50f), (300, 0.74f, 1.36f, 0.60f)])
        {
            using var _ = mesh.At(Vector3.Zero, turn: turn);
            // The middle point lies 0.08 above the mean height, which makes the branch arch. The
            // code below reads points 3 and 5, so the curve must not have fewer than six.
            var branch = Shapes.Curve(5, new(0, low, 0.03f), new(0, (low + high) / 2 + 0.08f, reach * 0.55f), new(0, high, reach));
            mesh.Tube(5, branch, static t => 0.042f - 0.026f * t, _ => bark.Lighter(0.1f));
            mesh.Blob(branch[3] + new Vector3(0, 0.035f, 0), new(0.05f, 0.028f, 0.13f), static _ => Snow, null, 7);
            foreach (var at in (ReadOnlySpan<int>)[3, 5])
            {
                // The 0.05 drop is less than the 0.06 the mitten's string rises, so the string
                // still reaches the branch.
                using var hung = mesh.At(branch[at] - new Vector3(0, 0.05f, 0), turn: mitten * 67);
                Mitten(mesh, Wools[mitten++ % Wools.Length]);
            }
        }
    }

    private static void Mitten(MeshBuilder mesh, Hue wool)
    {
        mesh.Bar(new(0, 0.06f, 0), new(0, -0.02f, 0), 0.006f, Cream, 3);
        mesh.Turned(8, false, 0, new(0.048f, -0.09f, Cream), new(0.058f, -0.06f, Cream), new(0.055f, -0.02f, Cream), new(0, -0.015f, Cream));
        // The top of the hand, at -0.07, goes up into the cuff, which starts at -0.09.
        mesh.Blob(new(0, -0.17f, 0), new(0.072f, 0.10f, 0.045f), _ => wool, null, 9);
        mesh.Blob(new(0.075f, -0.135f, 0), new(0.034f, 0.055f, 0.032f), _ => wool.Lighter(0.08f), null, 7);
    }

    /// <summary>Scarves on a line along x between two posts, which stand there already. The line's height is the frame's ground.</summary>
    public static void Scarves(MeshBuilder mesh, float width)
    {
        Vector3 from = new(-width / 2, 0, 0), to = new(width / 2, 0, 0);
        // Relies on the default of 12 steps, which gives 13 points. The scarves hang at points 2,
        // 4, 6, 8 and 10, evenly about the middle; fewer than 10 steps would run past the end.
        var line = Ways.Hanging(from, to, 0.10f);
        mesh.Tube(3, line, static _ => 0.010f, static _ => Cream);
        for (var scarf = 0; scarf < 5; scarf++)
        {
            var at = line[2 + scarf * 2] + new Vector3(0, -0.005f, 0);
            // The remainder is taken in whole numbers before the scaling: 0, 3, 2, 1, 0 give
            // lengths of 0.52, 0.79, 0.70, 0.61 and 0.52.
            var (wool, half, length) = (Wools[scarf], 0.075f + scarf % 2 * 0.015f, 0.52f + scarf * 3 % 4 * 0.09f);
            for (var piece = 0; piece < 6; piece++)
            {
                // One piece's low is the next one's high, so the stripes join without gaps.
                float high = -length * piece / 6, low = -length * (piece + 1) / 6;
                Vector3 a = at + new Vector3(-half, high, -0.018f), b = at + new Vector3(half, high, -0.018f), c = at + new Vector3(half, low, -0.018f), d = at + new Vector3(-half, low, -0.018f);
                var hue = piece % 2 == 0 ? wool : wool.Lighter(0.35f);
                mesh.TwoSided(a, b, c, hue);
                mesh.TwoSided(a, c, d, hue);
            }

            // The short end hangs in front of the line and the long one behind it, so the scarf
            // looks thrown over.
            mesh.TwoSided(at + new Vector3(-half, 0.01f, 0.02f), at + new Vector3(half, 0.01f, 0.02f), at + new Vector3(half * 0.2f, -length * 0.55f, 0.03f), wool.Darker(0.08f));
        }
    }

    /// <summary>Each icicle has its note.</summary>
    public static void Icicles(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.56f, -0.03f, 0), new(side * 0.52f, 1.28f, 0), 0.042f, WoodDark, 7);
            Drift(mesh, side * 0.56f, 0.16f, 0.09f, 0.15f);
        }

        mesh.Bar(new(-0.66f, 1.22f, 0), new(0.66f, 1.22f, 0), 0.038f, Wood, 7);
        mesh.Blob(new(0, 1.275f, 0), new(0.60f, 0.04f, 0.07f), static _ => Snow, null, 12);
        for (var note = 0; note < 7; note++)
        {
            // Lengths fall from 0.70 to 0.31 from left to right. The tops at 1.18 touch the
            // underside of the beam, 1.22 - 0.038.
            var length = 0.70f - note * 0.065f;
            using var _ = mesh.At(-0.41f + note * 0.137f, 1.18f, 0);
            mesh.Glow = 0.5f;
            mesh.Turned(5, false, 0.05f, new(0, -length, 0xFFFFFF), new(0.024f, -length * 0.6f, 0xCBEAF6), new(0.046f, -0.02f, 0xA6D8EC), new(0, 0, 0xD9EFF8));
            mesh.Glow = 0;
        }

        static void Drift(MeshBuilder mesh, float x, float width, float height, float depth)
        {
            using var _ = mesh.At(x, 0, 0);
            // The class name is needed: without it these five arguments would fit the local
            // function, which would call itself without end.
            Winter.Drift(mesh, width, height, depth, 8);
        }
    }

    /// <summary>A puddle that has stopped to think. Half its width is 1.</summary>
    public static void FrozenPuddle(MeshBuilder mesh)
    {
        mesh.Turned(22, false, 0.03f, new(1.10f, 0.006f, Snow), new(1.02f, 0.045f, Snow), new(0.95f, 0.030f, 0xE3F2FA), new(0.80f, 0.028f, Ice), new(0, 0.030f, 0xA8D8EC));
        foreach (var (from, over, to) in ((Vector3, Vector3, Vector3)[])[(new(-0.7f, 0, -0.2f), new(-0.1f, 0, -0.55f), new(0.62f, 0, -0.1f)), (new(-0.4f, 0, 0.5f), new(0.05f, 0, 0.1f), new(0.65f, 0, 0.3f)), (new(-0.55f, 0, 0.2f), new(-0.1f, 0, 0.45f), new(0.25f, 0, -0.45f))])
        {
            var line = Shapes.Curve(8, from, over, to);
            for (var i = 0; i + 1 < line.Length; i++)
            {
                // A level vector square to the segment, 0.011 long. The triangle is broad at this
                // point and sharp at the next, so the crack looks splintered.
                var aside = Vector3.Normalize(new Vector3(line[i + 1].Z - line[i].Z, 0, line[i].X - line[i + 1].X)) * 0.011f;
                // Lifts the cracks above the ice at 0.030 but keeps them below the snow rim at
                // 0.045.
                var up = new Vector3(0, 0.037f, 0);
                mesh.TwoSided(line[i] + aside + up, line[i + 1] + up, line[i] - aside + up, 0xFFFFFF);
            }
        }
    }

    /// <summary>A gutter of snow with ice at its bottom. Points in the frame's own lengths.</summary>
    public static void Run(MeshBuilder mesh, float width, params Vector3[] run)
    {
        (float Aside, float Up)[] section = [(-0.52f, -0.20f), (-0.56f, 0.17f), (-0.44f, 0.21f), (-0.30f, 0.02f), (0.30f, 0.02f), (0.44f, 0.21f), (0.56f, 0.17f), (0.52f, -0.20f)];
        var gutter = new Vector3[run.Length, section.Length];
        for (var row = 0; row < run.Length; row++)
        {
            // The direction comes from the neighbours on both sides; the first and last points use
            // themselves in place of the missing one. The run needs some level distance here,
            // since a zero vector normalizes to NaN.
            var along = Vector3.Normalize(run[Math.Min(row + 1, run.Length - 1)] - run[Math.Max(row - 1, 0)]);
            var aside = Vector3.Normalize(new Vector3(along.Z, 0, -along.X));
            for (var column = 0; column < section.Length; column++)
            {
                // Only the sideways part grows with width, so a wider gutter keeps walls of the
                // same height.
                gutter[row, column] = run[row] + aside * section[column].Aside * width + new Vector3(0, section[column].Up, 0);
            }
        }

        // Strip 3 is the floor between -0.30 and 0.30, 2 and 4 are the inner slopes, and 7 is the
        // underside that closes the section back to its first point.
        mesh.Grid(gutter, static (row, column) => column switch { 3 => row % 2 == 0 ? Ice : Ice.Lighter(0.22f), 2 or 4 => Shade, 7 => Shade.Darker(0.12f), _ => Snow }, closed: true, smooth: false);
    }

    /// <summary>Packed for the south.</summary>
    public static void Suitcase(MeshBuilder mesh)
    {
        mesh.Block(new(0, 0.17f, 0), 0.46f, 0.30f, 0.28f, 0x5F7FB0, 0.035f);
        foreach (var x in (ReadOnlySpan<float>)[-0.13f, 0.13f])
        {
            // Slightly taller and deeper than the case, so the straps stand out 0.0075 and don't
            // flicker against its faces.
            mesh.Block(new(x, 0.17f, 0), 0.045f, 0.315f, 0.295f, 0xF3D9A8, 0.008f);
        }

        mesh.Tube(5, Shapes.Curve(5, new(-0.07f, 0.18f, 0.145f), new(0, 0.19f, 0.20f), new(0.07f, 0.18f, 0.145f)), static _ => 0.014f, static _ => WoodDark);
        mesh.Block(new(0.02f, 0.27f, 0.143f), 0.10f, 0.055f, 0.006f, 0xFFD25E, 0.002f);
        // Mittens, mostly.
        mesh.Blob(new(-0.20f, 0.31f, 0.08f), new(0.07f, 0.035f, 0.05f), static _ => Wool, null, 7);
    }
}
