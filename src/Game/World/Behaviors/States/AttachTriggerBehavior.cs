/*
 * Init turns the trigger name into an id once, and each entry passes that id with the pivot type
 * to the actor. A later change of trigger has no effect until Init runs again.
 */
using Brambleworks.Actor;

/// <summary>Sets the thing in motion that the traveler holds.</summary>
public class AttachTriggerBehavior : ActorBehavior
{
    internal AttachPivotType type = AttachPivotType.Head;
    internal string trigger = "";
    private int _id;

    public override void Init(BaseActor actor)
    {
        base.Init(actor);
        _id = AnimatorId.Of(trigger);
    }

    public override void OnEntered(Animator animator, int layer, double time) => _target?.PlayAttachmentAnimation(type, _id);
}
