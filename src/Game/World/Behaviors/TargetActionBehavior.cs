/*
 * Filters action events: OnStartAction and OnEndAction compare the reported action with
 * targetAction and call OnStart or OnEnd only on a match. Both hooks are empty here, so a subclass
 * overrides just the one it needs.
 */
using Brambleworks.Actor;

/// <summary>Takes part in one kind of action.</summary>
public abstract class TargetActionBehavior : ActionBehavior
{
    internal UpperBodyAction targetAction;

    public override void OnStartAction(BaseActor target, UpperBodyAction action, float duration)
    {
        if (action == targetAction)
        {
            OnStart(target, duration);
        }
    }

    public override void OnEndAction(BaseActor actor, UpperBodyAction action)
    {
        if (action == targetAction)
        {
            OnEnd(actor);
        }
    }

    protected virtual void OnStart(BaseActor target, float duration) { }

    protected virtual void OnEnd(BaseActor target) { }
}
