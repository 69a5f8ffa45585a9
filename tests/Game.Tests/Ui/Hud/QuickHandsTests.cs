/*
 * Plays through hurried sequences of presses in a whole game and checks that the main screen ends
 * up complete. The tests wait for deliberately short times between two presses, so that the second
 * one falls into the coming or going of a screen, and then for long enough that everything
 * settles. Complete means that the parts of the menu are live and the counters are shown. Screens
 * and Hud go through UIManager.Instance at each use and hold no screen of their own.
 */
using UI;

namespace Tindra.Tests;

/// <summary>Somebody who presses the next button before the last screen has gone. All buttons of the main screen come back.</summary>
public sealed class QuickHandsTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Play();

    private static UIManager Screens => UIManager.Instance;

    private static MenuUI Hud => Screens.menuUI!;

    /// <summary>
    /// The texts pick the branches of the switch. The one about the camera has no case of its own
    /// and runs in the default branch, as a mistyped text would.
    /// </summary>
    [Theory]
    [InlineData("music while the options come")]
    [InlineData("a question over the open main menu")]
    [InlineData("tickets while the camera is on its way back")]
    [InlineData("somebody has put the counters away below the tickets")]
    public void The_main_screen_comes_back_whole(string what)
    {
        _game.Wait(2);
        switch (what)
        {
            case "music while the options come":
                Hud.OnClickOpenOption();
                _game.Wait(0.1);
                Screens.GetUI<TopUI>(E_UIType.TopUI)!.OnClickToggle();
                _game.Wait(1);
                Assert.Contains("BGMPlayerUI", _game.Find("Next").Path);
                break;
            case "a question over the open main menu":
                Hud.OnClickOpenTravel();
                _game.Wait(2);
                Screens.Show(E_UIType.ReviewPopupUI);
                break;
            case "somebody has put the counters away below the tickets":
                Hud.OnClickTravelerUI();
                _game.Wait(1);
                Screens.HideTopUI();
                break;
            default:
                Screens.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, TravelerController.Instance.GetFirstActor()!, null));
                _game.Wait(3);
                // Escape waits only 0.3 seconds, so the tickets are asked for soon after the
                // detail view was told to close.
                Escape();
                Hud.OnClickTravelerUI();
                break;
        }

        _game.Wait(0.5);
        // In each of the cases one press of back has to be enough to get to the main screen.
        Escape();
        _game.Wait(2);
        Assert.False(Screens.IsOpenPopup());
        Assert.All(Hud._menuComponents, static part => Assert.True(part.Object.IsLive, part.Object.Path));
        Assert.True(Screens.IsActivated(E_UIType.TopUI));
    }

    [Fact]
    public void Nobody_looks_at_the_world_without_buttons_for_long()
    {
        _game.Wait(2);
        MessageSender.Instance.MenuComponentUpdate(MenuUI.E_MenuComponent.AllHide);
        MessageSender.Instance.MusicButtonUpdate(false);
        Screens.HideTopUI();
        // Nothing is pressed in these four seconds: menu, music button and counters have to return
        // by themselves.
        _game.Wait(4);
        Assert.All(Hud._menuComponents, static part => Assert.True(part.Object.IsLive, part.Object.Path));
        Assert.True(Screens.IsActivated(E_UIType.TopUI));
        Assert.True(Screens.HasMusic);
    }

    /// <summary>The tickets lie over the pages of the main menu, where the same button opens them.</summary>
    [Theory]
    [InlineData(0.1)]
    [InlineData(0.4)]
    public void A_torn_ticket_brings_its_guest_though_the_tickets_are_asked_for_again(double later)
    {
        // A game of its own with another player, besides the one that the class starts for each
        // test.
        using var game = new TestGame(Player.WithSixPlaces).Play();
        game.Wait(2);
        MoneyDataController.Instance.AddGold(1e14, true);
        // Counted before the ticket is torn, so that the wait below can tell the new guest from
        // those already there.
        var guests = TravelerController.Instance.travelerDic.Count;
        Hud.OnClickOpenTravel();
        game.Wait(2);
        game.Tap("Guests");
        game.Wait(1.5);
        game.Tap("Somebody");
        game.Wait(later);
        game.Tap("Guests");
        // Both are needed: the guest has arrived in the data and the result is on the screen,
        // which the press of back then closes.
        game.Until(() => TravelerController.Instance.travelerDic.Count > guests && Screens.IsActivated(E_UIType.CommonResultUI), "the guest");
        game.Wait(2);
        game.Host.Pointer.PressBack();
        game.Wait(5);
        Assert.True(Screens.IsActivated(E_UIType.TopUI));
    }

    public void Dispose() => _game.Dispose();

    private void Escape()
    {
        _game.Host.Pointer.PressBack();
        _game.Wait(0.3);
    }
}
