using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>
/// The way from one group to another: travelers queue here, and whoever leaves a destination belongs to the far side. The destination's own commands must carry the body
/// over, because no ground connects the two. Disabling the object keeps its travelers; <see cref="BaseSpot.SetActivate"/> sends them off.
/// </summary>
public class GateSpotController : TravelSpot
{
    /// <summary>The far side.</summary>
    internal int destNavGroupId;

    public override void Init() { }

    public override bool ReserveInteraction(BaseActor actor)
    {
        if (SlotOf(actor) >= 0)
        {
            return true;
        }

        var registry = InteractiveObjectManager.Instance;
        var isGuest = actor.InteractionObejctType == InteractionType.VIPActor;
        if (!isGuest && !registry.IsReservedWanderingPoint(actor, destNavGroupId) && registry.GetEmptyWanderingPoint(destNavGroupId) <= 1)
        {
            _CancleDepature(actor);
            return false;
        }

        var slot = FreeSlot();
        if (slot < 0 && isGuest && FirstOrdinary() is >= 0 and var given)
        {
            _CancleDepature(HolderOf(given)!);
            slot = given;
        }

        if (slot < 0)
        {
            _CancleDepature(actor);
            return false;
        }

        actor.ReserveInteraction(this);
        Take(slot, actor);
        RequestMovement(actor);
        return false;
    }

    public override void ForceReleaseActor(BaseActor actor) => _CancleDepature(actor);

    /// <summary>The traveler has crossed.</summary>
    public override void Release(BaseActor actor)
    {
        InteractiveObjectManager.Instance.ArrivedNavGroupActor(actor, destNavGroupId);
        base.Release(actor);
    }

    /// <summary>Takes the traveler out of a destination, to carry it over in another way.</summary>
    public BaseActor? GetWaitingActor(int index)
    {
        if (index < 0 || index >= destinations.Count || spots.IndexOf(destinations[index]) is not (>= 0 and var slot) || HolderOf(slot) is not { } actor)
        {
            return null;
        }

        Free(slot);
        _ArrangeActors();
        actor.RemoveTargetMoveCommand(destinations[index]);
        return actor;
    }

    protected override void OnEnabled() => InteractiveObjectManager.Instance.AddGate(this);

    protected override void OnDisabled()
    {
        if (InteractiveObjectManager.CheckInstance)
        {
            InteractiveObjectManager.Instance.RemoveGate(this);
        }
    }

    /// <summary>The traveler stays on this side.</summary>
    private void _CancleDepature(BaseActor actor)
    {
        if (SlotOf(actor) is >= 0 and var slot)
        {
            Free(slot);
        }

        InteractiveObjectManager.Instance.ArrivedNavGroupActor(actor, CurNavGroupId);
        actor.ResetMoveCommand();
        actor.Release();
    }

    private int FirstOrdinary()
    {
        for (var slot = 0; slot < SlotCount; slot++)
        {
            if (HolderOf(slot)?.InteractionObejctType == InteractionType.Actor)
            {
                return slot;
            }
        }

        return -1;
    }
}
