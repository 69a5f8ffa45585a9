/*
 * Shows one morning of the round: its present, its number, and whether it was taken, missed or is
 * still to come. SetData sets the whole state at once, and PlayReward later stamps the mark when
 * today's present is taken.
 */
using DataObject;

/// <summary>One morning: what it brings, and whether it was taken.</summary>
public class AttendanceDailyRewardSlot : Component
{
    private const float Pale = 0.5f;

    internal RewardIcon _rewardSlot = null!;
    internal SceneObject _otherDay = null!;
    internal SceneObject _today = null!;
    internal SceneObject _rewardComplete = null!;

    /// <summary>Slept in.</summary>
    internal SceneObject _notReceive = null!;
    internal LocalFont _tfDay = null!;
    internal Group _canvasGroup = null!;

    public void SetData(int day, int today, LocalAttendanceRewardData present)
    {
        // If the table has no such row the icon stays as it was, but the marks below are still
        // set.
        if (CSVDataManager.Instance.GetAttendanceDailyRewardData(present.id) is { } row)
        {
            _rewardSlot.RewardInit(row.item_type, row.item_amount, row.item_id);
        }

        // With today at 2, an untaken day 1 gets the missed mark, while an untaken day 2 or 3 gets
        // no mark.
        var (isToday, isTaken) = (day == today, present.getReward != 0);
        (_today.Active, _otherDay.Active, _canvasGroup.Alpha) = (isToday, !isToday, isToday ? 1 : Pale);
        (_rewardComplete.Active, _notReceive.Active) = (isTaken, day < today && !isTaken);
        // Day 0 is shown as 1.
        _tfDay.SetLocalizedText("local_attendance_day", day + 1);
    }

    public void PlayReward() => _rewardComplete.Stamp();
}
