/*
 * Plays the craft bench in a running game, from starting a craft to taking the piece, and checks
 * that materials, ruby and results are each counted once. The static helpers look up the save
 * record, the screen and the slot anew on each use, so they also fit a game that replaced the
 * first one. Open brings up the bench and must come before Screen or Place is used, and Die swaps
 * the running game for a successor. Many steps are called twice in a row on purpose, as the second
 * call must change nothing.
 */
using DataObject;

namespace Tindra.Tests;

/// <summary>Tibor's bench, step by step: nothing is lost and nothing is made twice.</summary>
public sealed class BenchTests : IDisposable
{
    private const int Tibor = 5001, Slot = 0, Wick = 26009;

    /// <summary>
    /// Tibor is written into the save before the game starts, so he is in the camp from the
    /// beginning. The 30 things and 20 ruby are the numbers that later checks subtract from.
    /// </summary>
    private static readonly Player Maker = Player.WithSixPlaces with
    {
        Things = 30, Ruby = 20, Also = static save => save.SaveLocalTravelerData(Tibor, CSVDataManager.Instance.GetTravelerData(Tibor)!),
    };

    /// <summary>
    /// Not readonly, because Die and the quest test put another game here. Dispose ends whichever
    /// one is current.
    /// </summary>
    private TestGame _game = new TestGame(Maker) { Frame = 1 / 30.0 }.Play();

    private static LocalCraftInfoItem Record => LocalUserInfo.Instance.Craft.infoList.Find(static slot => slot.slotIdx == Slot)!;

    /// <summary>
    /// Follows the record's current craft id, so it can change once a craft is over. Tests that
    /// need the old values copy it first.
    /// </summary>
    private static CraftData Craft => CSVDataManager.Instance.GetCraftDataById(Record.data.id)!;

    private static CraftUI Screen => UIManager.Instance.GetUI<CraftUI>(E_UIType.CraftUI)!;

    /// <summary>
    /// Picks the slot by its position among the visible ones, so the bench must be open and the
    /// lesson's slot must not be showing.
    /// </summary>
    private static CraftSlot Place => Screen.contentTr.AllBelow<CraftSlot>(withInactive: false)[Slot];

    private static int Clothes => LocalUserInfo.Instance.Inventory.AccessoryAccumulationCount;

    /// <summary>
    /// Watches only the first material of the craft.
    /// </summary>
    private static int Parts => InventoryController.Instance.GetItem(Craft.material_id1)!.Count;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_craft_goes_on_through_a_dead_game_and_ends_in_one_thing()
    {
        Open();
        var (craft, clothes) = (Craft, Clothes);
        Place.StartCraft();
        // The second start meets a craft that is already running, so the materials are paid once.
        Place.StartCraft();
        Assert.Equal((CraftSlotState.Crafting, 30 - craft.material_amount1), (Record.data.currentState, Parts));
        _game.Wait(1.5);
        Assert.Contains("Do not talk to Tibor now.", _game.Text);

        // The game dies in the middle of the craft. Its successor must go on with the same craft
        // and neither give the materials back nor take them again.
        Die(secondsLater: 60);
        Assert.Equal((CraftSlotState.Crafting, craft.id, 30 - craft.material_amount1), (Record.data.currentState, Record.data.id, Parts));
        var marks = _game.Host.Stage.Find<SpecialTravelerUI_CraftSlot>()!;
        Assert.Equal((true, false), (marks.craftingMarkObj.Active, marks.craftEndMarkObj.Active));

        // The whole craft time passes in the background. With the 60 seconds from before that is
        // more than enough, so the mark changes from crafting to finished without the bench being
        // opened.
        _game.Minimize(craft.craft_time);
        _game.TakeFinds();
        Assert.Equal((false, true), (marks.craftingMarkObj.Active, marks.craftEndMarkObj.Active));
        Open();
        Assert.Equal(CraftSlotState.Complete, Record.data.currentState);
        _game.Tap("Take it");
        // The button has already taken the piece, so this call finds an empty slot and the clothes
        // rise by one only.
        Place.Collect();
        Assert.Equal((clothes + 1, CraftSlotState.ReadyCraft), (Clothes, Record.data.currentState));
        _game.Wait(1);
        // Tibor holds the finished piece in his hand for a while and has put it away some seconds
        // later.
        Assert.Single(InHand());
        _game.Wait(8);
        Assert.Empty(InHand());
        // One more death right after taking shows that the piece is saved and the slot does not
        // offer it again.
        Die(secondsLater: 0);
        Assert.Equal((clothes + 1, CraftSlotState.ReadyCraft), (Clothes, Record.data.currentState));
    }

