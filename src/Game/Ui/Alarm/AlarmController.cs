/// <summary>
/// How many things wait behind each button. Whoever knows writes the whole number each time; badges listen. What a number means is the writer's business.
/// </summary>
public partial class AlarmController
{
    private readonly Dictionary<E_AlarmType, IAlarm> _dicAlarmElement = [];

    /// <summary>Makes the counters that every game needs. All others are made when they are first asked for.</summary>
    public void Init()
    {
        foreach (var type in (ReadOnlySpan<E_AlarmType>)[E_AlarmType.BaseCamp, E_AlarmType.Talent, E_AlarmType.TravelArea, E_AlarmType.Landmark, E_AlarmType.Mail])
        {
            Element(type);
        }
    }

    /// <summary>Forgets all counters, and everybody who listens to them.</summary>
    public void Remove()
    {
        foreach (var alarm in _dicAlarmElement.Values)
        {
            alarm.Remove();
        }

        _dicAlarmElement.Clear();
    }

    /// <summary>Made when it is first asked for.</summary>
    public T GetAlarmElement<T>(E_AlarmType alarmType) where T : class, IAlarm => (T)Element(alarmType);

    public void UpdateAlarm(E_AlarmType alarmType, int nCount) => Element(alarmType).UpdateCount(nCount);

    public void RemoveAlarm(E_AlarmType alarmType) => _dicAlarmElement.GetValueOrDefault(alarmType)?.UpdateCount(0);

    public bool IsAlarm(E_AlarmType alarmType) => _dicAlarmElement.TryGetValue(alarmType, out var alarm) && alarm.IsActive();

    private IAlarm Element(E_AlarmType alarmType)
    {
        if (!_dicAlarmElement.TryGetValue(alarmType, out var alarm))
        {
            _dicAlarmElement[alarmType] = alarm = new AlarmData();
        }

        return alarm;
    }
}
