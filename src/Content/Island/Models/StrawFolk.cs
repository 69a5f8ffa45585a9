/*
 * Builds the scarecrows and, as separate meshes, the things they work with, such as hammer, bow,
 * gate and can. A figure is Body plus Wear, drawn in the same frame so that the hat meets the
 * head. The separate pieces are modeled around an origin of their own, and the public points say
 * where on the figure it belongs. A figure and its points therefore have to change together.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>Kind scarecrows on one leg. All share a body; hat, cloth and tool tell them apart.</summary>
public static class StrawFolk
{
    /// <summary>Where hands hold what they work with, and where the gate is joined.</summary>
    public static readonly Vector3 HammerHand = new(0.46f, 0.64f, 0.10f), BowHand = new(0.28f, 0.745f, 0.25f), BowWay = new(0.36f, 0.37f, -0.10f), CanHand = new(0.47f, 0.64f, 0.04f),
        Hinge = new(0.05f, 0, 0), BellHook = new(0.92f, 0.94f, 0.12f);

    private static readonly Hue Straw = 0xF0CF8C, Sack = 0xF3DFBC, Ink = 0x5A4650;

    public static void Carpenter(MeshBuilder mesh)
    {
        Body(mesh, 0xD98C5F, 0x94684F);
        Wear(mesh, Hats.Beret(0x7FB9C9));
        // This frame lasts to the end of the method, so top and legs both stand 0.50 in front of
        // the body.
        using var bench = mesh.At(0, 0, 0.50f);
        mesh.Block(new(0, 0.36f, 0), 0.86f, 0.07f, 0.34f, WoodLight, 0.02f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.34f, 0, 0.10f), new(side * 0.32f, 0.34f, 0.08f), 0.035f, Wood);
            mesh.Bar(new(side * 0.34f, 0, -0.10f), new(side * 0.32f, 0.34f, -0.08f), 0.035f, Wood);
        }
    }

    public static void Hammer(MeshBuilder mesh)
    {
        using var _ = mesh.At(0, 0, 0, roll: -8);
        // The origin is where the hand grips, 0.12 above the lower end of the handle.
        mesh.Bar(new(0, -0.12f, 0), new(0, 0.24f, 0), 0.018f, Wood, 7);
        mesh.Block(new(0, 0.25f, 0), 0.075f, 0.075f, 0.17f, Iron, 0.014f);
    }

    /// <summary>Whatever is being made, it begins as a box with a bow.</summary>
    public static void Work(MeshBuilder mesh)
    {
        mesh.Block(new(0, 0.09f, 0), 0.20f, 0.18f, 0.18f, WoodLight, 0.014f);
        // 0.01 larger than the box in height and depth, so that the ribbon shows on its faces.
        mesh.Block(new(0, 0.09f, 0), 0.045f, 0.19f, 0.19f, 0xF08E78, 0.008f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Blob(new(side * 0.04f, 0.205f, 0), new(0.042f, 0.026f, 0.03f), _ => 0xF08E78, null, 8);
        }
    }

    public static void Gatekeeper(MeshBuilder mesh)
    {
        // Only the figure is moved aside. The posts stay in the outer frame, where Hinge and
        // BellHook are measured; BellHook has the x of the second post.
        using (mesh.At(-0.55f, 0, 0))
        {
            Body(mesh, 0x6FA36B, 0xF5CB74);
            Wear(mesh, Hats.StrawHat(0xE9786B));
        }

        foreach (var x in (ReadOnlySpan<float>)[0.02f, 0.92f])
        {
            mesh.Bar(new(x, 0, 0), new(x, 1.06f, 0), 0.05f, WoodDark, 8);
            mesh.Ball(new(x, 1.10f, 0), 0.07f, 0xEDBE68, 9);
        }
    }

    /// <summary>Joined at its left end.</summary>
    public static void Gate(MeshBuilder mesh)
    {
        // The numbers below count from the same zero as the gatekeeper's posts. Taking off Hinge
        // puts the joint at the origin, so that the gate can turn around it.
        using var _ = mesh.At(-Hinge);
        for (var picket = 0; picket < 5; picket++)
        {
            // The sine lifts the middle: 0.62 high at both ends, 0.68 for the third picket.
            mesh.Block(new(0.155f + picket * 0.158f, 0.40f, 0), 0.095f, 0.62f + 0.06f * MathF.Sin(picket * MathF.PI / 4), 0.045f, Cream, 0.018f);
        }

        mesh.Bar(new(0.04f, 0.24f, 0.03f), new(0.88f, 0.24f, 0.03f), 0.024f, Cream.Darker(0.08f), 4);
        mesh.Bar(new(0.04f, 0.56f, 0.03f), new(0.88f, 0.56f, 0.03f), 0.024f, Cream.Darker(0.08f), 4);
    }

    public static void Bell(MeshBuilder mesh)
    {
        // Lowers the bell until its top is 0.02 under the origin, the point it hangs from.
        using var _ = mesh.At(0, -0.08f, 0);
        mesh.Turned(10, true, 0, new(0.075f, -0.07f, 0xEDBE68), new(0.06f, -0.03f, 0xF8D98F), new(0.045f, 0.04f, 0xF8D98F), new(0, 0.06f, 0xEDBE68));
        mesh.Ball(new(0, -0.08f, 0), 0.02f, Iron, 6);
    }

    public static void LittleStraw(MeshBuilder mesh)
    {
        using var _ = mesh.At(Vector3.Zero, scale: 0.72f);
        Body(mesh, 0x7FB9C9, 0xFFF3DC);
        Wear(mesh, Hats.Acorn());
    }

    public static void Fiddler(MeshBuilder mesh)
    {
        Body(mesh, 0xB79BDB, 0xF4E9FF);
        Wear(mesh, Hats.ExplorerHat(0x8E6BB0, 0xF5CB74));
        using (mesh.At(0.20f, 0.735f, 0.17f, turn: 30, roll: -72, pitch: -10))
        {
            mesh.Blob(new(0.085f, 0.075f, 0.028f), _ => 0xC9805A, null, 12);
            mesh.Blob(new(0, 0.095f, 0), new(0.066f, 0.06f, 0.028f), _ => 0xC9805A, null, 12);
            mesh.Bar(new(0, 0.13f, 0.01f), new(0, 0.36f, 0.01f), 0.013f, 0x6B4142);
        }
    }

    /// <summary>
    /// Centered on the origin and as long as BowWay, about 0.53, so half of it lies to each side of
    /// the hand.
    /// </summary>
    public static void Bow(MeshBuilder mesh) => mesh.Bar(-BowWay / 2, BowWay / 2, 0.010f, 0xFFF3DC, 5);

    public static void Gardener(MeshBuilder mesh)
    {
        Body(mesh, 0xF0917F, 0xFFF3DC);
        Wear(mesh, Hats.FlowerCrown(0xFFC2CC, 0xFFE08A, 0xC9B7F0));
    }

    public static void Can(MeshBuilder mesh)
    {
        using var _ = mesh.At(0, -0.11f, 0, scale: 1.25f);
        SmallThings.WateringCan(mesh, 0x86C5C9);
    }

    /// <summary>Sits against a heap of straw and has its hat over its eyes.</summary>
    public static void Sleeper(MeshBuilder mesh)
    {
        using (mesh.At(0, 0.20f, -0.42f))
        {
            mesh.Jitter = 0.05f;
            mesh.Blob(new(0.62f, 0.44f, 0.36f), d => Straw.Lighter(0.15f * MathF.Max(0, d.Y)), d => new Vector3(d.X, MathF.Max(d.Y, -0.45f), d.Z) * (1 + mesh.Random(-0.06f, 0.06f)), 14, smooth: false);
            // Set back so that the roughness of the straw does not carry over to the figure.
            mesh.Jitter = 0;
        }

        using var _ = mesh.At(0, -0.30f, 0.12f, pitch: -14);
        // Without the pole, because the body is lowered by 0.30 to sit near the floor and a pole
        // would go through it.
        Body(mesh, 0x8E93D6, 0xFFF3DC, stands: false);
        // Turned around the middle of the head, down over the eyes.
        using var head = mesh.At(0, 0.925f, 0, pitch: 38);
        // Undoes the lift to the middle of the head once the tilt is in, because Wear counts from
        // the foot of the figure.
        using var hat = mesh.At(0, -0.925f, 0);
        Wear(mesh, Hats.StrawHat(0x7FB9C9));
    }

    /// <summary>A pole, a stuffed shirt with straw at its ends, and a sack with a sewn smile.</summary>
    private static void Body(MeshBuilder mesh, Hue shirt, Hue patch, bool stands = true)
    {
        if (stands)
        {
            mesh.Bar(new(0, -0.03f, 0), new(0, 0.45f, 0), 0.036f, WoodDark, 8);
        }

        // The profile begins with a ring of straw under the hem, from 0.36 inside to 0.33 outside,
        // before the shirt goes up to the neck.
        mesh.Turned(12, true, 0.02f, new(0.06f, 0.36f, Straw), new(0.145f, 0.33f, Straw), new(0.165f, 0.40f, shirt.Darker(0.1f)), new(0.175f, 0.50f, shirt), new(0.145f, 0.68f, shirt), new(0.08f, 0.77f, shirt));
        mesh.Tube(9, [new(-0.42f, 0.655f, 0), new(-0.16f, 0.685f, 0), new(0.16f, 0.685f, 0), new(0.42f, 0.655f, 0)], _ => 0.062f, _ => shirt);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (var blade = 0; blade < 6; blade++)
            {
                // 1.05 radians is about 60 degrees, so six blades make a full ring. They begin at
                // 0.40, inside the sleeve that ends at 0.42.
                var (sin, cos) = MathF.SinCos(blade * 1.05f);
                mesh.Bar(new(side * 0.40f, 0.655f, 0), new(side * 0.52f, 0.645f + sin * 0.05f, cos * 0.05f), 0.014f, Straw, 4);
            }
        }

        using (mesh.At(0.055f, 0.50f, 0.165f, pitch: -4, roll: 9))
        {
            mesh.Block(0.085f, 0.085f, 0.016f, patch, 0.005f);
        }

        // From here to the end of the method, positions count from the middle of the head.
        using var head = mesh.At(0, 0.925f, 0);
        mesh.Blob(new(0.215f, 0.190f, 0.195f), d => d.Y < -0.85f ? Sack.Darker(0.2f) : Sack.Lighter(0.1f * d.Y), null, 18);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using (mesh.At(side * 0.082f, 0.015f, 0.175f, turn: side * 22))
            {
                mesh.Blob(new(0.026f, 0.031f, 0.014f), _ => Ink, null, 9);
            }

            using var blush = mesh.At(side * 0.135f, -0.045f, 0.145f, turn: side * 42);
            mesh.Blob(new(0.035f, 0.024f, 0.010f), _ => 0xF9B49A, null, 8);
        }

        // The middle point is 0.026 lower than the ends, which makes the smile.
        mesh.Tube(5, Shapes.Curve(8, new(-0.058f, -0.050f, 0.180f), new(0, -0.076f, 0.184f), new(0.058f, -0.050f, 0.180f)), _ => 0.0065f, _ => Ink);
    }

    /// <summary>Their heads are smaller than those of travelers.</summary>
    private static void Wear(MeshBuilder mesh, Worn hat)
    {
        // The top of the head is at 0.925 + 0.19 = 1.115, so a hat placed at 1.07 is pulled down
        // over it a little. Moving the head in Body means moving this too.
        using var _ = mesh.At(0, 1.07f, -0.01f, scale: 0.84f);
        hat.Build(mesh);
    }
}
