/*
 * Drives the shop in a running game, partly by tapping labels as a player would and partly by
 * calling the managers directly. The tests read the result from the screen text, the wallet, the
 * bag and the saved user. They work on _game, and those that need time to pass between two starts
 * replace it through Restart or a local Change, while Minimize lets time pass within one run. The
 * two tests that begin with a full bag play a second game of their own. Waits between the steps
 * matter, because windows, rewards and arrivals need game time before they can be checked.
 */
using UI;

namespace Tindra.Tests;

public sealed class ShopTests : IDisposable
{
    /// <summary>
    /// Not readonly, because a reopened game takes its place. The sums in the tests start from
    /// these 300 ruby: 300 - 40 = 260 after a purchase, and 300 + 10 = 310 after package 21.
    /// </summary>
    private TestGame _game = new TestGame(Player.WithSixPlaces with { Pages = ConstantValue.TUTORIAL_DO_CRAFT_ID, Quest = 12, Ruby = 300 }).Play();

    /// <summary>
    /// Looked up at each use, so a test that has restarted doesn't hold on to the object of the
    /// closed game.
    /// </summary>
    private static ShopSubscribe Round => (ShopSubscribe)ShopManager.Instance.GetShopBase(ShopCategoryType.Subscribe, 22)!;

    /// <summary>
    /// Stands at 1 without a round and at 1.2 during one, which is how the tests see that the
    /// effect comes and goes.
    /// </summary>
    private static float LongerHours => SkillController.Instance.GetSkillEffectValue(E_SkillEffectType.IncreaseOfflineReward);

    /// <summary>
    /// Counts the tickets that replace a tip. Packages and rounds add to them, so the number shows
    /// whether a gift was given once or twice.
    /// </summary>
    private static int Skips => InventoryController.Instance.GetItem(30008)!.Count;

    private static int TipsHeard => LocalUserInfo.Instance.User.adPoint;

    public void Dispose() => _game.Dispose();

    /// <summary>By hand, with the buttons that a player has.</summary>
    [Fact]
    public void A_parcel_for_a_tip_a_thing_for_ruby_and_ten_tips_for_ruby()
    {
        // Checked before the shop opens, while the free parcel is still waiting.
        Assert.True(HasBadge());
        ShopManager.Instance.OpenShopUI(ShopCategoryType.None, E_UIType.MenuUI);
        _game.Wait(1.5);
        _game.Tap("Free");
        _game.Wait(1);
        Assert.Contains("Three things. One of them rattles.", _game.Text);
        _game.Tap(Window()._purchasePopup._adsButton.Object);
        // Long enough for the tip to run its full time, since "All right" can only end it
        // afterwards.
        _game.Wait(8.5);
        _game.Tap("All right");
        _game.Wait(6);
        Assert.Contains("Small parcel", _game.Text);
        _game.Tap("All right");
        _game.Wait(1.5);
        // The one tip just heard is the first of the twenty points, and the next line shows the
        // wait for another free parcel already running.
        Assert.Contains("1p / 20p", _game.Text);
        Assert.Contains("1 h 59 min", _game.Text);

        // The label is the price: 300 - 40 leaves the 260 ruby checked below.
        _game.Tap("40");
        _game.Wait(1);
        _game.Tap(Window()._purchasePopup._normalButton.Object);
        _game.Wait(2.5);
        Assert.Equal(260, MoneyDataController.Instance.GetTotalRuby());
        Assert.Contains("You have it", _game.Text);

        // One point from the parcel's tip and nine from here make the ten that the exchange takes.
        // It pays 30 ruby, so 260 becomes 290 and the points fall back to 0.
        LocalUserInfo.Instance.AddPoint(9);
        _game.Wait(1);
        Assert.Contains("10p / 20p", _game.Text);
        _game.Tap("x30 ruby");
        _game.Wait(2);
        Assert.Equal((290, 0), (MoneyDataController.Instance.GetTotalRuby(), TipsHeard));

        static bool HasBadge() => GamePlayManager.Instance.GameAlarmController!.IsAlarm(E_AlarmType.Shop);
    }

