/*
 * Lists the later help scenes, each with a backdrop, a reach, a callback that draws props and a
 * row of guests. All spreads this list into its own, so page order is the order written here.
 * Nothing is drawn while the list is made: the callbacks run once a mesh is handed to them. Props
 * share that one mesh, so whatever moves its frame or sets Glow must undo it before the next prop.
 */
namespace Tindra.Content.Models;

/// <summary>Pages 12 to 21.</summary>
internal static partial class HelpScenes
{
    /// <summary>
    /// A property body, not an initialized field: it runs when All reads it, after Day, Rose and
    /// Dusk are set. Static initializers in separate declarations of a partial class have no
    /// defined order, so a field here could see unset hues.
    /// </summary>
    private static IEnumerable<Diorama> MoreThings =>
    [
        // Gifts.
        Scene(12, Rose, 0.95f, mesh =>
        {
            // Shares x and z with the stump and is lifted onto it. The height is named because the
            // next free argument is scale.
            Put(mesh, 0.02f, -0.25f, 200, () => Bakery.Loaf(mesh, 1.1f), height: 0.52f);
            Put(mesh, 0.02f, -0.25f, 0, () => Woods.Stump(mesh), 0.9f);
            Hearts(mesh, (0.02f, 1.05f, -0.1f, 0.32f));
            Put(mesh, 1.6f, 0.6f, 0, () => Plants.Bush(mesh, 0x9FD27F, 0xF2788A));
        }, (1, Stance.Hold, -0.72f, -0.15f, 115), (5002, Stance.Hold with { Nod = 10 }, 0.8f, -0.1f, 245)),

        // Letters.
        Scene(13, Day, 0.95f, mesh =>
        {
            Put(mesh, -0.35f, 0.05f, 200, () => Furniture.MailBox(mesh, 0xE9786B), 1.1f);
            Put(mesh, -1.1f, -0.35f, 165, () => Tokens.Letter(mesh, 0.52f));
            Put(mesh, 0.18f, -0.62f, 195, () => Tokens.Letter(mesh, 0.46f));
        }, (9, Stance.Hold, 0.85f, -0.1f, 215)),

        // Landmarks.
        Scene(14, Day, 1.45f, mesh =>
        {
            Put(mesh, 0.55f, 0.2f, 195, () =>
            {
                Buildings.Windmill(mesh, 0xE07F6C);
                // Opened inside the frame of Put, so the hub is in the mill's own coordinates and
                // the sails take on its place, turn and scale of 0.72.
                using var _ = mesh.At(Buildings.SailHub, roll: 20);
                Buildings.Sails(mesh);
            }, 0.72f);
            Put(mesh, -1.35f, 0.7f, 0, () => Plants.RoundTree(mesh, 0xF8BBC6));
            Clouds(mesh, (2.6f, 0.1f, 0.1f, 0.45f), (-2.7f, 0.1f, -0.1f, 0.5f));
        }, (12, Stance.Stand with { Nod = -14 }, -0.75f, -0.5f, 150)),

        // Talents.
        Scene(15, Rose, 1.1f, mesh =>
        {
            Put(mesh, -0.1f, -0.18f, 180, () => Teaware.CupTower(mesh), 0.62f, 0.55f);
            Put(mesh, 1.45f, 0.35f, 200, () => Play.Trampoline(mesh, 0xFFD25E), 0.8f);
            Put(mesh, -1.55f, 0.45f, 200, () => Play.Easel(mesh));
        }, (3, Stance.Hold with { LeftArm = 70, RightArm = 70, Lean = -5 }, -0.1f, 0.1f, 180), (7, Stance.Wave with { LeftArm = 150 }, 0.95f, -0.35f, 225)),

        // Come over.
        Scene(16, Day, 1.15f, mesh =>
        {
            Put(mesh, -0.05f, 0.1f, 185, () => StrawFolk.Gatekeeper(mesh));
            // The path is centered on the fence's own origin: part 0 gives x -0.55, part 1 gives
            // 0.55.
            Put(mesh, -1.5f, 0.35f, 180, () => Garden.Fence(mesh, static part => new Vector3((part - 0.5f) * 1.1f, 0, 0), 5, 0xFFF6E6));
            Put(mesh, 1.6f, 0.35f, 180, () => Garden.Fence(mesh, static part => new Vector3((part - 0.5f) * 1.1f, 0, 0), 5, 0xFFF6E6));
        }, (1, Stance.Wave, 1.05f, -0.45f, 205), (2, Stance.Walk, -1.1f, -0.5f, 140)) with { Ground = 0xC0E29B },

        // The Carpenter.
        Scene(17, Day, 1.05f, mesh =>
        {
            // Straw folk are drawn as props, so this scene passes no guests and Scene receives an
            // empty array.
            Put(mesh, 0.1f, 0.1f, 185, () => StrawFolk.Carpenter(mesh));
            Put(mesh, 1.05f, -0.25f, 200, () => Furniture.Stool(mesh, 0xF08E78));
            Put(mesh, -1.05f, -0.25f, 165, () => StrawFolk.LittleStraw(mesh));
            Put(mesh, 1.7f, 0.55f, 0, () => Plants.RoundTree(mesh, 0xF2A08C));
        }) with { Ground = 0xC0E29B },

        // Placing things.
        Scene(18, Rose, 1.05f, mesh =>
        {
            Put(mesh, 0.1f, 0, 190, () => Furniture.TeaTable(mesh, 0xF6C1C6));
            Put(mesh, -1.35f, 0.4f, 180, () => Garden.Fence(mesh, static part => new Vector3((part - 0.5f) * 1.3f, 0, 0), 5, 0xFFF6E6));
            // Drawn without Put, so it lies around the scene's origin. The profile runs from the
            // edge at radius 0.42 in to the middle.
            mesh.Turned(30, true, 0, new(0.42f, 0.012f, 0xFFF6E6), new(0, 0.014f, 0xFFFFFF));
            Put(mesh, -0.95f, -0.45f, 0, () => mesh.Turned(30, true, 0, new(0.36f, 0.012f, 0xFFE9A8), new(0, 0.016f, 0xFFF3C4)));
            Put(mesh, -0.95f, -0.45f, 190, () => IslandThings.FlowerPot(mesh), 1.2f, 0.42f);
            Put(mesh, 1.45f, 0.3f, 200, () => Play.Swing(mesh, 0x8FC7A5), 0.8f);
        }) with { Ground = 0xC0E29B },

        // While you are away.
        Scene(19, Dusk, 1.1f, mesh =>
        {
            Put(mesh, -0.55f, 0.25f, 190, () => Play.Hammock(mesh, 0xF08E78));
            Put(mesh, 1.55f, 0.35f, 180, () => Lights.LampPost(mesh));
            Jar(mesh, 0.95f, -0.45f);
        }, (14, Stance.Sit with { Blinks = true, Tilt = 14, Lean = 6 }, -0.52f, 0.2f, 190)) with { Night = 0.75f, Seat = 0.4f },

        // Island quests.
        Scene(20, Day, 1.15f, mesh =>
        {
            Put(mesh, 0.05f, 0.65f, 190, () => IslandThings.WhaleFountain(mesh));
            Put(mesh, -1.15f, -0.25f, 160, () => StrawFolk.Fiddler(mesh));
            Put(mesh, 0, -0.6f, 185, () => StrawFolk.LittleStraw(mesh));
            Put(mesh, 1.2f, -0.25f, 205, () => StrawFolk.Gardener(mesh));
        }) with { Ground = 0xC0E29B },

        // The pot.
        Scene(21, Dusk, 1.0f, mesh =>
        {
            Put(mesh, -0.35f, 0, 190, () => IslandThings.GreatPumpkin(mesh), 0.78f);
            foreach (var (x, y, z) in ((float, float, float)[])[(-0.95f, 1.05f, 0.1f), (-0.45f, 1.3f, 0), (0.12f, 1.12f, 0.05f)])
            {
                // Glow stays on the mesh until it is set again, so it is raised for the moon alone
                // and set back to 0 in each pass.
                mesh.Glow = 1.4f;
                Put(mesh, x, z, 180, () => Moon(mesh), height: y);
                mesh.Glow = 0;
            }
        }, (10006, Stance.Hold, 0.95f, -0.2f, 215)) with { Night = 0.7f },
    ];

