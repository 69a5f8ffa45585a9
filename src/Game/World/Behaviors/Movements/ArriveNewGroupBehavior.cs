using Brambleworks.Actor;
using Brambleworks.Interaction;

/// <summary>When the action is over, the traveler belongs to another group.</summary>
public class ArriveNewGroupBehavior : TargetActionBehavior
{
    internal int destNavGroupId = 1;

    protected override void OnEnd(BaseActor target) => InteractiveObjectManager.Instance.ArrivedNavGroupActor(target, destNavGroupId);
}
