/*
 * Carries shop events to the subscribers of the matching code, from opening a purchase popup to
 * changed advert states and prices.
 */
namespace Message;

public readonly record struct ShopItemOpenPurchasePopup(ShopBase shopBase) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.ShopItemOpenPurchasePopup;
}

public readonly record struct HeartBoostingAdsActive : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.HeartBoostingAdsActive;
}

public readonly record struct HeartBoostingAdsDeactive : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.HeartBoostingAdsDeactive;
}

/// <summary>
/// The code is shared by all shop ids, so a handler filters by ShopId. Heart boosting has its own
/// pair of codes and carries no id.
/// </summary>
public readonly record struct ShopAdsActive(int ShopId) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.ShopAdsActive;
}

public readonly record struct ShopAdsDeactive(int ShopId) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.ShopAdsDeactive;
}

public readonly record struct ResetDailyAccItem : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.ResetDailyAccItem;
}

public readonly record struct ShopPriceUpdate : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.ShopPriceUpdate;
}
