/*
 * Buys rows of the shop in a running game and compares Belongings from before and after with the
 * text in a table. Visit starts a game with the test shop switched on, Buy goes through the
 * windows pressing twice, and Look lets the result screens pass before the next row. Restart and a
 * kill both end in Change, which puts the next game into the shared field, so windows and entries
 * are looked up afresh and not kept across it.
 */
namespace Tindra.Tests;

/// <summary>Every row of the shop does what it says, through the shop's own windows.</summary>
public sealed class PurchaseTests : IDisposable
{
    private static readonly Player Customer = Player.WithSixPlaces with
    {
        // On the twentieth day both visits are here.
        Days = 20, Quest = 12, Pages = ConstantValue.TUTORIAL_DECO_END, Ruby = 1000, Gold = "0", Hearts = "0", Also = static save =>
        {
            // Skips, so that nobody has to listen; and the gifts of the places, which a save without them gets at its next start.
            foreach (var id in (int[])[30008, 10006, 10014, 10015])
            {
                // 30008 is the skip that rows 1, 13 and 27 use up, one each.
                save.UpdateInventoryData(id, 50, false);
            }
        },
    };

    /// <summary>What changes by buying it. Parcels and the things of the day are drawn: see below.</summary>
    private static readonly (int Id, string Change)[] Rows =
    [
        (1, "item 30008 -1, ruby +10, tips +1"),
        (2, "ruby +100"), (3, "ruby +330"), (4, "ruby +900"), (5, "ruby +2500"), (6, "ruby +6500"),
        (7, "minutes of gold +30, ruby -20"), (8, "minutes of gold +120, ruby -70"), (9, "minutes of gold +480, ruby -250"),
        (10, "minutes of hearts +30, ruby -20"), (11, "minutes of hearts +120, ruby -70"), (12, "minutes of hearts +480, ruby -250"),
        (13, "item 30008 -1, minutes of happy time +10, tips +1"),
        // Half as much again, of what the Whale bell makes of it.
        (16, "package 16 +1, ruby +30, skill IncreaseGoldBoxReward % +55, whale +1"),
        (17, "item 30007 +7, package 17 +1, ruby +30"),
        (18, "item 30002 +3, item 39001 +1, package 18 +1, ruby +30, whale +1"),
        (19, "item 10011 +5, item 39002 +1, package 19 +1, ruby +30"),
        (20, "item 10001 +20, item 39003 +1, package 20 +1, ruby +30"),
        (37, "item 10009 +10, item 10010 +10, package 37 +1, skill Increase_Material_Drop2X_Rate % +100"),
        (38, "item 10006 +20, item 40022 +1, package 38 +1, whale +1"),
        (39, "item 10018 +5, item 21004 +1, item 26001 +1, package 39 +1, whale +1"),
        (21, "item 30008 +1, ruby +10"),
        (22, "guest 10004 +1, item 30008 +5, round +1, skill IncreaseOfflineReward % +20"),
        (31, "package 31 +1, pieces of the raincoat +1, ruby +30"),
        (32, "item 90001 +60, package 32 +1, ruby +20"),
        (33, "item 39006 +1, item 90001 +30, package 33 +1, ruby +30"),
        (34, "item 30008 +10"), (35, "item 30008 +35"), (36, "item 30008 +90"),
        (15, "package 15 +1, ruby +30, talent 0 +2, talent 1 +2, talent 2 +2"),
    ];

    /// <summary>
    /// Started anew for each test, since xUnit creates an instance per test. Change may replace it,
    /// and Dispose ends whichever game is there last.
    /// </summary>
    private TestGame _game = Visit(new TestGame(Customer));

