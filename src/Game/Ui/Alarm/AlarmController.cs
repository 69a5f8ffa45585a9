/// <summary>How many things wait behind each button.</summary>
public partial class AlarmController
{
    private readonly Dictionary<E_AlarmType, int> _counts = [];

    public void UpdateAlarm(E_AlarmType alarmType, int nCount) => _counts[alarmType] = nCount;

    public void RemoveAlarm(E_AlarmType alarmType) => _counts[alarmType] = 0;
}
