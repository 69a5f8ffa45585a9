/*
 * Loads the whole strolling scene into a host and checks that travelers keep busy, that places are
 * laid out with enough room, and that rain dresses those it should. The hour-long test steps the
 * host and hands each actor to a Life, which fails on standing still or leaving the ground and
 * collects crossings, rides and groups for the totals. IsWith checks that whoever holds a spot is
 * there or on the way. The layout test measures distances once and lists offenders by path. Each
 * test builds its own host with a fixed seed and a manual clock, so chance and the time of day
 * don't vary between runs.
 */
using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Places;
using Tindra.Content.Travelers;

namespace Tindra.Tests;

/// <summary>An hour in the life of everybody, in all places.</summary>
public sealed class StrollingTests
{
    /// <summary>
    /// Seconds for each step, so an hour takes about 36,000 of them.
    /// </summary>
    private const double Frame = 0.1;

    [Fact]
    public void Everybody_lives_for_an_hour()
    {
        using var host = new Host(new HostOptions { Seed = 1, Content = [typeof(Tools).Assembly], Clock = new ManualClock(DateTime.UnixEpoch) });
        Assets.Load<SceneObject>("gallery/strolling, all")!.Copy();
        // Actors and spots are collected after two steps, so what the scene sets up in these is
        // found as well.
        host.Step(Frame);
        host.Step(Frame);
        // The spots are gathered below the scene roots, not through the stage as the actors are,
        // so that closed ones are included.
        var (actors, spots) = (new List<BaseActor>(), new List<ActionSpot>());
        host.Stage.FindAll(actors);
        // Some open later.
        spots.AddRange(host.Scenes.Active.Roots.SelectMany(static root => root.AllBelow<ActionSpot>()));
        // Nobody ever stays at a call, and queues are rare.
        spots.RemoveAll(static spot => spot is AttractiveSpot || spot.Object.Name == "Waiting");
        Assert.Equal(24, actors.Count);

        var lives = actors.ConvertAll(static actor => new Life(actor));
        // Groups adds up, for each place, the share of the hour that travelers spend there: one
        // who stays for 30 minutes adds 0.5. The sum is the average number of travelers in that
        // place.
        var (used, groups) = (new HashSet<ActionSpot>(), new SortedDictionary<int, double>());
        // A set of the carriers themselves, so riding two different cups counts as two and riding
        // one cup twice counts as one.
        var rides = new HashSet<Component>();
        for (var time = 0.0; time < 3600; time += Frame)
        {
            host.Step(Frame);
            foreach (var life in lives)
            {
                life.Look(time);
                rides.UnionWith(life.Ride);
                groups[life.Group] = groups.GetValueOrDefault(life.Group) + Frame / 3600;
            }

            foreach (var spot in spots)
            {
                if (spot.Holder is { } holder)
                {
                    used.Add(spot);
                    // Catches a spot that stays taken after its holder has gone elsewhere, which
                    // would block it for everybody else.
                    if (!IsWith(holder, spot))
                    {
                        Assert.Fail($"{time:F1} s: {spot.Object.Path} is taken by {holder.Object.Name}, who has left");
                    }
                }
            }
        }

        Assert.True(lives.Sum(static life => life.Crossings) >= 20, "Hardly anybody crosses");
        // Each pair holds the words for the failure and a piece of the path of a spot that must
        // have been used.
        foreach (var (what, path) in (ReadOnlySpan<(string, string)>)[("rings the Whale bell", "Whale bell/Spots 1/Jumping"), ("calls the conductor", "Conductor/Here"), ("looks at Kaldo's cloud", "Together/Observing"), ("waves at the harp", "Rain harp/")])
        {
            Assert.True(used.Any(spot => spot.Object.Path.Contains(path)), $"Nobody {what}");
        }

        // Three quarters in integer arithmetic, rounded down: 10 spots would need 7. The failure
        // lists the paths of those left empty.
        Assert.True(used.Count >= spots.Count * 3 / 4, $"Empty all the time: {string.Join(", ", spots.Except(used).Select(static spot => spot.Object.Path))}");
        Assert.True(rides.OfType<CupSpot>().Count() > 1, "Nobody takes the wheel");
        Assert.True(rides.OfType<TrainRides>().Any(), "Nobody takes the train");
        Assert.True(rides.OfType<MovableSpotCarrier>().Any(), "Nobody takes the balloon");
        // The chances of one hour: over many of them every place has one or more.
        Assert.True(groups.Count == PlaceMap.Count && groups.Values.Min() > 0.2, $"Travelers in each place: {string.Join(", ", groups.Select(static group => $"{group.Key}: {group.Value:F1}"))}");
        // Anything in the journal beyond plain information fails the test, even when the travelers
        // behaved well.
        Assert.DoesNotContain(host.Journal.Lines, static line => line.Kind != LogKind.Info);
    }

