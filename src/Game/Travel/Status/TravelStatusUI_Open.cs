/*
 * Shows the price over one area and changes its look with IsUpgradeAble. SetInfo lets go of the
 * last element, subscribes to the new one and draws everything; later calls of OnUpdateInfo come
 * from the element or from the owner when gold changes. They dress the price anew only when the
 * answer has turned, so the motions do not start over with every coin.
 */
using UI;

/// <summary>The price over the next area. It grows lively when the gold reaches.</summary>
public class TravelStatusUI_Open : WorldPositionFollow
{
    // Thai letters are higher.
    private static readonly Vector2 PriceSize = new(110, 24);
    private static readonly Vector2 ThaiPriceSize = new(110, 30);

    internal Color _ableBgColor = Color.White, _ableFontColor = Color.White;
    internal Color _disableBgColor = Color.White, _disableFontColor = Color.White;
    internal Image _bg = null!, _bgLine = null!, _icon = null!;
    internal LocalFont _tfPrice = null!;

    /// <summary>Run while the gold reaches.</summary>
    internal TweenPart[] _anims = [];

    private TravelElement? _travelElement;
    private bool _bCurrentUpgradeAble;

    public void SetInfo(TravelElement element)
    {
        // Without this the element shown before would go on calling OnUpdateInfo here.
        Forget();
        _travelElement = element;
        element.onUpdateInfo += OnUpdateInfo;
        var row = element.GetTravelTableData();
        _icon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.icon_assets, row.icon_name);
        SetTargetPosition(element.GetTravelOpenPosition() + _positionOffset);
        Object.Active = true;
        Execute(0);
        // Dressed directly, because OnUpdateInfo acts only on a difference: the flag starts as
        // false, so a first area that is too dear would match it and never get its colours.
        Dress(element.IsUpgradeAble());
        _tfPrice.SetChangeLocalText(ShowPrice);
    }

    public void OnUpdateInfo()
    {
        if (_travelElement is not { } element)
        {
            return;
        }

        if (element.IsUpgradeAble() != _bCurrentUpgradeAble)
        {
            // The two values have just been found to differ, so the opposite of the old one is the
            // new one.
            Dress(!_bCurrentUpgradeAble);
        }

        _tfPrice.text = DefsString.Price(element.GetLevelUpgradeFee());
    }

    public void OnClickOpenTravelSellUI()
    {
        if (_travelElement is { } element)
        {
            UIManager.Instance.Show(E_UIType.TravelAreaOpenPopupUI, new UIParamTravelOpenPopup(element));
        }
    }

    protected override void OnDestroyed()
    {
        Forget();
        base.OnDestroyed();
    }

    private void ShowPrice()
    {
        // The box depends on the language, 30 high for Thai and 24 for others, so it is set each
        // time the price is written.
        _tfPrice.font!.Rect.SizeDelta = Localization.Instance.currentLanguage == SystemLanguage.Thai ? ThaiPriceSize : PriceSize;
        OnUpdateInfo();
    }

    private void Dress(bool able)
    {
        _bCurrentUpgradeAble = able;
        _bg.Color = _bgLine.Color = able ? _ableBgColor : _disableBgColor;
        _tfPrice.font!.Color = able ? _ableFontColor : _disableFontColor;
        foreach (var motion in _anims)
        {
            if (able)
            {
                motion.Restart();
            }
            else
            {
                motion.ToStart();
            }
        }
    }

    /// <summary>
    /// A second call does nothing, since the element is null by then; OnDestroyed may therefore
    /// follow whatever SetInfo did.
    /// </summary>
    private void Forget()
    {
        if (_travelElement is { } element)
        {
            element.onUpdateInfo -= OnUpdateInfo;
            _travelElement = null;
        }
    }
}
