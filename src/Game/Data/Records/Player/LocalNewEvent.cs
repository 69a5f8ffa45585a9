namespace DataObject;

/// <summary>One entry for every run of a limited event.</summary>
public sealed class LocalNewEvent
{
    public List<LocalEvent1Data> event1DataList = [];
    public List<LocalEvent2Data> event2DataList = [];
}

public class LocalEventData
{
    public bool isEventOn;
    public int eventId = -1;

    /// <summary>Which run of the event, from the server's schedule.</summary>
    public int eventIdx = -1;

    /// <summary>When it is over.</summary>
    public double eventEndTime;
}

/// <summary>The puzzle. Texts are lists with ";" between the values, times are -1 for never.</summary>
public sealed class LocalEvent1Data : LocalEventData
{
    public string eventClearInfo = "", limitRewardInfo = "", rewardGetInfo = "";

    /// <summary>The day whose allowances were given.</summary>
    public double keyLastUpdate = -1;

    /// <summary>When the box that rests was opened.</summary>
    public double adLastUpdate = -1;
    public List<LocalEventEpicCount> fixedEpicCounts = [];
}

/// <summary>The magic pot. Its two quests stand in the text as id, count and reward flag with "_" between them.</summary>
public sealed class LocalEvent2Data : LocalEventData
{
    public string eventClearInfo = "", rewardGetInfo = "";
    public double questLastUpdate;
}
