/*
 * Composes one bathing place out of a bowl of land, three basins, paving, props and plants, and
 * keeps the finished model for all who ask. Build makes the land and one PlaceBuilder, then hands
 * the builder from step to step. Basins and Rims go by the same index, and OnWater turns a basin,
 * an angle and a share into the point where spills, paving, tray and reeds are set. The steps
 * share the builder's list of taken ground and its random numbers, so their order matters:
 * greenery comes last, because the meadow skips whatever was taken before it.
 */
namespace Tindra.Content.Models;

/// <summary>A bowl of stone, filled to the brim: three basins, one inside the other, under a small cloud of their own.</summary>
public static class StillPond
{
    public const string Tray = "Floating tray", Towels = "Towel line", Buckets = "Bucket tower";

    /// <summary>Where on the widest basin the tray rests, in degrees and as a part of the way to the rim.</summary>
    public const float TrayFrom = 287, TrayReach = 0.83f;

    private static readonly Hue Stone = 0xB4BCCB, Rim = 0xFFF3DC, Teal = 0x8FC7CB;

    /// <summary>Middle, half width and half depth, and how high the rim stands: from the widest basin in front to the smallest behind. World units.</summary>
    private static readonly (float X, float Z, float Width, float Depth, float Height)[] Basins =
        [(0.2f, 0.3f, 7.1f, 5.3f, 0.35f), (0.4f, 1.6f, 4.1f, 2.95f, 1.05f), (0.6f, 2.5f, 1.95f, 1.45f, 1.75f)];

    /// <summary>
    /// One for each of the Basins, in the same order and in world units; a basin without its entry
    /// here makes Water fail.
    /// </summary>
    private static readonly float[] Rims = [0.55f, 0.7f, 0.42f];

    /// <summary>
    /// Build runs at the first read of Model, and its result is kept. If it throws, each later read
    /// throws the same again.
    /// </summary>
    private static readonly Lazy<PlaceModel> Built = new(Build);

    public static PlaceModel Model => Built.Value;