    /// <summary>
    /// Looked up at each use, because the window belongs to the game that is running now.
    /// </summary>
    private static ShopUI Window => UIManager.Instance.GetUI<ShopUI>(E_UIType.ShopUI)!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_row_gives_and_takes_what_it_says_also_when_it_is_pressed_twice()
    {
        // Collected instead of asserted one by one, so that a single run names all rows that
        // differ.
        var wrong = new List<string>();
        // One game buys all rows, so the order of the table counts. Rows 16, 18, 38 and 39 raise
        // the whale by one each in this order; bought in another, they would read differently.
        foreach (var (id, change) in Rows)
        {
            var before = Belongings.Now();
            Buy(id);
            // Taken before Look lets time pass: the press itself has to book the purchase, not the
            // screens after it.
            var found = Belongings.Now().Since(before);
            if (found != change)
            {
                wrong.Add($"{id} {CSVDataManager.Instance.GetShopData(id)!.local_name}: {found}");
            }

            Look();
        }

        Assert.Empty(wrong);
        // A new row in the shop's table fails here until it has an expected change. Rows 23 to 29
        // are left out because what they hold is drawn.
        Assert.Empty(CSVDataManager.Instance.ShopData.Select(static row => row.id).Except(Rows.Select(static row => row.Id)).Except([23, 24, 25, 26, 27, 28, 29]));
        Assert.DoesNotContain(_game.Host.Journal.Lines, static line => line.Kind == LogKind.Error);
    }

    [Theory]
    [InlineData(27, 3, "item 30008 -1, tips +1")]
    [InlineData(28, 5, "ruby -60")]
    [InlineData(29, 10, "ruby -150")]
    public void A_parcel_holds_what_its_screen_shows(int id, int things, string price)
    {
        var before = Belongings.Now();
        Buy(id);
        // The draw is read from the entry after buying; before that there is nothing to compare
        // with.
        var found = ((Shop_Randombox)Entry(id)).RewardItemList;
        Assert.Equal(things, found.Count);
        // One thing can be drawn several times. Draws of 2 and 3 of the same id become a single
        // "+5", as Belongings counts them.
        var gains = found.GroupBy(static thing => thing.id, static thing => thing.count).Select(static group => $"item {group.Key} +{group.Sum()}");
        // Both sides are in ordinal order, so price and gains can be compared as one list, and
        // anything beyond them fails.
        Assert.Equal([.. price.Split(", ").Concat(gains).Order(StringComparer.Ordinal)], Belongings.Now().Since(before).Split(", "));
        _game.Wait(5);
        Assert.All(found, thing => Assert.Contains(InventoryController.Instance.GetItem(thing.id)!.GetName(), _game.Text));
        // The screen has a slot for each draw, so here the count is not grouped by id.
        Assert.Equal(things, UIManager.Instance.GetUI<GachaOpenUI>(E_UIType.GachaOpenUI)!.Object.AllBelow<GachaRewardSlot>().Count);
    }

    [Fact]
    public void The_whale_shows_its_new_skin_and_keeps_the_last_one()
    {
        Buy(39);
        Look();
        // Points the camera to where the whale is expected, so that the check of the screen
        // position below means something.
        CameraManager.Instance.CurrentCamera!.SetPos(new Vector3(30, 34, 0));
        Buy(16);
        _game.Wait(4);
        var place = Camera.Main!.WorldToScreen(EnvironmentObjectController.Instance.Object.GetBelow<WhaleObject>()!.Object.AllBelow<MeshModel>()[0].Bounds.Center);
        // Inside the 720 by 1280 screen, and with Z above 0, which keeps out a point behind the
        // camera.
        Assert.True(place is { X: > 0 and < 720, Y: > 0 and < 1280, Z: > 0 }, $"The whale is at {place}");
        // Row 39 was bought first, yet the later row 16 is what shows. After the restart the whale
        // is back at 4.
        Assert.Equal(1, LocalUserInfo.Instance.Shop.whale);
        Restart();
        Assert.Equal(4, LocalUserInfo.Instance.Shop.whale);
    }

