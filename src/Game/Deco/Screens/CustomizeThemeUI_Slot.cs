/// <summary>One look. A tap tries it on; its button buys or chooses it.</summary>
public class CustomizeThemeUI_Slot : Component
{
    internal Button _panel = null!;
    internal Image _icon = null!;
    internal SceneObject _selectObject = null!, _btnEquip = null!, _objEquipMark = null!, _objNormal = null!, _objReady = null!;
    internal Button _btnSell = null!;
    internal Label _tfPrice = null!;
    internal Image _priceIcon = null!;
    internal LocalFont _tfName = null!;
    internal QuestHighlightComponent[] _questMarks = [];

    /// <summary>
    /// Stays null on a slot that was only given Ready; its taps and its destruction then do
    /// nothing.
    /// </summary>
    private CustomizeThemeElement? _themeElement;

    /// <summary>
    /// Meant to be called once per slot, with the id of a known theme: it subscribes without
    /// dropping an earlier theme.
    /// </summary>
    public void SetTheme(int id)
    {
        _themeElement = DecoObjectController.Instance.GetTheme(id)!;
        _themeElement.onUpdate += _UpdateColor;
        _themeElement.onUpdateSelect += _UpdateSelect;
        // The number of rubies decides whether the buy button can be pressed, so a change of it
        // must redraw the slot.
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ChangeRuby, _OnChangeRuby);
        var row = _themeElement.TableData;
        var isSold = row.purchase_type == E_ThemePurchaseType.Ruby;
        _priceIcon.Object.Active = isSold;
        _tfPrice.Text = isSold ? $"x{row.purchase_value}" : Localization.Instance.GetLocalText("local_go_acquire");
        _tfName.SetLocalizedText(row.local_name);
        _icon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.icon_path, row.icon_name);
        Array.ForEach(_questMarks, mark => mark.SetQuestType(E_QuestTermType.ApplyNewTheme, id));
        (_objNormal.Active, _objReady.Active) = (true, false);
        // Both are drawn once by hand, as the events tell only of later changes.
        _UpdateSelect();
        _UpdateColor();
    }

    /// <summary>Nothing stands here yet.</summary>
    public void Ready() => (_objNormal.Active, _objReady.Active) = (false, true);

    /// <summary>
    /// Doesn't check price or ownership here; _UpdateColor hides the button for owned looks and
    /// locks it when rubies are short.
    /// </summary>
    public void OnClickBuyTheme()
    {
        if (_themeElement is { } theme)
        {
            DecoObjectController.Instance.BuyTheme(theme.Id);
        }
    }

    public void OnClickPreviewTheme()
    {
        // A look that is already on view is not put on again.
        if (_themeElement is { IsView: false } theme)
        {
            DecoObjectController.Instance.ChangeThemeIsland(theme.Id);
        }
    }

    public void OnClickEquipTheme()
    {
        // Only an owned look can be chosen; one that is merely being tried on goes no further than
        // the preview.
        if (_themeElement is { IsHave: true } theme)
        {
            DecoObjectController.Instance.ChangeThemeData(theme.Id);
        }
    }

    protected override void OnDestroyed()
    {
        if (_themeElement is { } theme)
        {
            theme.onUpdate -= _UpdateColor;
            theme.onUpdateSelect -= _UpdateSelect;
            // Asked before Instance is touched, so that destruction also works once the manager is
            // gone.
            if (MessageManager.CheckInstance)
            {
                MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ChangeRuby, _OnChangeRuby);
            }
        }
    }

    private void _OnChangeRuby(IMessage message) => _UpdateColor();

    /// <summary>
    /// Relies on SetTheme having set the element before it subscribes or calls this.
    /// </summary>
    private void _UpdateSelect() => _selectObject.Active = _themeElement!.IsView;

    private void _UpdateColor()
    {
        var theme = _themeElement!;
        // Exactly one of three shows: the mark for an owned look in use, the equip button for an
        // owned one not in use, the buy button for one not owned.
        _objEquipMark.Active = theme is { IsHave: true, IsEquip: true };
        _btnEquip.Active = theme is { IsHave: true, IsEquip: false };
        _btnSell.Object.Active = !theme.IsHave;
        // Having just the price is enough: 300 rubies buy a look for 300. A look that isn't sold
        // for rubies keeps its button visible but locked, with the hint in place of a price.
        _btnSell.Interactable = theme.TableData.purchase_type == E_ThemePurchaseType.Ruby && MoneyDataController.Instance.GetTotalRuby() >= theme.TableData.purchase_value;
    }
}