    [Fact]
    public void Nobody_rests_or_works_where_others_wait_to_cross()
    {
        using var host = new Host(new HostOptions { Seed = 1, Content = [typeof(Tools).Assembly], Clock = new ManualClock(DateTime.UnixEpoch) });
        Assets.Load<SceneObject>("gallery/strolling")!.Copy();
        host.Step(Frame);
        host.Step(Frame);
        var (gates, areas, spots) = (new List<GateSpotController>(), new List<WanderingArea>(), new List<ActionSpot>());
        host.Stage.FindAll(gates);
        host.Stage.FindAll(areas);
        host.Stage.FindAll(spots);
        // Brings wandering points and spots into one shape of group, place and path, so that a
        // single query can compare both with the gates. Child spots, calls and the balloon's spots
        // are left out.
        var rests = areas.SelectMany(static area => area.wanderingPoints, static (area, point) => (area.groupIndex, Place: point.GetWorldPosition(), Name: area.Object.Path))
            .Concat(spots.Where(static spot => !spot.IsChildSpot && spot is not AttractiveSpot && !spot.Object.Path.Contains("/Balloon/")).Select(static spot => (groupIndex: spot.CurNavGroupId, Place: spot.Object.Position, Name: spot.Object.Path)))
            .ToArray();
        // Compares each waiting place with the resting places of the same group only, as places of
        // other groups may lie close by. A distance of 0.8 is listed, while one of 0.9 is not.
        var faults = from gate in gates
                     from waits in gate.spots
                     from rest in rests
                     where rest.groupIndex == gate.CurNavGroupId && Vector3.Distance(rest.Place, waits.Object.Position) < 0.9f
                     select $"{rest.Name} at {rest.Place:0.0}: {waits.Object.Path}";
        // Two gates for each of Count - 1 links, one for either direction: five places would need
        // eight.
        Assert.Equal(2 * (PlaceMap.Count - 1), gates.Count);
        Assert.Empty(faults);

        // Spots below a landmark need a full unit around them. Two such spots too close to each
        // other are listed twice, once from either side.
        var pushed = from view in spots
                     where view.Object.GetAbove<LandmarkObject>() is not null
                     from other in spots
                     where other != view && other is not AttractiveSpot && other.CurNavGroupId == view.CurNavGroupId && Vector3.Distance(other.Object.Position, view.Object.Position) < 1
                     select $"{view.Object.Path}: {other.Object.Path}";
        Assert.Empty(pushed);
    }

    [Fact]
    public void Rain_finds_everybody_dressed_but_Fenni()
    {
        using var host = new Host(new HostOptions { Seed = 1, Content = [typeof(Tools).Assembly], Clock = new ManualClock(DateTime.UnixEpoch) });
        Assets.Load<SceneObject>("gallery/strolling")!.Copy();
        // The order matters, as the three calls share one host: dry first, then rain, then dry
        // again to see that everybody takes the things off.
        Assert.Equal(0, DressedAfter(rain: 0));
        Assert.Equal(7, DressedAfter(rain: 1));
        Assert.Equal(0, DressedAfter(rain: 0));

        // Sets the rain, gives the actors four seconds to react and counts those with an umbrella
        // or a hat. An actor with both counts once.
        int DressedAfter(float rain)
        {
            host.Scenery.Sky.Set("_RainLerpRate", rain);
            for (var time = 0.0; time < 4; time += Frame)
            {
                host.Step(Frame);
            }

            var actors = new List<BaseActor>();
            host.Stage.FindAll(actors);
            return actors.Count(static actor => actor.Object.FindBelow("Umbrella") is not null || actor.Object.FindBelow("Rain hat") is not null);
        }
    }

