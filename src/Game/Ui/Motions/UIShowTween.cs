/// <summary>Plays the authored motions of its own object by their ids: "Show", "Hide", "Idle", and "Flip" with those below it.</summary>
public class UIShowTween : UIMotion
{
    /// <summary>
    /// The index is the number of the state: Flip is 4, so there are 4 + 1 = 5 places, and that of
    /// None stays unused. Null means not searched yet, an empty array means searched and nothing
    /// found.
    /// </summary>
    private readonly TweenPart[]?[] _animations = new TweenPart[]?[(int)E_UIMotionType.Flip + 1];
    private E_UIMotionType _uiMotionType;
    /// <summary>
    /// The state to which End returns after a flip.
    /// </summary>
    private E_UIMotionType _beforeFlip;
    private bool _lock;
    private Action? _onReturnComplete;
    private Sequence? _seq;

    /// <summary>
    /// Null, a group that was never searched, counts as not playing.
    /// </summary>
    public static bool IsPlaying(TweenPart[]? tweens) => tweens?.IsPlaying() == true;

    public static void StopTween(TweenPart[]? tweens)
    {
        foreach (var tween in tweens ?? [])
        {
            tween.Pause();
        }
    }

    /// <summary>The motions of a state, found once; none for no state.</summary>
    public TweenPart[] GetMotionTween(E_UIMotionType motionType) =>
        motionType == E_UIMotionType.None ? [] : _animations[(int)motionType] ??= motionType switch
        {
            E_UIMotionType.Show => InitShowAnimations(),
            E_UIMotionType.Hide => InitHideAnimations(),
            E_UIMotionType.Idle => InitIdleAnimations(),
            _ => InitFlipAnimations(),
        };

    public override float Show(Action? onReturnComplete) => Play(E_UIMotionType.Show, onReturnComplete);

    public override float Hide(Action? onReturnComplete) => Play(E_UIMotionType.Hide, onReturnComplete);

    /// <summary>Also while it is locked, but not while it hides. Flipped, it is as much shown as before.</summary>
    public override float Flip(Action? onReturnComplete)
    {
        // A flip would stop the exit. The state stays Hide after the exit has ended too, so a
        // hidden part does not flip until it is shown or its state is forgotten.
        if (_uiMotionType == E_UIMotionType.Hide)
        {
            return 0;
        }

        // A second flip during the first must not store Flip as the state to return to. Show,
        // Flip, Flip still leaves Show here.
        _beforeFlip = _uiMotionType == E_UIMotionType.Flip ? _beforeFlip : _uiMotionType;
        return Play(E_UIMotionType.Flip, onReturnComplete);
    }

    public override void Idle()
    {
        // Without idle motions the state stays what it was, so a shown part remains in Show.
        if (GetMotionTween(E_UIMotionType.Idle) is { Length: > 0 } idle)
        {
            _uiMotionType = E_UIMotionType.Idle;
            idle.Restart();
        }
    }

    /// <summary>
    /// Reads the stored group without searching for it: what has not been looked up cannot be
    /// playing.
    /// </summary>
    public override bool IsShowPlaying() => IsPlaying(_animations[(int)E_UIMotionType.Show]);

    public override bool IsHidePlaying() => IsPlaying(_animations[(int)E_UIMotionType.Hide]);

    public override void Lock(bool bLock) => _lock = bLock;

    public override void SetNoneState() => _uiMotionType = E_UIMotionType.None;

    protected virtual TweenPart[] InitShowAnimations() => Object.FindTweens("Show", withChildren: false);

    protected virtual TweenPart[] InitHideAnimations() => Object.FindTweens("Hide", withChildren: false);

    protected virtual TweenPart[] InitIdleAnimations() => Object.FindTweens("Idle", withChildren: false);

    protected virtual TweenPart[] InitFlipAnimations() => Object.FindTweens("Flip");

    protected override void OnDestroyed()
    {
        _seq?.Kill();
        Array.Clear(_animations);
    }

    private float Play(E_UIMotionType motionType, Action? onReturnComplete)
    {
        // The callback still comes, at once, so that a caller who waits for it can go on. Only a
        // flip passes the lock.
        if (_lock && motionType != E_UIMotionType.Flip)
        {
            onReturnComplete?.Invoke();
            return 0;
        }

        // A repeated call leaves the running motion and its waiting callback alone. SetNoneState
        // is the way to play the same state again.
        if (_uiMotionType == motionType)
        {
            return 0;
        }

        var group = GetMotionTween(motionType);
        _onReturnComplete = onReturnComplete;
        // The old sequence would otherwise end the new motion too early and use up its callback.
        _seq?.Kill();
        StopTween(GetMotionTween(_uiMotionType));
        // Cleared before Complete, whose callback may call Show or Hide again. With an empty group
        // it stays None, so the next call is not taken for a repetition.
        _uiMotionType = E_UIMotionType.None;
        if (group.Length == 0)
        {
            Complete();
            return 0;
        }

        _uiMotionType = motionType;
        group.Restart();
        var length = (float)group.Length();
        _seq = this.Sequence().Interval(length).Call(() => End(motionType));
        return length;
    }

    private void End(E_UIMotionType played)
    {
        // The callback runs first and may already start something else. If the end of Show leads
        // to Hide, the state is now Hide instead of Show, and the check below keeps "Idle" from
        // starting over the exit.
        Complete();
        if (_uiMotionType != played)
        {
            return;
        }

        // A flip hands back the earlier state: from Idle it returns to Idle, whose motions then
        // start again. After an exit the state stays Hide and nothing follows.
        _uiMotionType = played == E_UIMotionType.Flip ? _beforeFlip : played;
        if (_uiMotionType is E_UIMotionType.Show or E_UIMotionType.Idle)
        {
            Idle();
        }
    }

    private void Complete()
    {
        // Emptied before the call, so that a callback which starts another motion can store its
        // own without losing it here, and none is called twice.
        var complete = _onReturnComplete;
        _onReturnComplete = null;
        complete?.Invoke();
    }
}

/// <summary>Plays the authored motions of everything below it, hidden parts included.</summary>
public class UIShowTweenAll : UIShowTween
{
    /// <summary>
    /// The search reaches below the object here, unlike in the base. Flip needs no change, as the
    /// base already searches that way.
    /// </summary>
    protected override TweenPart[] InitShowAnimations() => Object.FindTweens("Show");

    protected override TweenPart[] InitHideAnimations() => Object.FindTweens("Hide");

    protected override TweenPart[] InitIdleAnimations() => Object.FindTweens("Idle");
}