    [Fact]
    public void Ruby_and_a_tip_finish_it_once()
    {
        Open();
        var wallet = MoneyDataController.Instance;
        Place.StartCraft();
        // Empties the purse, so the paid finish has to be refused and the craft goes on.
        wallet.UseRuby(20, true);
        Place._ForceCompleteCraft(false);
        Assert.Equal((0, CraftSlotState.Crafting), (wallet.GetTotalRuby(), Record.data.currentState));
        wallet.AddFreeRuby(20, true);
        Place._ForceCompleteCraft(false);
        // The craft is complete after the first payment, so the second call costs nothing and 19
        // of the 20 ruby remain.
        Place._ForceCompleteCraft(false);
        Assert.Equal((20 - 1, CraftSlotState.Complete), (wallet.GetTotalRuby(), Record.data.currentState));

        // A tip that ends when its craft has been taken and another one runs.
        Place.Collect();
        InventoryController.Instance.RemoveItem(ShopManager.Instance.subscribeItemId, 3);
        Place.StartCraft();
        var place = Place;
        place._ForceCompleteCraft(true);
        // The slot is set back while the tip is still showing. When the tip ends it must not
        // complete a craft that is no longer there.
        LocalUserInfo.Instance.UpdateCraftDataInfo(Slot, CraftSlotState.ReadyCraft);
        // The show time comes from the game's constants, so the wait follows it, with three
        // seconds to spare.
        _game.Wait(CSVDataManager.Instance.constantData.guide_ad_show_time + 3);
        _game.Tap("All right");
        _game.Wait(1);
        Assert.Equal(CraftSlotState.ReadyCraft, Record.data.currentState);
    }

    [Fact]
    public void The_quest_rings_what_can_be_pressed_for_it()
    {
        const int makeOne = 17;
        // The game from the field has no quest set, so it is replaced before anything is opened.
        _game.Dispose();
        _game = new TestGame(Maker with { Quest = makeOne, Places = 12 }) { Frame = 1 / 30.0 }.Play();
        Open();
        var places = Screen.contentTr.AllBelow<CraftSlot>(withInactive: false);
        // Both places are open and materials are there, so a craft can be started in either of
        // them.
        Assert.True(IsRinged(places[0]) && IsRinged(places[1]));
        foreach (var part in CSVDataManager.Instance.MaterialData)
        {
            // A material the player never had has no count, and 0 is taken for it.
            InventoryController.Instance.RemoveMaterialItem(part.id, InventoryController.Instance.GetMaterialItem(part.id)?.Count ?? 0);
        }

        _game.Wait(0.5);
        Assert.False(IsRinged(places[0]) || IsRinged(places[1]));

        // A finished craft can be pressed without any materials, so this place is ringed again.
        // SetData hands the changed record to the slot on the screen.
        LocalUserInfo.Instance.UpdateCraftDataInfo(1, CraftSlotState.Complete);
        places[1].SetData(LocalUserInfo.Instance.Craft.infoList.Find(static slot => slot.slotIdx == 1)!);
        Assert.True(IsRinged(places[1]));
        UIManager.Instance.ClosePopupQueue();
        _game.Wait(3);
        Open();
        Screen.contentTr.AllBelow<CraftSlot>(withInactive: false)[1].Collect();
        _game.Wait(1);
        Assert.True(QuestController.Instance.QuestHandler.GetQuest()!.IsClearQuest());
        // Taking the piece fulfils the quest, and with that the rings have to go.
        Assert.DoesNotContain(Screen.contentTr.AllBelow<CraftSlot>(withInactive: false), IsRinged);

        // A ring can be live and still be invisible, so its alpha is checked as well.
        static bool IsRinged(CraftSlot place) => place.Object.AllBelow<QuestHighlightComponent>(withInactive: false).Any(static mark => mark._mark is { IsLive: true } ring && ring.Get<Image>()!.Color.A > 0);
    }

