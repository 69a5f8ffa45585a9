using Brambleworks;
using DefsValue;

namespace Tindra.Tests;

public sealed class RewardPopupTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void After_an_hour_a_window_says_what_came_in_and_pays_it_once()
    {
        _game.Play();
        var wallet = MoneyDataController.Instance;
        wallet.AddHeart(30, false);
        wallet.SetDisplayHeart(30);
        BaseCampController.Instance.LevelUpEnvLevel();
        wallet.CalcBaseHeartProduct();
        var paid = new List<Message.MoneyAcquireIconEffect>();
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MoneyAcquireIconEffect, message => paid.Add((Message.MoneyAcquireIconEffect)message));

        // The first minute of a pause is no time away.
        _game.Minimize(3660);
        wallet.offlineReward!.OpenUI();
        _game.Wait(1);
        Assert.Contains("36.00A", _game.Text);
        Assert.Contains("60:00", _game.Text);
        _game.Tap("Take it");
        _game.Until(() => !UIManager.Instance.IsOpen(E_UIType.MoneyRewardUI_Offline), "the end of the popup");

        Assert.Equal(36000, paid.Single(one => one.moneyType == E_MoneyType.Heart).value);
        Assert.Equal((MoneyTimeReward.E_RewardState.Complete, 0), (wallet.offlineReward.RewardState, LocalUserInfo.Instance.User.offlineReward));
    }
}
