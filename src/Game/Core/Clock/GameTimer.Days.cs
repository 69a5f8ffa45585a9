/// <summary>Days end at midnight (UTC), at login or in the middle of play.</summary>
public partial class GameTimer
{
    private static readonly (int Days, string Event)[] Retention = [(1, "d1"), (2, "d2"), (7, "d7"), (30, "d30")];

    // After the game's own work of the frame, before the save is written.
    protected override int AfterUpdateOrder => 200;

    /// <summary>After every login.</summary>
    /// <returns>Whether this is the player's first login of the day.</returns>
    public bool CheckNewDay()
    {
        if (!_bSyncTimeServer)
        {
            return false;
        }

        var save = LocalUserInfo.Instance;
        var today = TodayDateTime();
        _nextDayTime = ToSeconds(today.AddDays(1));
        if (ParserDateTime(save.User.lastAttendanceTime).Date == today)
        {
            return false;
        }

        save.IsNewDayForBanner = true;
        BeginDay(save, _startTime);
        _CheckRetentionDate(save, today);
        return true;
    }

    public void UpdateTimerServer()
    {
        _bSyncTimeServer = true;
        CheckNewDay();
    }

    /// <summary>Whole days since the first login.</summary>
    public int GetRetentionDay() => (int)((_startTime - LocalUserInfo.Instance.User.firstLoginTime) / TimeSpan.SecondsPerDay);

    protected override void OnAfterUpdate()
    {
        if (_bSyncTimeServer && GamePlayManager.Instance is { IsGamePlay: true })
        {
            CheckNextDay();
        }
    }

    /// <summary>One midnight a frame, however many have passed.</summary>
    private void CheckNextDay()
    {
        if (RemainNextDay >= 0)
        {
            return;
        }

        var midnight = _nextDayTime;
        var save = LocalUserInfo.Instance;
        BeginDay(save, midnight);
        _nextDayTime += TimeSpan.SecondsPerDay;
        ShopManager.Instance.SubscriptionNewDay();
        if (!UIManager.Instance.IsOpen(E_UIType.AttendanceUI))
        {
            AttendanceController.Instance.InitAttendanceData();
        }

        _CheckRetentionDate(save, ParserDateTime(midnight));
    }

    private static void BeginDay(LocalUserInfo save, double time)
    {
        save.IsNewDayForCheckShop = true;
        save.IsNewDayForEvent = true;
        save.IsNewDayAttendance = true;
        save.User.lastAttendanceTime = time;
        save.SaveLocalUserData();
    }

    private void _CheckRetentionDate(LocalUserInfo save, DateTime today)
    {
        if (save.User.firstLoginTime == 0)
        {
            return;
        }

        var first = ParserDateTime(save.User.firstLoginTime).Date;
        foreach (var (days, name) in Retention)
        {
            if (first.AddDays(days) == today.Date)
            {
                LogManager.AnalyticsSimpleEvent(name);
                save.User.checkRetention = days;
                return;
            }
        }
    }
}
