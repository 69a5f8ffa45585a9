/*
 * Fills and animates the sheet for one chosen item, and leads from it to the shop, crafting, a
 * friend or an event. SetData with an id finds the item, fills the sheet by the material or the
 * accessory path, which share the private SetData, and then opens it. OnClickUnSelected only sends
 * a message; in the bag, InventoryUI answers it by calling Close. Close sets _itemId to 0, so code
 * that needs the id afterwards has to copy it first.
 */
using Brambleworks.Actor;
using UI;

/// <summary>The chosen thing: how many there are, what it is good for, and the ways to more of it.</summary>
public class ItemDetailInfo : Component
{
    /// <summary>The screen that it belongs to.</summary>
    internal E_UIType _uiType = E_UIType.InventoryUI;
    internal Image _icon = null!;
    internal Label _tfName = null!, _tfCount = null!;

    /// <summary>To what is on sale today, to the bench, to the parcels, and to the visit that is here. Nothing where a way does not exist.</summary>
    internal SceneObject? _btnShortcutShop, _btnShortcutMaking, _btnShortcutBox, _btnShortcutEvent;

    /// <summary>To the friend whom it would bring nearest to the next letter.</summary>
    internal SceneObject _btnShortcutFriend = null!;
    internal Image _friendIcon = null!;

    /// <summary>What a material is worth as a gift, and what is said about a thing.</summary>
    internal SceneObject _objMaterial = null!;
    internal Label _tfMaterialValue = null!, _tfMaterialDesc = null!;

    /// <summary>For whom alone it was made.</summary>
    internal SceneObject _objOnlyAccessory = null!;
    internal Image _accImageIcon = null!;
    internal Label _tfAccOnlyTarget = null!;

    /// <summary>Of that name: a friend, and a special guest.</summary>
    internal Color[] _onlyTxtColor = [Color.White, Color.White];

    private TweenPart[] _openTween = [], _closeTween = [];
    private Sequence? _seq;
    private int _itemId;
    /// <summary>
    /// Looked up anew for each item shown, and null when no friend is to be offered.
    /// </summary>
    private BaseActor? _friend;

    /// <summary>
    /// Turns false when closing begins, while the object stays active until the motion ends. A
    /// second press on the way back therefore already concerns the bag itself.
    /// </summary>
    public bool IsOpen { get; private set; }

    private static InventoryController Bag => InventoryController.Instance;

    public void Init()
    {
        if (_openTween.Length == 0)
        {
            (_openTween, _closeTween) = (Object.FindTweens("Open"), Object.FindTweens("Close"));
        }

        // A closing motion left from the last time would otherwise hide the sheet after it had
        // been opened again.
        _seq?.Kill();
        (Object.Active, IsOpen) = (false, false);
    }

    public void SetData(int itemId)
    {
        // Id 0 stands for no item here; the sheet stays as it was.
        if (itemId == 0)
        {
            return;
        }

        _itemId = itemId;
        Object.Active = true;
        switch (Bag.GetInventoryType(itemId))
        {
            case InventoryType.Material when Bag.GetMaterialItem(itemId) is { } material:
                _SetMaterialData(material);
                break;
            case InventoryType.Accessory when Bag.GetAccessoryItem(itemId) is { } accessory:
                _SetAccessoryData(accessory);
                break;
        }

        Open();
    }

    public void Open()
    {
        // Choosing another item while the sheet is open changes its contents without playing the
        // opening again.
        if (!IsOpen)
        {
            // The pending end of a Close would hide the sheet that is just being opened.
            _seq?.Kill();
            _openTween.Restart();
            IsOpen = true;
        }
    }

    public void Close()
    {
        if (IsOpen)
        {
            _closeTween.Restart();
            (_itemId, IsOpen) = (0, false);
            // The object must stay active until the motion has run, or nothing of it would be
            // seen.
            _seq = this.Sequence().Interval(_closeTween.Length()).Call(() => Object.Active = false);
        }
    }

    /// <summary>
    /// Closing by message lets the list and the back button follow. The id is still set at this
    /// point, as Close has not run yet.
    /// </summary>
    public void OnClickUnSelected() => MessageSender.Instance.AccessoryUISelectSlot(_itemId, false);

