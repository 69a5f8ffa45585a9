/*
 * Runs the picture screen as a small state machine. Buttons in the panels send PictureStateUpdate,
 * which arrives in _ChangeState; there one panel is opened and others are closed. The path given
 * on opening decides what is hidden and what OnCloseStart brings back. Execute watches whether a
 * traveler is in view, and tells the filters and the framing only when that changes. Init and
 * Remove must stay a pair, since they add and remove the message listeners.
 */
using Brambleworks;
using UI;

/// <summary>The player takes pictures: everything leaves but a frame and the shutter. One of three panels shows what can be done just now.</summary>
public class PictureUI : UIBase
{
    internal PictureUI_Normal pictureUI_Normal = null!;
    internal PictureUI_Filter pictureUI_Filter = null!;
    internal PictureUI_Save pictureUI_Save = null!;

    /// <summary>Puts the eyes of whoever is looked at into the upper third.</summary>
    private const float PortraitLift = 0.24f;

    private PicturePathInType _picturePathInType;
    private PictureStateType _pictureStateType;

    /// <summary>A traveler stands before the lens.</summary>
    private bool _isPortrait;

    private static TargetViewController _targetViewController => CameraManager.Instance.targetViewController;

    public override void Init()
    {
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.PictureStateUpdate, _OnPictureStateUpdate);
        pictureUI_Filter.Init();
    }

    public override void Remove()
    {
        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.PictureStateUpdate, _OnPictureStateUpdate);
        pictureUI_Filter.Remove();
    }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        // Set before _HideOthers, which reads it. Without picture data the screen counts as opened
        // directly, and closing it leads home.
        _picturePathInType = data is UIParamPictureData picture ? picture.picturePathInType : PicturePathInType.Direct;
        CameraManager.Instance.ToggleBokeh(false, -1);
        _ChangeState(PictureStateType.Normal);
        _HideOthers();
        // Undone by the opposite call in OnCloseStart.
        if (_picturePathInType == PicturePathInType.CommonResult)
        {
            _targetViewController.MoveOffsetY(false, false);
        }

        // Closing sets the lift to 0 but leaves this field. If it were still true here, _LookWho
        // would see no change and a traveler already in view would get no lift.
        _isPortrait = false;
        _LookWho();
    }

    public override void Execute(float fElapsed)
    {
        // Asked on every call, because the target view can begin or end while the screen is open.
        _LookWho();
        pictureUI_Save.Fit();
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        var (screens, view) = (UIManager.Instance, _targetViewController);
        screens.PortraitLift = 0;
        // Whoever closes it: the world is sharp without it.
        pictureUI_Filter.FilterReset();
        switch (_picturePathInType)
        {
            // The detail screen returns only while its actor is still in view. Otherwise the same
            // path falls through to the next case and leads home.
            case PicturePathInType.TargetViewDetail when view is { IsTargetView: true, targetActor: { } actor }:
                screens.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Picture, actor, null));
                break;
            // Or whoever was looked at is no longer: somebody has come meanwhile.
            case PicturePathInType.Direct or PicturePathInType.TargetViewDetail:
                screens.ShowHome();
                view.StopTargetView();
                break;
            case PicturePathInType.CommonResult:
                view.MoveOffsetY(true, false);
                screens.Show(E_UIType.CommonResultUI);
                break;
        }
    }

    /// <returns>Whether the screen closes.</returns>
    public override bool BackKey()
    {
        Util.DeleteCache();
        switch (_pictureStateType)
        {
            // While a picture is being captured the key is swallowed, so the state can't change
            // under it.
            case PictureStateType.Save when pictureUI_Save.IsCapture:
                return false;
            // A panel gives way to the plain view first; leaving the screen takes a second press.
            case PictureStateType.Save or PictureStateType.filter:
                _ChangeState(PictureStateType.Normal);
                return false;
            default:
                _ChangeState(PictureStateType.Close);
                return true;
        }
    }

    /// <summary>
    /// Shares the key's rules, so it too goes back one step at a time.
    /// </summary>
    public void OnClickBtnCancel() => BackKey();

    private void _OnPictureStateUpdate(IMessage message) => _ChangeState(((Message.PictureStateUpdate)message).pictureStateType);

    /// <summary>
    /// The state is set before the panels open or close. Its name is also the key under which the
    /// hint is stored below, so renaming a member of PictureStateType would make its hint count as
    /// unread.
    /// </summary>
    private void _ChangeState(PictureStateType state)
    {
        _pictureStateType = state;
        switch (state)
        {
            case PictureStateType.Normal:
                pictureUI_Normal.Open();
                pictureUI_Filter.Close();
                pictureUI_Save.Close();
                break;
            // The save panel is not closed here; the button that leads to this state sits in the
            // normal panel, which opens only with the save panel closed.
            case PictureStateType.filter:
                pictureUI_Filter.Open();
                pictureUI_Normal.Close();
                break;
            case PictureStateType.Save:
                pictureUI_Save.Open();
                pictureUI_Normal.Close();
                pictureUI_Filter.Close();
                break;
            case PictureStateType.Close:
                pictureUI_Filter.Close();
                pictureUI_Save.Close();
                pictureUI_Normal.Close();
                Close();
                break;
        }

        // Its hint has been read.
        Host.Current.Stores.Plain.Set(state.ToString(), 1);
    }

    private void _HideOthers()
    {
        var screens = UIManager.Instance;
        // Coming from the result screen, the menu and the detail screen are left as they are; only
        // the top bar goes.
        if (_picturePathInType != PicturePathInType.CommonResult)
        {
            screens.HideUI(E_UIType.TargetViewDetailUI, false);
            screens.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.AllHide, false);
            screens.menuUI?.OnClickCloseMainMenu(false);
        }

        screens.HideTopUI();
    }

    /// <summary>A portrait frames itself, and the place behind it gets soft.</summary>
    private void _LookWho()
    {
        // A camera on its way back no longer counts, so the lift ends when the return starts, not
        // when it is over.
        var isPortrait = _targetViewController is { IsTargetView: true, IsReturning: false, TargetType: TargetViewTargetType.Traveler };
        // Acting on each call would reopen an open filter panel over and over, and each reopening
        // hides the slider.
        if (_isPortrait != isPortrait)
        {
            _isPortrait = isPortrait;
            UIManager.Instance.PortraitLift = isPortrait ? PortraitLift : 0;
            pictureUI_Filter.ChangeSubject(isPortrait);
        }
    }
}
