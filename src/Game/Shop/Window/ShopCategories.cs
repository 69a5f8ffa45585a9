/// <summary>Parcels.</summary>
public sealed class ShopUI_RandomBox : ShopCategoryBase;

/// <summary>Hours.</summary>
public sealed class ShopUI_TimeTicket : ShopCategoryBase;

/// <summary>Ruby.</summary>
public sealed class ShopUI_Currency : ShopCategoryBase;

/// <summary>Somebody who lives here for a while.</summary>
public sealed class ShopUI_Subscribe : ShopCategoryBase;

/// <summary>What is on sale today. Ideas for the workshop wait for the island.</summary>
public sealed class ShopUI_DailySale : ShopCategoryBase
{
    protected override IEnumerable<ShopBase> Entries()
    {
        var isRecipeOpen = DecoObjectController.Instance.IsCustomOpen;
        return base.Entries().Where(entry => entry is ShopDailyItem { DailyItemId: not 0 } today && (isRecipeOpen || !today.IsRecipe));
    }

    protected override string? Note() =>
        Localization.Instance.GetLocalTextFormat("local_shop_remain_resettime", TimeManager.Instance.Duration((int)GameTimer.Instance.RemainNextDay, 3));
}

/// <summary>Happy time, and how much of it is left.</summary>
public sealed class ShopUI_HeartBoosting : ShopCategoryBase
{
    protected override string? Note() => MoneyDataController.Instance.HeartBoosting.RemainBoostingTime is > 0 and var left
        ? Localization.Instance.GetLocalTextFormat("local_shop_heart_remain_time", TimeManager.Instance.Duration((int)left, 2))
        : "";
}

/// <summary>Tickets that skip tips, and how many one has.</summary>
public sealed class ShopUI_AdsTicket : ShopCategoryBase
{
    protected override string? Note() => $"x{InventoryController.Instance.GetShopItem(ShopManager.Instance.subscribeItemId)?.Count ?? 0}";
}

/// <summary>Packages, one at a time. What was bought, waits for something, or belongs to a visit that is not here is not shown.</summary>
public sealed class ShopUI_Package : ShopCategoryBase
{
    /// <summary>Copied for each package; the one that is shown is lit.</summary>
    internal Image dotOrigin = null!;
    internal SceneObject toggleParents = null!;
    internal Color[] dotColors = [];
    internal SceneObject arrows = null!;
    internal SceneObject commingSoonObj = null!;

    private int _page;
    private List<Image> _dots = [];

    protected override bool StaysEmpty => true;

    protected override IEnumerable<ShopBase> Entries() => base.Entries().Where(static entry =>
        entry is ShopOnceBuy { IsAlreadyPurchased: false }
        && CSVDataManager.Instance.PackageUnlockCheck(entry.shopData.id)
        && (entry.shopData.product_item_type != ShopProductItemType.Event_Package || OfferTime.IsOn(entry.shopData.etc_value)));

    protected override string? Note() => _shopItemBases.Count > 0 ? Localization.Instance.Join(Localization.Instance.GetLocalText("local_shop_total"), _shopItemBases.Count) : "";

    public void OnClickNext() => Turn(1);

    public void OnClickPrevious() => Turn(-1);

    public override void InfoUpdate()
    {
        base.InfoUpdate();
        Turn(0);
    }

    protected override void Fill()
    {
        base.Fill();
        _dots.ForEach(static dot => dot.Object.Destroy());
        _dots = [.. _shopItemBases.Select(_ => dotOrigin.Copy(toggleParents))];
        arrows.Active = toggleParents.Active = _dots.Count > 1;
        commingSoonObj.Active = _dots.Count == 0;
        _page = 0;
    }

    private void Turn(int step)
    {
        var count = _shopItemBases.Count;
        if (count == 0)
        {
            return;
        }

        _page = (_page + step + count) % count;
        for (var i = 0; i < count; i++)
        {
            _shopItemBases[i].Object.Active = i == _page;
            _dots[i].Color = dotColors[i == _page ? 1 : 0];
        }
    }
}
