/*
 * Checks four buttons that ask for a tip, each once with the tip and once with a ticket that skips
 * it. Button brings the game to the point where the button can be pressed and returns the press
 * together with the gain to expect. It_pays takes stock before that, presses, sits through the tip
 * if there is one, and compares the belongings.
 */
namespace Tindra.Tests;

/// <summary>Whatever asks for a tip gives its reward for one, and for a ticket that skips it.</summary>
public sealed class TipButtonTests
{
    /// <summary>
    /// Each value serves a button: the hour since lastUpdate fills the time away, and the 100 ruby
    /// pay for the talent's first level.
    /// </summary>
    private static readonly Player Listener = Player.WithSixPlaces with
    {
        Pages = ConstantValue.TUTORIAL_DO_CRAFT_ID, Quest = 12, Ruby = 100, Gold = "0", Hearts = "0",
        Also = static save => (save.User.lastUpdate, save.User.lastGiftGold) = (GameTimer.Instance.CurrentTime - 3600, 1),
    };

    [Theory]
    [InlineData("time away", false)]
    [InlineData("time away", true)]
    [InlineData("whale", false)]
    [InlineData("whale", true)]
    [InlineData("talent", false)]
    [InlineData("talent", true)]
    [InlineData("happy time", false)]
    [InlineData("happy time", true)]
    public void It_pays(string what, bool skips)
    {
        using var game = new TestGame(Listener).Play();
        game.Wait(2);
        if (skips)
        {
            // Two tickets, so that the one left at the end proves that two presses used up only
            // one.
            InventoryController.Instance.AddItem(30008, 2, false);
        }

        // Must come before Button, which already raises the talent by one of the two levels
        // expected.
        var before = Belongings.Now();
        var (press, gain) = Button(game, what);
        // Pressed twice on purpose: a hasty second press must bring neither a second reward nor a
        // second tip.
        press();
        press();
        game.Wait(1);
        // The tip's window opens only when no ticket has paid for it.
        Assert.Equal(!skips, UIManager.Instance.IsActivated(E_UIType.GuidePopUpUI));
        if (!skips)
        {
            game.Wait(7.5);
            game.Tap("All right");
            game.Wait(1);
        }

        game.Wait(2);
        Assert.Contains(gain, Belongings.Now().Since(before));
        Assert.Contains("tips +1", Belongings.Now().Since(before));
        Assert.Equal(skips ? 1 : 0, InventoryController.Instance.GetItem(30008)!.Count);
    }

    private static (Action Press, string Gain) Button(TestGame game, string what)
    {
        var (wallet, screens) = (MoneyDataController.Instance, UIManager.Instance);
        switch (what)
        {
            case "time away":
                // The limit is in seconds: 3600 would be 60 minutes, doubled to 120. The
                // listener's hour away has to reach the limit for this sum to hold.
                wallet.offlineReward!.OpenUI();
                game.Wait(1);
                // As much as is paid, twice.
                return (screens.GetUI<MoneyRewardUI_Offline>(E_UIType.MoneyRewardUI_Offline)!.OnClickGetRewardAfterAds, $"minutes of gold +{CSVDataManager.Instance.constantData.offline_reward_max_time / 60 * 2}");
            case "whale":
                wallet.giftGold!.OpenUI();
                game.Wait(1);
                // Ten, and one more for the Whale bell.
                return (screens.GetUI<MoneyRewardUI_GiftGold>(E_UIType.MoneyRewardUI_GiftGold)!.OnClickGetReward, "minutes of gold +11");
            case "talent":
                // The first level is bought here with ruby, so that the next one asks for a tip.
                var talent = BaseCampController.Instance.GetTalentElement(E_BaseCampTalentType.IncreaseGoldGiftReward)!;
                talent.LevelUp();
                Assert.Equal((1, E_MoneyType.Ads), (talent.Level, talent.NeedMoneyType));
                // The first level costs ruby, the second a tip, the third ruby again.
                return (() =>
                {
                    // With a ticket the first press reaches level 2 at once, and without this
                    // check the second would go on to buy level 3 with ruby. Without a ticket the
                    // level is still 1, so both presses do ask.
                    if (talent.Level < 2)
                    {
                        talent.LevelUp();
                    }
                }, "talent level 3 +2");
            default:
                ShopManager.Instance.GetHeartBoostingAdsItem()!.BuyItem();
                game.Wait(1);
                return (screens.GetUI<AdBoostingUI>(E_UIType.AdBoostingUI)!.OnClickAdsBoosting, "minutes of happy time +10");
        }
    }
}
