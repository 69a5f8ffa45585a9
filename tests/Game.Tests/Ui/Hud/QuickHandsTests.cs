using UI;

namespace Tindra.Tests;

/// <summary>Somebody who presses the next button before the last screen has gone. All buttons of the main screen come back.</summary>
public sealed class QuickHandsTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Play();

    private static UIManager Screens => UIManager.Instance;

    private static MenuUI Hud => Screens.menuUI!;

    [Theory]
    [InlineData("music while the options come")]
    [InlineData("a question over the open main menu")]
    [InlineData("tickets while the camera is on its way back")]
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
            default:
                Screens.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, TravelerController.Instance.GetFirstActor()!, null));
                _game.Wait(3);
                Escape();
                Hud.OnClickTravelerUI();
                break;
        }

        _game.Wait(0.5);
        Escape();
        _game.Wait(2);
        Assert.False(Screens.IsOpenPopup());
        Assert.All(Hud._menuComponents, static part => Assert.True(part.Object.IsLive, part.Object.Path));
        Assert.True(Screens.IsActivated(E_UIType.TopUI));
    }

    public void Dispose() => _game.Dispose();

    private void Escape()
    {
        _game.Host.Pointer.PressBack();
        _game.Wait(0.3);
    }
}
