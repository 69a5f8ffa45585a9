/*
 * Plays a crowded island with random actions of the player and watches the travelers for two
 * faults: standing still for too long, and two of them resting in one place. Watch starts the
 * game, hooks a Crowd to every step and calls LookAbout until enough time has been watched. Crowd
 * remembers for each traveler, and for each pair, since when nothing has changed. Faults are
 * collected instead of thrown, so one run shows all of them.
 */
using Brambleworks.Actor;
using Brambleworks.Interaction;

namespace Tindra.Tests;

/// <summary>Somebody looks about, comes close, goes away and comes back. Meanwhile nobody stands about for ever, and nobody sits in anybody's lap.</summary>
public sealed class CrowdTests
{
    [Theory]
    [InlineData(6, 9, 1)]
    [InlineData(12, 24, 3)]
    public void Everybody_has_something_to_do_and_a_seat_of_its_own(int places, int guests, int seed) => Watch(places, guests, seed, minutes: 3);

    [LongFact]
    public void The_same_for_fifteen_minutes_with_many_dice()
    {
        for (var seed = 1; seed <= 5; seed++)
        {
            // Three sizes with five seeds each make 15 runs of 15 minutes.
            Watch(6, 9, seed, minutes: 15);
            Watch(9, 14, seed, minutes: 15);
            Watch(12, 24, seed, minutes: 15);
        }
    }

    private static void Watch(int places, int guests, int seed, int minutes)
    {
        // The seed drives both the game and the actions of the player, so a fault can be played
        // again with the numbers in its message. Decorations are added only above six places.
        using var game = new TestGame(Player.WithIsland with { Places = places, Guests = guests, CampLevel = int.MaxValue, Pieces = places > 6 ? 40 : 0 }, seed: seed) { Frame = 0.1 };
        game.Play();
        var (random, crowd) = (new Random(seed), new Crowd($"{places} places, dice {seed}"));
        // Must be hooked up before the loop, whose end depends on the time that Look adds up. At
        // 0.1 seconds a step, three minutes take 1800 looks.
        game.Stepped += () => crowd.Look(game.Frame);
        while (crowd.Time < minutes * 60)
        {
            LookAbout(game, random);
        }

        Assert.True(crowd.Faults.Count == 0, string.Join('\n', crowd.Faults));
    }

    private static void LookAbout(TestGame game, Random random)
    {
        // Of eight equal chances, four drag the view, two follow a traveler, one leaves the game
        // for a while and one just waits.
        switch (random.Next(8))
        {
            case < 4:
                game.Drag(new Vector2(360, 640), new Vector2(random.Next(100, 620), random.Next(200, 1100)));
                game.Wait(random.Next(10));
                break;
            case < 6:
                var (view, friends) = (CameraManager.Instance.targetViewController, TravelerController.Instance.travelerDic.Values.ToArray());
                var friend = friends[random.Next(friends.Length)];
                view.StartTargetView(TargetViewTargetType.Traveler, friend.Object, friend.targetViewOffset, null);
                game.Wait(random.Next(3, 40));
                // Ends the view begun above, so the next drag moves the camera freely again.
                view.StopTargetView();
                game.Wait(3);
                break;
            case 6:
                game.Minimize(random.Next(5, 900));
                game.TakeFinds();
                break;
            default:
                game.Wait(random.Next(40));
                break;
        }
    }

    private sealed class Crowd(string name)
    {
        // Seconds: until an animation has ended what is over, and for which anybody does the same thing beside a pause.
        private const double Ends = 6, LongestDeed = 60;

        // World units between two who rest, and seconds until that is no passing by.
        private const float Lap = 0.45f;
        private const double Passing = 1.5;

        /// <summary>
        /// What each traveler was last seen doing, and the time since when it has been exactly
        /// that.
        /// </summary>
        private readonly Dictionary<BaseActor, (Vector3 Place, LowerBodyState Pose, ActionCommand? Deed, double Since)> _last = [];
        private readonly Dictionary<(BaseActor, BaseActor), double> _together = [];

        public double Time { get; private set; }

        public List<string> Faults { get; } = [];

        public void Look(double seconds)
        {
            Time += seconds;
            var awake = TravelerController.Instance.travelerDic.Values.Where(static actor => actor.Object.IsLive && !actor.IsPausing).ToArray();
            // Whoever has left or is pausing is forgotten, so its time starts afresh on return.
            // The copy is needed because entries are removed during the loop.
            foreach (var gone in _last.Keys.Except(awake).ToArray())
            {
                _last.Remove(gone);
            }

            for (var i = 0; i < awake.Length; i++)
            {
                LookAt(awake[i]);
                // Stopping below i meets each pair once and nobody with itself: four travelers
                // make six pairs.
                for (var j = 0; j < i; j++)
                {
                    LookAt(awake[i], awake[j]);
                }
            }
        }

        private void LookAt(BaseActor actor)
        {
            var deed = actor.ActionCommands.TryPeek(out var first) ? first : null;
            // Any change of position, pose or first command starts the time anew, so even a tiny
            // step counts as doing something.
            if (!_last.TryGetValue(actor, out var last) || (last.Place, last.Pose, last.Deed) != (actor.Object.Position, actor.CurLowerState, deed))
            {
                _last[actor] = (actor.Object.Position, actor.CurLowerState, deed, Time);
            }
            else if (Time - last.Since > LongestRest(actor, deed) + Ends)
            {
                Tell($"{actor.Object.Path} stands still, {actor.CurLowerState}, {deed?.action}, {actor.MoveCommands.Count} moves");
                // With an infinite start the time passed is minus infinity, so the same standstill
                // is told only once. The next change sets a real time again.
                _last[actor] = last with { Since = double.PositiveInfinity };
            }
        }

        private void LookAt(BaseActor one, BaseActor other)
        {
            // Moving travelers may cross each other, so only two who rest within 0.45 units count,
            // and one look apart ends their time together.
            if (one.CurLowerState == LowerBodyState.Moving || other.CurLowerState == LowerBodyState.Moving || Vector3.Distance(one.RestingPoint, other.RestingPoint) > Lap)
            {
                _together.Remove((one, other));
            }
            else if (!_together.TryGetValue((one, other), out var since))
            {
                _together[(one, other)] = Time;
            }
            else if (Time - since > Passing)
            {
                // Reached only after more than 1.5 seconds without a break, and told once per
                // meeting, by the same infinite start as above.
                Tell($"{one.Object.Path} and {other.Object.Path} share a place");
                _together[(one, other)] = double.PositiveInfinity;
            }
        }

        private void Tell(string fault) => Faults.Add($"{name}, {Time:F1} s: {fault}");

        private static double LongestRest(BaseActor actor, ActionCommand? deed)
        {
            if (actor.Object.GetAbove<GateSpotController>() is not null)
            {
                // What carries over is on its way, with somebody else.
                return LongestDeed;
            }

            var rests = actor.PrivateData!.statData;
            // A real deed may take its own duration, but at least 60 seconds: one of 20 is a fault
            // after 66 with the allowance for endings, one of 90 after 96. Without a deed, or when
            // idle, the longest rest for the pose applies unless the idle command itself lasts
            // longer.
            return deed is { action: not UpperBodyAction.Idle } ? Math.Max(deed.duration, LongestDeed) : Math.Max(deed?.duration ?? 0, actor.CurLowerState switch
            {
                LowerBodyState.Lying => rests.lying_duration_max,
                LowerBodyState.SittingGround => rests.sitting_duration_max,
                _ => rests.standing_duration_max,
            });
        }
    }
}
