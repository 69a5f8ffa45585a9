/*
 * Shows the round of five mornings, takes today's present and counts down to the next round.
 * OnOpenStart fills the daily list and the special reward from AttendanceController and starts
 * TellTime. OnClickButton claims through the controller first and then plays the stamps from the
 * state it has changed; the controller itself closes this screen and shows the result. A new day
 * that was flagged in the meantime is taken up only in OnCloseEnd.
 */
using Brambleworks.Sound;
using UI;

/// <summary>The five mornings of a round, and what they bring besides.</summary>
public class AttendanceUI : UIBase
{
    internal SceneObject _waveBack = null!;
    internal SceneObject _normalBack = null!;
    internal AttendanceDailyRewardList _dailyRewardList = null!;
    internal AttendanceSpecialRewardInfo _speicalRewardInfo = null!;
    internal LocalFont _remainTime = null!;
    internal LocalFont _tfButtonName = null!;

    /// <summary>Who comes in the first round.</summary>
    internal SceneObject _objFirstSpecialReward = null!;
    internal LocalFont _tfFirstRewardName = null!;
    internal LocalFont _tfFirstRewardReplace = null!;

    /// <summary>Nobody minds that yesterday was missed.</summary>
    internal SceneObject? _objSleptIn;
    internal AudioEvent? _rewardSoundPrefab;

    private Sequence? _sequence;

    private static AttendanceController Mornings => AttendanceController.Instance;

    public override void Init() => SoundManager.Instance?.LoadEvent(_rewardSoundPrefab);

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        _dailyRewardList.SetData();
        _speicalRewardInfo.SetData();
        NameButton();
        // Looks at yesterday alone: on day 3 a missed day 1 does not count if day 2 was taken. On
        // day 0 the index is -1, which finds nothing, so the hint stays hidden.
        DefsFunc.SetObjectActive(_objSleptIn, LocalUserInfo.Instance.Attendance.rewardList.ElementAtOrDefault(Mornings.Day - 1) is { getReward: 0 });
        // Both are shown in the first round only; the lookup of the guest below depends on this.
        _objFirstSpecialReward.Active = _tfFirstRewardReplace.Object.Active = Mornings.AttendanceData is { attendance_type: AttendanceCycleType.First_Type };
        if (_objFirstSpecialReward.Active && CSVDataManager.Instance.GetTravelerData(Mornings.AttendanceSpeicalReward!.ItemId) is { } guest)
        {
            _tfFirstRewardName.SetLocalizedText(guest.local_name);
            _tfFirstRewardReplace.SetLocalizedText("local_attendance_replace_reward_desc", Mornings.AttendanceData!.replace_ruby_count);
        }

        this.Wave(ref _sequence, _waveBack, _normalBack);
        // Cleared so that the time left from an earlier opening is not seen before TellTime writes
        // its first value.
        _remainTime.SetLocalizedText("");
        _remainTime.text = "";
        Run(TellTime());
    }

    public override void OnCloseEnd()
    {
        base.OnCloseEnd();
        // Waiting until the screen has closed keeps this call from changing Day and the presents
        // under rows already drawn. InitAttendanceData takes the flag back once it gets through.
        if (LocalUserInfo.Instance.IsNewDayAttendance)
        {
            Mornings.InitAttendanceData();
        }
    }

    public void OnClickButton()
    {
        // Once today's present is taken the button only confirms, in step with the name NameButton
        // gives it.
        if (Mornings.IsAttendanceReward())
        {
            Close();
            return;
        }

        // Has to come first: it raises the count that picks the stamp and marks today as taken,
        // which NameButton asks for. The result follows after 0.5 seconds, which leaves the stamps
        // their 0.3 seconds to land.
        Mornings.GetReward();
        _speicalRewardInfo.PlayReward();
        _dailyRewardList.PlayReward();
        NameButton();
        SoundManager.Instance?.PlayEvent(_rewardSoundPrefab);
    }

    /// <summary>The largest unit that is not over.</summary>
    internal static (string Key, int Value) Remaining(double seconds) => seconds switch
    {
        >= 86400 => ("local_time_day", (int)(seconds / 86400)),
        >= 3600 => ("local_time_hour", (int)(seconds / 3600)),
        >= 60 => ("local_time_min", (int)(seconds / 60)),
        _ => ("local_time_sec", (int)seconds),
    };

    private void NameButton() => _tfButtonName.SetLocalizedText(Mornings.IsAttendanceReward() ? "local_common_confirm" : "local_attendance_title");

    private IEnumerable<Wait> TellTime()
    {
        yield return Next.Frame;
        // The time is asked of the controller on each pass instead of being counted down, so late
        // ticks do not add up to an error.
        for (var left = Mornings.RemainTime(); left > 0; left = Mornings.RemainTime())
        {
            // The rest is cut off, not rounded: 90000 seconds read as 1 day, and 7199 as 1 hour.
            var (key, value) = Remaining(left);
            _remainTime.SetLocalizedText("local_attendance_remainTime", Localization.Instance.GetLocalTextFormat(key, value) ?? "");
            yield return Next.RealSeconds(1);
        }

        _remainTime.SetLocalizedText("");
        _remainTime.text = "";
    }
}
