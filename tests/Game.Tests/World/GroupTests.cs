/*
 * Checks how the InteractiveObjectManager spreads actors over nav groups, lets groups rest and
 * wakes them as the camera moves. Many tests use a FlatWorld with one area at x 6 for group 1 and
 * another at x 30 for group 2; Look then points the camera at a given x, and a far x such as 90
 * leaves both areas out of view. Others play a whole TestGame, because they need its camera, its
 * travelers or its places. xUnit makes a new instance for each test, so no actor or reserved point
 * carries over.
 */
using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Places;

namespace Tindra.Tests;

public sealed class GroupTests : IDisposable
{
    private readonly FlatWorld _world = new();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The six actors start in group 0, and PostInitialized deals them out, three to each area.
    /// Then group 2 is put to rest twice, for 20 and for 61 seconds, to show both sides of the
    /// minute.
    /// </summary>
    [Fact]
    public void Groups_out_of_view_rest_and_are_found_changed_only_after_a_minute()
    {
        _world.Area(6, 8, 1, Points(12));
        _world.Area(30, 8, 2, Points(12));
        BaseActor[] actors = [.. Enumerable.Range(1, 6).Select(id => _world.Actor(id, 5, 5, group: 0))];
        _world.Registry.PostInitialized();
        Assert.Equal(3, actors.Count(static actor => actor.CurNavGroupId == 2));
        Assert.All(actors, actor => Assert.NotNull(_world.Registry.GetReservedPoint(actor)));
        // Six different points for six actors: nobody shares a reservation.
        Assert.Equal(6, actors.Select(_world.Registry.GetReservedPoint).Distinct().Count());
        // This one arrives after the dealing out, as a newbie, and must have a point of its own
        // all the same.
        Assert.NotNull(_world.Registry.GetReservedPoint(_world.Actor(9, 5, 5, isNewbie: true)));

        _world.Registry.UpdateActivateNavGroup([1]);
        var away = Array.FindAll(actors, static actor => actor.CurNavGroupId == 2);
        Assert.All(away, static actor => Assert.True(actor.IsPausing));
        _world.Wait(20);
        var places = Array.ConvertAll(away, static actor => actor.Object.Position);
        // No frame runs between waking the group and comparing, so a change of position could come
        // only from the waking itself.
        _world.Registry.UpdateActivateNavGroup([1, 2]);
        Assert.Equal(places, Array.ConvertAll(away, static actor => actor.Object.Position));
        // A new rest begins here, and its 61 seconds are past the minute without the earlier 20.
        _world.Registry.UpdateActivateNavGroup([1]);
        _world.Wait(61);
        places = Array.ConvertAll(away, static actor => actor.Object.Position);
        _world.Registry.UpdateActivateNavGroup([1, 2]);
        // The arrays are compared as a whole, so one changed position is enough.
        Assert.NotEqual(places, Array.ConvertAll(away, static actor => actor.Object.Position));
        Assert.All(away, static actor => Assert.False(actor.IsPausing));
    }

    [Fact]
    public void Three_are_found_in_a_place_when_others_can_be_spared()
    {
        _world.Area(6, 8, 1, Points(12));
        _world.Area(30, 8, 2, Points(12));
        BaseActor[] actors = [.. Enumerable.Range(1, 8).Select(id => _world.Actor(id, 5, 5))];
        _world.Registry.PostInitialized();
        // Both areas have to be out of view before the actors are put into group 1, since somebody
        // who was in view a moment ago is not taken away.
        Look(90);
        Array.ForEach(actors, actor => _world.Registry.ArrivedNavGroupActor(actor, 1));
        _world.Wait(61);
        Look(30);
        // Of the eight, exactly three are moved over, and five stay in group 1.
        Assert.Equal(3, actors.Count(static actor => actor.CurNavGroupId == 2));
    }

