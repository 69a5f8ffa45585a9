/*
 * Builds what is worn on the head. Each method returns a Worn for Socket.Head with a callback that
 * draws the shapes, often in a frame that mesh.At has shifted and tipped. Crowns and brims are
 * turned from profiles of radius, height and color, listed from the lower edge to the top. Fit is
 * set to Brim or Closed on some and left unset on others, such as the ribbon and the headphones,
 * so a new hat needs a choice there. Jitter and Glow are state of the mesh: they are set for one
 * shape and put back to 0.
 */
using static Tindra.Content.Models.Ornaments;

namespace Tindra.Content.Models;

/// <summary>Worn on the head. The origin lies inside the crown, so brims sit snugly; hats sit a little back, so that the face stays free.</summary>
public static class Hats
{
    private static readonly Hue Straw = 0xF0CF8C;

    public static Worn StrawHat(Hue ribbon) => new(Socket.Head, mesh =>
    {
        using var _ = mesh.At(0, -0.022f, 0, pitch: -7);
        // The profile goes out along the underside and back along the top, so the brim has two
        // faces, the lower one darker.
        mesh.Turned(22, true, 0, new(0.19f, 0.016f, Straw.Darker(0.2f)), new(0.325f, -0.014f, Straw.Darker(0.08f)), new(0.330f, 0.0f, Straw.Lighter(0.2f)), new(0.20f, 0.035f, Straw));
        mesh.Turned(22, true, 0, new(0.196f, 0.02f, ribbon), new(0.190f, 0.068f, ribbon), new(0.186f, 0.070f, Straw), new(0.155f, 0.135f, Straw), new(0.08f, 0.165f, Straw.Lighter(0.2f)), new(0, 0.17f, Straw.Lighter(0.25f)));
    }) { Fit = HatFit.Brim };

    public static Worn Beanie(Hue wool, Hue trim) => new(Socket.Head, mesh =>
    {
        using var _ = mesh.At(0, -0.04f, 0, pitch: -9);
        mesh.Turned(20, true, 0, new(0.215f, -0.01f, trim), new(0.247f, 0.0f, trim), new(0.247f, 0.055f, trim), new(0.222f, 0.068f, trim), new(0.221f, 0.07f, wool), new(0.195f, 0.14f, wool), new(0.12f, 0.20f, wool.Lighter(0.1f)), new(0, 0.22f, wool.Lighter(0.15f)));
        // Its lowest point, 0.245 - 0.062 = 0.183, is below the wool's top at 0.22, so it doesn't
        // float.
        mesh.Blob(new(0, 0.245f, 0), new(0.062f), _ => trim, null, 10);
    }) { Fit = HatFit.Closed };

    public static Worn Beret(Hue felt) => new(Socket.Head, mesh =>
    {
        using var _ = mesh.At(0.03f, 0.01f, 0, pitch: -6, roll: -14);
        mesh.Blob(new(0.225f, 0.068f, 0.215f), d => d.Y > 0 ? felt.Lighter(0.12f * d.Y) : felt.Darker(0.15f), null, 18);
        using var tip = mesh.At(0, 0.07f, 0);
        mesh.Bar(Vector3.Zero, new(0.012f, 0.035f, 0), 0.011f, felt.Darker(0.1f));
    }) { Fit = HatFit.Brim };

