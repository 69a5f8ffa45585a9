using UI;

/// <summary>Happy time is offered: what it does, how long, and whether something in the bag, a tip or ruby pays for it.</summary>
public sealed class AdBoostingUI : UIBase
{
    /// <summary>One of the three is shown: a tip, the price, and the price that is too high.</summary>
    internal ButtonEX _adsButton = null!;
    internal ButtonEX _normalButton = null!;
    internal ButtonEX _disableButton = null!;

    /// <summary>How much sooner hearts come, how many, and how many jump into the pocket.</summary>
    internal Label _value01 = null!;
    internal Label _value02 = null!;
    internal Label _value03 = null!;

    /// <summary>Around the third, as long as it says that there are more than usual.</summary>
    internal SceneObject _pocketObj = null!;
    internal Label _boostingTime = null!;

    internal Label _adItemAmountText = null!;
    internal SceneObject _adItemObj = null!;
    internal SceneObject _adFreeObj = null!;
    internal Image[] _priceIcon = [];
    internal Label[] _priceText = [];

    /// <summary>Below how many one has: it costs nothing to use one.</summary>
    internal SceneObject _useObj = null!;
    internal ConnectPackageButton? _packageButton;

    private const int RainbowPackage = 17;

    private UIParamShopHeartBoostingPopupData heartBoostingData = null!;

    private int Owned => InventoryController.Instance.GetShopItem(heartBoostingData.itemId)?.Count ?? 0;

    public override void Init() => _packageButton?.Close();

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        heartBoostingData = (UIParamShopHeartBoostingPopupData)data!;
        var rules = CSVDataManager.Instance.constantData;
        _boostingTime.Text = Localization.Instance.GetLocalTextFormat("local_increase_min_02", heartBoostingData.boostingTime / 60) ?? "";
        _value01.Text = $"x{(int)(1 / rules.heart_boosting_base_reduce_product_term)}";
        _value02.Text = $"x{rules.heart_boosting_base_product_scale}";
        _value03.Text = $"x{rules.heart_boosting_increase_auto_collecting_rate}";
        _pocketObj.Active = rules.heart_boosting_increase_auto_collecting_rate > 1;
        ShowPrice();
    }

    public override void Show()
    {
        base.Show();
        _packageButton?.Init(PackageSubscribePathInType.Direct, RainbowPackage, true);
    }

    public override void OnCloseEnd()
    {
        base.OnCloseEnd();
        _packageButton?.Close();
    }

    public void OnClickAdsBoosting()
    {
        if (!IsActivated)
        {
            // It closes already: a second press would spend a second ticket.
            return;
        }

        var screens = UIManager.Instance;
        var complete = heartBoostingData.buyCompleteAction ?? (static () => ShopManager.Instance.GetHeartBoostingAdsItem()?.BuyComplete());
        var hearsTip = heartBoostingData.priceType == E_MoneyType.Ads && Owned <= 0;
        Close();
        if (hearsTip && !screens.CheckNetwork())
        {
            screens.Close(E_UIType.ShopUI);
            return;
        }

        // The rainbow is to be seen; or else whatever the shop was opened from comes back.
        screens.Close(E_UIType.ShopUI, true);
        if (!hearsTip)
        {
            complete();
            return;
        }

        LogManager.SimpleEvent(AttributionLogToken.ADS_HEART_BOOSTING_TRY, AnalyticsLogToken.ADS_HEART_BOOSTING_TRY);
        AdManager.Instance.ShowRewardedVideoAd(AdType.None, result =>
        {
            if (result.resultType == AdResultType.SUCCESS_REWARD)
            {
                LogManager.SimpleEvent(AttributionLogToken.ADS_HEART_BOOSTING_SUCCESS, AnalyticsLogToken.ADS_HEART_BOOSTING_SUCCESS);
                complete();
            }
        });
    }

    private void ShowPrice()
    {
        var (offer, wallet, owned) = (heartBoostingData, MoneyDataController.Instance, Owned);
        var isTip = owned <= 0 && offer.priceType == E_MoneyType.Ads;
        var canPay = owned > 0 || wallet.GetPrice(offer.priceType) >= offer.price;
        (_adsButton.Object.Active, _normalButton.Object.Active, _disableButton.Object.Active) = (isTip, !isTip && canPay, !isTip && !canPay);
        AdManager.ShowWay(_adFreeObj, _adItemObj, _adItemAmountText);
        var icon = owned > 0 ? CSVDataManager.Instance.GetEtcData(offer.itemId)?.GetIcon() : DefsFunc.GetMoneyIcon(offer.priceType);
        Array.ForEach(_priceIcon, image => image.Sprite = icon);
        Array.ForEach(_priceText, text => text.Text = $"{(owned > 0 ? owned : offer.price)}");
        _useObj.Active = owned > 0;
    }
}
