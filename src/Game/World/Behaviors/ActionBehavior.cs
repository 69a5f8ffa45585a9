using Brambleworks.Actor;
using Brambleworks.Interaction;

/// <summary>Takes part in what travelers do at the object that it belongs to.</summary>
public abstract class ActionBehavior : Component
{
    /// <summary>Off: it takes part in what its own traveler does elsewhere.</summary>
    internal bool isTargetBehavior = true;

    /// <summary>The object on which this stands, when nothing else is said.</summary>
    internal InteractiveObject? _owner;

    public virtual void OnStartAction(BaseActor target, UpperBodyAction action, float duration) { }

    public virtual void OnEndAction(BaseActor actor, UpperBodyAction action) { }

    protected override void OnCreated()
    {
        _owner ??= Get<InteractiveObject>();
        _owner?.AddBehavior(this);
    }
}
