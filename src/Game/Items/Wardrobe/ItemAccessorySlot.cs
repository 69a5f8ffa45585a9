/// <summary>Something that a friend may wear. A touch tries it on.</summary>
public class ItemAccessorySlot : Component, IPoolObject
{
    internal Label _tfName = null!, _tfCount = null!;
    internal Image _icon = null!;
    internal SceneObject _selectObject = null!;

    /// <summary>For the chosen one, in place of its name.</summary>
    internal SceneObject _btnEquip = null!, _btnUnEquip = null!, _words = null!;
    internal SceneObject _objEquipMark = null!;

    /// <summary>The bench makes it, or it is on sale today.</summary>
    internal SceneObject _notiShortcut = null!;

    /// <summary>Made for this friend alone.</summary>
    internal SceneObject _onlyTargetItem = null!;
    internal InventoryNewMarkItem _newMark = null!;

    /// <summary>The paper of what one has, and of what one does not have.</summary>
    internal SceneObject _objNormalBg = null!, _objNotInBg = null!;
    internal Color _iconNormalColor = Color.White, _iconNotInColor = Color.White;

    private Action<ItemAccessorySlot>? _onSelectSlot;
    /// <summary>
    /// Looked up at first use and kept. An empty array means that they have not been found yet.
    /// </summary>
    private TweenPart[] _selectOpenAnims = [], _equipOpenAnims = [];
    private int _actorId;
    /// <summary>
    /// The last state given to SelectSlot. It tells a fresh choice from a mere refresh, and a first
    /// touch from a second.
    /// </summary>
    private bool _bSelect;

    public AccessoryElement? Element { get; private set; }

    private static AccessoryHandler Clothes => InventoryController.Instance.AccessoryHandler;

    private bool IsWorn => Element?.IsEquipActor(_actorId) == true;

    public void Init(Action<ItemAccessorySlot> onSelectSlot) => _onSelectSlot = onSelectSlot;

    public void SetData(int actorId, AccessoryElement element)
    {
        // Has to come before Element is replaced: the slot may be reused, and the former element
        // would go on calling it.
        Forget();
        (_actorId, Element) = (actorId, element);
        // Assigned, not added, so an element reports to one slot at a time: the last that was
        // given it.
        element.onUpdateUI = _UpdateUI;
        var isOwned = element.TotalCount > 0;
        _tfName.Text = DefsString.ShortName(element.GetName());
        _tfCount.Text = isOwned ? element.GetCount() : "";
        (_icon.Sprite, _icon.Color) = (element.GetIcon(), isOwned ? _iconNormalColor : _iconNotInColor);
        (_objNormalBg.Active, _objNotInBg.Active) = (isOwned, !isOwned);
        _objEquipMark.Active = IsWorn;
        _onlyTargetItem.Active = element.IsOnlyItem();
        _notiShortcut.Active = !IsWorn && (element.IsNotiMakingNpc || element.IsNotiShopBuy);
        ShowMark(element, isOwned);
        // A reused slot may still look chosen. This also sets the buttons and the name for the new
        // Element, so it has to follow the assignment above.
        SelectSlot(false);
        var isLesson = element.Id == ConstantValue.TUTORIAL_ACCESSORY_ID;
        (Object.Tag, _btnEquip.Tag) = isLesson ? ("Tag_TutorialAccessoryBtn", "Tag_TutorialAccessoryEquipBtn") : ("", "");
    }

    public void SelectSlot(bool bSelected)
    {
        var isOwned = bSelected && Element is { TotalCount: > 0 };
        // What was made for one friend alone stays on.
        _btnUnEquip.Active = isOwned && IsWorn && !Element!.IsOnlyItem();
        // Owning goes by TotalCount, but putting on needs Count above 0. With a TotalCount of 2
        // and a Count of 0 the slot can be chosen, yet offers no button to equip.
        _btnEquip.Active = isOwned && !IsWorn && Element!.Count > 0;
        _words.Active = !_btnEquip.Active && !_btnUnEquip.Active;
        _selectObject.Active = bSelected;
        // Only the step from not chosen to chosen plays the opening and takes the mark away.
        // _UpdateUI calls this again with the same state and must not restart it.
        if (bSelected && !_bSelect)
        {
            (_selectOpenAnims = _selectOpenAnims.Length > 0 ? _selectOpenAnims : _selectObject.FindTweens("Open")).Restart();
            _newMark.RemoveNewMark();
        }

        _bSelect = bSelected;
    }

    public void OnClickSelect()
    {
        if (Element is not { } element)
        {
            return;
        }

        // A second touch gives the choice up. The slot only sends the message; ItemAccessoryUI
        // answers it through UnSelectSlot of the list, which calls SelectSlot(false) here.
        if (_bSelect)
        {
            MessageSender.Instance.AccessoryUISelectSlot(element.Id, false);
            return;
        }

        Clothes.PreviewEquipAccessory(element.Id);
        // The list takes the choice from the former slot and gives it to this one. The message
        // after it lets the page remember the id and show the details.
        _onSelectSlot?.Invoke(this);
        MessageSender.Instance.AccessoryUISelectSlot(element.Id, true);
    }

    public void OnClickEquip() => Clothes.EquipAccessory(Element!.Id);

    public void OnClickUnEquip()
    {
        // Read before the call, so that the message names the same thing whatever the call brings
        // about in this slot.
        var id = Element!.Id;
        Clothes.UnEquipAccessory(id);
        MessageSender.Instance.AccessoryUISelectSlot(id, false);
    }

    public void Execute(float fElapsed) { }

    public void Remove()
    {
        Forget();
        Object.DestroyNow();
    }

    public void ReturnObject(SceneObject parent)
    {
        Forget();
        SelectSlot(false);
        Object.Active = false;
        Object.SetParent(parent);
    }

    protected override void OnDestroyed()
    {
        _onSelectSlot = null;
        Forget();
    }

    private void Forget()
    {
        // Another slot may show the same element by now. Delegates are equal only with the same
        // target and method, so its callback is left alone.
        if (Element is { } element && element.onUpdateUI == _UpdateUI)
        {
            element.onUpdateUI = null;
        }

        (Element, _actorId) = (null, 0);
    }

    /// <summary>A new thing is marked this time only.</summary>
    private void ShowMark(AccessoryElement element, bool isOwned)
    {
        if (!isOwned)
        {
            _newMark.Hide();
            return;
        }

        // Marks are kept by menu index plus one: the tab with index 0 has category 1.
        var category = DefsFunc.GetConvertPartsToMenuIndex(element.PartsType) + 1;
        _newMark.SetData(category, element.Id);
        LocalUserInfo.Instance.RemoveInventoryNewMark(category, element.Id);
    }

    private void _UpdateUI()
    {
        if (Element is not { } element)
        {
            return;
        }

        _tfCount.Text = element.GetCount();
        // Read before it is overwritten, so the opening of the mark plays only when the thing has
        // just been put on, not at each change of count.
        var wasWorn = _objEquipMark.Active;
        _objEquipMark.Active = IsWorn;
        if (IsWorn && !wasWorn)
        {
            (_equipOpenAnims = _equipOpenAnims.Length > 0 ? _equipOpenAnims : _objEquipMark.FindTweens("Open")).Restart();
        }

        // The choice stays as it is; only the buttons follow what is now worn and left.
        SelectSlot(_bSelect);
    }
}
