using Brambleworks;
using Brambleworks.Interaction;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>Spots from which one gets wet.</summary>
internal static partial class Spots
{
    /// <summary>Seconds of a hop into the water or out of it.</summary>
    private const float HopIn = 0.9f, HopOut = 0.85f;

    /// <summary>Hops in, swims a round, and hops out where it began.</summary>
    /// <param name="rim">Where the feet are.</param>
    /// <param name="round">Points in the water, in the place like all others.</param>
    public static ActionSpot Swim(Vector3 rim, float seconds, params Vector3[] round)
    {
        var spot = Stand(rim, Facing(rim, round[0]), Likes.Water, Do(Jumping, HopIn), Do(Swimming, seconds), Do(FlyingEnd, HopOut), Do(Shaking));
        Jump(spot, round[0], Facing(round[0], round[1]));
        Along(spot, Swimming, round);
        Out(spot);
        return spot;
    }

    /// <summary>Climbs up, dives, and swims back to the shore.</summary>
    /// <param name="shore">Where the feet are.</param>
    /// <param name="board">From where it goes down.</param>
    /// <param name="turn">Where the board looks.</param>
    /// <param name="back">Points in the water; the first one where the diver comes up.</param>
    public static ActionSpot Dive(Vector3 shore, Vector3 board, float turn, params Vector3[] back)
    {
        var spot = Stand(shore, Facing(shore, board), Likes.Water, Do(Jumping, 1.2f), Do(Diving), Do(Swimming, 8), Do(FlyingEnd, HopOut), Do(Shaking));
        Jump(spot, board, turn);
        Along(spot, Swimming, back);
        Out(spot);
        return spot;
    }

    /// <param name="height">Twice as high as the arc rises.</param>
    public static void Jump(ActionSpot spot, Vector3 to, float turn, float height = 2)
    {
        var landing = new SceneObject("Landing") { LocalPosition = FromSpot(spot, to), LocalEuler = new Vector3(0, turn, 0) - spot.Object.LocalEuler };
        spot.Object.Add(landing);
        spot.Object.Attach(new JumpMovementBehavior { targetAction = Jumping, destinationPivot = landing, height = height, easeType = EaseType.Linear, followDestinationDirection = true });
    }

    /// <summary>Nobody swims through the rim.</summary>
    private static void Out(ActionSpot spot) =>
        spot.Object.Attach(new BezierMovementBehavior { targetAction = FlyingEnd, destinationPivot = spot.Object, height = 1.8f, easeType = EaseType.Linear });

    /// <summary>A deed that goes along a way.</summary>
    public static void Walk(ActionSpot spot, UpperBodyAction deed, Vector3[] way)
    {
        Along(spot, deed, way);
        spot.Object.Get<SplinePathMovementBehavior>()!.isUpright = true;
    }

    /// <summary>With a long step down to the ground.</summary>
    /// <inheritdoc cref="Jump"/>
    public static void Land(ActionSpot spot, Vector3 foot, float height = 1)
    {
        var landing = new SceneObject("Foot") { LocalPosition = FromSpot(spot, foot) };
        spot.Object.Add(landing);
        spot.Object.Attach(new BezierMovementBehavior { targetAction = FlyingEnd, destinationPivot = landing, height = height, easeType = EaseType.Linear });
    }

    private static void Along(ActionSpot spot, UpperBodyAction deed, Vector3[] way)
    {
        var path = Crossings.Track(Array.ConvertAll(way, point => FromSpot(spot, point)));
        spot.Object.Add(new SceneObject("Way", path));
        spot.Object.Attach(new SplinePathMovementBehavior { targetAction = deed, path = path });
    }

    public static Vector3 FromSpot(ActionSpot spot, Vector3 point) => Vector3.Transform(point - spot.Object.LocalPosition, Quaternion.Inverse(spot.Object.LocalRotation));
}
