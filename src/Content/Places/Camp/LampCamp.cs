/*
 * Lays out the model of the camp: land, paths, props, named parts, lights and the rounds that are
 * closed to walkers. Build hands one PlaceBuilder through the private methods, and Model keeps the
 * result, so all who ask share one model. Fixed things go in with Put, and things that must be
 * found by name later go in with Part. CampRounds and CampPlace take their ground from this model,
 * and some points here are repeated in CampRounds, so moving a thing can mean moving a guest's
 * stop as well.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Home: the fire in the middle, the first lamp behind it, tents and trees at the back, water and flowers in front.</summary>
public static class LampCamp
{
    /// <summary>
    /// The parts below are put under these names, and a search by name, such as FindBelow, has to
    /// use the same ones.
    /// </summary>
    public const string RidgeTent = "Ridge tent", RoundTent = "Round tent", LightChain = "Light chain", Flames = "Flames", SwingSeat = "Swing seat", Bell = "Camp bell";

    /// <summary>They swing in the wind.</summary>
    public static readonly string[] Lanterns = ["First lantern", "Second lantern", "Third lantern"];

    /// <summary>
    /// Shared by the ridge tent and its roll, so that both look like the same cloth.
    /// </summary>
    private static readonly Hue Canvas = 0xF08E78;
    /// <summary>
    /// Built at the first use of Model and then kept. If Build throws, Lazy keeps the exception and
    /// throws it again at the next use.
    /// </summary>
    private static readonly Lazy<PlaceModel> Built = new(Build);

    public static PlaceModel Model => Built.Value;

    private static PlaceModel Build()
    {
        // The land has to come first, as Water asks it for points on its ground and its edge.
        var place = new PlaceBuilder(new Land(
            Outlines.Oval(20, 27.4f, seed: 3), 3, LandColors.Meadow, new Hill(-5.4f, 9.4f, 8.6f, 2.1f), new Hill(6.8f, 10.4f, 6.8f, 1.1f)));
        // The first path comes from the front edge and ends before the fire, the second goes on
        // behind it, and the third leaves the second near its start and ends at the telescope.
        place.Path(1.60f, new(1.2f, -12.9f), new(0.7f, -8.6f), new(0.2f, -4.2f), new(0.2f, 0.2f));
        place.Path(1.32f, new(0.6f, 3.8f), new(1.8f, 6.2f), new(3.5f, 8.8f), new(4.2f, 12.2f));
        place.Path(1.16f, new(1.4f, 5.6f), new(-1.8f, 7.2f), new(-4.4f, 9.0f));
        Fire(place);
        Water(place);
        Flowers(place);
        Rest(place);
        Tents(place);
        Greenery(place);
        return place.Build();
    }

    private static void Fire(PlaceBuilder place)
    {
        place.Put(0, 2, mesh => Camp.CampFire(mesh), 200, room: 1.4f);
        // Same point and turn as the fire itself, but a part of its own, so that the flames can
        // move while the rest stands still.
        place.Part(Flames, 0, 2, Camp.Flames, turn: 200, room: 0, shades: false);

        foreach (var (x, z, hue) in ((float, float, Hue)[])[(-2.3f, 2.3f, Canvas), (2.1f, 2.7f, 0x8FC7CB), (0.3f, 4.3f, 0xF5CB74)])
        {
            // The stool itself blocks nothing. The round of 0.45 closed after it keeps walkers
            // off.
            place.Put(x, z, mesh => Furniture.Stool(mesh, hue), blocks: false);
            place.Close(x, z, 0.45f);
        }

        place.Put(-2.9f, 5.9f, mesh => Lights.TallLamp(mesh, Canvas), scale: 0.97f, room: 0.8f);
        place.Light(-2.9f, 5.9f, lift: 4.91f);
        place.Put(-1.75f, 5.0f, mesh => Furniture.Stool(mesh, 0xFFF3DC), room: 0.6f);
        // Shares the point of the stool above and is lifted to sit on it, so both have to move
        // together.
        place.Keeper("Ebb", -1.75f, 5.0f, 232, Keepers.Snail, Keepers.SnailHead, new(0, 0.13f, 0.27f), lift: 0.56f);

        (float X, float Z, int Side)[] posts = [(-2.9f, -0.8f, -1), (3.2f, -0.8f, 1), (4.0f, 6.4f, -1)];
        // Each post takes the lantern name with its own index, so a fourth post needs a fourth
        // name, or Lanterns[i] throws.
        for (var i = 0; i < posts.Length; i++)
        {
            var ((x, z, side), hook) = (posts[i], Lights.Hook * PlaceBuilder.ModelScale);
            place.Put(x, z, Lights.BarePost, side > 0 ? 0 : 180, room: 0.5f);
            // The hook is measured in the mesh, so it is scaled first. A post with side -1 is
            // turned by 180 degrees, and its lantern hangs at x minus the hook's reach instead of
            // plus.
            place.Part(Lanterns[i], x + side * hook.X, z, Lights.HangingLantern, room: 0, lift: hook.Y, shades: false);
        }

        // Begins at the first post and runs along x towards the second, 6.1 away. If either post
        // moves, the length has to follow.
        place.Part(LightChain, -2.9f, -0.8f, mesh => Lights.LightChain(mesh, Vector3.Zero, new(3.05f, 0, 0), 0.32f, 0xFFDF9C, 0xFFB9A8, 0xFFF3DC, 0xA9DCEB), room: 0, lift: 2.8f, shades: false);
    }

    private static void Water(PlaceBuilder place)
    {
        place.Put(-4.9f, -6.2f, mesh => Garden.Pond(mesh, 1.62f, 1.28f), 14, room: 3.6f, blocks: false);
        // Two overlapping rounds, to the left and right of the pond's middle, follow its long
        // shape better than one would.
        place.Close(-5.9f, -5.9f, 2.5f);
        place.Close(-3.9f, -6.4f, 2.5f);
        place.Put(-4.2f, -3.1f, mesh => Garden.Jetty(mesh, 1.55f), 186, blocks: false);
        // Carries walkers over the closed water. The fishing stop in CampRounds, at (-4.4, -4.3),
        // is about 2.2 from the middle of the second round and so inside its 2.5.
        place.Floor(-4.36f, -4.6f, 1.1f, 3.2f, 0.36f, 186);

        // The water starts a little above the ground and ends a little below the rim, so that it
        // runs over the edge.
        Vector3 spring = place.Land.At(-5.2f, -8.1f) + new Vector3(0, 0.10f, 0), edge = place.Land.Edge(236, 1.0f) - new Vector3(0, 0.06f, 0);
        place.Waterfall(spring, edge, 1.24f);
    }

    private static void Flowers(PlaceBuilder place)
    {
        place.Put(5.1f, -5.4f, mesh => Garden.FlowerBed(mesh, 0xFFB3C0, 0xFFFFFF, 0xFFDD80), 172, room: 1.9f);
        place.Put(4.7f, -8.3f, mesh => Garden.FlowerBed(mesh, 0xC9B7F0, 0xFFDD80, 0xFFB3C0), 168, room: 1.9f);
        // The two fences leave 255 to 282 degrees open, where the first path reaches the edge, and
        // the shorter one begins past the waterfall at 236.
        place.Fence(282, 332, 13, 0xFFF6E6);
        place.Fence(241, 255, 4, 0xFFF6E6);
        place.Put(-1.3f, -11.0f, mesh => Camp.SignPost(mesh, 0x8FC7CB, 0xF3A08F, 0xFFD872), 186, room: 0.6f);
        place.Put(3.0f, -10.5f, Camp.BellPost, room: 0.5f);
        // Hangs at the hook of the post above, scaled like the post. It is a part because the bell
        // has to move when somebody rings it.
        place.Part(Bell, 3.0f + Camp.BellHook.X * PlaceBuilder.ModelScale, -10.5f, Camp.SmallBell, room: 0, lift: Camp.BellHook.Y * PlaceBuilder.ModelScale, shades: false);
        place.Put(2.6f, -2.6f, mesh => Furniture.MailBox(mesh, 0xE9786B), 196, room: 0.6f);
    }

    private static void Rest(PlaceBuilder place)
    {
        place.Put(6.5f, 1.0f, mesh => Play.Hammock(mesh, 0x7FB9C9), 206, room: 1.6f);
        place.Put(7.0f, 5.0f, mesh => Furniture.Bench(mesh, 0x9FCFB0), 200, room: 1.2f);
        place.Put(6.6f, 8.4f, mesh => Play.SwingFrame(mesh, 0x8FC7A5), 200, room: 1.5f);
        // Hangs from the height of the beam. CampRounds.Perch uses the same height, point and
        // turn.
        place.Part(SwingSeat, 6.6f, 8.4f, Play.SwingSeat, 200, room: 0, lift: Play.SwingBeam * PlaceBuilder.ModelScale, shades: false);
        place.Put(-4.6f, 9.0f, mesh => Play.Telescope(mesh, 0x7A93C4), 24, room: 0.9f);
    }

    /// <summary>They lie rolled up until the camp wakes, and nobody sees the rolls inside.</summary>
    private static void Tents(PlaceBuilder place)
    {
        foreach (var (x, z, turn, cloth) in ((float, float, float, Hue)[])[(-5.9f, 2.6f, 128, Canvas), (0.4f, 9.5f, 100, 0x7FB9C9)])
        {
            // Point and cloth match the tents put below, so each roll ends up inside its own tent.
            place.Put(x, z, mesh => Camp.RolledTent(mesh, cloth), turn, room: 0);
        }

        place.Part(RidgeTent, -5.9f, 2.6f, mesh => Camp.RidgeTent(mesh, Canvas), 128, room: 2.4f);
        // Canvas has no way through: wide rounds for the tents, small ones for the corners.
        foreach (var (x, z, radius) in ((float, float, float)[])[(-5.9f, 2.6f, 2.3f), (-3.3f, 2.9f, 0.75f), (-5.5f, 0, 0.75f), (-6.3f, 5.2f, 0.75f), (-8.5f, 2.3f, 0.75f), (0.4f, 9.5f, 2.25f)])
        {
            // The four corner rounds have their middles about 2.6 from the middle of the ridge
            // tent, just beyond its wide round of 2.3.
            place.Close(x, z, radius);
        }

        place.Part(RoundTent, 0.4f, 9.5f, mesh => Camp.RoundTent(mesh, 0x7FB9C9, 0xFFD25E), 184, 1.05f, room: 2.2f);
    }

    private static void Greenery(PlaceBuilder place)
    {
        Hue[] leaves = [0x9FD27F, 0xB4DC86, 0x8CCB8C];
        // The angles run from 16 to 196 degrees, round the back. The front stays open, for the
        // home camera looks in from there.
        place.Trees(leaves, [0x6DB592, 0x7DBF98, 0x62A98E], 0.4f,
            (Tree.Leafy, 62, 0.88f, 1.15f), (Tree.Pine, 78, 0.92f, 1.0f), (Tree.Pine, 86, 0.86f, 1.1f), (Tree.Pine, 97, 0.90f, 0.9f),
            (Tree.Pine, 118, 0.90f, 1.05f), (Tree.Pine, 130, 0.86f, 1.2f), (Tree.Pine, 142, 0.90f, 1.0f), (Tree.Pine, 152, 0.84f, 1.1f),
            (Tree.Leafy, 165, 0.88f, 0.95f), (Tree.Blossom, 16, 0.95f, 1.1f), (Tree.Leafy, 40, 0.97f, 1.0f),
            (Tree.Blossom, 196, 0.90f, 0.85f));
        place.Hedge(16, leaves, 0xF2788A);
        place.Meadow(170, 0xFFFFFF, 0xFFC2CC, 0xFFE08A);
    }
}
