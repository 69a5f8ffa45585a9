/// <summary>Ruby: a few after a tip, more for money.</summary>
public sealed class ShopCurrency : ShopBase
{
    public override bool IsActive() => IsOnline && IsDue;

    public override void BuyItem()
    {
        if (!IsActive())
        {
            return;
        }

        if (shopData.price_type == E_MoneyType.InApp)
        {
            // Such a row has no ShopAdsItem, so BuyComplete adds the amount as bought ruby, and
            // Sell then logs the sale.
            Sell();
            return;
        }

        LogManager.SimpleEvent(AttributionLogToken.ADS_FREE_RUBY_TRY, AnalyticsLogToken.ADS_FREE_RUBY_TRY);
        // Waits for the tip's end: BuyComplete runs only when heard is true, and a cancelled or
        // failed tip leaves the rest unstarted.
        ShopAdsItem?.BuyItem(heard =>
        {
            if (heard)
            {
                LogManager.SimpleEvent(AttributionLogToken.ADS_FREE_RUBY_SUCCESS, AnalyticsLogToken.ADS_FREE_RUBY_SUCCESS);
                BuyComplete();
            }
        });
    }

    public override void BuyComplete()
    {
        var (wallet, amount) = (MoneyDataController.Instance, shopData.product_item_amount);
        if (ShopAdsItem is null)
        {
            LogManager.OnAnalyticsLogEvent("Ruby_Get", "Inapp", amount);
            wallet.AddInappRuby(amount, false);
        }
        else if (ShopAdsItem.IsActive)
        {
            // Starting the rest first turns IsActive off, so a second completion ends in the
            // branch below and adds no ruby twice.
            ShopAdsItem.UpdateCoolTime();
            LogManager.OnAnalyticsLogEvent("Ruby_Get", "Ads", amount);
            wallet.AddFreeRuby(amount, false);
            Upload();
        }
        else
        {
            return;
        }

        FlyFromShelf(E_MoneyType.Ruby, amount);
        Bought();
        Notify();
    }
}
