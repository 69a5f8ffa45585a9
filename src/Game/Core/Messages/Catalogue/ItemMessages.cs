namespace Message;

public readonly record struct AccessoryItemEquip(int ActorId, int AccId, bool IsEquip) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.AccessoryItemEquip;
}

public readonly record struct AccessoryUISelectSlot(int AccId, bool IsSelected) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.AccessoryUISelectSlot;
}

/// <summary>Count: pieces of it in the sell list now.</summary>
public readonly record struct AccessoryAddSell(int AccId, int Count) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.AccessoryAddSell;
}

/// <summary>Count: pieces of it left in the sell list.</summary>
public readonly record struct AccessoryRemoveSell(int AccId, int Count) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.AccessoryRemoveSell;
}

public readonly record struct AccessorySellComplete : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.AccessorySellComplete;
}

/// <summary>Count: the change, not the new count.</summary>
public readonly record struct MaterialChange(int mId, int Count) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MaterialChange;
}

/// <summary>Count: the change, not the new count.</summary>
public readonly record struct ShopItemChange(int Id, int Count) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.ShopItemChange;
}

public readonly record struct OpenTreasureBox : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.OpenTreasureBox;
}

public readonly record struct AddAccessoryItem(int AccId) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.AddAccessoryItem;
}

public readonly record struct UpdateItemNewMarkCategory(int Category) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.UpdateItemNewMarkCategory;
}

/// <summary>currentCount: the new count.</summary>
public readonly record struct AccessoryChange(int accId, int currentCount) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.AccessoryChange;
}

/// <summary>Count: the change, not the new count.</summary>
public readonly record struct RecipeChange(int Id, int Count) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.RecipeChange;
}
