/// <summary>Shows while somebody can be invited.</summary>
public class QuickMenu_InviteTraveler : UIShowTween
{
    /// <summary>Without one it is only a sign.</summary>
    internal Button? _btn;

    // The main screen learns of the motion when it is first seen.
    private bool _checkTweenUpdate;

    protected virtual bool CanInvite => TravelerController.Instance.CanInviteAllNormalTraveler;

    public virtual void UpdateMenu()
    {
        var shown = QuickMenuUI.AreGuestsOpen && CanInvite;
        _btn?.Interactable = shown;
        if (!shown)
        {
            Object.Active = false;
            return;
        }

        if (!Object.Active)
        {
            Object.Active = true;
            Enter();
        }

        if (!_checkTweenUpdate)
        {
            _checkTweenUpdate = true;
            MessageSender.Instance.MenuTweenUpdate();
        }
    }

    private void Enter()
    {
        if (!IsHidePlaying())
        {
            SetNoneState();
            Show(null);
        }
    }
}

/// <summary>The same for travelers of distinction.</summary>
public class QuickMenu_InviteVipTraveler : QuickMenu_InviteTraveler
{
    protected override bool CanInvite => TravelerController.Instance.CanInviteVipTraveler;
}
