/*
 * Builds the one "Life" object that fills the tea garden with strolls, spots with deeds to do, and
 * two rope crossings. Spot places are written as X and Z alone, and Ground asks TeaGarden.Model
 * for the full point. TeaPlace hands the result to its frame.
 */
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>What travelers do in the Tea garden. Two ropes lead to the station.</summary>
internal static class TeaLife
{
    private const int Group = 4, Place = 4, Station = 3, Pond = 5;

    public static SceneObject Build()
    {
        // One rope for each direction. The way back runs from There to Here, so its rope points,
        // which are asked for from Here to There, are reversed between swapped ends.
        var (there, back) = (TeaGarden.Ropes[0], TeaGarden.Ropes[1]);
        return new SceneObject("Life").Add(
            Strolls.Over(TeaGarden.Model, Group, Place, 1, 0, 0, 8, 1.5f, new(-4.4f, 5.2f), new(6.2f, 2.3f)),
            Spots.In(
                Group,
                Spots.TeaTable(Ground(-0.9f, -5.1f), 4, 45).Finds(Find.Mint, Find.Honey, Find.Plum),
                Spots.Around(Ground(3.7f, -4.5f), 196, 1.35f, Likes.Food, Spots.Do(OrderDrink), Spots.Do(Drinking, 9)).Finds(Find.Mint, Find.Cocoa),
                Spots.QuietPlace(Ground(-5.3f, -2.7f), 328),
                Spots.Sweep(Ground(1.4f, -3.1f), 250).Finds(Find.Petal, Find.Twig, Find.Moss),
                Spots.Bench(Ground(-6.5f, 0.9f), 130),
                Spots.Bench(Ground(4.6f, -1.5f), 142),
                Spots.LookOut(Ground(1.6f, -6.7f), 175),
                Spots.Call(Ground(0.8f, -6), 35, Pond, Station)),
            Crossings.Queue(Crossings.RideAcross(LineWalking, 8, Group, Station, [there.Here, .. TeaGarden.Rope(there.Here, there.There), there.There]), 8),
            Crossings.Queue(Crossings.RideAcross(LineWalking, 8, Station, Group, [back.There, .. TeaGarden.Rope(back.Here, back.There).Reverse(), back.Here]), 75));
    }

    private static Vector3 Ground(float x, float z) => TeaGarden.Model.At(x, z);
}
