namespace UI;

public sealed class UIParamShopData(ShopCategoryType categoryType, E_UIType uiType) : UIParam
{
    public ShopCategoryType categoryType = categoryType;

    /// <summary>The screen to go back to.</summary>
    public E_UIType uiType = uiType;
}

/// <summary>The offer of a heart boost.</summary>
public sealed class UIParamShopHeartBoostingPopupData(E_MoneyType priceType, int boostingTime, int price, int itemId, Action? buyCompleteAction) : UIParam
{
    public E_MoneyType priceType = priceType;

    /// <summary>Seconds.</summary>
    public int boostingTime = boostingTime;
    public int price = price;
    public int itemId = itemId;
    public Action? buyCompleteAction = buyCompleteAction;
}
