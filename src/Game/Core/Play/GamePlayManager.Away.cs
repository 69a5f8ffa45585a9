/// <summary>What the player misses while the game is minimized or closed.</summary>
public partial class GamePlayManager
{
    // Seconds that a save for a pause is dated ahead, and the offline time too when an advertisement covers the game.
    private const float AdTime = 60;

    // Seconds without a lesson, a tip or a film before finds are shown. Lessons follow each other within a frame.
    private const float Calm = 1;

    /// <summary>What has just happened is shown there, once.</summary>
    private static readonly E_UIType[] Stories = [E_UIType.NarrationUI, E_UIType.CommonResultUI, E_UIType.GachaOpenUI, E_UIType.AttendanceResultUI];

    private Routine? _findsWait;

    /// <summary>The player has other things to look at: a lesson, a tip, a film, or what has just come.</summary>
    private static bool IsBusy
    {
        get
        {
            var screens = UIManager.Instance;
            return screens.IsTutorialOn || !Tutor.IsFirstChapterOver || !screens.canvasGroup.CatchesPointer || TravelAreaController.Instance.IsOpening
                || Array.Exists(Stories, static story => UIManager.Instance.IsActivated(story))
                || screens.IsActivated(E_UIType.GuidePopUpUI) && screens.GetUI<GuidePopUpUI>(E_UIType.GuidePopUpUI) is { } guide && guide.IsADGuidePopUpUI();
        }
    }

    /// <summary>The player is back. The jar has filled in any case; what friends have found waits in the save until there are eyes for it.</summary>
    public void CheckOfflineReward()
    {
        ShowFinds(checkGC: true);
        moneyDataController.CheckOfflineReward();
    }

    internal void ShowFinds(bool checkGC)
    {
        if (!IsBusy)
        {
            inventoryController.GetTreasureInOffline(checkGC);
        }
        else if (_findsWait is not { Ended: false })
        {
            // Lessons of the first chapter have their own way on.
            _findsWait = Run(ShowFindsSoon(checkGC || !Tutor.IsFirstChapterOver));
        }
    }

    private IEnumerable<Wait> ShowFindsSoon(bool checkGC)
    {
        for (var calm = 0f; calm < Calm; calm = IsBusy ? 0 : calm + TimeManager.Instance.deltaTime)
        {
            yield return Next.Frame;
        }

        inventoryController.GetTreasureInOffline(checkGC);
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
        else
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

    /// <summary>From here on the player is away.</summary>
    /// <param name="ahead">Seconds that friends do not look for anything yet.</param>
    /// <param name="adTime">Seconds that do not count as time away.</param>
    internal static void Leave(float ahead, float adTime)
    {
        var (save, now) = (LocalUserInfo.Instance, GameTimer.Instance.CurrentTime);
        // Whoever leaves again before the finds were shown still gets them.
        if (now - save.User.offlineTreasureTime < AdTime || !Tutor.AreFindsKnown)
        {
            save.User.offlineTreasureTime = now + ahead;
        }

        save.SaveLocalData(immediately: true, adTime);
    }
}
