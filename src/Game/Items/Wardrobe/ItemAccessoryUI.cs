/*
 * Runs the page on which one actor tries on and wears accessories, with a tab for each part.
 * OnOpenStart sets the actor, loads and sorts the clothes of each part, then selects the wanted
 * tab, which fills the list. From then on the slots and this page talk through messages: a choice
 * is remembered by part and shown in the detail panel, and a change of clothes renews the tab's
 * icon. OnCloseStart releases the actor and stops listening.
 */
using DataObject;
using Message;
using UI;

/// <summary>The clothes of one friend, who stands beside the page and tries on whatever is touched.</summary>
public class ItemAccessoryUI : UIBase
{
    // In the order of the tabs.
    private static readonly AttachPivotType[] _parts = [AttachPivotType.Head, AttachPivotType.Neck, AttachPivotType.Back, AttachPivotType.Eye, AttachPivotType.Custom1];

    internal SceneObject _waveBack = null!, _normalBack = null!;
    internal MenuTab _menuTab = null!;
    internal ItemAccessoryList _accessoryList = null!;
    internal ItemDetailInfo _itemDetailInfo = null!;
    internal MoveFuncButton _backButtonPanel = null!;

    /// <summary>How far the way back rises above what is chosen.</summary>
    internal float _detailHeight = 100;

    /// <summary>
    /// Filled at opening for each part that has a place, locked ones included, and cleared at
    /// closing.
    /// </summary>
    private readonly Dictionary<AttachPivotType, List<AccessoryElement>> _dicAccPartsList = [];

    /// <summary>What is chosen on each open part, 0 for nothing.</summary>
    private readonly Dictionary<AttachPivotType, int> _dicSelectParts = [];
    /// <summary>
    /// The menu index of the open tab, or -1 before one has been selected.
    /// </summary>
    private int _currentSelectIndex = -1;
    private int _actorId;
    private Sequence? _sequence;

    private static AccessoryHandler Clothes => InventoryController.Instance.AccessoryHandler;

    private AttachPivotType CurrentPart => DefsFunc.GetConvertMenuIndexToParts(_currentSelectIndex);

    public override void Init()
    {
        _menuTab.Init(_OnSelectMainMenu);
        _backButtonPanel.Init();
    }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        if (data is not UIParamItemAccessory choice)
        {
            return;
        }

        this.Wave(ref _sequence, _waveBack, _normalBack);
        _actorId = choice.actorId;
        // Paired with ReleaseActor in OnCloseStart.
        Clothes.SetActor(_actorId);
        _dicAccPartsList.Clear();
        _dicSelectParts.Clear();
        // With -1, the first tab reported counts as a change and fills the list, even if it is the
        // one that was open last time.
        _currentSelectIndex = -1;
        _menuTab.Open();
        var saved = LocalUserInfo.Instance.GetLocalTravelerData(_actorId);
        foreach (var part in _parts)
        {
            ShowTab(part, saved?.GetLocalTravelerAccData(part));
        }

