namespace DataObject;

/// <summary>The crafting slots.</summary>
public sealed class LocalCraftInfoList
{
    public List<LocalCraftInfoItem> infoList = [];
}

public sealed class LocalCraftInfoItem
{
    public int level = -1;
    public int slotIdx = -1;
    public bool isOpen;
    public LocalCraftInfo data = new();
}

public sealed class LocalCraftInfo
{
    /// <summary>The craft on offer.</summary>
    public int id;

    public CraftSlotState currentState;

    /// <summary>0 when nothing is being crafted.</summary>
    public double craftStartTime;
}
