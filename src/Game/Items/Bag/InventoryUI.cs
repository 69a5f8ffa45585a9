/*
 * Runs the bag screen: a tab fills the list, a tapped slot opens the detail sheet through a
 * message, and sale mode swaps that sheet for the sale panel. OnOpenStart resets the parts and
 * starts listening; OnCloseStart undoes this, so the two belong in pairs. _currentSelectIndex and
 * _invenMode steer nearly everything, and the mode is switched through InventorySellMode and
 * InventoryNormalMode, which keep panel, button and list in step.
 */
using Message;
using UI;

/// <summary>The bag: finds on its first tab, things to wear on the others. What is chosen shows in a sheet at the foot; things to wear can be traded for gold.</summary>
public partial class InventoryUI : UIBase
{
    // Visits bring materials of their own, which are shown there.
    private const int LastMaterial = 20000;

    internal SceneObject _waveBack = null!, _normalBack = null!;
    internal MenuTab _menuTab = null!;
    internal InventoryList _inventoryList = null!;
    internal InventoryFuncButton _funcButtonPanel = null!;
    internal ItemDetailInfo _itemDetailInfo = null!;
    internal InventorySellUI _itemSellUI = null!;

    /// <summary>How far the way back rises above what is chosen.</summary>
    internal float _detailHeight = 100;

    /// <summary>
    /// -1 before a tab is chosen, 0 for materials, from 1 upwards for the parts of the body.
    /// </summary>
    private int _currentSelectIndex = -1;
    private E_InventoryMode _invenMode;
    private E_UIType _preUIType;
    /// <summary>
    /// Remembers that the counters were brought for this screen, so that closing takes away only
    /// what opening added.
    /// </summary>
    private bool _hasBroughtCounters;
    private Sequence? _sequence;

    public enum E_InventoryMode
    {
        Normal = 0,
        Sell = 1,
    }

    private static InventoryController Bag => InventoryController.Instance;

    /// <summary>Whatever it was opened from may be gone: then the main screen comes next, too.</summary>
    private bool IsFromMenu => _preUIType == E_UIType.MenuUI || !UIManager.Instance.IsOpen(_preUIType);

    public override void Init()
    {
        _menuTab.Init(_OnSelectMainMenu);
        _funcButtonPanel.Init();
    }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        // Without a parameter of this type the bag counts as opened from the main menu.
        _preUIType = data is UIParamPreMenuType from ? from.uiType : E_UIType.MenuUI;
        if (IsFromMenu)
        {
            MessageSender.Instance.MenuComponentUpdate(MenuUI.E_MenuComponent.AllHide);
            MessageSender.Instance.MusicButtonUpdate(false);
        }

        // BringCounters runs in either case, since |= does not short-circuit, and an earlier true
        // is kept until the bag closes.
        _hasBroughtCounters |= UIManager.Instance.BringCounters();
        _inventoryList.Init();
        _funcButtonPanel.DoShowBackButton(true);
        _itemDetailInfo.Init();
        _itemSellUI.Init();
        (_invenMode, _currentSelectIndex) = (E_InventoryMode.Normal, -1);
        _menuTab.Open();
        // The index is already -1 and the list is ready, so _OnSelectMainMenu treats this as a
        // first choice: it drops no selection and clears no marks.
        _menuTab.SelectTab(0);
        this.Wave(ref _sequence, _waveBack, _normalBack);
        Listen(MessageManager.Instance.AddMessageEvent);
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        // Has to come before the list and the sale panel are removed, as it still works on both.
        // It also shows the back button, which is hidden again below.
        if (_invenMode == E_InventoryMode.Sell)
        {
            InventoryNormalMode();
        }

        _inventoryList.Remove();
        _funcButtonPanel.DoSetOffsetY(0);
        _funcButtonPanel.DoHideBackButton();
        _menuTab.Close();
        _itemSellUI.Remove();
        if (IsFromMenu)
        {
            MessageSender.Instance.MenuComponentUpdate(MenuUI.E_MenuComponent.AllShow);
        }
        else if (_hasBroughtCounters)
        {
            UIManager.Instance.HideTopUI();
        }

