/// <summary>Points, settings and the tutorial's progress.</summary>
public partial class LocalUserInfo
{
    private const int NightBegins = 21;
    private const int NightEnds = 8;

    public bool isTerms
    {
        get => Setting(ConstantValue.term_agree, false);
        set => Store.Set(ConstantValue.term_agree, value);
    }

    public bool isPushNoti
    {
        get => Setting(ConstantValue.push_noti, true);
        set => Store.Set(ConstantValue.push_noti, value);
    }

    /// <summary>Reminders may also come at night.</summary>
    public bool isMidnightNotification
    {
        get => Setting(ConstantValue.midnightNotification, true);
        set => Store.Set(ConstantValue.midnightNotification, value);
    }

    /// <summary>True when a reminder at this time would disturb the player's night.</summary>
    public bool CheckMidNightTime(DateTime time) => !isMidnightNotification && time.Hour is < NightEnds or >= NightBegins;

    public void SaveOfflineReward(int offlineReward)
    {
        User.offlineReward = offlineReward;
        SaveLocalUserData();
    }

    /// <summary>Who the server says the player is.</summary>
    public void SetAccountData(Account_Respone account_data, int server_state)
    {
        User.guid = account_data.guid;
        User.user_idx = account_data.user_idx;
        User.server_state = server_state;
        SaveLocalUserData();
    }

    /// <param name="mail">0 for one without a number: only the server knows whether it was opened.</param>
    public bool HasMail(int mail) => mail != 0 && User.mails.Contains(mail);

    /// <summary>Before its gift is granted, in the same frame: both are written together or not at all.</summary>
    public void AddMail(int mail)
    {
        if (mail != 0)
        {
            User.mails.Add(mail);
            SaveLocalUserData();
        }
    }

    public void AddPoint(int point)
    {
        User.adPoint = Math.Min(User.adPoint + point, CSVDataManager.Instance.constantData.point_reward_max_point);
        SaveLocalUserData();
        MessageSender.Instance.AdPointUpdate();
    }

    public void UsePoint(int point)
    {
        User.adPoint -= point;
        SaveLocalUserData();
        MessageSender.Instance.AdPointUpdate();
    }

    /// <summary>Asks for a review, once in the life of a save, and only when there is a page to write it on.</summary>
    public void CheckMarketView()
    {
        if (!User.isReview && ServerInfo.Instance.GetMarketURL().Length > 0)
        {
            User.isReview = true;
            UIManager.Instance.Show(E_UIType.ReviewPopupUI);
        }
    }

    public bool IsClearedTutorial(int tutorialId) => Tutorial.ClearTutorials.Contains(tutorialId);

    public void ClearTutorial(int tutorialId)
    {
        _TutorialSendLog(tutorialId);
        if (!IsClearedTutorial(tutorialId))
        {
            Tutorial.ClearTutorials.Add(tutorialId);
        }

        SaveTutorialData();
    }

    private static bool Setting(string key, bool first)
    {
        if (!Store.Has(key))
        {
            Store.Set(key, first);
        }

        return Store.Get(key, first);
    }

    private static void _TutorialSendLog(int tutorialId)
    {
        LogManager.Milestone(AttributionLogToken.TUTORIAL_3_8, AnalyticsLogToken.TUTORIAL_3_8, tutorialId - 3);
        LogManager.Milestone(AttributionLogToken.TUTORIAL_13_15, AnalyticsLogToken.TUTORIAL_13_15, tutorialId - 13);
        LogManager.Milestone(AttributionLogToken.DECO_TUTORIAL_19_24, AnalyticsLogToken.DECO_TUTORIAL_19_24, tutorialId - 19);
    }
}
