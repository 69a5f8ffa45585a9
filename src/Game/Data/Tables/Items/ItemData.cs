/// <summary>Tickets and other goods, ids 30001 to 40000.</summary>
public sealed class ItemData : BaseItemData
{
    /// <summary>For a time ticket the seconds of production that it is worth.</summary>
    public int value_scale;

    public ItemType item_type;
}
