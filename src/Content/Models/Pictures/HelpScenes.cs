/*
 * Describes the help pages' pictures as data and holds the small helpers that draw their props.
 * Scene packs a page number, backdrop, reach, prop callback and guests into a Diorama, and
 * PictureBook turns each entry of All into a photo. The callbacks run only when a scene is built,
 * and then draw into the mesh they are given. Put, Hearts and Coins each open a local frame on
 * that mesh and close it again, so props can be listed in nearly any order without shifting one
 * another.
 */
namespace Tindra.Content.Models;

/// <summary>The pictures of the help pages: small scenes of what each page tells.</summary>
internal static partial class HelpScenes
{
    // Before the list, which needs them.
    private static readonly Hue Day = 0xBFE3EC, Rose = 0xF9D9CF, Dusk = 0xC9CDEB;

    /// <summary>
    /// Filled once, when the class is initialized, from the scenes below and then MoreThings.
    /// PictureBook names each photo from the scene's Id in two digits, such as Guide_01, so
    /// changing a page number also changes the picture's name.
    /// </summary>
    public static IReadOnlyList<Diorama> All { get; } =
    [
        // The lamp.
        Scene(1, Dusk, 1.15f, mesh =>
        {
            Put(mesh, 0.25f, 0.1f, 180, () => Lights.TallLamp(mesh, 0xF08E78), 0.46f);
            Put(mesh, -1.05f, 0.75f, 205, () => Camp.RidgeTent(mesh, 0xF08E78), 0.8f);
            Clouds(mesh, (1.9f, 0.1f, 0.5f, 0.5f), (2.3f, 0.2f, -0.2f, 0.4f), (-2.25f, 0.1f, 0.2f, 0.45f));
        }, (1, Stance.Stand with { Nod = -16 }, 0.95f, -0.45f, 215)) with { Night = 0.62f },

        // Raising a place.
        Scene(2, Day, 1.0f, mesh =>
        {
            Put(mesh, -0.35f, -0.3f, 184, () => Garden.FlowerBed(mesh, 0xFFB3C0, 0xFFFFFF, 0xFFDD80));
            Put(mesh, 1.2f, 0.35f, 160, () => Garden.FlowerBed(mesh, 0xC9B7F0, 0xFFDD80));
            Put(mesh, -1.3f, 0.7f, 0, () => Plants.RoundTree(mesh, 0xF8BBC6));
            Coins(mesh, (-0.75f, 0.62f, -0.3f), (-0.25f, 0.85f, -0.2f), (1.05f, 0.72f, 0.2f), (1.5f, 0.55f, 0.1f));
        }, (2, Stance.Hold, 0.5f, -0.2f, 130)),

        // Behind the clouds.
        Scene(3, Day, 1.25f, mesh =>
        {
            Put(mesh, 1.0f, 0.75f, 190, () => Buildings.Windmill(mesh, 0xE07F6C), 0.62f);
            // Larger z lies further back: five of the six clouds stand at z 0.1 to 0.35, before
            // the mill's middle at 0.75, and so cover it.
            Clouds(mesh, (0.5f, 0.2f, 0.35f, 0.48f), (1.1f, 0.25f, 0.1f, 0.55f), (1.75f, 0.2f, 0.35f, 0.5f), (0.85f, 0.75f, 0.3f, 0.33f), (1.5f, 0.72f, 0.35f, 0.36f), (2.2f, 0.3f, 0.8f, 0.5f));
            Put(mesh, -0.75f, -0.3f, 125, () => Play.Telescope(mesh, 0x7A93C4));
        }, (5, Stance.Hold, -1.25f, -0.45f, 130)),

        // Tickets and guests.
        Scene(4, Day, 1.2f, mesh =>
        {
            Put(mesh, 0.85f, 0.55f, 90, () => Buildings.Wagon(mesh, 0x7C9FD6, 0xFFDD80), 0.95f);
            Put(mesh, 0.95f, -0.55f, 200, () => Railway.Suitcase(mesh, 0xC98F6B));
            Put(mesh, -0.62f, -0.35f, 180, () => Tokens.Ticket(mesh, 0.5f), height: 1.32f);
        }, (13, Stance.Wave, 0.35f, -0.45f, 205), (1, Stance.Wave, -1.2f, -0.35f, 150)),

        // Hearts.
        Scene(5, Rose, 1.05f, mesh =>
        {
            Put(mesh, 0, 0.15f, 190, () => Furniture.Bench(mesh, 0x8FC7A5));
            Put(mesh, 1.6f, 0.7f, 0, () => Plants.RoundTree(mesh, 0xB4DC86));
            // The last heart floats at x 0.02, halfway between the guests at -0.36 and 0.4. Move
            // it along with them.
            Hearts(mesh, (-1.25f, 0.02f, -0.4f, 0.3f), (1.15f, 0.02f, -0.55f, 0.34f), (-0.1f, 0.02f, -0.85f, 0.3f), (0.02f, 1.22f, 0.2f, 0.3f));
        }, (3, Stance.Sit with { Look = -20 }, -0.36f, -0.02f, 185), (14, Stance.Sit with { Look = 18 }, 0.4f, -0.02f, 178)) with { Seat = 0.30f },

        // The camp.
        Scene(6, Day, 1.35f, mesh =>
        {
            Put(mesh, -1.25f, 0.45f, 205, () => Camp.RidgeTent(mesh, 0xF08E78));
            Put(mesh, 1.2f, 0.6f, 195, () => Camp.RoundTent(mesh, 0x7FB9C9, 0xFFD25E));
            // Fire and flames are built in one callback so that they share a single frame and stay
            // together when it is moved.
            Put(mesh, 0, -0.35f, 200, () =>
            {
                Camp.CampFire(mesh);
                Camp.Flames(mesh);
            });
            Hearts(mesh, (0, 1.5f, -0.2f, 0.34f));
        }, (10, Stance.Sit, -0.85f, -0.55f, 225), (7, Stance.Sit, 0.85f, -0.5f, 140)),

        // The whale.
        Scene(7, Day, 1.3f, mesh =>
        {
            Put(mesh, 0.75f, 1.2f, 235, () => Whale.Build(mesh, 0x7FB2DC, 0xF4F1F6), 0.36f, 0.95f);
            Put(mesh, 0.95f, -0.35f, 200, () => Play.GiftBox(mesh, 0xFFD25E, 0xF2677C));
            Coins(mesh, (0.5f, 0.05f, -0.55f), (1.4f, 0.05f, -0.5f));
        }, (8, Stance.Wave, -0.8f, -0.35f, 165)),

        // Taking pictures.
        Scene(8, Rose, 1.1f, mesh =>
        {
            Put(mesh, -0.9f, 0.65f, 0, () => Plants.RoundTree(mesh, 0xF8BBC6));
            Put(mesh, 1.75f, 0.75f, 0, () => Plants.Bush(mesh, 0x9FD27F, 0xF2788A));
        }, (4, Stance.Hold with { LeftArm = 82, RightArm = 82 }, 1.25f, -0.35f, 262), (9, Stance.Wave, -0.35f, -0.3f, 140), (11, Stance.Stand with { Tilt = -8 }, -1.05f, -0.2f, 135)),

        // Tibor's bench.
        Scene(9, Rose, 1.0f, mesh =>
        {
            // The bench reaches back to z 0.13, and the guest at z 0.3 stands behind it, facing
            // the viewer.
            Workbench(mesh);
            Put(mesh, 1.55f, 0.35f, 200, () => Lights.LampPost(mesh));
        }, (5001, Stance.Hold, 0, 0.3f, 180)),

        // Finds.
        Scene(10, Day, 1.0f, mesh =>
        {
            Put(mesh, -0.55f, 0.3f, 190, () => Furniture.Bench(mesh, 0xF08E78));
            Put(mesh, 0.5f, -0.35f, 165, () => Tokens.Chest(mesh, 0.62f));
            Put(mesh, -1.6f, 0.6f, 0, () => Plants.Bush(mesh, 0x9FD27F));
        }, (5003, Stance.Hold with { Nod = 14 }, 1.25f, -0.15f, 235)),

        // Happy time.
        Scene(11, Day, 1.25f, mesh =>
        {
            Rainbow(mesh);
            Hearts(mesh, (-1.35f, 0.02f, -0.35f, 0.3f), (-0.05f, 0.02f, -0.85f, 0.36f), (0.5f, 0.9f, 0.1f, 0.28f), (1.4f, 0.02f, -0.45f, 0.32f), (-0.55f, 1.2f, 0.1f, 0.26f));
        }, (6, Stance.Wave, -0.6f, -0.25f, 170), (14, Stance.Wave with { LeftArm = 150 }, 0.65f, -0.25f, 195)),
        .. MoreThings,
    ];