    public void OnClickShortcutFriend()
    {
        // The friend was found when the sheet was filled and may have gone since.
        if (_friend is not { } friend || !friend.Alive())
        {
            return;
        }

        // Comes before the bag is closed, because InventoryUI stops listening for the message in
        // OnCloseStart.
        OnClickUnSelected();
        UIManager.Instance.Close(E_UIType.InventoryUI);
        UIManager.Instance.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, friend, null));
    }

    public void OnClickShortcutShop()
    {
        OnClickUnSelected();
        ShopManager.Instance.OpenShopUI(ShopCategoryType.DailySale, _uiType);
    }

    public void OnClickShortcutShopBox()
    {
        // The choice is dropped only if the shop did open; otherwise the player keeps the sheet.
        // Crafting works in the same way.
        if (ShopManager.Instance.OpenShopUI(ShopCategoryType.RandomItemBox, _uiType))
        {
            OnClickUnSelected();
        }
    }

    public void OnClickShortcutMaking()
    {
        if (DefsShortcut.OpenCraftUI())
        {
            OnClickUnSelected();
        }
    }

    public void OnClickShortcutEventUI()
    {
        // Checked before anything is closed: without a current event or a connection, the player
        // stays where he is.
        if (EventController.Instance is not { } visits || !visits.CheckEventExist() || !WASServerClient.Instance.IsConnectNetwork())
        {
            return;
        }

        // The deselect message can lead to Close, which sets _itemId to 0, yet OpenWindowOf needs
        // the id at the end.
        var (screens, id) = (UIManager.Instance, _itemId);
        OnClickUnSelected();
        screens.Close(E_UIType.ItemAccessoryUI);
        screens.Close(E_UIType.InventoryUI);
        if (screens.IsOpen(E_UIType.TargetViewDetailUI))
        {
            // It brings the main screen back, which is to be there when the visit's window closes.
            screens.GetUI<TargetViewDetailUI>(E_UIType.TargetViewDetailUI)?.Close();
        }

        CameraManager.Instance.targetViewController.StopTargetView();
        visits.OpenWindowOf(id);
    }

    private static string Text(string key) => Localization.Instance.GetLocalText(key);

    private void SetData(ItemElement item, string count)
    {
        // Only a material of which at least one is owned can lead to a friend. An accessory, or a
        // material with Count 0, gives null and hides the button.
        _friend = item is MaterialElement { Count: > 0 } ? TravelerController.Instance.WhoWishesFor(item.Id) : null;
        _btnShortcutFriend.Active = _friend is not null;
        if (_friend?.PrivateData!.tableData is { } row)
        {
            _friendIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.ui_icon_path, row.ui_icon_name);
        }

        (_icon.Sprite, _tfName.Text, _tfCount.Text) = (item.GetIcon(), item.GetName(), count);
        // Both callers pass an empty text for what is not owned, which hides the label.
        _tfCount.Object.Active = count.Length > 0;
        _btnShortcutShop?.Active = item.IsNotiShopBuy;
        _btnShortcutMaking?.Active = item.IsNotiMakingNpc;
        _btnShortcutBox?.Active = item.IsNotiBoxDrop;
        _btnShortcutEvent?.Active = item.IsNotiEventDrop;
    }

    private void _SetMaterialData(MaterialElement material)
    {
        // Count 3 gives (3), Count 0 an empty text.
        SetData(material, material.Count > 0 ? $"({material.Count})" : "");
        // A worth of 0 hides the gift block.
        var worth = material.GetGainHappyPoint();
        (_tfMaterialValue.Text, _objMaterial.Active) = ($"{worth}", worth != 0);
        (_tfMaterialDesc.Text, _tfMaterialDesc.Object.Active, _objOnlyAccessory.Active) = (material.GetLocalDesc(), true, false);
    }

    private void _SetAccessoryData(AccessoryElement accessory)
    {
        SetData(accessory, accessory.TotalCount > 0 ? $"({accessory.GetCount()})" : "");
        // The same sheet serves both kinds, so each path must switch off what the other may have
        // left on.
        _objMaterial.Active = false;
        // An accessory marked as exclusive but without a known owner is treated like an ordinary
        // one.
        var owner = accessory.IsOnlyItem() ? accessory.GetOwnerOnlyItem() : null;
        (_objOnlyAccessory.Active, _tfMaterialDesc.Object.Active) = (owner is not null, owner is null);
        // The description and the owner block exclude each other: without an owner, the text says
        // who wears it or, if nobody does, where it is worn.
        if (owner is null)
        {
            _tfMaterialDesc.Text = Use(accessory);
            return;
        }

        _accImageIcon.Sprite = TravelerController.Instance.GetGradeMarkImage(owner.grade);
        _tfAccOnlyTarget.Text = Localization.Instance.GetLocalTextFormat("local_acc_only_item", Text(owner.local_name)) ?? "";
        // Grade Vip takes entry 1 and all others entry 0, so the array needs at least two colours.
        _tfAccOnlyTarget.Color = _onlyTxtColor[owner.grade == E_TravelerGrade.Vip ? 1 : 0];
    }

    /// <summary>Who wears it, or where it is worn.</summary>
    private static string Use(AccessoryElement accessory) => accessory.EquipActorList.Count > 0
        ? Localization.Instance.GetLocalTextFormat("local_common_pair", Text("local_bag_wearing"), string.Join(", ", accessory.EquipActorList.Select(static id => Text(CSVDataManager.Instance.GetTravelerData(id)?.local_name ?? "")))) ?? ""
        : Text(accessory.PartsType switch
        {
            AttachPivotType.Neck => "local_craft_type_neck",
            AttachPivotType.Back => "local_craft_type_back",
            AttachPivotType.Eye => "local_craft_type_eye",
            _ => "local_craft_type_head",
        });
}
