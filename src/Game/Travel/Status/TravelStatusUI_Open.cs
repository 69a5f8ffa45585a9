using UI;

/// <summary>The price over the next area. It grows lively when the gold reaches.</summary>
public class TravelStatusUI_Open : WorldPositionFollow
{
    // Thai letters are higher.
    private static readonly Vector2 PriceSize = new(110, 24);
    private static readonly Vector2 ThaiPriceSize = new(110, 30);

    // Units from its middle to its upper edge, and so far it waits below the counters for a place that lies behind them or a little above the window.
    private const float UpperHalf = 84;
    private const float Waits = 240;

    // Below Fenni's words and the goal while the tutorial speaks.
    private const float WordsHeight = 144;

    // Of the quest line at the left: where it ends, where nothing of it is left to avoid, and its height with a gap.
    private const float QuestEnd = 490;
    private const float QuestGone = 590;
    private const float QuestHeight = 66;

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
        Forget();
        _travelElement = element;
        element.onUpdateInfo += OnUpdateInfo;
        var row = element.GetTravelTableData();
        _icon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.icon_assets, row.icon_name);
        SetTargetPosition(element.GetTravelOpenPosition() + _positionOffset);
        Object.Active = true;
        Execute(0);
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

    /// <summary>The counters never hide the next goal. A place that is farther up takes it along.</summary>
    protected override void _UpdatePosition()
    {
        base._UpdatePosition();
        var (at, window) = (Object.Position, UIManager.Instance.WindowSize);
        var unit = Host.Current.Device.View.Y / window.Y;
        var quest = UIManager.Instance.IsTutorialOn ? WordsHeight : Math.Clamp((QuestGone - at.X / unit) / (QuestGone - QuestEnd), 0, 1) * QuestHeight;
        var highest = (window.Y - UIManager.TopRow - quest - UpperHalf) * unit;
        if (at.Y > highest)
        {
            Object.Position = at with { Y = highest + Math.Max(0, at.Y - highest - Waits * unit) };
        }
    }

    protected override void OnDestroyed()
    {
        Forget();
        base.OnDestroyed();
    }

    private void ShowPrice()
    {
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

    private void Forget()
    {
        if (_travelElement is { } element)
        {
            element.onUpdateInfo -= OnUpdateInfo;
            _travelElement = null;
        }
    }
}