    /// <summary>Gold that has waited.</summary>
    private static void Jar(MeshBuilder mesh, float x, float z)
    {
        using var _ = mesh.At(x, 0, z);
        mesh.Turned(28, true, 0, new(0, 0, 0xC9E6EA), new(0.26f, 0.01f, 0xC9E6EA), new(0.30f, 0.1f, 0xD8EEF0), new(0.30f, 0.26f, 0xD8EEF0));
        // The lip starts 0.01 outside the wall's top, rises to 0.30 and turns down inside to
        // radius 0.24, which leaves the jar open.
        mesh.Turned(28, true, 0, new(0.31f, 0.26f, 0xE9F6F6), new(0.28f, 0.30f, 0xE9F6F6), new(0.24f, 0.27f, 0xE9F6F6));
        mesh.Glow = 0.35f;
        for (var coin = 0; coin < 9; coin++)
        {
            // 2.4 radians is about 137.5 degrees, so coins that follow each other land on
            // different sides instead of in a row.
            var (sin, cos) = MathF.SinCos(coin * 2.4f);
            // Each frame ends with its pass, so turns do not add up. Heights go from 0.16 for coin
            // 0 to 0.384 for coin 8, above the lip at 0.30: the jar looks heaped.
            using var turned = mesh.At(cos * 0.15f, 0.16f + coin * 0.028f, sin * 0.13f, turn: 180 + coin * 40, roll: coin * 17);
            Tokens.Coin(mesh, 0.22f);
        }

        mesh.Glow = 0;
    }

    /// <summary>A thin moon.</summary>
    private static void Moon(MeshBuilder mesh) => mesh.Tube(
        10, [.. Enumerable.Range(0, 13).Select(static step => new Vector3(MathF.Cos((step - 6) * 0.28f), MathF.Sin((step - 6) * 0.28f), 0) * 0.17f)],
        static along => 0.005f + 0.05f * MathF.Sin(along * MathF.PI), static _ => 0xFFF3C4);
}
