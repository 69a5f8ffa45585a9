using Brambleworks.Actor;

/// <summary>A tool of its own that a traveler always carries. It is drawn alike at every distance.</summary>
public class ActionAccessoryPart : AccessoryPart
{
    public override void AttachActor(BaseActor actor, bool playAnimation, bool isInstant)
    {
        _owner = actor;
        actor.AttachAccesory(this, playAnimation, isInstant);
    }

    public override void Detach() => Despawn();

    /// <summary>The owner takes it off by itself.</summary>
    protected override void Drop(BaseActor owner) { }
}
