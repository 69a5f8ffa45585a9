using Brambleworks.Interaction;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>What travelers do at the Lantern pier. They come over stepping clouds, buy a lantern, and let it go.</summary>
internal static class PierLife
{
    private const int Group = 7, Place = 7, Bread = 6, Wheel = 8, Tree = 11;

    public static SceneObject Build() => new SceneObject("Life").Add(
        Strolls.Over(LanternPier.Model, Group, Place, 1, 0, 0.2f, 9.8f, 1.75f, new(-7.3f, -5.7f), new(7.2f, 2.9f)),
        Spots.In(
            Group,
            Lantern(Spots.Around(LanternPier.Stall, 176, 3.0f, Likes.Night, Spots.Do(OrderLantern), Spots.Do(FlyingAway, 8))).Finds(Find.Wax, Find.Glass),
            Lantern(Spots.Stand(Ground(-7.2f, -8.9f), 200, Likes.Night, Spots.Do(Lighting, 4), Spots.Do(FlyingAway, 8))),
            // What hangs on the hook is a hat. It nearly always is.
            Spots.Stand(Ground(0.1f, -8.6f), 172, Likes.Water, Spots.Do(Fishing, 26), Spots.Do(Surprise)).Finds(Find.Shell, Find.Cork, Find.Reed),
            Spots.Stand(Ground(LanternPier.PierX, -8.9f), 180, Likes.Quiet, Spots.Do(Umbrella, 14), Spots.Do(Greeting)),
            Spots.Around(new Vector3(2.6f, 0, 3.3f), 192, 1.4f, Likes.Work, Spots.Do(Planting, 9), Spots.Do(Observing, 5)),
            Spots.Around(new Vector3(5.6f, 0, 4.2f), 200, 1.5f, Likes.Company, Spots.Do(Observing, 6), Spots.Do(Surprise)),
            Spots.Bench(Ground(-9.0f, 1.9f), 152).Finds(),
            Spots.Bench(Ground(8.4f, 2.0f), 206),
            Spots.LookOut(Ground(3.6f, -0.4f), 180),
            Spots.Sweep(Ground(-4.2f, 0), 100),
            Spots.Call(Ground(0, -2.5f), 27, Bread, Wheel, Tree)),
        SteppingClouds.Between(Group, Bread, 6, (Ground(-8.6f, -0.4f), Field(-0.6f)), (Ground(-8.6f, 0.9f), Field(0.7f))));

    /// <summary>Somebody naps in the boat, and the boat naps too.</summary>
    /// <param name="boat">Goes up and down by itself.</param>
    public static ActionSpot Nap(SceneObject boat)
    {
        var spot = Spots.Stand(Ground(-0.9f, -2.5f), 250, Likes.Quiet, Spots.Do(NidNod, 34), Spots.Do(Sleeping, 20));
        spot.navGroupId = Group;
        return Spots.UponMoving(spot, boat, new Vector3(0, 0.6f, -1.39f));
    }

    /// <summary>It is lit in the hand, and then it has somewhere to go.</summary>
    private static ActionSpot Lantern(ActionSpot spot)
    {
        const float letsGo = 3;
        spot.Object.Attach(new AttachPartBehavior { targetAction = FlyingAway, partPrefabs = [Assets.Load<AttachPart>("Prefabs/Tool/Sky lantern")!], delay = 0.3f });
        spot.Object.Attach(new DetachActionPartBehavior { targetAction = FlyingAway, type = AttachPivotType.RightHand, delay = letsGo });
        return spot;
    }

    private static Vector3 Field(float z) => BreadField.Model.At(8.1f, z) + PlaceMap.Center(Bread) - PlaceMap.Center(Place);

    private static Vector3 Ground(float x, float z) => LanternPier.Model.At(x, z);
}