    [Fact]
    public void Whatever_is_missing_tells_where_it_is_found()
    {
        Open();
        _game.Tap("Needs");
        _game.Wait(1);
        Assert.Contains("Where somebody sat", _game.Text);
    }

    [Fact]
    public void More_room_waits_for_its_place_and_costs_materials_once()
    {
        Open();
        var (bag, record) = (InventoryController.Instance, LocalUserInfo.Instance.Craft.infoList.Find(static slot => slot.slotIdx == 2)!);
        Assert.Contains("Lantern pier first", _game.Text);
        var place = Screen.contentTr.AllBelow<CraftSlot>(withInactive: false)[2];
        // The place for this slot is not open yet, so the click changes nothing and all 30
        // materials stay.
        place.OnClickUnlockSlot();
        Assert.Equal((false, 30), (record.isOpen, bag.GetItem(10007)!.Count));

        LocalUserInfo.Instance.SaveLocalTravelData(7, 1);
        TravelAreaController.Instance.GetTravelElement(7)?.OpenTravel();
        if (!CSVDataManager.Instance.CanOpenCraftSlot(2))
        {
            // The place is not built yet.
            return;
        }

        place.SetData(record);
        place.OnClickUnlockSlot();
        // The first click opens the slot for 10 of item 10007, and the second must not take
        // another 10.
        place.OnClickUnlockSlot();
        Assert.Equal((true, 20, CraftSlotState.ReadyCraft), (record.isOpen, bag.GetItem(10007)!.Count, record.data.currentState));
    }

    [Fact]
    public void The_lesson_has_a_place_of_its_own_and_can_be_begun_anew()
    {
        Open();
        Screen.ShowTutorialSlot();
        _game.Wait(0.5);
        Assert.Contains("Wick", _game.Text);
        // The lesson's slot takes the place of the ordinary ones, so the text of the locked slot
        // is gone until CloseTutorialSlot.
        Assert.DoesNotContain("Lantern pier first", _game.Text);
        var (bag, twigs) = (InventoryController.Instance, InventoryController.Instance.GetItem(10002)!.Count);
        _game.Tap("Make it");
        Assert.Equal(twigs - 2, bag.GetItem(10002)!.Count);
        Screen.ShowTutorialSlot();
        // Beginning anew returns the two twigs the first try used, so the lesson can be repeated
        // without loss.
        Assert.Equal(twigs, bag.GetItem(10002)!.Count);
        _game.Wait(1);
        _game.Tap("Make it");
        _game.Wait(1);
        _game.Tap("UpgradeButton_Click");
        // Finishing at once is free in the lesson, so the 20 ruby are untouched.
        Assert.Equal(20, MoneyDataController.Instance.GetTotalRuby());
        _game.Wait(1);
        _game.Tap("Take it");
        Assert.True(bag.IsHaveItem(Wick));
        Screen.CloseTutorialSlot();
        _game.Wait(1);
        Assert.Contains("Lantern pier first", _game.Text);
    }

