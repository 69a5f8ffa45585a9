/// <summary>Something that is there once.</summary>
public abstract class ShopOnceBuy : ShopBase
{
    public bool IsAlreadyPurchased { get; private set; }

    /// <summary>
    /// Sets the flag and raises no event, so Init can restore a saved state quietly.
    /// </summary>
    public void SetPurchase(bool purchased) => IsAlreadyPurchased = purchased;

    public override void BuyItem()
    {
        if (IsAlreadyPurchased)
        {
            return;
        }

        if (shopData.price_type == E_MoneyType.InApp)
        {
            Sell();
        }
        else
        {
            // Nothing is charged yet; that is left to BuyComplete.
            MessageSender.Instance.ShopItemOpenPurchasePopup(this);
        }
    }

    /// <summary>All that the purchase ends with.</summary>
    protected void EndPurchase()
    {
        // Set before the events, so that listeners already find the offer bought.
        SetPurchase(true);
        Bought();
        Notify();
    }
}
