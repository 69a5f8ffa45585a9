using Brambleworks.Interaction;

/// <summary>What is seen of a piece. While it is in the hand it floats a little above its place; all that stands on it goes along.</summary>
public class DecoObject : Component
{
    // World units, and seconds.
    private const float Lift = 0.45f;
    private const double LiftTime = 0.12;

    /// <summary>The room that it takes.</summary>
    internal PieceShape shape = new(new Footprint(1, 1));

    /// <summary>Everything that floats when the piece is taken.</summary>
    internal SceneObject? body;

    /// <summary>Where guests do something with it.</summary>
    internal BaseSpot? _spotController;

    /// <summary>Follows the Carpenter's work.</summary>
    internal Animator? _animator;

    /// <summary>Nobody walks through it.</summary>
    internal WalkCut? _navCut;

    private Tween? _lifting;

    public DecoObjectElement? DecoObjectElement { get; private set; }

    /// <summary>It stands on others as well.</summary>
    public bool IsPutDownObject => shape.Layer == PieceLayer.Small;

    /// <summary>How large it is on the ground.</summary>
    public float ProjectSize => MathF.Max(shape.Base.Width, shape.Base.Depth);

    /// <summary>World units from the ground to its top.</summary>
    public float Height => body?.GetBelow<MeshModel>() is { } model ? model.Bounds.Max.Y - Object.Position.Y : 0;

    private bool IsWorkshop => DecoObjectElement?.TableData.func_type == DecoObjectFuncType.MakeAnvil;

    public void SetElement(DecoObjectElement decoObjectElement)
    {
        DecoObjectElement = decoObjectElement;
        if (IsWorkshop)
        {
            MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.UpdateDecoMakingState, _OnUpdateDecoMakingState);
            // Its animation wakes up first.
            GamePlayManager.Instance.CallAfterFrame(() => ShowWork(DecoMakingDataController.Instance.CurrentMakingHandler?.makingInfoItem.currentState ?? DecoMakingSlotState.Ready));
        }
    }

    /// <summary>Back into the bag.</summary>
    public void Remove()
    {
        if (IsWorkshop)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.UpdateDecoMakingState, _OnUpdateDecoMakingState);
        }

        DecoObjectElement = null;
    }

    /// <summary>Into the hand.</summary>
    public void SelectObject() => Raise(Lift, Ease.OutBack);

    /// <summary>Out of it.</summary>
    public void UnSelectObject() => Raise(0, Ease.InSine);

    /// <summary>Whether it is a part of the world: guests use it and walk around it.</summary>
    public void UpdateDynamicComponent(bool bActive)
    {
        _spotController?.SetActivate(bActive);
        if (_navCut is not null)
        {
            _navCut.Object.Active = bActive;
        }
    }

    protected override void OnDestroyed()
    {
        if (MessageManager.CheckInstance)
        {
            Remove();
        }
    }

    private void Raise(float height, Ease ease)
    {
        if (body is not null)
        {
            _lifting?.Kill();
            _lifting = body.MoveTo(new Vector3(0, height, 0), LiftTime, ease);
        }
    }

    private void _OnUpdateDecoMakingState(IMessage message) => ShowWork(((Message.UpdateDecoMakingState)message).makingState);

    private void ShowWork(DecoMakingSlotState state) => _animator?.SetTrigger(AnimatorId.Of(state switch
    {
        DecoMakingSlotState.InProduction => "Working",
        DecoMakingSlotState.Complete => "Giving",
        _ => "EndLoop",
    }));
}
