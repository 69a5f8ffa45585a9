/// <summary>Changes with the time of day.</summary>
public interface IDayTimeUpdater
{
    /// <param name="time">0 by day, 1 at night.</param>
    void UpdateDayTime(float time);
}
