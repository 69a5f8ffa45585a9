/*
 * Turns the trigger's name into an id once, on creation, and sends that id when the delay is over.
 */
using Brambleworks.Actor;

/// <summary>Sets something beside the spot in motion.</summary>
public class SendTriggerBehavior : DelayedBehavior
{
    internal AnimatedObject? targetAnimatedObject;
    internal string trigger = "";
    private int _id;

    protected override void OnCreated()
    {
        base.OnCreated();
        _id = AnimatorId.Of(trigger);
    }

    protected override void Act(BaseActor actor) => targetAnimatedObject?.SetTrigger(_id);
}
