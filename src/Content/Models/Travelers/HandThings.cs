/*
 * Builds things to carry. Each method returns a Worn: a socket, the right hand for nearly all, and
 * a callback that draws around the grip. Some callbacks build the shape from bars, tubes, blobs
 * and turned profiles; others move the frame with mesh.At and leave the drawing to SmallThings,
 * Lights or Plants. A frame lasts until its using variable or block ends, so what is drawn before
 * mesh.At keeps to the grip and what follows moves along.
 */
using static Tindra.Content.Models.Ornaments;

namespace Tindra.Content.Models;

/// <summary>Things to carry. They stand upright in the paw, however the arm is held; the frame's origin is the grip.</summary>
public static class HandThings
{
    private static readonly Hue Wood = 0xB98560;

    public static Worn WateringCan(Hue tin) => new(Socket.RightHand, mesh =>
    {
        using var _ = mesh.At(0, -0.085f, 0.03f);
        SmallThings.WateringCan(mesh, tin);
    });

    public static Worn FishingRod() => new(Socket.RightHand, mesh =>
    {
        // It leans aside, away from the face.
        var tip = new Vector3(0.30f, 0.60f, 0.62f);
        // The radius shrinks from 0.014 at t 0 to 0.005 at t 1. Rod and line share tip, so they
        // stay joined when it moves.
        mesh.Tube(6, Shapes.Curve(8, new(-0.03f, -0.07f, -0.08f), new(0.11f, 0.24f, 0.26f), tip), t => 0.014f - 0.009f * t, _ => Wood);
        mesh.Bar(tip, new(0.31f, -0.22f, 0.72f), 0.0035f, 0xFFF8E8, 4);
        mesh.Blob(new(0.31f, -0.24f, 0.72f), new(0.032f, 0.038f, 0.032f), d => d.Y > 0 ? 0xF27F6D : 0xFFFFFF, null, 10);
    });

    public static Worn Lantern(Hue frame) => new(Socket.RightHand, mesh =>
    {
        using var _ = mesh.At(0, -0.15f, 0.02f);
        SmallThings.HandLantern(mesh, frame);
    });

    /// <summary>Above the head of whoever holds it. Heads are wider than shoulders: the stick bows around them.</summary>
    /// <param name="top">Of the head with its ears and hat; most are no taller than this.</param>
    /// <param name="bow">How far: less for an arm that is held out.</param>
    public static Worn Umbrella(Hue cloth, Hue second, float top = 0.95f, float bow = 0.21f, Socket hand = Socket.RightHand) => new(hand, mesh =>
    {
        // The stick grows only for a top above 0.95: at 1.2 longer is 0.5, at 0.8 it stays 0.25.
        // side mirrors the bow for the left hand.
        var (side, longer) = (hand == Socket.RightHand ? 1 : -1, MathF.Max(0.25f, top - 0.7f));
        // Lies 0.2 further in than the widest point of the bow: in the right hand a bow of 0.21
        // ends at x 0.01, one of 0.1 at -0.1.
        var above = new Vector3(side * (bow - 0.2f), 0.84f + longer, -0.02f);
        SmallThings.UmbrellaGrip(mesh);
        mesh.Tube(6, Shapes.Curve(12, new(0, -0.12f, 0), new(side * bow * 0.25f, 0.08f, 0), new(side * bow, 0.36f, -0.01f), new(side * bow * 0.95f, 0.62f, -0.02f), above), _ => 0.012f, _ => Wood);
        // Only longer goes into y, without the 0.84 of the stick's end, yet cloth and stick rise
        // by the same amount when top grows. The grip was drawn before this and stays in the paw.
        using var _ = mesh.At(above with { Y = longer }, roll: side * 4);
        SmallThings.UmbrellaCloth(mesh, cloth, second);
    });

    public static Worn TeaCup(Hue glaze) => new(Socket.RightHand, mesh => SmallThings.TeaCup(mesh, glaze, 1.35f));

