/*
 * Drives ordinary actors through single spots, tables, gates and events, and checks who holds a
 * place and what is released afterwards. It also covers parts worn or carried on the body, two of
 * which plant spots. Tests put their places into a FlatWorld, request a movement or attach a part,
 * and let time run until a condition holds. Holder tells who has a spot, the actor's parent tells
 * whether it is seated there or back on the roster, and the command queues tell what it still has
 * to do.
 */
using Brambleworks.Actor;
using Brambleworks.Interaction;

namespace Tindra.Tests;

public sealed class SpotTests : IDisposable
{
    private readonly FlatWorld _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_visit_has_two_legs_and_ends_with_a_pause_that_likes_shorten()
    {
        var (actor, other) = (_world.Actor(1, 2, 2), _world.Actor(2, 3, 2));
        var spot = _world.Spot(8, 2, waitingRange: 2);
        // The spot gets a tag that the actor likes, so its pause afterwards is shortened by a
        // weight, worked out below.
        spot.favoriteTag = actor.PrivateData!.tableData.likeTags[0];
        spot.RequestMovement(actor);
        spot.RequestMovement(other);
        // The first leg ends near the spot, within the waiting range of 2 but not on it.
        Assert.InRange(BaseActor.CalcDistance(actor.MoveCommands.Peek().position, spot.Object.Position), 0.1f, 2);

        _world.Until(() => spot.Holder is not null);
        // Either actor may win the spot, so the rest follows whoever holds it.
        var (first, late) = spot.Holder == actor ? (actor, other) : (other, actor);
        _world.Until(() => first.ActionCommands.Count > 0);
        Assert.Equal(spot.Object, first.Object.Parent);
        Assert.True(BaseActor.CheckArrival(first, spot.Object.Position, spot.Object.Forward));
        // The loser must have dropped its moves to this spot, or it would walk to a place that is
        // taken.
        Assert.DoesNotContain(late.MoveCommands, command => command.subject == (IInteractiveElement)spot);

        _world.Until(() => spot.Holder is null);
        // After the visit the actor is back on the roster, and its pause at this spot has begun.
        Assert.Equal((_world.Roster, false), (first.Object.Parent, first.CheckinteractionInterval(spot)));
        var weight = first == actor ? CSVDataManager.Instance.constantData.order_action_cooltime_weight_by_like : 1;
        Assert.InRange(weight, 0.01f, 1);
        // Checks one second before and one second after the pause ends. An interval of 10 with a
        // weight of 0.5 would be checked at 4 and at 6.
        _world.Wait(spot.interactionInterval * weight - 1);
        Assert.False(first.CheckinteractionInterval(spot));
        _world.Wait(2);
        Assert.True(first.CheckinteractionInterval(spot));
    }

    [Fact]
    public void Whoever_finds_no_way_leaves_nothing_taken()
    {
        var actor = _world.Actor(1, 2, 2);
        // Behind the gap: the approach point can be reached, the spot cannot.
        var spot = _world.Spot(30, 5, waitingRange: 2);
        // The call reports failure, yet the actor holds the spot at first. The hold has to be gone
        // within the short limit that follows.
        Assert.False(spot.ReserveInteraction(actor));
        Assert.Equal(actor, spot.Holder);
        _world.Until(() => spot.Holder is null, 2);

        var seat = _world.Spot(30, 9);
        var table = Table(30, 8, seat);
        // The same for a table, where the hold is on a slot of the controller. No moves may be
        // left over either.
        table.ReserveInteraction(actor);
        Assert.Equal(actor, table.HolderAt(0));
        _world.Until(() => table.HolderAt(0) is null, 2);
        Assert.Empty(actor.MoveCommands);
    }