    /// <summary>A point on the water of a basin, 0 the widest.</summary>
    /// <param name="degrees">0 right, 90 back.</param>
    /// <param name="part">0 middle, 1 rim.</param>
    public static Vector3 OnWater(int basin, float degrees, float part)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var (x, z, width, depth, height) = Basins[basin];
        // The water lies 0.1 below the rim: basin 0 at 90 degrees and part 1 gives (0.2, 0.25,
        // 5.6). Since width and depth stretch the angle, 45 degrees on this basin really points to
        // about 37. A part above 1 lies outside the water.
        return new Vector3(x + cos * width * part, height - 0.1f, z + sin * depth * part);
    }

    private static PlaceModel Build()
    {
        var land = new Land(Outlines.Oval(19.6f, 18, seed: 9, wave: 0.3f), 9, new LandColors(0xACCDB4, 0xBCD9BC, 0x93B9A6, 0xCDB9B4, 0xA5ABC2));
        var place = new PlaceBuilder(land, 9);
        Water(place);
        Lip(place);
        Pavement(place);
        Shore(place);
        Rest(place);
        Greenery(place);
        return place.Build();
    }

    private static void Water(PlaceBuilder place)
    {
        for (var i = 0; i < Basins.Length; i++)
        {
            var (x, z, width, depth, height) = Basins[i];
            using (place.Mesh.At(x, 0, z, scale: PlaceBuilder.ModelScale))
            {
                // The frame doubles everything, so world units are halved first: 7.1 goes in as
                // 3.55 and comes out as 7.1 again.
                Bathing.Basin(place.Mesh, width / 2, depth / 2, height / 2, Rims[i] / 2);
            }

            // The outer basins shine by what is in the inner one.
            using var lamp = place.Mesh.At(x, height, z - depth * 0.45f);
            // This frame has no scale, so the reach stays in world units: 7.81 for the widest
            // basin.
            place.Mesh.Lamp(0.34f, width * 1.1f);
        }

        // Without this round, meadow and puddles would take the water for free ground.
        place.Keep(Basins[0].X, Basins[0].Z, 6.9f);
        place.Light(Basins[2].X, Basins[2].Z, Basins[2].Height - 0.11f, 9, Bathing.WaterLamp);
        foreach (var (basin, degrees, width) in ((int, float, float)[])[(2, 258, 0.55f), (1, 282, 0.6f), (1, 240, 0.35f)])
        {
            var edge = OnWater(basin, degrees, 1);
            var rim = Rims[basin] / PlaceBuilder.ModelScale;
            // Lifted by 0.13 from the water, a spill starts 0.03 above the rim, and moves forward
            // by most of the rim's width.
            using var _ = place.Mesh.At(edge + new Vector3(0, 0.13f, -Rims[basin] * 0.8f), 180, PlaceBuilder.ModelScale);
            Bathing.Spill(place.Mesh, width, basin == 2 ? 0.34f : 0.36f);
        }
    }

    /// <summary>The bowl ends in a rim of its own, and lets a little go below it.</summary>
    private static void Lip(PlaceBuilder place)
    {
        var outer = place.Land.Outline(60);
        var points = new Vector3[5, outer.Length];
        for (var i = 0; i < outer.Length; i++)
        {
            (float Part, float Height)[] rows = [(1.012f, -0.34f), (1.024f, 0.10f), (1.004f, 0.24f), (0.962f, 0.24f), (0.945f, -0.04f)];
            for (var row = 0; row < rows.Length; row++)
            {
                // Rows run from below the land, over the top and down inside. A point 9.8 out
                // gives 9.92, 10.04, 9.84, 9.43 and 9.26. The colors below go by these row
                // numbers.
                points[row, i] = outer[i] * rows[row].Part + new Vector3(0, rows[row].Height, 0);
            }
        }

        place.Mesh.Grid(points, static (row, _) => row switch { 0 => Rim.Darker(0.14f), 1 => Rim.Lighter(0.2f), 3 => Rim.Darker(0.08f), _ => Rim }, closed: true, smooth: false);
        using var _ = place.Wide();
        foreach (var (degrees, width) in ((float, float)[])[(249, 0.62f), (261, 0.34f)])
        {
            // Half a unit down is lower than the lowest row of the lip, so the water comes out
            // beneath it.
            var edge = place.Land.Edge(degrees, 1.0f) - new Vector3(0, 0.5f, 0);
            Garden.Waterfall(place.Mesh, PlaceBuilder.Model(edge * new Vector3(0.97f, 1, 0.97f)), PlaceBuilder.Model(edge), width);
        }
    }

    /// <summary>Flat stones in moss, in rounds.</summary>
    private static void Pavement(PlaceBuilder place)
    {
        var mesh = place.Mesh;
        for (var round = 0; round < 3; round++)
        {
            var count = 34 + round * 5;
            for (var i = 0; i < count; i++)
            {
                var degrees = (i + round * 0.5f) * 360f / count + mesh.Random(-1.5f, 1.5f);
                Vector3 inner = OnWater(0, degrees, 1.11f), outer = place.Land.Edge(degrees, 0.93f);
                var wide = Vector2.Distance(new(inner.X, inner.Z), new(outer.X, outer.Z));
                // Narrow ground has fewer rounds.
                if (round > 0 && wide < round * 1.05f)
                {
                    // With 1.6 units of ground, rounds 0 and 1 are laid, and round 2, which needs
                    // 2.1, is left out.
                    continue;
                }

                var at = Vector3.Lerp(inner, outer, wide < 1.1f ? 0.5f : round / 2f) with { Y = 0 };
                // 90 less the angle turns the stone's +z straight outward.
                using var _ = mesh.At(at, 90 - degrees, PlaceBuilder.ModelScale);
                Bathing.Flagstone(mesh, mesh.Random(0.50f, 0.62f), mesh.Random(0.44f, 0.56f));
            }
        }
    }

    private static void Shore(PlaceBuilder place)
    {
        using (place.Put(7.1f, -3.4f, -58, 1.05f, room: 1.4f))
        {
            Bathing.DivingStone(place.Mesh);
        }

        using (place.Put(5.6f, 4.9f, 236, 1.25f, room: 0.8f))
        {
            Bathing.WoodenSpout(place.Mesh);
        }

        var tray = OnWater(0, TrayFrom, TrayReach);
        // Room 0 takes no ground and blocks nobody.
        place.Part(Tray, tray.X, tray.Z, Bathing.FloatingTray, room: 0, lift: tray.Y + 0.04f, shades: false);
        foreach (var (degrees, part, size) in ((float, float, float)[])[(196, 0.88f, 0.36f), (204, 0.70f, 0.34f)])
        {
            using var _ = place.Mesh.At(OnWater(0, degrees, part), scale: PlaceBuilder.ModelScale);
            Bathing.SteppingStone(place.Mesh, size);
        }

        foreach (var (degrees, part, scale) in ((float, float, float)[])[(226, 0.86f, 1.3f), (233, 0.76f, 1f), (316, 0.84f, 1.2f), (70, 0.93f, 1.2f), (150, 0.90f, 1.2f)])
        {
            // Three times the angle turns each pad differently without drawing a random number,
            // which would shift all later ones.
            using var _ = place.Mesh.At(OnWater(0, degrees, part) + new Vector3(0, 0.03f, 0), degrees * 3, scale * PlaceBuilder.ModelScale);
            Garden.LilyPad(place.Mesh, scale > 1.1f);
        }

        foreach (var degrees in (ReadOnlySpan<float>)[128, 134, 140, 147, 20, 27])
        {
            using var _ = place.Mesh.At(OnWater(0, degrees, 0.95f), scale: PlaceBuilder.ModelScale * 1.1f);
            Garden.Reed(place.Mesh);
        }
    }

    private static void Rest(PlaceBuilder place)
    {
        // The room also sets where nobody walks: 2 becomes a radius of 2 * 0.7 + 0.2 = 1.6.
        using (place.Put(-7.2f, 5.0f, 152, 0.95f, room: 2f))
        {
            Bathing.BathHut(place.Mesh);
        }

        place.Part(Towels, -5.2f, -5.9f, static mesh => Bathing.TowelLine(mesh, Teal, Rim, 0xF3A08F), 192, room: 1.4f);
        place.Part(Buckets, 2.4f, -6.7f, Bathing.BucketTower, 20, room: 0.8f);
        using (place.Put(-8.7f, -1.4f, 84, 0.95f, room: 1.2f))
        {
            Furniture.Bench(place.Mesh, Teal);
        }

        using (place.Put(8.6f, 2.9f, 250, 0.95f, room: 1.2f))
        {
            Furniture.Bench(place.Mesh, Teal);
        }

        // The duck stands at the front rim of the widest basin, so its lift follows that basin's
        // height of 0.35.
        place.Keeper("Dip", -1.0f, -5.3f, 205, Keepers.Duck, Keepers.DuckHead, new(0, 0.30f, 0.10f), 1.45f, lift: 0.36f);
    }

    private static void Greenery(PlaceBuilder place)
    {
        foreach (var (degrees, part, scale) in ((float, float, float)[])[(24, 0.88f, 0.9f), (62, 0.87f, 1), (95, 0.87f, 1.1f), (118, 0.87f, 0.8f), (172, 0.88f, 0.9f), (205, 0.87f, 1), (318, 0.88f, 0.9f)])
        {
            var at = place.Land.Edge(degrees, part);
            using var _ = place.Put(at.X, at.Z, degrees, scale, room: 0.6f);
            // Berries go by the exact angle: a bush moved from 95 or 205 loses them unless this
            // changes too.
            Plants.Bush(place.Mesh, place.Mesh.Pick<Hue>(0x9CCFB0, 0x8CC7A8, 0xAED9B4), degrees is 95 or 205 ? 0xFFC2D0 : null);
        }

        // This place is not small, so 80 spots are tried, and those on taken ground stay bare.
        place.Meadow(40, 0xFFFFFF, 0xFFC2D0);
    }
}
