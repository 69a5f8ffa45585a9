namespace Tindra.Driver;

/// <summary>Measures for how long a lesson takes all touches away and neither points, speaks nor shows a film: whoever plays takes the game for dead.</summary>
public sealed class LockWatch
{
    private TestGame? _game;
    private double _since = double.MaxValue;

    public LockWatch(TestGame game) => Follow(game);

    /// <summary>Seconds.</summary>
    public double Longest { get; private set; }

    /// <summary>What was to be seen then.</summary>
    public string Where { get; private set; } = "";

    private static UIManager Screens => UIManager.Instance;

    private static bool IsLocked => Screens is { IsTutorialOn: true } && GamePlayManager.Instance is { IsGamePlay: true };

    private static bool IsSomethingOn => Screens.tutorialUI?.Meant is not null || TouchManager.Instance.isCutSceneCameraOn || TravelAreaController.Instance.IsOpening || Tutor.AreOptionsOpen
        || Screens.tutorialUI?.rewardBar.Object.Active == true
        || !Screens.canvasScaler.Enabled || Screens.IsActivated(E_UIType.NarrationUI) || Screens.IsActivated(E_UIType.GuidePopUpUI) || Screens.IsActivated(E_UIType.CommonPopUpUI);

    /// <summary>Goes on in this game, which may have started again. Null: something else happens meanwhile.</summary>
    public void Follow(TestGame? game)
    {
        _game?.Stepped -= Look;
        (_game, _since) = (game, double.MaxValue);
        _game?.Stepped += Look;
    }

    private void Look()
    {
        if (!UIManager.CheckInstance || !IsLocked || IsSomethingOn)
        {
            _since = double.MaxValue;
            return;
        }

        _since = Math.Min(_since, _game!.Host.Time);
        if (_game.Host.Time - _since > Longest)
        {
            Longest = _game.Host.Time - _since;
            Where = $"page {Screens.tutorialUI?.GetCurrrentTutorialId()} {string.Join(' ', Screens.GetAllActivatedUI().Select(static screen => screen.uiType))} {GamePlayManager.Instance.PlayMode}";
        }
    }
}
