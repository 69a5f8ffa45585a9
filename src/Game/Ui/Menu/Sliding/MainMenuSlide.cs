/// <summary>The main menu's panel: turns sideways drags into swipes. Drags that begin up or down belong to the lists on it.</summary>
public class MainMenuSlide : Component, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>The swipe so far, in parts of the screen's width; below 0 to the left.</summary>
    internal Action<float>? _onChangeValue;
    internal Action? _onEndDrag;

    /// <summary>A new drag has begun before the last one ended.</summary>
    internal Action? _onReverseMenuSlide;

    /// <summary>Of the screen, in pixels.</summary>
    internal float _fWidth = ConstantValue.DEFAULT_WIDTH;

    /// <summary>Takes drags.</summary>
    internal bool _bActive = true;

    private E_ScrollState _scrollState;
    private Vector2 _prePointerLocalCursor;

    private enum E_ScrollState
    {
        E_None = 0,

        /// <summary>Begun, in no direction yet.</summary>
        E_Drag = 1,
        E_Movable = 2,

        /// <summary>Up or down: nothing for this panel until the finger lifts.</summary>
        E_Immovable = 3,
    }

    public void Init(Action<float> onChangeValue, Action onEndDrag, Action onReverseMenuSlide)
    {
        (_onChangeValue, _onEndDrag, _onReverseMenuSlide) = (onChangeValue, onEndDrag, onReverseMenuSlide);
        _fWidth = App.Device.Screen.X;
    }

    public void SetActive(bool active) => _bActive = active;

    public void OnBeginDrag(PointerData data)
    {
        if (!_bActive)
        {
            return;
        }

        if (_scrollState != E_ScrollState.E_None)
        {
            _onReverseMenuSlide?.Invoke();
        }

        _prePointerLocalCursor = data.Position;
        _scrollState = E_ScrollState.E_Drag;
    }

    public void OnDrag(PointerData data)
    {
        if (!_bActive || data.Button != PointerButton.Primary || _scrollState is E_ScrollState.E_None or E_ScrollState.E_Immovable)
        {
            return;
        }

        var moved = data.Position - _prePointerLocalCursor;
        if (_scrollState == E_ScrollState.E_Drag)
        {
            if (moved == default)
            {
                return;
            }

            _scrollState = MathF.Abs(moved.Y) > MathF.Abs(moved.X) ? E_ScrollState.E_Immovable : E_ScrollState.E_Movable;
        }

        if (_scrollState == E_ScrollState.E_Movable)
        {
            _onChangeValue?.Invoke(moved.X / _fWidth);
        }
    }

    public void OnEndDrag(PointerData data)
    {
        if (!_bActive)
        {
            return;
        }

        var swiped = _scrollState == E_ScrollState.E_Movable;
        _scrollState = E_ScrollState.E_None;
        if (swiped)
        {
            _onEndDrag?.Invoke();
        }
    }

    // A menu that closes under the finger has seen the end of the drag.
    protected override void OnDisabled() => _scrollState = E_ScrollState.E_None;
}