    public static Worn FlowerCrown(params Hue[] petals) => new(Socket.Head, mesh =>
    {
        // Even places get blossoms, odd ones leaves: six and five. As 11 is odd, the blossoms at
        // 10 and 0 are neighbors.
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11);
            // Place 0 is at the front. Position and turn use the same angle, once in radians and
            // once in degrees, so each piece faces outward.
            using var _ = mesh.At(sin * 0.205f, 0.0f, cos * 0.195f, turn: i * 360f / 11, pitch: 42, scale: i % 2 == 0 ? 0.95f : 0.7f);
            if (i % 2 == 0)
            {
                // i / 2 counts the blossoms from 0 to 5; three hues come as 0, 1, 2, 0, 1, 2. At
                // least one hue is needed, since a remainder by zero throws.
                Blossom(mesh, petals[i / 2 % petals.Length]);
            }
            else
            {
                mesh.Blob(new(0.05f, 0.025f, 0.035f), _ => 0x8CC783, null, 7);
            }
        }
    });

    public static Worn ExplorerHat(Hue felt, Hue band) => new(Socket.Head, mesh =>
    {
        using var _ = mesh.At(0, -0.012f, 0, pitch: -6);
        // Bends the brim up at the sides: at d.X 1 or -1 it rises by 1.5 * 0.03 = 0.045, while
        // along the middle it stays level.
        mesh.Blob(new(0.31f, 0.03f, 0.27f), d => felt.Lighter(d.Y * 0.1f), d => d with { Y = d.Y + 1.5f * d.X * d.X }, 20);
        // The middle at 0.135 is lower than the ring at 0.165, which makes the dent in the crown.
        mesh.Turned(18, true, 0, new(0.19f, 0.01f, band), new(0.185f, 0.055f, band), new(0.182f, 0.057f, felt), new(0.165f, 0.14f, felt), new(0.11f, 0.165f, felt), new(0, 0.135f, felt.Darker(0.12f)));
    }) { Fit = HatFit.Brim };

    public static Worn RainHat(Hue rubber) => new(Socket.Head, mesh =>
    {
        using var _ = mesh.At(0, -0.005f, 0, pitch: -8);
        mesh.Turned(20, true, 0, new(0.20f, 0.01f, rubber.Darker(0.2f)), new(0.300f, -0.055f, rubber), new(0.302f, -0.045f, rubber.Lighter(0.3f)), new(0.215f, 0.035f, rubber), new(0.17f, 0.125f, rubber), new(0.09f, 0.165f, rubber.Lighter(0.15f)), new(0, 0.172f, rubber.Lighter(0.2f)));
    }) { Fit = HatFit.Brim };

    public static Worn Headphones(Hue hue) => new(Socket.Head, mesh =>
    {
        mesh.Tube(8, Shapes.Curve(14, new(-0.275f, -0.16f, 0), new(-0.21f, 0.03f, 0), new(0, 0.095f, 0), new(0.21f, 0.03f, 0), new(0.275f, -0.16f, 0)), _ => 0.021f, _ => 0xFFF3DC);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Blob(new(side * 0.283f, -0.18f, 0), new(0.042f, 0.085f, 0.085f), _ => hue, null, 12);
        }
    });

    public static Worn Ribbon(Hue hue) => new(Socket.Head, mesh =>
    {
        using var _ = mesh.At(0.11f, 0.025f, 0.06f, turn: 20, roll: -22, pitch: 10);
        Bow(mesh, hue, 1.25f);
    });

    /// <summary>The cup of a giant acorn, with its stalk.</summary>
    public static Worn Acorn() => new(Socket.Head, mesh =>
    {
        Hue cup = 0xA87652;
        using var _ = mesh.At(0, -0.015f, 0, pitch: -8);
        // Holds for the cup alone; the reset below keeps it off the stalk.
        mesh.Jitter = 0.07f;
        mesh.Turned(16, false, 0.03f, new(0.19f, 0.0f, cup.Darker(0.25f)), new(0.252f, 0.012f, cup.Lighter(0.12f)), new(0.250f, 0.05f, cup), new(0.222f, 0.105f, cup.Lighter(0.06f)), new(0.165f, 0.155f, cup), new(0.08f, 0.185f, cup.Lighter(0.1f)), new(0, 0.19f, cup));
        mesh.Jitter = 0;
        mesh.Tube(6, Shapes.Curve(4, new(0, 0.18f, 0), new(0.006f, 0.235f, 0), new(0.03f, 0.27f, -0.01f)), t => 0.020f - 0.006f * t, _ => cup.Darker(0.2f));
    }) { Fit = HatFit.Closed };

    /// <summary>A baker's hat: a band and a soft cloud of cloth.</summary>
    public static Worn Bake() => new(Socket.Head, mesh =>
    {
        Hue linen = 0xFFFBF2;
        using var _ = mesh.At(0, -0.025f, -0.01f, pitch: -8);
        mesh.Turned(18, true, 0, new(0.195f, -0.01f, linen.Darker(0.12f)), new(0.205f, 0.0f, linen), new(0.197f, 0.095f, linen), new(0.19f, 0.10f, linen.Darker(0.1f)));
        var folds = new Vector3[6, 20];
        for (var fold = 0; fold < 20; fold++)
        {
            var (sin, cos) = MathF.SinCos(fold * MathF.Tau / 20);
            // Every second fold is drawn in to 0.93, so a radius of 0.262 becomes 0.244. The count
            // of folds must stay even, or two alike would meet where the ring closes. The lowest
            // row and the two at the top keep their radius. There must be as many rows as the
            // first dimension of folds.
            var deep = fold % 2 == 0 ? 1 : 0.93f;
            (float Radius, float Height)[] rows = [(0.185f, 0.085f), (0.245f * deep, 0.135f), (0.262f * deep, 0.19f), (0.225f * deep, 0.245f), (0.12f, 0.268f), (0, 0.262f)];
            for (var row = 0; row < rows.Length; row++)
            {
                folds[row, fold] = new Vector3(cos * rows[row].Radius, rows[row].Height, sin * rows[row].Radius);
            }
        }

        mesh.Grid(folds, (row, _) => linen.Darker(row == 0 ? 0.14f : 0), closed: true, smooth: true);
    }) { Fit = HatFit.Closed };

    /// <summary>A small saucepan, handle behind. It fits.</summary>
    public static Worn Pan() => new(Socket.Head, mesh =>
    {
        Hue enamel = 0x7FB9C9;
        using var _ = mesh.At(0.015f, -0.028f, 0, pitch: -8, roll: -7);
        mesh.Turned(18, false, 0, new(0.195f, 0.005f, enamel.Darker(0.3f)), new(0.222f, -0.004f, 0xFFF3DC), new(0.224f, 0.014f, 0xFFF3DC), new(0.210f, 0.018f, enamel), new(0.202f, 0.135f, enamel), new(0.185f, 0.152f, enamel.Lighter(0.25f)), new(0, 0.156f, enamel.Lighter(0.12f)));
        mesh.Bar(new(0.12f, 0.055f, -0.165f), new(0.26f, 0.075f, -0.36f), 0.019f, 0x94684F, 8);
        mesh.Ball(new(0.265f, 0.076f, -0.367f), 0.022f, 0xD9CFD6, 8);
    }) { Fit = HatFit.Brim };

    /// <summary>A ring of fireflies that came along by themselves.</summary>
    public static Worn Glow() => new(Socket.Head, mesh =>
    {
        // Point 20 comes round to the angle of point 0 and closes the ring. Their heights differ
        // by less than 0.004, well within the tube's radius of 0.012, so no gap shows.
        mesh.Tube(5, [.. Enumerable.Range(0, 21).Select(i => new Vector3(MathF.Cos(i * MathF.Tau / 20) * 0.205f, 0.012f + 0.012f * MathF.Sin(i * 1.9f), MathF.Sin(i * MathF.Tau / 20) * 0.195f))], _ => 0.012f, _ => 0x8CC783);
        for (var fly = 0; fly < 9; fly++)
        {
            var (sin, cos) = MathF.SinCos(fly * MathF.Tau / 9);
            using var _ = mesh.At(cos * 0.222f, 0.04f + 0.028f * MathF.Sin(fly * 2.4f), sin * 0.212f);
            mesh.Glow = 1.8f;
            mesh.Ball(0.021f, 0xF3FF9E, 8);
            mesh.Glow = 0;
        }
    });

    /// <summary>A conductor's cap, small enough for between the antlers.</summary>
    public static Worn Cap(Hue cloth, Hue band) => new(Socket.Head, mesh =>
    {
        using var _ = mesh.At(0, 0.03f, 0.02f, pitch: -4);
        mesh.Turned(16, true, 0, new(0.115f, 0, band.Darker(0.1f)), new(0.122f, 0.005f, band), new(0.122f, 0.038f, band), new(0.118f, 0.04f, cloth), new(0.15f, 0.085f, cloth), new(0.135f, 0.105f, cloth.Lighter(0.12f)), new(0, 0.112f, cloth.Lighter(0.15f)));
        using (mesh.At(0, 0.008f, 0.11f, pitch: 14))
        {
            // Cutting z at -0.3 gives the peak a straight back edge at about 0.11 - 0.018 = 0.092,
            // hidden inside the band's 0.122.
            mesh.Blob(new(0.10f, 0.012f, 0.06f), _ => cloth.Darker(0.25f), d => d with { Z = MathF.Max(d.Z, -0.3f) }, 12);
        }

        mesh.Ball(new(0, 0.062f, 0.135f), 0.019f, 0xFFD25E, 8);
    });

    /// <summary>A small pumpkin with a lid of its own.</summary>
    public static Worn Pumpkin() => new(Socket.Head, mesh =>
    {
        Hue skin = 0xF3A254;
        using var _ = mesh.At(0, 0.065f, 0, pitch: -8);
        // The sine of four times the angle passes 0 eight times around, so there are eight
        // grooves. Color and shape use the same angle: change one alone and the dark lines leave
        // the grooves.
        mesh.Blob(new(0.235f, 0.135f, 0.225f), d => MathF.Abs(MathF.Sin(MathF.Atan2(d.Z, d.X) * 4)) < 0.3f ? skin.Darker(0.13f) : skin.Lighter(0.1f * MathF.Max(0, d.Y)), d => d * new Vector3(Rib(d), 1, Rib(d)), 24);
        mesh.Tube(6, Shapes.Curve(4, new(0, 0.11f, 0), new(0.005f, 0.175f, 0), new(0.035f, 0.21f, 0)), t => 0.026f - 0.008f * t, _ => 0x7DA56B);
        using var leaf = mesh.At(0.06f, 0.135f, 0.03f, turn: 30, roll: -20);
        mesh.Blob(new(0.065f, 0.010f, 0.042f), _ => 0x8CC783, null, 8);

        // Gives 0.93 in a groove and 1 midway between two. The third power keeps the grooves
        // narrow: where the sine is 0.5 the result is already 0.991. At the poles Atan2(0, 0) is
        // 0, and the factor has no effect on an x and z of 0.
        static float Rib(Vector3 d) => 1 - 0.07f * MathF.Pow(1 - MathF.Abs(MathF.Sin(MathF.Atan2(d.Z, d.X) * 4)), 3);
    });
}
