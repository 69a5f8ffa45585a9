/*
 * Tests how chests appear beside a TreasureFindEventBehavior, what they give to the bag, how long
 * they stand and what is found during an absence. Many tests build a spot with Shore in a game
 * from Quiet, use Dig to end an action there many times, and look for the result with Chest.
 * ForceMakeMaterialTreasureBox skips chance and waiting where only the chest itself matters.
 * Others let travelers find things in the full game, or end it with Kill and check what the next
 * one makes of the save. The controllers are global, so a game must be playing before the helpers
 * are used.
 */
using Brambleworks.Interaction;

namespace Tindra.Tests;

/// <summary>Little chests beside travelers, and what was found while nobody played.</summary>
public sealed class TreasureTests
{
    private const int Shell = 10005;

    [Fact]
    public void A_chest_stands_where_somebody_was_busy_waits_and_gives_its_thing_to_the_bag_once()
    {
        using var game = Quiet(Player.WithFullBag);
        var (bag, spot) = (InventoryController.Instance, Shore());

        // Not yet: something was found a moment ago.
        bag.GetMaterialElementByTreasure(Shell);
        Dig(spot, tries: 30);
        Assert.Null(Chest());

        // One second more than the pause that must lie between two finds, so only luck is left to
        // decide, and thirty tries take care of that.
        game.Wait(CSVDataManager.Instance.constantData.material_drop_term_by_online + 1);
        Dig(spot, tries: 30);
        var chest = Chest()!;
        // A spot with a chest makes no second one until the first is opened or gone.
        Assert.False(spot.canMakeTreasure);
        // Shorter than the 60 seconds a chest stands at this spot, so it must still be there to
        // tap.
        game.Wait(50);
        // The bag begins full, so both materials the spot can give are emptied out. The count
        // before is still measured, not taken to be 0.
        spot.materialdList.ForEach(id => bag.RemoveItem(id, bag.GetItem(id)!.Count));
        var before = spot.materialdList.Sum(id => bag.GetItem(id)!.Count);
        // The point is worked out while the chest stands, half a unit above its foot so that the
        // tap meets its body. The second tap lands on the same point, where the chest has just
        // been opened.
        var at = Camera.Main!.WorldToScreen(chest.Object.Position + new Vector3(0, 0.5f, 0));
        game.Tap(at.X, at.Y);
        game.Tap(at.X, at.Y);
        var found = spot.materialdList.Sum(id => bag.GetItem(id)!.Count) - before;
        // A find of 4, for example, may be shown as "x 4" or, in two halves, as "x 2".
        Assert.InRange(found, 1, 6);
        // A double find flies up in two halves.
        Assert.Matches($"x ({found}|{found / 2.0})\\b", game.Text);
        Assert.True(spot.canMakeTreasure);
        Assert.Null(Chest());
        Assert.True(LocalUserInfo.Instance.IsInventoryNewMarkCategory(MaterialElement.NewMarkCategory));

        // The pool gives the same chest again, and it can be opened again. One that nobody opens goes.
        spot.ForceMakeMaterialTreasureBox(Shell, 3);
        var shells = bag.GetItem(Shell)!.Count;
        // This is far beyond the 60 seconds of the spot, and a chest made by force must still be
        // there and pay exactly the 3 it was given.
        game.Wait(200);
        game.Tap(at.X, at.Y);
        Assert.Equal(shells + 3, bag.GetItem(Shell)!.Count);
        Dig(spot, tries: 30);
        Assert.NotNull(Chest());
        // A chest from digging does go by itself, one second after its time at the latest, and
        // frees the spot again.
        game.Wait(spot.treasureLifeTime + 1);
        Assert.Null(Chest());
        Assert.True(spot.canMakeTreasure);
    }

    /// <summary>Chests stand for minutes, also at the edge of the land and between things, and there may be one at every spot.</summary>
    [Fact]
    public void Nobody_stands_in_a_chest_and_none_covers_another()
    {
        using var game = Quiet(Player.WithEverything);
        var (finds, spots, chests) = (new List<TreasureFindEventBehavior>(), new List<ActionSpot>(), new List<TreasureElement>());
        game.Host.Stage.FindAll(finds);
        game.Host.Stage.FindAll(spots);
        // All spots get their chest at once, the tightest case for places that must not overlap.
        finds.ForEach(static spot => spot.ForceMakeMaterialTreasureBox(Shell, 1));
        game.Host.Stage.FindAll(chests);
        Assert.Equal(finds.Count, chests.Count);
        foreach (var chest in chests)
        {
            var place = chest.Object.Position;
            // Measured from the nearest find spot, since a chest does not say which one it belongs
            // to: close enough to be seen with it, but not on top of it.
            Assert.InRange(finds.Min(spot => Vector3.Distance(spot.Object.Position, place)), 1, 3);
            Assert.All(spots, spot => Assert.True(Vector3.Distance(spot.Object.Position, place) > 0.9f, $"{chest.Object.Path} stands at {spot.Object.Path}"));
            // The chest itself is let through first, because its distance to itself is 0.
            Assert.All(chests, other => Assert.True(other == chest || Vector3.Distance(other.Object.Position, place) > 0.9f, $"{chest.Object.Path} stands at {other.Object.Path}"));
        }
    }

