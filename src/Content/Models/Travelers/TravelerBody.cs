/*
 * Builds a traveler's mesh in traveler heights, with the joints unturned. Build is the way in: it
 * settles how much room the hat needs, opens the stretch for this look, then adds legs, torso,
 * tail, arms, head and worn things. The mesh builder carries state between these steps: Bone and
 * Glow hold for what is added next, and frames nest until their scope is disposed. Legs and Arm
 * choose their own bones, while Torso and TailBehind rely on Build having set one.
 */
namespace Tindra.Content.Models;

/// <summary>
/// One body for all travelers: about one unit tall, half of it head. It faces +z and stands on the frame's ground, arms hanging straight down:
/// each rigid part is built at rest and turns around its joint of <see cref="TravelerBones"/>.
/// </summary>
public sealed partial class TravelerBody(MeshBuilder mesh, TravelerLook look)
{
    /// <summary>Travelers and their things shine a little once the lamps are on, so that nobody is lost in the dark.</summary>
    public const float AtNight = 0.2f;

    /// <param name="wears">Things on their sockets, built into the mesh.</param>
    public static void Build(MeshBuilder mesh, TravelerLook look, IReadOnlyCollection<Worn> wears)
    {
        // The widest fit wins, by the enum's order Open, Brim, Closed: a Brim and a Closed thing
        // together give Closed. Things in look.Own aren't asked for their Fit; look.Hat, the
        // starting value, has to speak for them.
        var hat = wears.Aggregate(look.Hat, static (fit, thing) => thing.Fit > fit ? thing.Fit : fit);
        // Open until the method ends, so worn things are stretched along with the body. Plump 1.1
        // and Tall 0.9 give 0.99 in width and depth and 0.9 in height.
        using var wide = mesh.Stretch(look.Plump * look.Tall, look.Tall, look.Plump * look.Tall);
        var body = new TravelerBody(mesh, look);
        mesh.Glow = AtNight;
        body.Legs();
        mesh.Bone = TravelerBones.Body;
        body.Torso();
        mesh.Bone = TravelerBones.Tail;
        body.TailBehind();
        body.Arm(-1);
        body.Arm(1);
        mesh.Bone = TravelerBones.Head;
        // This scope must end before the worn things are placed, because Place already adds Skull
        // to the head sockets.
        using (mesh.At(TravelerBones.Skull))
        {
            new TravelerHead(mesh, look, hat).Build();
        }

        foreach (var thing in wears.Concat(look.Own))
        {
            (mesh.Bone, mesh.Glow) = (TravelerBones.Of(thing.Socket), AtNight);
            using var _ = mesh.At(TravelerBones.Place(thing.Socket));
            thing.Build(mesh);
        }

        (mesh.Bone, mesh.Glow) = (TravelerBones.Root, 0);
    }

