/// <summary>Several things together, once.</summary>
public class ShopPackage : ShopOnceBuy
{
    protected ShopProductData[] _shopProductList = [];

    private const int WhalePackage = 16;

    public override void Init(ShopData row)
    {
        base.Init(row);
        _shopProductList = CSVDataManager.Instance.GetShopProductList(row.product_group_id);
        SetPurchase(LocalUserInfo.Instance.GetPackageBuyItem(row.id) is not null);
        if (IsAlreadyPurchased)
        {
            // Every Init of a bought package applies its products again; one not bought yet skips
            // this.
            Array.ForEach(_shopProductList, ShopManager.Instance.ApplyShopPackageData);
        }
    }

    public override void BuyComplete()
    {
        // A second completion would give all products twice, so it ends before anything is handed
        // out.
        if (IsAlreadyPurchased)
        {
            return;
        }

        ShopManager.Instance.BuyShopProductList(_shopProductList);
        LocalUserInfo.Instance.BuyPackageItem(shopData.id);
        EndPurchase();
        if (shopData.id == WhalePackage)
        {
            // While giftGold is null there is no button to refresh.
            MoneyDataController.Instance.giftGold?.UpdateQuickButton();
        }

        UIManager.Instance.Close(E_UIType.PackagePopupUI);
        // Passed as the callback, so Present waits for the message to close and does not run right
        // here.
        SayBought(Present);
    }

    /// <summary>What comes along is seen in the world.</summary>
    protected void Present() => Array.ForEach(_shopProductList, ShopManager.Instance.ProductionBuyCompleteProductData);
}
