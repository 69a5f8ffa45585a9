/*
 * Checks the behaviours that move an actor while it performs at an ActionSpot: jumping, following
 * a track, stepping, sitting and swinging, and also two that turn or scale things at random.
 * FlatWorld supplies the ground, the roster of actors and the passing of time. A test attaches a
 * behaviour to a spot, calls RequestAction and then compares positions during and after the
 * action. The behaviours with a targetAction name the same action as one of the spot's commands.
 */
using Brambleworks.Actor;
using Tindra.Content.Places;

namespace Tindra.Tests;

public sealed class BehaviorTests : IDisposable
{
    private readonly FlatWorld _world = new();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The first number is how long the jump command lasts, the second how many seconds after the
    /// request the actor lands.
    /// </summary>
    [Theory]
    [InlineData(1, 0.7)]
    [InlineData(4, 3.167)]
    public void A_jump_lands_in_time_and_stays_where_it_ends(float seconds, double landing)
    {
        var (spot, there) = (_world.Spot(5, 5), new SceneObject("There") { LocalPosition = new Vector3(9, 1, 5) });
        Host.Current.Scenes.Add(there);
        spot.commands = [new ActionCommand(UpperBodyAction.Jumping, seconds)];
        spot.Object.Attach(new JumpMovementBehavior { targetAction = UpperBodyAction.Jumping, destinationPivot = there, height = 4 });
        var actor = new Jumper();
        _world.Roster.Add(new SceneObject("Jumper", actor) { LocalPosition = new Vector3(5, 0, 5) });
        actor.Init(new ActorPrivateData(1), false);
        var start = TimeManager.Instance.time;
        spot.RequestAction(actor);
        // The request itself may already have called ForceEndLoop. Clearing the time afterwards
        // makes the next call count as the landing.
        actor.Landed = 0;
        var top = 0f;
        _world.Until(() =>
        {
            top = Math.Max(top, actor.Object.Position.Y);
            return actor.Landed > 0;
        });
        // The tolerance of 0.07 s leaves room for a few frames.
        Assert.Equal(landing, actor.Landed - start, 0.07);
        _world.Wait(1);
        // A second later the actor must still stand at the target; nothing may draw it back to the
        // spot.
        Assert.Equal(there.Position, actor.Object.Position);
        // The target is 1 high, so a top of at least 1.5 proves an arc and not a straight slide.
        Assert.InRange(top, 1.5f, 4);
    }

    [Fact]
    public void A_track_carries_to_its_very_end_a_few_steps_end_on_both_feet_and_a_seat_gives_the_body_back()
    {
        var (spot, track) = (_world.Spot(5, 5, seconds: 1), new BezierSpline());
        track.AddStraight();
        track.AddCurve();
        spot.Object.Add(new SceneObject("Track", track));
        spot.Object.Attach(new SplinePathMovementBehavior { targetAction = UpperBodyAction.Idle, path = track });
        var actor = _world.Actor(1, 5, 5);
        spot.RequestAction(actor);
        // The actor hangs under another parent during the ride; being back under the roster marks
        // its end.
        _world.Until(() => actor.Object.Parent == _world.Roster);
        // Control points are local to the track, so the point is turned into world coordinates
        // before X is compared.
        Assert.Equal(track.Object.ToWorld(track.GetControlPoint(4)).X, actor.Object.Position.X, 0.01f);

        var (step, there) = (_world.Spot(5, 5), new SceneObject("There") { LocalPosition = new Vector3(7, 0, 5) });
        Host.Current.Scenes.Add(there);
        // The step belongs to the first command. The second only shows when the first is over.
        step.commands = [new ActionCommand(UpperBodyAction.Idle, 1), new ActionCommand(UpperBodyAction.Welcoming, 1)];
        step.Object.Attach(new ForwardMovementBehavior { targetAction = UpperBodyAction.Idle, destinationPivot = there });
        step.RequestAction(actor);
        // The legs must move from the request on, before any frame has run.
        Assert.Equal(LowerBodyState.Moving, actor.CurLowerState);
        _world.Until(() => actor.CurUpperAction == UpperBodyAction.Welcoming);
        Assert.Equal((LowerBodyState.Standing, there.Position), (actor.CurLowerState, actor.Object.Position));
        // The same actor is used for the chair next, so it is first released from this spot.
        actor.Reset();

        var (chair, seat) = (_world.Spot(5, 8, seconds: 2), new SceneObject("Seat") { LocalPosition = new Vector3(0, 0.6f, -0.8f) });
        chair.Object.Add(seat);
        chair.Object.Attach(new SeatBehavior { seat = seat });
        // Sitting shifts only the body, a child of the actor, so the actor itself needn't move to
        // the seat.
        actor.body = new SceneObject("Body");
        actor.Object.Add(actor.body);
        actor.Object.Position = chair.Object.Position;
        chair.RequestAction(actor);
        _world.Wait(1);
        Assert.Equal(0, Vector3.Distance(seat.Position, actor.body.Position), 0.001f);
        // Three seconds in all are longer than the 2 s action, so the body must be back at its own
        // origin.
        _world.Wait(2);
        Assert.Equal(0, actor.body.LocalPosition.Length(), 0.001f);
    }