    /// <summary>The whale's new skin closes the shop to be seen, whatever offer the player has opened meanwhile.</summary>
    [Fact]
    public void An_offer_that_outlasts_the_shop_leads_to_the_whole_main_screen()
    {
        ShopManager.Instance.OpenShopUI(ShopCategoryType.None, E_UIType.MenuUI);
        _game.Wait(1.5);
        // Opened over the shop, so that the shop can be closed beneath it and the offer is the
        // last window left.
        UIManager.Instance.Show(E_UIType.SubscribePopupUI, new UIParamShopSubscribeData(PackageSubscribePathInType.Shop, Round));
        _game.Wait(1);
        UIManager.Instance.Close(E_UIType.ShopUI);
        _game.Wait(1);
        _game.Tap("Not now");
        _game.Wait(1);
        // No assertion follows: the test counts on this tap failing if the main screen's buttons
        // haven't come back.
        _game.Tap("Music");
    }

    /// <summary>Whoever only looks at the title has not had his morning, and finds it when he plays.</summary>
    [Theory]
    [InlineData("at the title")]
    [InlineData("without the server")]
    public void Each_of_the_thirty_mornings_brings_its_share(string begins)
    {
        // The purchase itself brings the first ticket, so the numbers to compare with are taken
        // only after it.
        ShopManager.Instance.GetShopBase(ShopCategoryType.Package, 21)!.BuyItem();
        _game.Wait(3);
        var (skips, sale) = (Skips, Sale());
        Change(_game.Reopen(24 * 3600));
        // The new day is first met at the title alone, without Play, and the game is closed again.
        // The next start, a minute later, must still find the morning unpaid.
        if (begins == "at the title")
        {
            _game.Boot(static () => Main.Instance.isTutorialSkip = true);
            _game.Wait(2);
            Change(_game.Reopen(60));
        }

        // In the other case the server is away just while the game starts and is back straight
        // after. The 30 seconds below leave time for the morning to arrive late.
        _game.Host.Web.Reachable = begins == "at the title";
        _game.Play();
        _game.Host.Web.Reachable = true;
        _game.Wait(30);
        Assert.Equal(skips + 1, Skips);
        Assert.NotEqual(sale, Sale());
        // A second start on the same day must not pay again, so the count stays at skips + 1.
        Change(_game.Reopen(60));
        _game.Play();
        _game.Wait(2);
        Assert.Equal(skips + 1, Skips);

        // Joins the ids in their order, so that two days' sales can be compared as one string.
        static string Sale() => string.Join(' ', LocalUserInfo.Instance.Shop.listDailyAccItem.Select(static item => item.id));

        // The argument is evaluated first, so Reopen still works on the living game before it is
        // disposed. Unlike Restart this does not call Play, which lets the caller stay at the
        // title or cut off the server beforehand.
        void Change(TestGame next)
        {
            _game.Dispose();
            _game = next;
            _game.Host.Enter();
        }
    }

