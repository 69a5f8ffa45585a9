/*
 * Runs one clothes button: Init ties it to a traveler and the saved state of one body part, then
 * shows either the lock with its level or what is worn. A click follows the same split, to the
 * caller's action for a closed place or to the accessory screen for an open one. EquipInfoUpdate
 * can be called again after a change of clothes, but only after Init, as it needs the actor.
 * BgInit depends on none of this.
 */
using Brambleworks.Actor;
using DataObject;
using UI;

/// <summary>What the traveler wears on one part of its body, and the way to its clothes.</summary>
public class AccButton : Component
{
    /// <summary>
    /// Decides the unlock level and the screen that a click opens, whereas Init takes the icon from
    /// accData.type; both have to name the same part.
    /// </summary>
    internal AttachPivotType attachPivotType;

    /// <summary>The place opens at a later level.</summary>
    internal SceneObject lockObj = null!;
    internal LocalFont unlockText = null!;
    internal Image icon = null!;

    /// <summary>Something in the bag could be worn here.</summary>
    internal SceneObject equipNotiIconObj = null!;

    /// <summary>Between this button and the one before it.</summary>
    internal SceneObject? lineObj;
    internal Color equipIconColor = Color.White, emptyIconColor = Color.White;

    /// <summary>Paper of a button that is alone, and of the others by their place.</summary>
    internal SceneObject[] onlyOneBg = [], firstBg = [], middleBg = [], lastBg = [];

    private BaseActor? _baseActor;
    private LocalTravelerAccData? _accData;
    private Action<int>? _lockDescAction;

    /// <summary>Place in the row of buttons.</summary>
    public enum BgOrderType
    {
        First,
        Middle,
        Last,
        OnlyOne,
    }

    private bool IsKnownPart => attachPivotType is AttachPivotType.Head or AttachPivotType.Neck or AttachPivotType.Back or AttachPivotType.Eye or AttachPivotType.Custom1;

    private int UnlockLevel => _baseActor?.PrivateData is { } data ? Array.Find(data.tableData.WardrobeLevels(), place => place.Part == attachPivotType).Level : 0;

    public void Init(BaseActor baseActor, LocalTravelerAccData accData, Action<int>? lockDescAction)
    {
        (_baseActor, _accData, _lockDescAction) = (baseActor, accData, lockDescAction);
        // Only an open place works this mark out anew, so a closed one would keep it from an
        // earlier Init.
        equipNotiIconObj.Active = false;
        lockObj.Active = !accData.open;
        icon.Object.Active = accData.open;
        if (accData.open)
        {
            EquipInfoUpdate(accData.id != 0, accData.type, accData.id);
        }
        else
        {
            unlockText.SetChangeLocalText(() => unlockText.text = $"{Localization.Instance.GetLocalText("local_common_ui_level")} {UnlockLevel}");
        }
    }

    public void EquipInfoUpdate(bool isEquip, AttachPivotType partsType, int accId)
    {
        // A place in use never asks the bag: only an empty one can carry the mark.
        equipNotiIconObj.Active = !isEquip && InventoryController.Instance.AccessoryHandler.IsEquippedToWearAccesrroy(partsType, _baseActor!.actorId);
        (icon.Sprite, icon.Color) = isEquip ? (CSVDataManager.Instance.GetAccessoryData(accId)?.GetIcon(), equipIconColor) : (DefsFunc.GetAccessoryMenuIconInfo(partsType), emptyIconColor);
    }

    public void OnClcikBtnEquipButton()
    {
        // Also true before Init, when there is no data yet; the action then gets level 0. An open
        // place of a part outside IsKnownPart does nothing.
        if (_accData is not { open: true })
        {
            _lockDescAction?.Invoke(UnlockLevel);
        }
        else if (IsKnownPart)
        {
            UIManager.Instance.Show(E_UIType.ItemAccessoryUI, new UIParamItemAccessory(_baseActor!.actorId, attachPivotType));
        }
    }

    public void BgInit(BgOrderType bgOrderType)
    {
        // The line belongs to the gap before the button, so First and OnlyOne have none.
        lineObj?.Active = bgOrderType is BgOrderType.Middle or BgOrderType.Last;
        Show(onlyOneBg, bgOrderType == BgOrderType.OnlyOne);
        Show(firstBg, bgOrderType == BgOrderType.First);
        Show(middleBg, bgOrderType == BgOrderType.Middle);
        Show(lastBg, bgOrderType == BgOrderType.Last);

        static void Show(SceneObject[] papers, bool shown) => Array.ForEach(papers, paper => paper.Active = shown);
    }
}
