using Brambleworks.Actor;

/// <summary>A seat that does not stay where it is, such as one in a boat. Its traveler goes with it.</summary>
public class MovingSeatBehavior : SeatBehavior
{
    private BaseActor? _sitting;

    public override void OnStartAction(BaseActor target, UpperBodyAction action, float duration)
    {
        base.OnStartAction(target, action, duration);
        _sitting = target;
    }

    protected override void OnUpdate()
    {
        if (_sitting is not { } traveler)
        {
            return;
        }

        if (traveler.Alive() && traveler.Object.Parent == Object && seat is { } place)
        {
            traveler.TakeSeat(place.Position);
        }
        else
        {
            _sitting = null;
        }
    }
}
