/*
 * Registers a pool for each part in the list on creation; once the delay has passed, Act draws
 * one, spawns it and lets it attach itself to the actor.
 */
using Brambleworks.Actor;

/// <summary>Gives the traveler something to hold, one of several.</summary>
public class AttachPartBehavior : DelayedBehavior
{
    internal List<AttachPart> partPrefabs = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        partPrefabs.ForEach(static part => InstancePoolManager.Instance.RegistPool(part, 3, true, 1));
    }

    protected override void Act(BaseActor actor)
    {
        // An empty list has no index to draw.
        if (partPrefabs.Count > 0)
        {
            InstancePoolManager.Instance.Spawn<AttachPart>(partPrefabs[Chance.Range(0, partPrefabs.Count)])?.AttachActor(actor, false, true);
        }
    }
}