    [Fact]
    public void A_table_that_closes_sends_off_its_own_guests_only()
    {
        var (guest, served) = (_world.Actor(1, 5, 5), _world.Actor(2, 6, 5));
        // The seats last 8 and 60 seconds, so one guest is done and free while the other is still
        // seated.
        var table = Table(9, 9, _world.Spot(9, 8, seconds: 8), _world.Spot(10, 9, seconds: 60));
        // Six points one apart in x whose z alternates between 0 and 1, so those who wander have
        // somewhere to go.
        _world.Area(6, 6, 1, [.. Enumerable.Range(0, 6).Select(static i => new Vector3(i, 0, i % 2))]);
        guest.PlayWandering();
        served.PlayWandering();
        table.CallActors();
        // Slot 0 is empty before anybody arrives as well. Asking for somebody busy in slot 1 keeps
        // the wait from ending at once.
        _world.Until(() => table.HolderAt(0) is null && table.HolderAt(1) is { ActionCommands.Count: > 0 });
        // Which actor took which seat isn't fixed, so it is read from slot 1.
        var (free, seated) = table.HolderAt(1) == guest ? (served, guest) : (guest, served);
        // The free actor is sent to a spot outside the table, to see whether closing the table
        // disturbs it.
        var bench = _world.Spot(2, 9, seconds: 60);
        bench.RequestMovement(free);
        _world.Until(() => bench.Holder == free && free.ActionCommands.Count > 0);

        table.SetActivate(false);
        // The actor on the bench keeps its place and its one command, while the seated one is sent
        // back to the roster.
        Assert.Equal((free, 1), (bench.Holder, free.ActionCommands.Count));
        Assert.Null(table.HolderAt(1));
        Assert.Equal(_world.Roster, seated.Object.Parent);
    }

    [Fact]
    public void A_gate_takes_travelers_over_one_after_another_and_returns_whom_it_does_not_admit()
    {
        // Four points on the far side. Three of them are removed later to make room scarce.
        _world.Area(30, 10, 2, default, new Vector3(2, 0, 0), new Vector3(0, 0, 2), new Vector3(3, 0, 3));
        // The order in the gate's list matters: the spot to cross from comes first and the queue
        // behind it. The first is also the gate's destination.
        ActionSpot leaving = _world.Spot(17, 10, 1), waiting = _world.Spot(15, 10, 1);
        var gate = _world.Put(new GateSpotController { navGroupId = 1, destNavGroupId = 2, spots = [leaving, waiting], destinations = [leaving] }, 17, 10);
        var far = new SceneObject("Far side") { LocalPosition = new Vector3(25, 0, 10) };
        Host.Current.Scenes.Add(far);
        // Crossing is done by this behavior on the leaving spot, which takes the traveler to the
        // pivot at x = 25.
        leaving.Object.Attach(new TeleportMovementBehavior { targetAction = UpperBodyAction.Idle, destinationPivot = far });
        var goal = _world.Spot(30, 10, 30, group: 2);
        BaseActor[] travelers = [_world.Actor(1, 5, 10), _world.Actor(2, 5, 12)];
        foreach (var traveler in travelers)
        {
            goal.RequestMovement(traveler);
            // The goal lies in group 2 and the traveler in group 1, so its first move leads to the
            // gate instead of the goal, and the registry already counts it as crossing.
            Assert.Equal((IInteractiveElement)gate, traveler.MoveCommands.Peek().subject);
            Assert.True(_world.Registry.IsTransporting(traveler));
        }

        _world.Until(() => travelers.All(static traveler => traveler.CurNavGroupId == 2), 60);
        Assert.DoesNotContain(travelers, _world.Registry.IsTransporting);
        // The goal has room for one, so it is enough that either traveler gets to use it after
        // crossing.
        _world.Until(() => travelers.Any(traveler => goal.Holder == traveler && traveler.ActionCommands.Count > 0));

        // One free point is too few for somebody who has none reserved.
        _world.Registry.GetWanderingAreaList(2)[0].wanderingPoints.RemoveRange(1, 3);
        // Starts close to the gate, when only one of the four points on the far side is left.
        var refused = _world.Actor(3, 16, 12);
        goal.RequestMovement(refused);
        _world.Until(() => !_world.Registry.IsTransporting(refused));
        // Not being admitted must leave the traveler in its old group and on the near side, well
        // short of the pivot at x = 25.
        Assert.Equal((1, true), (refused.CurNavGroupId, refused.Object.Position.X < 20));
    }

