/*
 * Simulates a thrifty player and measures when the first four areas open, so that changes to
 * prices or pay that upset the pace are noticed. Ten times a second the loop opens the next area
 * if it can be paid, and otherwise raises the cheapest one or saves. Both acts go through the real
 * buttons of the travel page, so the screens are tested along with the numbers.
 */
using Tindra.Content;
using Tindra.Content.Screens.Travel;

namespace Tindra.Tests;

/// <summary>The first minutes of a player who spends gold sensibly, without guests and camp levels.</summary>
public sealed class FirstMinutesTests : IDisposable
{
    // Whoever could pay for the next area that soon saves for it.
    private const int Patience = 90;

    private readonly CampStage _stage = new(screens: true);
    private readonly Menu_TravelArea _page = TravelPage.Build();

    private TravelAreaController Areas => _stage.Areas;

    private BigInteger Gold => _stage.Wallet.GetTotalGold();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Areas_open_when_they_are_meant_to()
    {
        _page.Init();
        UIManager.Instance.Object.Add(Kit.Page(218, _page));
        _stage.Frames(2);
        var start = _stage.Host.Time;
        var opened = new List<double>();
        while (opened.Count < 4)
        {
            _stage.Wait(0.1);
            // The limit of 900 s ends the loop if the player gets stuck.
            Assert.True(Gold >= 0 && _stage.Host.Time - start < 900);
            var next = Areas.GetTravelElement(Areas.LastOpenId + 1)!;
            if (next.IsUpgradeAble())
            {
                Open(next);
                opened.Add(_stage.Host.Time - start);
            }
            else if (next.GetLevelUpgradeFee() > Areas.GetPerSecondGoldProduct() * Patience && Areas.GetLeastTravelElement() is { } cheapest && cheapest.IsUpgradeAble())
            {
                Raise(cheapest);
            }
        }

        // The ranges are 40, 120 and 480 s, give or take a fifth. The first area costs nothing and
        // is not checked.
        Assert.InRange(opened[1], 32, 48);
        Assert.InRange(opened[2], 96, 144);
        Assert.InRange(opened[3], 384, 576);
    }

    private void Open(TravelElement area)
    {
        _page.GetTravelSlot(area.GetTravelTableData().id)!._openAble.OnClickOpenTravelSellInfo();
        Click(UIManager.Instance.GetUI<TravelAreaOpenPopupUI>(E_UIType.TravelAreaOpenPopupUI)!._btnOpenButton);
        Assert.True(area.IsOpen());
        // These frames count towards the measured time.
        _stage.Frames(30);
    }

    private void Raise(TravelElement area)
    {
        var level = area.GetLevel();
        Click(_page.GetTravelSlot(area.GetTravelTableData().id)!._openSlot._btnUpgradeButton);
        // Exactly one level: a short press must not act both as a hold and as a click.
        Assert.Equal(level + 1, area.GetLevel());
    }

    /// <summary>Pressed and let go at once.</summary>
    private static void Click(BaseUpgradeButton button)
    {
        // The handlers are called in the order of a real press. A button that lacks one of the
        // interfaces skips that call.
        var click = new PointerData { Button = PointerButton.Primary, Clicks = 1 };
        (button as IPointerDown)?.OnPointerDown(click);
        (button as IPointerUp)?.OnPointerUp(click);
        (button as IPointerClick)?.OnPointerClick(click);
    }
}
