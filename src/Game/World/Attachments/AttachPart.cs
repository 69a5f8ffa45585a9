using Brambleworks.Actor;

/// <summary>Something that a traveler holds or wears while it acts.</summary>
public class AttachPart : AttachObject
{
    internal AttachPivotType pivot = AttachPivotType.Head;
    internal List<AttachPivotType> overlapedParts = [];
    protected BaseActor? _owner;

    public virtual void AttachActor(BaseActor actor, bool playAnimation, bool isInstant)
    {
        _owner = actor;
        actor.AttachActionPart(this);
    }

    public override void Despawn()
    {
        // The owner drops it first, which comes back here without an owner.
        if (_owner is { } owner)
        {
            _owner = null;
            owner.DetachActionPart(pivot, true);
        }

        base.Despawn();
    }
}
