/*
 * Follows a reward from DefsFunc into the wallet, along the path with flying icons and the one
 * without. With icons, a message carries the amount and the wallet stays as it was; without them
 * the wallet is paid directly. The constructor sets up the wallet together with a gold counter in
 * the scene and runs one frame before a test begins.
 */
namespace Tindra.Tests;

public sealed class RewardTests : IDisposable
{
    private readonly EmptyStage _stage = new();
    private readonly MoneyDataController _wallet;

    public RewardTests()
    {
        _stage.Add(new LocalUserInfo());
        _wallet = _stage.Add(new MoneyDataController());
        var counter = new GoldDisplay { _moneyValue = new Label() };
        _stage.Host.Scenes.Add(new SceneObject("gold", counter, counter._moneyValue));
        _stage.Add(new GamePlayManager());
        _stage.Step();
    }

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(E_RewardType.Gold, E_MoneyType.Gold)]
    [InlineData(E_RewardType.Ticket, E_MoneyType.Ticket)]
    public void With_icons_the_wallet_is_left_to_them(E_RewardType reward, E_MoneyType money)
    {
        var sent = new List<Message.MoneyAcquireIconEffect>();
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MoneyAcquireIconEffect, message => sent.Add((Message.MoneyAcquireIconEffect)message));
        // The last argument arrives in the message as isUpdateMoney, and leaving it out gives
        // true. The second amount, 10 to the power of 20, does not fit into a long, so it must
        // travel as a BigInteger.
        DefsFunc.GetReward(reward, 100, 0, false);
        DefsFunc.GetReward(reward, BigInteger.Pow(10, 20), 0);

        Assert.Equal([(money, 100, false), (money, BigInteger.Pow(10, 20), true)], sent.Select(one => (one.moneyType, one.value, one.isUpdateMoney)));
        Assert.Equal(0, _wallet.GetTotalGold());
        Assert.Equal(0, _wallet.GetTotalTicket());
    }

    [Fact]
    public void Without_icons_it_is_paid_at_once()
    {
        DefsFunc.GetRewardList(
            [
                DefsFunc.CreateRewardInfo(E_RewardType.Ruby, (BigInteger)7, 0),
                DefsFunc.CreateRewardInfo(E_RewardType.Gold, 50, 0),
                DefsFunc.CreateRewardInfo(E_RewardType.None, 50, 0),
            ],
            bNotEffect: true,
            bAfterEffectAcquire: false);
        // A missing list is allowed and pays nothing.
        DefsFunc.GetRewardList(null, true, false);

        Assert.Equal(7, _wallet.GetTotalRuby());
        // Having 50 but not 51 means exactly 50, so the entry of type None added no gold. Free is
        // refused even for an amount of zero.
        Assert.True(DefsFunc.IsMoneyValue(E_MoneyType.Gold, 50));
        Assert.False(DefsFunc.IsMoneyValue(E_MoneyType.Gold, 51));
        Assert.False(DefsFunc.IsMoneyValue(E_MoneyType.Free, 0));

        DefsFunc.UseMoneyValue(E_MoneyType.Ruby, 3);
        Assert.Equal(4, _wallet.GetTotalRuby());
    }

    [Fact]
    public void Gold_that_still_flies_cannot_be_spent()
    {
        // Here the gold is on its way and does not yet count for spending. ForceUpdateRealMoney
        // settles it without waiting for the icons.
        DefsFunc.GetRewardAcquire(DefsFunc.CreateRewardInfo(E_RewardType.Gold, 50, 0), bAfterEffectAcquire: true);
        Assert.False(DefsFunc.IsMoneyValue(E_MoneyType.Gold, 50));
        _wallet.ForceUpdateRealMoney();
        Assert.Equal(50, _wallet.GetTotalLocalGold());
    }
}
