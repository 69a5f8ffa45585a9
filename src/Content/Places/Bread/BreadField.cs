/*
 * Builds the land of the Bread field and everything that stands on it, once, when Model is first
 * read. Build makes the land from Slope and Ground, then lets one method after another put things
 * on it through the same PlaceBuilder, which also supplies ground heights. The public positions,
 * turns and names are shared with BreadLife and BreadPlace, which set travelers and film moves on
 * the same points. Code that runs inside Build must use place.Land and not Model, because Model is
 * not ready until Build returns.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Wheat on one side of a golden slope, warm bread on the other.</summary>
public static class BreadField
{
    /// <summary>The great oven stands here; it looks towards the table.</summary>
    public const float OvenX = 5.0f, OvenZ = 3.9f, OvenTurn = 200, OvenScale = 1.0f;

    /// <summary>
    /// Four parts of two rows make eight rows, from z = 0.9 to 6.92. The film also counts by this,
    /// but the closed circles in Wheat have limits of their own.
    /// </summary>
    public const int WheatParts = 4;

    /// <summary>Two cables to the pond, one for each way. Both ends are ground to stand on.</summary>
    public static readonly (Vector3 Here, Vector3 There)[] Cables = [(new(-8.4f, 0.05f, 0.3f), new(-23.7f, -3, 1.9f)), (new(-8.3f, -0.35f, -1.3f), new(-23.7f, -3, 0.4f))];

    /// <summary>The long table, how it is turned, and how far from its middle the benches stand.</summary>
    public static readonly Vector2 Table = new(4.6f, -3.9f), Straw = new(-5.3f, -4.3f);

    public const float TableTurn = 186, BenchAway = 1.15f;

    private const float FieldX = -3.6f, RowGap = 0.86f;

    private static readonly Hue Brick = 0xD9695F;

    /// <summary>
    /// Lazy runs Build once even when several threads ask. If Build throws, later reads throw the
    /// same exception again.
    /// </summary>
    private static readonly Lazy<PlaceModel> Built = new(Build);

    public static PlaceModel Model => Built.Value;

    /// <summary>
    /// The film finds a part by this name, so both sides must call this method.
    /// </summary>
    public static string WheatOf(int part) => $"Wheat {part}";

    /// <summary>A point of the oven, from the middle of the place.</summary>
    public static Vector3 OnOven(Vector3 point) => Model.Land.At(OvenX, OvenZ) + Vector3.Transform(point * OvenScale * PlaceBuilder.ModelScale, Turn.Euler(0, OvenTurn, 0));

    private static PlaceModel Build()
    {
        var land = new Land(Outlines.Oval(19.6f, 16.4f, seed: 6, wave: 0.6f), 6, new LandColors(0xECCB80, 0xF6DC9B, 0xD3BC6E, 0xDDB389, 0xBF9E9C)) { Relief = Slope, Paint = static point => Ground(point) };
        var place = new PlaceBuilder(land, 6);
        place.Path(1.4f, new(-8.9f, -0.2f), new(-5.2f, -1.3f), new(-0.6f, -1.6f), new(4.2f, -0.8f), new(8.9f, 0));
        place.Path(1.2f, new(2.0f, -1.2f), new(1.2f, -4f), new(-0.2f, -7.4f));
        Oven(place);
        Wheat(place);
        Kitchen(place);
        Rest(place);
        Greenery(place);
        foreach (var (here, there) in Cables)
        {
            using var _ = place.Wide();
            // The cable ends are given in the space of the place, so they are converted for the
            // mesh.
            Ways.Cable(place.Mesh, PlaceBuilder.Model(here), PlaceBuilder.Model(there), Brick);
        }

        return place.Build();
    }

    /// <summary>A wedge: low in front, high behind. Around the oven it is level.</summary>
    private static float Slope(float x, float z)
    {
        // The field climbs by 0.24 for each unit of z in front and by 0.29 behind.
        var even = z * 0.24f + (z > 0 ? z * 0.05f : 0);
        // 0 up to x = 0.2 and 1 from x = 2.2 on, so the wheat side keeps the even wedge and the
        // kitchen side gets the steps.
        var kitchen = Land.SmoothStep(0.2f, 2.2f, x);
        // In front the ground stops sinking at -0.75; behind, it is level at 0.95 from z = 1.9 to
        // 5.6 and then climbs to 1.85. At the oven (5, 3.9) this gives 0.95, where the wedge would
        // give 1.13. Both branches meet at 0 for z = 0, so there is no step.
        var steps = z < 0 ? MathF.Max(even, -0.75f) : 0.95f * Land.SmoothStep(0, 1.9f, z) + 0.9f * Land.SmoothStep(5.6f, 8, z);
        return float.Lerp(even, steps, kitchen);
    }

    private static Hue Ground(Vector3 point)
    {
        // Slow waves that move the border between green and gold and lighten some spots, so that
        // the colours do not change along a straight line.
        var patch = MathF.Sin(point.X * 0.5f) * MathF.Sin(point.Z * 0.55f + 1) + 0.4f * MathF.Sin(point.X * 1.2f - point.Z);
        // Green at the foot, gold where it is warm.
        Hue low = 0xC9DB8C, high = 0xF0CF86;
        // Soil between the rows.
        if (point is { X: < 1.3f, Z: > 0.8f } && new Vector2(point.X, point.Z * 1.2f).Length() < 9.2f)
        {
            return 0xD2A673;
        }

        // With patch at 0 the ground is green up to z = -5.2, half mixed at -2.7 and gold from
        // -0.2 on.
        return low.Mix(high, Math.Clamp((point.Z + 5.2f) / 5 + patch * 0.22f, 0, 1)).Lighter(patch > 0 ? patch * 0.12f : 0);
    }

    private static void Oven(PlaceBuilder place)
    {
        place.Put(OvenX, OvenZ, GreatOven.Build, OvenTurn, OvenScale, room: 3, blocks: false);
        place.Close(OvenX, OvenZ, 2.5f * OvenScale);
        // The same scaling and turning as in OnOven, but without the ground point. OnOven would
        // read Model while Build is still running, and Lazy throws on that.
        var mouth = Vector3.Transform((GreatOven.Mouth + new Vector3(0, 0, -0.05f)) * OvenScale * PlaceBuilder.ModelScale, Turn.Euler(0, OvenTurn, 0));
        place.Light(OvenX + mouth.X, OvenZ + mouth.Z, mouth.Y, 9, GreatOven.Embers, OvenTurn);
    }

    /// <summary>Each part holds two rows, so that the field can get up from the front to the back.</summary>
    private static void Wheat(PlaceBuilder place)
    {
        for (var part = 0; part < WheatParts; part++)
        {
            // Part 0 has its rows at 0.9 and 1.76, part 3 at 6.06 and 6.92. front and middle are
            // declared inside the loop, so each callback keeps its own pair.
            var front = 0.9f + part * 2 * RowGap;
            // The middle between the two rows becomes the origin of the part, so the film shakes
            // it about its own middle and not about that of the place.
            var middle = place.Land.At(FieldX, front + RowGap / 2);
            place.Part(WheatOf(part), middle.X, middle.Z, mesh =>
            {
                for (var row = 0; row < 2; row++)
                {
                    Bakery.WheatRow(mesh, Row(place.Land, front + row * RowGap, middle));
                }
            }, room: 0);
        }

        place.Keep(FieldX, 4, 5);
        // Six by four circles, 1.5 apart. The farthest point between four of them is 1.06 from
        // each centre, less than the radius of 1.15, so no gap is left in the field.
        for (var x = -7.5f; x < 0.8f; x += 1.5f)
        {
            for (var z = 1.4f; z < 7; z += 1.5f)
            {
                place.Close(x, z, 1.15f);
            }
        }
    }

    private static Vector3[] Row(Land land, float z, Vector3 middle)
    {
        var line = new List<Vector3>();
        for (var x = -8.1f; x < 1.4f; x += 0.30f)
        {
            // The row sways by up to 0.25 in z and takes its height from the land.
            var at = land.At(x, z + 0.25f * MathF.Sin(x * 0.5f));
            // Points too near the rim are dropped, so rows get shorter where the land narrows.
            if (land.Part(at.X, at.Z) < 0.92f)
            {
                line.Add(PlaceBuilder.Model(at - middle));
            }
        }

        return [.. line];
    }

    private static void Kitchen(PlaceBuilder place)
    {
        place.Put(Table.X, Table.Y, Bakery.LongTable, TableTurn, room: 2.4f, blocks: false);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Turned with the table, so the benches stay parallel to it. BreadLife.Table works out
            // its seats from the same constants.
            var away = Vector3.Transform(new Vector3(0, 0, side * BenchAway), Turn.Euler(0, TableTurn, 0));
            place.Put(Table.X + away.X, Table.Y + away.Z, mesh => Bakery.Form(mesh, 1.7f), TableTurn, room: 0, blocks: false);
        }

        // Two circles, one unit to each side of the table's middle. They are written out, so they
        // must be moved by hand when Table changes.
        place.Close(3.6f, -3.9f, 0.9f);
        place.Close(5.6f, -3.9f, 0.9f);
        place.Put(8.3f, 2.7f, Bakery.BunRack, 232, room: 1);
        place.Put(7.3f, 0.9f, Bakery.KneadingTrough, 214, room: 1);
        foreach (var (x, z, scale) in ((float, float, float)[])[(2.2f, 3.3f, 1.3f), (2.0f, 2.2f, 1.15f), (2.8f, 2.5f, 1.2f)])
        {
            // The turn comes from x, so each sack stands differently: 2.0 gives 180 and 2.2 gives
            // 198.
            place.Put(x, z, Bakery.FlourSack, x * 90, scale, room: 0.4f);
        }

        place.Put(7.1f, 2.9f, Bakery.Paddle, 222, room: 0.3f);
    }

    private static void Rest(PlaceBuilder place)
    {
        place.Put(Straw.X, Straw.Y, Bakery.StrawHeap, 14, 1.1f, room: 1.8f, blocks: false);
        place.Close(Straw.X, Straw.Y, 1.3f);
        place.Close(-3.5f, -4.5f, 1.1f);
        place.Put(-2.4f, -3.8f, Bakery.HandCart, 222, room: 1.2f);
        place.Put(1.7f, -0.1f, Bakery.CrumbTray, 190, room: 0.7f);
        place.Keeper("Bit", 1.95f, -0.1f, 200, Keepers.Sparrow, Keepers.SparrowHead, new(0, 0.31f, 0.03f), 1.35f, lift: 0.74f);
        // BreadLife repeats the position and turn of both benches as plain numbers; change them
        // together.
        place.Put(7.9f, -2.2f, mesh => Furniture.Bench(mesh, Brick.Lighter(0.15f)), 236, 0.95f, room: 1);
        place.Put(-7.1f, -2.4f, mesh => Furniture.Bench(mesh, Brick.Lighter(0.15f)), 160, 0.95f, room: 1);
        foreach (var (x, z, turn) in ((float, float, float)[])[(-4.5f, -2.3f, 180), (1.9f, -5.3f, 180)])
        {
            place.Put(x, z, Lights.LampPost, turn, 0.92f, room: 0.5f);
        }

        foreach (var (x, z) in ((float, float)[])[(-2.9f, -6.3f), (-2.0f, -6.7f), (-7.5f, -4.1f)])
        {
            place.Put(x, z, Bakery.Sheaf, x * 30, 1.3f, room: 0.5f);
        }
    }

    private static void Greenery(PlaceBuilder place)
    {
        foreach (var (degrees, part, scale, leaves) in ((float, float, float, Hue)[])[(28, 0.9f, 0.95f, 0xE9C46A), (64, 0.88f, 1.05f, 0xF0B36A), (80, 0.9f, 0.85f, 0xE9C46A)])
        {
            var at = place.Land.Edge(degrees, part);
            place.Put(at.X, at.Z, mesh => Plants.RoundTree(mesh, leaves), degrees, scale, room: 0.5f);
        }

        place.Meadow(90, 0xFFFFFF, 0xF08E78, 0x7FB9C9);
    }
}