    [Fact]
    public void Whoever_waits_at_a_gate_goes_when_the_one_ahead_is_called_away()
    {
        _world.Area(30, 10, 2, [.. Enumerable.Range(0, 6).Select(static i => new Vector3(i, 0, 0))]);
        _world.Area(5, 10, 1, default, Vector3.UnitX);
        ActionSpot leaving = _world.Spot(17, 10, 1), waiting = _world.Spot(15, 10, 1);
        _world.Put(new GateSpotController { navGroupId = 1, destNavGroupId = 2, spots = [leaving, waiting], destinations = [leaving] }, 17, 10);
        var far = new SceneObject("Far side") { LocalPosition = new Vector3(25, 0, 10) };
        Host.Current.Scenes.Add(far);
        leaving.Object.Attach(new TeleportMovementBehavior { targetAction = UpperBodyAction.Idle, destinationPivot = far });
        // Keeps the first traveler at the gate for 30 seconds, so the second has time to queue. As
        // the last wait is limited to 10, the place can't become free in time merely because the
        // command has ended.
        leaving.commands[0].duration = 30;
        var goal = _world.Spot(30, 10, 30, group: 2);
        BaseActor[] travelers = [_world.Actor(1, 14, 10), _world.Actor(2, 10, 10)];
        Array.ForEach(travelers, goal.RequestMovement);
        _world.Until(() => leaving.Holder == travelers[0] && waiting.Holder == travelers[1]);
        // Reset calls the first traveler away in the middle of its command. This must free the
        // leaving spot and move the queue up.
        travelers[0].Reset();
        travelers[0].PlayWandering();
        _world.Until(() => leaving.Holder == travelers[1], 10);
    }

    [Fact]
    public void An_event_leads_its_traveler_over_all_spots_even_where_no_way_leads()
    {
        var actor = _world.Actor(1, 2, 2);
        // The spot in the middle lies beyond the gap, where walking can't reach it. The event
        // still has to go on to the third.
        var visit = _world.Put(new EventSpotController { spotList = [_world.Spot(5, 2, 1), _world.Spot(30, 2, 1), _world.Spot(6, 6, 1)] }, 5, 2);
        var heard = new List<string>();
        visit.AddSpotAnotherAction(() => heard.Add("arrived"), () => heard.Add("left"));
        visit.DoStartEventSpotAction(actor);
        // An event belongs to the traveler it was started for, so a second actor can't reserve it
        // meanwhile.
        Assert.False(visit.ReserveInteraction(_world.Actor(2, 4, 4)));
        _world.Until(() => heard.Count == 2, 60);
        Assert.Equal(["arrived", "left"], heard);
        // Ending at the last spot shows that the one out of reach didn't break off the tour.
        Assert.InRange(BaseActor.CalcDistance(actor.Object.Position, new Vector3(6, 0, 6)), 0, 0.1f);
    }

    [Fact]
    public void What_is_let_go_belongs_to_nobody_and_a_planted_spot_to_its_new_ground()
    {
        var actor = _world.Actor(1, 5, 5);
        actor.rightHand = new SceneObject("Hand");
        actor.Object.Add(actor.rightHand);
        var (lantern, cup) = (_world.Put(new FlyingAttachPart { pivot = AttachPivotType.RightHand, duration = 1 }, 0, 0), _world.Put(new AttachPart { pivot = AttachPivotType.RightHand }, 0, 0));
        lantern.AttachActor(actor, false, false);
        // The lantern flies for a second after it is let go, and the cup takes the same hand
        // during that time. When the flight ends, only the lantern may go and the cup must still
        // be in the hand.
        actor.DetachActionPart(AttachPivotType.RightHand, false);
        cup.AttachActor(actor, false, false);
        _world.Wait(1.5);
        Assert.False(lantern.Alive());
        Assert.Equal(actor.rightHand, cup.Object.Parent);

        // The spot starts with group 7 on the same object as its part. Finding it through
        // CheckIntersection straight after attaching shows that it has taken on the group of the
        // actor's ground.
        var seedling = new PlantingAttachPart { pivot = AttachPivotType.RightHand, spot = new ActionSpot { navGroupId = 7, interactionRange = 2 } };
        Host.Current.Scenes.Add(new SceneObject("Seedling", seedling, seedling.spot));
        seedling.AttachActor(actor, false, false);
        Assert.Equal(seedling.spot, _world.Registry.CheckIntersection(actor));
    }

