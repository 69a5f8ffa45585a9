using Brambleworks;
using DataObject;

/// <summary>Events for a limited time. None is running.</summary>
public class EventController : SingletonMB<EventController>
{
    public void Init() { }

    public bool CheckEventExist() => false;

    public bool _CheckEventExist(int eventId) => false;

    /// <summary>The event whose screen is open, -1 for none.</summary>
    public int GetCurrentEventUIId() => -1;

    /// <summary>What is saved of its run.</summary>
    public LocalEventData? GetEventLocalData(int eventId) => null;

    /// <summary>Seconds.</summary>
    public double GetRemainEventTime(int eventId) => 0;

    /// <summary>Pieces that a package brings.</summary>
    public void GetPuzzlePiece(int eventId, int puzzleCount) { }
}
