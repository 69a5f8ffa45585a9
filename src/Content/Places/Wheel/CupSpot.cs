using Brambleworks;
using Brambleworks.Actor;
using Brambleworks.Interaction;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>The way into one cup of the wheel. It is open while the cup passes the boards, for somebody out of the queue; whoever is on board stays for the whole round.</summary>
internal sealed class CupSpot : ActionSpot
{
    private const float HopIn = 1.1f, HopOut = 1.2f;

    /// <summary>Goes round with the cup, and looks at the player.</summary>
    internal readonly SceneObject seat = new("Seat") { LocalEuler = new Vector3(0, 180, 0) };

    private WheelQueue _queue = null!;

    public static CupSpot Build(WheelQueue queue)
    {
        var spot = new CupSpot
        {
            _queue = queue, navGroupId = WheelLife.Group, favoriteTag = Likes.Heights, interactionRange = 0, waitingRange = 0,
            // Only the wheel itself ends the ride.
            commands = [Spots.Do(Jumping, HopIn), new ActionCommand(Whealing), Spots.Do(FlyingEnd, HopOut), Spots.Do(Cheering)],
        };
        _ = new SceneObject("Cup", spot) { LocalPosition = SlowWheel.Model.At(0.1f, 0.3f), Active = false };
        spot.Object.Attach(new JumpMovementBehavior { targetAction = Jumping, destinationPivot = spot.seat, height = 2.4f, easeType = EaseType.Linear, followDestinationDirection = true });
        spot.Object.Attach(new BezierMovementBehavior { targetAction = FlyingEnd, destinationPivot = spot.Object, height = 2, easeType = EaseType.Linear });
        spot.Object.Add(spot.seat);
        return spot;
    }

    public override void RecvSpotEvent(SpotEventType type)
    {
        if (type != SpotEventType.Disable || Holder is null && !IsAwaited)
        {
            base.RecvSpotEvent(type);
        }

        if (type == SpotEventType.Enable && Holder is null && _queue.Next() is { } next)
        {
            next.Reset();
            RequestMovement(next);
        }
    }

    /// <summary>One round is enough for a while.</summary>
    public override void ReleaseActor(BaseActor actor)
    {
        base.ReleaseActor(actor);
        actor.Leave(_queue);
    }

    /// <summary>Somebody has been on board for some time.</summary>
    public void Seat(BaseActor actor)
    {
        SetActivate(true);
        RequestAction(actor);
        actor.ForceNextAction();
        actor.Object.Rotation = seat.Rotation;
    }
}
