/*
 * Follows a carrier on its round between two separate walking areas: an empty first flight, then
 * boarding, crossing and getting off. Travelers reserve a place at the CallingGate, wait at one of
 * its two spots and are taken onto the seats of the MovableSpotCarrier. Each seat is an ActionSpot
 * whose ArriveNewGroupBehavior moves its rider to navigation group 2. The test lets time run until
 * each stage is reached and reads the groups, the seats and the positions.
 */
using Brambleworks.Actor;
using Brambleworks.Interaction;

namespace Tindra.Tests;

/// <summary>A carrier between two pieces of ground that no way connects.</summary>
public sealed class CarrierTests : IDisposable
{
    private readonly FlatWorld _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void It_fetches_who_waits_flies_over_and_lets_everybody_off()
    {
        // Group 2 starts at x = 30 and group 1 at x = 5, so walking can't join them. The gate at
        // 13 and the carrier's stops at 15 and 25 lie between.
        _world.Area(30, 10, 2, [.. Enumerable.Range(0, 6).Select(static i => new Vector3(i, 0, 0))]);
        _world.Area(5, 10, 1, [.. Enumerable.Range(0, 6).Select(static i => new Vector3(i, 0, 0))]);
        var gate = _world.Put(new CallingGate { navGroupId = 1, destNavGroupId = 2 }, 13, 10);
        var (home, far) = (new SceneObject("Home") { LocalPosition = new Vector3(15, 0, 10) }, new SceneObject("Far") { LocalPosition = new Vector3(25, 0, 10) });
        Host.Current.Scenes.Add(home);
        Host.Current.Scenes.Add(far);
        ActionSpot[] seats = [Seat(0), Seat(1), Seat(2)];
        // The same seats serve for boarding at home and for getting off at the far side.
        var carrier = new MovableSpotCarrier
        {
            departure = home, destination = far, departureNavGroupId = 1, destinationNavGroupId = 2, flightDuration = 4, middleHeight = 6, stopTime = 5, takeInDepature = seats, takeOffDestination = seats,
        };
        carrier.UpdateTakeInDeparture();
        var body = new SceneObject("Carrier", carrier).Add([.. seats.Select(static seat => seat.Object)]);
        Host.Current.Scenes.Add(body);
        BaseActor[] travelers = [_world.Actor(1, 8, 9), _world.Actor(2, 8, 10), _world.Actor(3, 8, 11)];
        Array.ForEach(travelers, one => gate.TakeIn(one));

        // The first flight is empty, and as high as half of its arc.
        _world.Until(() => body.Position.X > 19.9f);
        // Home is at x = 15 and the far stop at 25, so 20 is halfway. The expected height there is
        // about 3, half of middleHeight.
        Assert.InRange(body.Position.Y, 2.9f, 3.1f);
        Assert.All(seats, static seat => Assert.True(seat.IsInteractable));

        // Two may wait at the gate, so two ride, though there are three seats.
        _world.Until(() => seats.Count(static seat => seat.Holder is not null) == 2, 60);
        // The group changes only on arrival, so this waits for the crossing itself and not for
        // boarding.
        _world.Until(() => travelers.Count(static one => one.CurNavGroupId == 2) == 2, 60);
        // The seats must be free again soon after; their closing command takes 0.5 s.
        _world.Until(() => Array.TrueForAll(seats, static seat => seat.IsInteractable), 2);
        Assert.All(travelers.Where(static one => one.CurNavGroupId == 2), static one => Assert.InRange(one.Object.Position.X, 21, 40));
        // The third traveler found no place at the gate and is still in group 1.
        Assert.Single(travelers, static one => one.CurNavGroupId == 1);
    }

    private static ActionSpot Seat(int number)
    {
        // Aboard until the carrier says that it has arrived.
        var seat = new ActionSpot { waitingRange = 0, commands = [new ActionCommand(UpperBodyAction.Idle), new ActionCommand(UpperBodyAction.Idle, 0.5f)] };
        // Making the SceneObject ties the seat to its object, which the test reads later through
        // seat.Object. Numbers 0, 1 and 2 place the seats at z = -1, 0 and 1.
        _ = new SceneObject($"Seat {number}", seat, new ArriveNewGroupBehavior { targetAction = UpperBodyAction.Idle, destNavGroupId = 2 }) { LocalPosition = new Vector3(0, 0, number - 1) };
        return seat;
    }

    /// <summary>Two wait to be fetched.</summary>
    private sealed class CallingGate : GateSpotController
    {
        /// <summary>
        /// Opens the protected reservation to the test, which then needs no visitor logic to send
        /// actors here.
        /// </summary>
        public void TakeIn(BaseActor actor) => ReserveInteraction(actor);

        protected override void OnCreated()
        {
            for (var i = 0; i < 2; i++)
            {
                var spot = new ActionSpot { commands = [new ActionCommand(UpperBodyAction.Idle)], interactionRange = 0 };
                Object.Add(new SceneObject("Waiting", spot) { LocalPosition = new Vector3(0, 0, i * 2 - 1) });
                // Both lists get the same spots, and they are filled before base.OnCreated runs so
                // that it finds them.
                spots.Add(spot);
                destinations.Add(spot);
            }

            base.OnCreated();
        }
    }
}
