using UI;

/// <summary>Ruby.</summary>
public sealed class ShopItem_Currency : ShopItemBase;

/// <summary>Tickets that skip tips.</summary>
public sealed class ShopItem_AdsTicket : ShopItemBase;

/// <summary>Hours.</summary>
public class ShopItem_TimeTicket : ShopItemBase;

/// <summary>Happy time. It is pale until the main quest has come to it, and says when that will be.</summary>
public sealed class ShopItem_HeartBoosting : ShopItemBase
{
    internal Group canvasGroup = null!;

    public override void InfoUpdate()
    {
        base.InfoUpdate();
        Tell();
    }

    public override void Excute()
    {
        base.Excute();
        Tell();
    }

    private void Tell()
    {
        var before = _shopBase.ShopAdsItem is null ? null : ShopAds_HeartBoosting.Before;
        amountText!.Text = before ?? $"+{TimeManager.Instance.Duration(_shopBase.shopData.product_item_amount, 2)}";
        canvasGroup.Alpha = before is null ? 1 : 0.5f;
    }
}

/// <summary>A parcel tells what may be in it.</summary>
public sealed class ShopItem_RandomBox : ShopItem_TimeTicket
{
    public void OnClickBtnTooltip()
    {
        var (row, texts) = (_shopBase.shopData, Localization.Instance);
        UIManager.Instance.Show(E_UIType.GachaDropProbabilityUI, new UIParamGachaDropProbabilityData(
            texts.GetLocalText(row.local_name), texts.GetLocalText(row.local_desc), productIcon.Sprite, row.product_group_id, -1, false, false));
    }
}

/// <summary>A package: what it is called and says about itself, and how long it stays when it belongs to a visit.</summary>
public sealed class ShopItem_Package : ShopItemBase
{
    internal Label descText = null!;
    internal SceneObject remainTimeObj = null!;
    internal Label remainTimeText = null!;

    private bool IsVisitors => _shopBase.shopData.product_item_type == ShopProductItemType.Event_Package;

    public override void InfoUpdate()
    {
        base.InfoUpdate();
        descText.Text = Localization.Instance.GetLocalText(_shopBase.shopData.local_desc);
        remainTimeObj.Active = IsVisitors;
    }

    public override void Excute()
    {
        if (IsVisitors)
        {
            OfferTime.Show(remainTimeText, _shopBase.shopData.etc_value);
        }
    }

    protected override void Buy()
    {
        if (!IsVisitors || OfferTime.IsOn(_shopBase.shopData.etc_value))
        {
            UIManager.Instance.Show(E_UIType.PackagePopupUI, new UIParamShopPackageData(PackageSubscribePathInType.Shop, _shopBase));
        }
    }
}

/// <summary>The subscription, and what it brings.</summary>
public sealed class ShopItem_Subscribe : ShopItemBase
{
    internal Label itemRewardText = null!;
    internal Label skillRewardText = null!;

    public override void InfoUpdate()
    {
        base.InfoUpdate();
        var shop = ShopManager.Instance;
        (itemRewardText.Text, skillRewardText.Text) = ($"x {shop.subscribeItemAmount}", $"+ {shop.subscribeSkillPercent}%");
    }

    protected override void Buy() => UIManager.Instance.Show(E_UIType.SubscribePopupUI, new UIParamShopSubscribeData(PackageSubscribePathInType.Shop, _shopBase));

    protected override void _PriceTextUpdate()
    {
        base._PriceTextUpdate();
        if (((ShopOnceBuy)_shopBase).IsAlreadyPurchased)
        {
            priceText.Text = Localization.Instance.GetLocalText("local_shop_round_runs");
        }
    }
}

/// <summary>Today's thing. Sold or owned already, it stays on the shelf until midnight.</summary>
public sealed class ShopItem_DailySale : ShopItemBase
{
    internal SceneObject _saleComplete = null!;
    internal SceneObject _overlapObj = null!;

    /// <summary>Ideas lie on paper of their own.</summary>
    internal SceneObject _recipeBgObj = null!;

    public override void InfoUpdate()
    {
        base.InfoUpdate();
        var today = (ShopDailyItem)_shopBase;
        (productIcon.Sprite, nameText.Text) = (today.Element?.GetIcon(), today.Element?.GetName() ?? "");
        _recipeBgObj.Active = today.IsRecipe;
    }

    protected override void _PriceTextUpdate()
    {
        base._PriceTextUpdate();
        var today = (ShopDailyItem)_shopBase;
        _saleComplete.Active = today.IsAlreadyPurchased;
        _overlapObj.Active = !today.IsAlreadyPurchased && today.IsOwned;
        questMark?.Object.Active = today is { IsRecipe: true, IsAlreadyPurchased: false, IsOwned: false } && DefsFunc.IsMoneyValue(today.shopData.price_type, today.shopData.Price);
    }
}
