/*
 * Turns the treasure id and life time left in the animator's parameters into a chest on the actor.
 * Init hands each template to Register; OnEntered then looks up the material, spawns its template,
 * fills the chest and attaches it.
 */
using Brambleworks.Actor;

/// <summary>The moment at which an animation finds what <see cref="TreasureResultBehavior"/> has decided: the chest stands at the traveler's spot.</summary>
public class TreasureSelectBehavior : ActorBehavior
{
    /// <summary>By material.</summary>
    internal DefsCustomDics.AnimationTreasureDictionary treasureObjDic = [];

    public override void Init(BaseActor actor)
    {
        base.Init(actor);
        foreach (var template in treasureObjDic.Values)
        {
            Register(template);
        }
    }

    public override void OnEntered(Animator animator, int layer, double time)
    {
        var id = animator.GetInt(DefsAnimation.param_TreasureId);
        // Spawning stands last, so no chest is taken unless all else holds. Only 0 means nothing:
        // -1 goes on to the inventory. The template is looked up by the material's Id, not by the
        // treasure id.
        if (treasureObjDic.Count == 0 || id == 0 || _target is not { } actor
            || InventoryController.Instance.GetMaterialElementByTreasure(id) is not { } found
            || !treasureObjDic.TryGetValue(found.Id, out var template)
            || InstancePoolManager.Instance.Spawn<TreasureElement>(template) is not { } box)
        {
            return;
        }

        box.Init(found, animator.GetFloat(DefsAnimation.param_TreasureLifeTime));
        actor.AttachTreasureObject(box);
    }
}
