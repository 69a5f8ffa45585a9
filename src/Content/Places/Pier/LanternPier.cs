/*
 * Builds the model of the harbor and holds the positions, sizes and names that its travelers,
 * clips and film share with it. The first read of Model runs Build, which makes the land from Edge
 * and Sand and hands one PlaceBuilder through the stages from Piers to Greenery. The stages return
 * nothing; what they place gathers in the builder until its own Build turns it into the
 * PlaceModel. What has to move later is placed with Part under a name, and the clips and the film
 * find it by that name.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>One rock, and three piers like a comb. Boats lie between them, on clouds.</summary>
public static class LanternPier
{
    public const string Deck = "Middle pier", GreatPost = "Great post", Strings = "Lantern strings";

    /// <summary>Lanterns along the middle pier, the first one at the shore. The great post is one more.</summary>
    public const int Posts = 6;

    /// <summary>Upper side of all boards.</summary>
    public const float Boards = 0.34f;

    /// <summary>Where boats lie, and how they are turned.</summary>
    public static readonly (Vector3 Place, float Turn)[] Boats = [(new(-3.5f, -0.75f, -4.7f), 171), (new(3.55f, -0.95f, -6.2f), 190)];

    public static readonly Vector3 Stall = new(-2.2f, 0, 4.3f);

    /// <summary>Its light hangs over the end of the middle pier.</summary>
    public static readonly Vector3 Lantern = new(0.05f, Boards + 4.05f, -9.2f);

    /// <summary>
    /// StallTurn is in degrees. Shore and End are Z values, so the piers run from 0.1 out to -9.6
    /// and are 9.7 long. PierX is used with both signs, once for each outer pier.
    /// </summary>
    public const float StallTurn = 176, PierX = 7, Shore = 0.1f, End = -9.6f;

    private const float Width = 2.6f, BoatScale = 1.12f;

    /// <summary>The head of the mast on the highest rock.</summary>
    private static readonly Vector3 Summit = new(1, 7.7f, 7);

    private static readonly Hue Teal = 0x5FA3B5;
    /// <summary>
    /// Lazy runs Build once, on first use, when the static fields that the stages read are already
    /// set. If Build throws, the same exception comes again on later reads, without a new try.
    /// </summary>
    private static readonly Lazy<PlaceModel> Built = new(Build);

    public static PlaceModel Model => Built.Value;

    /// <summary>
    /// Numbers start at 0, so the posts are Post 0 to Post 5. Builder and film both get the name
    /// here, which keeps the two equal.
    /// </summary>
    public static string PostOf(int number) => $"Post {number}";

    public static string BoatOf(int number) => $"Boat {number}";

    private static PlaceModel Build()
    {
        var land = new Land(Edge, 7, new LandColors(0x93CDB4, 0xB7E0C4, 0x76B5A4, 0xC7A58E, 0x6F9FB4)) { Paint = Sand, HasVines = false };
        // The order matters to the stages that share this builder: the greenery comes last, when
        // the others have placed their things and made their Keep and Close calls.
        var place = new PlaceBuilder(land, 7);
        Piers(place);
        Lamps(place);
        Harbor(place);
        Market(place);
        Rocks(place);
        Greenery(place);
        return place.Build();
    }

    /// <summary>Half an oval: the shore is nearly straight, so the piers begin side by side.</summary>
    private static float Edge(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        // The half with a positive sine is 9.5 deep, the other 1.7. At 0 and 180 degrees the sine
        // is 0 and depth drops out, so both halves meet at 11 without a step.
        var deep = sin > 0 ? 9.5f : 1.7f;
        // Radius of an ellipse with half axes 11 (121 is its square) and deep, times a wave of 2.5
        // percent that repeats every 72 degrees and so closes after five. At 90 degrees that gives
        // 9.5 * 1.025, about 9.74.
        return (1 + 0.025f * MathF.Sin(degrees * MathF.PI / 36)) / MathF.Sqrt(cos * cos / 121 + sin * sin / deep / deep);
    }

    /// <summary>Where many feet have gone from the boards to the stall.</summary>
    private static Hue? Sand(Vector3 point)
    {
        var worn = point.Z + 0.5f * MathF.Sin(point.X * 0.9f) + 0.35f * MathF.Sin(point.X * 2.3f + 1);
        // Below 1.6 it is plain sand, from there to 2.6 it blends into the second hue, and beyond
        // that null means no paint of its own. At X 0, Z 2, worn is about 2.29, so the blend is at
        // 0.69.
        return worn < 2.6f ? ((Hue)0xEBD9B4).Mix(0xC9D9AE, Math.Clamp(worn - 1.6f, 0, 1)) : null;
    }

    private static void Piers(PlaceBuilder place)
    {
        // The deck is modeled in model units, so the world length is divided by the scale. Put and
        // Floor take world units.
        var length = (Shore - End) / PlaceBuilder.ModelScale;
        foreach (var x in (ReadOnlySpan<float>)[-PierX, PierX])
        {
            place.Put(x, Shore, mesh => Harbour.Deck(mesh, length, Width / 2), 180, room: 0, lift: Boards, blocks: false);
            foreach (var z in (ReadOnlySpan<float>)[-1.7f, -5.5f, -9.3f])
            {
                foreach (var side in (ReadOnlySpan<float>)[-1.32f, 1.32f])
                {
                    place.Put(x + side, z, Harbour.Pile, room: 0, lift: Boards, blocks: false);
                }
            }

            // The boards are placed with blocks: false, and the ground at their height comes from
            // here. It is 1.9 wide, from 6.05 to 7.95 on the right pier, so it stays clear of the
            // piles 1.32 from the middle.
            place.Floor(x, (Shore + End) / 2, 1.9f, Shore - End, Boards);
        }

        // A named Part, unlike the outer piers, because the film stretches this deck out from the
        // shore.
        place.Part(Deck, 0, Shore, mesh => Harbour.Deck(mesh, length, Width / 2 + 0.1f), 180, room: 0, lift: Boards, blocks: false);
        place.Floor(0, (Shore + End) / 2, 2.0f, Shore - End, Boards);

        // Along the shore, from pier to pier.
        place.Put(-9.2f, -0.1f, static mesh => Harbour.Deck(mesh, 9.2f, 0.95f), 90, room: 0, lift: Boards - 0.03f, blocks: false);
        place.Floor(0, -0.2f, 18, 1.5f, Boards);
        // Seven spots from -9 to 9. They are 3 apart and reach 1.8 each, so neighbors overlap and
        // leave no gap along the shore boards.
        for (var x = -9f; x <= 9; x += 3)
        {
            place.Keep(x, -0.2f, 1.8f);
        }
    }

    private static void Lamps(PlaceBuilder place)
    {
        for (var post = 0; post < Posts; post++)
        {
            // Even posts stand on the left, odd ones on the right, each 1.42 further out: post 0
            // at Z -0.9, post 5 at -8.0, shortly before the great post at -9.2.
            var side = post % 2 == 0 ? -1 : 1;
            // The lambda reads the loop counter itself, not a copy, so the papers differ from post
            // to post because the mesh is made before the loop moves on. The remainder starts the
            // papers over when there are more posts than papers.
            place.Part(PostOf(post), side * 1.42f, -0.9f - post * 1.42f, mesh => Harbour.LanternPost(mesh, Harbour.Papers[(post + 1) % Harbour.Papers.Length]), side > 0 ? 0 : 180, room: 0, lift: Boards, shades: false);
        }

        place.Part(GreatPost, 1.15f, Lantern.Z, Harbour.GreatPost, room: 0, lift: Boards, shades: false);
        // Mind the order here: X, Z, then height. The lantern hangs at X 0.05 while its post
        // stands at 1.15, so they have to be moved together.
        place.Light(Lantern.X, Lantern.Z, Lantern.Y, 11, Harbour.GreatLantern);
        // Crate and keeper share one spot, and the keeper's extra lift of 0.72 puts it on top of
        // the crate. The film hides the same spot behind a cloud, so a move concerns all three.
        place.Put(-0.95f, -7.75f, mesh => Harbour.Crate(mesh, Harbour.Papers[0]), 190, 1.05f, room: 0, lift: Boards, blocks: false);
        place.Keeper("Waft", -0.95f, -7.75f, 196, Keepers.Moth, Keepers.MothHead, new(0, 0.33f, 0.03f), 1.45f, lift: Boards + 0.72f);

        // From the masts at the ends of the outer piers to those at the shore, and on to the one on the rock.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            foreach (var (z, height) in ((float, float)[])[(-9.3f, 2.3f), (0.9f, 2.5f)])
            {
                place.Put(side * (PierX + 1.3f), z, mesh => Masthead(mesh, height), room: 0.5f, lift: Boards, blocks: false);
            }
        }

        place.Put(Summit.X, Summit.Z, static mesh => Masthead(mesh, 0.65f), room: 0, lift: Summit.Y - 1.3f, blocks: false);
        place.Part(Strings, 0, 0, static mesh =>
        {
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                // These ends are written apart from the masts placed above. Whoever moves a mast
                // or changes its height must change them too, or the strings end in the air.
                Vector3 end = PlaceBuilder.Model(new(side * (PierX + 1.3f), Boards + 4.5f, -9.3f)), shore = PlaceBuilder.Model(new(side * (PierX + 1.3f), Boards + 4.9f, 0.9f));
                Lights.LightChain(mesh, end, shore, 0.36f, Harbour.Papers);
                Lights.LightChain(mesh, shore, PlaceBuilder.Model(Summit), 0.42f, Harbour.Papers);
            }
        }, room: 0, shades: false);
    }

    private static void Masthead(MeshBuilder mesh, float height)
    {
        // The shaft begins 1 below its own zero, so its foot sinks into what it stands on, and it
        // closes at radius 0 just above the given height.
        mesh.Turned(7, false, 0, new(0.07f, -1, Timber.WoodDark), new(0.045f, height, Timber.WoodDark.Lighter(0.1f)), new(0, height + 0.02f, Timber.WoodLight));
        mesh.Ball(new(0, height + 0.03f, 0), 0.06f, 0xEDBE68, 8);
    }

    private static void Harbor(PlaceBuilder place)
    {
        for (var boat = 0; boat < Boats.Length; boat++)
        {
            // The index decides more than the colors: PierPlace takes the floating time and the
            // side of the turn from it, and the nap is in boat 0. Swapping entries swaps all that.
            var (at, turn) = Boats[boat];
            var (paint, sail) = boat == 0 ? (Teal, Harbour.Papers[0]) : (Harbour.Papers[0], (Hue)0xFFF3DC);
            place.Part(BoatOf(boat), at.X, at.Z, mesh => Harbour.CloudBoat(mesh, paint, sail), turn, BoatScale, room: 0, lift: at.Y, shades: false);
        }

        // What they float on, up to the water line, and what the legs stand in.
        foreach (var (x, y, z, size) in ((float, float, float, float)[])[
            (3.4f, -1.35f, -2.0f, 1.3f), (3.7f, -1.5f, -4.6f, 1.3f), (3.3f, -1.6f, -7.4f, 1.4f), (3.6f, -2.2f, -9.9f, 1.6f), (7, -2.3f, -8.3f, 1.5f), (0, -2.2f, -8.3f, 1.5f),
            (10.3f, -2.4f, -4.2f, 1.8f), (9.9f, -3.2f, -10.2f, 2.2f), (6.4f, -3.6f, -11.4f, 2.3f), (0, -3.1f, -10.6f, 2.2f)])
        {
            place.Mist(new Vector3(x, y, z), size);
            // Clouds beside the middle get a twin on the left, slightly higher and nearer the
            // shore, so the two sides don't look mirrored: (3.4, -1.35, -2.0) gives (-3.4, -1.25,
            // -1.6). At X 0 a twin would fall onto the first.
            if (x > 0)
            {
                place.Mist(new Vector3(-x, y + 0.1f, z + 0.4f), size);
            }
        }

        place.Put(PierX, -9.5f, static mesh => Harbour.LandingSteps(mesh, 4), 180, room: 0, lift: Boards, blocks: false);
        // Coils and buoys lie just outside the floor strips, which end 0.95 from the middle of an
        // outer pier, so nobody has to walk around them.
        place.Put(-8.0f, -6.2f, Harbour.RopeCoil, 40, room: 0, lift: Boards, blocks: false);
        place.Put(6.0f, -2.9f, Harbour.RopeCoil, 150, room: 0, lift: Boards, blocks: false);
        foreach (var (x, z, paint) in ((float, float, Hue)[])[(-6.0f, -8.6f, 0xF08E78), (8.05f, -4.6f, 0xFFD25E), (8.0f, -5.4f, 0xF08E78)])
        {
            place.Put(x, z, mesh => Harbour.Buoy(mesh, paint), room: 0, lift: Boards, blocks: false);
        }
    }

    private static void Market(PlaceBuilder place)
    {
        place.Put(Stall.X, Stall.Z, Harbour.LanternStall, StallTurn, 1.38f, room: 2.8f, blocks: false);
        // The stall is wide, not round, and its own Put doesn't block. Four overlapping circles in
        // a row close it instead, from 2.95 left of its middle to 2.95 right. They follow X, which
        // fits while StallTurn stays near 180.
        foreach (var x in (ReadOnlySpan<float>)[-1.9f, -0.6f, 0.6f, 1.9f])
        {
            place.Close(Stall.X + x, Stall.Z, 1.05f);
        }

        // PierLife repeats the position and turn of this table, the hat rack and both benches as
        // plain numbers, so they have to be changed there as well.
        place.Put(2.6f, 3.3f, Harbour.PaperTable, 192, 1.15f, room: 1.2f);
        place.Put(5.6f, 4.2f, Harbour.HatRack, 200, 1.05f, room: 1.3f);
        place.Put(-7.8f, 3.3f, Harbour.NetFrame, 150, 1.05f, room: 1.4f);
        foreach (var (x, z, turn, lift, mark) in ((float, float, float, float, Hue)[])[(5.0f, 2.2f, 20, 0, 0x5FA3B5), (5.7f, 2.0f, 62, 0, 0xF08E78), (5.3f, 2.1f, 44, 0.74f, 0xFFD25E)])
        {
            place.Put(x, z, mesh => Harbour.Crate(mesh, mark), turn, 1.1f, room: 0.6f, lift: lift);
        }

        place.Put(-9.0f, 1.9f, mesh => Furniture.Bench(mesh, Teal), 152, 0.95f, room: 1.1f);
        place.Put(8.4f, 2.0f, mesh => Furniture.Bench(mesh, Teal), 206, 0.95f, room: 1.1f);
    }

    /// <summary>The rock that everything is tied to.</summary>
    private static void Rocks(PlaceBuilder place)
    {
        // The rocks go straight into the shared mesh instead of through Put, so Keep and Close are
        // called by hand below, a little wider than the rock.
        var mesh = place.Mesh;
        mesh.Jitter = 0.035f;
        foreach (var (x, z, wide, high, turn, hue) in ((float, float, float, float, float, Hue)[])[(1.0f, 7.0f, 2.8f, 6.6f, 12, 0x77ABBD), (-1.7f, 7.5f, 2.2f, 4.9f, 50, 0x86B6C2), (3.6f, 7.0f, 2.2f, 4.2f, 80, 0x6F9FB4), (5.6f, 6.6f, 1.3f, 2.0f, 20, 0x8FBCC6), (-4.5f, 7.2f, 1.4f, 2.3f, 33, 0x77ABBD)])
        {
            using var _ = mesh.At(x, 0, z, turn);
            // The middle lies at 0.36 of the height and the half height is 0.64, so before the
            // random dents the top is at high and the foot 0.28 of it under the ground. For the
            // first rock that is 6.6 and about -1.85, and the mast below Summit stands on it.
            mesh.Blob(new(0, high * 0.36f, 0), new(wide, high * 0.64f, wide * 0.85f), d => d.Y > 0.72f ? 0xA9D9BE : hue.Lighter(0.22f * d.Y), d => d * (1 + mesh.Random(-0.11f, 0.11f)), 9, smooth: false);
            place.Keep(x, z, wide + 0.4f);
            place.Close(x, z, wide + 0.3f);
        }

        // The mesh is shared with what comes after, which would get the same roughness without
        // this.
        mesh.Jitter = 0;
    }

    private static void Greenery(PlaceBuilder place)
    {
        place.Trees([0xA8D9B0], [0x6FB5A2, 0x7DBFA8], 0.6f, (Tree.Pine, 26, 0.86f, 0.95f), (Tree.Pine, 38, 0.88f, 1.15f), (Tree.Pine, 158, 0.88f, 1.05f));
        place.Hedge(10, [0x9CCFB0, 0x8CC7A8], 0xF08E78);
        place.Meadow(55, 0xFFFFFF, 0xF5B8C8);
    }
}
