using Brambleworks.Actor;

/// <summary>Something that a traveler holds or wears while it acts.</summary>
public class AttachPart : AttachObject
{
    internal AttachPivotType pivot = AttachPivotType.Head;

    /// <summary>What is worn there is hidden meanwhile.</summary>
    internal List<AttachPivotType> overlapedParts = [];

    protected BaseActor? _owner;

    public virtual void AttachActor(BaseActor actor, bool playAnimation, bool isInstant)
    {
        _owner = actor;
        actor.AttachActionPart(this);
    }

    /// <summary>Who has let go of it holds something else by the time it disappears.</summary>
    public override void Detach()
    {
        _owner = null;
        base.Detach();
    }

    public override void Despawn()
    {
        // The owner drops it first, which comes back here without an owner.
        if (_owner is { } owner)
        {
            _owner = null;
            if (owner.Alive())
            {
                Drop(owner);
            }
        }

        base.Despawn();
    }

    protected virtual void Drop(BaseActor owner) => owner.DetachActionPart(pivot, true);
}