    [Fact]
    public void Things_of_the_day_are_sold_once_and_go_at_midnight()
    {
        Buy(23);
        Look();
        var today = Sale();
        Assert.Equal(4, today.Distinct().Count());
        // The choice of the day must outlast a restart, and so must the mark that row 23 is sold:
        // buying it again changes nothing.
        Restart();
        Assert.Equal(today, Sale());
        var before = Belongings.Now();
        Buy(23);
        Assert.Equal("", Belongings.Now().Since(before));
        // Row 26 is the last of the four entries, so it sells today[3].
        Buy(26);
        Assert.Equal($"item {today[3]} +1, ruby -150", Belongings.Now().Since(before));

        // Whoever is just being asked about yesterday's thing does not buy today's by it.
        _game.Clock.Add(TimeSpan.FromHours(12).TotalSeconds - 10);
        // The clock stands shortly before midnight now. The question is opened on the old day, and
        // the wait of 20 seconds carries it over into the new one, where it has to close by
        // itself.
        Open(24);
        Entry(24).BuyItem();
        Assert.True(Window._purchasePopup.IsOpen);
        _game.Wait(20);
        Assert.False(Window._purchasePopup.IsOpen);
        Assert.NotEqual(today, Sale());
        // The mark of having been sold belongs to the old day and must be gone with it.
        Assert.False(((ShopOnceBuy)Entry(23)).IsAlreadyPurchased);

        static int[] Sale() => [.. ShopManager.Instance.GetShopCategoryList(ShopCategoryType.DailySale).Select(static entry => ((ShopDailyItem)entry).DailyItemId)];
    }

    /// <summary>The way back slides below the pointer while the sheet goes.</summary>
    [Fact]
    public void A_second_press_where_something_was_bought_does_not_close_the_shop()
    {
        Open(24);
        Entry(24).BuyItem();
        // The sheet has to come to rest before the place of its button is measured.
        _game.Wait(1);
        // The lower half of the button lies there.
        var place = Window._purchasePopup._normalButton.Object.Rect!.Middle - new Vector2(0, 12);
        // The first tap buys. The second comes 0.4 seconds later at the same place and must not
        // close the shop.
        foreach (var pause in (double[])[0.4, 1])
        {
            _game.Tap(place.X, place.Y);
            _game.Wait(pause);
            Assert.True(UIManager.Instance.IsActivated(E_UIType.ShopUI));
        }

        // A second later the same place does close it. So the earlier tap was held back and did
        // not simply miss the way back.
        _game.Tap(place.X, place.Y);
        Assert.False(UIManager.Instance.IsActivated(E_UIType.ShopUI));
    }

    /// <summary>Whenever the game is killed, a purchase has happened or has not.</summary>
    [Fact]
    public void A_kill_leaves_no_purchase_half_done()
    {
        // Grows by 17 with each purchase, so the kills come 0, 17, 34, 51, 68 and 85 frames after
        // buying.
        var frames = 0;
        foreach (var id in (int[])[1, 7, 19, 22, 24, 29])
        {
            _game.Wait(1.5);
            var before = Belongings.Now();
            Buy(id);
            _game.Step(frames);
            frames += 17;
            var bought = Belongings.Now().Since(before);
            // Without this, a purchase that did not happen at all would pass as one that was
            // cleanly lost.
            Assert.NotEqual("", bought);
            Change(_game.Kill());
            // Measured from the same point as bought. Empty means that the purchase was lost
            // whole, and a text beginning with bought means that it was kept whole; more may
            // follow, as the new start can add something of its own.
            var kept = Belongings.Now().Since(before);
            // A guest who has come meanwhile brings a skill along.
            Assert.True(kept == "" || kept.StartsWith(bought, StringComparison.Ordinal) || id == 22 && kept.StartsWith("guest 10004 +1, item 30008 +5, round +1", StringComparison.Ordinal), $"{id}: bought {bought}, kept {kept}");
        }

        // A minute later everything lies on the disk.
        Buy(18);
        // Two seconds of play are enough here: a kill after them must lose nothing.
        _game.Wait(2);
        var all = Belongings.Now();
        Change(_game.Kill());
        Assert.Equal("", Belongings.Now().Since(all));
    }

