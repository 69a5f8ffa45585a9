/// <summary>One thing on a shelf of the shop's window: its picture, its name, and a button that says what it takes to have it.</summary>
public class ShopItemBase : Component
{
    internal ButtonEX buyButton = null!;
    internal Label nameText = null!;
    internal Image productIcon = null!;

    /// <summary>How much of it there is, where it stands alone.</summary>
    internal Label? amountText;
    internal Image priceIcon = null!;
    internal Label priceText = null!;

    /// <summary>Says that the number above it is no price, but how many one has.</summary>
    internal Label priceNote = null!;

    /// <summary>The button's paper, and its colors: for a tip, for money, and for what cannot be had now.</summary>
    internal Image priceBg = null!;
    internal Color[] priceBgColor = [];

    /// <summary>Says that a tip pays.</summary>
    internal SceneObject adObj = null!;

    /// <summary>It costs nothing but a moment.</summary>
    internal SceneObject notificationObj = null!;

    /// <summary>The main quest asks for it. Besides ideas, only what costs nothing is recommended.</summary>
    internal QuestHighlightComponent? questMark;

    protected ShopBase _shopBase = null!;

    // The second that is shown.
    private int _shownTime = -1;

    private enum Price
    {
        Tip = 0,
        Money = 1,
        NotNow = 2,
    }

    public int ShopId => _shopBase.shopData.id;

    public void InfoInit(ShopBase entry)
    {
        _shopBase = entry;
        InfoUpdate();
    }

    /// <summary>Draws everything anew.</summary>
    public virtual void InfoUpdate()
    {
        var row = _shopBase.shopData;
        nameText.Text = Localization.Instance.GetLocalText(row.local_name);
        productIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.atlas, row.product_icon) ?? productIcon.Sprite;
        if (amountText is not null)
        {
            amountText.Text = $"x{row.product_item_amount}";
        }

        _PriceTextUpdate();
    }

    /// <summary>Times run on.</summary>
    public virtual void Excute()
    {
        if (_shopBase.ShopAdsItem is { } tip && Math.Max(0, (int)Math.Ceiling(tip.RemainCoolTime)) != _shownTime)
        {
            _PriceTextUpdate();
        }
    }

    internal void _OnClickBuyItem()
    {
        if (UIManager.Instance.CheckNetwork())
        {
            Buy();
        }
        else
        {
            UIManager.Instance.Close(E_UIType.ShopUI);
        }
    }

    protected virtual void Buy() => _shopBase.BuyItem();

    protected virtual void _PriceTextUpdate()
    {
        if (_shopBase is Shop_Item { ItemCount: > 0 } item)
        {
            Show(Price.Money, item.ItemTableData?.GetIcon(), $"{item.ItemCount:n0}", free: item.ShopAdsItem is null or { IsActive: true }, "local_common_use");
        }
        else if (_shopBase.ShopAdsItem is { } tip)
        {
            ShowTip(tip);
        }
        else if (_shopBase.shopData.price_type == E_MoneyType.InApp)
        {
            Show(Price.Money, null, _shopBase.PriceText(), free: false);
        }
        else
        {
            var money = _shopBase.shopData.price_type;
            Show(DefsFunc.IsMoneyValue(money, _shopBase.shopData.Price) ? Price.Money : Price.NotNow, DefsFunc.GetMoneyIcon(money), _shopBase.PriceText(), free: false);
        }
    }

    private void ShowTip(ShopAdsItem tip)
    {
        _shownTime = Math.Max(0, (int)Math.Ceiling(tip.RemainCoolTime));
        if (_shownTime > 0)
        {
            Show(Price.NotNow, null, TimeManager.Instance.Duration(_shownTime, 2), free: false);
        }
        else if (!tip.IsActive)
        {
            Show(Price.NotNow, null, Localization.Instance.GetLocalText("local_common_ready"), free: false);
        }
        else if (InventoryController.Instance.GetShopItem(ShopManager.Instance.subscribeItemId) is { Count: > 0 } skip)
        {
            Show(Price.Tip, skip.GetIcon(), $"{skip.Count}", free: true, "local_common_left");
        }
        else
        {
            Show(Price.Tip, null, Localization.Instance.GetLocalText("local_free"), free: true);
            adObj.Active = true;
        }
    }

    private void Show(Price kind, Sprite? icon, string text, bool free, string note = "")
    {
        priceNote.Object.Active = note.Length > 0;
        if (note.Length > 0)
        {
            priceNote.Text = Localization.Instance.GetLocalText(note);
        }

        (adObj.Active, priceIcon.Object.Active, notificationObj.Active) = (false, icon is not null, free);
        (priceIcon.Sprite, priceText.Text, priceBg.Color) = (icon, text, priceBgColor[(int)kind]);
        DefsFunc.SetObjectActive(questMark, free);
    }
}
