/*
 * Runs the sheet shown during the close look. Opening it with a UIParamTargetView lets InfoInit
 * take over the traveler, pass it to the panels and the skill button, and start the camera. While
 * the sheet is enabled, messages about gifts, levels and letters refresh the panels they touch,
 * OnUpdateUI refreshes them together, and Execute passes time on to the flying icons, the gift
 * slots and the skill timer. Paging shows the same screen again with another traveler as its data.
 * Closing stops the target view and turns the blur off.
 */
using Brambleworks.Actor;
using UI;

/// <summary>The sheet of the traveler that the camera looks at. It opens with the close look and closes with it.</summary>
public partial class TargetViewDetailUI : UIBase
{
    internal TargetViewDetailUI_HappinessLevel targetViewUI_HappinessLevel = null!;
    internal TargetViewDetailUI_Materials targetViewUI_Materials = null!;
    internal TargetViewDetailUI_Acc targetViewUI_Acc = null!;

    /// <summary>A letter waits on the traveler's own page.</summary>
    internal SceneObject? travelerDetailNewIcon;

    /// <summary>Where letters fly to, and things from the bag and into it.</summary>
    internal SceneObject? travelerDetailButtonTr, inventoryBtnTr;

    /// <summary>
    /// Null until the first opening with a traveler, and kept afterwards even if that traveler
    /// goes, which is why Alive() is asked before its id or letters are read.
    /// </summary>
    private BaseActor? _baseActor;

    /// <summary>Place of the traveler among all who are here.</summary>
    private int currentIndex;

    private static TargetViewController View => CameraManager.Instance.targetViewController;

    /// <summary>
    /// A fresh list on each call, in the order the dictionary yields; an index into it holds only
    /// while no traveler comes or goes.
    /// </summary>
    private static List<BaseActor> Travelers => [.. TravelerController.Instance.travelerDic.Values];

    public override void Init() { }

    public override void Remove() => objectPool.RemoveAll();

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        var screens = UIManager.Instance;
        if (screens.IsOpen(E_UIType.TravelerDetailUI))
        {
            screens.RemoveOpenCashe(E_UIType.TravelerDetailUI);
        }

        ClearView();
        // Other data, or none, skips InfoInit and leaves the last traveler in place.
        if (data is UIParamTargetView target)
        {
            InfoInit(target);
        }

