/// <summary>Plays clips: "Show", then "Idle" if there is one. The exit runs backwards at double speed and switches the object off.</summary>
public class UIShowAnimation : UIMotion, IGameRoutineUpdate
{
    private const string ShowClip = "Show";
    private const string IdleClip = "Idle";
    private const string HideClip = "Hide";
    /// <summary>
    /// Negative runs a clip backwards, and the size is the factor by which it is faster. Hide
    /// divides by its opposite, so a clip of 1 second takes 1 / 2 = 0.5 seconds.
    /// </summary>
    private const double ExitSpeed = -2;

    internal ClipPlayer _animation = null!;
    internal UIAnimationCoord[] _animCoords = [];

    /// <summary>The exit is the entrance backwards; otherwise it is the clip "Hide" backwards.</summary>
    internal bool _reversTween = true;

    private E_UIMotionType _uiMotionType;
    private Sequence? _seq;
    private bool _lock;
    private bool _isInit;
    /// <summary>
    /// Whether the clip's object was on when last looked at. Execute compares it with the present
    /// to notice a change.
    /// </summary>
    private bool _animActive;
    /// <summary>
    /// Set by OnEnabled and cleared by OnDisabled. Show and Hide play nothing to be waited for
    /// while it is false.
    /// </summary>
    private bool _bObjectEnable;

    /// <summary>
    /// Looks among the authored clips, not in the player, and gives 0 for a name that is missing,
    /// so nobody waits for it.
    /// </summary>
    public float GetLength(string animName) => (float)(GetAnimClip(animName)?.Length ?? 0);

    public Clip? GetAnimClip(string animName) => Array.Find(_animCoords, coord => coord.animName == animName)?.animClip;

    public override float Show(Action? onReturnComplete)
    {
        if (_lock)
        {
            return 0;
        }

        // An exit that still runs would switch the object off again.
        _seq?.Kill();
        // Has to come before the check of _bObjectEnable below, because OnEnabled is what sets
        // that flag.
        Object.Active = true;
        // OnStarted may not have run yet when a screen shows this part, so the clips are added
        // here if they are still missing.
        InitClips();
        if (!_bObjectEnable)
        {
            // The object is on, but OnEnabled has not come. The entrance is skipped, only its last
            // pose is set, and 0 keeps the screen from waiting.
            _uiMotionType = E_UIMotionType.None;
            StandWhole();
            return 0;
        }

        if (_uiMotionType == E_UIMotionType.Show)
        {
            _animation.Stop();
        }

        _uiMotionType = E_UIMotionType.Show;
        // Taken right before playing, so that Execute reacts only to a later change of the clip's
        // object.
        _animActive = _animation.Object.Active;
        PlayShow(rewind: true);
        return GetLength(ShowClip);
    }

    public override float Hide(Action? onReturnComplete)
    {
        if (_lock)
        {
            return 0;
        }

        InitClips();
        // Ends the waiting step of an entrance, which would start "Idle" in the middle of the
        // exit, and that of an earlier exit.
        _seq?.Kill();
        if (!_bObjectEnable)
        {
            return 0;
        }

        if (_uiMotionType == E_UIMotionType.Hide)
        {
            _animation.Stop();
        }

        var name = _reversTween ? ShowClip : HideClip;
        if (_animation[name] is not { } exit)
        {
            return 0;
        }

        _uiMotionType = E_UIMotionType.Hide;
        exit.Speed = ExitSpeed;
        // 1 is the end of the clip, the place from which a negative speed has something to play.
        exit.NormalizedTime = 1;
        _animation.Rewind();
        _animation.Play(name);
        // The real duration at the exit's speed: a clip of 0.6 seconds gives 0.6 / 2 = 0.3. The
        // step that switches the object off waits just as long as the caller is told.
        var length = exit.Length / -ExitSpeed;
        _seq = this.Sequence().Interval(length).Call(() =>
        {
            _uiMotionType = E_UIMotionType.None;
            Object.Active = false;
        });
        return (float)length;
    }

    public override void Idle()
    {
        _animation.Play(IdleClip);
        _uiMotionType = E_UIMotionType.Idle;
    }

    public override bool IsShowPlaying() => false;

    public override bool IsHidePlaying() => false;

    public override void Lock(bool bLock) => _lock = bLock;

    public override void SetNoneState() => _uiMotionType = E_UIMotionType.None;

    /// <summary>The clip's object may have been off when the entrance began: then it starts once it is seen.</summary>
    public void Execute(float fElapsed)
    {
        // Acts only during an entrance, and only in the frame in which the clip's object has gone
        // on or off. Once Idle has set its state, a change no longer starts the entrance again.
        if (_uiMotionType != E_UIMotionType.Show || _animation.Object.Active == _animActive)
        {
            return;
        }

        _animActive = _animation.Object.Active;
        if (_animActive)
        {
            PlayShow(rewind: false);
        }
    }

    protected override void OnStarted() => InitClips();

    protected override void OnEnabled()
    {
        _bObjectEnable = true;
        // Execute is called through this registration, so it must be taken back in OnDisabled.
        GamePlayManager.Instance?.AddRegistRoutine(this);
    }

    protected override void OnDisabled()
    {
        _bObjectEnable = false;
        GamePlayManager.Instance?.RemoveRegistRoutine(this);
    }

    protected override void OnDestroyed() => _seq?.Kill();

    private void InitClips()
    {
        // OnStarted, Show and Hide all come through here. Whichever is first adds the clips, the
        // others find them there.
        if (_isInit)
        {
            return;
        }

        _isInit = true;
        foreach (var coord in _animCoords)
        {
            _animation.AddClip(coord.animName, coord.animClip);
        }
    }

    /// <summary>Nobody sees the entrance, but the last exit may have left the object small or faded.</summary>
    private void StandWhole()
    {
        // Normalized time 1 is the last moment of the entrance, so playing from there gives the
        // finished pose without any visible movement.
        if (_animation[ShowClip] is { } entrance)
        {
            (entrance.Speed, entrance.NormalizedTime) = (1, 1);
            _animation.Play(ShowClip);
        }
    }

    private void PlayShow(bool rewind)
    {
        // Only one waiting step may exist. Execute can start the entrance a second time, and the
        // "Idle" of the first would then come too early.
        _seq?.Kill();
        // Speed and time are set anew below because the exit may have used this same clip and left
        // it at speed -2.
        if (_animation[ShowClip] is not { } entrance)
        {
            return;
        }

        (entrance.Speed, entrance.Time) = (1, 0);
        if (rewind)
        {
            _animation.Rewind();
        }

        _animation.Play(ShowClip);
        if (_animation.Has(IdleClip))
        {
            // "Idle" follows when the entrance has run its full length. Without such a clip the
            // state stays Show.
            _seq = this.Sequence().Interval(entrance.Length).Call(Idle);
        }
    }
}
