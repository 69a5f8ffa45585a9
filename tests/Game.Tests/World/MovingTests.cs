/*
 * Checks how an actor carries out its commands: walking and turning, greeting a newcomer, running
 * actions in order and passing somebody on the same way. Commands go in through PushMoveCommnad,
 * RequestMovement or RequestAction, and the FlatWorld's frames work them off. These actors have no
 * body unless a test gives them one, so no clip ends by itself and the tests call
 * EndActionFromAnimation where a clip would end.
 */
using Brambleworks.Actor;

namespace Tindra.Tests;

public sealed class MovingTests : IDisposable
{
    private readonly FlatWorld _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_walk_begins_softly_brakes_softly_and_reaches_the_point_and_the_direction()
    {
        var actor = _world.Actor(1, 2.3f, 2.3f);
        var (legs, top) = (actor.pathFollower!, actor.PrivateData!.statData.speed);
        var speeds = new List<float>();
        actor.PushMoveCommnad(new MoveCommand(new Vector3(8.1f, 0, 5.2f), -Vector3.UnitX, LowerBodyState.SittingGround));
        // The condition doubles as a probe: it notes the speed once a frame, which gives the row
        // of values for the checks below.
        _world.Until(() =>
        {
            speeds.Add(legs.CurSpeed);
            return actor.CurLowerState == LowerBodyState.SittingGround;
        });
        Assert.True(BaseActor.CheckArrival(actor, new Vector3(8.1f, 0, 5.2f), -Vector3.UnitX));
        Assert.Equal(top, speeds.Max(), 0.001f);
        for (var i = 1; i < speeds.Count; i++)
        {
            // At 30 frames a second the speed may grow by a thirtieth of the acceleration between
            // two samples, and fall by 0.2 at most.
            Assert.InRange(speeds[i] - speeds[i - 1], -0.2f, legs.acceleration / 30 + 0.001f);
        }

        // Whoever is there and looks there needs no way.
        actor.PushMoveCommnad(new MoveCommand(actor.Object.Position, actor.Object.Forward, LowerBodyState.Standing));
        _world.Wait(0.15);
        Assert.Equal((LowerBodyState.Standing, 0), (actor.CurLowerState, actor.MoveCommands.Count));
    }

    [Fact]
    public void A_stopped_traveler_hears_no_late_answer_and_a_turn_needs_no_way()
    {
        var actor = _world.Actor(1, 2, 2);
        var (place, ended) = (actor.Object.Position, 0);
        actor.pathFollower!.UpdatePathTrackerDestination(new Vector3(9, 0, 9), false, NavMoveType.Move, null, null, () => ended++);
        // Stop must also drop the callback, or ended would rise to 1 although nobody arrived.
        actor.pathFollower.Stop();
        _world.Wait(1);
        Assert.Equal((place, 0), (actor.Object.Position, ended));
        // With NavMoveType.Dir the first argument is a direction, not a place, so the actor turns
        // where it stands and the callback comes once.
        actor.pathFollower.UpdatePathTrackerDestination(-Vector3.UnitZ, false, NavMoveType.Dir, null, null, () => ended++);
        _world.Wait(2);
        Assert.Equal((place, 1), (actor.Object.Position, ended));
        Assert.True(BaseActor.CheckDirection(actor.Object, -Vector3.UnitZ));
    }

    [Fact]
    public void Newcomers_are_greeted_once_and_wait_for_nobody_who_turned_away()
    {
        _world.Area(5, 5, 1, [.. Enumerable.Range(0, 8).Select(static i => new Vector3(i % 4, 0, i / 4))]);
        var (newcomer, friend) = (_world.Actor(1, 5, 5, isNewbie: true), _world.Actor(2, 9, 5));
        // The meeting has one direction: the newcomer does not look for the friend, but the friend
        // finds the newcomer.
        Assert.False(newcomer.CheckinteractionInterval(friend));
        Assert.Equal(newcomer, _world.Registry.CheckIntersection(friend));
        newcomer.RequestMovement(friend);
        // The friend drops out during the approach, and the newcomer must be wandering again
        // within 3 seconds instead of waiting for good.
        friend.Reset();
        _world.Until(() => newcomer.IsWanadering, 3);

        newcomer.RequestMovement(friend);
        _world.Until(() => friend.CurUpperAction == UpperBodyAction.Greeting && newcomer.CurUpperAction == UpperBodyAction.Greeting);
        Assert.Equal(2, BaseActor.CalcDistance(newcomer.Object.Position, friend.Object.Position), 0.1f);
        // Without a body nobody ends the clip.
        friend.EndActionFromAnimation();
        newcomer.EndActionFromAnimation();
        Assert.True(newcomer.IsInteractable && friend.IsInteractable);
        // Having greeted once, the friend no longer qualifies for the same newcomer.
        Assert.False(friend.CheckinteractionInterval(newcomer));
    }

