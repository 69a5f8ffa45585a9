/// <summary>Something that an item of the bag pays for, before a tip or ruby does.</summary>
public abstract class Shop_Item : ShopBase
{
    /// <summary>The bag holds more or fewer of the item.</summary>
    public event Action? OnUpdate;

    /// <summary>How many of them there are.</summary>
    public int ItemCount => ItemElement?.Count ?? 0;

    public ShopItemElement? ItemElement { get; private set; }

    public ItemData? ItemTableData { get; private set; }

    /// <summary>What one is worth, for hours in seconds.</summary>
    public float ItemScale => ItemTableData?.value_scale ?? 0;

    /// <summary>How ruby that is spent on it is called in the records.</summary>
    protected abstract string PaidFor { get; }

    public override void Init(ShopData row)
    {
        ItemTableData = CSVDataManager.Instance.GetEtcData(row.product_item_id);
        ItemElement = InventoryController.Instance.GetShopItem(row.product_item_id);
        base.Init(row);
    }

    public override bool IsActive() => IsOnline && (ItemCount > 0 || IsDue);

    public override void BuyItem()
    {
        if (IsActive())
        {
            MessageSender.Instance.ShopItemOpenPurchasePopup(this);
        }
    }

    public void UpdateItemElement() => OnUpdate?.Invoke();

    /// <returns>False, with nothing done, when nothing can pay for it.</returns>
    protected bool UseItem()
    {
        if (ItemCount > 0)
        {
            InventoryController.Instance.RemoveShopItem(shopData.product_item_id, 1);
            return true;
        }

        if (ShopAdsItem is null)
        {
            return PayRuby(PaidFor);
        }

        if (!ShopAdsItem.IsActive)
        {
            return false;
        }

        ShopAdsItem.UpdateCoolTime();
        return true;
    }
}
