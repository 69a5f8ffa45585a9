using Brambleworks;
using Brambleworks.Interaction;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>Spots from which one gets wet.</summary>
internal static partial class Spots
{
    /// <summary>Swims a round and gets out where it began.</summary>
    /// <param name="rim">Where the feet are.</param>
    /// <param name="round">Points in the water, in the place like all others.</param>
    public static ActionSpot Swim(Vector3 rim, float seconds, params Vector3[] round)
    {
        var spot = Stand(rim, Facing(rim, round[0]), Likes.Water, Do(Swimming, seconds), Do(Shaking));
        Along(spot, Swimming, [rim, .. round, rim]);
        return spot;
    }

    /// <summary>Climbs up, dives, and swims back to the shore.</summary>
    /// <param name="shore">Where the feet are.</param>
    /// <param name="board">From where it goes down.</param>
    /// <param name="turn">Where the board looks.</param>
    /// <param name="back">Points in the water; the first one where the diver comes up.</param>
    public static ActionSpot Dive(Vector3 shore, Vector3 board, float turn, params Vector3[] back)
    {
        var spot = Stand(shore, Facing(shore, board), Likes.Water, Do(Jumping, 1.2f), Do(Diving), Do(Swimming, 9), Do(Shaking));
        var top = new SceneObject("Landing") { LocalPosition = FromSpot(spot, board), LocalEuler = new Vector3(0, turn, 0) - spot.Object.LocalEuler };
        spot.Object.Add(top);
        spot.Object.Attach(new JumpMovementBehavior { targetAction = Jumping, destinationPivot = top, height = 2, easeType = EaseType.Linear, followDestinationDirection = true });
        Along(spot, Swimming, [.. back, shore]);
        return spot;
    }

    private static void Along(ActionSpot spot, UpperBodyAction deed, Vector3[] way)
    {
        var path = Crossings.Track(Array.ConvertAll(way, point => FromSpot(spot, point)));
        spot.Object.Add(new SceneObject("Way", path));
        spot.Object.Attach(new SplinePathMovementBehavior { targetAction = deed, path = path });
    }

    private static Vector3 FromSpot(ActionSpot spot, Vector3 point) => Vector3.Transform(point - spot.Object.LocalPosition, Quaternion.Inverse(spot.Object.LocalRotation));
}
