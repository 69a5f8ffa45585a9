using Brambleworks;
using Brambleworks.Actor;
using Brambleworks.Interaction;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>
/// Whoever stands at the train while it waits may ride along on the roof of the engine, from the station to the camp or back. It leaves when it leaves; for all others there are
/// scooters.
/// </summary>
internal sealed class TrainRides : Component
{
    private const int Station = StationLife.Group, Camp = 1;

    /// <summary>Longer than it takes to climb down.</summary>
    private const double StopsFor = 6;

    private static readonly Vector3 Away = PlaceMap.Center(Camp) - PlaceMap.Center(Station);

    private FilmPlayer _train = null!;
    private SceneObject _engine = null!;
    private Ride[] _rides = [];

    /// <param name="Spot">Beside the rails.</param>
    /// <param name="Seat">Belongs to the spot and goes with the engine.</param>
    /// <param name="On">The seat as seen from the engine.</param>
    /// <param name="From">Second of the train's round from which one may get on.</param>
    /// <param name="Until">A little before it leaves.</param>
    /// <param name="Off">It has arrived.</param>
    private sealed record Ride(ActionSpot Spot, SceneObject Seat, Vector3 On, double From, double Until, double Off);

    /// <param name="train">Moves the engine.</param>
    /// <param name="land">Holds the engine.</param>
    /// <param name="stops">Seconds of a round: it leaves the station, reaches the camp, leaves it, and is back.</param>
    public static SceneObject Build(FilmPlayer train, SceneObject land, (double Leaves, double AtCamp, double LeavesCamp, double Back) stops)
    {
        const float hop = 1.4f;
        var all = new SceneObject("Train rides");
        var rides = new List<Ride>();
        for (var side = -1; side <= 1; side += 2)
        {
            Vector3 platform = LittleStation.Model.At(1.9f + side * 0.6f, -6.4f), camp = LampCamp.Model.At(3.8f + side * 0.55f, 11.1f) + Away;
            Add(platform, camp, side, Station, Camp, 0, stops.Leaves, stops.AtCamp);
            Add(camp, platform, side, Camp, Station, stops.AtCamp, stops.LeavesCamp, stops.Back);
        }

        all.Attach(new TrainRides { _train = train, _engine = land.FindBelow(LittleStation.Engine)!, _rides = [.. rides] });
        return all;

        void Add(Vector3 from, Vector3 to, int side, int group, int toGroup, double opens, double leaves, double off)
        {
            // Only the train ends the ride.
            var spot = Spots.Stand(from, group == Camp ? 20 : 180, Likes.Games, Spots.Do(Jumping, hop), new ActionCommand(Whealing), Spots.Do(FlyingEnd, hop), Spots.Do(Cheering));
            var seat = new SceneObject("Seat");
            spot.Object.Add(seat);
            spot.Object.Attach(new JumpMovementBehavior { targetAction = Jumping, destinationPivot = seat, height = 3, easeType = EaseType.Linear, followDestinationDirection = true });
            Spots.Land(spot, to);
            spot.Object.Attach(new ArriveNewGroupBehavior { targetAction = FlyingEnd, destNavGroupId = toGroup });
            spot.Object.Active = false;
            all.Add(Spots.In(group, spot));
            rides.Add(new Ride(spot, seat, new Vector3(side * 0.4f, 2.16f, -0.7f), opens, leaves - hop - 1, off));
        }
    }

    protected override void OnAfterUpdate()
    {
        var time = _train.Time;
        foreach (var (spot, seat, on, from, until, off) in _rides)
        {
            var isOpen = _train.IsPlaying && time >= from && time < until;
            if (spot.Holder is { } rider)
            {
                seat.Place(_engine.ToWorld(on), _engine.Rotation);
                if (rider.CurUpperAction == Whealing && time >= off && time < off + StopsFor)
                {
                    spot.RecvSpotEvent(SpotEventType.NextAction);
                }
            }
            else if (spot.Object.Active != isOpen)
            {
                spot.SetActivate(isOpen);
            }
        }
    }
}
