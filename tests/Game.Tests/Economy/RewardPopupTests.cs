/*
 * Plays the way from raising the camp to collecting hearts for time away, by tapping what is on
 * the screen. It opens the area and gives 30 hearts directly, since the camp could not be raised
 * without them.
 */
namespace Tindra.Tests;

/// <summary>With the whole game, through its own buttons.</summary>
public sealed class RewardPopupTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_camp_is_raised_and_pays_for_the_time_away_once()
    {
        _game.Play();
        TravelAreaController.Instance.GetTravelElement(1)!.OpenTravel();
        var wallet = MoneyDataController.Instance;
        wallet.AddHeart(30, true);
        _game.Wait(1);
        var player = new SensiblePlayer(_game);
        player.GoHome();
        _game.Tap("Camp");
        _game.Wait(1);
        _game.Tap("Raise the camp");
        _game.Until(() => UIManager.Instance.IsActivated(E_UIType.CommonResultUI), "what the new level brings");
        player.GoHome();

        // The first minute of a pause is no time away.
        _game.Minimize(660);
        _game.TakeFinds();
        _game.Tap(UIManager.Instance.menuUI!.Object.AllBelow<QuickMenuButton>(withInactive: false).Find(static button => button.QuickMenuType == E_QuickMenuType.MoneyRewardOffline)!.Object);
        _game.Wait(1);
        // 660 seconds less the first 60 leave 600, shown as 10:00; at 10 hearts a second that
        // makes 6000.
        Assert.Contains("6.00A", _game.Text);
        Assert.Contains("10:00", _game.Text);
        // One of Fenni's may have been picked up meanwhile.
        var had = (int)wallet.GetTotalLocalHeart();
        _game.Tap("Take it");
        // The hearts are owned at once in the local total, while the real total follows after the
        // flight.
        Assert.Equal((had, had + 6000), ((int)wallet.GetTotalHeart(), (int)wallet.GetTotalLocalHeart()));
        _game.Wait(1.5);
        Assert.Equal(had + 6000, wallet.GetTotalHeart());
        Assert.False(UIManager.Instance.IsOpen(E_UIType.MoneyRewardUI_Offline));
        // Nothing is left in the save, so the same time cannot be paid twice.
        Assert.Equal(0, LocalUserInfo.Instance.User.offlineReward);
    }
}
