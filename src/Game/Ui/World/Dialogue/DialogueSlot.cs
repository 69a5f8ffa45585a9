/*
 * Runs the life of one speech bubble as a small state machine. Init takes the dialogue, collects
 * the animation parts and puts the bubble over its target; _Open then starts the opening, so Init
 * has to come first. From there Execute leads from Open to Wait, to Close and to None, and moves
 * the bubble in each frame through the base class. IsNone tells the owner that the bubble is done.
 */
using Brambleworks.Actor;

/// <summary>A speech bubble over a traveler: it opens, stays for a while and closes.</summary>
public class DialogueSlot : WorldPositionFollow
{
    // World units above the feet.
    private const float Height = 3;

    protected BaseActor? _target;
    protected Action? _endAction;
    protected DialogueInfo? _info;

    private TweenPart[]? _openAnims;
    private TweenPart[]? _closeAnims;
    private E_State _state;
    /// <summary>
    /// Runs down only in Wait, so the opening animation does not use up the time to read.
    /// </summary>
    private float _waitTimer;

    private enum E_State
    {
        None = 0,
        Open = 1,
        Close = 2,
        Wait = 3,
    }

    /// <summary>It has closed, or was never open.</summary>
    public bool IsNone() => _state == E_State.None;

    public virtual void Init(DialogueInfo info)
    {
        (_target, _endAction, _info, _waitTimer) = (info.target, info.endAction, info, info.waitTime);
        // Searched for once and kept for later calls of Init, until Remove drops them.
        _openAnims ??= [.. Object.AllBelow<TweenPart>()];
        _closeAnims ??= _openAnims;
        _InitSlot();
        _UpdatePosition();
    }

    /// <summary>
    /// Without animation parts there is nothing to wait for, and the bubble goes straight to Wait;
    /// _Close likewise goes straight to None.
    /// </summary>
    public virtual void _Open() => _state = Play(_openAnims) ? E_State.Open : E_State.Wait;

    public virtual void _Close() => _state = Play(_closeAnims) ? E_State.Close : E_State.None;

    public override void Execute(float fElapsed)
    {
        switch (_state)
        {
            case E_State.Open when !_openAnims!.IsPlaying():
                _state = E_State.Wait;
                break;
            case E_State.Wait:
                _waitTimer -= fElapsed;
                // With a waitTime of 2 and frames of 0.5 seconds, the fourth frame in Wait closes
                // it. Zero closes it in the first.
                if (_waitTimer <= 0)
                {
                    _Close();
                }

                break;
            case E_State.Close when !_closeAnims!.IsPlaying():
                _state = E_State.None;
                break;
        }

        base.Execute(fElapsed);
    }

    public override void Remove()
    {
        base.Remove();
        (_target, _endAction, _info, _openAnims, _closeAnims) = (null, null, null, null, null);
    }

    /// <summary>
    /// Runs when the fields are filled but before the bubble is placed.
    /// </summary>
    protected virtual void _InitSlot() { }

    protected override void _UpdatePosition()
    {
        // Once the target is gone the last place is kept, and the bubble finishes there.
        if (_target.Alive())
        {
            SetTargetPosition(_target.Object.Position + new Vector3(0, Height, 0));
        }

        base._UpdatePosition();
    }

    private static bool Play(TweenPart[]? motions)
    {
        motions?.Restart();
        return motions is { Length: > 0 };
    }
}

/// <summary>Says it with a picture.</summary>
public class DialogueSlot_Graphic : DialogueSlot;

/// <summary>Says it in words.</summary>
public class DialogueSlot_Text : DialogueSlot
{
    internal TextSizer? _sizer;
}