    /// <summary>Gifts and letters wait for the find that the main quest asks for.</summary>
    [Fact]
    public void The_first_chest_comes_soon_and_the_next_ones_as_always()
    {
        // Steps of a tenth of a second keep the long waits below affordable.
        using var game = new TestGame(Player.WithSixPlaces with { Quest = 8 }) { Frame = 0.1 }.Play();
        game.Until(static () => Chest() is not null, "the first chest", 120);
        game.Wait(600);
        var chests = new List<TreasureElement>();
        // Counts the chests standing at this moment, since nobody opens any. The upper bound shows
        // that the early first chest does not make the later ones come faster.
        game.Host.Stage.FindAll(chests);
        Assert.InRange(chests.Count, 2, 6);
    }

    [Fact]
    public void Every_find_has_its_chest_and_some_hold_ideas()
    {
        using var game = Quiet(Player.WithIsland);
        game.Frame = 0.1;
        var (spot, ideas) = (Shore(), 0);
        // Must be in place before the first chest is opened, since ideas are counted only through
        // this message.
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.RecipeChange, _ => ideas++);
        for (var find = 0; find < 60; find++)
        {
            game.Wait(CSVDataManager.Instance.constantData.material_drop_term_by_online + 1);
            Dig(spot, tries: 30);
            Assert.NotNull(Chest());
            // Opened at once, because a waiting chest would block the spot and the next round
            // would find nothing new.
            Chest()!.GetTreasure();
        }

