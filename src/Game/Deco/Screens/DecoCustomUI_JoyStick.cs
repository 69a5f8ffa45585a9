/// <summary>Takes hold of pieces in the world. Only where one is under the pointer; everywhere else the world gets its touches.</summary>
public class DecoCustomUI_JoyStick : TouchArea, IPointerDown, IPointerClick, IBeginDrag, IDrag, IEndDrag
{
    private const float RayLength = 200;

    // Units beside a piece that still take it: nobody aims between the petals of a flower.
    private const float Near = 16;

    // The same for the one in the hand, whose ring is a handle, too. On a slow computer the pointer has moved on before its press is seen.
    private const float NearHand = 56;
    private static readonly Vector2[] _around = [default, new(0, Near), new(0, -Near), new(Near, 0), new(-Near, 0)];
    private static readonly int Pieces = Layers.Mask("DecoObject", "DecoObject Floor", "SelectDeco");

    internal Action<SceneObject>? onTap, onBeginDrag;

    /// <summary>How far the pointer has moved, in pixels.</summary>
    internal Action<Vector2>? onUpdatePosition;

    internal Action? onEndDrag;

    private readonly List<RayHit> _hits = [];
    private SceneObject? _touched;

    public bool IsDrag { get; private set; }

    public override bool CatchesPointer
    {
        get => base.CatchesPointer && (IsDrag || Grip(Host.Current.Pointer.Position) is not null);
        set => base.CatchesPointer = value;
    }

    public void OnPointerDown(PointerData data) => _touched = Grip(data.Position);

    public void OnPointerClick(PointerData data)
    {
        if (_touched is not null && _touched == Find(data.Position))
        {
            onTap?.Invoke(_touched);
        }
    }

    public void OnBeginDrag(PointerData data)
    {
        if (_touched is null)
        {
            return;
        }

        IsDrag = true;
        onBeginDrag?.Invoke(_touched);
        CameraManager.Instance.targetViewController.isPauseTargetCameara = true;
        // The way before it counted as a drag: the piece does not lag behind by it.
        onUpdatePosition?.Invoke(data.Position - data.Moved - data.PressedAt);
    }

    public void OnDrag(PointerData data)
    {
        if (IsDrag)
        {
            onUpdatePosition?.Invoke(data.Moved);
        }
    }

    public void OnEndDrag(PointerData data)
    {
        if (IsDrag)
        {
            IsDrag = false;
            onEndDrag?.Invoke();
            CameraManager.Instance.targetViewController.isPauseTargetCameara = false;
        }
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        OnEndDrag(default);
    }

    /// <summary>What lies under the pointer is what the player holds already.</summary>
    internal bool IsOverHand =>
        DecoObjectController.Instance?.SelectDecoElement is { } held && Grip(Host.Current.Pointer.Position)?.GetAbove<DecoObject>()?.DecoObjectElement == held;

    /// <summary>What a drag from there would take along.</summary>
    private SceneObject? Grip(Vector2 at)
    {
        if (Find(at) is { } piece)
        {
            return piece;
        }

        return Camera.Main is { } camera && DecoObjectController.Instance?.SelectDecoElement?.Object?.Object is { } held && camera.WorldToScreen(held.Position) is var place
            && Vector2.Distance(at, new Vector2(place.X, place.Y)) < NearHand ? held : null;
    }

    /// <summary>What the player holds comes before whatever stands in front of it.</summary>
    private SceneObject? Find(Vector2 at)
    {
        if (Camera.Main is not { } camera)
        {
            return null;
        }

        var held = DecoObjectController.Instance?.SelectDecoElement?.Object;
        foreach (var aside in _around)
        {
            Rays.All(camera.ScreenToRay(at + aside), _hits, RayLength, Pieces);
            if (_hits.Count > 0)
            {
                var own = held is null ? -1 : _hits.FindIndex(hit => hit.Object.GetAbove<DecoObject>() == held);
                return _hits[Math.Max(0, own)].Object;
            }
        }

        return null;
    }
}