    /// <summary>In a wide window, which shows half of the world at once.</summary>
    [Fact]
    public void Three_are_met_in_the_middle_of_the_picture_wherever_it_glides()
    {
        using var game = new TestGame(Player.WithIsland with { Places = PlaceMap.Count, Guests = 17, CampLevel = 20 }) { Frame = 0.05 };
        game.Host.Resize(1280, 800);
        game.Play();
        // The fixed seed makes the route the same in each run.
        var (dice, met) = (new Random(5), new List<int>());
        for (int look = 0, place = 1; look < 25; look++)
        {
            // The dice reach only Count - 2, so the next place differs from the last one. With a
            // Count of 6 and place 6, the dice give 0 to 4, the sum modulo 6 is 0 to 4, and the
            // next place is 1 to 5.
            place = 1 + (place + dice.Next(PlaceMap.Count - 1)) % PlaceMap.Count;
            GlideTo(PlaceMap.Center(place));
            game.Wait(3);
            met.Add(TravelerController.Instance.travelerDic.Values.Count(friend => friend.CurNavGroupId == place));
            game.Wait(8);
        }

        // Each look must find somebody, and the average must be above 1.9. The counts are printed
        // when it fails.
        Assert.True(met.Min() > 0 && met.Average() > 1.9, string.Join(' ', met));

        void GlideTo(Vector3 goal)
        {
            var pose = CameraManager.Instance.GetCurrentPose();
            // The bracket is the point on the ground in the middle of the picture: the line of
            // sight followed down to height 0. From height 20 with a forward Y of -0.5 the
            // quotient is -40, so the point lies 40 units along the view. The camera must look up
            // or down, as a level one would divide by zero.
            var way = (goal - (pose.cameraPos - pose.cameraFoward * (pose.cameraPos.Y / pose.cameraFoward.Y))) with { Y = 0 };
            // Moves 3 units a frame and ends exactly on the goal, because left is 0 in the last
            // round. A way of 10 gives left 3, 2, 1, 0 and the shares 0.1, 0.4, 0.7 and 1.
            for (var left = (int)(way.Length() / 3); left >= 0; left--)
            {
                var now = CameraManager.Instance.GetCurrentPose();
                // Only the position is replaced in the current pose, so whatever else the game
                // changes in it on the way is kept.
                CameraManager.Instance.ChangeCamera(CameraStateType.Normal, now with { cameraPos = pose.cameraPos + way * (1 - left * 3 / way.Length()) });
                game.Step();
            }
        }
    }

    [Fact]
    public void Whoever_a_lesson_sends_the_camera_to_is_not_called_elsewhere()
    {
        _world.Area(6, 8, 1, Points(12));
        _world.Area(30, 8, 2, Points(12));
        var actor = _world.Actor(1, 5, 5);
        _world.Registry.PostInitialized();
        _world.Registry.ArrivedNavGroupActor(actor, 1);
        // While the tutorial seeks this actor, it stays in group 1, although it is the only one
        // who could fill the empty place.
        UIManager.Instance.tutorialUI = new TutorialUI { Sought = actor.Object };
        _world.Wait(61);
        Look(30);
        Assert.Equal(1, actor.CurNavGroupId);

        UIManager.Instance.tutorialUI.Sought = null;
        // The place must leave the view and rest once more, or the second Look(30) would not count
        // as a new arrival.
        Look(90);
        _world.Wait(61);
        Look(30);
        Assert.Equal(2, actor.CurNavGroupId);
    }

    /// <summary>
    /// There are just two points, 1.5 apart. The first actor gives up its reservation but still
    /// stands on its point, so the second must be put on the other one, although both are free on
    /// paper.
    /// </summary>
    [Fact]
    public void Whoever_appears_in_a_place_is_not_put_into_somebody_who_sets_off_from_there()
    {
        _world.Area(6, 8, 1, Points(2));
        BaseActor[] actors = [_world.Actor(1, 5, 5), _world.Actor(2, 5, 5)];
        actors[0].Resume(1);
        _world.Registry.ReleaseWanderingPoint(actors[0]);
        actors[1].Resume(1);
        Assert.True(Vector3.Distance(actors[0].Object.Position, actors[1].Object.Position) > 0.9f);
    }

