/*
 * Passes clip events on to the actor in target and drops them while there is none; a target set
 * before creation is kept, otherwise OnCreated looks for one above this object.
 */
using Brambleworks.Actor;

/// <summary>Hears the events of a traveler's clips.</summary>
public class ActorAnimationEventListener : Component
{
    internal BaseActor? target;

    public void DetachPart(int pivot) => target?.DetachActionPart((AttachPivotType)pivot, false);

    public void DespawnPart(int pivot) => target?.DetachActionPart((AttachPivotType)pivot, true);

    public void TriggerSpotAnimator(string trigger) => target?.TriggerSpotAnimator(trigger);

    public void PlayFootStep() => target?.PlayFootStepEffect();

    protected override void OnCreated() => target ??= Object.GetAbove<BaseActor>();
}
