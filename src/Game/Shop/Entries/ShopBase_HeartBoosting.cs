/// <summary>Happy time, from the bag or for a tip.</summary>
public sealed class ShopBase_HeartBoosting : Shop_Item
{
    protected override string PaidFor => "HeartBoosting";

    public override void BuyItem()
    {
        if (IsActive())
        {
            UIManager.Instance.Show(
                E_UIType.AdBoostingUI,
                new UI.UIParamShopHeartBoostingPopupData(shopData.price_type, shopData.product_item_amount, shopData.Price, shopData.product_item_id, BuyComplete));
        }
        else if (ShopAds_HeartBoosting.Before is { } before)
        {
            // Reached when the offer is inactive and the quest still open; once it is cleared, an
            // offline or resting offer stays silent.
            UIManager.Instance.Show(E_UIType.SystemMessageUI, new UI.SystemMessageUIData(before, null));
        }
    }

    public override void BuyComplete()
    {
        if (!UseItem())
        {
            return;
        }

        Bought();
        // Seconds: the popup shows the same amount divided by 60, so 1800 reads as 30 minutes.
        MoneyDataController.Instance.HeartBoosting.StartBoosting(shopData.product_item_amount);
        Upload();
        Notify();
    }

    /// <summary>
    /// Its IsUnlocked keeps the tip inactive until the quest is cleared.
    /// </summary>
    protected override ShopAdsItem _CreateShopAdsItem() => new ShopAds_HeartBoosting();
}
