/*
 * Lays out what travelers can do on the hill: points to stroll along, spots for single actions,
 * and two queues for the cable cars. Build gathers all of it under one object, which StarPlace
 * gives to its frame. Path and Seat both go through Ground, which asks the hill's model for the
 * height, so nothing here carries a ground height of its own. The flat coordinates, however,
 * repeat those of the furniture in StarHill and must move with it.
 */
using Brambleworks.Interaction;
using Tindra.Content.Models;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>What travelers do on the Star hill. A cable car brings them from the wheel.</summary>
internal static class StarLife
{
    private const int Group = 9, Place = 9, Wheel = 8, Snow = 10;

    public static SceneObject Build()
    {
        // The first cable leads to the wheel and the second back, so the second car gets its ends
        // the other way round, from There to Here.
        var (there, back) = (StarHill.Cables[0], StarHill.Cables[1]);
        var benches = StarHill.Benches;
        return new SceneObject("Life").Add(
            AlongThePath(),
            Spots.In(
                Group,
                Spots.Telescope(Ground(2.15f, -0.5f), 98).Finds(Find.Spark, Find.Glass, Find.Wax),
                Spots.Around(Ground(-2.1f, -0.95f), 152, 1.15f, Likes.Night, Spots.Do(Observing, 6), Spots.Do(Surprise)),
                Spots.QuietPlace(Ground(-0.3f, -1.2f), 185).Finds(Find.Frost, Find.Moss),
                Spots.Stand(Ground(2.45f, 1.15f), 280, Likes.Night, Spots.Do(Lighting, 6), Spots.Do(Observing, 5)),
                Blanket().Finds(Find.Spark, Find.Wool),
                Spots.Sit(Seat(benches[0].Place), benches[0].Turn, 0.85f, Ground(benches[0].Place.X, benches[0].Place.Y).Y, Likes.Company, Spots.Do(Drinking, 9), Spots.Do(NidNod, 7)),
                Spots.Sit(Seat(benches[1].Place), benches[1].Turn, 0.85f, StarHill.Top, Likes.Company, Spots.Do(Drinking, 8), Spots.Do(NidNod, 7)),
                Spots.LookOut(Path(0.27f), 180),
                Spots.Sweep(Path(1.16f), 120),
                Spots.Call(Path(0.1f), 35, Wheel, Snow)),
            Crossings.Queue(Vehicle.Across(Observatory.CableCar, 8, Group, Wheel, there.Here, there.There), Path(0.065f), Path(0.115f)),
            Crossings.Queue(Vehicle.Across(Observatory.CableCar, 8, Wheel, Group, back.There, back.Here), 150));
    }

    /// <summary>Who lies there sees a shooting star every time, and is surprised every time.</summary>
    private static ActionSpot Blanket()
    {
        // The same path point as the blanket's, so that whoever lies down meets the cloth.
        var rug = Path(0.17f, 0.12f);
        var spot = Spots.Stand(Path(0.21f), StarHill.RugTurn, Likes.Night, Spots.Do(Sleeping, 9), Spots.Do(Surprise), Spots.Do(Sleeping, 12));
        spot.state = LowerBodyState.Lying;
        // The traveler walks to the path beside the blanket, and Upon then gives the place for
        // lying. The offset is turned with the blanket and follows it when RugTurn changes.
        return Spots.Upon(spot, rug + Vector3.Transform(new Vector3(0, 0.1f, 0.8f), Turn.Euler(0, StarHill.RugTurn, 0)));
    }

    /// <summary>Along the path, one behind the other, and on the top.</summary>
    private static SceneObject AlongThePath()
    {
        var points = new List<WanderingPoint>();
        for (var turns = 0.05f; turns < 1.2f; turns += 0.07f)
        {
            // The count so far serves as the running number and goes on through the second loop:
            // 17 points on the path get 0 to 16, the six others 17 to 22.
            points.Add(new WanderingPoint(Place, 1, points.Count, Path(turns)));
        }

        foreach (var (x, z) in ((float, float)[])[(-1.1f, -2.6f), (2.1f, -1.9f), (-2.3f, 0.2f), (-2.0f, -2.0f), (5.75f, 0.1f), (5.9f, -1.6f)])
        {
            points.Add(new WanderingPoint(Place, 1, points.Count, Ground(x, z)));
        }

        return new SceneObject("Stroll 1", new WanderingArea { groupIndex = Group, placeId = Place, areaId = 1, range = 7.5f, wanderingPoints = Strolls.Mixed(points) });
    }

    /// <summary>
    /// The bench itself stands on the ground; the 0.58 lifts the sitter to its seat.
    /// </summary>
    private static Vector3 Seat(Vector2 place) => Ground(place.X, place.Y) + new Vector3(0, 0.58f, 0);

    /// <summary>
    /// The pattern always matches and only gives the point a name, so that OnPath is called once;
    /// default is never reached.
    /// </summary>
    private static Vector3 Path(float turns, float aside = 0) => StarHill.OnPath(turns, aside) is var at ? Ground(at.X, at.Y) : default;

    private static Vector3 Ground(float x, float z) => StarHill.Model.At(x, z);
}
