using Brambleworks;
using Brambleworks.Interaction;
using Tindra.Content.Models;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>Spots for which nobody is too old.</summary>
internal static partial class Spots
{
    /// <summary>Up behind, down in front.</summary>
    /// <param name="scale">With which the slide was put.</param>
    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Slide(Vector3 place, float turn, float scale = 1)
    {
        var size = scale * PlaceBuilder.ModelScale;
        var spot = Stand(place + Along(turn, 0, 0, -1.42f * size), turn, Likes.Games, Do(Jumping, 1.3f), Do(Sliding, 2.2f), Do(FlyingEnd, HopOut), Do(Cheering));
        Jump(spot, place + Along(turn, 0, 1.10f * size, -0.55f * size), turn);
        Along(spot, Sliding, [.. Array.ConvertAll([new(0, 1.12f, -0.5f), new(0, 1.05f, -0.16f), new(0, 0.53f, 0.52f), new(0, 0.18f, 1.02f), new Vector3(0, 0.14f, 1.3f)], point => place + Along(turn, 0, point.Y * size, point.Z * size))]);
        var foot = new SceneObject("Foot") { LocalPosition = FromSpot(spot, place + Along(turn, 0, 0, 1.75f * size)) };
        spot.Object.Add(foot);
        spot.Object.Attach(new BezierMovementBehavior { targetAction = FlyingEnd, destinationPivot = foot, height = 1, easeType = EaseType.Linear });
        return spot;
    }

    /// <summary>Takes hold of a kite, goes wherever it goes, and lets go when the ground is near again.</summary>
    /// <param name="air">How far up it goes.</param>
    public static ActionSpot Kite(Vector3 place, Vector3 air)
    {
        var spot = Stand(place, 180, Likes.Heights, Do(FlyingStart, 1.3f), Do(Flying, 14), Do(FlyingEnd, 1.3f), Do(Cheering));
        var low = place + new Vector3(0, 1.3f, 0);
        var off = new SceneObject("Air") { LocalPosition = FromSpot(spot, low) };
        spot.Object.Add(off);
        spot.Object.Attach(new BezierMovementBehavior { targetAction = FlyingStart, destinationPivot = off, height = 0, easeType = EaseType.Linear });
        Walk(spot, Flying, [low, Vector3.Lerp(low, air, 0.6f) + new Vector3(-0.9f, 0, 0), air, air + new Vector3(-1.5f, 0.4f, -1), Vector3.Lerp(low, air, 0.4f) + new Vector3(-1.3f, 0, -0.9f), low]);
        Land(spot, place);
        return spot;
    }

    /// <summary>Whoever comes to the spot hops onto something that moves, and moves with it.</summary>
    /// <param name="thing">The seat lies on it.</param>
    /// <param name="seat">As seen from the thing.</param>
    public static ActionSpot UponMoving(ActionSpot spot, SceneObject thing, Vector3 seat)
    {
        var place = new SceneObject("Seat") { LocalPosition = seat };
        thing.Add(place);
        spot.Object.Attach(new MovingSeatBehavior { seat = place });
        spot.state = LowerBodyState.SittingChair;
        return spot;
    }
}