        // Comes after InfoInit, which may start the target view, because the blur takes its
        // distance and focal length from the camera that is current by then.
        if (View.CurrentTargetViewCamera is { } camera)
        {
            CameraManager.Instance.ToggleBokeh(true, camera.GetZoomDistnace());
            CameraManager.Instance.SetBokehFocalLength(camera.bokehFocalLength);
        }
    }

    public override void OnUpdateUI(UIData update_data)
    {
        base.OnUpdateUI(update_data);
        // The popup that lay over this one has brought everything back.
        ClearView();
        _TravelerDetailNewIconInit();
        targetViewUI_HappinessLevel.InfoUpdate();
        targetViewUI_Materials.InfoUpdate();
        targetViewUI_Acc.AccInfoUpdate();
        _SkillAlphaUpdate();
    }

    public override void Execute(float fElapsed)
    {
        objectPool.Execute(fElapsed);
        targetViewUI_Materials.Execute(fElapsed);
        skillRemainTime?.Execute((float)Time.Delta);
    }

    public override void Close()
    {
        base.Close();
        skillRemainTime?.SetInit(_activeSkill);
        var screens = UIManager.Instance;
        View.StopTargetView();
        screens.ShowHome();
        screens.CheckTutorial();
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        // Takes back what opening did: InfoInit sent false here, and OnOpenStart turned the blur
        // on.
        MessageSender.Instance.TravelOpenUIActive(true);
        CameraManager.Instance.ToggleBokeh(false, -1);
    }

    /// <summary>-1 for none.</summary>
    public int GetTargetActorId() => _baseActor.Alive() ? _baseActor.actorId : -1;

    /// <summary>On to the next traveler, and from the last to the first.</summary>
    public void OnClickBtnTargetChange(bool isPrevious)
    {
        var travelers = Travelers;
        // An empty list has to stop here, as the remainder below would divide by zero.
        if (!Tutor.IsFirstChapterOver || travelers.Count == 0)
        {
            return;
        }

        // Wraps at both ends: with 4 travelers, previous from 0 gives 4 - 1 = 3, and next from 3
        // gives 4 % 4 = 0. If the traveler was not in the list, the index is -1, and next leads to
        // the first, previous to the last.
        currentIndex = isPrevious ? (currentIndex > 0 ? currentIndex : travelers.Count) - 1 : (currentIndex + 1) % travelers.Count;
        var next = travelers[currentIndex];
        // The index has moved even when this traveler may not be touched, so another click goes on
        // to the one after it.
        if (Tutor.MayTouch(next.actorId))
        {
            UIManager.Instance.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.TargetViewDetail, next, null));
        }
    }

    public void OnClickBtnPicture() => UIManager.Instance.Show(E_UIType.PictureUI, new UIParamPictureData(PicturePathInType.TargetViewDetail));

    /// <summary>The traveler's own page.</summary>
    public void OnClickBtnDetail() => UIManager.Instance.Show(E_UIType.TravelerDetailUI, new UIParamBaseActor(_baseActor!, null));

    protected override void OnEnabled()
    {
        Listen(MessageManager.Instance.AddMessageEvent);
        targetViewUI_Materials.InitEvent();
    }

    protected override void OnDisabled()
    {
        // Takes off the same handlers that OnEnabled put on, but only while there is still a
        // manager to take them from.
        if (MessageManager.CheckInstance)
        {
            Listen(MessageManager.Instance.RemoveMessageEvent);
            targetViewUI_Materials.RemoveEvenet();
        }
    }

    /// <summary>Only notices stay beside the traveler.</summary>
    private static void ClearView()
    {
        UIManager.Instance.HideTopUI();
        UIManager.Instance.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.NoticeInfo, false);
    }

    /// <summary>
    /// One list for both directions: the caller passes the manager's add or remove method, so a
    /// message entered here is both bound and released.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.TravelerHappinessGiftMaterial, _OnTravelerHappinessGiftMaterial);
        how(eMESSAGE_CODE.TravelerHappinessLevelUp, _OnTravelerHappinessLevelUp);
        how(eMESSAGE_CODE.TravelerLetterReward, _OnTravelerLetterReward);
    }

    private void InfoInit(UIParamTargetView target)
    {
        _baseActor = target.baseActor;
        TouchManager.Instance.HitTr = _baseActor.Object;
        currentIndex = Travelers.IndexOf(_baseActor);
        targetViewUI_Materials.Init(this, _baseActor);
        targetViewUI_Acc.Init(_baseActor);
        targetViewUI_HappinessLevel.Init(_baseActor);
        _TravelerDetailNewIconInit();
        // Coming from the picture screen starts no target view here, and callAction is not passed
        // on either.
        if (target.pathInType != TargetViewPathInType.Picture)
        {
            View.StartTargetView(TargetViewTargetType.Traveler, _baseActor.Object, _baseActor.targetViewOffset, target.callAction);
        }

        MessageSender.Instance.TravelOpenUIActive(false);
        _SkillInit(_baseActor);
        // Icons still in flight for the traveler shown before go back to the pool.
        objectPool.ReturnAll();
    }

    /// <summary>
    /// Without an icon the right side is not evaluated at all.
    /// </summary>
    private void _TravelerDetailNewIconInit() => travelerDetailNewIcon?.Active = _baseActor.Alive() && TravelerController.Instance.IsTravelerLetterAlarm(_baseActor);

    private void _OnTravelerHappinessGiftMaterial(IMessage message)
    {
        targetViewUI_HappinessLevel.HappinessInfoUpdate(isAni: true);
        // The cast is not tested, so this handler may be bound to the gift message alone.
        targetViewUI_HappinessLevel.HappinessAddPointTween(HappinessLevel.Worth(((Message.TravelerHappinessGiftMaterial)message).materialData));
        targetViewUI_Materials.MaterialAmountUpdate();
        View.ShowSide(fromBehind: false);
    }

    /// <summary>
    /// Unlike a gift, a new level also refreshes the accessories, whose locks depend on a level,
    /// and the letter mark.
    /// </summary>
    private void _OnTravelerHappinessLevelUp(IMessage message)
    {
        targetViewUI_Acc.AccInfoUpdate();
        targetViewUI_Materials.MaterialAmountUpdate();
        targetViewUI_HappinessLevel.HappinessInfoUpdate(isAni: true);
        _TravelerDetailNewIconInit();
    }

    private void _OnTravelerLetterReward(IMessage message) => _TravelerDetailNewIconInit();
}
