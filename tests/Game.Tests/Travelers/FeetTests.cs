/*
 * Simulates 90 seconds of strolling travelers and measures how far their feet slide while they
 * walk and turn. After each step every Walker compares its actor with what it stored one frame
 * earlier and adds to its own sums, and the test judges the totals of all walkers together. Look
 * has to run exactly once per step, because its limits are meant per frame.
 */
using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Travelers;

namespace Tindra.Tests;

/// <summary>Whoever walks leaves the carrying foot where it is, and whoever turns lifts the feet.</summary>
public sealed class FeetTests
{
    private const double Frame = 1 / 60.0;

    [Fact]
    public void Soles_stay_where_they_stand()
    {
        // A fixed seed and a clock that is moved by hand keep the run repeatable.
        using var host = new Host(new HostOptions { Seed = 3, Content = [typeof(Tools).Assembly], Clock = new ManualClock(DateTime.UnixEpoch) });
        Assets.Load<SceneObject>("gallery/strolling")!.Copy();
        host.Step(Frame);
        host.Step(Frame);
        var actors = new List<BaseActor>();
        host.Stage.FindAll(actors);
        var walkers = actors.ConvertAll(static actor => new Walker(actor));
        for (var time = 0.0; time < 90; time += Frame)
        {
            host.Step(Frame);
            walkers.ForEach(static walker => walker.Look());
        }

        // The lower bound makes sure that there was enough walking to judge. With 50 units walked,
        // less than 7.5 units of sliding are allowed.
        Assert.InRange(walkers.Sum(static walker => walker.Way), 50, 1000);
        Assert.True(walkers.Sum(static walker => walker.Slide) < walkers.Sum(static walker => walker.Way) * 0.15, "Feet slide while travelers walk");
        // The comparison is strict, so it also fails when nobody has turned at all (0 < 0).
        Assert.True(walkers.Sum(static walker => walker.TurnedOnSoles) < walkers.Sum(static walker => walker.Turned) * 0.5, "Travelers turn like figures on a music box");
    }

    private sealed class Walker
    {
        /// <summary>World units above the ground from which on a foot is in the air.</summary>
        private const float Lifted = 0.03f;

        private readonly BaseActor _actor;
        private readonly SceneObject[] _soles;
        private readonly Vector3[] _last = new Vector3[2];
        private (Vector3 Place, Vector3 Ahead) _body;

        public Walker(BaseActor actor)
        {
            var body = actor.Object.GetBelow<BodyModel>()!;
            _actor = actor;
            // The markers hang on the leg bones and follow them; index 0 is left and 1 is right,
            // as in _last.
            _soles = [body.Hang(new SceneObject("Sole"), "LeftLeg", new Vector3(-0.15f, 0.01f, 0)), body.Hang(new SceneObject("Sole"), "RightLeg", new Vector3(0.15f, 0.01f, 0))];
        }

        public double Way { get; private set; }

        public double Slide { get; private set; }

        public double Turned { get; private set; }

        public double TurnedOnSoles { get; private set; }

        public void Look()
        {
            var (place, ahead) = (_actor.Object.Position, _actor.Object.Forward);
            // Rounding can push the dot product just past 1, where Acos gives NaN, hence the
            // clamp. The angle is in radians.
            var (moved, turned) = (Flat(place - _body.Place), MathF.Acos(Math.Clamp(Vector3.Dot(ahead, _body.Ahead), -1, 1)));
            // The lower sole is taken as the one that carries; at equal height it is the right
            // one.
            var carries = _soles[0].Position.Y < _soles[1].Position.Y ? 0 : 1;
            // A jump of 0.1 or more in one frame, 6 units per second, is no step and is left out.
            // So is whoever moves as the child of an ActionSpot.
            if (_actor.CurLowerState == LowerBodyState.Moving && _actor.Object.Parent?.Get<ActionSpot>() is null && moved < 0.1f)
            {
                // More than 0.02 radians a frame, about 69 degrees per second, is a turn, and less
                // than 0.002 is walking straight. What lies between counts for neither, so that
                // curves do not blur the sums.
                if (turned > 0.02f)
                {
                    Turned += turned;
                    TurnedOnSoles += _soles[carries].Position.Y - place.Y < Lifted ? turned : 0;
                }
                else if (turned < 0.002f && moved / Frame > 0.4)
                {
                    Way += moved;
                    Slide += Flat(_soles[carries].Position - _last[carries]);
                }
            }

            (_last[0], _last[1], _body) = (_soles[0].Position, _soles[1].Position, (place, ahead));
        }

        private static float Flat(Vector3 way) => new Vector2(way.X, way.Z).Length();
    }
}
