using Brambleworks;
using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Models;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>The balloon between the First snow and the Whale shore. It waits until it is full, or until it has waited.</summary>
internal static class BalloonLine
{
    private const int Snow = 10, Shore = ShoreLife.Group, Riders = 4;

    /// <summary>From the middle of the basket to where somebody climbs in.</summary>
    private const float Beside = 2.0f;

    /// <summary>Whoever gets off leaps over the heads of those who wait.</summary>
    private const float Leap = 4.8f, LeapTime = 1.3f;

    /// <summary>Where that ends: on the shore, and in the snow.</summary>
    private static readonly Vector2[] OnShore = [new(-5.7f, -3.1f), new(-6.2f, -1.85f), new(-5.7f, -0.6f), new(-6.2f, 0.65f)], OnSnow = [new(6.0f, -0.1f), new(6.0f, 0.95f), new(6.3f, 1.95f), new(6.9f, 2.9f)];

    private static readonly Lazy<Mesh> Shape = new(static () => PlaceBuilder.Prop(Seaside.Balloon));

    public static SceneObject Build()
    {
        var away = PlaceMap.Center(Snow) - PlaceMap.Center(Shore);
        Vector3 there = FirstSnow.Dock + away, here = WhaleShore.Dock;
        var balloon = new SceneObject("Balloon", new MeshModel(Shape.Value)) { LocalPosition = there };
        var line = new SceneObject("Crossing");
        // One steps towards the middle of the place, on either side.
        var fromSnow = Seats(balloon, line, -1, Snow, Shore, static i => WhaleShore.Model.At(OnShore[i].X, OnShore[i].Y));
        var fromShore = Seats(balloon, line, 1, Shore, Snow, i => FirstSnow.Model.At(OnSnow[i].X, OnSnow[i].Y) + away);
        var (first, last) = (new SceneObject("Departure") { LocalPosition = there }, new SceneObject("Destination") { LocalPosition = here });
        balloon.Attach(new MovableSpotCarrier
        {
            departure = first, destination = last, departureNavGroupId = Snow, destinationNavGroupId = Shore, flightDuration = 9, middleHeight = 7, stopTime = 7,
            takeInDepature = fromSnow, takeOffDestination = fromSnow, takeInDestination = fromShore, takeOffDepature = fromShore,
        });
        return line.Add(
            first, last, balloon,
            Gate(Snow, Shore, there, [.. Enumerable.Range(0, Riders).Select(i => FirstSnow.Model.At(7.2f + 0.35f * (i is 0 or 3 ? 1 : 0), -1.2f + i * 0.95f) + away)]),
            Gate(Shore, Snow, here, [.. Enumerable.Range(0, Riders).Select(static i => WhaleShore.Model.At(-7.6f - 0.35f * (i is 0 or 3 ? 1 : 0), -2.6f + i * 1.05f))]));
    }

    /// <param name="side">-1: the way in is to the left of the basket.</param>
    /// <param name="lands">Where each gets off on the far side.</param>
    private static ActionSpot[] Seats(SceneObject balloon, SceneObject line, int side, int group, int toGroup, Func<int, Vector3> lands)
    {
        var seats = new ActionSpot[Riders];
        for (var i = 0; i < Riders; i++)
        {
            var seat = seats[i] = new ActionSpot
            {
                navGroupId = group, interactionRange = 0, interactionInterval = 0, waitingRange = 0,
                // The balloon says when the flight is over.
                commands = [Spots.Do(Jumping, 1), new ActionCommand(Flying), Spots.Do(FlyingEnd, LeapTime)],
            };
            _ = new SceneObject($"Seat {i}", seat) { LocalPosition = new Vector3(side * Beside, 0, (i - 1.5f) * 0.7f), LocalEuler = new Vector3(0, side * -90, 0) };
            var inside = new SceneObject("Inside")
            {
                LocalPosition = Spots.FromSpot(seat, new Vector3(i % 2 == 0 ? -0.58f : 0.58f, 0.04f, i < 2 ? -0.45f : 0.5f)),
                LocalEuler = new Vector3(0, 180 + side * 90 + (i % 2 == 0 ? 30 : -30), 0),
            };
            var landing = new SceneObject("Landing") { LocalPosition = lands(i) };
            balloon.Add(seat.Object.Add(inside));
            line.Add(landing);
            seat.Object.Attach(new JumpMovementBehavior { targetAction = Jumping, destinationPivot = inside, height = 2.4f, easeType = EaseType.Linear, followDestinationDirection = true });
            seat.Object.Attach(new BezierMovementBehavior { targetAction = FlyingEnd, destinationPivot = landing, height = Leap, easeType = EaseType.Linear });
            seat.Object.Attach(new ArriveNewGroupBehavior { targetAction = FlyingEnd, destNavGroupId = toGroup });
        }

        return seats;
    }

    /// <summary>Whoever waits here is fetched: nobody leaves by itself.</summary>
    private static SceneObject Gate(int group, int toGroup, Vector3 dock, Vector3[] places)
    {
        var gate = new GateSpotController { navGroupId = group, destNavGroupId = toGroup };
        _ = new SceneObject($"Gate {group}-{toGroup}", gate) { LocalPosition = places[1] };
        foreach (var place in places)
        {
            var spot = new ActionSpot { commands = [new ActionCommand(Observing)], interactionRange = 0 };
            gate.Object.Add(new SceneObject("Leaving", spot) { LocalPosition = place - places[1], LocalEuler = new Vector3(0, Spots.Facing(place, dock), 0) });
            gate.spots.Add(spot);
            gate.destinations.Add(spot);
        }

        return gate.Object;
    }
}
