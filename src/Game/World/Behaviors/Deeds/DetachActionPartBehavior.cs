using Brambleworks.Actor;

/// <summary>The traveler lets go of what it holds. It is not put away: a lantern flies off, a seedling stays.</summary>
public class DetachActionPartBehavior : DelayedBehavior
{
    internal AttachPivotType type = AttachPivotType.Head;

    protected override void Act(BaseActor actor) => actor.DetachActionPart(type, false);
}
