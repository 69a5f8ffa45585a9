/*
 * Fills one tab of the bag with pooled slots, sorted into a grid of what is owned and one of what
 * is missing. SetMaterialList and SetAccessoryList return all slots, take new ones and end in
 * Arrange, which shows the right parts, sets the room below and goes back to the top. Slots report
 * a click to _SelectSlot, and at most one is held as chosen. The mode set by SetChangeMode is
 * remembered, decides whether missing things are shown, and is handed to accessories loaded later.
 * Init and Remove belong together, as they add and take away the message handlers.
 */
using Message;
using static InventoryUI;

/// <summary>Everything of one tab: what the player has, and below a line what is still to be found.</summary>
public class InventoryList : Component
{
    internal UIObjectPool _slotPool = null!;

    /// <summary>Both grids, the line between them, and what holds them together.</summary>
    internal SceneObject _transInPossession = null!, _transNotInPossession = null!, _middleTitle = null!;
    internal LineGroup _rootTrans = null!;

    /// <summary>Said when the player has nothing of it.</summary>
    internal SceneObject? _emptyObj;

    /// <summary>Units below the list: at rest, above what is chosen, and above what is to be traded.</summary>
    internal float _restPadding = 160, _detailPadding = 260, _sellPadding = 500;

    /// <summary>
    /// The slots of both grids by the id of their thing. It holds just the current tab, so a
    /// message about anything else finds no slot.
    /// </summary>
    private readonly Dictionary<int, InventorySlot> _listActive = [];
    private InventorySlot? _selectSlot;
    private E_InventoryMode _invenMode;

    public void Init() => Listen(MessageManager.Instance.AddMessageEvent);

    public void Remove() => Listen(MessageManager.Instance.RemoveMessageEvent);

    public void SetMaterialList(IReadOnlyList<MaterialElement> materials)
    {
        // The old slots go back first, or the new ones would be added beside those of the tab
        // before.
        _ReturnDeactiveSlot();
        foreach (var material in materials)
        {
            // A count of 0 puts the thing into the lower grid instead of leaving it out.
            _GetSlot(material.Id, material.Count != 0).SetMaterialData(material);
        }

        Arrange();
    }

    /// <returns>Whether the player has any of them.</returns>
    public bool SetAccessoryList(IReadOnlyList<AccessoryElement> accessories)
    {
        _ReturnDeactiveSlot();
        foreach (var accessory in accessories)
        {
            var slot = _GetSlot(accessory.Id, accessory.TotalCount != 0);
            slot.SetAccessoryData(accessory);
            // SetChangeMode reaches only the slots in use at that moment, so slots taken from the
            // pool later are told the mode here.
            slot.SetChangeMode(_invenMode);
        }

        Arrange();
        // Counts the children of the owned grid, so the answer does not depend on whether the grid
        // is shown.
        return _transInPossession.Children.Count > 0;
    }

    /// <summary>More or less of one thing than a moment ago.</summary>
    public void UpdateMaterial(int id)
    {
        if (_listActive.TryGetValue(id, out var slot) && InventoryController.Instance.GetMaterialItem(id) is { } material)
        {
            slot.SetMaterialData(material);
            // The slot changes grids when the count reaches or leaves 0. ShowParts is enough
            // afterwards: Arrange would also throw the player back to the top and reset the room
            // below.
            slot.Object.SetParent(material.Count != 0 ? _transInPossession : _transNotInPossession);
            ShowParts();
        }
    }

    public void SetChangeMode(E_InventoryMode mode)
    {
        _invenMode = mode;
        foreach (var slot in _listActive.Values)
        {
            slot.SetChangeMode(mode);
        }

        Arrange();
    }

    public void UnSelectSlot()
    {
        // With nothing chosen the padding is left alone, so the larger room for trading is not
        // lost to a needless call.
        if (_selectSlot is not null)
        {
            _selectSlot.SelectSlot(false);
            _selectSlot = null;
            Pad(_restPadding);
        }
    }

    protected override void OnDisabled() => _selectSlot = null;

    /// <summary>
    /// Takes either the adding or the removing method, so both use the same pairs of code and
    /// handler and none is left behind.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.AccessoryAddSell, _OnAccessoryAddSell);
        how(eMESSAGE_CODE.AccessoryRemoveSell, _OnAccessoryRemoveSell);
    }

    private void _SelectSlot(InventorySlot slot)
    {
        // A second click on the chosen slot changes nothing; for another, the old one is switched
        // off first.
        if (slot != _selectSlot)
        {
            _selectSlot?.SelectSlot(false);
            _selectSlot = slot;
            slot.SelectSlot(true);
            Pad(_detailPadding);
        }
    }

    private InventorySlot _GetSlot(int id, bool isOwned)
    {
        var slot = _slotPool.GetObject<InventorySlot>(isOwned ? _transInPossession : _transNotInPossession);
        slot.Init(_SelectSlot);
        // The slot is listed under its id at once, which is how the updates and the sell messages
        // find it again.
        return _listActive[id] = slot;
    }

    private void _ReturnDeactiveSlot()
    {
        // Forgotten before the slots go back, since the pool may hand the same slot out again for
        // another thing.
        _selectSlot = null;
        _slotPool.ReturnAll();
        _listActive.Clear();
    }

    private void Arrange()
    {
        ShowParts();
        // Choosing a slot changes the padding later, so it is set afresh here, by mode: 500 units
        // while selling and 160 otherwise, unless the fields were given other values.
        Pad(_invenMode == E_InventoryMode.Sell ? _sellPadding : _restPadding);
        _rootTrans.Object.Rect!.AnchoredPosition = default;
    }

    /// <summary>What one does not have cannot be traded.</summary>
    private void ShowParts()
    {
        // The lower grid and the line appear in normal mode only, and only if something is
        // missing. The empty notice depends on the owned grid alone, so it can stand above a list
        // of missing things.
        var (owned, missing) = (_transInPossession.Children.Count > 0, _transNotInPossession.Children.Count > 0 && _invenMode == E_InventoryMode.Normal);
        (_transInPossession.Active, _transNotInPossession.Active, _middleTitle.Active) = (owned, missing, missing);
        _emptyObj?.Active = !owned;
    }

    /// <summary>
    /// Only the bottom changes; the other three sides keep their values.
    /// </summary>
    private void Pad(float below) => _rootTrans.Padding = _rootTrans.Padding with { Bottom = below };

    /// <summary>
    /// An accessory without a slot in this tab is passed over.
    /// </summary>
    private void _OnAccessoryAddSell(IMessage message) => _listActive.GetValueOrDefault(((AccessoryAddSell)message).AccId)?.UpdateSellCount();

    private void _OnAccessoryRemoveSell(IMessage message)
    {
        if (_listActive.TryGetValue(((AccessoryRemoveSell)message).AccId, out var slot))
        {
            slot.UpdateSellCount();
            slot.UpdateMotion();
        }
    }
}