    [Fact]
    public void Actions_follow_each_other_and_a_reaction_leaves_no_second_goal()
    {
        _world.Area(5, 5, 1, [.. Enumerable.Range(0, 8).Select(static i => new Vector3(i % 4, 0, i / 4))]);
        var actor = _world.Actor(1, 5, 5);
        var heard = new List<string>();
        var partner = _world.Spot(3, 3);
        partner.commands = [new(UpperBodyAction.Greeting), new(UpperBodyAction.Idle, 0.5f), new(UpperBodyAction.Clapping)];
        partner.Object.Attach(new Ear(heard));
        // Standing on the spot already, the actor needs no walk, so the log holds nothing but the
        // actions.
        actor.Object.Position = partner.Object.Position;
        partner.RequestAction(actor);
        // Greeting and Clapping have no duration and wait for the end of the clip. Idle ends by
        // time: its 0.5 seconds are 15 frames, and the wait of 0.6 makes 18.
        actor.EndActionFromAnimation();
        _world.Wait(0.6);
        actor.EndActionFromAnimation();
        Assert.Equal(["+Greeting", "-Greeting", "+Idle", "-Idle", "+Clapping", "-Clapping"], heard);

        Assert.True(actor.IsWanadering);
        actor.StartFeedMaterial(10002);
        actor.PlayWandering();
        // Wandering after the reaction must leave one command, to the reserved point; a second
        // would send the actor on to an old goal.
        Assert.Equal(_world.Registry.GetReservedPoint(actor), Assert.Single(actor.MoveCommands).destPoint);
    }

    /// <summary>
    /// The rows are a meeting head on, two walking the same way almost in step, and a meeting on
    /// slightly slanted lines.
    /// </summary>
    [Theory]
    [InlineData(14, 2, 5, 5)]
    [InlineData(2.2f, 14, 5, 5)]
    [InlineData(14, 2, 5.2f, 4.9f)]
    public void Two_on_the_same_way_are_seen_beside_each_other(float from, float to, float z, float toZ)
    {
        BaseActor[] actors = [_world.Actor(1, 2, 5), _world.Actor(2, from, z)];
        foreach (var actor in actors)
        {
            // The body is a child of the actor, so it can move aside while the actor itself keeps
            // to its path.
            actor.body = new SceneObject("Body");
            actor.Object.Add(actor.body);
        }

        Vector3[] goals = [new(14, 0, 5), new(to, 0, toZ)];
        for (var i = 0; i < 2; i++)
        {
            actors[i].PushMoveCommnad(new MoveCommand(goals[i], Vector3.UnitZ, LowerBodyState.Standing));
        }

        var nearest = float.MaxValue;
        // In the second row the two start only 0.2 apart, so measuring begins once they have had
        // time to spread out.
        _world.Wait(1.5);
        _world.Until(() =>
        {
            nearest = MathF.Min(nearest, Vector3.Distance(actors[0].body!.Position, actors[1].body!.Position));
            return BaseActor.CalcDistance(actors[0].Object.Position, goals[0]) < 2.5f;
        });
        Assert.InRange(nearest, 0.6f, 1.2f);
        // Stepping aside is only for passing: at the end the body must be back in the middle of
        // its actor.
        _world.Until(() => actors[0].MoveCommands.Count == 0 && actors[0].body!.LocalPosition.X == 0);
        Assert.True(BaseActor.CheckDestination(actors[0], goals[0]));
    }

    /// <summary>
    /// Writes down the start and end of each action on the object it is attached to, in the order
    /// they come.
    /// </summary>
    private sealed class Ear(List<string> heard) : ActionBehavior
    {
        public override void OnStartAction(BaseActor target, UpperBodyAction action, float duration) => heard.Add($"+{action}");

        public override void OnEndAction(BaseActor actor, UpperBodyAction action) => heard.Add($"-{action}");
    }
}
