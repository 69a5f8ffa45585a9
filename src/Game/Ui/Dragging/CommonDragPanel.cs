/// <summary>Tells how far it is dragged, step by step.</summary>
public class CommonDragPanel : Component, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>
    /// The pointer's place at the last call, not where the drag began.
    /// </summary>
    private Vector2 _startPosition;

    public bool IsDrag { get; private set; }

    /// <summary>Pixels since the last call.</summary>
    public Action<Vector2>? onUpdatePosition { get; set; }

    public Action? onBeginDrag { get; set; }

    public Action? onEndDrag { get; set; }

    public void OnBeginDrag(PointerData data)
    {
        IsDrag = true;
        _startPosition = data.Position;
        onBeginDrag?.Invoke();
    }

    public void OnDrag(PointerData data)
    {
        // Without a begin there is no place to measure from, so such a drag is not reported.
        if (IsDrag)
        {
            onUpdatePosition?.Invoke(data.Position - _startPosition);
            // Moving the mark turns the way into steps: a pointer at x 100, 104 and 110 reports 4
            // and then 6, not 10.
            _startPosition = data.Position;
        }
    }

    public void OnEndDrag(PointerData data)
    {
        IsDrag = false;
        onEndDrag?.Invoke();
    }

    protected override void OnDestroyed() => (onUpdatePosition, onBeginDrag, onEndDrag) = (null, null, null);
}
