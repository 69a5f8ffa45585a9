/*
 * Plays both visits' windows through taps, from the boxes and the coat to the cards, errands and
 * dishes of the pot. OpenWindow enters from the main menu and checks that the right visit is
 * shown, since both share E_UIType.EventUI. The tests then tap by text or object, wait for the
 * window to catch up and compare the screen with EventController and the bag. SeeGuest and Escape
 * carry a test back towards the main screen.
 */
using static Tindra.Tests.VisitStage;

namespace Tindra.Tests;

/// <summary>The windows of both visits, played with their real buttons.</summary>
public sealed partial class VisitWindowTests
{
    private const int Raincoat = EventController.RaincoatId;
    private const int Pot = EventController.PotId;
    /// <summary>
    /// Traveler ids of the guests: the whole coat brings Pluvo, the supper brings Dusko.
    /// </summary>
    private const int Pluvo = 10005, Dusko = 10006;

    private static EventController Visits => EventController.Instance;

    private static UIManager Screens => UIManager.Instance;

    /// <summary>
    /// True for either visit's window. Which one it is, GetCurrentEventUIId tells.
    /// </summary>
    private static bool IsWindowOpen => Screens.IsActivated(E_UIType.EventUI);

    [Fact]
    public void The_coat_is_sewn_from_boxes_and_its_owner_comes_in()
    {
        using var game = Play(FirstDays);
        OpenWindow(game, Raincoat);
        // Tap throws when it finds nothing to press, and there is nothing to take before the coat
        // is whole.
        Assert.Throws<InvalidOperationException>(() => game.Tap("Take"));
        var pressed = 0;
        while (!game.Text.Contains("Open the door", StringComparison.Ordinal))
        {
            // Bounds the loop, because pieces come by luck. Rounds that only wait for a key count
            // too.
            Assert.True(pressed++ < 200, "The coat does not become whole");
            // The window looks once a second.
            game.Wait(Visits.GetEventKeyCount(Raincoat) > 0 ? 1 : 61);
            // No key after a whole minute means that today's are used up. The flag brings a new
            // day without moving the clock, and the round starts over.
            if (Visits.GetEventKeyCount(Raincoat) == 0)
            {
                LocalUserInfo.Instance.IsNewDayForEvent = true;
                game.Wait(1);
                continue;
            }

            // Counted before the box, so that afterwards the coat may have at most one piece more.
            var before = Pieces();
            game.Tap("Plain box");
            game.Wait(1);
            game.Tap("All right");
            game.Wait(4);
            // A piece lies in its place, and never another one.
            var window = Screens.GetUI<Event_1_UI>(E_UIType.EventUI)!;
            // Compares the pieces shown in the window with those the controller has noted.
            Assert.Equal(Pieces(), window.puzzlePieces.Count(static piece => piece.Object.Active));
            Assert.InRange(Pieces(), before, before + 1);
        }

        game.Tap("Take");
        game.Until(static () => TravelerController.Instance.IsHaveTraveler(Pluvo), "Pluvo", 5);
        // The ticket 39004 is used up by the invitation and does not stay in the bag.
        Assert.Equal(0, InventoryController.Instance.GetItem(39004)!.Count);
        SeeGuest(game);
        // It can be opened again, and more boxes with it.
        OpenWindow(game, Raincoat);
        Assert.DoesNotContain("Open the door", game.Text, StringComparison.Ordinal);
        game.Tap("Gold box");
        game.Wait(1);
        Assert.True(Screens.IsActivated(E_UIType.GachaOpenUI));

        // Asks for pieces 1 to 5 one by one, independent of what the window shows.
        static int Pieces() => Enumerable.Range(1, 5).Count(static piece => Visits.CheckGetPuzzle(Raincoat, piece));
    }

    [Fact]
    public void Boxes_open_in_a_row_for_a_key_each_until_there_is_a_new_piece()
    {
        using var game = Play(FirstDays);
        OpenWindow(game, Raincoat);
        // The first entry is the number of keys, kept as text. The window sees it at its next
        // look, hence the second of waiting.
        Visits.Find(Raincoat)!.eventInfo[0] = "30";
        game.Wait(1);
        game.Tap("Plain box");
        var opened = 1;
        game.Wait(0.5);
        // This only hurries the first one.
        game.Tap("Next box");
        game.Wait(1.5);
        // Goes on while the button is there. On the first pass opened is 1, so 29 keys must be
        // left; had the hurrying tap opened a box of its own, there would be 28.
        for (; game.TryFind("Next box") is { } next; opened++)
        {
            Assert.Equal(30 - opened, Visits.GetEventKeyCount(Raincoat));
            game.Tap(next);
            game.Wait(1.5);
        }

        Assert.Equal(30 - opened, Visits.GetEventKeyCount(Raincoat));

        game.Wait(1);
        game.Tap("All right");
        game.Wait(8);
        // Exactly one piece lies in the coat, so the row ended with the first new one.
        Assert.Single(Screens.GetUI<Event_1_UI>(E_UIType.EventUI)!.puzzlePieces, static piece => piece.Object.Active);
    }