    public static Worn Basket(Hue cloth) => new(Socket.RightHand, mesh =>
    {
        // The handle's highest points are at 0.15, so this drop of 0.155 brings them to the grip.
        using var _ = mesh.At(0, -0.155f, 0.03f);
        // Each point gives radius, height and color, from the middle of the bottom outward and up.
        // The last goes inward at the height of the rim, which gives it a flat edge.
        mesh.Turned(14, false, 0, new(0, -0.06f, 0xC08F69), new(0.075f, -0.06f, 0xC08F69), new(0.09f, -0.02f, 0xD9AF84), new(0.098f, 0.03f, 0xC99C78), new(0.102f, 0.045f, 0xE6C49C), new(0.08f, 0.045f, 0xC08F69));
        // Holding y at 0.2 or more flattens the underside at 0.2 * 0.075 = 0.015, hidden below the
        // rim at 0.045. Bands around x 0 and z 0 stay white and make the pattern.
        mesh.Blob(new(0.088f, 0.075f, 0.088f), d => MathF.Abs(d.X) < 0.2f || MathF.Abs(d.Z) < 0.2f ? 0xFFFFFF : cloth, d => d with { Y = MathF.Max(0.2f, d.Y) }, 14, smooth: false);
        mesh.Tube(6, Shapes.Curve(8, new(-0.095f, 0.03f, 0), new(-0.07f, 0.15f, 0), new(0.07f, 0.15f, 0), new(0.095f, 0.03f, 0)), _ => 0.012f, _ => 0xB98560);
    });

    public static Worn Net(Hue hoop) => new(Socket.RightHand, mesh =>
    {
        mesh.Bar(new(0, -0.22f, -0.03f), new(0, 0.48f, 0.09f), 0.013f, Wood);
        // The hoop's lowest point, 0.60 - 0.125 = 0.475, meets the stick's end at 0.48; moving one
        // means moving the other.
        using var _ = mesh.At(0, 0.60f, 0.11f, pitch: 8);
        Hoop(mesh, 0.125f, 0.012f, hoop);
        // A frame within the tilted one of the hoop. The pitch lays the upright profile backward,
        // so the bag opens at the hoop and narrows behind it.
        using var bag = mesh.At(0, 0, -0.01f, pitch: -90);
        mesh.Turned(14, true, 0, new(0.118f, 0, 0xFDF6EC), new(0.095f, 0.11f, 0xFDF6EC), new(0.04f, 0.19f, 0xFFFFFF), new(0, 0.20f, 0xFFFFFF));
    });

    /// <summary>On a handle: short arms don't reach up to the eyes.</summary>
    public static Worn SpyGlass() => new(Socket.RightHand, mesh =>
    {
        mesh.Bar(new(0, -0.04f, 0), new(0.02f, 0.235f, 0.045f), 0.010f, 0xE2B15B, 8);
        using var _ = mesh.At(0.02f, 0.245f, 0.05f, pitch: 84);
        mesh.Turned(12, false, 0, new(0, -0.09f, 0x6F6577), new(0.026f, -0.09f, 0xE2B15B), new(0.026f, 0, 0xE2B15B), new(0.034f, 0.004f, 0xF8D98F), new(0.034f, 0.10f, 0x7A93C4), new(0.044f, 0.104f, 0xF8D98F), new(0.044f, 0.15f, 0xE2B15B), new(0, 0.15f, 0xC9EEF6));
    });

    public static Worn Bouquet(params Hue[] petals) => new(Socket.RightHand, mesh =>
    {
        mesh.Turned(12, true, 0, new(0.012f, -0.10f, 0xFFF3DC), new(0.03f, -0.02f, 0xFFF3DC), new(0.085f, 0.085f, 0xFFFFFF), new(0.05f, 0.07f, 0x8CC783));
        for (var i = 0; i < 6; i++)
        {
            // 1.26 radians are about 72 degrees, so flowers 0 to 4 form a ring, each turned
            // outward by i * 72. Flower 5 stands upright in the middle, and higher.
            var (sin, cos) = MathF.SinCos(i * 1.26f);
            using var _ = mesh.At(i == 5 ? 0 : sin * 0.06f, i == 5 ? 0.15f : 0.115f, i == 5 ? 0 : cos * 0.06f, turn: i * 72, pitch: i == 5 ? 0 : 26, scale: 0.85f);
            // Hues repeat when there are fewer than six; two of them alternate. At least one is
            // needed, since a remainder by zero throws.
            Blossom(mesh, petals[i % petals.Length]);
        }
    });