        _itemDetailInfo.Init();
        // Comes after the loop, because filling the list reads the clothes and choices that
        // ShowTab stores.
        _menuTab.SelectTab(DefsFunc.GetConvertPartsToMenuIndex(choice.partType));
        _backButtonPanel.DoSetOffsetY(0);
        _backButtonPanel.DoShowBackButton(true);
        // Listen is given the adding method here and the removing one in OnCloseStart, so both
        // ends cover the same three messages.
        Listen(MessageManager.Instance.AddMessageEvent);
        CameraManager.Instance.targetViewController?.MoveOffsetY(true, false);
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        _menuTab.Close();
        _dicAccPartsList.Clear();
        _dicSelectParts.Clear();
        Clothes.ReleaseActor();
        _backButtonPanel.DoHideBackButton();
        Listen(MessageManager.Instance.RemoveMessageEvent);
        CameraManager.Instance.targetViewController?.MoveOffsetY(false, true);
        if (!UIManager.Instance.IsOpen(E_UIType.TargetViewDetailUI))
        {
            // An arrival has ended the close look: the main screen comes next.
            UIManager.Instance.ShowHome();
        }
    }

    /// <summary>First what is chosen, then the page.</summary>
    public override bool BackKey()
    {
        if (_itemDetailInfo.IsOpen)
        {
            _itemDetailInfo.OnClickUnSelected();
            return true;
        }

        return base.BackKey();
    }

    /// <summary>A part shows what is worn there. Without a place for it there is no tab.</summary>
    private void ShowTab(AttachPivotType part, LocalTravelerAccData? place)
    {
        var index = DefsFunc.GetConvertPartsToMenuIndex(part);
        if (place is null)
        {
            _menuTab.Deactive(index);
            return;
        }

        var clothes = Clothes.GetAccerrosyElementList(part, _actorId);
        clothes.Sort(DefsFunc.SortAccessoryList);
        _dicAccPartsList[part] = clothes;
        _menuTab.Active(index);
        if (place.open)
        {
            _menuTab.Unlock(index);
            // Only open parts get an entry. _OnAccessoryUISelectSlot checks for it, so a choice on
            // a locked part is not remembered.
            _dicSelectParts[part] = 0;
            ShowWorn(part, place.id);
        }
        else
        {
            _menuTab.Lock(index);
            _menuTab.SetIcon(index, DefsFunc.GetAccessoryMenuIconInfo(part), true);
            _menuTab.SetAlarm(index, false);
        }
    }

    private void ShowWorn(AttachPivotType part, int id)
    {
        var index = DefsFunc.GetConvertPartsToMenuIndex(part);
        // With id 0 the tab falls back to the part's own icon, and the last argument tells SetIcon
        // so.
        _menuTab.SetIcon(index, id != 0 ? CSVDataManager.Instance.GetAccessoryData(id)?.GetIcon() : DefsFunc.GetAccessoryMenuIconInfo(part), id == 0);
        // The alarm needs both: nothing worn on the part, and a yes from the handler for this
        // actor.
        _menuTab.SetAlarm(index, id == 0 && Clothes.IsEquippedToWearAccesrroy(part, _actorId));
    }

    private void _OnSelectMainMenu(int index)
    {
        // The tab that is open already is ignored; filling again would reset the list's scroll
        // position.
        if (index != _currentSelectIndex)
        {
            _currentSelectIndex = index;
            FillList();
            CameraManager.Instance.targetViewController?.ShowSide(CurrentPart == AttachPivotType.Back);
        }
    }

    private void FillList()
    {
        // SetAccessoryList drops the list's choice, so the one remembered for this part is set
        // again afterwards. That is how a choice outlasts a visit to another tab. A part without
        // clothes gets an empty list.
        _accessoryList.SetAccessoryList(_actorId, _dicAccPartsList.GetValueOrDefault(CurrentPart) ?? []);
        var chosen = _dicSelectParts.GetValueOrDefault(CurrentPart);
        _accessoryList.SelectSlot(chosen);
        ShowDetail(chosen);
    }

    private void ShowDetail(int id)
    {
        if (id != 0)
        {
            _itemDetailInfo.SetData(id);
        }
        else
        {
            _itemDetailInfo.Close();
        }

        // The way back follows the detail panel: raised by _detailHeight while something is
        // chosen, at 0 otherwise.
        _backButtonPanel.DoSetOffsetY(id != 0 ? _detailHeight : 0);
    }

    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.AccessoryItemEquip, _OnAccessoryItemEquip);
        how(eMESSAGE_CODE.AccessoryUISelectSlot, _OnAccessoryUISelectSlot);
        how(eMESSAGE_CODE.AddAccessoryItem, _OnAddAccessoryItem);
    }

    private void _OnAccessoryUISelectSlot(IMessage message)
    {
        var choice = (AccessoryUISelectSlot)message;
        // UnSelectSlot has the tried-on thing returned and does nothing if the list has no choice.
        if (!choice.IsSelected)
        {
            _accessoryList.UnSelectSlot();
        }

        var chosen = choice.IsSelected ? choice.AccId : 0;
        // The part comes from the accessory's id, which the message carries even when the choice
        // is given up. For id 12 given up, the part of 12 is set to 0.
        if (Clothes.GetAccessoryItem(choice.AccId) is { } element && _dicSelectParts.ContainsKey(element.PartsType))
        {
            _dicSelectParts[element.PartsType] = chosen;
        }

        ShowDetail(chosen);
    }

    private void _OnAccessoryItemEquip(IMessage message)
    {
        var change = (AccessoryItemEquip)message;
        if (Clothes.GetAccessoryItem(change.AccId) is { } element)
        {
            // Taking off passes 0, which brings back the part's own icon and may raise the alarm.
            ShowWorn(element.PartsType, change.IsEquip ? change.AccId : 0);
            if (_itemDetailInfo.IsOpen)
            {
                // Who wears it, and how many are left.
                _itemDetailInfo.SetData(_dicSelectParts.GetValueOrDefault(CurrentPart));
            }
        }
    }

    private void _OnAddAccessoryItem(IMessage message)
    {
        // Only the open tab is filled again, which puts each slot into the grid that fits its
        // TotalCount now. Other tabs do so when they are selected. An unknown id gives null, which
        // equals no part.
        if (Clothes.GetAccessoryItem(((AddAccessoryItem)message).AccId)?.PartsType == CurrentPart)
        {
            FillList();
        }
    }
}
