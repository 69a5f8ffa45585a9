/*
 * Turns each pairing of island part and look into a land model and offers it as a scene object
 * template. The four template methods differ only in the index they give Grounds, which has to
 * follow the order of Look.All. A template calls Build, Build shows the model it gets from Model,
 * and Make runs on the first request for a pairing. IslandPlaces takes the land for its previews
 * from the same cache.
 */
using System.Collections.Concurrent;
using Tindra.Content.Models;

namespace Tindra.Content.Island;

/// <summary>The twelve grounds: three parts, each in four looks.</summary>
internal static class IslandGround
{
    /// <summary>
    /// The Lazy keeps Make to one run per key even if two threads ask at once: GetOrAdd may create
    /// a spare Lazy, but only the stored one is asked for its value.
    /// </summary>
    private static readonly ConcurrentDictionary<(IslandPart, Look), Lazy<PlaceModel>> Models = new();

    [Templates("Prefabs/DecoTheme/Meadow/")]
    private static IEnumerable<(string, Func<SceneObject>)> Meadow() => Grounds(0);

    [Templates("Prefabs/DecoTheme/Blossom/")]
    private static IEnumerable<(string, Func<SceneObject>)> Blossom() => Grounds(1);

    [Templates("Prefabs/DecoTheme/Harvest/")]
    private static IEnumerable<(string, Func<SceneObject>)> Harvest() => Grounds(2);

    [Templates("Prefabs/DecoTheme/Snow/")]
    private static IEnumerable<(string, Func<SceneObject>)> Snow() => Grounds(3);

    private static IEnumerable<(string, Func<SceneObject>)> Grounds(int look) =>
        IslandMap.Parts.Select<IslandPart, (string, Func<SceneObject>)>(part => ($"Ground_{part.Level:00}", () => Build(part, Look.All[look])));

    public static PlaceModel Model(IslandPart part, Look look) => Models.GetOrAdd((part, look), static key => new(() => Make(key.Item1, key.Item2))).Value;

    private static SceneObject Build(IslandPart part, Look look)
    {
        var (size, land) = (part.Land.Max - part.Land.Min, Model(part, look).Show());
        land.SetLayer(Layers.Find("DecoGround"), withChildren: true);
        var ground = new SceneObject($"{part.Name}, {look.Name}", new DecoThemeObject()).Add(land);
        if (look.Air is { } air)
        {
            var flying = air(new Vector3(size.X / 2, 2, size.Y / 2));
            flying.LocalPosition = new Vector3(0, 2.5f, 0);
            ground.Add(flying);
        }

        return ground;
    }

    private static PlaceModel Make(IslandPart part, Look look)
    {
        // Depends on the part alone, so a part has the same seed in each look: 52 for the Orchard.
        var seed = 50 + part.Level;
        var size = part.Land.Max - part.Land.Min;
        var land = new Land(IslandMap.Outline(part), seed, look.Colors) { Depth = 8, HasVines = look.HasVines, Brim = 45 };
        var place = new PlaceBuilder(land, seed);
        var count = 0;
        foreach (var (at, degrees) in IslandMap.Edge(part, 1.25f))
        {
            // A lamp now and then, and gaps, or it would be a wall.
            if (count % 6 == 3)
            {
                place.Put(at.X, at.Z, look.Lamp, 270 - degrees, 1, 0.2f);
            }
            else if (count % 3 != 1)
            {
                // Counts run rim, gap, rim, lamp, gap, rim. Halving the counts that come here, 0,
                // 2, 5, 6, 8, 11, gives 0 to 5, so the rim plants take turns without a skip.
                place.Put(at.X, at.Z, look.Rim[count / 2 % look.Rim.Length], 270 - degrees, 0.62f + 0.08f * (count % 4), 0.2f);
            }

            count++;
        }

        Stream(place, part);
        // The cast drops the fraction: 13 by 16 at 0.35 gives 72 for the Doorstep. Snow gives 0,
        // which goes with its empty petals.
        place.Meadow((int)(size.X * size.Y * look.Meadow), look.Petals);
        return place.Build();
    }

    /// <summary>Rises among stones at the rim and goes straight over the edge.</summary>
    private static void Stream(PlaceBuilder place, IslandPart part)
    {
        if (part.Level == 2)
        {
            return;
        }

        var edge = place.Land.Edge(part.Level == 1 ? 202 : 286);
        var spring = edge * 0.95f;
        place.Waterfall(spring with { Y = 0.05f }, edge with { Y = 0 }, 0.9f, 7);
    }
}
