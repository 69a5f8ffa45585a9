/// <summary>
/// A price button that goes on while it is held, faster and faster. Each use is seen as a press of its own: down for one phase, up for the next.
/// </summary>
public partial class UpgradeButton_Press : BaseUpgradeButton, IPointerDown, IPointerUp, IPointerExit, IGameRoutineUpdate
{
    private enum E_PressState
    {
        /// <summary>Up; the next use follows.</summary>
        Press = 0,

        /// <summary>Down after a use.</summary>
        Update = 1,
    }

    // Seconds that a phase gets shorter with each use.
    private const float Faster = 0.01f;

    // Seconds that the sum of some frames may be short of a phase.
    private const float Short = 1e-4f;

    /// <summary>Seconds of the first phases.</summary>
    internal float _fMaxSpeed = 0.1f;

    /// <summary>Seconds of the shortest ones.</summary>
    internal float _fMinSpeed = 0.04f;

    private bool _bPointerDown;
    private E_PressState _pressState;
    private float _fTime;
    private float _fSpeed = 0.1f;

    public override bool Interactive
    {
        get => base.Interactive;
        set
        {
            if (!value && _bPointerDown)
            {
                OnPointRelease();
                _buttonScale?.StartScale();
            }

            base.Interactive = value;
        }
    }

    private bool CanGoOn => Interactive && IsUpgradeAble();

    public void OnPointerDown(PointerData data)
    {
        if (data.Button == PointerButton.Primary)
        {
            OnPointPress();
        }
    }

    public void OnPointerUp(PointerData data)
    {
        if (data.Button == PointerButton.Primary)
        {
            OnPointRelease();
        }
    }

    public void OnPointerExit(PointerData data) => OnPointRelease();

    public void Execute(float fElapsed)
    {
        if (!_bPointerDown)
        {
            return;
        }

        if (!CanGoOn)
        {
            _bPointerDown = false;
            return;
        }

        _fTime += fElapsed;
        if (_fTime < _fSpeed - Short)
        {
            return;
        }

        _fTime = 0;
        if (_pressState == E_PressState.Press)
        {
            _OnUpgrade();
            _fSpeed = Math.Max(_fMinSpeed, _fSpeed - Faster);
        }
        else
        {
            _pressState = E_PressState.Press;
            ShowUp();
        }
    }

    protected override void _OnUpgrade()
    {
        base._OnUpgrade();
        if (CanGoOn)
        {
            _buttonScale?.PlayEndTween();
            _buttonColor?.DoStateTransition(PressState.Pressed, false);
            _buttonSound?.PlaySound();
            _pressState = E_PressState.Update;
        }
        else
        {
            _bPointerDown = false;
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
        OnPointRelease();
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }
    }

    protected override void OnPaused(bool paused)
    {
        if (paused && _bPointerDown)
        {
            OnPointRelease();
        }
    }

    private void OnPointPress()
    {
        if (!Interactive)
        {
            return;
        }

        if (!IsUpgradeAble())
        {
            _buttonScale?.PlayEndTween();
            return;
        }

        if (!_bPointerDown)
        {
            ShowUp();
            (_fTime, _fSpeed) = (0, _fMaxSpeed);
            _bPointerDown = true;
            _OnUpgrade();
        }
    }

    private void OnPointRelease()
    {
        _buttonScale?.PlayStartTween();
        if (_bPointerDown)
        {
            _bPointerDown = false;
            _buttonColor?.DoStateTransition(PressState.Normal, false);
        }
    }

    private void ShowUp()
    {
        _buttonScale?.PlayStartTween();
        _buttonColor?.DoStateTransition(PressState.Normal, false);
    }
}
