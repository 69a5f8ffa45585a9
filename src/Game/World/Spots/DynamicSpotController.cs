using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>
/// Several places together, such as the seats of a table. Travelers do not come by themselves: from time to time the controller calls some from around, and gives each
/// a place when it arrives.
/// </summary>
public partial class DynamicSpotController : BaseSpot
{
    /// <summary>Seconds of game time between two calls.</summary>
    internal float coolTime = 100;

    /// <summary>The places, those to be taken first in front.</summary>
    internal List<ActionSpot> spots = [];

    protected readonly List<BaseActor> callingActors = [];

    /// <summary>Who holds which place; both lists go together.</summary>
    private BaseActor?[] _interactingSpots = [];

    public bool IsEmpty => callingActors.Count == 0;

    protected int SlotCount => _interactingSpots.Length;

    public override void UpdateChild() => spots.ForEach(spot => spot.SetParent(this));

    public override bool ReserveInteraction(BaseActor actor)
    {
        if (!Object.IsLive)
        {
            actor.Release();
            return false;
        }

        if (SlotOf(actor) >= 0)
        {
            return true;
        }

        if (FreeSlot() is >= 0 and var slot)
        {
            actor.ReserveInteraction(this);
            Take(slot, actor);
            RequestMovement(actor);
            return false;
        }

        actor.Release();
        return false;
    }

    /// <summary>Sends a traveler onto its place.</summary>
    public override void RequestMovement(BaseActor actor)
    {
        if (SlotOf(actor) is >= 0 and var slot)
        {
            actor.ResetActionCommand();
            spots[slot].RequestMovement(this, actor);
        }
    }

    public override void RequestAction(BaseActor actor)
    {
        if (SlotOf(actor) is >= 0 and var slot)
        {
            spots[slot].RequestAction(actor);
        }
    }

    public override void ReleaseActor(BaseActor actor)
    {
        if (SlotOf(actor) is >= 0 and var slot)
        {
            Free(slot);
            Release(actor);
        }
    }

    public override void ForceReleaseActor(BaseActor actor)
    {
        if (SlotOf(actor) is >= 0 and var slot)
        {
            Free(slot);
        }

        Forget(actor);
    }

    public virtual void Release(BaseActor actor)
    {
        _CheckReleaseEvent(actor);
        Forget(actor);
        actor.Release();
    }

    public override void ReleaseAll()
    {
        // Long served ones are in the list of calls as well, and busy elsewhere.
        foreach (var actor in callingActors.ToArray())
        {
            if (actor.Alive() && SlotOf(actor) < 0)
            {
                actor.GiveUp(this);
            }
        }

        callingActors.Clear();
        for (var slot = 0; slot < SlotCount; slot++)
        {
            if (HolderOf(slot) is { } actor)
            {
                actor.SetLastInteracted(this);
                actor.Reset();
                Free(slot);
                actor.PlayWandering();
            }
        }
    }

    public override void Resume(List<BaseActor> actors)
    {
        for (var slot = 0; slot < SlotCount; slot++)
        {
            if (HolderOf(slot) is not null)
            {
                continue;
            }

            var next = actors.FindIndex(static actor => actor.InteractionObejctType == InteractionType.Actor && actor.IsInteractable);
            if (next < 0)
            {
                return;
            }

            var actor = actors[next];
            actors.RemoveAt(next);
            Take(slot, actor);
            _ResumeSpot(spots[slot], actor);
        }
    }

    protected override void OnCreated()
    {
        UpdateChild();
        _interactingSpots = new BaseActor?[spots.Count];
    }

    protected BaseActor? HolderOf(int slot) => _interactingSpots[slot].Alive() ? _interactingSpots[slot] : null;

    /// <summary>-1 when it holds none.</summary>
    protected int SlotOf(BaseActor actor) => Array.IndexOf(_interactingSpots, actor);

    /// <summary>The first free one, or -1.</summary>
    protected int FreeSlot()
    {
        for (var slot = 0; slot < SlotCount; slot++)
        {
            if (HolderOf(slot) is null)
            {
                return slot;
            }
        }

        return -1;
    }

    protected void Take(int slot, BaseActor actor) => _interactingSpots[slot] = actor;

    /// <summary>The place itself forgets its traveler as well, or later events would reach somebody who has left.</summary>
    protected void Free(int slot)
    {
        _interactingSpots[slot] = null;
        spots[slot].ClearInteraction();
    }

    private void Forget(BaseActor actor)
    {
        actor.RemoveTargetMoveCommand(this);
        actor.SetLastInteracted(this);
    }
}
