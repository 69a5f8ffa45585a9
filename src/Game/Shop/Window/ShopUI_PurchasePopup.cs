using Brambleworks;

/// <summary>Asks before something is spent: what it is, what it says about itself, and the price as a button.</summary>
public class ShopUI_PurchasePopup : Component
{
    internal Label _titleText = null!;
    internal Label _descText = null!;
    internal Image _itemIcon = null!;
    internal SceneObject _recipeBgObj = null!;

    /// <summary>What it brings now, for hours.</summary>
    internal SceneObject _amountObj = null!;
    internal Image _amountIcon = null!;
    internal Label _amountText = null!;

    /// <summary>One of the three is shown: a tip, the price, and the price that is too high.</summary>
    internal ButtonEX _adsButton = null!;
    internal ButtonEX _normalButton = null!;
    internal ButtonEX _disableButton = null!;
    internal Image[] _priceIcon = [];
    internal Label[] _priceText = [];

    /// <summary>Below how many one has: it costs nothing to use one.</summary>
    internal SceneObject _useObj = null!;

    /// <summary>On the tip's button: with a ticket that skips it, and without.</summary>
    internal SceneObject _adItemObj = null!;
    internal SceneObject _adFreeObj = null!;
    internal Label _adItemAmountText = null!;

    /// <summary>Rises above it.</summary>
    internal MoveFuncButton _foot = null!;
    internal float _height;

    // Seconds in which fingers press twice.
    private const double Twice = 0.7;

    private TweenPart[]? _openAnimations;
    private TweenPart[]? _closeAnimations;
    private Routine? _closing;
    private double _used = double.MinValue;

    public ShopBase? Entry { get; private set; }

    public bool IsOpen => Entry is not null;

    /// <summary>Something was used a moment ago.</summary>
    public bool IsJustUsed => Time.Now < _used + Twice;

    public void Init(ShopBase entry)
    {
        var wasOpen = IsOpen;
        Entry = entry;
        _closing?.Stop();
        Object.Active = true;
        Describe(entry);
        ShowPrice(entry);
        if (!wasOpen)
        {
            _openAnimations ??= Object.FindTweens("Open");
            _openAnimations.Restart();
            _foot.DoSetOffsetY(_height);
        }
    }

    /// <summary>The wallet may hold enough now, or no longer.</summary>
    public void InfoUpdate()
    {
        if (Entry is { } entry)
        {
            ShowPrice(entry);
        }
    }

    public void OnClickBtnPurchase()
    {
        if (Entry is not { } entry)
        {
            return;
        }

        OnClickBtnClose();
        _used = Time.Now;
        if (!UIManager.Instance.CheckNetwork())
        {
            UIManager.Instance.Close(E_UIType.ShopUI);
        }
        else if (entry is Shop_Item { ItemCount: 0, ShopAdsItem: { } tip })
        {
            tip.BuyItem(heard =>
            {
                if (heard)
                {
                    entry.BuyComplete();
                }
            });
        }
        else
        {
            entry.BuyComplete();
        }
    }

    public void OnClickBtnClose()
    {
        if (!IsOpen)
        {
            return;
        }

        Entry = null;
        _foot.DoSetOffsetY(0);
        _closeAnimations ??= Object.FindTweens("Close");
        _closeAnimations.Restart();
        _closing = After(_closeAnimations.Length(), () => Object.Active = false);
    }

    private void Describe(ShopBase entry)
    {
        var (row, texts) = (entry.shopData, Localization.Instance);
        (_titleText.Text, _descText.Text) = (texts.GetLocalText(row.local_name), texts.GetLocalText(row.local_desc));
        _itemIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.atlas, row.product_icon);
        (_recipeBgObj.Active, _amountObj.Active) = (entry is ShopDailyItem { IsRecipe: true }, entry is Shop_Ticket);
        if (entry is ShopDailyItem { Element: { } thing })
        {
            (_itemIcon.Sprite, _titleText.Text) = (thing.GetIcon(), thing.GetName());
        }
        else if (entry is Shop_Ticket hours)
        {
            (_amountIcon.Sprite, _amountText.Text) = (DefsFunc.GetMoneyIcon(hours.Money), NumericalFormatter.Format(hours.Worth()));
        }
    }

    private void ShowPrice(ShopBase entry)
    {
        var row = entry.shopData;
        var (icon, text, canPay, isTip) = entry switch
        {
            Shop_Item { ItemCount: > 0 } item => (item.ItemTableData?.GetIcon(), $"{item.ItemCount:n0}", true, false),
            { ShopAdsItem: not null } => (null, "", true, true),
            _ => (DefsFunc.GetMoneyIcon(row.price_type), entry.PriceText(), DefsFunc.IsMoneyValue(row.price_type, row.Price), false),
        };
        Array.ForEach(_priceIcon, image => image.Sprite = icon);
        Array.ForEach(_priceText, label => label.Text = text);
        _useObj.Active = entry is Shop_Item { ItemCount: > 0 };
        (_adsButton.Object.Active, _normalButton.Object.Active, _disableButton.Object.Active) = (isTip, !isTip && canPay, !isTip && !canPay);
        AdManager.ShowWay(_adFreeObj, _adItemObj, _adItemAmountText);
    }
}