    public static Worn Broom() => new(Socket.RightHand, mesh =>
    {
        mesh.Bar(new(0, -0.10f, 0.02f), new(0, 0.56f, -0.06f), 0.015f, Wood, 8);
        using var _ = mesh.At(0, -0.115f, 0.022f, pitch: 6);
        mesh.Turned(10, false, 0, new(0.028f, 0.04f, 0xE9786B), new(0.036f, 0.045f, 0xE9786B), new(0.036f, 0.07f, 0xE9786B), new(0.014f, 0.085f, Wood));
        mesh.Turned(12, false, 0.10f, new(0, -0.115f, 0xE2AE5B), new(0.088f, -0.105f, 0xE9BE70), new(0.075f, -0.03f, 0xF0CF8C), new(0.034f, 0.045f, 0xF5DA9E));
    });

    public static Worn Spade() => new(Socket.RightHand, mesh =>
    {
        mesh.Bar(new(0, -0.02f, 0.05f), new(0, 0.30f, -0.05f), 0.015f, Wood, 8);
        // Rolled by 90 degrees, the upright bar becomes the crosspiece. The block ends this frame,
        // so the blade is placed from the grip again.
        using (mesh.At(0, 0.31f, -0.053f, roll: 90))
        {
            mesh.Bar(new(0, -0.05f, 0), new(0, 0.05f, 0), 0.016f, Wood.Darker(0.15f), 8);
        }

        // Follows the slope of the handle, which goes 0.10 back over 0.32 of height: about 17
        // degrees.
        using var _ = mesh.At(0, -0.085f, 0.072f, pitch: -17);
        mesh.Block(0.11f, 0.15f, 0.018f, 0x8FA5B5, 0.008f);
    });

    /// <summary>Held between both paws.</summary>
    public static Worn Bun() => new(Socket.RightHand, mesh =>
    {
        mesh.Blob(new(-0.055f, 0.01f, 0.045f), new(0.062f, 0.045f, 0.055f), d => d.Y > 0.1f ? 0xE2A055 : 0xF5D9A5, d => d with { Y = MathF.Max(d.Y, -0.5f) }, 14);
    });