    /// <summary>
    /// Marks every help page as wide; PictureBook takes them at 852 by 477. Callers add Ground,
    /// Night or Seat using a with expression, which keeps Wide. Guests may be left out.
    /// </summary>
    private static Diorama Scene(int page, Hue backdrop, float reach, Action<MeshBuilder> props, params (int Id, Stance Stance, float X, float Z, float Turn)[] guests) =>
        new(page, backdrop, reach, props, guests) { Wide = true };

    /// <summary>
    /// Takes x and z first, since most props stand on the ground. Scale comes before height, so a
    /// height given alone must be named.
    /// </summary>
    private static void Put(MeshBuilder mesh, float x, float z, float turn, Action build, float scale = 1, float height = 0)
    {
        // The frame lasts until the method returns, even if build throws. The callback must draw
        // into this same mesh, or the placing has no effect on it.
        using var _ = mesh.At(x, height, z, turn, scale);
        build();
    }

    private static void Clouds(MeshBuilder mesh, params ReadOnlySpan<(float X, float Y, float Z, float Size)> clouds)
    {
        foreach (var (x, y, z, size) in clouds)
        {
            // One slightly flattened body, white above and bluish where the surface faces down, so
            // that the cloud has a shaded underside.
            mesh.Blob(new(x, y, z), new(size, size * 0.86f, size), static direction => direction.Y > -0.2f ? 0xFFFFFF : 0xE6EAF5, null, 18);
            // The side puffs sit lower and a little nearer to the viewer than the body. For size
            // 0.5 this one is 0.35 to the right, 0.1 lower and sized 0.31.
            mesh.Blob(new(x + size * 0.7f, y - size * 0.2f, z - size * 0.1f), new(size * 0.62f), static _ => 0xFBFCFF, null, 14);
            mesh.Blob(new(x - size * 0.72f, y - size * 0.22f, z - size * 0.05f), new(size * 0.56f), static _ => 0xFBFCFF, null, 14);
        }
    }

