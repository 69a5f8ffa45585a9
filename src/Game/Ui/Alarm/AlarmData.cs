/// <summary>The plain number behind a badge.</summary>
public class AlarmData : IAlarm
{
    /// <summary>After every writing, also of the same number.</summary>
    public Action? onChangeElement;

    public int Count { get; private set; }

    public void UpdateCount(int nCount)
    {
        Count = nCount;
        onChangeElement?.Invoke();
    }

    public void Remove() => onChangeElement = null;

    public bool IsActive() => Count > 0;
}
