/*
 * Checks when buttons with a price fire: while held, on a click, and when gold is short or the
 * highest level is reached. The Button helper puts a button on the stage and gives it a callback
 * that notes the time and spends Price. The tests read those times from _uses, so one entry stands
 * for one purchase.
 */
using Tindra.Content.Screens.Economy;

namespace Tindra.Tests;

public sealed class CostButtonTests : IDisposable
{
    private const int Price = 100;

    private readonly CampStage _stage = new();
    private readonly List<double> _uses = [];

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Holding_goes_on_faster_and_faster()
    {
        _stage.Wallet.AddGold(1_000_000, true);
        var button = Button(new UpgradeButton_Press());
        button.OnPointPress();
        _stage.Frames(66);
        button.OnPointRelease();
        _stage.Frames(30);

        // At 60 frames a second these are frames 0, 12, 24, 34, 44, 52, 58 and 64, so the gaps
        // shrink from 12 frames to 6. The 30 frames after the release add nothing.
        Assert.Equal([0, 0.2, 0.4, 0.57, 0.73, 0.87, 0.97, 1.07], _uses.Select(time => Math.Round(time, 2)));
    }

    [Fact]
    public void Holding_ends_with_the_gold()
    {
        _stage.Wallet.AddGold(250, true);
        var button = Button(new UpgradeButton_Press());
        button.OnPointPress();
        _stage.Wait(2);
        // The wallet starts with 100, so 350 pays for three and leaves 50.
        Assert.Equal(3, _uses.Count);
        Assert.False(button.IsUpgradeAble());

        // Gold that has arrived makes it work again, and so does a new press.
        _stage.Wallet.AddGold(Price, true);
        Assert.True(button.IsUpgradeAble());
        _stage.Wait(1);
        Assert.Equal(3, _uses.Count);
        button.OnPointRelease();
        button.OnPointPress();
        Assert.Equal(4, _uses.Count);
    }

    [Fact]
    public void A_price_waits_for_what_still_flies_and_the_highest_level_for_nothing()
    {
        var button = Button(new UpgradeButton_Click());
        button._buttonState!.SetValue((BigInteger)150);
        // The local total is now 150, but the real one stays at 100 until ForceUpdateRealMoney,
        // and the button goes by the real one.
        _stage.Wallet.AddGold(50, false);
        button.OnPointerClick(default);
        Assert.Empty(_uses);

        _stage.Wallet.ForceUpdateRealMoney();
        button.OnPointerClick(new PointerData(default, Button: PointerButton.Secondary));
        Assert.Empty(_uses);
        button.OnPointerClick(default);
        Assert.Single(_uses);

        button._buttonState.SetMaxLevel(true);
        _stage.Wallet.AddGold(1000, true);
        button.OnPointerClick(default);
        Assert.Single(_uses);
        Assert.Equal("MAX", button._buttonState._tfValue!.Text);
    }

    private T Button<T>(T button) where T : BaseUpgradeButton
    {
        _stage.Show(CostButtons.CostButton(button, null));
        var start = _stage.Host.Time;
        button.Init(E_MoneyType.Gold, () =>
        {
            _uses.Add(_stage.Host.Time - start);
            _stage.Wallet.UseGold(Price, true);
        });
        // This sets what the button asks for; the callback spends Price whatever is set here.
        button._buttonState!.SetValue((BigInteger)Price);
        return button;
    }
}
