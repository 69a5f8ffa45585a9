using Brambleworks;

/// <summary>Events for a limited time. None is running.</summary>
public class EventController : SingletonMB<EventController>
{
    public void Init() { }

    public bool CheckEventExist() => false;

    /// <summary>The event whose screen is open, -1 for none.</summary>
    public int GetCurrentEventUIId() => -1;
}
