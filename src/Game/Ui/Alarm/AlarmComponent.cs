using System.Globalization;

/// <summary>A badge on a button: hidden while nothing waits. It must be active in its layout, or it never begins to listen.</summary>
public class AlarmComponent : Component
{
    internal E_AlarmType _alarmType;
    internal E_AlarmDisplayType _displayType;
    internal Label? _tfCount;

    private AlarmData? _alarmElement;

    public void UpdateInfo()
    {
        var count = _alarmElement?.Count ?? 0;
        Object.Appear(count > 0);
        if (count > 0 && _displayType == E_AlarmDisplayType.Count && _tfCount is not null)
        {
            _tfCount.Text = count.ToString(CultureInfo.InvariantCulture);
        }
    }

    protected override void OnStarted()
    {
        _alarmElement = GamePlayManager.Instance.GameAlarmController!.GetAlarmElement<AlarmData>(_alarmType);
        _alarmElement.onChangeElement += UpdateInfo;
        UpdateInfo();
    }

    protected override void OnDestroyed()
    {
        if (_alarmElement is not null)
        {
            _alarmElement.onChangeElement -= UpdateInfo;
        }
    }
}
