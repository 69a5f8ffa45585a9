using System.Globalization;

/// <summary>The badge of a folded group: how many kinds of things wait behind its buttons.</summary>
public class TopMenuGroupAlarm : Component
{
    internal List<E_AlarmType> _alarmType = [];
    internal Label _tfCount = null!;

    private List<AlarmData>? _alarms;

    public void UpdateInfo()
    {
        var count = 0;
        foreach (var alarm in _alarms!)
        {
            count += alarm.Count > 0 ? 1 : 0;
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
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.UpdateItemNewMarkCategory, _OnNewMark);
        UpdateInfo();
    }

    protected override void OnDestroyed()
    {
        _alarms?.ForEach(alarm => alarm.onChangeElement -= UpdateInfo);
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.UpdateItemNewMarkCategory, _OnNewMark);
        }
    }

    private void _OnNewMark(IMessage message) => UpdateInfo();
}