    /// <summary>The shop lies below the package's own card when it is taken.</summary>
    [Fact]
    public void A_package_leaves_the_shelf_and_its_ruby_lights_the_prices()
    {
        // A little less than the parcel costs.
        MoneyDataController.Instance.UseRuby(310 - (int)ShopManager.Instance.GetShopBase(ShopCategoryType.RandomItemBox, 28)!.shopData.Price, true);
        ShopManager.Instance.OpenShopUI(ShopCategoryType.Package, E_UIType.MenuUI);
        _game.Wait(1.5);
        // Of 300 ruby, 310 less the price has been spent, which leaves the player 10 short of the
        // parcel.
        Assert.False(IsLit(28));
        _game.Tap(ShopManager.Instance.GetShopItemBase(ShopCategoryType.Package, 15)!.buyButton.Object);
        _game.Wait(1);
        _game.Tap("Free");
        _game.Wait(1);
        // The package has left the shelf, so it has no item any more. Its ruby closes the gap of
        // 10, and the parcel's price lights up without the shop being reopened.
        Assert.Null(ShopManager.Instance.GetShopItemBase(ShopCategoryType.Package, 15));
        Assert.True(IsLit(28));

        // Whatever takes it: here it is nothing of the shop's.
        MoneyDataController.Instance.UseRuby(30, false);
        // The colour follows within a moment of game time, not inside UseRuby's own call as far as
        // this test asks.
        _game.Wait(0.1);
        Assert.False(IsLit(28));

        static bool IsLit(int parcel)
        {
            // Fetched anew at each call, since the shelf may have been rebuilt after a purchase.
            // The second background colour is the one taken as lit.
            var item = ShopManager.Instance.GetShopItemBase(ShopCategoryType.RandomItemBox, parcel)!;
            return item.priceBg.Color == item.priceBgColor[1];
        }
    }

    /// <summary>The shop's badge may mean something that is out of sight.</summary>
    [Fact]
    public void A_button_at_the_foot_leads_to_what_is_free_further_down()
    {
        ShopManager.Instance.OpenShopUI(ShopCategoryType.None, E_UIType.MenuUI);
        _game.Wait(1.5);
        var touches = 0;
        // Nine is only a stop for a button that never goes away. The range below then fails at 9,
        // and also at 0, when the button was never there.
        for (; touches < 9 && _game.TryFind("Further down") is { } button; touches++)
        {
            _game.Tap(button);
            _game.Wait(1.5);
        }

        Assert.InRange(touches, 1, 8);
        // The free thing is tapped by its object, to show that the scrolling has brought it within
        // reach.
        _game.Tap(ShopManager.Instance.GetShopItemBase(ShopCategoryType.Currency, 1)!.buyButton.Object);
    }

    /// <summary>
    /// Follows one round through purchase, restart, two days away, its end and a second purchase.
    /// The five tickets are a gift for the first time only, while the guest and the longer hours
    /// belong to the round and go with it.
    /// </summary>
    [Fact]
    public void A_round_begins_ends_and_begins_again_without_a_second_gift()
    {
        // Opened only so that the purchase has a window to close before the guest arrives.
        UIManager.Instance.Show(E_UIType.TravelerUI);
        _game.Wait(1);
        Round.BuyItem();
        // It comes by train, and the film has its time.
        _game.Until(static () => TravelerController.Instance.IsHaveTraveler(10004), "the guest");
        Assert.Equal((5, 1.2f), (Skips, LongerHours));
        // Wherever it was asked for: the arrival is to be seen.
        Assert.False(UIManager.Instance.IsOpen(E_UIType.TravelerUI));
        _game.Wait(10);

        // Neither another start nor another day makes more of it.
        Restart();
        Assert.True(TravelerController.Instance.IsHaveTraveler(10004));
        _game.Minimize(TimeSpan.FromDays(2).TotalSeconds);
        _game.Wait(2);
        Assert.Equal((5, 1.2f), (Skips, LongerHours));

        // The same window that sells a round offers to end it while one is running.
        UIManager.Instance.Show(E_UIType.SubscribePopupUI, new UIParamShopSubscribeData(PackageSubscribePathInType.Shop, Round));
        _game.Wait(1);
        Assert.Contains("Corri moves out", _game.Text);
        _game.Tap("End the round");
        _game.Wait(1);
        // Ending takes back the guest and the factor of 1.2, but the five tickets stay with the
        // player.
        Assert.Equal((false, 5, 1f), (TravelerController.Instance.IsHaveTraveler(10004), Skips, LongerHours));

        Round.BuyItem();
        // Checked without any wait: the round and its hours count at once, and the tickets stay at
        // 5 instead of rising to 10.
        Assert.Equal((true, 5, 1.2f), (LocalUserInfo.Instance.Shop.isSubscribe, Skips, LongerHours));

        // Nobody waits for the train: next morning Corri lives here, and every place earns for one more guest.
        var (gold, guests) = (MoneyDataController.Instance.GetGoldPerSecond(), TravelerController.Instance.GetTravelVisitBonus());
        _game.Minimize(TimeSpan.FromDays(1).TotalSeconds);
        _game.Wait(2);
        // The guest's effect is taken as a ratio, so the test needs no fixed figure. If the bonus
        // went from 1 to 1.1, then 1000 gold a second would have to become 1100, give or take 1.
        var more = TravelerController.Instance.GetTravelVisitBonus() / guests;
        Assert.True(more > 1);
        Assert.Equal((double)gold * more, (double)MoneyDataController.Instance.GetGoldPerSecond(), (double)gold * 0.001);
    }

