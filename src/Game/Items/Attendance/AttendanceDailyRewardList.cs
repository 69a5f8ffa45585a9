/// <summary>The five mornings side by side.</summary>
public class AttendanceDailyRewardList : Component
{
    internal AttendanceDailyRewardSlot[] _slotList = [];

    public void SetData()
    {
        var (today, presents) = (AttendanceController.Instance.Day, LocalUserInfo.Instance.Attendance.rewardList);
        // Runs over the slots, not the presents: a slot without a present is hidden, and an empty
        // list hides them all.
        for (var day = 0; day < _slotList.Length; day++)
        {
            _slotList[day].Object.Active = day < presents.Count;
            if (day < presents.Count)
            {
                // Day and today both count from 0, so the slot can tell past, present and coming
                // mornings by comparing them.
                _slotList[day].SetData(day, today, presents[day]);
            }
        }
    }

    /// <summary>Today's present has just been taken.</summary>
    public void PlayReward() => _slotList.ElementAtOrDefault(AttendanceController.Instance.Day)?.PlayReward();
}