    [Fact]
    public void A_package_in_a_mail_gives_the_same_and_is_not_for_sale_any_more()
    {
        var before = Belongings.Now();
        // Goes past the shop's windows, but has to give the same as row 20 and leave the same
        // "package 20" mark. That mark is what makes the purchase below change nothing.
        MailDataController.Instance._GetReward(new ServerMailInfo { reward_type = (int)MailReward.Package, reward_id = 20, quantity = 1 });
        Assert.Equal(Rows.First(static row => row.Id == 20).Change, Belongings.Now().Since(before));
        before = Belongings.Now();
        Buy(20);
        Assert.Equal("", Belongings.Now().Since(before));
    }

    [Fact]
    public void Nothing_that_has_no_end_is_for_sale_without_the_test_shop()
    {
        // Started with Play and not through Visit, so the test shop stays off.
        using var game = new TestGame(Customer).Play();
        Assert.Equal([1], Ids(ShopCategoryType.Currency));
        Assert.Empty(Ids(ShopCategoryType.AdsTicket));

        static IEnumerable<int> Ids(ShopCategoryType category) => ShopManager.Instance.GetShopCategoryList(category).Select(static entry => entry.shopData.id);
    }

    private static TestGame Visit(TestGame game)
    {
        // The switches are set from within Boot, before the game proper starts. The skipping of
        // the tutorial is taken back right after, so that it holds for the boot alone.
        game.Boot(static () => (Main.Instance.isTutorialSkip, Main.Instance.isTestShop) = (true, true));
        Main.Instance.isTutorialSkip = false;
        game.Start();
        return game;
    }

    /// <summary>
    /// The table gives the category and the category leads to the entry, so the id has to be in the
    /// shop's table.
    /// </summary>
    private static ShopBase Entry(int id) => ShopManager.Instance.GetShopBase(CSVDataManager.Instance.GetShopData(id)!.category, id)!;

    private static void Open(int id)
    {
        // A shop that is already open stays as it is, even when the entry lies in another
        // category.
        if (!UIManager.Instance.IsActivated(E_UIType.ShopUI))
        {
            ShopManager.Instance.OpenShopUI(Entry(id).shopData.category, E_UIType.MenuUI);
        }
    }

    /// <summary>With each finger on each button twice, but where twice is twice as much.</summary>
    private static void Buy(int id)
    {
        Open(id);
        var entry = Entry(id);
        entry.BuyItem();
        // A ShopCurrency without a ShopAdsItem and a ShopAdsTicket are pressed once, since a
        // second press would be a second purchase and double the expected change.
        if (entry is not (ShopCurrency { ShopAdsItem: null } or ShopAdsTicket))
        {
            entry.BuyItem();
        }

        // Pressed for every row, also for those that are not waiting for an answer here; these
        // must not change by it.
        Window._purchasePopup.OnClickBtnPurchase();
        Window._purchasePopup.OnClickBtnPurchase();
        // Rows paid with an advertisement or a skip ask once more on this screen, and only then is
        // the reward given.
        if (UIManager.Instance.IsActivated(E_UIType.AdBoostingUI))
        {
            var offer = UIManager.Instance.GetUI<AdBoostingUI>(E_UIType.AdBoostingUI)!;
            offer.OnClickAdsBoosting();
            offer.OnClickAdsBoosting();
        }
    }

    /// <summary>Lets everything that follows a purchase come and go.</summary>
    private void Look()
    {
        _game.Wait(3);
        // The result screens are closed before the shop. The list is the same after every
        // purchase, so Close is also called for screens that did not open.
        foreach (var screen in (E_UIType[])[E_UIType.GachaOpenUI, E_UIType.CommonResultUI, E_UIType.ShopUI])
        {
            UIManager.Instance.Close(screen);
        }

        _game.Wait(1);
    }

    private void Restart() => Change(_game.Reopen());

    private void Change(TestGame next)
    {
        // The next game already exists when the old one is disposed, because the argument is made
        // before the call. Visit then boots it with the same switches, which a new start does not
        // bring along.
        _game.Dispose();
        _game = next;
        _game.Host.Enter();
        Visit(_game);
    }
}
