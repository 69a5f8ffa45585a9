/*
 * Builds the pond's model from three oval basins and holds the numbers that place things on it.
 * The first read of Model runs Build, which hands one PlaceBuilder through Water, Lip, Pavement,
 * Shore, Rest and Greenery, adds the slide and the cable, and returns the finished model. Basins
 * and Rims share an index, 0 for the widest. OnWater turns a basin, an angle and a reach into a
 * point on its water; OnSteps goes to the builder as a function that tells the height of the path.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>A bowl of stone, filled to the brim: three basins, one inside the other, under a small cloud of their own.</summary>
public static class StillPond
{
    public const string Tray = "Floating tray", Towels = "Towel line", Buckets = "Bucket tower";

    /// <summary>Where on the widest basin the tray rests, in degrees and as a part of the way to the rim.</summary>
    public const float TrayFrom = 262, TrayReach = 0.83f;

    /// <summary>Rocks at the shore; their board reaches over the water.</summary>
    public static readonly Vector3 DivingStone = new(5.6f, 0, -3.0f);

    public const float DivingTurn = -100;

    /// <summary>From the shore over stones up to the rim of the middle basin, where feet stand.</summary>
    private static readonly Vector3[] Steps = [new(-7.1f, 0, -2.0f), new(-5.7f, 0.36f, -1.35f), new(-4.5f, 0.56f, -1.1f), new(-3.4f, 1.07f, -0.6f)];

    private static readonly Hue Rim = 0xFFF3DC, Teal = 0x8FC7CB, Coral = 0xF08E78;

    /// <summary>Middle, half width and half depth, and how high the rim stands: from the widest basin in front to the smallest behind. World units.</summary>
    private static readonly (float X, float Z, float Width, float Depth, float Height)[] Basins =
        [(-0.1f, 0.4f, 6.5f, 5.2f, 0.35f), (0.2f, 1.6f, 3.85f, 2.9f, 1.05f), (0.4f, 2.5f, 1.85f, 1.4f, 1.75f)];

    /// <summary>Down from the Tea garden to the shore.</summary>
    public static readonly Vector3[] Slide = Shapes.Curve(26, new(12.1f, 3.35f, -20.1f), new(12.7f, 3.0f, -17.6f), new(10.7f, 2.2f, -15), new(9.4f, 1.7f, -12.6f), new(6.6f, 0.95f, -10.2f), new(4.2f, 0.42f, -7.6f));

    /// <summary>Up again, hanging from a cable. Both ends are ground to stand on.</summary>
    public static readonly (Vector3 Here, Vector3 There) Lift = (new(2.4f, 0, -7.2f), new(10.8f, 3.1f, -21.2f));

    /// <summary>
    /// Width of each basin's rim in world units, outside the water's oval. Keep the order and
    /// length of Basins: Water and OnSteps read both with one index.
    /// </summary>
    private static readonly float[] Rims = [0.55f, 0.7f, 0.42f];

    /// <summary>
    /// Build runs on the first read, and every reader then shares one model. If it throws, Lazy
    /// keeps the exception and throws it again on later reads.
    /// </summary>
    private static readonly Lazy<PlaceModel> Built = new(Build);

    public static PlaceModel Model => Built.Value;

    /// <summary>A point on the water of a basin, 0 the widest.</summary>
    /// <param name="degrees">0 right, 90 back.</param>
    /// <param name="part">0 middle, 1 rim.</param>
    public static Vector3 OnWater(int basin, float degrees, float part)
    {
        // The angle is stretched with the oval, so between the axes it is not a true bearing. The
        // tray, at 262 degrees and 0.83 of basin 0, lands near (-0.85, 0.25, -3.87). A part above
        // 1 goes past the rim, which Pavement uses.
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var (x, z, width, depth, height) = Basins[basin];
        return new Vector3(x + cos * width * part, height - 0.1f, z + sin * depth * part);
    }

    private static PlaceModel Build()
    {
        var land = new Land(Outlines.Oval(19.6f, 18, seed: 9, wave: 0.3f), 9, new LandColors(0x9FCFA6, 0xB6DFB6, 0x86BD9C, 0xCDB9B4, 0xA5ABC2));
        var place = new PlaceBuilder(land, 9);
        Water(place);
        Lip(place);
        Pavement(place);
        Shore(place);
        Rest(place);
        Greenery(place);
        using (place.Wide())
        {
            Ways.WaterSlide(place.Mesh, Teal, Array.ConvertAll(Slide, PlaceBuilder.Model));
            Ways.Cable(place.Mesh, PlaceBuilder.Model(Lift.Here), PlaceBuilder.Model(Lift.There), Coral);
        }

        return place.Build();
    }

    private static void Water(PlaceBuilder place)
    {
        for (var i = 0; i < Basins.Length; i++)
        {
            var (x, z, width, depth, height) = Basins[i];
            using (place.Mesh.At(x, 0, z, scale: PlaceBuilder.ModelScale))
            {
                // World sizes are halved because the mesh is scaled by ModelScale here. The 2 is
                // written out, so a change of that constant must be carried over.
                Bathing.Basin(place.Mesh, width / 2, depth / 2, height / 2, Rims[i] / 2);
            }

            // The outer basins shine by what is in the inner one.
            using var lamp = place.Mesh.At(x, height, z - depth * 0.45f);
            place.Mesh.Lamp(0.34f, width * 1.1f);
        }

        place.Keep(Basins[0].X, Basins[0].Z, 6.9f);
        // This lies 0.01 below the water of the smallest basin, since OnWater puts the surface at
        // height - 0.1.
        place.Light(Basins[2].X, Basins[2].Z, Basins[2].Height - 0.11f, 9, Bathing.WaterLamp);
        foreach (var (basin, degrees, width) in ((int, float, float)[])[(2, 258, 0.55f), (1, 282, 0.6f), (1, 240, 0.35f)])
        {
            var edge = OnWater(basin, degrees, 1);
            var rim = Rims[basin] / PlaceBuilder.ModelScale;
            // OnWater gives the inner edge of the rim, 0.1 below its top. The offset moves the
            // spill forward over 0.8 of the rim's width and leaves it 0.03 above the top.
            using var _ = place.Mesh.At(edge + new Vector3(0, 0.13f, -Rims[basin] * 0.8f), 180, PlaceBuilder.ModelScale);
            Bathing.Spill(place.Mesh, width, basin == 2 ? 0.34f : 0.36f);
        }
    }

    /// <summary>The bowl ends in a rim of its own, and lets a little go below it.</summary>
    private static void Lip(PlaceBuilder place)
    {
        var outer = place.Land.Outline(60);
        // Five rows trace the rim from outside below, up over the top and down inside. The 5 must
        // match the rows in the loop, and the colors further down go by row number too.
        var points = new Vector3[5, outer.Length];
        for (var i = 0; i < outer.Length; i++)
        {
            (float Part, float Height)[] rows = [(1.012f, -0.34f), (1.024f, 0.10f), (1.004f, 0.24f), (0.962f, 0.24f), (0.945f, -0.04f)];
            for (var row = 0; row < rows.Length; row++)
            {
                points[row, i] = outer[i] * rows[row].Part + new Vector3(0, rows[row].Height, 0);
            }
        }

        place.Mesh.Grid(points, static (row, _) => row switch { 0 => Rim.Darker(0.14f), 1 => Rim.Lighter(0.2f), 3 => Rim.Darker(0.08f), _ => Rim }, closed: true, smooth: false);
        foreach (var (degrees, width) in ((float, float)[])[(249, 1.24f), (261, 0.68f)])
        {
            var edge = place.Land.Edge(degrees, 1.0f) - new Vector3(0, 0.5f, 0);
            place.Waterfall(edge * new Vector3(0.97f, 1, 0.97f), edge, width);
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
                // The middle round is shifted by half a stone, so its joints do not line up with
                // the first.
                var degrees = (i + round * 0.5f) * 360f / count + mesh.Random(-1.5f, 1.5f);
                Vector3 inner = OnWater(0, degrees, 1.11f), outer = place.Land.Edge(degrees, 0.93f);
                var wide = Vector2.Distance(new(inner.X, inner.Z), new(outer.X, outer.Z));
                // Narrow ground has fewer rounds.
                if (round > 0 && wide < round * 1.05f)
                {
                    continue;
                }

                // The stones spread between basin and land edge. Where the ground is 0.8 wide,
                // only round 0 is left and lies in the middle; at 1.5, round 0 lies inside, round
                // 1 halfway, and round 2 was skipped. Y is cleared because inner carries the
                // height of the water.
                var at = Vector3.Lerp(inner, outer, wide < 1.1f ? 0.5f : round / 2f) with { Y = 0 };
                using var _ = mesh.At(at, 90 - degrees, PlaceBuilder.ModelScale);
                Bathing.Flagstone(mesh, mesh.Random(0.50f, 0.62f), mesh.Random(0.44f, 0.56f));
            }
        }
    }

    private static void Shore(PlaceBuilder place)
    {
        place.Put(DivingStone.X, DivingStone.Z, Bathing.DivingStone, DivingTurn, 1.05f, room: 1.4f);
        place.Put(5.6f, 4.9f, Bathing.WoodenSpout, 236, 1.25f, room: 0.8f);
        var tray = OnWater(0, TrayFrom, TrayReach);
        place.Part(Tray, tray.X, tray.Z, Bathing.FloatingTray, room: 0, lift: tray.Y + 0.04f, shades: false);
        // The first and last points get no stone: one is on the shore at height 0, the other on
        // the middle basin's rim.
        for (var i = 1; i < Steps.Length - 1; i++)
        {
            using var _ = place.Mesh.At(Steps[i] - new Vector3(0, 0.09f, 0), scale: PlaceBuilder.ModelScale);
            Bathing.SteppingStone(place.Mesh, 0.33f);
        }

        place.Floor(OnSteps);
        // Three overlapping circles stand in for the oval with its rim. This one reaches 5.7 to
        // front and back, against 5.2 + 0.55 = 5.75; the two beside it reach 1.75 + 5.25 = 7 to
        // the sides, against 7.05.
        place.Close(Basins[0].X, Basins[0].Z, 5.7f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            place.Close(Basins[0].X + side * 1.75f, Basins[0].Z, 5.25f);
        }

        foreach (var (degrees, part, scale) in ((float, float, float)[])[(340, 0.86f, 1.3f), (349, 0.75f, 1f), (332, 0.93f, 0.9f), (70, 0.93f, 1.2f), (150, 0.90f, 1.2f)])
        {
            using var _ = place.Mesh.At(OnWater(0, degrees, part) + new Vector3(0, 0.03f, 0), degrees * 3, scale * PlaceBuilder.ModelScale);
            Garden.LilyPad(place.Mesh, scale > 1.1f);
        }

        // The one color of the place.
        foreach (var (basin, degrees, part, scale) in ((int, float, float, float)[])[(0, 226, 0.84f, 1.45f), (0, 216, 0.76f, 0.9f), (0, 300, 0.83f, 1.4f), (0, 10, 0.84f, 1.3f), (1, 318, 0.78f, 1.1f), (1, 196, 0.78f, 1.25f), (0, 164, 0.84f, 1.2f)])
        {
            using var _ = place.Mesh.At(OnWater(basin, degrees, part) + new Vector3(0, 0.03f, 0), degrees * 3, scale * PlaceBuilder.ModelScale);
            Bathing.WaterLily(place.Mesh);
        }

        foreach (var degrees in (ReadOnlySpan<float>)[128, 134, 140, 147, 20, 27])
        {
            using var _ = place.Mesh.At(OnWater(0, degrees, 0.95f), scale: PlaceBuilder.ModelScale * 1.1f);
            Garden.Reed(place.Mesh);
        }
    }

    /// <summary>The way to the middle basin, and the front of its rim.</summary>
    private static float? OnSteps(float x, float z)
    {
        var (_, _, width, depth, height) = Basins[1];
        var (right, back) = (x - Basins[1].X, z - Basins[1].Z);
        var (inner, outer) = (new Vector2(right / width, back / depth).Length(), new Vector2(right / (width + Rims[1]), back / (depth + Rims[1])).Length());
        // Past the water's oval but within the rim's, and only in front, where z is smaller. Steps
        // ends just inside this ring at 1.07, the same as 1.05 + 0.02, so the path meets the rim
        // without a jump.
        if (inner > 1 && outer < 1 && back < 0.4f)
        {
            return height + 0.02f;
        }

        for (var i = 0; i + 1 < Steps.Length; i++)
        {
            var (from, way) = (new Vector2(Steps[i].X, Steps[i].Z), new Vector2(Steps[i + 1].X - Steps[i].X, Steps[i + 1].Z - Steps[i].Z));
            // How far along this stretch the point lies, 0 to 1. Halfway between the two stones
            // the height is 0.46. Two equal points would give NaN, which fails the range test.
            var share = Vector2.Dot(new Vector2(x, z) - from, way) / way.LengthSquared();
            if (share is >= 0 and <= 1 && Vector2.Distance(new Vector2(x, z), from + way * share) < 0.55f)
            {
                return float.Lerp(Steps[i].Y, Steps[i + 1].Y, share);
            }
        }

        return null;
    }

    private static void Rest(PlaceBuilder place)
    {
        place.Put(-7.2f, 5.0f, Bathing.BathHut, 152, 0.95f, room: 1.5f);
        place.Part(Towels, -5.6f, -5.4f, static mesh => Bathing.TowelLine(mesh, Teal, Rim, Coral), 192, room: 1.4f);
        place.Part(Buckets, -2.5f, -6.9f, Bathing.BucketTower, 20, room: 0.8f);
        place.Put(-8.7f, -1.4f, mesh => Furniture.Bench(mesh, Teal), 84, 0.95f, room: 0.9f);
        place.Put(8.6f, 2.9f, mesh => Furniture.Bench(mesh, Teal), 250, 0.95f, room: 1.2f);
        // At this spot the rim of the widest basin runs from about z -4.68 to -5.24, so the duck
        // sits midway on it, 0.01 above its top.
        place.Keeper("Dip", 1.3f, -4.96f, 200, Keepers.Duck, Keepers.DuckHead, new(0, 0.34f, 0.10f), 1.45f, lift: 0.36f);
    }

    private static void Greenery(PlaceBuilder place)
    {
        place.Trees([Coral.Lighter(0.1f)], [], 0.8f, (Tree.Leafy, 112, 0.87f, 1.15f), (Tree.Leafy, 63, 0.88f, 0.85f));
        foreach (var (degrees, part, scale) in ((float, float, float)[])[(24, 0.88f, 0.9f), (85, 0.87f, 1), (129, 0.87f, 0.8f), (172, 0.88f, 0.9f), (205, 0.87f, 1), (318, 0.88f, 0.9f)])
        {
            var at = place.Land.Edge(degrees, part);
            // Only the bush at exactly 205 gets the second color. Move it in the table and this
            // test must follow.
            place.Put(at.X, at.Z, mesh => Plants.Bush(mesh, mesh.Pick<Hue>(0x9CCFB0, 0x8CC7A8, 0xAED9B4), degrees is 205 ? 0xFFC2D0 : null), degrees, scale, room: 0.6f);
        }

        place.Meadow(40, 0xFFFFFF, 0xFFC2D0);
    }
}
