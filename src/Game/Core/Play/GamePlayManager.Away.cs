/// <summary>What the player misses while the game is minimized or closed.</summary>
public partial class GamePlayManager
{
    // Seconds that a save for a pause is dated ahead, and the offline time too when an advertisement covers the game.
    private const float AdTime = 60;

    public void CheckOfflineReward()
    {
        if (UIManager.Instance.IsActivated(E_UIType.GuidePopUpUI) && UIManager.Instance.GetUI<GuidePopUpUI>(E_UIType.GuidePopUpUI) is { } guide && guide.IsADGuidePopUpUI())
        {
            return;
        }

        inventoryController.GetTreasureInOffline(checkGC: true);
        moneyDataController.CheckOfflineReward();
    }

    protected override void OnPaused(bool paused)
    {
        if (!_bGamePlay)
        {
            return;
        }

        App.KeepAwake(!paused);
        if (paused)
        {
            Leave(AdManager.Instance is { IsShowingAD: true } ? AdTime : 0, AdTime);
        }
        else if (!UIManager.Instance.IsTutorialOn && Tutor.IsFirstChapterOver)
        {
            CheckOfflineReward();
        }
    }

    protected override void OnQuitting()
    {
        _bApplicationQuit = true;
        if (_bGamePlay)
        {
            Leave(0, 0);
        }
    }

    private static void Leave(float ahead, float adTime)
    {
        var save = LocalUserInfo.Instance;
        save.User.offlineTreasureTime = GameTimer.Instance.CurrentTime + ahead;
        save.SaveLocalData(immediately: true, adTime);
    }
}
