
namespace Brambleworks.Interaction;

/// <summary>
/// Shuttles for ever between two groups. At each end it lets its riders off and takes in whoever waits at the gate. The ends may move. Riders keep the seat that they boarded,
/// so the seats that take in at one end are those that take off at the other.
/// </summary>
public class MovableSpotCarrier : Component
{
    // Seconds of game time: before the very first flight, and at each stop.
    private const float FirstStop = 10, BetweenRiders = 0.3f, BeforeBoarding = 1, AfterBoarding = 0.5f, Look = 0.1f;

    /// <summary>Whoever has not left the gate by then never will.</summary>
    private const float Patience = 2;

    private const float OffGate = 0.2f;

    internal SceneObject? departure, destination;

    /// <summary>Turns during the flight.</summary>
    internal SceneObject? gearTransform;

    /// <summary>Degrees in a frame.</summary>
    internal float gearSpeed = 4;

    internal int departureNavGroupId = 11, destinationNavGroupId = 1;

    /// <summary>Seconds of game time for one way.</summary>
    internal float flightDuration = 10;

    /// <summary>How far the middle of the arc is pulled up. The flight rises half as high.</summary>
    internal float middleHeight = 10;

    /// <summary>Seconds that it waits for those whom it has called.</summary>
    internal float stopTime = 5;

    internal BaseSpot[] takeInDepature = [], takeOffDepature = [], takeInDestination = [], takeOffDestination = [];

    private float _curRatio;
    private Routine? _movingCarrier;

    /// <summary>Nobody comes to the seats by itself.</summary>
    public void UpdateTakeInDeparture() => Prepare(takeInDepature, departureNavGroupId);

    /// <inheritdoc cref="UpdateTakeInDeparture"/>
    public void UpdateTakeInDestination() => Prepare(takeInDestination, destinationNavGroupId);

    protected override void OnEnabled()
    {
        if (departure is not null && destination is not null)
        {
            _movingCarrier = Run(_UpdateMove(departure, destination));
        }
    }

    protected override void OnDisabled()
    {
        _movingCarrier?.Stop();
        _movingCarrier = null;
    }

    private static void Prepare(BaseSpot[] seats, int group)
    {
        foreach (var seat in seats)
        {
            (seat.interactionRange, seat.interactionInterval, seat.navGroupId) = (0, 0, group);
        }
    }

    private IEnumerable<Wait> _UpdateMove(SceneObject from, SceneObject to)
    {
        Object.Position = from.Position;
        yield return new WaitForIngameSecond(FirstStop);
        var middle = (from.Position + to.Position) / 2 + new Vector3(0, middleHeight, 0);
        for (var (time, way) = (0f, 1); ;)
        {
            time += way * TimeManager.Instance.deltaTime;
            _curRatio = flightDuration > 0 ? Math.Clamp(time / flightDuration, 0, 1) : way > 0 ? 1 : 0;
            Object.Position = Bezier.GetPoint(from.Position, middle, to.Position, _curRatio);
            if (gearTransform is { } gear)
            {
                gear.LocalRotation *= Turn.Euler(way * gearSpeed, 0, 0);
            }

            if (time < 0 || time > flightDuration)
            {
                (time, way) = (Math.Clamp(time, 0, flightDuration), -way);
                foreach (var wait in _UpdateCarrierAction())
                {
                    yield return wait;
                }
            }

            yield return Next.Frame;
        }
    }

    private IEnumerable<Wait> _UpdateCarrierAction()
    {
        var isDeparture = _curRatio <= 0;
        foreach (var seat in isDeparture ? takeOffDepature : takeOffDestination)
        {
            if (!seat.IsInteractable)
            {
                seat.RecvSpotEvent(SpotEventType.NextAction);
                yield return new WaitForIngameSecond(BetweenRiders);
            }
        }

        yield return new WaitForIngameSecond(BeforeBoarding);
        var (here, there) = isDeparture ? (departureNavGroupId, destinationNavGroupId) : (destinationNavGroupId, departureNavGroupId);
        var seats = isDeparture ? takeInDepature : takeInDestination;
        // Without a gate nobody waits.
        var gate = InteractiveObjectManager.Instance.GetNavGroupGateSpot(here, there);
        for (var i = 0; gate is not null && i < seats.Length && i < gate.destinations.Count; i++)
        {
            if (!seats[i].IsInteractable || gate.GetWaitingActor(i) is not { } actor)
            {
                continue;
            }

            actor.ResetActionCommand();
            actor.RemoveTargetMoveCommand(gate);
            seats[i].RequestMovement(actor);
            for (var waited = 0f; waited < Patience && actor.Alive() && Vector3.Distance(actor.Object.Position, seats[i].Object.Position) <= OffGate; waited += Look)
            {
                yield return new WaitForIngameSecond(Look);
            }
        }

        yield return new WaitForIngameSecond(AfterBoarding + stopTime);
    }
}
