namespace DataObject;

/// <summary>The "new" marks of the inventory, by category and item id.</summary>
public sealed class LocalIventoryNewItemCategory
{
    public LocalInventoryCategoryDictionary category = new();
}

public sealed class LocalInventoryItemNew
{
    public LocalInventoryItemNewDictionary list = new();
}

public sealed class LocalInventoryCategoryDictionary : Dictionary<int, LocalInventoryItemNew>;

public sealed class LocalInventoryItemNewDictionary : Dictionary<int, bool>;