    /// <summary>
    /// Two purchases make a bonus of 2. Starting again must restore that number and not add it to
    /// itself, and two restarts would show a bonus that grows each time.
    /// </summary>
    [Fact]
    public void What_a_package_gave_to_talents_counts_once_however_often_the_game_starts()
    {
        var basket = ShopManager.Instance.GetShopBase(ShopCategoryType.Package, 15)!;
        basket.BuyItem();
        basket.BuyItem();
        Assert.Equal(2, Bonus());
        Restart();
        Restart();
        Assert.Equal(2, Bonus());

        static int Bonus() => BaseCampController.Instance.GetTalentElement(E_BaseCampTalentType.IncreaseProductGold)!.BonusLevel;
    }

    /// <summary>
    /// Buying pays 10 ruby and a ticket, a restart on the same day nothing, and the next day a
    /// second ticket. Thirty days further on, 31 after the purchase, the package has run out: the
    /// missed mornings are not made up for, and it no longer counts as purchased.
    /// </summary>
    [Fact]
    public void Thirty_mornings_pay_every_day_and_run_out()
    {
        ShopManager.Instance.GetShopBase(ShopCategoryType.Package, 21)!.BuyItem();
        Assert.Equal((310, 1), (MoneyDataController.Instance.GetTotalRuby(), Skips));
        Restart();
        Assert.Equal(1, Skips);
        Restart(TimeSpan.FromDays(1).TotalSeconds);
        Assert.Equal(2, Skips);
        Restart(TimeSpan.FromDays(30).TotalSeconds);
        Assert.Equal(2, Skips);
        Assert.False(((ShopOnceBuy)ShopManager.Instance.GetShopBase(ShopCategoryType.Package, 21)!).IsAlreadyPurchased);
    }

    /// <summary>What a parcel's page promises is what parcels hold.</summary>
    [Theory]
    [InlineData(27)]
    [InlineData(28)]
    [InlineData(29)]
    public void The_odds_are_those_of_the_page(int id)
    {
        const int draws = 100_000;
        var parcel = (Shop_Randombox)ShopManager.Instance.GetShopBase(ShopCategoryType.RandomItemBox, id)!;
        var odds = Odds.OfParcel(parcel.shopData.product_group_id);
        // What does not divide among the things of a grade is nobody's.
        Assert.InRange(odds.Sum(static thing => thing.share), 0.995f, 1.0001f);
        // Counts by name and not by id, because the page lists names and different ids may share
        // one.
        var drawn = Enumerable.Range(0, draws).Select(_ => DefsString.WholeName(CSVDataManager.Instance.GetItemData(parcel.Draw().id)!)).CountBy(static name => name).ToDictionary();
        // A share of 0.01 is expected 1000 times and may come 835 to 1165 times. The fixed 15
        // gives room to rare things, where 15 percent would be less than ordinary chance.
        Assert.All(odds, thing => Assert.InRange(drawn.GetValueOrDefault(thing.name), draws * thing.share * 0.85f - 15, draws * thing.share * 1.15f + 15));
        // The line above looks up only names from the page. Something drawn that the page doesn't
        // list shows up here, as one name too many.
        Assert.Equal(odds.Count, drawn.Count);
    }

