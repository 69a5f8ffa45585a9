/*
 * Shows one panel for the area whose next level costs least, and buys that level on a click.
 * UpdateMenu is the centre: it picks the area, follows its onUpdateInfo event and then shows or
 * hides the panel by comparing fee and gold. It has to be called from outside whenever gold
 * changes, and it calls itself into play again after each purchase. The button's Interactive flag
 * says whether the level can be paid, and _bShow whether the panel is meant to be up.
 */
using Brambleworks;

/// <summary>Offers the cheapest new level of all areas, while it can be paid.</summary>
public class QuickMenu_AreaLevelUp : UIShowAnimation
{
    // Seconds in which a finger that is on its way to something else buys nothing.
    private const double Unready = 0.5;

    internal Image _imgIcon = null!;

    /// <summary>Which place it raises.</summary>
    internal LocalFont _tfName = null!;
    internal Label _tfLevel = null!;
    internal Label _tfPrice = null!;

    /// <summary>What the level adds every second.</summary>
    internal LocalFont _tfSecValue = null!;
    internal BaseUpgradeButton _upgradeButton = null!;

    /// <summary>
    /// The area whose onUpdateInfo is subscribed; it stays set when the panel hides.
    /// </summary>
    private TravelElement? _element;

    // The main screen learns of the motion when it is first seen.
    private bool _checkTweenUpdate;
    /// <summary>
    /// Not the same as Object.Active: while the hiding motion plays, the object is still on but
    /// this is already false.
    /// </summary>
    private bool _bShow;
    /// <summary>
    /// False until the panel was first shown or hidden, so that a first hiding goes without a
    /// motion.
    /// </summary>
    private bool _bInit;
    /// <summary>
    /// Set at each enabling. Shown at 10.0, LetsThrough answers true until just before 10.5.
    /// </summary>
    private double _shownAt;

    public void UpdateMenu()
    {
        if (TravelAreaController.Instance.GetLeastTravelElement() is not { } cheapest)
        {
            // With no area to raise it goes at once, without a motion, and a late click is refused
            // through _bShow.
            Object.Active = _upgradeButton.Interactive = _bShow = false;
            return;
        }

        if (_element != cheapest)
        {
            // Must come before the assignment, because it unsubscribes from the area still held in
            // _element. Otherwise the former area would go on rewriting the panel.
            Forget();
            _element = cheapest;
            cheapest.onUpdateInfo += _UpdateInfo;
            var table = cheapest.GetTravelTableData();
            _imgIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(table.icon_assets, table.icon_name);
            _tfName.SetChangeLocalText(WriteName);
            _UpdateInfo();
        }

        // A fee equal to the gold can be paid, so the panel shows then too.
        if (cheapest.GetLevelUpgradeFee() <= MoneyDataController.Instance.GetTotalGold())
        {
            _Show();
        }
        else
        {
            _Hide();
        }
    }

    /// <summary>It comes up over the world, where somebody may be picking up hearts: the touch is theirs.</summary>
    public bool LetsThrough(Vector2 at) => TimeManager.Instance.time < _shownAt + Unready;

    /// <summary>
    /// A call that shows all motions together must not bring up a level that cannot be paid. It
    /// gets 0, no time to wait for.
    /// </summary>
    public override float Show(Action? onReturnComplete) => _upgradeButton.Interactive ? base.Show(onReturnComplete) : 0;

    protected override void OnStarted()
    {
        base.OnStarted();
        // UpdateMenu may have run before the start, so its decision is carried over the button's
        // Init.
        var interactive = _upgradeButton.Interactive;
        _upgradeButton.Init(E_MoneyType.Gold, _OnLevelUp);
        _upgradeButton.Interactive = interactive;
        // After a change of language too.
        _tfSecValue.SetChangeLocalText(WriteLevel);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // The area can outlive this panel and would otherwise keep calling it.
        Forget();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _shownAt = TimeManager.Instance.time;
    }

    private void _Show()
    {
        // Set before Show, whose override does nothing while the button is not interactive.
        _upgradeButton.Interactive = true;
        if (_bShow)
        {
            return;
        }

        (_bShow, _bInit) = (true, true);
        Object.Active = true;
        Show(null);
        if (!_checkTweenUpdate)
        {
            _checkTweenUpdate = true;
            MessageSender.Instance.MenuTweenUpdate();
        }
    }

    private void _Hide()
    {
        _upgradeButton.Interactive = false;
        if (!_bInit)
        {
            _bInit = true;
            // At the first call there is nothing on view to move away, so it is just switched off.
            Object.Active = false;
        }
        else if (_bShow)
        {
            _bShow = false;
            Hide(null);
        }
    }

    private void Forget()
    {
        if (_element is not null)
        {
            _element.onUpdateInfo -= _UpdateInfo;
        }
    }

    private void _UpdateInfo()
    {
        WriteLevel();
        // Only reached once UpdateMenu has set an area, which is why _element is taken as present.
        _tfPrice.Text = NumericalFormatter.Format(_element!.GetLevelUpgradeFee());
        _tfSecValue.SetLocalizedText("local_star_per_second", NumericalFormatter.Format(_element.GetIncreaseProductGoldPerSecond()));
    }

    private void WriteName() => _tfName.text = _element!.LocalName;

    /// <summary>
    /// OnStarted hands this over as a text writer, perhaps before any area is chosen; the level is
    /// then left blank.
    /// </summary>
    private void WriteLevel() => _tfLevel.Text = _element is null ? "" : $"{Localization.Instance.GetLocalText("local_common_ui_level")} {_element.GetLevel()}";

    private void _OnLevelUp()
    {
        // Clicks during the hiding motion buy nothing, as _bShow is already false.
        if (_element is not { } area || !_bShow)
        {
            return;
        }

        MessageSender.Instance.TravelAreaLevelUpEffectToWorld(area.GetTravelPosition());
        area.UpgradeLevel();
        // Sent before UpdateMenu, while the panel still stands for the level just bought; the
        // firework appears over the price.
        MessageSender.Instance.TravelAreaLevelUpEffect(_tfPrice.Object.Position);
        // The fee and gold have changed, so another area may now be the cheapest, or none can be
        // paid.
        UpdateMenu();
    }
}
