using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>A stop on the round of one special guest. Nobody else ever comes here.</summary>
public class VIPWanderingSpot : SequenceSpot
{
    /// <summary>Whose round it is on: the id of a traveler.</summary>
    internal int targetVipID;

    public VIPWanderingSpot() => waitingRange = 0;

    /// <summary>Over whoever makes things hangs the way to the workbench.</summary>
    public override void RequestAction(BaseActor actor)
    {
        base.RequestAction(actor);
        if (actor.actorId == targetVipID && targetVipID == CSVDataManager.Instance.constantData.craft_traveler_id)
        {
            SpecialTravelerUI.Instance?.ShowSpecialTravelerUI(actor);
        }
    }

    protected override void _RequestMovement(BaseSpot spot, BaseActor actor)
    {
        var (place, ahead) = (Object.Position, Object.Forward);
        actor.PushMoveCommnad(stayDirection ? new MoveCommand(spot, place, state, true) : new MoveCommand(spot, place, ahead, state, true));
    }

    protected override void File() => InteractiveObjectManager.Instance.AddVIPWanderingSpot(targetVipID, this);

    protected override void Unfile() => InteractiveObjectManager.Instance.RemoveVIPWanderingSpot(targetVipID, this);
}
