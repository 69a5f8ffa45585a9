/*
 * Follows gold from the icon message to the wallet. The local total grows when the icons start and
 * the real total when they land, and an UpdateGold message tells of each landing. Fly sends gold
 * with five icons, and the tests compare both totals before and after the flight.
 */
namespace Tindra.Tests;

/// <summary>Gains on their way to the counters.</summary>
public sealed class GainTests : IDisposable
{
    private readonly CampStage _stage = new();

    private MoneyDataController Wallet => _stage.Wallet;

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(12, new[] { 2, 2, 2, 2, 4 })]
    [InlineData(3, new[] { 1, 1, 1 })]
    [InlineData(0, new int[0])]
    [InlineData(-5, new int[0])]
    public void Every_icon_carries_its_share(int gain, int[] shares)
    {
        // Listening has to start before Fly, since Hear collects from now on.
        var landed = _stage.Hear<Message.UpdateGold>();
        Fly(gain);
        // 12 over five icons is 2 each, and the last also takes the remainder of 2. A gain of 3
        // sends three icons, and zero or less sends none.
        Assert.Equal((100 + shares.Sum(), 100), (Wallet.GetTotalLocalGold(), Wallet.GetTotalGold()));
        _stage.Wait(0.9);
        Assert.Empty(landed);
        _stage.Wait(0.1);
        Assert.Equal(shares, landed.Select(one => (int)one.value));
        Assert.Equal(Wallet.GetTotalLocalGold(), Wallet.GetTotalGold());
    }

    [Fact]
    public void What_somebody_else_has_paid_is_only_shown()
    {
        Wallet.AddGold(50, false);
        // The local total already holds these 50, so the flight may raise the real one alone;
        // otherwise the local total would reach 200.
        Fly(50, isUpdateMoney: false);
        _stage.Wait(1.2);
        Assert.Equal((150, 150), (Wallet.GetTotalLocalGold(), Wallet.GetTotalGold()));
    }

    [Fact]
    public void A_text_alone_pays_nothing()
    {
        MessageManager.Instance.PostMessage(new Message.MoneyAcquireTextEffect(default, E_MoneyType.Gold, 5, 40), false);
        Assert.Equal("+40", UIManager.Instance.uiCanvas.AllBelow<MoneyAcquireTextSlot>(withInactive: false).Single()._text.Text);
        _stage.Wait(1.2);
        Assert.Empty(UIManager.Instance.uiCanvas.AllBelow<MoneyAcquireTextSlot>(withInactive: false));
        Assert.Equal(100, Wallet.GetTotalLocalGold());
    }

    private static void Fly(int gain, bool isUpdateMoney = true) =>
        MessageSender.Instance.MoneyAcquireIconEffect(E_MoneyType.Gold, gain, default, 5, true, isUpdateMoney, false);
}
