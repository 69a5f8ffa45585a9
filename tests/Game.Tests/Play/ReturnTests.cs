using UI;

namespace Tindra.Tests;

/// <summary>The player leaves in the middle of something, or somebody speaks to him, and it goes on from there.</summary>
public sealed class ReturnTests : IDisposable
{
    private const double Night = 8 * 3600;

    private const int Tibor = 5001;

    private TestGame _game = null!;

    private static UIManager Screens => UIManager.Instance;

    /// <summary>What is seen of the main screen.</summary>
    private static string Parts => string.Join(' ', Screens.menuUI!._menuComponents.Where(static part => part.Object.IsLive).Select(static part => part.Object.Name));

    public void Dispose() => _game.Dispose();

    /// <summary>The sheet of finds lies over the page for a moment, and may lead on to the shop. The main screen belongs to neither.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_page_is_found_as_it_was_left(bool visitsShop)
    {
        Play(Player.WithIsland);
        var (wrong, player) = (new List<string>(), new SensiblePlayer(_game));
        foreach (var page in (string[])["BaseCamp", "Bag", "Travelers", "Cup", "Camera", "Favorite", "Island", "Music", "Shop"])
        {
            _game.Tap(page);
            _game.Wait(4);
            var left = Parts;
            _game.Minimize(Night);
            _game.Wait(2);
            _game.Tap(visitsShop && page != "Shop" ? "Corri's round" : "All right");
            _game.Wait(3);
            if (visitsShop && page != "Shop")
            {
                _game.Host.Pointer.PressBack();
                _game.Wait(3);
            }

            if (Parts != left)
            {
                wrong.Add($"{page}: {left} -> {Parts}");
            }

            player.GoHome();
            _game.Wait(2);
            if (_game.TryFind("Music") is null)
            {
                wrong.Add($"{page}: no music afterwards");
            }
        }

        Assert.Empty(wrong);
    }

    /// <summary>Gold and hearts gather whatever is on the screen. Finds are shown when there are eyes for them.</summary>
    [Theory]
    [InlineData("nothing", true)]
    [InlineData("a lesson", false)]
    [InlineData("a lesson", true)]
    [InlineData("a tip", false)]
    [InlineData("a tip", true)]
    [InlineData("a film", false)]
    public void A_night_away_brings_as_much_whatever_was_going_on(string during, bool isAsleep)
    {
        Play(Player.WithIsland with { Things = 0, Recipes = 0, Pages = during == "a lesson" ? 15 : ConstantValue.TUTORIAL_DECO_END });
        Assert.Equal(during == "a lesson", Screens.IsTutorialOn);
        if (during == "a tip")
        {
            AdManager.Instance.ShowRewardedVideoAd(AdType.None, static _ => { });
            _game.Wait(1);
        }
        else if (during == "a film")
        {
            DefsShortcut.OpenTravelAreaOpenPopup();
            _game.Wait(2);
            Screens.GetUI<TravelAreaOpenPopupUI>(E_UIType.TravelAreaOpenPopupUI)!.OnClickOpenArea();
            _game.Wait(2);
        }

        var isFound = false;
        _game.Stepped += Look;
        if (isAsleep)
        {
            _game.Clock.Add(Night);
            _game.Wait(1);
        }
        else
        {
            _game.Minimize(Night);
        }

        _game.Wait(1);
        Assert.InRange(LocalUserInfo.Instance.User.offlineReward, Night - 61, Night + 9);
        Assert.Equal(MoneyTimeReward.E_RewardState.RewardAble, MoneyDataController.Instance.offlineReward!.RewardState);
        Assert.Equal(during == "nothing", isFound);
        if (during is "a tip" or "a film")
        {
            // They come as soon as there are eyes for them.
            if (during == "a tip")
            {
                _game.Until(() => _game.TryTap("All right"), "the end of the tip");
            }
            else
            {
                new SensiblePlayer(_game).GoHome();
            }

            _game.Until(() => isFound, "the finds", 5);
            return;
        }

        // At the next start nobody has anything to learn.
        LocalUserInfo.Instance.Tutorial.ClearTutorials.AddRange(Enumerable.Range(1, ConstantValue.TUTORIAL_DECO_END).Except([9, 10, 17, 18]));
        LocalUserInfo.Instance.SaveTutorialData();
        var last = _game;
        _game = last.Reopen(10);
        last.Dispose();
        _game.Host.Enter();
        _game.Stepped += Look;
        _game.Play();
        _game.Wait(3);
        Assert.True(isFound);

        void Look() => isFound |= UIManager.CheckInstance && Screens.IsOpen(E_UIType.TreasureUI);
    }

    /// <summary>Whatever covers a screen stops what runs on it.</summary>
    [Theory]
    [InlineData("the bench")]
    [InlineData("a tip")]
    [InlineData("the shutter")]
    public void A_word_in_between_stops_nothing_for_good(string during)
    {
        Play(Player.WithIsland with { Things = 0, Also = static save => save.SaveLocalTravelerData(Tibor, CSVDataManager.Instance.GetTravelerData(Tibor)!) });
        var heard = 0;
        switch (during)
        {
            case "the bench":
                LocalUserInfo.Instance.UpdateCraftDataInfo(0, CraftSlotState.Crafting);
                Assert.True(DefsShortcut.OpenCraftUI());
                _game.Wait(3);
                Interrupt();
                var clock = _game.Text;
                _game.Wait(3);
                Assert.NotEqual(clock, _game.Text);
                break;
            case "a tip":
                AdManager.Instance.ShowRewardedVideoAd(AdType.None, _ => heard++);
                _game.Wait(0.5);
                Interrupt();
                _game.Until(() => _game.TryTap("All right"), "the end of the tip");
                _game.Wait(2);
                Assert.Equal(1, heard);
                break;
            case "the shutter":
                _game.Tap("Camera");
                _game.Wait(2);
                _game.Tap("Shutter");
                Interrupt();
                break;
        }

        new SensiblePlayer(_game).GoHome();
    }

    /// <summary>An offer hides the main screen and brings it back; but not over the page from which it was asked for.</summary>
    [Fact]
    public void An_offer_leaves_the_page_below_it_as_it_was()
    {
        Play(Player.WithIsland);
        _game.Tap("Shop");
        _game.Wait(2);
        UIManager.Instance.Show(E_UIType.AdBoostingUI, new UIParamShopHeartBoostingPopupData(E_MoneyType.Ads, 600, 0, 30007, null));
        _game.Wait(1);
        _game.Tap(Screens.GetUI<AdBoostingUI>(E_UIType.AdBoostingUI)!._packageButton!.Object);
        _game.Wait(2);
        Assert.True(Screens.IsActivated(E_UIType.PackagePopupUI));
        for (var back = 0; back < 2; back++)
        {
            _game.Host.Pointer.PressBack();
            _game.Wait(2);
        }

        Assert.Equal(("", true), (Parts, Screens.IsActivated(E_UIType.ShopUI)));
    }

    private void Play(Player player)
    {
        _game = new TestGame(player) { Frame = 1 / 30.0 }.Play();
        _game.Wait(4);
    }

    private void Interrupt()
    {
        Screens.Tell("local_save_trouble_title", "local_save_trouble_desc", null);
        _game.Wait(1);
        Screens.GetUI<CommonPopupUI>(E_UIType.CommonPopUpUI)!.BackKey();
        _game.Wait(2);
    }
}
