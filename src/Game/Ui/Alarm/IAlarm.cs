/// <summary>How much of one kind waits for the player.</summary>
public interface IAlarm
{
    void UpdateCount(int nCount);

    /// <summary>Forgets everybody who listens.</summary>
    void Remove();

    bool IsActive();
}
