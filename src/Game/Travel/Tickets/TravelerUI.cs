using UI;

/// <summary>
/// The window of tickets: one for everybody who could come. A torn ticket closes the window, and only then the guest sets out.
/// </summary>
public class TravelerUI : UIBase
{
    internal TravelerUI_TicketListView _ticketList = null!;
    internal Group _canvasGroup = null!;
    internal DynamicBackButtonPanel backButtonPanel = null!;

    private Action? _inviteFriendCall;

    /// <summary>A ticket tears. Its guest sets out once the window has closed.</summary>
    public bool IsInviting => _inviteFriendCall is not null;

    private static UIManager Screens => UIManager.Instance;

    public override void Init()
    {
        _ticketList.Init();
        backButtonPanel.Init(Close);
    }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        _canvasGroup.CatchesPointer = true;
        _inviteFriendCall = null;
        backButtonPanel.DoShowBackButton();
        TopBar?.ShowTravelerCountInfo();
        MessageSender.Instance.MusicButtonUpdate(false);
        if (!Tutor.IsFirstChapterOn)
        {
            Screens.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.AllHide, false);
        }

        base.OnOpenStart(data);
    }

    public override void Show()
    {
        base.Show();
        // A popup that closed above it brings it back, too: a ticket that tears goes on tearing.
        if (!IsInviting)
        {
            _ticketList.SetData();
        }
    }

    /// <summary>The player leaves without inviting anybody.</summary>
    public override void Close()
    {
        base.Close();
        if (!Tutor.IsFirstChapterOn && CameraManager.Instance.targetViewController is { IsTargetView: false } or { IsReturning: true })
        {
            // The pages of the main menu may still be open below.
            if (Screens.menuUI is { IsMainMenuOpen: false })
            {
                Screens.ShowHome();
            }
        }
    }

    /// <summary>A ticket that tears cannot be put back.</summary>
    public override bool BackKey() => !IsInviting && base.BackKey();

    public override void OnCloseStart(bool bForceHide)
    {
        // Before it closes: below a notice that takes no time, and the guest is there at once.
        if (IsInviting)
        {
            Screens.HideTopUI();
            if (Screens.menuUI is { IsMainMenuOpen: true } menu)
            {
                // The tickets may lie over its pages, but the arrival must be seen.
                menu.OnClickCloseMainMenu(false);
            }

            Screens.Close(E_UIType.TargetViewDetailUI, false, true);
            Screens.Close(E_UIType.TravelerDetailUI, false, true);
        }

        base.OnCloseStart(bForceHide);
        _canvasGroup.CatchesPointer = false;
        backButtonPanel.DoHideBackButton();
        TopBar?.HideTravelerCountInfo();
    }

    public override void OnCloseEnd()
    {
        _ticketList.Reset();
        var invite = _inviteFriendCall;
        _inviteFriendCall = null;
        invite?.Invoke();
        base.OnCloseEnd();
    }

    /// <summary>A ticket is being torn: nothing else can be pressed any more.</summary>
    /// <param name="endCall">The invitation, for when the window has closed.</param>
    public void DoTearTicketAni(Action endCall)
    {
        _canvasGroup.CatchesPointer = false;
        _inviteFriendCall = endCall;
    }

    public void ResetTicketListContentPositon() => _ticketList.ResetContentTrPosition();

    private static TopUI? TopBar => Screens.GetUI<TopUI>(E_UIType.TopUI);
}
