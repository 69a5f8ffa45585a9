/*
 * Plans what the player is told while away: crafts that become ready, the next attendance reward
 * and the offline gold. Losing focus leads to crafts and attendance, a pause to the offline gold,
 * both only when MayRemind holds. Each planner works out seconds from now and hands its reminder
 * to _CreateNotification, the one place that passes it to the host.
 */
using Brambleworks;

public partial class PushNotiManager
{
    private const int OfflineId = 0;
    /// <summary>
    /// Craft ids count up from here, so 60 of them fit below AttendanceId.
    /// </summary>
    private const int FirstCraftId = 4;
    private const int AttendanceId = 64;

    // Seconds.
    private const int CraftPause = 1800;

    private static string Text(string key) => Localization.Instance.GetLocalText(key);

    private static string Text(string key, string value) => Localization.Instance.GetLocalTextFormat(key, value) ?? "";

    private static void _CreateNotification(LocalPushData reminder)
    {
        // Where CheckMidNightTime says yes to the local due time, the reminder is dropped, not
        // moved to another hour.
        var due = App.Device.LocalTime.AddSeconds(reminder.firstTriggerInSeconds);
        if (!LocalUserInfo.Instance.CheckMidNightTime(due))
        {
            Host.Current.Reminders.Add(reminder.id, reminder.title, reminder.desc, reminder.firstTriggerInSeconds);
        }
    }

    private static void RemindOfOfflineReward()
    {
        // Before the first level of the camp nothing is paid for it.
        if (MoneyDataController.Instance?.offlineReward is not { } reward || BaseCampController.Instance.EnvLevel == 0)
        {
            return;
        }

        var (seconds, gold) = (reward.RemainMaxOfflineTime(), reward.GetGoldRewardTotal());
        if (seconds > 0 && !gold.IsZero)
        {
            _CreateNotification(new LocalPushData(
                OfflineId, Text("local_push_offline_title"), Text("local_push_offline_desc", NumericalFormatter.Format(gold)), seconds, 0));
        }
    }

    /// <summary>Half an hour apart at least: of things that are ready at about the same time only the first is told.</summary>
    private static void RemindOfCrafts()
    {
        var reminders = new List<LocalPushData>();
        foreach (var slot in LocalUserInfo.Instance.Craft.infoList)
        {
            if (slot.slotIdx < 0 || slot.data.currentState != CraftSlotState.Crafting || CSVDataManager.Instance.GetCraftDataById(slot.data.id) is not { } craft)
            {
                continue;
            }

            // Started at 1000 with a craft_time of 600, a craft seen at 1200 has 400 seconds left.
            // Crafts already due give zero or less and are left out.
            var seconds = (int)(slot.data.craftStartTime + craft.craft_time - GameTimer.Instance.CurrentTime);
            if (seconds > 0)
            {
                reminders.Add(new LocalPushData(
                    FirstCraftId + reminders.Count, Text("local_push_making_title"), Text("local_push_making_desc", CraftName(craft)), seconds, 0));
            }
        }

        reminders.Sort(static (one, other) => one.firstTriggerInSeconds.CompareTo(other.firstTriggerInSeconds));
        // Starts one pause below zero, so that the earliest craft passes even when it is due in a
        // second.
        var last = -CraftPause;
        foreach (var reminder in reminders)
        {
            // Measured from the last reminder passed on, not the last one seen: of 600, 1500 and
            // 2400 seconds, 1500 is skipped and 2400 passes. This needs the sorted list.
            if (reminder.firstTriggerInSeconds - last >= CraftPause)
            {
                _CreateNotification(reminder);
                last = reminder.firstTriggerInSeconds;
            }
        }
    }

    private static string CraftName(CraftData craft)
    {
        var accessory = craft.craft_type == CraftType.Type_Accessory_Target ? CSVDataManager.Instance.GetAccessoryDataInAll(craft.accessory_id)?.GetLocalName() : null;
        return DefsString.GetCraftTypeText(craft.craft_type, accessory ?? "");
    }

    private static void RemindOfAttendance()
    {
        var last = LocalUserInfo.Instance.Attendance.lastGetRewardTime;
        // Clamped before the cast, so that no saved time can overflow the int. A reward taken 3600
        // seconds ago leaves 82800.
        var seconds = (int)Math.Clamp(last + TimeSpan.SecondsPerDay - GameTimer.Instance.CurrentTime, int.MinValue, int.MaxValue);
        if (last != 0 && seconds > 0)
        {
            _CreateNotification(new LocalPushData(AttendanceId, Text("local_push_attendance_title"), Text("local_push_attendance_desc"), seconds, 0));
        }
    }
}
