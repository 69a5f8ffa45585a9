using Brambleworks.Actor;
using UI;

/// <summary>The sheet of the traveler that the camera looks at. It opens with the close look and closes with it.</summary>
public class TargetViewDetailUI : UIBase
{
    internal TargetViewDetailUI_HappinessLevel targetViewUI_HappinessLevel = null!;

    /// <summary>Where icons of found things fly to while this screen is open.</summary>
    internal SceneObject? inventoryBtnTr;

    private BaseActor? _baseActor;

    /// <summary>Place of the traveler among all who are here.</summary>
    private int currentIndex;

    private static TargetViewController View => CameraManager.Instance.targetViewController;

    private static List<BaseActor> Travelers => [.. TravelerController.Instance.travelerDic.Values];

    public override void Init() { }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        var screens = UIManager.Instance;
        if (screens.IsOpen(E_UIType.TravelerDetailUI))
        {
            screens.RemoveOpenCashe(E_UIType.TravelerDetailUI);
        }

        ClearView();
        if (data is UIParamTargetView target)
        {
            InfoInit(target);
        }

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
        targetViewUI_HappinessLevel.InfoUpdate();
    }

    public override void Close()
    {
        base.Close();
        var screens = UIManager.Instance;
        screens.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.AllShow, false);
        View.StopTargetView();
        screens.ShowTopUI(true);
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        MessageSender.Instance.TravelOpenUIActive(true);
        CameraManager.Instance.ToggleBokeh(false, -1);
    }

    /// <summary>-1 for none.</summary>
    public int GetTargetActorId() => _baseActor.Alive() ? _baseActor.actorId : -1;

    /// <summary>On to the next traveler, and from the last to the first.</summary>
    public void OnClickBtnTargetChange(bool isPrevious)
    {
        var travelers = Travelers;
        if (!Tutor.IsFirstChapterOver || travelers.Count == 0)
        {
            return;
        }

        currentIndex = isPrevious ? (currentIndex > 0 ? currentIndex : travelers.Count) - 1 : (currentIndex + 1) % travelers.Count;
        var next = travelers[currentIndex];
        if (Tutor.MayTouch(next.actorId))
        {
            UIManager.Instance.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.TargetViewDetail, next, null));
        }
    }

    /// <summary>Only notices stay beside the traveler.</summary>
    private static void ClearView()
    {
        UIManager.Instance.HideTopUI();
        UIManager.Instance.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.NoticeInfo, false);
    }

    private void InfoInit(UIParamTargetView target)
    {
        _baseActor = target.baseActor;
        TouchManager.Instance.HitTr = _baseActor.Object;
        currentIndex = Travelers.IndexOf(_baseActor);
        targetViewUI_HappinessLevel.Init(_baseActor);
        if (target.pathInType != TargetViewPathInType.Picture)
        {
            View.StartTargetView(TargetViewTargetType.Traveler, _baseActor.Object, _baseActor.targetViewOffset, target.callAction);
        }

        MessageSender.Instance.TravelOpenUIActive(false);
    }
}
