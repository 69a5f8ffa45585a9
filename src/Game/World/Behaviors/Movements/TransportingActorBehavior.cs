using Brambleworks.Actor;
using Brambleworks.Interaction;

/// <summary>From here on the traveler is on its way to another group.</summary>
public class TransportingActorBehavior : TargetActionBehavior
{
    protected override void OnStart(BaseActor target, float duration) => InteractiveObjectManager.Instance.AddTransportingActor(target);
}
