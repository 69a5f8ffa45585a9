/// <summary>A price button that goes on while it is held.</summary>
public partial class UpgradeButton_Press : BaseUpgradeButton, IHeldButton, IGameRoutineUpdate
{
    private readonly HeldPress _held = new();

    public override bool Interactive
    {
        get => base.Interactive;
        set
        {
            // A running hold ends before the flag drops, so Execute has nothing left to repeat.
            if (!value && _held.IsOn)
            {
                OnPointRelease();
                _buttonScale?.StartScale();
            }

            base.Interactive = value;
        }
    }

    public int UsesInARow => _held.Uses;

    private bool CanGoOn => Interactive && IsUpgradeAble();

    public void OnPointPress()
    {
        if (!Interactive)
        {
            return;
        }

        if (!IsUpgradeAble())
        {
            // An unpayable price still gets the pressed scale, but no hold begins.
            _buttonScale?.PlayEndTween();
            return;
        }

        if (!_held.IsOn)
        {
            ShowUp();
            // Begin sets Uses to 0, so it has to come before _OnUpgrade, whose Use makes it 1. The
            // other way round, a hold that _OnUpgrade has just ended would be switched on again.
            _held.Begin();
            _OnUpgrade();
        }
    }

    public void OnPointRelease()
    {
        // The scale goes back even without a hold, because pressing an unpayable price scales the
        // button too.
        _buttonScale?.PlayStartTween();
        if (_held.IsOn)
        {
            _held.End();
            _buttonColor?.DoStateTransition(PressState.Normal, false);
        }
    }

    public void Execute(float fElapsed)
    {
        if (!_held.IsOn)
        {
            return;
        }

        if (!CanGoOn)
        {
            _held.End();
            return;
        }

        // A repeat takes two phases, down and then up: the second use comes about 0.2 s after the
        // first, the third 0.18 s later, and so on down to 0.08 s.
        switch (_held.Pass(fElapsed))
        {
            case HeldPress.E_PressState.Press:
                _OnUpgrade();
                break;
            case HeldPress.E_PressState.Update:
                ShowUp();
                break;
        }
    }

    protected override void _OnUpgrade()
    {
        base._OnUpgrade();
        // Asked after the use, since paying may leave too little for another one. The hold then
        // ends with the button already up, because ShowUp ran before this use.
        if (CanGoOn)
        {
            _buttonScale?.PlayEndTween();
            _buttonColor?.DoStateTransition(PressState.Pressed, false);
            _buttonSound?.PlaySound();
            _held.Use();
        }
        else
        {
            _held.End();
        }
    }

    protected override void OnEnabled()
    {
        OnPointRelease();
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.AddRegistRoutine(this);
        }
    }

    protected override void OnDisabled()
    {
        // Once unregistered, Execute no longer runs to end a hold.
        OnPointRelease();
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }
    }

    protected override void OnPaused(bool paused)
    {
        if (paused && _held.IsOn)
        {
            OnPointRelease();
        }
    }

    private void ShowUp()
    {
        _buttonScale?.PlayStartTween();
        _buttonColor?.DoStateTransition(PressState.Normal, false);
    }
}
