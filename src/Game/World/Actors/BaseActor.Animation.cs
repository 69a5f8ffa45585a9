namespace Brambleworks.Actor;

/// <summary>What states of the animation ask of a traveler.</summary>
public partial class BaseActor
{
    private readonly Dictionary<AttachPivotType, AccessoryPart> _accessoryParts = [];
    private readonly Dictionary<AttachPivotType, AttachPart> _actionParts = [];

    internal Animator? animationController;
    internal SceneObject? head, neck, back, eye, mouth, leftHand, rightHand;
    internal AttachPivotType customPivot = AttachPivotType.None;
    internal AttachPart? umbrellaTemplate;

    /// <summary>It has somewhere to go and waits until its legs move.</summary>
    public bool IsWaitForMovement { get; protected set; }

    public virtual void StartMoveFromAnimationState() => IsWaitForMovement = false;

    /// <summary>Ends the current action and begins the next one.</summary>
    public virtual void EndActionFromAnimation() { }

    public virtual void PlayWandering() { }

    public void ShowDoubleHeartEffect() { }

    public void PlayFootStepEffect() { }

    public void TriggerSpotAnimator(string trigger) { }

    public IReadOnlyDictionary<AttachPivotType, AccessoryPart> GetAccessories() => _accessoryParts;

    public virtual SceneObject? GetAttachPivot(AttachPivotType type) => (type == AttachPivotType.Custom1 ? customPivot : type) switch
    {
        AttachPivotType.Head => head,
        AttachPivotType.Neck => neck,
        AttachPivotType.Back => back,
        AttachPivotType.Eye => eye,
        AttachPivotType.Mouth => mouth,
        AttachPivotType.LeftHand => leftHand,
        AttachPivotType.RightHand => rightHand,
        _ => null,
    };

    /// <summary>The part that was there goes back to its pool.</summary>
    public virtual void AttachActionPart(AttachPart? part)
    {
        if (part is null)
        {
            return;
        }

        DetachActionPart(part.pivot, true);
        _actionParts[part.pivot] = part;
        if (GetAttachPivot(part.pivot) is { } place)
        {
            part.Attach(place);
        }
    }

    /// <param name="despawn">Otherwise it is only let go.</param>
    public void DetachActionPart(AttachPivotType type, bool despawn)
    {
        if (!_actionParts.Remove(type, out var part))
        {
            return;
        }

        if (despawn)
        {
            part.Despawn();
        }
        else
        {
            part.Detach();
        }
    }

    /// <summary>Every behaviour of the animation learns whom it serves; again whenever the body is switched on, because they are new then.</summary>
    public virtual void InitAnimator()
    {
        foreach (var behavior in animationController?.Behaviors<ActorBehavior>() ?? [])
        {
            behavior.Init(this);
        }
    }
}
