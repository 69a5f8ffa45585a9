using Brambleworks.Actor;

/// <summary>What a state of a traveler's animation does to that traveler.</summary>
public abstract class ActorBehavior : StateBehavior
{
    protected BaseActor? _target;

    public virtual void Init(BaseActor actor) => _target = actor;
}
