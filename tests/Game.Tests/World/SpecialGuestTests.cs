/*
 * Runs a special guest through simulated time and checks which spots hold it, in which order and
 * for how long. Stop and Call put the places that carry the guest's id, and Bring makes the guest
 * ready to walk. The tests then advance the world and read Holder, the guest's parent or its
 * command queues to see where it is. The world is a field, and xUnit makes a new instance of the
 * class for each test case, so spots and actors from one case don't reach the next.
 */
using Brambleworks.Actor;
using Brambleworks.Interaction;

namespace Tindra.Tests;

/// <summary>Special guests walk rounds of their own and receive visitors.</summary>
public sealed class SpecialGuestTests : IDisposable
{
    /// <summary>
    /// Stop, Call and Bring share this id, which ties the places to the guest.
    /// </summary>
    private const int Guest = 10001;
    private readonly FlatWorld _world = new();

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(VIPWanderingOrder.Order, 3)]
    [InlineData(VIPWanderingOrder.RandomNoRepeat, 2)]
    [InlineData(VIPWanderingOrder.RandomNoRepeat, 4)]
    [InlineData(VIPWanderingOrder.AllRandom, 2)]
    public void Rounds_lead_over_spots_that_nobody_else_uses(VIPWanderingOrder order, int count)
    {
        // Spots stand 1.5 apart in a row: a count of 3 gives x = 4, 5.5 and 7.
        VIPWanderingSpot[] spots = [.. Enumerable.Range(0, count).Select(i => Stop(4 + i * 1.5f, 5))];
        // The friend starts one unit from the first spot, so a spot open to anybody could easily
        // be taken by it. The check in the loop accepts only the guest as holder.
        var (guest, friend) = (Bring(order, 4, 8), _world.Actor(1, 4, 6));
        _world.Area(6, 8, 1, default, Vector3.UnitX * 2);
        _world.Registry.PostInitialized();
        var visits = new List<int>();
        // At most 6000 steps of 0.1, which is 600 seconds. Running out of time shows up below as
        // fewer than 24 visits.
        for (var i = 0; i < 6000 && visits.Count < 24; i++)
        {
            _world.Wait(0.1);
            var at = Array.FindIndex(spots, spot => spot.Holder is not null);
            Assert.True(at < 0 || spots[at].Holder == guest);
            // A stay spans many samples but counts once, and samples with no holder (-1) are
            // skipped: 0, 0, -1, 1 is recorded as 0, 1. Two stays in a row at the same spot would
            // count as one.
            if (at >= 0 && (visits.Count == 0 || visits[^1] != at))
            {
                visits.Add(at);
            }
        }

        Assert.Equal(24, visits.Count);
        Assert.Equal(count, visits.Distinct().Count());
        if (order == VIPWanderingOrder.Order)
        {
            // Pairs each visit with the next, so the round may begin at any spot. With three
            // spots, 2 must be followed by (2 + 1) % 3 = 0.
            Assert.All(visits.Zip(visits.Skip(1)), pair => Assert.Equal((pair.First + 1) % count, pair.Second));
        }
    }

    [Fact]
    public void Nobody_stops_where_somebody_else_rests()
    {
        VIPWanderingSpot[] spots = [Stop(4, 5), Stop(6, 5), Stop(8, 5)];
        // The friend rests 0.3 from the middle spot and is kept there by StopWandering, while the
        // outer two spots stay clear.
        var (guest, friend) = (Bring(VIPWanderingOrder.Order, 4, 8), _world.Actor(1, 6.3f, 5));
        friend.StopWandering();
        var visits = new HashSet<int>();
        guest.PlayWandering();
        for (var second = 0; second < 300; second++)
        {
            _world.Wait(1);
            // FindIndex gives -1 while the guest is between spots, so the set gains that value
            // too.
            visits.Add(Array.FindIndex(spots, spot => spot.Holder is not null));
        }

        // Index 1 must be missing: it is the spot beside the friend.
        Assert.Equal([-1, 0, 2], visits.Order());
    }

    [Fact]
    public void What_a_body_cannot_do_is_passed_over_and_the_rest_is_done()
    {
        var spot = Stop(6, 5);
        // Clapping comes first, so the guest can be seen at Idle on its spot only once that
        // command is behind it.
        spot.commands = [new(UpperBodyAction.Clapping, 1), new(UpperBodyAction.Idle, 3)];
        var guest = Bring(VIPWanderingOrder.Order, 6, 8);
        guest.PlayWandering();
        _world.Until(() => guest.CurUpperAction == UpperBodyAction.Idle && spot.Holder == guest);
        // The two waits lie on either side of the three seconds of Idle: after 2.5 the guest still
        // sits below the spot, after 3.5 it must have something new to do.
        _world.Wait(2.5);
        Assert.Equal(spot, guest.Object.Parent!.Get<VIPWanderingSpot>());
        _world.Wait(1);
        Assert.True(guest.MoveCommands.Count > 0 || guest.ActionCommands.Count > 0, "The round has ended");
    }

    [Fact]
    public void Somebody_without_spots_waits_until_there_is_one()
    {
        var guest = Bring(VIPWanderingOrder.Order, 6, 8);
        guest.PlayWandering();
        _world.Wait(5);
        // The spot appears only after five seconds of wandering, so a guest that looked for spots
        // just once, at the start, would never hold it.
        var spot = Stop(6, 5);
        _world.Until(() => spot.Holder == guest);
    }

    [Fact]
    public void Spots_that_call_are_served_in_turn()
    {
        var home = Stop(4, 4);
        var guest = Bring(VIPWanderingOrder.Order, 6, 8);
        guest.PlayWandering();
        VIPSpotController[] calls = [Call(8, 4), Call(12, 4)];
        // Both calls go out before any time passes, so the second has to be kept while the first
        // is served.
        Array.ForEach(calls, static call => call.RecvSpotEvent(SpotEventType.CallActors));
        foreach (var call in calls)
        {
            _world.Until(() => call.spots[0].Holder == guest);
            // The guest's own spot must be free while a call is served. It is taken again only
            // after both.
            Assert.Null(home.Holder);
        }

        _world.Until(() => home.Holder == guest);
    }

    [Fact]
    public void Visitors_are_received_one_after_another()
    {
        var spot = Stop(6, 5);
        // An Idle of 600 outlasts the limit of 400 below, so the stay doesn't simply run out while
        // visitors are awaited.
        spot.commands = [new(UpperBodyAction.Idle, 600)];
        var guest = Bring(VIPWanderingOrder.Order, 6, 5);
        (guest.isEnableActorInteraction, guest.interactionCooltime) = (true, 20);
        guest.casterCommands = [new(UpperBodyAction.Idle, 2)];
        guest.targetCommands = [new(UpperBodyAction.Idle, 3)];
        // Twelve points in three rows of four. The division is an integer one, so i = 5 gives x =
        // 1 and z = 1.5.
        _world.Area(8, 6, 1, [.. Enumerable.Range(0, 12).Select(static i => new Vector3(i % 4, 0, i / 4 * 1.5f))]);
        BaseActor[] friends = [_world.Actor(1, 12, 6), _world.Actor(2, 12, 8)];
        _world.Registry.PostInitialized();
        var last = (BaseActor?)null;
        var received = new List<(BaseActor Who, double When)>();
        _world.Until(() =>
        {
            // A friend counts as received while the first command in its queue is the guest's
            // target command.
            var visitor = Array.Find(friends, friend => friend.ActionCommands.TryPeek(out var deed) && deed == guest.targetCommands[0]);
            if (visitor is not null && visitor != last)
            {
                received.Add((visitor, TimeManager.Instance.time));
            }

            // Remembering the last sample, even when it is null, records one reception once. The
            // same friend coming back after a gap would be recorded again and fail the check for
            // different visitors.
            last = visitor;
            return received.Count == 2;
        }, 400);
        Assert.NotEqual(received[0].Who, received[1].Who);
        // Measured from start to start, the gap must be at least the cooltime of 20.
        Assert.True(received[1].When - received[0].When >= 20);
        _world.Until(() => spot.Holder == guest);
    }

    /// <summary>
    /// Puts a spot for the guest with one second of Idle. Tests that need another stay replace the
    /// commands before time advances.
    /// </summary>
    private VIPWanderingSpot Stop(float x, float z) =>
        _world.Put(new VIPWanderingSpot { targetVipID = Guest, commands = [new(UpperBodyAction.Idle, 1)] }, x, z);

    /// <summary>
    /// The slot is a scene object of its own at the controller's place, and the controller refers
    /// to it through its spots.
    /// </summary>
    private VIPSpotController Call(float x, float z)
    {
        var slot = new ActionSpot { commands = [new(UpperBodyAction.Idle, 1)], waitingRange = 0 };
        Host.Current.Scenes.Add(new SceneObject("Slot", slot) { LocalPosition = new Vector3(x, 0, z) });
        return _world.Put(new VIPSpotController { targetActorId = Guest, spots = [slot] }, x, z);
    }

    /// <summary>
    /// The guest gets its id from Init before it is registered in group 1, and is resumed only
    /// after that. Wandering is left to the caller.
    /// </summary>
    private VIPActor Bring(VIPWanderingOrder order, float x, float z)
    {
        var guest = new VIPActor { orderType = order };
        _world.Roster.Add(new SceneObject("Guest", guest) { LocalPosition = new Vector3(x, 0, z) });
        guest.Init(new ActorPrivateData(Guest), false);
        _world.Registry.ArrivedNavGroupActor(guest, 1);
        guest.Resume();
        guest.OnEnableInteraction();
        return guest;
    }
}
