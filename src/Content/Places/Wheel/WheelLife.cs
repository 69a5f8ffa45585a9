/*
 * Gathers all that travelers can do around the wheel, apart from the ride itself: strolls, spots
 * at the games and stalls, and two queues for the trampolines to and from the pier. Build takes
 * the moving plank from WheelPlace and returns one object, to which the turning wheel is added
 * afterwards. Positions are in this place's own coordinates: Ground takes them from the wheel's
 * model, and Quay brings points of the pier over.
 */
using Brambleworks.Interaction;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>What travelers do at the Slow wheel. Trampolines throw them over from the pier.</summary>
internal static class WheelLife
{
    /// <summary>
    /// WheelQueue files itself under the same group, and the crossings use it for their end on this
    /// side.
    /// </summary>
    public const int Group = 8;

    private const int Place = 8, Pier = 7, Stars = 9, Tree = 11, Shore = 12;

    /// <param name="plank">Of the seesaw.</param>
    public static SceneObject Build(SceneObject plank)
    {
        // The musicians stand on the raised floor; their listeners below get the same point with Y
        // back at 0.
        var stage = SlowWheel.Stage with { Y = SlowWheel.StageHeight };
        return new SceneObject("Life").Add(
            Strolls.Over(SlowWheel.Model, Group, Place, 1, 0, -1, 8, 1.7f, new Vector2(7.0f, 1.6f)),
            Spots.In(
                Group,
                Spots.Slide(SlowWheel.Slide, SlowWheel.SlideTurn, SlowWheel.SlideScale).Finds(Find.Cork, Find.Wool),
                Spots.Together(SlowWheel.Seesaw, Likes.Games, Seesaw(plank, -1), Seesaw(plank, 1)),
                Spots.Music(stage, SlowWheel.StageTurn),
                Spots.Around(stage with { Y = 0 }, SlowWheel.StageTurn - 20, 3.5f, Likes.Music, Spots.Do(Clapping), Spots.Do(Dancing, 7), Spots.Do(Clapping)),
                Spots.Around(Ground(3.4f, -5.0f), 190, 1.5f, Likes.Food, Spots.Do(OrderDrink), Spots.Do(Drinking, 9)).Finds(Find.Plum, Find.Berry, Find.Honey),
                Spots.Around(Ground(-5.9f, 4.7f), 152, 1.75f, Likes.Company, Spots.Do(Giving), Spots.Do(Welcoming)),
                Spots.Around(Ground(6.0f, 4.9f), 224, 1.45f, Likes.Games, Spots.Do(Observing, 6), Spots.Do(Surprise)),
                Spots.Stand(Ground(0, -7.0f), 180, Likes.Company, Spots.Do(Cheering), Spots.Do(Welcoming), Spots.Do(Cheering)).Finds(),
                Spots.Bench(Ground(-7.3f, -2.5f), 126),
                Spots.Bench(Ground(0.9f, -4.4f), 4),
                Spots.LookOut(Ground(-2.2f, -7.2f), 190),
                Spots.Call(Ground(0, -5.8f), 120, Pier, Stars, Shore, Tree)),
            Crossings.Queue(Bounce(-SlowWheel.Aside, Quay(-6.9f, 5.3f), Ground(3.3f, -7.0f), leaves: false), 150),
            Crossings.Queue(Bounce(SlowWheel.Aside, Quay(-5.2f, 5.3f), Ground(6.2f, -4.6f), leaves: true), Ground(4.7f, -4.0f), Ground(3.6f, -3.1f)));
    }

    private static SceneObject Bounce(float aside, Vector3 pier, Vector3 here, bool leaves)
    {
        var cloth = SlowWheel.Crumb + new Vector3(aside, SlowWheel.Cloth, 0);
        // Each end goes with the group it lies in, so both are swapped together: leaving runs from
        // here to the pier, arriving from the pier to here.
        return leaves ? Crossings.BounceAcross(here, cloth, pier, Group, Pier) : Crossings.BounceAcross(pier, cloth, here, Pier, Group);
    }

    /// <summary>Each looks at the other one.</summary>
    private static ActionSpot Seesaw(SceneObject plank, int side)
    {
        const float reach = 1.85f, away = 1.1f;
        // The spot lies at the plank's end but 1.1 beside it, turned with the seesaw. Only X and Z
        // are kept, since Ground supplies the height.
        var end = SlowWheel.Seesaw + Vector3.Transform(new Vector3(side * reach, 0, away), Turn.Euler(0, SlowWheel.SeesawTurn, 0));
        // Side 1 faces 12 - 90 = -78 degrees and side -1 faces 102, exactly opposite.
        var spot = Spots.Stand(Ground(end.X, end.Z), SlowWheel.SeesawTurn - side * 90, Likes.Games, Spots.Do(Whealing, 40), Spots.Do(Clapping));
        // Here the offset has no 1.1 and is measured on the plank, so that the seat goes up and
        // down with it.
        return Spots.UponMoving(spot, plank, new Vector3(side * reach, 0.18f, 0));
    }

    /// <summary>
    /// The difference of the two centers turns a point of the pier into this place's coordinates.
    /// </summary>
    private static Vector3 Quay(float x, float z) => LanternPier.Model.At(x, z) + PlaceMap.Center(Pier) - PlaceMap.Center(Place);

    private static Vector3 Ground(float x, float z) => SlowWheel.Model.At(x, z);
}