        Assert.InRange(ideas, 1, 15);
    }

    [Theory]
    [InlineData(0, ConstantValue.TUTORIAL_DECO_END)]
    [InlineData(2, ConstantValue.TUTORIAL_BASECAMP_ID)]
    public void Nothing_is_found_before_the_camp_stands_and_the_lessons_are_over(int camp, int pages)
    {
        // Each case lacks one thing: the first has the lessons but no camp, the second a camp but
        // lessons that stop early. Later pages are taken out of the save so that they do not count
        // as learned.
        using var game = Quiet(Player.WithFullBag with { CampLevel = camp, Pages = pages, Also = save => save.Tutorial.ClearTutorials.RemoveAll(page => page > pages) });
        game.Wait(100);
        Dig(Shore(), tries: 50);
        Assert.Null(Chest());
    }

    [Fact]
    public void Whoever_fishes_lands_a_find_now_and_then_once_finds_are_known()
    {
        using var game = new TestGame(Player.AfterFirstChapter) { Frame = 0.1 }.Play();
        var guests = TravelerController.Instance.travelerDic.Values;
        // Only a first value that gives the variable its type; the search below sets it anew at
        // every check, until a guest with a catch and exactly one chest at its spot is found.
        var lucky = guests.First();
        // Where no other chest waits.
        game.Until(
            () => (lucky = guests.FirstOrDefault(static guest => guest.animationController!.StateName(1) == "Catch" && guest.Object.Parent!.AllBelow<TreasureElement>(withInactive: false).Count == 1)) is not null,
            "a catch",
            5 * 3600);
        // The spot is kept now because the guest will move on and then have another parent.
        var (spot, bag) = (lucky!.Object.Parent!, InventoryController.Instance);
        var chest = Assert.Single(spot.AllBelow<TreasureElement>(withInactive: false));
        var place = chest.Object.Position;
        Assert.InRange(Vector3.Distance(place, spot.Position), 1, 3);
        // The nearest walkable point to the chest is the chest's own place, so it stands on ground
        // that can be reached.
        Assert.Equal(place, Walk.Nearest(place));

        // Then it is enough: nothing else is found here, and somebody else may come.
        game.Wait(4);
        Assert.NotEqual(spot, lucky.Object.Parent);
        Assert.Single(spot.AllBelow<TreasureElement>(withInactive: false));
        // A second chest at the same spot has to stand 1 to 3 units from the first, not inside it.
        spot.Get<TreasureFindEventBehavior>()!.ForceMakeMaterialTreasureBox(Shell, 1);
        Assert.All(spot.AllBelow<TreasureElement>(withInactive: false).Where(other => other != chest), other => Assert.InRange(Vector3.Distance(other.Object.Position, place), 1, 3));
        // Which thing the chest holds is not known here, so the whole bag is counted.
        var before = LocalUserInfo.Instance.Inventory.list.Sum(static thing => thing.cnt);
        chest.GetTreasure();
        Assert.InRange(LocalUserInfo.Instance.Inventory.list.Sum(static thing => thing.cnt) - before, 1, 6);

        var (animator, hook) = (lucky.animationController!, lucky.animationController!.Behaviors<TreasureResultBehavior>().Single());
        // Others look for things, too.
        game.Until(bag.CanFindTreasure, "a time for finds", 900);
        Assert.Contains(Bites(), static thing => thing != 0);
        // Taking back this one lesson must be enough to stop finds while fishing, although the
        // time for one has come.
        LocalUserInfo.Instance.Tutorial.ClearTutorials.Remove(ConstantValue.TUTORIAL_OPEN_TREASURE_BOX_END_ID);
        // Clears what the last roll may have left, so a value other than 0 could come only from
        // the new rolls.
        animator.SetInt(DefsAnimation.param_TreasureId, 0);
        Assert.All(Bites(), static thing => Assert.Equal(0, thing));

        // Enters the state sixty times and collects the thing chosen each time, so that chance
        // hardly matters.
        int[] Bites() => [.. Enumerable.Range(0, 60).Select(_ =>
        {
            hook.OnEntered(animator, 1, 0);
            return animator.GetInt(DefsAnimation.param_TreasureId);
        })];
    }

    [Fact]
    public void One_window_tells_what_was_found_meanwhile_and_the_rest_waits_for_its_end()
    {
        // The player left 36000 seconds, or ten hours, ago with an empty bag, so everything in the
        // bag afterwards was found meanwhile. Mornings lets the attendance window wait for its
        // turn as well.
        using var game = new TestGame(Player.WithIsland with { Mornings = true, Things = 0, Recipes = 0, Also = static save => save.User.offlineTreasureTime = GameTimer.Instance.CurrentTime - 36000 }).Play();
        game.Until(static () => UIManager.Instance.IsActivated(E_UIType.TreasureUI), "the finds");
        var bag = InventoryController.Instance;
        var tables = CSVDataManager.Instance;
        // The absence counts only up to a maximum, and the cast drops a find that is not complete.
        // There cannot be more kinds of things than finds.
        var most = (int)(tables.GetOffLineRewardMaxTime() / tables.constantData.material_drop_term_by_offline);
        var things = tables.MaterialData.Where(row => bag.IsHaveItem(row.id)).ToArray();
        Assert.InRange(things.Length, 1, most);
        Assert.All(things, row => Assert.Contains(bag.GetItem(row.id)!.GetName(), game.Text));
        game.Wait(3);
        Assert.False(UIManager.Instance.IsOpen(E_UIType.AttendanceUI));
        game.Tap("All right");
        game.Until(static () => UIManager.Instance.IsActivated(E_UIType.AttendanceUI), "the morning");

        // Nothing is found twice for the same hours, also when the game dies.
        var owned = things.Sum(row => bag.GetItem(row.id)!.Count);
        // Ends the game without a regular close, so the next one knows only what was already
        // saved. If the time of the last find were not among it, the same hours would pay again.
        using var next = game.Kill();
        next.Play();
        next.Wait(3);
        Assert.False(UIManager.Instance.IsOpen(E_UIType.TreasureUI));
        // The inventory is fetched anew, because the earlier variable belongs to the game that has
        // ended.
        Assert.Equal(owned, things.Sum(row => InventoryController.Instance.GetItem(row.id)!.Count));
    }

    /// <summary>Hours of play are no hours away, also when the game dies after them.</summary>
    [Fact]
    public void Who_was_there_all_the_time_has_missed_no_finds()
    {
        using var game = new TestGame(Player.WithIsland) { Frame = 0.1 }.Play();
        game.Wait(2);
        for (var minute = 0; minute < 180; minute++)
        {
            // Each round lets 58 seconds pass on the clock but plays a single frame of 0.1, so 180
            // rounds make almost three hours with little work.
            game.Clock.Add(58);
            game.Step();
        }

        game.Wait(1.2);
        var things = Things();
        using var next = game.Kill();
        next.Play();
        next.Wait(3);
        Assert.False(UIManager.Instance.IsOpen(E_UIType.TreasureUI));
        Assert.Equal(things, Things());

        static int Things() => LocalUserInfo.Instance.Inventory.list.Sum(static thing => thing.cnt);
    }

    /// <summary>Where nobody else looks for anything.</summary>
    private static TestGame Quiet(Player player) => new TestGame(player, toys: typeof(ToyWorld).Assembly).Play();

    private static TreasureFindEventBehavior Shore()
    {
        var (spot, eye) = (new TreasureFindEventBehavior { materialdList = [Shell, 10006], treasureLifeTime = 60 }, Camera.Main!.Object);
        // Fifty units straight ahead of the camera puts the chest on the screen, where a tap can
        // reach it. This needs a running game with a camera.
        Host.Current.Scenes.Add(new SceneObject("Shore", spot) { LocalPosition = eye.Position + eye.Forward * 50 });
        return spot;
    }

    /// <summary>So often that luck no longer matters.</summary>
    private static void Dig(TreasureFindEventBehavior spot, int tries)
    {
        for (var i = 0; i < tries; i++)
        {
            spot.OnEndAction(TravelerController.Instance.GetFirstActor()!, UpperBodyAction.Fishing);
        }
    }

    /// <summary>
    /// Gives whichever chest is found first, or null, so it is clear only while no more than one
    /// stands.
    /// </summary>
    private static TreasureElement? Chest() => Host.Current.Stage.Find<TreasureElement>();
}