    public static Worn Berry() => new(Socket.RightHand, mesh =>
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Centers 0.034 to either side of x -0.05 and a radius of 0.034: the berries just
            // touch.
            mesh.Blob(new(-0.05f + side * 0.034f, 0, 0.05f), new(0.034f), _ => 0xE8555F, null, 10);
            mesh.Tube(5, Shapes.Curve(4, new(-0.05f + side * 0.034f, 0.03f, 0.05f), new(-0.045f, 0.07f, 0.05f), new(-0.04f, 0.10f, 0.05f)), _ => 0.006f, _ => 0x6FA36B);
        }
    });

    public static Worn Mint() => new(Socket.RightHand, mesh =>
    {
        mesh.Tube(5, [new(-0.05f, -0.04f, 0.05f), new(-0.05f, 0.10f, 0.05f)], _ => 0.007f, _ => 0x6FA36B);
        for (var leaf = 0; leaf < 5; leaf++)
        {
            // Steps of 140 degrees put the leaves at 0, 140, 280, 60 and 200, so none sits right
            // above another. The last is at height 0.10, the tip of the stem.
            using var _ = mesh.At(-0.05f, 0.02f + leaf * 0.02f, 0.05f, turn: leaf * 140, pitch: -45);
            mesh.Blob(new(0, 0, 0.034f), new(0.026f, 0.009f, 0.038f), _ => leaf % 2 == 0 ? 0x8CC783 : 0x79B77F, null, 8);
        }
    });

    public static Worn Honey() => new(Socket.RightHand, mesh =>
    {
        using var _ = mesh.At(-0.05f, -0.02f, 0.05f);
        mesh.Turned(12, true, 0, new(0, -0.03f, 0xE9A84A), new(0.045f, -0.03f, 0xE9A84A), new(0.055f, 0.01f, 0xF6BE55), new(0.045f, 0.045f, 0xF6BE55), new(0.047f, 0.048f, 0xFFF3DC), new(0.047f, 0.064f, 0xFFF3DC), new(0, 0.066f, 0xFFF3DC));
    });

    public static Worn Plum() => new(Socket.RightHand, mesh =>
    {
        mesh.Blob(new(-0.05f, 0.01f, 0.05f), new(0.042f, 0.048f, 0.042f), d => ((Hue)0x8A5FA8).Lighter(d.Y > 0 ? 0.2f * d.Y : 0), null, 12);
        mesh.Tube(5, [new(-0.05f, 0.05f, 0.05f), new(-0.045f, 0.075f, 0.05f)], _ => 0.006f, _ => 0x7A5A4C);
    });

    /// <summary>Lies before the belly, its neck in the other paw.</summary>
    public static Worn Guitar(Hue wood) => new(Socket.RightHand, mesh =>
    {
        using var _ = mesh.At(-0.05f, -0.01f, 0.02f, turn: 180, roll: -68, scale: 0.85f);
        SmallThings.Guitar(mesh, wood);
    });

    /// <summary>A long pole with a flame at its end, for lamps that hang high.</summary>
    public static Worn LampPole() => new(Socket.RightHand, mesh =>
    {
        mesh.Bar(new(0, -0.20f, 0), new(0, 0.98f, 0.02f), 0.014f, Wood, 8);
        mesh.Tube(6, Shapes.Curve(5, new(0, 0.96f, 0.02f), new(0.03f, 1.03f, 0.02f), new(0.085f, 1.02f, 0.02f)), _ => 0.011f, _ => 0x75697A);
        using var _ = mesh.At(0, 1.02f, 0.02f);
        // Glow is state of the mesh and holds for what is drawn while it is set. Without the
        // reset, later shapes would glow too.
        mesh.Glow = 1.8f;
        mesh.Turned(8, true, 0, new(0, -0.035f, 0xFFC15A), new(0.026f, -0.008f, 0xFFD78A), new(0.016f, 0.03f, 0xFFF0B0), new(0, 0.065f, 0xFFF6CF));
        mesh.Glow = 0;
        mesh.Lamp(0.25f, 1.6f);
    });

    public static Worn Hammer() => new(Socket.RightHand, mesh =>
    {
        mesh.Bar(new(0, -0.05f, -0.02f), new(0, 0.17f, 0.03f), 0.014f, Wood, 8);
        using var _ = mesh.At(0, 0.18f, 0.034f, pitch: 12);
        mesh.Block(0.055f, 0.06f, 0.15f, 0x8FA5B5, 0.010f);
        mesh.Block(new(0, 0, 0.082f), 0.068f, 0.072f, 0.022f, 0xB9C8D3, 0.006f);
    });

    /// <summary>For bells that are larger than whoever rings them.</summary>
    public static Worn Mallet() => new(Socket.RightHand, mesh =>
    {
        mesh.Bar(new(0, -0.12f, -0.03f), new(0, 0.42f, 0.06f), 0.022f, Wood, 6);
        mesh.Bar(new(-0.13f, 0.44f, 0.065f), new(0.13f, 0.44f, 0.065f), 0.075f, 0xE07F6C, 8);
    });

    /// <summary>
    /// Worn on the head, not in the hand: FlowerCrown sets the socket.
    /// </summary>
    public static Worn FreshCrown() => Hats.FlowerCrown(0xFFFFFF, 0xFFB3C0, 0xFFDD80);

    /// <summary>A young flower with a little of its own earth.</summary>
    public static Worn Seedling() => new(Socket.RightHand, mesh =>
    {
        mesh.Blob(new Vector3(0, 0.01f, 0), new(0.13f, 0.045f, 0.13f), static _ => 0x94684F, null, 8);
        foreach (var (x, z, height, petals) in ((float, float, float, Hue)[])[(0, 0, 0.36f, 0xFFB3C0), (-0.06f, 0.04f, 0.25f, 0xFFDD80), (0.06f, -0.03f, 0.22f, 0xFFFFFF)])
        {
            // The scale holds for heights too: 0.36 comes out as 0.504. Stems start at y 0, inside
            // the earth.
            using var _ = mesh.At(x, 0, z, scale: 1.4f);
            Plants.Flower(mesh, petals, height);
        }
    });

    /// <summary>Large enough to be read by everybody.</summary>
    public static Worn Ticket(Hue paper) => new(Socket.RightHand, mesh =>
    {
        using var _ = mesh.At(0, 0.07f, 0.045f, turn: -12, pitch: -12, scale: 1.35f);
        mesh.Block(0.17f, 0.10f, 0.008f, paper, 0.004f);
        // Reaches z 0.006 while the paper ends at 0.004, so the strip stands out from the surface.
        // The two lines of print do the same.
        mesh.Block(new(0.05f, 0, 0.003f), 0.006f, 0.086f, 0.006f, 0xFFF6DF, 0.001f);
        mesh.Block(new(-0.025f, 0.012f, 0.003f), 0.085f, 0.014f, 0.006f, 0xD9695F, 0.001f);
        mesh.Block(new(-0.025f, -0.016f, 0.003f), 0.06f, 0.010f, 0.006f, 0xD9695F, 0.001f);
    });

    public static Worn Comb(Hue horn) => new(Socket.RightHand, mesh =>
    {
        using var _ = mesh.At(0, 0.07f, 0.03f, roll: 8, scale: 1.2f);
        mesh.Block(0.034f, 0.22f, 0.022f, horn, 0.008f);
        for (var tooth = 0; tooth < 8; tooth++)
        {
            // Teeth run from y -0.085 to 0.083 on a back 0.22 long. Each begins at z 0.009, which
            // is 0.002 inside the back, so no gap opens.
            mesh.Block(new(0, -0.085f + tooth * 0.024f, 0.037f), 0.016f, 0.010f, 0.056f, horn.Lighter(0.25f), 0.002f);
        }
    });

    /// <summary>Lit, and held from below.</summary>
    public static Worn SkyLantern() => new(Socket.RightHand, static mesh =>
    {
        using var _ = mesh.At(-0.10f, 0.16f, 0.07f, scale: 0.85f);
        Lights.SkyLantern(mesh);
    });

    public static Worn Ladle() => new(Socket.RightHand, mesh =>
    {
        mesh.Bar(new(0, -0.08f, 0), new(0, 0.30f, 0.03f), 0.012f, Wood, 8);
        // Capping y at 0.15 gives the bowl a flat top; 0.15 is above the color limit of 0.1, so
        // that top is dark.
        mesh.Blob(new(0, 0.33f, 0.055f), new(0.052f, 0.040f, 0.052f), d => d.Y > 0.1f ? 0x7A5A4C : Wood.Lighter(0.1f), d => d with { Y = MathF.Min(d.Y, 0.15f) }, 12);
    });

    /// <summary>Three letters, one of which hums.</summary>
    public static Worn Letters() => new(Socket.LeftHand, mesh =>
    {
        for (var letter = 0; letter < 3; letter++)
        {
            // The rolls are -14, -1 and 12 degrees, a fan. Each letter comes 0.012 further
            // forward, more than the 0.010 of its paper, which keeps the sheets apart.
            using var _ = mesh.At(0.006f * letter, 0.045f + 0.012f * letter, 0.012f * letter, turn: -8, pitch: -14, roll: -14 + 13 * letter);
            mesh.Block(0.13f, 0.088f, 0.010f, letter == 1 ? 0xFFE3C2 : 0xFFFBF2, 0.003f);
            mesh.Ball(new(0, 0, 0.007f), 0.013f, letter == 1 ? 0x7FB9C9 : 0xE9786B, 7);
        }
    });
}
