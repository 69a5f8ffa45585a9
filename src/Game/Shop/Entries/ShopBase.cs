/// <summary>Something on the shelf: one row of the shop's table. <see cref="BuyItem"/> begins a purchase, <see cref="BuyComplete"/> charges and gives.</summary>
public abstract class ShopBase
{
    /// <summary>It has been bought.</summary>
    public event Action? onBuyComplete;

    public ShopData shopData { get; private set; } = null!;

    /// <summary>For what a tip pays: when the next one is due.</summary>
    public ShopAdsItem? ShopAdsItem { get; private set; }

    public virtual void Init(ShopData row)
    {
        shopData = row;
        if (row.price_type == E_MoneyType.Ads)
        {
            ShopAdsItem = _CreateShopAdsItem();
            ShopAdsItem.Init(row);
        }
    }

    /// <summary>It can be had now.</summary>
    public virtual bool IsActive() => true;

    /// <summary>Asks first where it costs something, otherwise it completes at once.</summary>
    public abstract void BuyItem();

    /// <summary>The player has agreed. Without the money nothing happens.</summary>
    public abstract void BuyComplete();

    /// <summary>Nobody pays real money here: what would cost some is free.</summary>
    public string PriceText() => shopData.price_type == E_MoneyType.InApp ? Localization.Instance.GetLocalText("local_free") : $"{shopData.Price:n0}";

    protected static bool IsOnline => WASServerClient.Instance.IsConnectNetwork();

    /// <summary>Nothing to wait for.</summary>
    protected bool IsDue => ShopAdsItem is null or { IsActive: true };

    protected virtual ShopAdsItem _CreateShopAdsItem() => new();

    /// <summary>What real money would pay for is complete at once. It is told as any sale.</summary>
    protected void Sell()
    {
        BuyComplete();
        LogManager.Sale(shopData.id, shopData.price_krw, "none");
    }

    protected void Bought() => onBuyComplete?.Invoke();

    /// <summary>All prices may look different now.</summary>
    protected static void Notify()
    {
        MessageSender.Instance.ShopPriceUpdate();
        ShopManager.Instance.NotificationUpdate();
    }

    protected static void Upload() => WASServerClient.Instance.UpdateUserInfo(null);

    protected static void SayBought(Action? closed = null) =>
        UIManager.Instance.Show(E_UIType.SystemMessageUI, new UI.SystemMessageUIData(Localization.Instance.GetLocalText("local_shop_buy_complete"), closed) { IsGoodNews = true });

    /// <returns>False, with nothing done, when there is too little.</returns>
    protected bool PayRuby(string what)
    {
        var wallet = MoneyDataController.Instance;
        if (shopData.Price < 0 || wallet.GetTotalRuby() < shopData.Price)
        {
            return false;
        }

        LogManager.OnAnalyticsLogEvent("Ruby_Use", what, shopData.Price);
        wallet.UseRuby(shopData.Price, true);
        return true;
    }

    /// <summary>Icons fly from its place on the shelf to the counter, which grows with them.</summary>
    protected void FlyFromShelf(E_MoneyType money, BigInteger amount)
    {
        const int icons = 5;
        var place = ShopManager.Instance.GetShopItemBase(shopData.category, shopData.id);
        MessageSender.Instance.MoneyAcquireIconEffect(money, amount, place?.Object.Position ?? default, icons, place is null, false, false);
    }
}
