using Brambleworks.Actor;

/// <summary>Shows an effect on the traveler or beside it.</summary>
public class AttachEffectBehavior : DelayedBehavior
{
    internal AttachObject? effectPrefab;

    /// <summary>On the traveler, at <see cref="type"/>; otherwise at <see cref="attachPivot"/>.</summary>
    internal bool useActorPartPivot;

    internal SceneObject? attachPivot;
    internal AttachPivotType type = AttachPivotType.Head;

    /// <summary>Seconds of game time until it goes.</summary>
    internal float effectDuration = 10;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (effectPrefab is { } template)
        {
            InstancePoolManager.Instance.RegistPool(template, 3, true, 1);
        }
    }

    protected override void Act(BaseActor actor)
    {
        if (effectPrefab is not { } template || InstancePoolManager.Instance.Spawn<AttachObject>(template) is not { } effect)
        {
            return;
        }

        effect.Despawn(effectDuration);
        if (useActorPartPivot)
        {
            actor.AttachObject(effect, type);
        }
        else
        {
            effect.Attach(attachPivot ?? Object);
        }
    }
}
