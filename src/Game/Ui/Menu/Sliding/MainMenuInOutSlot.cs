/// <summary>A part of a page that moves sideways with a swipe, a little later than the parts before it.</summary>
public class MainMenuInOutSlot : Component
{
    private const float Near = 0.001f;

    // How far a part that a tab sends off has been dragged already, as it were.
    private const float Nudge = 0.01f;

    /// <summary>Waits for so much of a swipe, in parts of the screen's width; without a finger, for so many seconds.</summary>
    internal float _offset;

    private float _fWidth = ConstantValue.DEFAULT_WIDTH;

    /// <summary>Where it rests. Rows and columns place it, so it is asked when a swipe begins.</summary>
    private float _fStartPosition;
    private Group? _canvasGroup;

    /// <summary>0 at rest, -1 left of the screen, 1 right of it.</summary>
    private float _fCurrentValue;
    private float _fDelayTime;
    private BaseMenu.E_InOutState _eState;
    private float _fPlayEndValue;
    private float _fPlayTime;
    private bool _isAway;

    /// <summary>On its way without a finger.</summary>
    public bool IsMoving { get; private set; }

    public float GetOffset() => _offset;

    public void SetOffset(float offset) => _offset = offset;

    /// <summary>Leaves with its page.</summary>
    /// <inheritdoc cref="UpdateSlot"/>
    public void In(float change) => UpdateSlot(change, BaseMenu.E_InOutState.In);

    /// <summary>Comes with its page.</summary>
    /// <inheritdoc cref="UpdateSlot"/>
    public void Out(float change) => UpdateSlot(change, BaseMenu.E_InOutState.Out);

    /// <param name="change">Since the last call, in parts of the screen's width.</param>
    /// <param name="state">Whether it goes or comes.</param>
    public void UpdateSlot(float change, BaseMenu.E_InOutState state)
    {
        IsMoving = false;
        _eState = state;
        _fDelayTime += change;
        var way = _fDelayTime;
        if (MathF.Abs(way) < _offset)
        {
            return;
        }

        // What goes starts late, what comes arrives late.
        var lag = state == BaseMenu.E_InOutState.In ? -_offset : _offset;
        _fCurrentValue = way < 0 ? Math.Clamp(way - lag, -1, 0) : Math.Clamp(way + lag, 0, 1);
        Draw();
    }

    public void SetAutoMove(float endValue, bool bMenuTab)
    {
        (_fPlayTime, _fPlayEndValue, IsMoving) = (0, endValue, true);
        if (bMenuTab)
        {
            _fDelayTime = _fDelayTime < 0 ? -Nudge : Nudge;
        }
    }

    public void Execute(float fElapsed)
    {
        if (!IsMoving)
        {
            return;
        }

        if (MathF.Abs(_fDelayTime) < _offset)
        {
            _fDelayTime += _fDelayTime < 0 ? -fElapsed : fElapsed;
            return;
        }

        _fPlayTime += fElapsed;
        _fCurrentValue += (_fPlayEndValue - _fCurrentValue) * Math.Min(_fPlayTime, 1);
        if (MathF.Abs(_fPlayEndValue - _fCurrentValue) < Near)
        {
            IsMoving = false;
        }
        else
        {
            Draw();
        }
    }

    public void ResetPosition()
    {
        if (_isAway)
        {
            _isAway = false;
            Place(0);
            _canvasGroup!.Alpha = 1;
        }

        (_fCurrentValue, _fDelayTime, _fPlayTime, IsMoving) = (0, 0, 0, false);
    }

    private void Draw()
    {
        if (!_isAway)
        {
            _isAway = true;
            _canvasGroup ??= Get<Group>() ?? Object.Attach(new Group());
            _fWidth = UIManager.Instance.CanvasSize.X;
            _fStartPosition = Object.Rect!.AnchoredPosition.X;
        }

        var seen = 1 - MathF.Abs(_fCurrentValue);
        _canvasGroup!.Alpha = Math.Min(1, _eState == BaseMenu.E_InOutState.In ? seen : 2 * seen);
        Place(_fCurrentValue);
    }

    private void Place(float value)
    {
        var rect = Object.Rect!;
        rect.AnchoredPosition = rect.AnchoredPosition with { X = _fStartPosition + _fWidth * value };
    }
}
