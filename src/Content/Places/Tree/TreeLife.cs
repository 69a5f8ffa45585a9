/*
 * Gathers what goes on around the Hollow tree under one "Life" object: strolls, the knock spots
 * from DoorSpots, the other spots and two rope rides. Build is given the NineDoors that TreePlace
 * made from the land; it becomes a component of this object, and DoorSpots opens doors through the
 * same instance. Spots that use furniture take their places from HollowTree or repeat its numbers.
 */
using Brambleworks.Interaction;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>What travelers do at the Hollow tree. Two ropes lead to the Slow wheel.</summary>
internal static class TreeLife
{
    private const int Group = 11, Place = 11, Wheel = 8, Pier = 7, Bread = 6;

    public static SceneObject Build(NineDoors doors)
    {
        var (there, back) = (HollowTree.Ropes[0], HollowTree.Ropes[1]);
        // Stage has Y 0 in HollowTree, so the dancers are raised here to the floor that the model
        // has there.
        var stage = HollowTree.Stage with { Y = HollowTree.StageHeight };
        return new SceneObject("Life", doors).Add(
            Strolls.Over(HollowTree.Model, Group, Place, 1, 0, -4.4f, 5.4f, 1.35f),
            Strolls.Over(HollowTree.Model, Group, Place, 2, -5.4f, 0.8f, 2.8f, 1.4f),
            Strolls.Over(HollowTree.Model, Group, Place, 3, 5.2f, 1.6f, 2.8f, 1.4f),
            Spots.In(Group, new DoorSpots(doors).All()),
            Spots.In(
                Group,
                Stumps().Finds(Find.Twig, Find.Plum),
                Spots.Dance(stage, 172).Finds(),
                Spots.Around(HollowTree.Drum, HollowTree.DrumTurn + 180, 1.0f, Likes.Music, Spots.Do(Playing, 13), Spots.Do(Clapping)),
                Bed().Finds(Find.Moss, Find.Honey),
                Spots.Around(HollowTree.Boxes, 172, 1.2f, Likes.Company, Spots.Do(Gifting), Spots.Do(Surprise)),
                Spots.Bench(Ground(-6.4f, 0.9f), 118),
                Spots.Bench(Ground(1.6f, -6.6f), 352),
                Spots.LookOut(Ground(3.3f, -6.6f), 176),
                Spots.Sweep(Ground(2.6f, -3.0f), 320),
                Spots.Call(Ground(0.4f, -4.6f), 42, Wheel, Pier, Bread)),
            Crossings.Queue(Crossings.RideAcross(LineWalking, 8.5f, Group, Wheel, [there.Here, .. TeaGarden.Rope(there.Here, there.There), there.There]), Ground(-4.4f, -5.5f), Ground(-6.0f, -4.0f)),
            Crossings.Queue(Crossings.RideAcross(LineWalking, 8.5f, Wheel, Group, [back.There, .. TeaGarden.Rope(back.Here, back.There).Reverse(), back.Here]), 215));
    }

    /// <summary>A ring in which everybody has the best seat.</summary>
    private static DynamicSpotController Stumps()
    {
        // Four seats for the four stumps HollowTree puts down; StumpAt gives the places of both,
        // so the two counts must agree.
        var seats = new ActionSpot[4];
        for (var stump = 0; stump < seats.Length; stump++)
        {
            var at = HollowTree.StumpAt(stump);
            seats[stump] = Spots.Sit(at + new Vector3(0, 0.55f, 0), Spots.Facing(at, HollowTree.Stumps), 0.75f, 0, Likes.Company, Spots.Do(Stump, 24), Spots.Do(Drinking, 12), Spots.Do(Stump, 18));
        }

        return Spots.Together(HollowTree.Stumps, Likes.Company, seats);
    }

    private static ActionSpot Bed()
    {
        var spot = Spots.Stand(Ground(4.7f, -1.0f), HollowTree.BedTurn + 180, Likes.Quiet, Spots.Do(Sleeping, 32));
        spot.state = LowerBodyState.Lying;
        // The offset turns with BedTurn, so the sleeper keeps to the same end of the bed when it
        // is turned. The standing place at 4.7, -1.0 is a plain number and does not follow.
        return Spots.Upon(spot, HollowTree.Bed + Vector3.Transform(new Vector3(0, 0.5f, 0.75f), Turn.Euler(0, HollowTree.BedTurn, 0)));
    }

    private static Vector3 Ground(float x, float z) => HollowTree.Model.At(x, z);
}