    private static void Hearts(MeshBuilder mesh, params ReadOnlySpan<(float X, float Y, float Z, float Size)> hearts)
    {
        foreach (var (x, y, z, size) in hearts)
        {
            // Half a turn faces the viewer, and x adds a little more, so hearts in a row do not
            // look stamped: x -1.25 gives 162.5 degrees, x 1.15 gives 196.1.
            using var _ = mesh.At(x, y, z, turn: 180 + x * 14);
            Tokens.Heart(mesh, size);
        }
    }

    private static void Coins(MeshBuilder mesh, params ReadOnlySpan<(float X, float Y, float Z)> coins)
    {
        foreach (var (x, y, z) in coins)
        {
            // Coins turn more strongly with x than hearts do: x 1.5 gives 217.5 degrees. The frame
            // closes after each coin, so the next starts from the scene's own.
            using var _ = mesh.At(x, y, z, turn: 180 + x * 25);
            Tokens.Coin(mesh, 0.28f);
        }
    }

    private static void Rainbow(MeshBuilder mesh)
    {
        // From the outermost band to the innermost, as the radius shrinks with the index.
        Hue[] bands = [0xF2788A, 0xF3A45F, 0xFFDD80, 0x9FD27F, 0x7FB9E0, 0xB79BDB];
        for (var band = 0; band < bands.Length; band++)
        {
            // Radii go from 1.75 down to 1.25 in steps of 0.1. Another hue adds a band on the
            // inside.
            var (radius, hue) = (1.75f - band * 0.1f, bands[band]);
            // 33 points make 32 equal pieces of a half circle: step 0 is the right foot, 16 the
            // top, 32 the left foot. All lie at z 0.85, behind the guests.
            mesh.Tube(8, [.. Enumerable.Range(0, 33).Select(step => new Vector3(MathF.Cos(step * MathF.PI / 32) * radius, MathF.Sin(step * MathF.PI / 32) * radius, 0.85f))], static _ => 0.055f, _ => hue);
        }
    }

    private static void Workbench(MeshBuilder mesh)
    {
        // The top is 0.08 thick around y 0.38, so it spans 0.34 to 0.42. The legs are 0.34 high
        // around 0.17: they stand on the ground and just meet it. Change these together.
        mesh.Block(new(0, 0.38f, -0.15f), 1.7f, 0.08f, 0.56f, 0xDDB389, 0.02f);
        foreach (var (x, z) in ((float, float)[])[(-0.74f, -0.36f), (0.74f, -0.36f), (-0.74f, 0.06f), (0.74f, 0.06f)])
        {
            mesh.Block(new(x, 0.17f, z), 0.09f, 0.34f, 0.09f, 0xB98363, 0.01f);
        }

        // Each thing has its own height over the bench top at 0.42. The names are looked up as
        // text in Wardrobe, so the compiler will not notice a renamed one.
        foreach (var (name, x, height) in ((string, float, float)[])[("Scarf", -0.6f, 0.54f), ("Beret", 0.58f, 0.44f)])
        {
            using var _ = mesh.At(x, height, -0.2f, 190);
            Wardrobe.Find(name).Build(mesh);
        }
    }
}