    [Fact]
    public void What_was_planted_is_visited_until_it_goes()
    {
        var (actor, spot) = (_world.Actor(1, 5, 5), new ActionSpot { interactionRange = 2 });
        // The hand is one unit above the ground, so a height of 0 after planting shows that the
        // spot was set down and not left at the hand.
        actor.rightHand = new SceneObject("Hand") { LocalPosition = new Vector3(0.3f, 1, 0.4f) };
        actor.Object.Add(actor.rightHand);
        var seedling = _world.Put(new PlantingAttachPart { pivot = AttachPivotType.RightHand, spot = spot, stays = 10 }, 0, 0);
        // The spot sits on an inactive child. Carrying the seedling leaves it closed, and only
        // letting go opens it.
        seedling.Object.Add(new SceneObject("Look", spot) { Active = false });
        seedling.AttachActor(actor, false, false);
        Assert.False(spot.Object.IsLive);
        actor.DetachActionPart(AttachPivotType.RightHand, false);
        Assert.True(spot.Object.IsLive && spot.Object.Position.Y == 0);

        // Another one at the same place has no visitors of its own: they would stand in each other.
        var second = _world.Put(new PlantingAttachPart { pivot = AttachPivotType.RightHand, spot = new ActionSpot { interactionRange = 2 } }, 0, 0);
        second.Object.Add(new SceneObject("Look", second.spot!) { Active = false });
        second.AttachActor(actor, false, false);
        actor.DetachActionPart(AttachPivotType.RightHand, false);
        Assert.False(second.spot!.Object.IsLive);
        // Nine seconds are within the stay of 10, and eleven are past it.
        _world.Wait(9);
        Assert.True(seedling.Alive());
        _world.Wait(2);
        Assert.False(seedling.Alive());
    }

    [Fact]
    public void A_flower_crown_is_worn_for_a_while_instead_of_the_hat_and_below_one_for_the_rain()
    {
        var actor = _world.Actor(1, 5, 5);
        actor.head = new SceneObject("Head");
        actor.Object.Add(actor.head);
        // The crown and the cover both list Head among the parts they overlap, so whichever is put
        // on last hides what was there. Only the crown has a time limit.
        AccessoryPart hat = new(), crown = new() { isInstantAccessoryPart = true, despawnTime = 10, overlapedParts = [AttachPivotType.Head] };
        var cover = new AttachPart { pivot = AttachPivotType.Head, overlapedParts = [AttachPivotType.Head] };
        foreach (var part in (ReadOnlySpan<AttachPart>)[hat, crown, cover])
        {
            _world.Put(part, 0, 0);
        }

        hat.AttachActor(actor, false, false);
        crown.AttachActor(actor, false, true);
        Assert.Equal((false, true), (hat.Object.Active, crown.Object.Active));
        cover.AttachActor(actor, false, false);
        Assert.Equal((false, false), (hat.Object.Active, crown.Object.Active));
        // Taking off the cover brings back the crown that it hid, not the hat below that.
        actor.DetachActionPart(AttachPivotType.Head, true);
        Assert.Equal((false, true), (hat.Object.Active, crown.Object.Active));
        // Eleven seconds exceed the crown's 10, so it is gone and the hat shows again.
        _world.Wait(11);
        Assert.Equal((true, false), (hat.Object.Active, crown.Alive()));
    }

    /// <summary>
    /// The range of 15 keeps the actors in these tests within reach of their table.
    /// </summary>
    private SeenTable Table(float x, float z, params ActionSpot[] seats) => _world.Put(new SeenTable { spots = [.. seats], interactionRange = 15 }, x, z);

    /// <summary>
    /// Opens HolderOf to the tests. Slots are numbered in the order in which the seats were given
    /// to Table.
    /// </summary>
    private sealed class SeenTable : DynamicSpotController
    {
        public BaseActor? HolderAt(int slot) => HolderOf(slot);
    }
}
