using Brambleworks;

/// <summary>The player's bag. It is empty and nothing is found.</summary>
public class InventoryController : SingletonMB<InventoryController>
{
    public AccessoryHandler AccessoryHandler { get; } = new();

    public InventoryType GetInventoryType(int id) => id switch
    {
        > ConstantValue.CHECK_EVENT_MATERIAL_ID or (> 10000 and <= 20000) => InventoryType.Material,
        > 20000 and <= 30000 => InventoryType.Accessory,
        > 30000 and <= 40000 => InventoryType.ShopItem,
        > ConstantValue.CHECK_DECO_RECIPE_ID and <= 50000 => InventoryType.Recipe,
        _ => InventoryType.None,
    };

    public bool IsHaveItem(int id) => false;

    public ItemElement? GetItem(int id) => null;

    public MaterialElement? GetMaterialItem(int id) => null;

    public AccessoryElement? GetAccessoryItem(int id) => null;

    public ShopItemElement? GetShopItem(int id) => null;

    public RecipeElement? GetRecipeItem(int id) => null;

    public void AddItem(int id, int count, bool bNew) { }

    public void AddMaterialItem(int id, int count, bool bNew) { }

    public void AddAccessoryItem(int id, int count, bool bNew) { }

    public void AddRecipeItem(int id, Vector3 effectPos, bool isGoldEffect, bool isFlyItem) { }

    public void RemoveItem(int id, int count) { }

    public void RemoveMaterialItem(int id, int count) { }

    public void RemoveMaterialItemAll(int id) { }

    public void RemoveAccessoryItem(int id, int count) { }

    public void RemoveShopItem(int id, int count) { }

    /// <summary>Marks what the running events give.</summary>
    public void SetNotiEventDrop() { }

    /// <summary>Nothing was found while the player was away, so the first screens follow at once.</summary>
    /// <param name="checkGC">The game comes back from a pause; then no first screens are due.</param>
    public void GetTreasureInOffline(bool checkGC)
    {
        if (!checkGC)
        {
            UIManager.Instance.ShowFirstOpenUIs(true);
        }
    }
}
