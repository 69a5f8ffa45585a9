/*
 * Runs the crafting screen: it fills a list of pooled slots from the save, moves the camera, and
 * passes material and ruby messages on to the slots. Init runs once before use; each opening then
 * goes from OnOpenStart, which builds the list, to OnOpenEnd, which starts listening and allows
 * touch. Closing goes from OnCloseStart, which stops listening and restores the view, to
 * OnCloseEnd, which returns the slots to the pool. The lesson uses a separate slot outside the
 * list and hides the others meanwhile.
 */
using UI;

/// <summary>Tibor's bench: what is being made, and what could be. The maker stands beside it and hands over what is done.</summary>
public partial class CraftUI : UIBase
{
    private const int HelpPage = 9;

    internal SceneObject contentTr = null!;
    internal UIObjectPool _slotPool = null!;

    /// <summary>For the lesson: a place of its own, in front of all others.</summary>
    internal CraftSlot tutorialSlot = null!;

    /// <summary>By <see cref="CraftType"/>.</summary>
    internal Sprite?[] craftTypeIcons = [];
    internal MoveFuncButton _backButton = null!;

    /// <summary>
    /// Holds the pooled slots only. The lesson's slot is not among them, so the loops over this
    /// list do not reach it.
    /// </summary>
    private readonly List<CraftSlot> _slotList = [];
    private UIParamCraftData? _uIParamCraftData;
    private Group? _canvasGroup;

    private static TargetViewController View => CameraManager.Instance.targetViewController;

    private static LocalUserInfo Save => LocalUserInfo.Instance;

    public override void Init()
    {
        _canvasGroup = Get<Group>();
        _backButton.Init();
        InitCompleteCraftPop();
        tutorialSlot.Object.Active = false;
    }

    public override void Remove() => _slotPool.RemoveAll();

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        SetTouch(false);
        _backButton.DoShowBackButton(true);
        // Opening without craft data keeps the maker from the last time.
        _uIParamCraftData = data as UIParamCraftData ?? _uIParamCraftData;
        // A direct opening has to turn the camera to the maker itself. Otherwise only the vertical
        // offset of the view is moved.
        if (_uIParamCraftData is { isDirect: true } direct)
        {
            View.StartOffsetTargetView(TargetViewTargetType.Traveler, direct.baseActor.Object, direct.baseActor.targetViewOffset, direct.callAction);
        }
        else
        {
            View.MoveOffsetY(true, false);
        }

        _SetData();
        UIManager.Instance.ShowTopUI(false);
        UIManager.Instance.HideUI(E_UIType.MenuUI, false);
    }

    public override void OnOpenEnd()
    {
        base.OnOpenEnd();
        // Removing before adding keeps the handlers from being registered twice, which would
        // redraw the slots twice for each message.
        Listen(MessageManager.Instance.RemoveMessageEvent);
        Listen(MessageManager.Instance.AddMessageEvent);
        SetTouch(true);
    }

    /// <summary>First what has just been taken, then the bench.</summary>
    public override void Close()
    {
        // The first close only hides a finished pop-up, and the next one closes the screen. While
        // the pop-up is still moving, nothing happens.
        if (!completeCraftPop.Active)
        {
            base.Close();
        }
        else if (_openCompleteCraftPopEnd)
        {
            _HideCompleteCraftPop();
        }
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        Listen(MessageManager.Instance.RemoveMessageEvent);
        SetTouch(false);
        _backButton.DoHideBackButton();
        // Without craft data, or after a direct opening, the other branch is taken and the camera
        // lets go of its target.
        if (_uIParamCraftData is { isDirect: false } && UIManager.Instance.IsOpen(E_UIType.TargetViewDetailUI))
        {
            // Back to the close look.
            UIManager.Instance.HideTopUI();
            View.MoveOffsetY(false, true);
        }
        else
        {
            // A close look may have led here and be gone, with the main screen still cleared for it.
            UIManager.Instance.ShowHome();
            View.StopTargetView();
        }
    }

    public override void OnCloseEnd()
    {
        // Emptied before CloseTutorialSlot, which switches on whatever is in the list. Slots
        // already returned to the pool would otherwise become active again.
        _slotList.Clear();
        _slotPool.ReturnAll();
        CloseTutorialSlot();
        completeCraftPop.Active = false;
        if (_uIParamCraftData?.baseActor is { } maker)
        {
            // Waits a frame and then looks the traveler screen up, as it may not exist; in that
            // case nothing is refreshed.
            GamePlayManager.Instance.CallAfterFrame(() => SpecialTravelerUI.Instance?.GetSpecialTravelerSlotUI(maker)?.CheckNetworkState());
        }

        UIManager.Instance.ShowUI(E_UIType.MenuUI);
        base.OnCloseEnd();
    }

    /// <summary>Only the scarf for Fenni can be made.</summary>
    public void ShowTutorialSlot()
    {
        // The lesson's record is found by its special index. Without such a record the normal
        // bench stays as it is.
        if (Save.Craft.infoList.Find(static slot => slot.slotIdx == ConstantValue.INDEX_NONE) is not { } lesson)
        {
            return;
        }

        tutorialSlot.Object.Active = true;
        tutorialSlot.Init(this);
        // Needs the Init above, since it draws the slot. It also gives back the parts of a lesson
        // that was broken off.
        tutorialSlot.BeginAnew(lesson);
        tutorialSlot.Object.SiblingIndex = 0;
        _slotList.ForEach(static slot => slot.Object.Active = false);
    }

    public void CloseTutorialSlot()
    {
        tutorialSlot.Close();
        tutorialSlot.Object.Active = false;
        // Undoes the hiding done by ShowTutorialSlot.
        _slotList.ForEach(static slot => slot.Object.Active = true);
    }

    public void ShowGuidePopUp() => UIManager.Instance.Show(E_UIType.GuidePopUpUI, new UIParamGuideData(HelpPage, null));

    private void SetTouch(bool on) => _canvasGroup?.CatchesPointer = on;

    /// <summary>
    /// Takes the add or the remove method as its argument, so the same pairs of message and handler
    /// are used for both.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.MaterialChange, _OnChangeMaterial);
        how(eMESSAGE_CODE.ChangeRuby, _OnChangeRuby);
    }

    private void _SetData()
    {
        // The old slots go back to the pool first, so a repeated opening does not pile them up.
        _slotList.Clear();
        _slotPool.ReturnAll();
        // An empty list means that the save has no craft records yet, so they are set up before
        // the loop reads them.
        if (Save.Craft.infoList.Count == 0)
        {
            Save.SetCraftData();
        }

        // Negative indexes are left out, as the lesson has a slot of its own. The rest appear in
        // the order of their index, whatever their order in the save.
        foreach (var record in Save.Craft.infoList.Where(static record => record.slotIdx >= 0).OrderBy(static record => record.slotIdx))
        {
            var slot = _slotPool.GetObject<CraftSlot>(contentTr);
            slot.Init(this);
            slot.SetData(record);
            _slotList.Add(slot);
        }

        // Puts the list back to its top and leaves the sideways position alone.
        contentTr.Rect!.AnchoredPosition = contentTr.Rect.AnchoredPosition with { Y = 0 };
    }

    private void _OnChangeMaterial(IMessage message) => _slotList.ForEach(slot => slot.UpdateMaterialInfo(((Message.MaterialChange)message).mId));

    /// <summary>
    /// Slots that are not crafting ignore this.
    /// </summary>
    private void _OnChangeRuby(IMessage message) => _slotList.ForEach(static slot => slot.UpdateRubyInfo());
}
