/*
 * Finds the one element that holds an item's count. GetInventoryType tells the kind from the
 * number, GetItem goes to the matching shelf, and Find creates a missing element from the game's
 * tables at the first request. Accessories are kept by AccessoryHandler, which builds all of its
 * elements in Init and creates none later.
 */
using Brambleworks;

/// <summary>The player's bag. An item's number tells its kind, and each kind has a shelf with one element an item.</summary>
public partial class InventoryController : SingletonMB<InventoryController>, IGameController
{
    private readonly Dictionary<int, MaterialElement> _dicMaterialElement = [];
    private readonly Dictionary<int, ShopItemElement> _dicShopItemElement = [];
    private readonly Dictionary<int, RecipeElement> _dicRecipeElement = [];

    public AccessoryHandler AccessoryHandler { get; } = new();

    /// <summary>Fills the shelves, then puts everything that is saved into them, as it came in the first time.</summary>
    public void Init()
    {
        // Has to come before the save is read: a saved accessory without an element would be
        // ignored.
        AccessoryHandler.Init();
        foreach (var row in CSVDataManager.Instance.MaterialData)
        {
            GetMaterialItem(row.id);
        }

        // AddItem writes each count back to the save, so the loop walks a copy of the list.
        foreach (var saved in LocalUserInfo.Instance.Inventory.list.ToArray())
        {
            // A recipe would count as given even with none of it.
            if (saved.cnt > 0)
            {
                // Adds to what the shelf holds. Run a second time, a saved 5 of a material would
                // become 10.
                AddItem(saved.id, saved.cnt, false);
            }
        }

        // The wait for the first find begins now, not at zero on the clock.
        _timeIntervalForTreasure = TimeManager.Instance.time;
    }

    public void SyncData() { }

    public void Release() { }

    public SceneObject GetGameObject() => Object;

    /// <summary>
    /// Upper ends belong to their range: 20000 is a material, 20001 an accessory. Event materials
    /// lie above all ranges and share the kind of the ordinary ones.
    /// </summary>
    public InventoryType GetInventoryType(int id) => id switch
    {
        > ConstantValue.CHECK_EVENT_MATERIAL_ID or (> 10000 and <= 20000) => InventoryType.Material,
        > 20000 and <= 30000 => InventoryType.Accessory,
        > 30000 and <= 40000 => InventoryType.ShopItem,
        > ConstantValue.CHECK_DECO_RECIPE_ID and <= 50000 => InventoryType.Recipe,
        _ => InventoryType.None,
    };

    /// <summary>Null for what is not in the game.</summary>
    public ItemElement? GetItem(int id) => GetInventoryType(id) switch
    {
        InventoryType.Material => GetMaterialItem(id),
        InventoryType.Accessory => GetAccessoryItem(id),
        InventoryType.ShopItem => GetShopItem(id),
        InventoryType.Recipe => GetRecipeItem(id),
        _ => null,
    };

    /// <summary>
    /// MaterialElement.Init splits at the same constant. Both must agree, or an element would be
    /// created without its row.
    /// </summary>
    public MaterialElement? GetMaterialItem(int id) => Find(_dicMaterialElement, id, static id =>
        id > ConstantValue.CHECK_EVENT_MATERIAL_ID ? CSVDataManager.Instance.GetEventMaterialData(id) : CSVDataManager.Instance.GetMaterialData(id));

    public AccessoryElement? GetAccessoryItem(int id) => AccessoryHandler.GetAccessoryItem(id);

    public ShopItemElement? GetShopItem(int id) => Find(_dicShopItemElement, id, static id => CSVDataManager.Instance.GetEtcData(id));

    public RecipeElement? GetRecipeItem(int id) => Find(_dicRecipeElement, id, static id => CSVDataManager.Instance.GetDecoRecipeData(id));

    /// <summary>Copies that are worn do not count.</summary>
    public bool IsHaveItem(int id) => IsHaveItem(id, 1);

    /// <inheritdoc cref="IsHaveItem(int)"/>
    public bool IsHaveItem(int id, int amount) => GetItem(id) is { } item && item.Count >= amount;

    /// <summary>
    /// The shelf itself, with elements whose count is 0. Looking up a missing item adds to it,
    /// which breaks a loop that is walking it.
    /// </summary>
    public IReadOnlyDictionary<int, MaterialElement> GetMaterialItemDic() => _dicMaterialElement;

    public IReadOnlyDictionary<int, ShopItemElement> GetShopItemDic() => _dicShopItemElement;

    public IReadOnlyDictionary<int, RecipeElement> GetRecipeItemDic() => _dicRecipeElement;

    public IReadOnlyDictionary<int, AccessoryElement> GetAccessoryDicToParts(AttachPivotType partsType) => AccessoryHandler.GetAccessoryDicToParts(partsType);

    /// <summary>How many recipes the player knows.</summary>
    public int GetRecipeAllCount()
    {
        var count = 0;
        foreach (var recipe in _dicRecipeElement.Values)
        {
            // AddRecipeItem raises a count from 0 to 1 and no further, so the sum is a number of
            // recipes. Those that were only looked up add 0.
            count += recipe.Count;
        }

        return count;
    }

    /// <summary>Marks what the visit that is here gives.</summary>
    public void SetNotiEventDrop()
    {
        foreach (var material in _dicMaterialElement.Values)
        {
            // Event materials have no ordinary row and skip this themselves.
            material.SetNotiEventDrop();
        }

        AccessoryHandler.SetNotiEventDrop();
    }

    protected override void OnCreated() => GamePlayManager.Instance?.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }

    /// <summary>
    /// The table is asked only when the shelf has no element, and null means it has no row either.
    /// A new element starts at 0 and is kept, so later calls return the same one with its
    /// listeners. After a RemoveAll call, the next lookup starts afresh.
    /// </summary>
    private static T? Find<T>(Dictionary<int, T> shelf, int id, Func<int, object?> row) where T : ItemElement, new()
    {
        if (!shelf.TryGetValue(id, out var element) && row(id) is not null)
        {
            shelf[id] = element = new T();
            element.Init(id);
        }

        return element;
    }
}
