namespace DataObject;

public sealed class LocalTravelDataList
{
    /// <summary>All area levels ever gained, for the quests.</summary>
    public int TravelAccumulationLevel;

    public List<LocalTravelAreaData> TravelAreaList = [];
}

public sealed class LocalTravelAreaData
{
    public bool isOpen;
    public int id, level;
}
