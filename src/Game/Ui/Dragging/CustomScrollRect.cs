/// <summary>A scroll view that takes only drags along its own axis: the others belong to what lies around it.</summary>
public class CustomScrollRect : ScrollView
{
    private E_ScrollState _scrollState;
    private Vector2 _prePointerLocalCursor;

    private enum E_ScrollState
    {
        E_None = 0,

        /// <summary>A drag has begun; nobody knows yet whose it is.</summary>
        E_Drag = 1,
        E_Movable = 2,
        E_Immovable = 3,
    }

    /// <summary>A drag turned out to be for this view.</summary>
    public Action? _onBeginDrag { get; set; }

    public Action? _onEndDrag { get; set; }

    public void SetDragEventDelegate(Action? onBeginDrag, Action? onEndDrag) => (_onBeginDrag, _onEndDrag) = (onBeginDrag, onEndDrag);

    public override void OnBeginDrag(PointerData data)
    {
        _prePointerLocalCursor = Local(data);
        _scrollState = E_ScrollState.E_Drag;
        base.OnBeginDrag(data);
    }

    public override void OnDrag(PointerData data)
    {
        if (data.Button != PointerButton.Primary || !IsRunning || _scrollState == E_ScrollState.E_Immovable)
        {
            return;
        }

        var way = Local(data) - _prePointerLocalCursor;
        if (_scrollState == E_ScrollState.E_Drag && way != default && Vertical != Horizontal)
        {
            var (along, across) = Vertical ? (way.Y, way.X) : (way.X, way.Y);
            if (MathF.Abs(across) > MathF.Abs(along))
            {
                _scrollState = E_ScrollState.E_Immovable;
                return;
            }

            _scrollState = E_ScrollState.E_Movable;
            _onBeginDrag?.Invoke();
        }

        base.OnDrag(data);
    }

    public override void OnEndDrag(PointerData data)
    {
        base.OnEndDrag(data);
        _scrollState = E_ScrollState.E_None;
        _onEndDrag?.Invoke();
    }

    private Vector2 Local(PointerData data) => (Viewport ?? Object.Rect!).FromScreen(data.Position);
}
