/*
 * Init registers a pool for the prefab; each entry then hands the template itself, not a spawned
 * copy, to the actor. Without a prefab or a target nothing happens.
 */
using Brambleworks.Actor;

/// <summary>Puts something to the spot where the traveler is.</summary>
public class AttachSpotBehavior : ActorBehavior
{
    internal AttachObject? attchementPrefab;

    public override void Init(BaseActor actor)
    {
        base.Init(actor);
        Register(attchementPrefab);
    }

    public override void OnEntered(Animator animator, int layer, double time)
    {
        if (attchementPrefab is { } template)
        {
            _target?.AttachSpotObject(template);
        }
    }
}