    /// <summary>
    /// The first two rows go through a button on the close look. The null row opens the shop by
    /// code and names the page it was called from.
    /// </summary>
    [Theory]
    [InlineData("Skill", E_UIType.CraftUI)]
    [InlineData("Bag", E_UIType.InventoryUI)]
    [InlineData(null, E_UIType.ShopUI)]
    public void Whoever_comes_from_a_close_look_goes_back_to_it(string? button, E_UIType page)
    {
        _game.Wait(2);
        UIManager.Instance.Show(E_UIType.TargetViewDetailUI, new UI.UIParamTargetView(UI.TargetViewPathInType.Direct, TravelerController.Instance.GetActor(Tibor)!, null));
        _game.Wait(4);
        if (button is null)
        {
            // As the wardrobe does.
            ShopManager.Instance.OpenShopUI(ShopCategoryType.DailySale, E_UIType.ItemAccessoryUI);
        }
        else
        {
            _game.Tap(UIManager.Instance.GetUI<TargetViewDetailUI>(E_UIType.TargetViewDetailUI)!.Object.FindBelow(button)!);
        }

        _game.Wait(2);
        Assert.True(UIManager.Instance.IsActivated(page));
        // Where there are prices, there is the purse.
        Assert.Contains("1.23B", _game.Text);
        UIManager.Instance.ClosePopupQueue();
        _game.Wait(2);
        // The first close goes back one page only: the visited page is shut and the close look is
        // active again. The main screen, known by its Landmarks, appears after the second.
        Assert.Equal((false, true), (UIManager.Instance.IsOpen(page), UIManager.Instance.IsActivated(E_UIType.TargetViewDetailUI)));
        Assert.DoesNotContain("Landmarks", _game.Text);
        UIManager.Instance.ClosePopupQueue();
        _game.Wait(3);
        Assert.Contains("Landmarks", _game.Text);
        Assert.Contains("1.23B", _game.Text);
    }

    /// <summary>The close look ends when the bench opens.</summary>
    [Fact]
    public void From_a_friend_over_the_bag_to_the_bench_and_back_to_the_main_screen()
    {
        _game.Wait(2);
        _game.Tap("Favorite");
        _game.Wait(2);
        _game.Tap("Bag");
        _game.Wait(1);
        UIManager.Instance.GetUI<InventoryUI>(E_UIType.InventoryUI)!._itemDetailInfo.OnClickShortcutMaking();
        _game.Wait(2);
        Assert.True(UIManager.Instance.IsActivated(E_UIType.CraftUI));
        _game.Host.Pointer.PressBack();
        _game.Wait(3);
        // The tap itself is the check that the main screen is back and can be used.
        _game.Tap("Shop");
    }

    [Fact]
    public void A_clock_that_was_ahead_holds_no_craft_up()
    {
        Open();
        Place.StartCraft();
        var (save, now) = (LocalUserInfo.Instance, GameTimer.Instance.CurrentTime);
        save.User.lastUpdate = now + 86400 + 100;
        // The craft began 100 seconds before the last update, both a day ahead. FollowClock moves
        // the start by the 86500 seconds the save was ahead, which gives now - 100 and keeps the
        // time already worked.
        Record.data.craftStartTime = now + 86400;
        save.FollowClock(now);
        Assert.Equal(now - 100, Record.data.craftStartTime, 1);
    }

    /// <summary>What Tibor holds out.</summary>
    private static IEnumerable<AccessoryPart> InHand() =>
        TravelerController.Instance.GetActor(Tibor)!.Object.AllBelow<AccessoryPart>().Where(static thing => thing.pivot == AttachPivotType.RightHand);

    private void Open()
    {
        _game.Wait(2);
        _game.Tap("To the bench");
        // The screen counts as activated while it is still opening, so both states are awaited.
        _game.Until(static () => Screen is { IsActivated: true, IsOpening: false }, "the bench");
    }

    private void Die(double secondsLater)
    {
        var last = _game;
        _game = last.Kill();
        last.Dispose();
        _game.Host.Enter();
        // The clock is moved before Play, so the new game starts with that time already gone and
        // has to catch up from the save.
        _game.Clock.Add(secondsLater);
        _game.Play();
        _game.TakeFinds();
    }
}
