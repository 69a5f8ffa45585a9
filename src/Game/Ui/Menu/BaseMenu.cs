/// <summary>A page of the sliding main menu. Swiped sideways, its parts leave or come in one after another.</summary>
public abstract partial class BaseMenu : Component
{
    protected E_InOutState _eState;

    private E_InOutPlayType _ePlayType;

    /// <summary>0 in the middle, -1 left of the screen, 1 right of it.</summary>
    private float _fCurrentValue;
    private float _fPlayEndValue;
    private float _fPlayTime;
    private TweenPart[] _openTween = [];
    private TweenPart[] _closeTween = [];
    private List<MainMenuInOutSlot> _InOutSlot = [];

    /// <summary>What a swipe does to a page.</summary>
    public enum E_InOutState
    {
        None = 0,

        /// <summary>It was in view when the swipe began.</summary>
        In = 1,

        /// <summary>It comes into view.</summary>
        Out = 2,
    }

    private enum E_InOutPlayType
    {
        None = 0,

        /// <summary>Goes on by itself.</summary>
        Forward = 1,

        /// <summary>Springs back.</summary>
        Reverse = 2,
    }

    public abstract E_MainMenuType MenuType { get; }

    /// <summary>Once, while the page still has everything active that moves with it.</summary>
    public virtual void Init()
    {
        var motions = Object.AllBelow<TweenPart>(withInactive: false);
        (_openTween, _closeTween) = ([.. motions.Where(static motion => motion.Id == "Open")], [.. motions.Where(static motion => motion.Id == "Close")]);
        _InOutSlot = Object.AllBelow<MainMenuInOutSlot>();
    }

    public virtual void Release() => _openTween = _closeTween = [];

    public virtual void Open(bool bOpenAnim)
    {
        Object.Active = true;
        if (bOpenAnim)
        {
            _openTween.Restart();
            return;
        }

        foreach (var motion in _openTween)
        {
            motion.ToEnd();
        }
    }

    public virtual void Close() => _closeTween.Restart();

    public virtual void Execute(float fElapsed)
    {
        if (Object.Active)
        {
            UpdateInOutMotion(fElapsed);
        }
    }

    /// <summary>The finger has moved and this page goes.</summary>
    /// <param name="fValue">Part of the screen's width, from the beginning of the swipe.</param>
    public virtual void In(float fValue) => Swipe(fValue, E_InOutState.In);

    /// <summary>The finger has moved and this page comes.</summary>
    /// <param name="fValue">Part of the screen's width, from the beginning of the swipe.</param>
    public virtual void Out(float fValue) => Swipe(fValue, E_InOutState.Out);

    /// <summary>The finger is gone and the page changes: this one goes on to where it was moving.</summary>
    /// <param name="bMenuTab">A tab was pressed, there was no finger.</param>
    public virtual void Forward(bool bMenuTab)
    {
        _fPlayEndValue = _eState == E_InOutState.Out ? 0 : _fCurrentValue < 0 ? -1 : 1;
        Play(E_InOutPlayType.Forward, bMenuTab);
    }

    /// <summary>The finger is gone and nothing changes: back to where it came from.</summary>
    public virtual void Reverse()
    {
        _fPlayEndValue = _eState switch
        {
            E_InOutState.In => 0,
            E_InOutState.Out => _fCurrentValue < 0 ? 1 : -1,
            _ => _fPlayEndValue,
        };
        Play(E_InOutPlayType.Reverse, false);
    }

    public void ResetPosition()
    {
        (_fCurrentValue, _eState, _ePlayType) = (0, E_InOutState.None, E_InOutPlayType.None);
        foreach (var slot in _InOutSlot)
        {
            slot.ResetPosition();
        }
    }

    /// <param name="value">Where it stands now: 0 in the middle, -1 left of the screen, 1 right of it.</param>
    public void SetCurrentValue(float value) => _fCurrentValue = value;

    /// <summary>Shown and waiting beside the screen: -1 enters when the finger moves left, 1 when it moves right.</summary>
    internal void WaitAside(float side)
    {
        Object.Active = true;
        SetCurrentValue(side);
    }

    protected virtual void UpdateInOutMotion(float fElapsed)
    {
        if (_ePlayType == E_InOutPlayType.None)
        {
            return;
        }

        _fPlayTime += fElapsed;
        _fCurrentValue += (_fPlayEndValue - _fCurrentValue) * Math.Min(_fPlayTime, 1);
        var moves = false;
        foreach (var slot in _InOutSlot)
        {
            slot.Execute(fElapsed);
            moves |= slot.IsMoving;
        }

        if (moves)
        {
            return;
        }

        if (_ePlayType == E_InOutPlayType.Forward ? _eState == E_InOutState.In : _eState == E_InOutState.Out)
        {
            Object.Active = false;
        }

        ResetPosition();
    }

    /// <summary>Parts are told the change, as each of them begins at its own time.</summary>
    protected virtual void _UpdateInOutSlot(float value)
    {
        var change = value - _fCurrentValue;
        foreach (var slot in _InOutSlot)
        {
            if (_eState == E_InOutState.In)
            {
                slot.In(change);
            }
            else
            {
                slot.Out(change);
            }
        }
    }

    /// <summary>Before the parts begin to move: pages with many rows give each its own delay.</summary>
    protected virtual void Stagger() { }

    /// <summary>Rows that are seen follow each other; those above the window start at once.</summary>
    /// <param name="row">From 0 on.</param>
    /// <param name="list">Holds the rows.</param>
    /// <param name="height">Of one row with its gap.</param>
    protected static float RowDelay(int row, LayoutGroup list, float height)
    {
        const float delay = 0.05f, longest = 0.3f;
        return Math.Clamp((row - (int)(list.Object.Rect!.AnchoredPosition.Y / height)) * delay, 0, longest);
    }

    private void Swipe(float value, E_InOutState state)
    {
        if (_eState != state)
        {
            Stagger();
        }

        (_eState, _ePlayType) = (state, E_InOutPlayType.None);
        _UpdateInOutSlot(value);
        _fCurrentValue = value;
    }

    private void Play(E_InOutPlayType type, bool tab)
    {
        foreach (var slot in _InOutSlot)
        {
            slot.SetAutoMove(_fPlayEndValue, tab);
        }

        (_fPlayTime, _ePlayType) = (0, type);
    }
}
