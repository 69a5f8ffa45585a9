/*
 * Counts how many of the listed alarm types have something waiting, and shows that number on a
 * badge only while it is above zero. OnStarted fetches one alarm record for each type and
 * subscribes UpdateInfo to it; two messages lead to the same recount. OnDestroyed takes all of
 * these subscriptions back.
 */
using System.Globalization;

/// <summary>The badge of a folded group: how many kinds of things wait behind its buttons.</summary>
public class TopMenuGroupAlarm : Component
{
    internal List<E_AlarmType> _alarmType = [];
    internal Label _tfCount = null!;

    /// <summary>
    /// Runs parallel to _alarmType, index by index, so that list must not change after OnStarted.
    /// Null until then, and UpdateInfo relies on it being filled.
    /// </summary>
    private List<AlarmData>? _alarms;

    public void UpdateInfo()
    {
        var count = 0;
        for (var i = 0; i < _alarms!.Count; i++)
        {
            // Without the server there are no mornings, and no row for them.
            var isThere = _alarmType[i] != E_AlarmType.Attendance || AttendanceController.Instance?.IsActiveAttendance() == true;
            // Adds one for a kind, however much waits in it: counts of 5, 0 and 2 make 2.
            count += isThere && _alarms[i].Count > 0 ? 1 : 0;
        }

        Object.Appear(count > 0);
        if (count > 0)
        {
            _tfCount.Text = count.ToString(CultureInfo.InvariantCulture);
        }
    }

    protected override void OnStarted()
    {
        var alarms = GamePlayManager.Instance.GameAlarmController!;
        _alarms = _alarmType.ConvertAll(alarms.GetAlarmElement<AlarmData>);
        _alarms.ForEach(alarm => alarm.onChangeElement += UpdateInfo);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.UpdateItemNewMarkCategory, _OnNews);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ServerStateChange, _OnNews);
        UpdateInfo();
    }

    protected override void OnDestroyed()
    {
        _alarms?.ForEach(alarm => alarm.onChangeElement -= UpdateInfo);
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.UpdateItemNewMarkCategory, _OnNews);
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ServerStateChange, _OnNews);
        }
    }

    private void _OnNews(IMessage message) => UpdateInfo();
}
