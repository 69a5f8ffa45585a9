/*
 * Checks the title screen, the question whether to leave, and the hints that vanish once their
 * screen was seen. The first two tests boot the whole game and wait for TitleUI before they touch
 * anything; the last uses a ScreenStage of its own.
 */
namespace Tindra.Tests;

public sealed class TitleTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void One_touch_lights_the_lamp_once()
    {
        _game.Boot();
        _game.Until(() => UIManager.Instance.IsActivated(E_UIType.TitleUI), "the title");
        Assert.Contains("Light the lamp", _game.Text);
        // A tap this early in the entrance must not start the game.
        _game.Tap(360, 640);
        _game.Wait(0.2);
        Assert.False(GamePlayManager.Instance.IsGamePlay);

        // Most of the entrance is over.
        _game.Wait(1.2);
        _game.Tap(360, 640);
        _game.Wait(0.35);
        // A second tap while the game is already starting must not start it twice; the single
        // milestone in the journal proves that.
        _game.Tap(360, 640);
        _game.Wait(1);
        Assert.True(GamePlayManager.Instance.IsGamePlay);
        // The title is removed, not merely hidden, so GetUI finds nothing.
        Assert.Null(UIManager.Instance.GetUI(E_UIType.TitleUI));
        Assert.Single(_game.Host.Journal.Lines, line => line.Text == $"Milestone {AnalyticsLogToken.TITLE}");
    }

    [Fact]
    public void Escape_asks_whether_to_leave_and_no_means_no()
    {
        _game.Boot();
        _game.Until(() => UIManager.Instance.IsActivated(E_UIType.TitleUI), "the title");
        for (var press = 0; press < 2; press++)
        {
            _game.Host.Pointer.PressBack();
            _game.Wait(0.5);
            // The first press opens the question and the second refuses it, so the text is there
            // only after press 0.
            Assert.Equal(press == 0, _game.Text.Contains("Close the game?"));
        }

        _game.Host.Pointer.PressBack();
        _game.Wait(0.5);
        // The label is only the text, so the tap goes to its parent.
        _game.Tap(UIManager.Instance.GetUI<CommonPopupUI>(E_UIType.CommonPopUpUI)!._twoConfirmTxt.Object.Parent!);
        Assert.True(_game.Host.Ended);
    }

    [Fact]
    public void A_hint_goes_when_its_screen_was_seen()
    {
        using var stage = new ScreenStage();
        Assert.True(Shows(E_UIType.LetterUI));
        ScreenStage.Screens.Show(E_UIType.LetterUI);
        Assert.False(Shows(E_UIType.LetterUI));
        Assert.True(Shows(E_UIType.GuidePopUpUI));

        bool Shows(E_UIType screen)
        {
            // Each call makes a fresh hint and gives it one frame, in which it removes itself if
            // its screen was seen.
            var hint = stage.Host.Scenes.Add(new SceneObject("Hint", new TipUI { checkUI = screen }));
            stage.Step();
            return hint.Alive();
        }
    }
}
