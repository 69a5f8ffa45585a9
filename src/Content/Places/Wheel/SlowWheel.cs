/*
 * Builds the fixed models of the wheel's place and of the small crumb with trampolines, and holds
 * the positions that other classes need to bring them to life. Build makes the land and hands one
 * PlaceBuilder through Sunshade, Wheel, Games, Stalls and Entrance, which add meshes and close
 * ground to walkers. What moves later goes in with Part under a name, by which GreatWheel and
 * WheelPlace find it again. Both models are built on first use and then shared.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>A round disc like a sunshade, and a wheel that is in no hurry.</summary>
public static class SlowWheel
{
    /// <summary>
    /// GreatWheel turns the rim, and WheelPlace tilts the plank, sways the balloons and unfolds the
    /// flags. All of them search by these strings, so builder and user have to share the constant.
    /// </summary>
    public const string Rim = "Wheel rim", Plank = "Seesaw plank", Balloons = "Balloons", Flags = "Flags";

    /// <summary>
    /// Eight cups hang 360 / 8 = 45 degrees apart. That 45 is written out in Wheel, in GreatWheel
    /// and in the first push of the film, so another count has to change it there too.
    /// </summary>
    public const int Cups = 8;

    /// <summary>The axle, in world units from the middle of the place.</summary>
    public static readonly Vector3 Axle = new(0, Fair.Hub * PlaceBuilder.ModelScale, 2.4f);

    public const float Radius = Fair.Radius * PlaceBuilder.ModelScale;

    /// <summary>
    /// WheelLife places its spots around these same points, so slide, seesaw and stage can move
    /// here and their visitors follow.
    /// </summary>
    public static readonly Vector3 Slide = new(-5.2f, 0, 0.3f), Seesaw = new(-3.5f, 0, -5.0f), Stage = new(5.9f, 0, 1.2f);

    public const float SlideTurn = 158, SlideScale = 1.15f, SeesawTurn = 12, StageTurn = 206;

    public const float StageHeight = 0.41f;

    /// <summary>Between the pier and here lies a crumb with two trampolines, one for each way.</summary>
    public static readonly Vector3 Crumb = new(7.5f, -3, -14.5f);

    /// <summary>How far each trampoline lies beside the middle of the crumb, and the height of its cloth.</summary>
    public const float Aside = 1.45f, Cloth = 0.6f;

    private static readonly Hue Lilac = 0xC9B7F0, Cream = 0xFFF3DC, Gold = 0xFFD98A;
    /// <summary>
    /// Lazy runs Build at the first read of Model and keeps the result, so using a constant or
    /// OnRim builds no mesh.
    /// </summary>
    private static readonly Lazy<PlaceModel> Built = new(Build);
    private static readonly Lazy<PlaceModel> BuiltCrumb = new(BuildCrumb);

    public static PlaceModel Model => Built.Value;

    public static PlaceModel CrumbModel => BuiltCrumb.Value;

    public static string CupOf(int number) => $"Cup {number}";

    /// <summary>Where a cup hangs.</summary>
    /// <param name="degrees">0 right, 90 above.</param>
    public static Vector3 OnRim(float degrees)
    {
        // SinCos wants radians. 90 degrees gives sin 1 and cos 0, one Radius straight above the
        // axle, and 270 gives the lowest point. Angles beyond 360 need no wrapping, which
        // GreatWheel relies on when it adds its turn to cup * 45.
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return Axle + new Vector3(cos * Radius, sin * Radius, 0);
    }

    private static PlaceModel Build()
    {
        var land = new Land(Outlines.Oval(18, 18, seed: 8, wave: 0.08f), 8, new LandColors(0xC9B7F0, 0xDCCFF7, 0xB5A2E4, 0xE0B48C, 0xA99BC4)) { HasVines = false };
        var place = new PlaceBuilder(land, 8);
        Sunshade(place);
        Wheel(place);
        Games(place);
        Stalls(place);
        Entrance(place);
        place.Trees([0xB9A8E8, 0xE7B7D2], [0x9D93C9], 0.6f, (Tree.Blossom, 80, 0.9f, 0.95f), (Tree.Leafy, 98, 0.9f, 0.85f), (Tree.Blossom, 118, 0.9f, 0.9f), (Tree.Leafy, 134, 0.9f, 1.0f));
        return place.Build();
    }

    /// <summary>Sixteen stripes with sharp edges, worn where everybody walks.</summary>
    private static void Sunshade(PlaceBuilder place)
    {
        // Two columns make one stripe, so 32 columns give the sixteen.
        const int columns = 32;
        (float Away, float Worn)[] rows = [(8.35f, 0), (5.7f, 0), (5.1f, 0.5f), (4.3f, 0.5f), (3.7f, 0), (0, 0)];
        var points = new Vector3[rows.Length, columns];
        for (var row = 0; row < rows.Length; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var (sin, cos) = MathF.SinCos((column + 0.5f) * MathF.Tau / columns);
                // The points follow the height of the land and lie 0.045 above it, so that the
                // ground does not show through the paint.
                points[row, column] = place.Land.At(cos * rows[row].Away, sin * rows[row].Away) + new Vector3(0, 0.045f, 0);
            }
        }

        // Over columns 0 to 7, column / 2 % 4 gives 0, 0, 1, 1, 2, 2, 3, 3: lilac, cream, gold,
        // cream. Four such rounds fill the 32 columns, so the pattern also fits where the ring
        // closes. Only the rows at 5.1 and 4.3 are mixed with the worn hue, by half.
        place.Mesh.Grid(points, (row, column) => ((column / 2 % 4) switch { 0 => Lilac, 2 => Gold, _ => Cream }).Mix(0xEBCFA6, rows[row].Worn), closed: true, smooth: false);
    }

    private static void Wheel(PlaceBuilder place)
    {
        // The stand itself does not block; the Close calls below shut off its feet and the strip
        // under the cups one by one, and leave the rest open.
        place.Put(Axle.X, Axle.Z, Fair.WheelStand, room: 2.6f, blocks: false);
        foreach (var x in (ReadOnlySpan<float>)[-3.3f, 3.3f])
        {
            place.Close(x, Axle.Z - 1.4f, 0.7f);
            place.Close(x, Axle.Z + 1.4f, 0.7f);
        }

        // Nobody walks below the cups.
        foreach (var x in (ReadOnlySpan<float>)[-2.4f, -0.8f, 0.8f, 2.4f])
        {
            place.Close(x, Axle.Z, 1.1f);
        }

        // Lifted to the axle, the rim has its origin in the hub, so GreatWheel only has to set its
        // angle to turn it.
        place.Part(Rim, Axle.X, Axle.Z, Fair.WheelRim, room: 0, lift: Axle.Y, shades: false);
        place.Light(Axle.X, Axle.Z - 1.2f, Axle.Y, 12, Fair.WheelSun);
        for (var cup = 0; cup < Cups; cup++)
        {
            var at = OnRim(cup * 45);
            // A for loop has a single cup variable that its lambdas share, so the paint is right
            // only when the lambda runs before the loop goes on. The remainder starts the paints
            // over when there are fewer of them than cups.
            place.Part(CupOf(cup), at.X, at.Z, mesh => Fair.Cup(mesh, Fair.Paints[cup % Fair.Paints.Length]), room: 0, lift: at.Y, shades: false);
        }

        // Boards to step from.
        place.Put(Axle.X, Axle.Z - 2.1f, static mesh =>
        {
            for (var board = 0; board < 7; board++)
            {
                // Centers run from -0.84 to 0.84 in steps of 0.28; boards 0.25 wide leave gaps of
                // 0.03. The center height 0.035 is half of 0.07, so they rest on the ground.
                mesh.Block(new(-0.84f + board * 0.28f, 0.035f, 0), 0.25f, 0.07f, 0.62f, Timber.WoodLight.Darker(board % 2 == 0 ? 0 : 0.07f), 0.03f);
            }
        }, room: 1.4f, blocks: false);
        place.Put(1.9f, -0.9f, static mesh => Fair.StripedPole(mesh, 0.5f, 0xA48BE0), room: 0.4f);
        place.Keeper("Orb", -2.3f, -1.0f, 196, Keepers.PillBug, Keepers.PillBugHead, new(0, 0.17f, 0.22f), 1.6f);
    }

    private static void Games(PlaceBuilder place)
    {
        place.Put(Slide.X, Slide.Z, static mesh => Play.Slide(mesh, 0x7FB9C9), SlideTurn, SlideScale, room: 2, blocks: false);
        foreach (var ahead in (ReadOnlySpan<float>)[-0.7f, 0.7f, 1.9f])
        {
            // The offset is turned like the slide itself, so the closed ground stays under it when
            // SlideTurn changes.
            var at = Slide + Vector3.Transform(new Vector3(0, 0, ahead), Turn.Euler(0, SlideTurn, 0));
            place.Close(at.X, at.Z, 0.95f);
        }

        place.Put(Seesaw.X, Seesaw.Z, Fair.SeesawFoot, SeesawTurn, 1.05f, room: 1.9f, blocks: false);
        // The plank is a part of its own, apart from the foot, because WheelPlace rocks it and the
        // riders are tied to it.
        place.Part(Plank, Seesaw.X, Seesaw.Z, Fair.SeesawPlank, SeesawTurn, 1.05f, room: 0, lift: 0.72f, shades: false);
        foreach (var x in (ReadOnlySpan<float>)[-1.6f, 0, 1.6f])
        {
            var at = Seesaw + Vector3.Transform(new Vector3(x, 0, 0), Turn.Euler(0, SeesawTurn, 0));
            place.Close(at.X, at.Z, 0.7f);
        }

        place.Put(Stage.X, Stage.Z, Fair.Stage, StageTurn, 0.95f, room: 2.2f, blocks: false);
        // Within 1.8 of the middle the floor is StageHeight; elsewhere null leaves the height to
        // the land. WheelLife sets the musicians at the same height.
        place.Floor((x, z) => Vector2.Distance(new(x, z), new(Stage.X, Stage.Z)) < 1.8f ? StageHeight : null);
        foreach (var aside in (ReadOnlySpan<float>)[-60, -20, 20, 60])
        {
            // Four points in steps of 40 degrees form an arc 2.1 from the middle, on the side
            // opposite to the listeners.
            var at = Stage + Vector3.Transform(new Vector3(0, 0, -2.1f), Turn.Euler(0, StageTurn + aside, 0));
            place.Close(at.X, at.Z, 0.8f);
        }
    }

    private static void Stalls(PlaceBuilder place)
    {
        // WheelLife repeats the places of the hut, shelf, cart and both benches as plain numbers.
        // Whoever moves one here has to move its spots there.
        place.Put(-5.9f, 4.7f, Fair.TicketHut, 152, 1.1f, room: 1.3f);
        place.Put(6.0f, 4.9f, Fair.PrizeShelf, 212, 1.15f, room: 1.2f);
        place.Put(3.4f, -5.0f, Fair.LemonadeCart, 190, 1.05f, room: 1.4f);
        place.Put(7.5f, -2.0f, Fair.BalloonStand, room: 0.7f);
        place.Part(Balloons, 7.5f, -2.0f, Fair.Balloons, 0, 1.25f, room: 0, lift: 1.92f, shades: false);
        place.Put(-7.3f, -2.5f, mesh => Furniture.Bench(mesh, 0xA48BE0), 126, 0.95f, room: 1);
        place.Put(0.9f, -4.4f, mesh => Furniture.Bench(mesh, 0xA48BE0), 4, 0.95f, room: 1);
    }

    private static void Entrance(PlaceBuilder place)
    {
        // Poles around the front, and flags from one to the next.
        float[] poles = [206, 234, 258.5f, 281.5f, 306, 334];
        foreach (var degrees in poles)
        {
            var at = At(degrees);
            place.Put(at.X, at.Z, mesh => Fair.StripedPole(mesh, Height(degrees), 0xF08E78), room: 0.4f);
        }

        place.Part(Flags, 0, 0, mesh =>
        {
            // Six poles carry five strings. The string with i == 2 hangs between the gate poles at
            // 258.5 and 281.5 and gets its own values, so a pole added before them shifts that
            // index.
            for (var i = 0; i + 1 < poles.Length; i++)
            {
                // Height is added after the conversion by Model, as it is in the units that
                // StripedPole gets too; so the strings end at the pole tops.
                var (from, to) = (PlaceBuilder.Model(At(poles[i])) + new Vector3(0, Height(poles[i]), 0), PlaceBuilder.Model(At(poles[i + 1])) + new Vector3(0, Height(poles[i + 1]), 0));
                Fair.Bunting(mesh, from, to, i == 2 ? 0.16f : 0.24f, i == 2 ? 7 : 8);
            }
        }, room: 0, shades: false);

        Vector3 At(float degrees) => place.Land.Edge(degrees, 0.93f);

        // The two in the middle are the gate.
        static float Height(float degrees) => degrees is > 250 and < 290 ? 1.75f : 1.2f;
    }

    private static PlaceModel BuildCrumb()
    {
        var place = new PlaceBuilder(new Land(Outlines.Oval(6.6f, 5.2f, 71), 71, LandColors.Meadow) { Depth = 4, HasVines = false }, 71);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // WheelLife aims its jumps at the same Aside to the left and right of Crumb, so mesh
            // and landing point move together.
            place.Put(side * Aside, 0, mesh => Play.Trampoline(mesh, side < 0 ? 0xFFD25E : 0xF08E78), scale: 1.02f, room: 1.3f);
        }

        place.Meadow(12, 0xFFFFFF, 0xFFC2CC);
        return place.Build();
    }
}
