/*
 * Lists the twelve pictures, each with its colours, its props and a guest given by number. The
 * props are only methods here: Diorama.Build runs them later, on a mesh that already has the round
 * of land and the scale of the models. Most props are set down with Put, which opens a place on
 * the mesh, draws and closes it again. Things that belong together are drawn within one such
 * place, so they move, turn and shrink as one.
 */
namespace Tindra.Content.Models;

/// <summary>The small pictures in the travel list: each place with somebody who enjoys it.</summary>
internal static class Dioramas
{
    /// <summary>
    /// Made once, when the class is first used, and without drawing anything. Each Build of an
    /// entry runs its props again.
    /// </summary>
    public static IReadOnlyList<Diorama> All { get; } =
    [
        new(1, 0xBFE3EC, 1.25f, mesh =>
        {
            Put(mesh, 0.25f, 0.35f, 205, () => Camp.RidgeTent(mesh, 0xF08E78));
            Put(mesh, -0.55f, -0.5f, 200, () =>
            {
                Camp.CampFire(mesh, kettle: false);
                Camp.Flames(mesh);
            });
        }, (1, Stance.Sit, 0.35f, -0.62f, 235)),
        new(2, 0xBFE3EC, 1.05f, mesh => Put(mesh, -0.15f, -0.45f, 186, () => Garden.FlowerBed(mesh, 0xFFB3C0, 0xFFFFFF, 0xFFDD80)), (2, Stance.Hold, 0.35f, 0.45f, 215)),
        new(3, 0xCFE6F3, 1.9f, mesh => Put(mesh, 0, 0.1f, 200, () => Buildings.Station(mesh, 0xFBE9CF, 0xE07F6C)), (10001, Stance.Wave, -0.95f, -0.95f, 195)),
        new(4, 0xF9D9CF, 1.12f, mesh =>
        {
            using (mesh.At(0.16f, 0, 0.62f, turn: 16, scale: 0.17f))
            {
                GreatTeapot.Body(mesh);
                // The lid is placed inside the teapot's own place, so LidHeight counts in the
                // teapot's measure and shrinks by 0.17 with it.
                using var _ = mesh.At(0, GreatTeapot.LidHeight, 0);
                GreatTeapot.Lid(mesh);
            }

            Put(mesh, 0.34f, -0.80f, 190, () => Furniture.TeaTable(mesh, 0xF6C1C6), 0.72f);
        }, (3, Stance.Hold, -0.55f, -0.72f, 150)),
        new(5, 0xD3E8CF, 1.10f, mesh =>
        {
            Bathing.Basin(mesh, 1.10f, 0.88f, 0.13f, 0.13f);
            using (mesh.At(0.22f, 0, 0.28f))
            {
                Bathing.Basin(mesh, 0.56f, 0.42f, 0.34f, 0.12f);
                // Belongs to the upper basin: just below its 0.34 and just in front of its 0.42,
                // turned round to face the front. Seen from the lower basin that is a z of about
                // -0.18, so the water falls into it.
                using var _ = mesh.At(0.02f, 0.335f, -0.455f, turn: 180);
                Bathing.Spill(mesh, 0.24f, 0.27f);
            }

            using (mesh.At(0.62f, 0.09f, -0.42f))
            {
                Bathing.FloatingTray(mesh);
            }

            using (mesh.At(-0.08f, 0.09f, -0.66f, scale: 0.7f))
            {
                Bathing.WaterLily(mesh);
            }

            foreach (var (x, z) in ((float, float)[])[(-0.82f, 0.40f), (-0.66f, 0.56f), (0.95f, 0.30f)])
            {
                Put(mesh, x, z, 0, () => Garden.Reed(mesh));
            }
        }, (10005, Stance.Sit with { RightArm = 50 }, -0.42f, -0.06f, 200)) { Seat = 0.19f },
        new(6, 0xFBE7BE, 1.12f, mesh =>
        {
            Put(mesh, 0.42f, 0.42f, 200, () =>
            {
                GreatOven.Build(mesh);
                using var _ = mesh.At(GreatOven.Mouth - new Vector3(0, 0, 0.05f));
                // Glow holds for whatever is drawn next, so only the embers may stand between here
                // and the 0.
                mesh.Glow = 1.95f;
                GreatOven.Embers(mesh);
                mesh.Glow = 0;
            }, 0.66f);
            foreach (var z in (ReadOnlySpan<float>)[0.25f, 0.62f, 0.98f])
            {
                using var _ = mesh.At(0, 0, z);
                // Eight points from x -1.45 to -0.33, which keeps the rows to the left of the
                // oven.
                Bakery.WheatRow(mesh, [.. Enumerable.Range(0, 8).Select(static i => new Vector3(-1.45f + i * 0.16f, 0, 0))]);
            }
        }, (14, Stance.Hold, -0.48f, -0.55f, 195)) { Ground = 0xE9D28A },
        new(7, 0xC9CDEB, 1.2f, mesh =>
        {
            Put(mesh, 0.3f, 0.42f, 196, () => Harbour.LanternStall(mesh), 0.7f);
            foreach (var (x, y, z) in ((float, float, float)[])[(-0.95f, 1.15f, 0.5f), (-0.55f, 1.75f, 0.7f), (0.95f, 1.95f, 0.2f)])
            {
                using var _ = mesh.At(x, y, z, scale: 0.9f);
                Lights.SkyLantern(mesh);
            }
        }, (5001, Stance.Wave, -0.52f, -0.62f, 190)) { Ground = 0x93CDB4, Night = 0.8f },
        new(8, 0xE6DDF6, 1.35f, mesh =>
        {
            using (mesh.At(0.28f, 0, 0.55f, turn: 14, scale: 0.42f))
            {
                Fair.WheelStand(mesh);
                // From here on zero is the hub, for the rim and for the cups. The stand has to be
                // drawn before, as it counts from the ground.
                using var _ = mesh.At(0, Fair.Hub, 0);
                Fair.WheelRim(mesh);
                for (var cup = 0; cup < 8; cup++)
                {
                    // Steps of 45 degrees: cup 0 is on the right, cup 2 at the top. The cups are
                    // only moved and not turned, so they hang upright all around the wheel. The
                    // colours start over when there are fewer than eight.
                    var (sin, cos) = MathF.SinCos(cup * MathF.Tau / 8);
                    using var hanging = mesh.At(cos * Fair.Radius, sin * Fair.Radius, 0);
                    Fair.Cup(mesh, Fair.Paints[cup % Fair.Paints.Length]);
                }
            }
        }, (4, Stance.Wave, -0.62f, -0.55f, 190)) { Ground = 0xD6C8F4 },
        new(9, 0xC9CDEB, 1.1f, mesh => Put(mesh, 0.26f, 0.42f, 204, () =>
        {
            Observatory.House(mesh);
            using var _ = mesh.At(0, Observatory.Wall, 0);
            Observatory.OpenDome(mesh);
            mesh.Glow = 1.9f;
            mesh.Ball(new(0, 0.3f, 0), 0.22f, 0xFFDD96, 10);
            mesh.Glow = 0;
        }, 0.78f), (12, Stance.Stand, -0.55f, -0.55f, 185)) { Ground = 0x8FA8D6, Night = 0.85f },
        new(10, 0xDCEBF5, 1.15f, mesh =>
        {
            // The folds are given in large measure and shrunk by 0.34: the widest points end near
            // -0.73 and 0.87, and the highest peak of 4 becomes 1.36.
            Put(mesh, 0.05f, 0.85f, 0, () => Winter.Napkin(mesh, (-2.3f, 0, 0.1f), (-1.5f, 2.2f, 0.7f), (-0.9f, 1.0f, 0.05f), (0.1f, 4.0f, 0.9f), (0.9f, 1.2f, 0.05f), (1.6f, 2.8f, 0.8f), (2.4f, 0, 0.1f)), 0.34f);
            Put(mesh, -0.85f, 0.3f, 0, () => Plants.Pine(mesh, 0xDDEAF4), 0.7f);
            Put(mesh, 0.55f, -0.15f, 190, () => SnowThings.SnowBear(mesh));
        }, (10002, Stance.Wave, -0.35f, -0.25f, 170)) { Ground = 0xF4F1F6 },
        new(11, 0xCFE3C0, 1.35f, mesh =>
        {
            Put(mesh, 0.15f, 0.6f, 4, () =>
            {
                GreatTree.Build(mesh);
                foreach (var door in GreatTree.Doors)
                {
                    // Two places, one in the other: first to the door and round to its direction,
                    // then half a width to the side, where the hinge is. The order counts, because
                    // the step to the side has to follow the door's turn. Both close after each
                    // door, so the next one starts from the tree again.
                    using var turned = mesh.At(GreatTree.At(door, 0.07f), turn: door.Turn);
                    using var hinge = mesh.At(-door.Width / 2, 0.03f, 0);
                    GreatTree.DoorLeaf(mesh, door);
                }

                // The scale shrinks only the crown. Its height of 3.45 still counts in the tree's
                // measure, about 1.28 in the picture.
                using var _ = mesh.At(0, 3.45f, 0, scale: 0.72f);
                GreatTree.Crown(mesh);
            }, 0.37f);
            Put(mesh, -0.85f, -0.2f, 0, () => Woods.Mushroom(mesh, 0xB79BDB));
            Put(mesh, 0.85f, -0.45f, 0, () => Woods.Mushroom(mesh, 0xB79BDB));
        }, (6, Stance.Stand, -0.35f, -0.62f, 195)),
        new(12, 0xCDE9F0, 1.45f, mesh =>
        {
            Put(mesh, 0.35f, 0.55f, 190, () =>
            {
                Seaside.Tower(mesh);
                using var _ = mesh.At(0, Seaside.Lamp, 0);
                mesh.Glow = 1.95f;
                Seaside.GreatLamp(mesh);
                mesh.Glow = 0;
            }, 0.335f);
            Put(mesh, 0.75f, -0.55f, 190, () => Seaside.SandCastle(mesh), 0.62f);
            Put(mesh, -0.72f, 0.55f, 20, () => Seaside.Palm(mesh), 0.66f);
        }, (8, Stance.Wave, -0.55f, -0.35f, 190)) { Ground = 0xF7E3B4 },
    ];

    /// <summary>
    /// Draws with build at a place on the ground, turned and scaled. The place is closed when build
    /// returns or throws, so nothing drawn later is shifted. Build has to draw on the same mesh
    /// that is given here, since the place is opened on that one alone. With a scale of 0.7, a
    /// length of 1 inside build comes out as 0.7.
    /// </summary>
    internal static void Put(MeshBuilder mesh, float x, float z, float turn, Action build, float scale = 1)
    {
        using var _ = mesh.At(x, 0, z, turn, scale);
        build();
    }
}