        _hasBroughtCounters = false;
        // Changing tabs clears the marks of the tab that is left; the last open tab is left only
        // here.
        LocalUserInfo.Instance.RemoveInventoryNewMarkCategory(_currentSelectIndex);
        Listen(MessageManager.Instance.RemoveMessageEvent);
    }

    /// <summary>First the trade, then what is chosen, then the bag.</summary>
    public override void Close()
    {
        if (_invenMode == E_InventoryMode.Sell)
        {
            InventoryNormalMode();
        }
        else if (_itemDetailInfo.IsOpen)
        {
            // Goes through the message, so that UnSelect also lowers the button and frees the
            // slot.
            _itemDetailInfo.OnClickUnSelected();
        }
        else
        {
            base.Close();
        }
    }

    /// <summary>A tap on something to wear puts a copy on the list from now on.</summary>
    public void InventorySellMode()
    {
        // From here a tap means a sale, so the sheet and the chosen slot must go first.
        UnSelect();
        _itemSellUI.Open();
        _funcButtonPanel.DoHideBackButton();
        _invenMode = E_InventoryMode.Sell;
        _inventoryList.SetChangeMode(_invenMode);
    }

    public void InventoryNormalMode()
    {
        // Counterpart of InventorySellMode, reached from Close, from OnCloseStart and from the
        // change to the first tab. The panel ignores the call if it is not open.
        _itemSellUI.Close();
        _funcButtonPanel.DoShowBackButton(true);
        _invenMode = E_InventoryMode.Normal;
        Bag.AccessoryHandler.CloseSellUI();
        _inventoryList.SetChangeMode(_invenMode);
    }

    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.AccessoryUISelectSlot, _OnAccessoryUISelectSlot);
        how(eMESSAGE_CODE.AccessorySellComplete, _OnAccessorySellComplete);
        how(eMESSAGE_CODE.AddAccessoryItem, _OnAddAccessoryItem);
        how(eMESSAGE_CODE.MaterialChange, _OnMaterialChange);
    }

    private void _OnSelectMainMenu(int nIndex)
    {
        // Skipped for the first tab after opening and when the same tab is pressed again.
        // Otherwise the choice belongs to a list about to be replaced, and the tab that is left
        // counts as seen.
        if (_currentSelectIndex != -1 && nIndex != _currentSelectIndex)
        {
            UnSelect();
            LocalUserInfo.Instance.RemoveInventoryNewMarkCategory(_currentSelectIndex);
        }

        _currentSelectIndex = nIndex;
        if (nIndex == 0)
        {
            if (_invenMode == E_InventoryMode.Sell)
            {
                // Nobody trades finds.
                InventoryNormalMode();
            }

            // Id 19999 is still listed, 20000 is not.
            _inventoryList.SetMaterialList([.. Bag.GetMaterialItemDic().Values.Where(static material => material.Id < LastMaterial).Order(Comparer<MaterialElement>.Create(DefsFunc.SortMaterial))]);
            _funcButtonPanel.SetSellButton(false);
        }
        else
        {
            FillClothes();
        }
    }

    private void FillClothes()
    {
        // Tab 1 is menu index 0, because the first tab belongs to the materials.
        var clothes = Bag.GetAccessoryDicToParts(DefsFunc.GetConvertMenuIndexToParts(_currentSelectIndex - 1)).Values.Order(Comparer<AccessoryElement>.Create(DefsFunc.SortAccessoryList));
        // The list's answer decides whether the sell button is offered for this tab.
        _funcButtonPanel.SetSellButton(_inventoryList.SetAccessoryList([.. clothes]));
    }

    /// <summary>
    /// Sends no message itself: it is the answer to the deselect message, and sending that again
    /// would go round in circles.
    /// </summary>
    private void UnSelect()
    {
        _itemDetailInfo.Close();
        _funcButtonPanel.DoSetOffsetY(0);
        _inventoryList.UnSelectSlot();
    }

    private void _OnAccessoryUISelectSlot(IMessage message)
    {
        var choice = (AccessoryUISelectSlot)message;
        // Both the slots and the detail sheet send this message, so every choice and its end pass
        // through here.
        if (choice.IsSelected)
        {
            _itemDetailInfo.SetData(choice.AccId);
            _funcButtonPanel.DoSetOffsetY(_detailHeight);
        }
        else
        {
            UnSelect();
        }
    }

    private void _OnAddAccessoryItem(IMessage message)
    {
        // Only an accessory for the open tab matters. Other tabs are filled afresh when they are
        // chosen.
        if (_currentSelectIndex > 0 && Bag.GetAccessoryItem(((AddAccessoryItem)message).AccId)?.PartsType == DefsFunc.GetConvertMenuIndexToParts(_currentSelectIndex - 1))
        {
            // FillClothes sets the list anew, so the old choice is dropped first.
            UnSelect();
            FillClothes();
        }
    }

    private void _OnAccessorySellComplete(IMessage message)
    {
        // Counts have changed, so the tab is filled again. The mode stays as it is, and the player
        // can go on selling.
        if (_currentSelectIndex > 0)
        {
            FillClothes();
        }
    }

    /// <summary>Chests can be opened beside the bag.</summary>
    private void _OnMaterialChange(IMessage message)
    {
        // Updates the one material in place; the choice and the open sheet are not touched.
        if (_currentSelectIndex == 0)
        {
            _inventoryList.UpdateMaterial(((MaterialChange)message).mId);
        }
    }
}
