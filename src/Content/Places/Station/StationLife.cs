using Tindra.Content.Models;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>What travelers do at the Little station. Rail scooters take them to the camp.</summary>
internal static class StationLife
{
    public const int Group = 3;

    private const int Place = 3, Camp = 1, Tea = 4;

    public static SceneObject Build()
    {
        var board = LittleStation.Platform.Y;
        // Beside the way of who gets off.
        var welcome = Ground(6.8f, -6.1f);
        return new SceneObject("Life").Add(
            Strolls.Over(LittleStation.Model, Group, Place, 1, 0, 0, 12, 3, new(-6.2f, -4.9f), new(3.2f, -4.9f)),
            Spots.In(
                Group,
                Spots.Stand(welcome, 150, Likes.Company, Spots.Do(Welcoming), Spots.Do(Greeting), Spots.Do(Clapping)).Finds(),
                Spots.Bench(new Vector3(8.1f, board, -4.7f), 180).Finds(Find.Cork, Find.Bun, Find.Cocoa),
                Spots.Bench(Ground(5.6f, 2.4f), 190),
                Spots.Around(new Vector3(0.9f, board, -4.75f), 200, 1.2f, Likes.Work, Spots.Do(Gifting), Spots.Do(Surprise)).Finds(Find.Wool, Find.Plum, Find.Glass),
                Spots.Stand(Ground(-6.1f, -1.95f), 0, Likes.Company, Spots.Do(Giving), Spots.Do(Greeting)),
                Spots.Around(Ground(1.7f, 0.9f), 186, 1.3f, Likes.Games, Spots.Do(Observing, 6), Spots.Do(Surprise)),
                Spots.FlowerBed(Ground(3.6f, -1.5f), 8),
                Spots.LookOut(Ground(-9.0f, -1.3f), 215),
                Spots.Sweep(Ground(-0.4f, -1.2f), 30),
                Spots.QuietPlace(Ground(7.3f, 1.7f), 200),
                Spots.Call(Ground(-2, -3.2f), 28, Tea, Camp, 2)),
            Crossings.Queue(Vehicle.Across(Railway.RailScooter, 7.5f, Group, Camp, onRails: true, [Ground(-3.2f, -6.3f), .. Rail(0, RailLine.AsideLength - 0.6f, 0.5f), CampGate]), 330),
            Crossings.Queue(Vehicle.Across(Railway.RailScooter, 7.5f, Camp, Group, onRails: true, [CampGate + new Vector3(1.5f, 0.1f, 0), .. Rail(1, 0.5f, RailLine.AsideLength - 0.6f), Ground(-1.7f, -6.3f)]), InCamp(4.5f, 8.4f), InCamp(3.7f, 8.0f)));
    }

    /// <summary>Points for a rider on one of the rails beside the line.</summary>
    /// <param name="rail">0 the one next to the train, 1 the outer one.</param>
    /// <param name="from">World units from the end of the line at the camp.</param>
    /// <param name="to">The same.</param>
    private static IEnumerable<Vector3> Rail(int rail, float from, float to)
    {
        const int points = 5;
        for (var i = 0; i < points; i++)
        {
            yield return RailLine.Beside(float.Lerp(from, to, i / (points - 1f)), RailLine.Aside[rail], 0.62f);
        }
    }

    /// <summary>Behind the camp's tents, where the rails end.</summary>
    private static Vector3 CampGate => InCamp(4.3f, 9.6f);

    private static Vector3 InCamp(float x, float z) => LampCamp.Model.At(x, z) + PlaceMap.Center(Camp) - PlaceMap.Center(Place);

    private static Vector3 Ground(float x, float z) => LittleStation.Model.At(x, z);
}