    [Fact]
    public void Whoever_sits_on_a_swing_goes_to_and_fro_with_it_and_gets_up_where_it_began()
    {
        // The beam is turned by 200 degrees, so the swing can't pass by relying on world axes.
        var (spot, beam, seat) = (_world.Spot(5, 5), new SceneObject("Beam") { LocalPosition = new Vector3(5, 3.2f, 6), LocalEuler = new Vector3(0, 200, 0) }, new SceneObject("Seat"));
        Host.Current.Scenes.Add(beam.Add(seat));
        spot.commands = [new ActionCommand(UpperBodyAction.Whealing, 14)];
        ToAndFro.Let(spot, seat);
        var actor = _world.Actor(1, 5, 5);
        spot.RequestAction(actor);
        // The actor's place is kept in the seat's own coordinates. If it rides along rigidly, that
        // place stays the same while the seat turns.
        var (start, ways) = (seat.ToLocal(actor.Object.Position), new List<float>());
        // 420 steps of 1/30 s cover the full 14 s of the action.
        for (var time = 0; time < 14 * 30; time++)
        {
            _world.Wait(1 / 30.0);
            Assert.Equal(0, Vector3.Distance(start, seat.ToLocal(actor.Object.Position)), 0.01f);
            ways.Add(seat.LocalEuler.X);
        }

        // The seat has to swing 12 to 16 degrees to each side; a swing to one side only would fail
        // one of the two checks.
        Assert.InRange(ways.Max(), 12, 16);
        Assert.InRange(ways.Min(), -16, -12);
        Assert.Equal(new Vector3(5, 0, 5), actor.Object.Position, static (one, other) => Vector3.Distance(one, other) < 0.01f);
    }

    [Fact]
    public void Things_of_the_world_change_within_their_limits()
    {
        var turning = _world.Put(new RandRotationMovement { type = RotationType.Y, angleYLimit = new Vector2(20, 90), startDelay = 0, rotateInterval = 0.1f, maxAngulerSpeed = 1000 }, 0, 0);
        // Scale 9 is given no weight and must never be picked, while 2 and 3 must both turn up.
        var growing = _world.Put(new RandomScale { _randScales = [new() { scale = 2, weight = 1 }, new() { scale = 9 }, new() { scale = 3, weight = 3 }] }, 0, 0);
        var sizes = new HashSet<float>();
        for (var i = 0; i < 60; i++)
        {
            _world.Wait(0.1);
            Assert.InRange(turning.Object.LocalEuler.Y, 19.9f, 90.1f);
            Assert.Equal(0, turning.Object.LocalEuler.X, 0.01f);
            // Switching the object off and on makes it pick a scale again. With weights of 1 to 3,
            // sixty picks without a single 2 are next to impossible.
            growing.Object.Active = false;
            growing.Object.Active = true;
            sizes.Add(growing.Object.LocalScale.X);
        }

        Assert.Equal([2, 3], sizes.Order());
    }

    private sealed class Jumper : BaseActor
    {
        public double Landed { get; set; }

        /// <summary>
        /// Keeps the time of the first call after Landed was cleared and ignores later ones.
        /// </summary>
        public override void ForceEndLoop() => Landed = Landed == 0 ? TimeManager.Instance.time : Landed;
    }
}
