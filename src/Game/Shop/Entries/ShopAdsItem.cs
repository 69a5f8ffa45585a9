/// <summary>For what a tip pays: it rests after each one. The clock has to be the server's.</summary>
public class ShopAdsItem
{
    protected ShopData _shopData = null!;
    private double _dCooltime;

    /// <summary>A tip can be heard for it now.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Seconds; 0 or less when it has rested.</summary>
    public double RemainCoolTime => _dCooltime - GameTimer.Instance.CurrentTime;

    /// <summary>Nothing but the time keeps it.</summary>
    protected virtual bool IsUnlocked => true;

    public virtual void Init(ShopData row)
    {
        _shopData = row;
        _dCooltime = LocalUserInfo.Instance.GetAdsItem(row.id)?.coolTime ?? 0;
        ShopManager.Instance.AddShopAdsItem(row.id, this);
        CheckRested();
    }

    public void Execute(float elapsed) => CheckRested();

    /// <param name="onReturnAds">Whether the tip was heard to its end. Not called while it rests.</param>
    public void BuyItem(Action<bool> onReturnAds)
    {
        if (!IsActive)
        {
            return;
        }

        var isParcel = _shopData.product_item_type == ShopProductItemType.RandomItemBox;
        if (isParcel)
        {
            LogManager.SimpleEvent(AttributionLogToken.ADS_MATERIAL_BOX_TRY, AnalyticsLogToken.ADS_MATERIAL_BOX_TRY);
        }

        AdManager.Instance.ShowRewardedVideoAd(AdType.GiftBox, result =>
        {
            var heard = result.resultType == AdResultType.SUCCESS_REWARD;
            if (heard && isParcel)
            {
                LogManager.SimpleEvent(AttributionLogToken.ADS_MATERIAL_BOX_SUCCESS, AnalyticsLogToken.ADS_MATERIAL_BOX_SUCCESS);
            }

            onReturnAds(heard);
        });
    }

    /// <summary>It has been given and rests.</summary>
    public void UpdateCoolTime()
    {
        _dCooltime = GameTimer.Instance.CurrentTime + _shopData.ad_cooltime;
        LocalUserInfo.Instance.SetAdsItem(_shopData.id, _dCooltime);
        _DeactiveAdsItem();
    }

    protected void CheckRested()
    {
        if (!IsActive && GameTimer.Instance.IsSyncTimeServer && RemainCoolTime <= 0 && IsUnlocked)
        {
            _ActiveAdsItem();
        }
    }

    protected virtual void _ActiveAdsItem()
    {
        IsActive = true;
        MessageSender.Instance.ShopAdsActive(_shopData.id);
        ShopManager.Instance.NotificationUpdate();
    }

    protected virtual void _DeactiveAdsItem()
    {
        IsActive = false;
        MessageSender.Instance.ShopAdsDeactive(_shopData.id);
    }
}
