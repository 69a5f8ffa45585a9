/// <summary>Somebody who lives here and brings something every morning, until the player ends it.</summary>
public sealed class ShopSubscribe : ShopOnceBuy
{
    // Its gifts come once in so many days, however often it begins anew.
    private const int Days = 30;

    private ShopProductData[] _shopProductList = [];

    public override void Init(ShopData row)
    {
        base.Init(row);
        _shopProductList = CSVDataManager.Instance.GetShopProductList(row.product_group_id);
        SetPurchase(LocalUserInfo.Instance.Shop.isSubscribe);
    }

    public override void BuyComplete()
    {
        var save = LocalUserInfo.Instance;
        if (save.Shop.isSubscribe)
        {
            return;
        }

        var hadGifts = save.GetPeriodItem(shopData.id) is { } gifts && gifts.expiredTime > GameTimer.Instance.CurrentTime;
        ShopManager.Instance.BuyShopProductList([.. _shopProductList.Where(product => !hadGifts || !IsGift(product))]);
        if (!hadGifts)
        {
            save.SetPeriodItem(shopData.id, Days);
        }

        save.Shop.isSubscribe = true;
        save.SaveShopData();
        MailDataController.Instance.RequesstMailInfo(true);
        EndPurchase();
        SayBought(() => Array.ForEach(_shopProductList, ShopManager.Instance.ProductionBuyCompleteProductData));
    }

    /// <summary>The guest moves out, and what came along ends. What was given stays.</summary>
    public void End()
    {
        var save = LocalUserInfo.Instance;
        if (!save.Shop.isSubscribe)
        {
            return;
        }

        save.Shop.isSubscribe = false;
        save.SaveShopData();
        SetPurchase(false);
        ShopManager.Instance.RefreshSubscription();
        Bought();
        Notify();
    }

    private static bool IsGift(ShopProductData product) => product.product_type is E_ShopProductType.Ruby or E_ShopProductType.Ticket or E_ShopProductType.Item;
}
