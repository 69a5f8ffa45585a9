/// <summary>Kinds of items. An item's number tells its kind.</summary>
public enum InventoryType
{
    None = 0,
    Material = 1,
    Accessory = 2,
    ShopItem = 3,
    Recipe = 4,
}