    private void Legs()
    {
        var trousers = look.Outfit == Outfit.Overalls ? look.Cloth : look.Fur;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bone = side < 0 ? TravelerBones.LeftLeg : TravelerBones.RightLeg;
            using var _ = mesh.At(TravelerBones.Hip * new Vector3(side, 1, 1));
            mesh.Tube(9, [new(0, 0.02f, 0), new(0, -0.05f, 0), new(0, -0.12f, 0)], t => 0.068f - 0.012f * t, _ => trousers);
            // Cutting d.Y at -0.75 makes a flat sole. It lies 0.118 + 0.75 * 0.042 = 0.1495 under
            // the hip, which is 0.15 high, so the foot just meets the ground.
            mesh.Blob(new(0, -0.118f, 0.022f), new(0.062f, 0.042f, 0.088f), _ => look.Accent, d => d with { Y = MathF.Max(d.Y, -0.75f) }, 10);
        }
    }

    private void Torso()
    {
        switch (look.Outfit)
        {
            case Outfit.None:
                mesh.Blob(new(0, 0.27f, 0), new(0.165f, 0.205f, 0.160f), d => d.Z > 0.30f + 0.25f * d.X * d.X && d.Y < 0.75f ? look.Belly : look.Fur, d => d with { X = d.X * (1 - 0.20f * d.Y), Z = d.Z * (1 - 0.20f * d.Y) }, 20);
                return;
            case Outfit.Poncho or Outfit.Raincoat or Outfit.Coat or Outfit.Cape:
                Cloak();
                return;
        }

        // Radius by height; the outfit repaints the same rings.
        var (lower, upper) = look.Outfit switch
        {
            Outfit.Overalls => (look.Cloth, look.Trim),
            Outfit.Apron => (look.Fur, look.Fur),
            Outfit.Vest => (look.Fur, look.Cloth),
            _ => (look.Cloth, look.Cloth),
        };
        // The seam needs its two rings close together, at 0.268 and 0.272, or the lower color
        // would blend into the upper one over a wide stretch. The open top at 0.50 ends inside the
        // head, whose underside is near 0.456.
        mesh.Turned(18, true, 0,
            new(0, 0.085f, lower.Darker(0.15f)), new(0.09f, 0.09f, lower.Darker(0.1f)), new(0.15f, 0.13f, lower), new(0.172f, 0.20f, lower), new(0.165f, 0.268f, lower),
            new(0.164f, 0.272f, upper), new(0.142f, 0.36f, upper), new(0.105f, 0.44f, upper), new(0.06f, 0.50f, upper));
        if (look.Outfit == Outfit.Sweater)
        {
            Band(0.172f, 0.118f, 0.157f, look.Trim);
            Band(0.168f, 0.225f, 0.250f, look.Trim);
            Band(0.163f, 0.288f, 0.306f, look.Trim);
            Collar(look.Trim);
        }

        if (look.Outfit == Outfit.Smock)
        {
            Band(0.172f, 0.100f, 0.120f, look.Trim);
            Collar(look.Trim);
            Buttons(2, 0.29f, 0.07f, 0.160f, 0.022f);
        }

        if (look.Outfit == Outfit.Vest)
        {
            mesh.Turned(18, true, 0, new(0.150f, 0.205f, look.Trim), new(0.179f, 0.212f, look.Trim), new(0.178f, 0.226f, look.Cloth), new(0.172f, 0.28f, look.Cloth), new(0.150f, 0.36f, look.Cloth), new(0.112f, 0.435f, look.Cloth));
            Buttons(3, 0.24f, 0.052f, 0.176f, 0.012f);
        }

        if (look.Outfit == Outfit.Apron)
        {
            Apron();
        }

        if (look.Outfit == Outfit.Overalls)
        {
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                mesh.Tube(6, Shapes.Curve(8, new(side * 0.075f, 0.27f, 0.155f), new(side * 0.09f, 0.40f, 0.105f), new(side * 0.08f, 0.455f, 0), new(side * 0.07f, 0.38f, -0.12f), new(side * 0.06f, 0.27f, -0.16f)),
                    _ => 0.018f, _ => look.Cloth);
                mesh.Ball(new(side * 0.07f, 0.305f, 0.155f), 0.018f, 0xFFD872, 6);
            }

            using var bib = mesh.At(0, 0.285f, 0.135f, pitch: -14);
            mesh.Block(0.15f, 0.10f, 0.035f, look.Cloth, 0.015f);
        }
    }

    /// <summary>A bib that ends above the knees, tied behind, with a pocket.</summary>
    private void Apron()
    {
        var front = new Vector3[7, 9];
        for (var row = 0; row < 7; row++)
        {
            for (var column = 0; column < 9; column++)
            {
                // Rows 0 to 3 reach 74 degrees to either side, with column 4 in the middle. Above
                // them each row loses 13, so rows 4, 5 and 6 reach 61, 48 and 35.
                float height = 0.115f + row * 0.048f, wide = (row < 4 ? 74 : 74 - (row - 3) * 13) * (column / 4f - 1);
                var (sin, cos) = MathF.SinCos(wide * MathF.PI / 180);
                var radius = (row switch { 0 => 0.188f, 1 => 0.184f, 2 => 0.182f, 3 => 0.178f, 4 => 0.168f, 5 => 0.154f, _ => 0.136f }) + 0.004f;
                // Columns are stored in reverse, from +x round the front to -x. That is the same
                // way round as the folds of NeckThings.Ruff; keep it, so that both grids face
                // outwards alike.
                front[row, 8 - column] = new Vector3(sin * radius, height, cos * radius);
            }
        }

        mesh.Grid(front, (row, _) => row == 0 ? look.Trim : look.Cloth, closed: false, smooth: true);
        Band(0.188f, 0.245f, 0.262f, look.Trim);
        using var pocket = mesh.At(0, 0.185f, 0.180f, pitch: 2);
        mesh.Block(0.11f, 0.07f, 0.018f, look.Cloth.Lighter(0.18f), 0.008f);
    }

    private void Buttons(int count, float low, float step, float ahead, float slope)
    {
        for (var button = 0; button < count; button++)
        {
            // Each button sits further back by slope, to follow the narrowing body. The smock's
            // two are at heights 0.29 and 0.36, and 0.160 and 0.138 ahead.
            mesh.Ball(new(0, low + button * step, ahead - button * slope), 0.016f, look.Trim, 6);
        }
    }

    private void Cloak()
    {
        var coat = look.Outfit is Outfit.Raincoat or Outfit.Coat;
        var hem = coat ? 0.095f : 0.165f;
        if (!coat)
        {
            // A poncho or cape ends at 0.165 and leaves the lower body in view, so fur is built
            // beneath it.
            mesh.Turned(14, true, 0, new(0, 0.085f, look.Fur), new(0.14f, 0.11f, look.Fur), new(0.165f, 0.20f, look.Fur), new(0.14f, 0.3f, look.Fur));
        }

        // Rings rise from the hem, so hem + 0.047 has to stay below the fixed ring at 0.30. Cloth
        // starts 0.002 above the trim for a crisp edge.
        mesh.Turned(20, true, 0,
            new(0.10f, hem + 0.02f, look.Cloth.Darker(0.25f)), new(0.212f, hem, look.Trim), new(0.211f, hem + 0.012f, look.Trim), new(0.201f, hem + 0.045f, look.Trim), new(0.200f, hem + 0.047f, look.Cloth),
            new(0.172f, 0.30f, look.Cloth), new(0.135f, 0.385f, look.Cloth), new(0.105f, 0.44f, look.Cloth), new(0.06f, 0.49f, look.Cloth));
        Collar(look.Trim);
        if (coat)
        {
            Buttons(3, 0.20f, 0.075f, 0.190f, 0.022f);
        }
    }

    /// <summary>
    /// Stands out 0.004 from the given radius, and both rims turn back towards the body. The radius
    /// should be about that of the body at this height.
    /// </summary>
    private void Band(float radius, float from, float to, Hue hue) =>
        mesh.Turned(18, true, 0, new(radius - 0.02f, from - 0.004f, hue), new(radius + 0.004f, from, hue), new(radius + 0.004f, to, hue), new(radius - 0.02f, to + 0.004f, hue));

    private void Collar(Hue hue) =>
        mesh.Turned(16, true, 0, new(0.10f, 0.40f, hue), new(0.128f, 0.415f, hue), new(0.128f, 0.44f, hue), new(0.09f, 0.465f, hue));

    private void Arm(int side)
    {
        mesh.Bone = side < 0 ? TravelerBones.LeftArm : TravelerBones.RightArm;
        using var _ = mesh.At(TravelerBones.Shoulder * new Vector3(side, 1, 1));
        Hue sleeve = look.Outfit switch
        {
            Outfit.None or Outfit.Poncho or Outfit.Apron or Outfit.Vest or Outfit.Cape => look.Fur,
            Outfit.Overalls => look.Trim,
            _ => look.Cloth,
        };
        mesh.Tube(10, [new(0, 0.01f, 0), new(side * 0.012f, -0.06f, 0), new(side * 0.012f, -0.135f, 0)], t => 0.046f + 0.008f * t, _ => sleeve);
        // The hand's center is 0.115 + 0.012 = 0.127 from the middle, which is the x of
        // TravelerBones.Grip. Move the two together, so that held things stay in the hand.
        mesh.Blob(new(side * 0.012f, -0.165f, 0.004f), new(0.048f, 0.048f, 0.05f), _ => look.Outfit == Outfit.None ? look.Accent : look.Fur, null, 9);
    }
}