    /// <summary>Two things of very different rates once left a gap that nobody could be drawn from.</summary>
    [Fact]
    public void The_sale_is_drawn_to_its_end()
    {
        // Three are asked for but only two exist, so the draw must return both and stop. If thing
        // 1 goes first, 10 of the 11 parts of the range are empty and thing 2 must still be found.
        // Chance decides the order, hence the 200 rounds and the sorting.
        for (var i = 0; i < 200; i++)
        {
            Assert.Equal([1, 2], ShopManager.Draw([Thing(1, 0, 10), Thing(2, 10, 1)], 3).Order());
        }

        static DailySaleData Thing(int id, float from, float rate) => new() { Id = id, BoxDropRateMin = from, BoxDropRateMax = from + rate, BoxDropRate = rate };
    }

    private static ShopUI Window() => UIManager.Instance.GetUI<ShopUI>(E_UIType.ShopUI)!;

    /// <summary>
    /// Closes the game and starts it again with the given seconds gone by. Reopen has to come
    /// before Dispose, as it needs the old game, and the new host must be entered before Play.
    /// </summary>
    private void Restart(double secondsLater = 0)
    {
        var next = _game.Reopen(secondsLater);
        _game.Dispose();
        _game = next;
        _game.Host.Enter();
        _game.Play();
        _game.Wait(1);
    }

    /// <summary>The way back went with the shop once, and only the world was left.</summary>
    [Fact]
    public void Happy_time_from_a_shop_beside_the_bag_leads_back_to_the_bag()
    {
        // Needs a player with a full bag, so it plays a game beside _game. The using ends it
        // before Dispose ends the other.
        using var game = new TestGame(Player.WithFullBag).Play();
        game.Tap("Bag");
        game.Wait(1);
        // The second argument names the window to return to, here the bag instead of the main
        // screen.
        ShopManager.Instance.OpenShopUI(ShopCategoryType.HeartBoosting, E_UIType.InventoryUI);
        game.Wait(1);
        ShopManager.Instance.GetHeartBoostingAdsItem()!.BuyItem();
        game.Wait(1);
        UIManager.Instance.GetUI<AdBoostingUI>(E_UIType.AdBoostingUI)!.OnClickAdsBoosting();
        game.Wait(2);
        Assert.True(UIManager.Instance.IsActivated(E_UIType.InventoryUI));
        // Music would close the bag, and not come back itself.
        Assert.Null(game.TryFind("Music"));
        UIManager.Instance.GetUI<InventoryUI>(E_UIType.InventoryUI)!.Close();
        game.Wait(2);
        // The bag can only be tapped again if closing it has led back to the main screen.
        game.Tap("Bag");
    }

    /// <summary>
    /// Piles up three screens, friend, bag and visit, on a day when both visits are on. Closing the
    /// last must lead to the main screen and not to one of those below, which the final tap on
    /// "Shop" relies on.
    /// </summary>
    [Fact]
    public void From_a_friend_over_the_bag_to_a_visit_and_back_to_the_main_screen()
    {
        using var game = new TestGame(Player.WithFullBag with { Days = VisitStage.BothDays }).Play();
        game.Tap("Favorite");
        game.Wait(2);
        game.Tap("Bag");
        game.Wait(1);
        UIManager.Instance.GetUI<InventoryUI>(E_UIType.InventoryUI)!._itemDetailInfo.OnClickShortcutEventUI();
        game.Wait(2);
        UIManager.Instance.GetUI<EventBaseUI>(E_UIType.EventUI)!.Close();
        game.Wait(2);
        game.Tap("Shop");
    }
}
