using Brambleworks.Actor;
using Brambleworks.Interaction;

/// <summary>Something that stays where it was planted, with a spot of its own.</summary>
public class PlantingAttachPart : AttachPart
{
    internal ActionSpot? spot;

    /// <summary>Seconds of game time for which it stays; 0 is for good.</summary>
    internal float stays;

    public override void AttachActor(BaseActor actor, bool playAnimation, bool isInstant)
    {
        base.AttachActor(actor, playAnimation, isInstant);
        spot?.UpdateNavGroupIdRecursive(actor.CurNavGroupId);
    }

    public override void Detach()
    {
        base.Detach();
        var place = Walk.Nearest(Object.Position);
        Object.Place(place, Turn.LookLevel(Object.Forward, Quaternion.Identity));
        if (spot is not null)
        {
            // Beside it may be a bed or a wall.
            var feet = Walk.Nearest(place + Object.Forward);
            spot.Object.Place(feet, Turn.LookLevel(place - feet, Object.Rotation));
            // Who plants where something grows already only makes it thicker: two would stand there.
            spot.SetActivate(!InteractiveObjectManager.Instance.HasSpot(spot.CurNavGroupId, feet));
        }

        if (stays > 0)
        {
            Despawn(stays);
        }
    }

    public override void Despawn()
    {
        spot?.SetActivate(false);
        base.Despawn();
    }
}