    [Fact]
    public void The_raincoat_stays_until_a_tip_for_its_box_is_paid()
    {
        using var game = Play(RaincoatsLastDay);
        OpenWindow(game, Raincoat);
        game.Tap("Silver box");
        game.Wait(3);
        // A day later the visit is over by the calendar, but the tip is still on the screen.
        game.Clock.Add(24 * 3600);
        game.Wait(CSVDataManager.Instance.constantData.guide_ad_show_time);
        // The open tip holds the visit. Without that, the box it pays for would belong to a visit
        // that has gone.
        Assert.True(Visits._CheckEventExist(Raincoat));
        game.Tap("All right");
        game.Wait(2);
        // The box is paid first and only then does the raincoat leave, so both must be true here
        // together.
        Assert.True(Screens.IsActivated(E_UIType.GachaOpenUI));
        Assert.False(Visits._CheckEventExist(Raincoat));
    }

    /// <summary>Who got the ticket from elsewhere, or the guest from an earlier visit, is paid for the whole coat and invites nobody twice.</summary>
    [Fact]
    public void Who_has_the_guest_already_gets_ruby_for_the_coat()
    {
        // Starts TestGame directly, because the guest has to be in the save before the game
        // begins.
        using var game = new TestGame(Player.WithFullBag with { Days = FirstDays, Also = static save => save.SaveLocalTravelerData(Pluvo, CSVDataManager.Instance.GetTravelerData(Pluvo)!) }) { Frame = 0.1 }.Play();
        game.Wait(1);
        OpenWindow(game, Raincoat);
        Visits.GetPuzzlePiece(Raincoat, 5);
        var ruby = MoneyDataController.Instance.GetTotalRuby();
        game.Wait(8);
        // The ruby comes once the window notices the whole coat, before Take is tapped.
        Assert.Equal(ruby + CSVDataManager.Instance.AttendanceData[0].replace_ruby_count, MoneyDataController.Instance.GetTotalRuby());
        Assert.Contains("It fits", game.Text, StringComparison.Ordinal);
        game.Tap("Take");
        game.Wait(1);
        // Nobody is invited, so Take leaves the window open, and the tap that follows shows that
        // it still answers.
        Assert.True(IsWindowOpen);
        game.Tap("Odds 1");
    }

    [Fact]
    public void The_pot_deals_three_cards_and_Escape_takes_the_present_before_it_leaves()
    {
        using var game = Play(BothDays);
        var bag = InventoryController.Instance;
        bag.AddItem(90001, 30, false);
        MoneyDataController.Instance.AddFreeRuby(100, true);
        // Seed, Vine and Chime are to be had.
        ((DataObject.LocalEvent2Data)Visits.GetEventLocalData(Pot)!).rewardGetInfo = "1_1;1_2;1_9;0_6;0_12;0_13";
        Visits.Init();
        game.Wait(1);
        OpenWindow(game, Pot);
        // The pot's window hides the top bar, unlike the raincoat's. It has to be back after the
        // last Escape.
        Assert.False(Screens.IsActivated(E_UIType.TopUI));
        game.Until(static () => Window.normalSlotBtn.Object.Active, "cards", 10);
        var (ruby, before) = (MoneyDataController.Instance.GetTotalRuby(), bag.GetItem(10018)!.Count);
        // The second number is the sum paid so far: the first card is free, the second costs 20
        // and the third 40, which makes 60.
        foreach (var (place, paid) in ((int, int)[])[(1, 0), (2, 20), (3, 60)])
        {
            game.Tap($"Place {place}");
            game.Wait(1);
            Assert.Equal(ruby - paid, MoneyDataController.Instance.GetTotalRuby());
        }

        // Three of the six cards were taken, and the other three are cleared away with them.
        Assert.Empty(Visits.GetEventRewardInfo(Pot)!);
        Assert.True(bag.GetItem(90002)!.Count >= 2 && bag.GetItem(90003)!.Count >= 2 && bag.GetItem(10018)!.Count > before);

        // Once more from beside the cards. Escape waits for the deal, takes the free one, goes back to the page, then to the world.
        game.Tap("Feed again");
        Escape(game);
        // The feeding cost 10 of 30, and all six cards still lie there: this Escape came during
        // the deal and took nothing.
        Assert.Equal((20, 6), (bag.GetItem(90001)!.Count, Visits.GetEventRewardInfo(Pot)!.Length));
        game.Until(static () => Window.normalSlotBtn.Object.Active, "cards", 10);
        Escape(game);
        // The second Escape takes the free card, which ends the deal. The third only changes the
        // panel, and the fourth closes the window.
        Assert.Empty(Visits.GetEventRewardInfo(Pot)!);
        Escape(game);
        Assert.True(IsWindowOpen && Window.basicPanel.Active && !Window.eventRewardPanel.Active);
        game.Wait(1);
        Escape(game);
        game.Wait(1);
        Assert.True(!IsWindowOpen && Screens.IsActivated(E_UIType.MenuUI) && Screens.IsActivated(E_UIType.TopUI));
    }