    /// <summary>
    /// A holder is with its spot when it sits anywhere below it in the scene tree, or when one of
    /// its moves leads there. For a child spot a move to a table is accepted as well, because such
    /// moves name the controller and not the seat.
    /// </summary>
    private static bool IsWith(BaseActor actor, ActionSpot spot)
    {
        for (var above = actor.Object.Parent; above is not null; above = above.Parent)
        {
            if (above == spot.Object)
            {
                return true;
            }
        }

        return actor.MoveCommands.Any(command => command.subject == (IInteractiveElement)spot || spot.IsChildSpot && command.subject is DynamicSpotController);
    }

    /// <summary>Looked at a million times, so words are found only for a fault.</summary>
    private sealed class Life(BaseActor actor)
    {
        /// <summary>
        /// Two minutes without any change count as being stuck.
        /// </summary>
        private const double LongestPause = 120;
        /// <summary>
        /// Place, pose and current command of the last change. A change in any one of them starts
        /// the pause anew, so somebody who sits still but goes on to another command isn't stuck.
        /// </summary>
        private (Vector3 Place, LowerBodyState Pose, ActionCommand? Deed) _last;
        /// <summary>
        /// The time at which _last was set.
        /// </summary>
        private double _since;
        private int _group = actor.CurNavGroupId;

        public int Crossings { get; private set; }

        public int Group => _group;

        /// <summary>What carries it high above the ground.</summary>
        public IEnumerable<Component> Ride => actor.Object.GetAbove<CupSpot>() is { } cup ? actor.Object.Position.Y > 9 ? [cup] : []
            : actor.Object.GetAbove<TrainRides>() is { } train ? actor.CurUpperAction == UpperBodyAction.Whealing ? [train] : []
            : actor.Object.GetAbove<MovableSpotCarrier>() is { } balloon && actor.CurUpperAction == UpperBodyAction.Flying ? [balloon] : [];

        /// <summary>
        /// Has to be called after each step with a growing time. It restarts or checks the pause,
        /// counts a crossing and then measures the distance to the ground.
        /// </summary>
        public void Look(double time)
        {
            // The command is null when the queue is empty, so running out of commands is a change
            // too.
            var now = (actor.Object.Position, actor.CurLowerState, actor.ActionCommands.TryPeek(out var deed) ? deed : null);
            if (now != _last)
            {
                (_last, _since) = (now, time);
            }

            if (time - _since >= LongestPause)
            {
                Assert.Fail($"{time:F1} s: {actor.Object.Path} stands still: {now}, {actor.MoveCommands.Count} moves, wandering {actor.IsWanadering}");
            }

            // Must come before _group is renewed, since it compares the group of the last look
            // with the present one.
            Crossings += _group == actor.CurNavGroupId ? 0 : 1;
            _group = actor.CurNavGroupId;

            // Whoever is carried may be anywhere.
            if (actor.Object.GetAbove<ActionSpot>() is null)
            {
                var away = BaseActor.CalcDistance(now.Position, Walk.Nearest(now.Position));
                // Written as a negated pattern so that NaN fails too: it isn't below 0.3, but a
                // plain test for 0.3 or more would let it pass.
                if (away is not < 0.3f)
                {
                    Assert.Fail($"{time:F1} s: {actor.Object.Name} is {away:F2} beside the ground at {now.Position}");
                }
            }
        }
    }
}