    [Fact]
    public void A_place_that_comes_into_view_is_never_empty_and_everybody_gets_there()
    {
        _world.Area(6, 8, 1, Points(12));
        _world.Area(30, 8, 2, Points(12));
        BaseActor[] actors = [_world.Actor(1, 5, 5), _world.Actor(2, 6, 5), _world.Actor(3, 7, 5)];
        _world.Registry.PostInitialized();
        // Add returns false for somebody who was there before, so three looks must bring three
        // different actors.
        var been = new HashSet<BaseActor>();
        for (var look = 0; look < actors.Length; look++)
        {
            Look(90);
            Array.ForEach(actors, actor => _world.Registry.ArrivedNavGroupActor(actor, 1));
            _world.Wait(61);
            Look(30);
            var there = Assert.Single(actors, static actor => actor.CurNavGroupId == 2);
            Assert.True(there.Object.Position.X > 20 && !there.IsPausing && been.Add(there));
        }

        // Whoever was in view a moment ago is not taken away.
        Look(6);
        Array.ForEach(actors, actor => _world.Registry.ArrivedNavGroupActor(actor, 1));
        _world.Wait(1);
        Look(30);
        Assert.DoesNotContain(actors, static actor => actor.CurNavGroupId == 2);
        // When the picture has jumped and stands still, somebody is there a moment later.
        _world.Wait(0.5);
        // Assert.Single hands over the one who came, and putting it back into group 1 leaves the
        // place empty for the next step.
        _world.Registry.ArrivedNavGroupActor(Assert.Single(actors, static actor => actor.CurNavGroupId == 2), 1);

        // But nobody looks for long at a place without anybody: a little later somebody is there, and whoever is in view stays.
        Look(6);
        Look(70);
        _world.Wait(3);
        Look(30);
        Assert.Single(actors, static actor => actor.CurNavGroupId == 2);
        _world.Wait(61);
        // A small move of the camera counts as another look, and still exactly one actor may be
        // there.
        Look(31);
        Assert.Single(actors, static actor => actor.CurNavGroupId == 2);
    }

    /// <summary>The camera flies to somebody over a place where nobody is.</summary>
    [Fact]
    public void Whoever_is_looked_at_stays_there()
    {
        using var game = new TestGame(Player.AfterFirstChapter with { Guests = 1 }).Play();
        game.Wait(5);
        var fenni = TravelerController.Instance.GetFirstActor()!;
        for (var look = 0; look < 12; look++)
        {
            // Four x values and three z values repeat at different lengths, so twelve looks cover
            // each pair once.
            CameraManager.Instance.ChangeCamera(CameraStateType.Normal, CameraManager.Instance.GetCurrentPose() with { cameraPos = new Vector3(-20 + look % 4 * 15, 34, -40 + look % 3 * 15) });
            // Long frames get through the 65 seconds in 650 steps. The short frames afterwards
            // make the limit of 3 units a frame strict enough to catch a jump.
            game.Frame = 0.1;
            game.Wait(65);
            game.Frame = 1 / 60.0;
            InteractiveObjectManager.Instance.ArrivedNavGroupActor(fenni, 1 + look % 3);
            CameraManager.Instance.targetViewController.StartTargetView(TargetViewTargetType.Traveler, fenni.Object, fenni.targetViewOffset, null);
            for (var frame = 0; frame < 180; frame++)
            {
                var at = fenni.Object.Position;
                game.Step();
                Assert.InRange(Vector3.Distance(at, fenni.Object.Position), 0, 3);
            }

            CameraManager.Instance.targetViewController.StopTargetView();
            game.Wait(3);
        }
    }

    /// <summary>The next places are built long before they open, and know already how far they will reach.</summary>
    [Fact]
    public void Nobody_strolls_to_a_place_that_is_still_closed()
    {
        using var game = new TestGame(Player.WithIsland with { CampLevel = 5 }) { Frame = 0.1 }.Play();
        game.Wait(10);
        game.Drag(new Vector2(360, 700), new Vector2(400, 500), 0.4);
        for (var second = 0; second < 30; second++)
        {
            game.Wait(1);
            // With the camp at level 5, groups above 6 are still closed; the deco island has a
            // higher number but is exempt.
            Assert.DoesNotContain(TravelerController.Instance.travelerDic.Values, static actor => actor.CurNavGroupId is > 6 and not ConstantValue.DECO_ISLAND_GROUP_ID);
        }
    }

    /// <summary>
    /// The area reaches from x 24 to 36, and a turn of 0 faces it from x 5. Turned by 180 the
    /// camera looks away, which wakes nobody from x 5, but at x 29 it stands inside the area.
    /// </summary>
    [Theory]
    [InlineData(0, 5, true)]
    [InlineData(180, 5, false)]
    [InlineData(180, 29, true)]
    public void The_camera_wakes_what_it_sees_and_where_it_stands(float turn, float x, bool wakes)
    {
        _world.Area(30, 8, 2, Points(4));
        var actor = _world.Actor(1, 30, 8);
        _world.Registry.ArrivedNavGroupActor(actor, 2);
        _world.Registry.PostInitialized();
        _world.Registry.UpdateActivateNavGroup([]);
        _world.Registry.CheckIntersectArea(new CameraMoveData(new Vector3(x, 0, 8), new Vector3(0, 90 + turn, 0), 30));
        Assert.Equal(wakes, !actor.IsPausing);
    }

