/// <summary>Tickets and other goods, ids 30001 to 40000.</summary>
public sealed class ItemData : BaseItemData
{
    /// <summary>Of hours and happy time, which wait in the shop: what a card calls them.</summary>
    public string local_whole_name = "";

    /// <summary>For a time ticket the seconds of production that it is worth.</summary>
    public int value_scale;

    public ItemType item_type;

    /// <summary>Nobody finds it in the bag: it is used where more of it is sold.</summary>
    public bool WaitsInShop => local_whole_name.Length > 0;
}
