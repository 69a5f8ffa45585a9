using Brambleworks.Actor;
using Brambleworks.Interaction;

/// <summary>Something that stays where it was planted, with a spot of its own.</summary>
public class PlantingAttachPart : AttachPart
{
    internal ActionSpot? spot;

    public override void AttachActor(BaseActor actor, bool playAnimation, bool isInstant)
    {
        base.AttachActor(actor, playAnimation, isInstant);
        spot?.UpdateNavGroupIdRecursive(actor.CurNavGroupId);
    }

    public override void Detach()
    {
        base.Detach();
        Object.Place(Walk.Nearest(Object.Position), Turn.LookLevel(Object.Forward, Quaternion.Identity));
    }

    public override void Despawn()
    {
        spot?.ReleaseAll();
        base.Despawn();
    }
}
