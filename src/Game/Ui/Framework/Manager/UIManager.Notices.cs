using UI;

/// <summary>What the manager itself has to say to the player, and the first screens of play.</summary>
public partial class UIManager
{
    // Seconds between two things that call the player.
    private const double Turn = 0.4;
    private double _nextTurn;

    public void ShowLoadingIndicator(bool bShow)
    {
        if (bShow)
        {
            Show(E_UIType.LoadingUI);
        }
        else
        {
            Close(E_UIType.LoadingUI);
        }
    }

    public void ShowNetworkErrorPop(Action? confirmAction) => Tell("local_need_network_title", "local_need_network_desc", confirmAction);

    /// <summary>For whatever needs the game server. When it is away, the player is told so.</summary>
    internal bool CheckNetwork()
    {
        var connected = WASServerClient.Instance.IsConnectNetwork();
        if (!connected)
        {
            ShowNetworkErrorPop(null);
        }

        return connected;
    }

    /// <summary>A short notice of something that grew: picture, text and value.</summary>
    /// <param name="bForce">Takes the place of the first line.</param>
    public void OpenPowerUP(string icon_path, string desc, string value, bool bForce)
    {
        powerUpUI?.UpdatePosition();
        powerUpUI?.UpdatePowerValue(icon_path, desc, value, bForce);
    }

    public void ClosePowerUp() => powerUpUI?.ClosePowerUp();

    /// <summary>Fades to black, or back from it.</summary>
    /// <param name="keepTime">Seconds before the fade begins.</param>
    public void ShowBlackScreen(bool isShow, float fadeTime, float keepTime, Ease easeType, Action? endCallback)
    {
        if (blackScreenUI is null)
        {
            endCallback?.Invoke();
            return;
        }

        blackScreenUI.DoFade(isShow, fadeTime, keepTime, easeType, endCallback);
    }

    /// <summary>To black, or back after a moment of black at least.</summary>
    /// <param name="isImmediately">Without a fade.</param>
    public void ShowBlackScreen(bool show, Action? endCallback, bool isImmediately)
    {
        if (blackScreenUI is null)
        {
            endCallback?.Invoke();
        }
        else if (isImmediately)
        {
            blackScreenUI.ShowUIImmediately(show, endCallback);
        }
        else
        {
            blackScreenUI.ShowUI(show, endCallback);
        }
    }

    /// <summary>After play has begun: a page of the tutorial that is due, the attendance or the news.</summary>
    public void ShowFirstOpenUIs(bool checkTutorial)
    {
        if (!Tutor.IsFirstChapterOver)
        {
            return;
        }

        if (!IsTutorialOn && checkTutorial)
        {
            CheckTutorial();
            if (IsTutorialOn)
            {
                return;
            }
        }

        if (!ShowMorning() && !IsTutorialOn)
        {
            CheckTutorial();
        }
    }

    /// <summary>The present of the day, or the news.</summary>
    /// <returns>False when there is neither.</returns>
    internal bool ShowMorning()
    {
        if (AttendanceController.Instance is { } attendance && attendance.IsActiveAttendance() && !attendance.IsAttendanceReward())
        {
            Show(E_UIType.AttendanceUI);
            return true;
        }

        if ((LocalUserInfo.Instance.IsNewDayForBanner || Host.Current.Stores.Plain.Get(DefsString.bannerOn, 1) == 1) && GamePlayManager.Instance.bannerController.IsBannerInfoExist())
        {
            Show(E_UIType.BannerUI);
            return true;
        }

        return false;
    }

    /// <summary>Starts the page of the tutorial that is due, if any.</summary>
    public void CheckTutorial()
    {
        var save = LocalUserInfo.Instance;
        if (Main.Instance.isTutorialSkip
            || !Tutor.IsFirstChapterOver
            || Tutor.IsEverythingTold
            || IsTutorialOn)
        {
            return;
        }

        if (!IsOpen(E_UIType.TutorialUI))
        {
            Show(E_UIType.TutorialUI);
        }
        else if (tutorialUI!.tutorialBook.CheckStartTutorial(false))
        {
            tutorialUI.Show();
        }
    }

    /// <summary>A message with one button.</summary>
    /// <param name="values">What the text has gaps for.</param>
    internal void Tell(string titleKey, string textKey, Action? confirmed, params object[] values)
    {
        var texts = Localization.Instance;
        Show(E_UIType.CommonPopUpUI, new UIParamCommonData(
            texts.GetLocalText(titleKey), texts.GetLocalTextFormat(textKey, values) ?? "", true, texts.GetLocalText("local_common_confirm"), "", confirmed, null));
    }

    /// <summary>One calls at a time.</summary>
    /// <returns>Seconds until it is somebody's turn who asks now.</returns>
    internal double TakeTurn()
    {
        var now = TimeManager.Instance.time;
        var turn = Math.Max(now, _nextTurn);
        _nextTurn = turn + Turn;
        return turn - now;
    }
}
