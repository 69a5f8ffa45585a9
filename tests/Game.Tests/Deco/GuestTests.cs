/*
 * Follows invited travelers from the invitation until they are home again. Whether somebody is on
 * the island is read from CurNavGroupId, and travelerDic tells who is invited. The first test goes
 * through the cards, a restart and an island without its gate; the second watches a full island
 * for 400 seconds; the third shuts a guest in with fences. The controllers are reached through
 * static instances, so they always speak for the game that is running.
 */
using Brambleworks.Interaction;
using DataObject;

namespace Tindra.Tests;

/// <summary>Guests of the island, from the bell at the gate on.</summary>
public static class GuestTests
{
    /// <summary>
    /// The navigation group of the island; elsewhere a traveler has another one.
    /// </summary>
    private const int Garden = 99;

    private static TravelerInviteController Guests => TravelerInviteController.Instance;

    private static DecoObjectController Island => DecoObjectController.Instance;

    [Fact]
    public static void Who_is_chosen_steps_through_the_gate_and_who_is_not_goes_home()
    {
        using var game = new TestGame(Player.WithIsland).Play();
        game.Wait(17);
        Ring();
        Card(1);
        Card(2);
        // Two places are open, and a card gives none back.
        Card(3);
        Card(1);
        game.Tap("Come over");
        game.Wait(2);
        // They come one after the other: after two seconds the first is inside and the second is
        // still on the way, to arrive a little later.
        Assert.Equal(Garden, Guests.travelerDic[1].CurNavGroupId);
        Assert.NotEqual(Garden, Guests.travelerDic[2].CurNavGroupId);
        // A sheet that opens unseen would take the main screen with it, and any screen that closes lets everybody be touched again.
        TouchManager.Instance.SetTouchOnOff(true);
        var seen = new Glance(game.Host).Things.FindAll(static one => one.Charm == Charm.Alive);
        Assert.NotEmpty(seen);
        foreach (var somebody in seen.Take(3))
        {
            game.Tap(somebody.At.X, somebody.At.Y);
        }

        // Guests on their way in must not react to a tap, so no sheet has opened.
        Assert.False(UIManager.Instance.IsOpen(E_UIType.TargetViewDetailUI));
        var behind = Guests.travelerDic[1].Object.Position;
        game.Wait(2);
        // Two seconds of walking: below 1.5 units the taps would have stopped the guest, and above
        // 4 it would have jumped.
        Assert.InRange(Vector3.Distance(behind, Guests.travelerDic[1].Object.Position), 1.5f, 4);
        Assert.Equal(Garden, Guests.travelerDic[2].CurNavGroupId);
        game.Wait(6);

        Ring();
        game.Tap("Guest");
        Card(3);
        game.Tap("Come over");
        game.Wait(8);
        // Traveler 3 has taken the place of 1, whose actor lives on outside the garden.
        Assert.Equal([2, 3], Guests.travelerDic.Keys.Order());
        Assert.NotEqual(Garden, TravelerController.Instance.GetActor(1)!.CurNavGroupId);

        using var next = game.Reopen().Play();
        next.Wait(1);
        Assert.Equal([2, 3], Guests.travelerDic.Keys.Order());
        // After a restart the guests are back in the garden within a second, with no new
        // invitation.
        Assert.All(Guests.travelerDic.Values, static guest => Assert.Equal(Garden, guest.CurNavGroupId));

        // The gate goes into the bag, and nobody with it.
        Island.SelectDecoObject(Island.DecoObjectInventory.GetDicDecoElements().Values.First(static piece => piece.TableData.id == 2).Object!.Object);
        // Works on the selected piece, so the gate has to be selected first.
        Island.UpdateSelectObjectUnBuild();
        next.Wait(1);
        Guests.RemoveInviteTraveler(3);
        Guests.AddInviteTraveler(4);
        // With the gate gone, traveler 4 still has to get into the garden.
        Guests.InviteAniStart([4]);
        next.Wait(1);
        Assert.Equal([2, 4], Guests.travelerDic.Keys.Order());
        Assert.All(Guests.travelerDic.Values, static guest => Assert.Equal(Garden, guest.CurNavGroupId));

        void Ring()
        {
            UIManager.Instance.Show(E_UIType.TravelerInviteUI);
            game.Wait(1);
        }

        // Finds the slot by its traveler, so Ring must have opened the screen before. Both helpers
        // act on the first game only.
        void Card(int traveler) => game.Tap(UIManager.Instance.Object.AllBelow<TravelerInviteSlot>(withInactive: false).Find(slot => slot.selectObj is not null && slot.travelerData.id == traveler)!.Object);
    }