    [Fact]
    public void Cards_that_were_paid_for_lie_there_again_after_a_restart()
    {
        var game = Play(BothDays);
        InventoryController.Instance.AddItem(90001, 10, false);
        OpenWindow(game, Pot);
        game.Tap("Feed");
        // Too short for the cards to be laid out, so the restart falls between paying and
        // choosing.
        game.Wait(0.2);
        var cards = Visits.GetEventRewardInfo(Pot)!;
        game = Again(game, 60);
        OpenWindow(game, Pot);
        game.Until(static () => Window.normalSlotBtn.Object.Active, "cards", 10);
        // Same cards in the same order: a restart is no way to get a better deal.
        Assert.Equal(cards, Visits.GetEventRewardInfo(Pot)!);
        game.Tap("Place 1");
        game.Wait(1);
        // Taking the free card clears the deal, and the ten paid before the restart are neither
        // asked for again nor given back.
        Assert.Equal((0, 0), (Visits.GetEventRewardInfo(Pot)!.Length, InventoryController.Instance.GetItem(90001)!.Count));
        game.Dispose();
    }

    [Fact]
    public void Errands_pay_and_the_ladle_cooks_until_somebody_comes_to_supper()
    {
        using var game = Play(BothDays);
        var bag = InventoryController.Instance;
        OpenWindow(game, Pot);
        var errand = Visits.GetCurrentEventQuests(Pot)![0];
        QuestController.Instance.UpdateQuest(errand.QuestType, errand.MaxCount, 0);
        // Gives the window time to show the errand as done before its slot is tapped.
        game.Step(2);
        game.Tap(Window.eventQuestSlots[0].canGetBg);
        Assert.Equal(20, bag.GetItem(90001)!.Count);
        Assert.False(Window.eventQuestSlots[0].rewardBtnObj.Active);

        // New ones cost ruby before four hours are over. What is done and not taken yet is paid first.
        var second = Visits.GetCurrentEventQuests(Pot)![1];
        QuestController.Instance.UpdateQuest(second.QuestType, second.MaxCount, 0);
        var ruby = MoneyDataController.Instance.GetTotalRuby();
        game.Wait(1);
        game.Tap("New errands");
        // The second errand's 20 join the first 20, and the new errands cost 10 ruby. If they came
        // before the payment, those 20 would be lost.
        Assert.Equal((40, ruby - 10), (bag.GetItem(90001)!.Count, MoneyDataController.Instance.GetTotalRuby()));
        Assert.DoesNotContain(second, Visits.GetCurrentEventQuests(Pot)!);

        foreach (var (id, amount) in ((int, int)[])[(90002, 20), (90003, 20), (90004, 20), (10012, 1), (10008, 2), (10010, 2)])
        {
            bag.AddItem(id, amount, false);
        }

        game.Tap("The ladle");
        game.Wait(0.5);
        Assert.Contains("Cook first: 3", game.Text, StringComparison.Ordinal);
        // Pairs a dish's place in the list with the item it makes.
        foreach (var (dish, id) in ((int, int)[])[(0, 21012), (1, 23005), (2, 26006)])
        {
            game.Tap(Cook(dish));
            game.Wait(1);
            Assert.Equal(1, bag.GetItem(id)!.Count);
            game.Tap("All right");
            game.Wait(1);
        }

        // Of 20 each, the three dishes together use 10.
        Assert.Equal((10, 10, 10), (bag.GetItem(90002)!.Count, bag.GetItem(90003)!.Count, bag.GetItem(90004)!.Count));
        game.Tap(Cook(4));
        game.Until(static () => TravelerController.Instance.IsHaveTraveler(Dusko), "Dusko", 5);
        // The supper uses up the cooked 21012, and no 39006 remains once Dusko has come.
        Assert.Equal((0, 0), (bag.GetItem(21012)!.Count, bag.GetItem(39006)!.Count));
        SeeGuest(game);
        OpenWindow(game, Pot);
        game.Tap("The ladle");
        game.Wait(0.5);
        Assert.DoesNotContain("Dusko", game.Text, StringComparison.Ordinal);

        // Finds a dish by its place among the active slots, so hiding or reordering a slot shifts
        // these numbers.
        static SceneObject Cook(int dish) => Window.craftContentsTr.AllBelow<EventCraftSlot>(withInactive: false)[dish].craftBtn.Object;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_silver_box_opens_after_a_tip_or_a_ticket_and_rests(bool skips)
    {
        using var game = Play(FirstDays);
        InventoryController.Instance.AddItem(30008, skips ? 1 : 0, false);
        OpenWindow(game, Raincoat);
        game.Tap("Silver box");
        if (!skips)
        {
            // Still 5 while the tip is shown. A box counts only when it opens, so a tip broken off
            // costs none.
            Assert.Equal(5, Visits.GetBoxesToday(Raincoat, Event_Box_Open_Type.Ads));
            game.Wait(10);
            game.Tap("All right");
        }

        game.Until(static () => Screens.IsActivated(E_UIType.GachaOpenUI), "the box", 5);
        // With a ticket the one in the bag is spent; without one there was none to begin with.
        Assert.Equal((4, 0), (Visits.GetBoxesToday(Raincoat, Event_Box_Open_Type.Ads), InventoryController.Instance.GetItem(30008)!.Count));
        game.Wait(1);
        game.Tap("All right");
        game.Wait(1);
        // The rest lasts 30 minutes. A few seconds have passed, and only whole minutes are shown,
        // so it reads 29.
        Assert.Contains("Again in 29 min", game.Text, StringComparison.Ordinal);
        game.Tap("Silver box");
        game.Wait(1);
        // A tap while the box rests opens neither a tip nor a box.
        Assert.False(Screens.IsOpenPopup());
        game.Clock.Add(1800);
        game.Wait(1);
        Assert.Contains("Today: 4", game.Text, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(21012, Pot)]
    [InlineData(21008, Raincoat)]
    public void The_bag_leads_to_the_visit_that_gives_a_thing(int thing, int visit)
    {
        using var game = Play(BothDays);
        InventoryController.Instance.AddItem(thing, 1, false);
        game.Tap("Bag");
        game.Wait(1.5);
        game.Tap(Screens.GetUI<InventoryUI>(E_UIType.InventoryUI)!._menuTab._menuButtonList[1].Object);
        game.Wait(0.5);
        game.Tap(InventoryController.Instance.GetItem(thing)!.GetName());
        game.Wait(0.5);
        game.Tap(Screens.Object.AllBelow<ItemDetailInfo>(withInactive: false)[0]._btnShortcutEvent!);
        game.Wait(2);
        // The shortcut must open the visit that gives the thing, although both visits are here on
        // this day.
        Assert.Equal((true, visit), (IsWindowOpen, Visits.GetCurrentEventUIId()));
        Assert.Equal(visit == Raincoat, Screens.IsActivated(E_UIType.TopUI));
    }

    /// <summary>
    /// Only for tests that have opened the pot, because the raincoat's window is an Event_1_UI
    /// under the same type.
    /// </summary>
    private static Event_2_UI Window => Screens.GetUI<Event_2_UI>(E_UIType.EventUI)!;

    private static void OpenWindow(TestGame game, int visit)
    {
        // Taps do not count under the black screen. If there is none at all, the condition holds
        // as well.
        game.Until(static () => Screens.blackScreenUI is not { Object.Active: true }, "touches that count");
        game.Tap(Screens.menuUI!.eventBtnObj[CSVDataManager.Instance.GetEventData(visit)!.btnIdx].Object);
        game.Wait(2);
        Assert.Equal((true, visit), (IsWindowOpen, Visits.GetCurrentEventUIId()));
    }

    private static void Escape(TestGame game)
    {
        game.Host.Pointer.PressBack();
        game.Wait(0.7);
    }

    /// <summary>The film of the arrival, and who it is.</summary>
    private static void SeeGuest(TestGame game)
    {
        game.Until(static () => Screens.IsActivated(E_UIType.CommonResultUI), "the guest", 60);
        // The number of results is not fixed, so it taps until the window has closed.
        while (Screens.IsActivated(E_UIType.CommonResultUI))
        {
            // It shows one thing after the other.
            game.Wait(2);
            game.Tap("All right");
        }

        game.Until(static () => Screens.IsActivated(E_UIType.MenuUI) && Screens.IsActivated(E_UIType.TopUI), "the main screen", 20);
        game.Wait(2);
    }
}
