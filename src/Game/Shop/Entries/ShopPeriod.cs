/// <summary>A package that goes on giving for thirty days.</summary>
public sealed class ShopPeriod : ShopPackage
{
    private const int Days = 30;

    public override void Init(ShopData row)
    {
        base.Init(row);
        var save = LocalUserInfo.Instance;
        // Running means saved and not yet expired: at time 1000 an expiredTime of 1001 still runs,
        // one of 1000 does not.
        var isRunning = save.GetPeriodItem(row.id) is { } saved && saved.expiredTime > GameTimer.Instance.CurrentTime;
        // Replaces the flag that base.Init took from the package record; here the period record
        // decides.
        SetPurchase(isRunning);
        foreach (var guest in _shopProductList.Where(static product => product.product_type == E_ShopProductType.Traveler))
        {
            if (!isRunning)
            {
                // A period that has ended or was never bought takes its traveler away before
                // SetShopTravelerAble is told false.
                TravelerController.Instance.RemoveTraveler(guest.product_id);
            }

            ShopManager.Instance.SetShopTravelerAble(guest.product_id, isRunning);
        }

        if (!isRunning && save.GetPeriodItem(row.id) is not null)
        {
            save.RemovePeriodItem(row.id);
        }
    }

    public override void BuyComplete()
    {
        if (IsAlreadyPurchased)
        {
            return;
        }

        ShopManager.Instance.BuyShopProductList(_shopProductList);
        // Saved as a period and not through BuyPackageItem, so the next Init after it expires
        // offers the package again.
        LocalUserInfo.Instance.SetPeriodItem(shopData.id, Days);
        EndPurchase();
        UIManager.Instance.Close(E_UIType.PackagePopupUI);
        if (Array.Exists(_shopProductList, static product => product.product_type == E_ShopProductType.Traveler))
        {
            UIManager.Instance.Close(E_UIType.ShopUI);
        }

        SayBought(Present);
    }

    /// <summary>A day's share.</summary>
    public void PaymentPeriodItem()
    {
        if (!IsAlreadyPurchased)
        {
            return;
        }

        foreach (var product in _shopProductList)
        {
            // Only these kinds are given again; a Traveler is skipped, since it came with the
            // purchase.
            if (product.product_type is E_ShopProductType.Ruby or E_ShopProductType.Ticket or E_ShopProductType.Item)
            {
                ShopManager.Instance.ProvideShopProductData(product);
            }
        }
    }
}