    [Fact]
    public static void On_a_full_island_guests_use_what_stands_there_and_walk_through_nothing()
    {
        using var game = new TestGame(Player.WithEverything).Play();
        GamePlayManager.Instance.SetPlayMode(GamePlayMode.DecoObject);
        var (spots, used) = (Island.Object.AllBelow<ActionSpot>(), new HashSet<DecoObject>());
        for (var second = 0; second < 400; second++)
        {
            game.Wait(1);
            // Gathers every piece that had a guest on one of its spots at any of the checks, as no
            // single moment shows them all.
            used.UnionWith(spots.Where(static spot => spot.Holder is not null).Select(static spot => spot.Object.GetAbove<DecoObject>()!));
            foreach (var guest in Guests.travelerDic.Values)
            {
                // A guest busy with a piece may be inside its outline; one that walks or stands
                // may not.
                Assert.True(guest.IsOrderAction || !Island.Plan.IsTaken(guest.Object.Position, -0.15f), $"Guest {guest.actorId} stands in something at {guest.Object.Position} after {second} s");
            }
        }

        Assert.True(used.Count > 5, $"Only {string.Join(", ", used.Select(static piece => piece.Object.Name))}");
    }

    [Fact]
    public static void In_a_closed_garden_a_guest_strolls_and_still_gets_home()
    {
        // The invitation is put into the save before the start, so guest 1 is there without cards
        // or a walk through the gate.
        using var game = new TestGame(Player.WithIsland with { Also = static save => save.DecoInviteTraveler.Travelers.Add(new LocalDecoInviteTravelerInfo { travelerId = 1 }) }).Play();
        GamePlayManager.Instance.SetPlayMode(GamePlayMode.DecoObject);
        game.Wait(3);
        Island.AddDecoObject(6, 12);
        var middle = new Vector3(-34, 5, 12);
        // Two fences to a side close a square around the middle: the sides along x lie 2 units
        // off, and the turned ones 2.12.
        Fence(new(-1, 0, 2), 0);
        Fence(new(1, 0, 2), 0);
        Fence(new(-1, 0, -2), 0);
        Fence(new(1, 0, -2), 0);
        Fence(new(-2.12f, 0, 1), 90);
        Fence(new(-2.12f, 0, -1), 90);
        Fence(new(2.12f, 0, 1), 90);
        Fence(new(2.12f, 0, -1), 90);
        // Eight fences and the piece that stands from the start, so none was refused.
        Assert.Equal(9, Island.CurrentBuildCount);

        var guest = Guests.travelerDic[1];
        // Reset comes before the move, so that nothing the guest was doing carries on from the old
        // place.
        guest.Reset();
        guest.Object.Position = middle;
        guest.PlayWandering();
        var way = 0f;
        for (var second = 0; second < 240; second++)
        {
            var before = guest.Object.Position;
            game.Wait(1);
            var place = guest.Object.Position;
            way += Vector3.Distance(before, place);
            // 2.2 lies just beyond the fences at 2.12, so a guest may come up to them but not
            // pass.
            Assert.True(MathF.Abs(place.X - middle.X) < 2.2f && MathF.Abs(place.Z - middle.Z) < 2.2f, $"Out at {place} after {second} s");
            Assert.False(Island.Plan.IsTaken(place, 0));
        }

        Assert.True(way > 4, $"Only {way} units in four minutes");
        Guests.RemoveInviteTraveler(1);
        game.Wait(1);
        Assert.NotEqual(Garden, guest.CurNavGroupId);
        // The fences are about 3 units from the middle at most, so at 10 the guest has left
        // although no side was open.
        Assert.True(Vector3.Distance(guest.Object.Position, middle) > 10);

        // Each call sets one fence: select one that is not built, turn it, move it with a ray
        // straight down from 30 units above the place, build it and let it go. All steps after the
        // first act on the selection, so their order must stay.
        void Fence(Vector3 offset, float turn)
        {
            Island.SelectDecoObject(Island.DecoObjectInventory.GetDicDecoElements().Values.First(static one => one is { IsBuild: false, TableData.id: 6 }));
            Island.UpdateSelectObjectRotation(turn);
            Island.CheckDecoRaycast(new Ray(middle + offset + new Vector3(0, 30, 0), -Vector3.UnitY), false);
            Island.UpdateSelectObjectBuild();
            Island.UnSelectDecoObject(false);
        }
    }
}
