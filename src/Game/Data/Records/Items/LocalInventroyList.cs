namespace DataObject;

public sealed class LocalInventroyList
{
    /// <summary>Accessories ever gained, for the quests.</summary>
    public int AccessoryAccumulationCount;

    public List<LocalInventroyItem> list = [];
}

public sealed class LocalInventroyItem
{
    public int id, cnt;
}
