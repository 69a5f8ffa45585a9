using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>A part of the world that travelers do things with. Behaviors beside it take part in what is done here.</summary>
public abstract class InteractiveObject : Component, IInteractiveElement
{
    protected readonly List<ActionBehavior> _targetActorBehaviors = [];
    protected int _curNavGroupId;

    public virtual int CurNavGroupId => _curNavGroupId;

    /// <summary>How near a passing traveler must come to notice it, beside the traveler's own range.</summary>
    public virtual float IntractionRange => 10;

    public virtual float InteractionInterval => 600;

    public virtual bool IsInteractable => true;

    public virtual InteractionType InteractionObejctType => InteractionType.Spot;

    public SceneObject GetSceneObject() => Object;

    public virtual void AddBehavior(ActionBehavior behavior) => _targetActorBehaviors.AddOnce(behavior);

    public virtual void OnStartAction(BaseActor actor, UpperBodyAction action, float duration)
    {
        foreach (var behavior in _targetActorBehaviors)
        {
            behavior.OnStartAction(actor, action, duration);
        }
    }

    public virtual void OnEndAction(BaseActor actor, UpperBodyAction action)
    {
        foreach (var behavior in _targetActorBehaviors)
        {
            behavior.OnEndAction(actor, action);
        }
    }

    public abstract void RequestMovement(BaseActor actor);

    public abstract void RequestAction(BaseActor actor);

    public virtual bool ReserveInteraction(BaseActor actor) => true;

    public virtual void _ReleaseEventActor(BaseActor actor) => _CheckReleaseEvent(actor);

    public virtual void ReleaseActor(BaseActor actor) => _CheckReleaseEvent(actor);

    public virtual void Release() { }

    /// <summary>Its group has come into view.</summary>
    public virtual void Resume() { }

    /// <summary>Its group is out of view.</summary>
    public virtual void Pause() { }

    public virtual void ForceReleaseActor(BaseActor actor) => ReleaseActor(actor);

    /// <summary>Here kinds that tell others of a leaving traveler do so.</summary>
    protected virtual void _CheckReleaseEvent(BaseActor actor) { }
}
