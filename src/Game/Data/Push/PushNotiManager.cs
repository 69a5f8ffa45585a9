using Brambleworks;

/// <summary>News by language, and reminders for the time away. No news service is connected: the topic that the player would hear is only remembered.</summary>
public partial class PushNotiManager : SingletonMB<PushNotiManager>
{
    public const string PUSH_SUBSCRIBE_KR = "pushenable_kr";
    public const string PUSH_SUBSCRIBE_EN = "pushenable_en";
    public const string PUSH_SUBSCRIBE_JP = "pushenable_jp";
    public const string PUSH_SUBSCRIBE_CN = "pushenable_cn";

    /// <summary>Reminders may be planned.</summary>
    public bool InitalizedDone { get; private set; }

    public bool isInitServiceApp { get; private set; }

    /// <summary>The one topic; empty for none.</summary>
    public string Topic { get; private set; } = "";

    public void Init()
    {
        isInitServiceApp = true;
        SetPushSubscribe();
        Host.Current.Reminders.CancelAll();
        InitalizedDone = true;
    }

    /// <summary>After a change of the language or of the player's option.</summary>
    public void SetPushSubscribe() => Topic = !LocalUserInfo.Instance.isPushNoti ? "" : Localization.Instance.currentLanguage switch
    {
        SystemLanguage.Korean => PUSH_SUBSCRIBE_KR,
        SystemLanguage.Japanese => PUSH_SUBSCRIBE_JP,
        SystemLanguage.ChineseSimplified or SystemLanguage.ChineseTraditional => PUSH_SUBSCRIBE_CN,
        _ => PUSH_SUBSCRIBE_EN,
    };

    public void ToglePushNoti()
    {
        LocalUserInfo.Instance.isPushNoti = !LocalUserInfo.Instance.isPushNoti;
        SetPushSubscribe();
    }

    /// <summary>Reminders are planned anew whenever the player leaves, and dropped when the player is back.</summary>
    public void PushMessageManagerApplicationFocus(bool focus)
    {
        if (InitalizedDone && focus)
        {
            Host.Current.Reminders.CancelAll();
        }
        else if (MayRemind)
        {
            RemindOfCrafts();
            RemindOfAttendance();
        }
    }

    /// <summary>Gold for the time away gathers only while the game stands still. Behind another window it plays on.</summary>
    public void PushMessageManagerApplicationPause(bool paused)
    {
        if (!paused)
        {
            Host.Current.Reminders.Cancel(OfflineId);
        }
        else if (MayRemind)
        {
            RemindOfOfflineReward();
        }
    }

    private bool MayRemind =>
        InitalizedDone && GameTimer.Instance.IsSyncTimeServer && LocalUserInfo.Instance.isPushNoti && GamePlayManager.Instance is { IsGamePlay: true };
}
