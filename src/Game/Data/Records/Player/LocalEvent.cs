namespace DataObject;

/// <summary>The form in which one limited event was once saved. Only read, to move it into <see cref="LocalNewEvent"/>.</summary>
public sealed class LocalEvent
{
    public bool isEventOn;
    public int eventId = -1, eventIdx = -1;
    public string eventClearInfo = "", limitRewardInfo = "", rewardGetInfo = "";
    public double keyLastUpdate = -1, adLastUpdate = -1;
    public double questLastUpdate;
    public List<LocalEventEpicCount> fixedEpicCounts = [];
}

public sealed class LocalEventEpicCount
{
    public int eventBoxDataId;

    /// <summary>Openings left until the promised epic reward.</summary>
    public int epicCount;
}
