using Brambleworks.Actor;

/// <summary>The traveler walks up to a seat and hops onto it, so the spot lies in front of the seat, where feet can stand.</summary>
public class SeatBehavior : ActionBehavior
{
    /// <summary>Whoever sits there rests on this point.</summary>
    internal SceneObject? seat;

    public override void OnStartAction(BaseActor target, UpperBodyAction action, float duration)
    {
        if (seat is { } place)
        {
            target.TakeSeat(place.Position);
        }
    }
}
