using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>Places to wait at and places to leave from. Whoever waits moves up.</summary>
public class TravelSpot : DynamicSpotController
{
    /// <summary>The places to leave from, each one of the spots. All others are for waiting.</summary>
    internal List<ActionSpot> destinations = [];

    private readonly List<BaseActor> _queue = [];

    public override void CallActors()
    {
        var free = 0;
        for (var slot = 0; slot < SlotCount; slot++)
        {
            free += HolderOf(slot) is null ? 1 : 0;
        }

        if (free == 0)
        {
            return;
        }

        callingActors.Clear();
        var near = FindNear();
        for (var i = 0; i < free && i < near.Count; i++)
        {
            Call(near[i]);
        }
    }

    public override void ReleaseActor(BaseActor actor)
    {
        if (SlotOf(actor) is not (>= 0 and var slot))
        {
            return;
        }

        if (!destinations.Contains(spots[slot]))
        {
            // Still waiting, unless whoever was to leave has been called away meanwhile.
            if (CanLeave())
            {
                _ArrangeActors();
            }

            if (SlotOf(actor) == slot)
            {
                spots[slot].RequestAction(actor);
            }

            return;
        }

        Free(slot);
        Release(actor);
        _ArrangeActors();
    }

    public override void ForceReleaseActor(BaseActor actor)
    {
        base.ForceReleaseActor(actor);
        _ArrangeActors();
    }

    /// <summary>Those who wait move up: first to the places to leave from, then forward.</summary>
    public virtual void _ArrangeActors()
    {
        _queue.Clear();
        for (var slot = 0; slot < SlotCount; slot++)
        {
            if (!destinations.Contains(spots[slot]) && HolderOf(slot) is { } actor)
            {
                _queue.Add(actor);
            }
        }

        foreach (var destination in destinations)
        {
            if (_queue.Count > 0 && spots.IndexOf(destination) is >= 0 and var slot && HolderOf(slot) is null)
            {
                MoveUp(0, slot);
            }
        }

        for (var slot = 0; slot < SlotCount; slot++)
        {
            // Nobody goes back to the end of the queue.
            if (!destinations.Contains(spots[slot]) && HolderOf(slot) is null && _queue.FindIndex(actor => SlotOf(actor) > slot) is >= 0 and var next)
            {
                MoveUp(next, slot);
            }
        }
    }

    private bool CanLeave()
    {
        foreach (var destination in destinations)
        {
            if (spots.IndexOf(destination) is >= 0 and var slot && HolderOf(slot) is null)
            {
                return true;
            }
        }

        return false;
    }

    private void MoveUp(int next, int slot)
    {
        var actor = _queue[next];
        _queue.RemoveAt(next);
        Free(SlotOf(actor));
        Take(slot, actor);
        RequestMovement(actor);
    }
}
