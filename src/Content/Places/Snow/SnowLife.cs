/*
 * Builds the node that holds what travelers can do in the snow, around the bear that SnowPlace
 * hands in. The digging spot is made first because two owners need the same object: RestlessBear
 * on the root reads whether it is in use and moves it with the bear, and Spots.In lists it among
 * the others. Strolls get the model itself, while single points reach it through Ground and Flat.
 */
using Tindra.Content.Models;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>What travelers do in the First snow. They come down from the stars on a sledge, and go up again in a basket.</summary>
internal static class SnowLife
{
    private const int Group = 10, Place = 10, Stars = 9, Wheel = 8, Bread = 6, Shore = 12;

    /// <param name="bear">Stands somewhere else each time.</param>
    public static SceneObject Build(SceneObject bear)
    {
        // Index 0 has to match the one RestlessBear starts from, whose first move goes on to 1.
        // Before lies 1.5 short of the bear, and turn 0 looks along Z, so whoever digs faces it.
        var digs = Spots.Stand(RestlessBear.Before(FirstSnow.BearPlaces[0]), 0, Likes.Work, Spots.Do(Shoveling, 9), Spots.Do(Observing, 4), Spots.Do(Clapping));
        return new SceneObject("Life", new RestlessBear(bear, digs)).Add(
            Strolls.Over(FirstSnow.Model, Group, Place, 1, 0, -2.6f, 9, 1.4f, new(8.1f, 0.1f), new(-7.3f, -1.6f)),
            Spots.In(
                Group,
                digs.Finds(Find.Frost, Find.Twig),
                Spots.Around(Flat(FirstSnow.Hut), FirstSnow.HutTurn, 2.75f, Likes.Food, Spots.Do(OrderDrink), Spots.Do(WarmingUp, 14), Spots.Do(Drinking, 8)),
                Spots.Around(Flat(FirstSnow.Chimes), FirstSnow.ChimesTurn, 1.15f, Likes.Music, Spots.Do(Playing, 12), Spots.Do(Cheering)).Finds(Find.Frost, Find.Glass),
                Spots.DeepSnow(Ground(4.9f, -3.3f), Flat(FirstSnow.DeepSnow) + new Vector3(-0.1f, 0.42f, 0)).Finds(Find.Wool, Find.Cocoa),
                Spots.Toboggan(Ground(6.6f, -1.2f), FirstSnow.Hill, Ground(2.9f, -3.4f), static mesh => SnowThings.Sledge(mesh, 0xE9786B)),
                Spots.Stand(Ground(-1.5f, -4.5f), 150, Likes.Games, Spots.Do(Dancing, 14), Spots.Do(Surprise), Spots.Do(Dancing, 8)),
                Spots.TeaTable(Flat(FirstSnow.Table), 3, 100),
                Spots.Bench(Ground(-6.9f, -5.4f), 70),
                Spots.Bench(Ground(1.6f, -2.9f), 222),
                Spots.LookOut(Ground(-1.2f, -7.0f), 180),
                Spots.Sweep(Ground(-0.3f, -2.1f), 60),
                Spots.Call(Ground(0.4f, -5.6f), 75, Bread, Stars, Wheel, Shore)));
    }

    /// <summary>
    /// Drops the Y of the given place and lets the model answer for that X and Z.
    /// </summary>
    private static Vector3 Flat(Vector3 place) => Ground(place.X, place.Z);

    private static Vector3 Ground(float x, float z) => FirstSnow.Model.At(x, z);
}
