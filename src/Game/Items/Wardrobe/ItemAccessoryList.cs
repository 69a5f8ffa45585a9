/// <summary>What a friend may wear on one part: what the player has, and below a line what is still to be found.</summary>
public class ItemAccessoryList : Component
{
    internal UIObjectPool _slotPool = null!;

    /// <summary>Both grids, the line between them, and what holds them together.</summary>
    internal SceneObject _transInPossession = null!, _transNotInPossession = null!, _middleTitle = null!;
    internal LineGroup _rootTrans = null!;

    /// <summary>Said when the player has nothing for this part.</summary>
    internal SceneObject? _emptyObj;

    /// <summary>Units below the list: at rest, and above what is chosen.</summary>
    internal float _restPadding = 30, _detailPadding = 140;

    private readonly Dictionary<int, ItemAccessorySlot> _listActive = [];
    private ItemAccessorySlot? _selectSlot;

    public void SetAccessoryList(int actorId, IReadOnlyList<AccessoryElement> accessories)
    {
        _selectSlot = null;
        _slotPool.ReturnAll();
        _listActive.Clear();
        foreach (var accessory in accessories)
        {
            var slot = _slotPool.GetObject<ItemAccessorySlot>(accessory.TotalCount > 0 ? _transInPossession : _transNotInPossession);
            slot.Init(Choose);
            slot.SetData(actorId, accessory);
            // What is worn stands first.
            slot.Object.SiblingIndex = accessory.IsEquipActor(actorId) ? 0 : int.MaxValue;
            _listActive[accessory.Id] = slot;
        }

        if (_listActive.TryGetValue(Tutor.ThingToWear, out var lesson))
        {
            lesson.Object.SiblingIndex = 0;
        }

        _transInPossession.Active = _transInPossession.Children.Count > 0;
        _emptyObj?.Active = !_transInPossession.Active;
        _middleTitle.Active = _transNotInPossession.Active = _transNotInPossession.Children.Count > 0;
        Pad(_restPadding);
        _rootTrans.Object.Rect!.AnchoredPosition = default;
    }

    /// <param name="accId">0 for nothing.</param>
    public void SelectSlot(int accId)
    {
        _selectSlot = null;
        if (_listActive.TryGetValue(accId, out var slot))
        {
            _selectSlot = slot;
            slot.SelectSlot(true);
            Pad(_detailPadding);
        }
    }

    /// <summary>Nothing is chosen, and what was only tried on comes off.</summary>
    public void UnSelectSlot()
    {
        if (_selectSlot is not { } slot)
        {
            return;
        }

        if (slot.Element is { } element)
        {
            InventoryController.Instance.AccessoryHandler.ReturnEquipAcc(element.PartsType);
        }

        slot.SelectSlot(false);
        _selectSlot = null;
        Pad(_restPadding);
    }

    protected override void OnDisabled()
    {
        _selectSlot?.SelectSlot(false);
        _selectSlot = null;
    }

    private void Choose(ItemAccessorySlot slot)
    {
        if (slot != _selectSlot)
        {
            _selectSlot?.SelectSlot(false);
            _selectSlot = slot;
            slot.SelectSlot(true);
            Pad(_detailPadding);
        }
    }

    private void Pad(float below) => _rootTrans.Padding = _rootTrans.Padding with { Bottom = below };
}
