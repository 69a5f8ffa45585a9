/// <summary>Tickets that skip tips.</summary>
public sealed class ShopAdsTicket : ShopBase
{
    /// <summary>
    /// Needs the network; IsDue holds at once for a row not priced in Ads, which has no
    /// ShopAdsItem.
    /// </summary>
    public override bool IsActive() => IsOnline && IsDue;

    public override void BuyItem()
    {
        if (IsActive())
        {
            // Runs BuyComplete before the sale is logged.
            Sell();
        }
    }

    public override void BuyComplete()
    {
        InventoryController.Instance.AddItem(shopData.product_item_id, shopData.product_item_amount, false);
        Upload();
        SayBought();
        Bought();
        Notify();
    }
}
