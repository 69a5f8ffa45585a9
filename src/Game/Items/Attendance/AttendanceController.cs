using Brambleworks;

/// <summary>
/// A present every morning. Five mornings (UTC) make a round, each with a present of its own that can be taken on that day only; whoever has taken enough of them gets one more.
/// </summary>
public partial class AttendanceController : SingletonMB<AttendanceController>, IGameController
{
    // Seconds, and days.
    private const int ONE_DAY = 86400;
    private const int ONE_CYCLE = 5;

    private LocalUserInfo _localUserInfo = null!;

    /// <summary>Null before the first round has begun.</summary>
    public AttendanceSpecialReward? AttendanceSpeicalReward { get; private set; }

    /// <inheritdoc cref="AttendanceSpeicalReward"/>
    public AttendanceData? AttendanceData { get; private set; }

    /// <summary>Presents taken in this round.</summary>
    public int CurrentRewardCount { get; private set; }

    /// <summary>The one more comes with that many.</summary>
    public int NeedCountForSpecial { get; private set; }

    /// <summary>0 to 4.</summary>
    public int Day { get; private set; }

    /// <summary>0 is the player's first round.</summary>
    public int Cycle { get; private set; }

    public DateTime EndDateTime { get; private set; }

    private static double Now => GameTimer.Instance.CurrentTime;

    public void Init() => _localUserInfo = LocalUserInfo.Instance;

    public void SyncData() => InitAttendanceData();

    public void Release() { }

    public SceneObject GetGameObject() => Object;

    /// <summary>The server has to be there, and to want it.</summary>
    public bool IsActiveAttendance() => WASServerClient.Instance.IsConnectNetwork() && LocalUserInfo.Instance.ActiveAttendance;

    /// <summary>Today's present is taken, or there is none.</summary>
    public bool IsAttendanceReward() => LocalUserInfo.Instance.Attendance.rewardList.ElementAtOrDefault(Day) is not { getReward: 0 };

    public void OpenAttendanceUI()
    {
        if (IsActiveAttendance())
        {
            UIManager.Instance.Show(E_UIType.AttendanceUI);
        }
    }

    /// <summary>Seconds until the next round.</summary>
    public double RemainTime() => (EndDateTime - DateTime.UnixEpoch).TotalSeconds - Now;

    /// <summary>Finds out which morning it is, and begins a round when one is due.</summary>
    public void InitAttendanceData()
    {
        if (!IsActiveAttendance())
        {
            return;
        }

        _localUserInfo = LocalUserInfo.Instance;
        var (saved, today) = (_localUserInfo.Attendance, GameTimer.Instance.StartCurrentDayTime());
        var isFirst = saved.startAttendanceDate == 0;
        if (isFirst)
        {
            saved.startAttendanceDate = saved.startCycleDate = today;
        }

        // The clock was ahead when the round began: it goes on from today.
        saved.startCycleDate = Math.Min(saved.startCycleDate, today);
        var passed = (long)(Now - saved.startCycleDate);
        var isNext = passed > ONE_DAY * ONE_CYCLE;
        if (isNext)
        {
            saved.cycle++;
            (saved.startCycleDate, passed) = (today, 0);
        }

        (Cycle, Day) = (saved.cycle, (int)(passed / ONE_DAY % ONE_CYCLE));
        LoadTable();
        if (isFirst || isNext)
        {
            BeginCycle();
        }

        CurrentRewardCount = saved.rewardList.Count(static reward => reward.getReward != 0);
        AttendanceSpeicalReward!.ItemId = saved.specialItemId;
        _localUserInfo.UpdateAttendanceData(Cycle, Day);
        EndDateTime = GameTimer.Instance.ParserDateTime(today).AddDays(ONE_CYCLE - Day);
        _localUserInfo.IsNewDayAttendance = false;
        GamePlayManager.Instance?.GameAlarmController?.UpdateAlarm(E_AlarmType.Attendance, IsAttendanceReward() ? 0 : 1);
    }

    protected override void OnCreated() => GamePlayManager.Instance?.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }

    private void LoadTable()
    {
        AttendanceData = CSVDataManager.Instance.GetAttendanceData(Cycle == 0 ? AttendanceCycleType.First_Type : AttendanceCycleType.Other_Type)!;
        NeedCountForSpecial = AttendanceData.need_count_for_speical;
        AttendanceSpeicalReward = new AttendanceSpecialReward { Amount = AttendanceData.special_item_amount, ItemType = AttendanceData.special_item_type };
    }

    private void BeginCycle()
    {
        var pool = CSVDataManager.Instance.GetAttendanceDailyRewardData(AttendanceData!.attendance_type);
        _localUserInfo.ResetAttendanceRewardList([.. Enumerable.Range(0, ONE_CYCLE).Select(_ => Draw(pool))]);
        _localUserInfo.UpdateSpecialAttendanceId(Cycle == 0 ? AttendanceData.special_item_id : RandomAccessory());
    }

    private static int Draw(AttendanceDailyRewardData[] pool)
    {
        var drawn = Chance.Range(0, pool.Sum(static row => row.select_rate));
        foreach (var row in pool)
        {
            drawn -= row.select_rate;
            if (drawn < 0)
            {
                return row.id;
            }
        }

        return pool[0].id;
    }

    private static int RandomAccessory()
    {
        var all = CSVDataManager.Instance.GetAccessoryRandomBoxDataList();
        return all[Chance.Range(0, all.Length)].id;
    }
}