    /// <summary>
    /// The way from 1 to 2 leads over 3 and 4, so its first gate is the one from 1 to 3, while
    /// group 5 is a dead end. A direct gate that is added later must win over the longer way. All
    /// gates stand on one spot, so distance decides nothing.
    /// </summary>
    [Fact]
    public void The_way_through_several_gates_begins_at_the_first()
    {
        Gate(1, 5);
        var first = Gate(1, 3);
        Gate(3, 4);
        Gate(4, 2);
        Assert.Equal(first, _world.Registry.GetNavGroupGateSpot(1, 2));
        Assert.Null(_world.Registry.GetNavGroupGateSpot(5, 2));
        var direct = Gate(1, 2);
        Assert.Equal(direct, _world.Registry.GetNavGroupGateSpot(1, 2));

        GateSpotController Gate(int from, int to) => _world.Put(new GateSpotController { navGroupId = from, destNavGroupId = to }, 1, 1);
    }

    [Fact]
    public void Whoever_leaves_a_group_at_rest_is_awake_on_its_way()
    {
        var (actor, goal) = (_world.Actor(1, 4, 5), _world.Spot(9, 9, group: 3));
        _world.Put(new GateSpotController { navGroupId = 2, destNavGroupId = 3, spots = [_world.Spot(9, 5, group: 2)] }, 9, 5);
        _world.Registry.UpdateActivateNavGroup([1]);
        _world.Registry.ArrivedNavGroupActor(actor, 2);
        // Group 2 is not active, so arriving there puts the actor to rest. The request for a goal
        // in group 3 has to wake it, as it must first walk to the gate.
        Assert.True(actor.IsPausing);
        goal.RequestMovement(actor);
        Assert.Equal((false, true), (actor.IsPausing, _world.Registry.IsTransporting(actor)));
    }

    [Fact]
    public void A_new_place_takes_the_ground_below_it_for_good()
    {
        var save = _world.Put(new LocalUserInfo(), 0, 0);
        // Points are offsets from the centre of the area, so these lie at x 3, 11 and 12. The new
        // area around 14 with range 6 begins at 8 and takes the last two.
        var old = _world.Area(8, 8, 1, new Vector3(-5, 0, 0), new Vector3(3, 0, 0), new Vector3(4, 0, 0));
        var actor = _world.Actor(1, 11, 8);
        _world.Registry.ReservedWanderingPoint(old.wanderingPoints[1], actor);
        actor.PushMoveCommnad(new MoveCommand(_world.Registry, old.wanderingPoints[1], LowerBodyState.Standing));
        _world.Area(14, 8, 2, default(Vector3));
        _world.Registry.RemoveOverlapWanderingPointsByPlace(2);
        Assert.Equal([0], old.wanderingPoints.Select(static point => point.pointId));
        Assert.Equal([1, 2], save.Wandering.UnusableWanderingList.Select(static point => point.pointId));
        // The command to the lost point must be replaced by a single one to the point that is
        // left, not joined by a second.
        Assert.Equal(old.wanderingPoints[0], Assert.Single(actor.MoveCommands).destPoint);

        // Built again from the same three points, the area keeps one, because the other two are
        // noted in the save.
        var again = _world.Area(8, 8, 1, new Vector3(-5, 0, 0), new Vector3(3, 0, 0), new Vector3(4, 0, 0));
        Assert.Single(again.wanderingPoints);
        again.CheckUnavailableWanderingPoint(Bounds.Around(new Vector3(3, 0, 8), Vector3.One).Contains);
        // An area whose last point is blocked counts as fully reserved, with a ratio of 1 instead
        // of a division by zero.
        Assert.Equal((0, true, 1f), (again.WanderingPointCount, again.IsHalfOver, again.CurrentReservedRatio));
        again.ActiveUnabailableWanderingPoint(Bounds.Around(new Vector3(3, 0, 8), Vector3.One).Contains);
        Assert.Single(again.wanderingPoints);
    }

    /// <summary>
    /// From height 20 and tilted by 60 degrees the view meets the ground about 11.5 units ahead, at
    /// z 8, which is where the areas lie.
    /// </summary>
    private void Look(float x) => _world.Registry.CheckIntersectArea(new CameraMoveData(new Vector3(x, 20, -3.5f), new Vector3(60, 0, 0), 30));

    /// <summary>
    /// Rows of four, 1.5 apart, starting at -2: point 5 is the second of the second row, at (-0.5,
    /// 0, -0.5).
    /// </summary>
    private static Vector3[] Points(int count) => [.. Enumerable.Range(0, count).Select(static i => new Vector3(i % 4 * 1.5f - 2, 0, i / 4 * 1.5f - 2))];
}
