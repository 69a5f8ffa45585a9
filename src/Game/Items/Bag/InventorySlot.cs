/*
 * Draws one bag entry, a material or an accessory, and turns a tap into a choice or into a copy on
 * the sale list. SetMaterialData and SetAccessoryData both go through SetData; only the accessory
 * path keeps its element, and without one SetChangeMode and UpdateSellCount leave the label and
 * frame alone. The mode decides what the count says and what a tap does. ReturnObject clears
 * choice, mode and frame, so that nothing follows the slot to its next use.
 */
using static InventoryUI;

/// <summary>One thing in the bag, or one that is still to be found.</summary>
public class InventorySlot : Component, IPoolObject
{
    // Seconds.
    private const double Moment = 0.1;

    internal SceneObject _selectObject = null!;
    internal Label _tfName = null!, _tfCount = null!;

    /// <summary>What it is worth as a gift.</summary>
    internal Label _tfGainValue = null!;
    internal Image _icon = null!;

    /// <summary>The bench makes it, or it is on sale today.</summary>
    internal SceneObject _notiShortcut = null!;

    /// <summary>For whom it was made.</summary>
    internal Image _onlyTargetItem = null!;
    internal InventoryNewMarkItem _newMark = null!;

    /// <summary>The paper of what one has, and of what one does not have.</summary>
    internal SceneObject _objNormalBg = null!, _objNotInBg = null!;
    internal Color _iconNormalColor = Color.White, _iconNotInColor = Color.White;

    private Action<InventorySlot>? _onSelectSlot;
    private AccessoryElement? _itemElement;
    private Sequence? _openSeq;
    private E_InventoryMode _invenMode;
    /// <summary>
    /// The choice made in normal mode. Sale mode shows the same frame without touching this flag.
    /// </summary>
    private bool _bSelect;
    private int _itemId;

    public void Init(Action<InventorySlot> onSelectSlot) => _onSelectSlot = onSelectSlot;

    public void SetMaterialData(MaterialElement material)
    {
        _itemElement = null;
        SetData(material, material.GetIcon(), material.Count != 0, material.GetCount(), MaterialElement.NewMarkCategory);
        var worth = material.GetGainHappyPoint();
        _tfGainValue.Text = $"{worth}";
        _tfGainValue.Object.Active = worth != 0;
        _onlyTargetItem.Object.Active = false;
    }

    public void SetAccessoryData(AccessoryElement accessory)
    {
        _itemElement = accessory;
        // The bag's first tab holds materials, so the part with menu index 0 has category 1.
        // InventoryUI subtracts the 1 again when it goes from tab to part.
        SetData(accessory, accessory.GetIcon(), accessory.TotalCount != 0, accessory.GetCount(), DefsFunc.GetConvertPartsToMenuIndex(accessory.PartsType) + 1);
        _tfGainValue.Object.Active = false;
        var owner = accessory.IsOnlyItem() ? accessory.GetOwnerOnlyItem() : null;
        _onlyTargetItem.Object.Active = owner is not null;
        if (owner is not null)
        {
            _onlyTargetItem.Sprite = TravelerController.Instance.GetGradeMarkImage(owner.grade);
        }
    }

    public void SetChangeMode(E_InventoryMode mode)
    {
        // Stored before the check for an accessory, because OnSelectItem reads it for materials
        // too.
        _invenMode = mode;
        if (_itemElement is not { } accessory)
        {
            return;
        }

        if (mode == E_InventoryMode.Sell)
        {
            UpdateSellCount();
        }
        else
        {
            // Back from a sale, the plain count returns and the frame goes without motion.
            _tfCount.Text = accessory.TotalCount != 0 ? accessory.GetCount() : "";
            HideFrame();
        }
    }

    /// <summary>How many are left when the trade is done.</summary>
    public void UpdateSellCount()
    {
        if (_invenMode != E_InventoryMode.Sell || _itemElement is not { } accessory)
        {
            return;
        }

        // With Count 3, TotalCount 4 and two copies listed, the label reads 1/4.
        var listed = InventoryController.Instance.AccessoryHandler.GetSellCount(_itemId);
        _tfCount.Text = $"<color=#F14141>{accessory.Count - listed}</color><color=#555353>/{accessory.TotalCount}</color>";
        // Further copies leave a visible frame alone; otherwise it would grow from nothing at each
        // tap.
        if (listed > 0 && !_selectObject.Active)
        {
            Frame(true);
        }
    }

    /// <summary>A copy has come off the list.</summary>
    public void UpdateMotion()
    {
        // Expects the handler's count to be lowered already. While copies are still listed, or no
        // frame is showing, the slot only twitches; when the last one goes, the frame shrinks
        // away.
        if (InventoryController.Instance.AccessoryHandler.GetSellCount(_itemId) > 0 || !_selectObject.Active)
        {
            Object.Punch(0.1, Moment * 2);
        }
        else
        {
            Frame(false);
        }
    }

    public void SelectSlot(bool bSelect)
    {
        // A repeated call with the same value must not restart the frame's motion.
        if (bSelect != _bSelect)
        {
            _bSelect = bSelect;
            Frame(bSelect);
        }
    }

    public void OnSelectItem()
    {
        if (_invenMode == E_InventoryMode.Sell)
        {
            InventoryController.Instance.AccessoryHandler.AddSellItem(_itemId);
        }
        else if (_bSelect)
        {
            // The flag is not changed here. InventoryUI answers the message by having the list
            // drop its choice.
            MessageSender.Instance.AccessoryUISelectSlot(_itemId, false);
        }
        else
        {
            // The owner hears of the slot before the message makes InventoryUI fill the detail
            // sheet.
            _onSelectSlot?.Invoke(this);
            MessageSender.Instance.AccessoryUISelectSlot(_itemId, true);
            _newMark.RemoveNewMark();
        }
    }

    public void Execute(float fElapsed) { }

    public void Remove() => Object.DestroyNow();

    public void ReturnObject(SceneObject parent)
    {
        (_itemElement, _bSelect, _invenMode) = (null, false, E_InventoryMode.Normal);
        // Also kills a running frame motion, which could otherwise act on the slot after it has
        // been reused.
        HideFrame();
        Object.Active = false;
        Object.SetParent(parent);
    }

    private void SetData(ItemElement item, Sprite? icon, bool isOwned, string count, int category)
    {
        _itemId = item.Id;
        _tfName.Text = DefsString.ShortName(item.GetName());
        _notiShortcut.Active = item.IsNotiMakingNpc || item.IsNotiShopBuy;
        (_icon.Sprite, _icon.Color) = (icon, isOwned ? _iconNormalColor : _iconNotInColor);
        (_objNormalBg.Active, _objNotInBg.Active) = (isOwned, !isOwned);
        // A thing that is not owned shows no number, takes the other icon colour and paper, and
        // has its new mark hidden.
        _tfCount.Text = isOwned ? count : "";
        if (isOwned)
        {
            _newMark.SetData(category, item.Id);
        }
        else
        {
            _newMark.Hide();
        }
    }

    private void Frame(bool shown)
    {
        _openSeq?.Kill();
        if (shown)
        {
            (_selectObject.Active, _selectObject.LocalScale) = (true, Vector3.Zero);
            _openSeq = this.Sequence().Append(_selectObject.ScaleTo(1, Moment));
        }
        else
        {
            _openSeq = this.Sequence().Append(_selectObject.ScaleTo(0, Moment)).Call(HideFrame);
        }
    }

    private void HideFrame()
    {
        // Ends the shrinking motion as its last step, and is called directly where the frame must
        // vanish at once.
        _openSeq?.Kill();
        _selectObject.Active = false;
    }
}
