using Brambleworks.Actor;
using Brambleworks.Interaction;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>Two at a time wait in front of the wheel for the next free cup.</summary>
internal sealed class WheelQueue : DynamicSpotController
{
    private CupSpot[] _cups = [];

    /// <param name="cups">In their order on the rim.</param>
    public static WheelQueue Build(CupSpot[] cups)
    {
        var queue = Spots.Together(new WheelQueue { _cups = cups, navGroupId = WheelLife.Group }, SlowWheel.Model.At(0, -1), Likes.Heights, Wait(-0.4f, -1.3f, 12), Wait(1.1f, -2.0f, -20));
        queue.interactionInterval = 120;
        return queue;

        static ActionSpot Wait(float x, float z, float turn) =>
            Spots.Stand(SlowWheel.Model.At(x, z), turn, Likes.Heights, Spots.Do(Observing, 14), Spots.Do(Clapping, 3), Spots.Do(Observing, 14), Spots.Do(Welcoming), Spots.Do(Observing, 14));
    }

    /// <summary>Somebody more may come.</summary>
    public override bool IsInteractable
    {
        get
        {
            var free = 0;
            for (var slot = 0; slot < SlotCount; slot++)
            {
                free += HolderOf(slot) is null ? 1 : 0;
            }

            foreach (var actor in callingActors)
            {
                free -= actor.Alive() && SlotOf(actor) < 0 && actor.IsGoingTo(this) ? 1 : 0;
            }

            return free > 0;
        }
    }

    /// <summary>Who has waited for longest, and so has least left to do.</summary>
    public BaseActor? Next()
    {
        BaseActor? next = null;
        foreach (var spot in spots)
        {
            if (spot.Holder is { } waiting && (next is null || waiting.ActionCommands.Count < next.ActionCommands.Count))
            {
                next = waiting;
            }
        }

        return next;
    }

    public override void RequestMovement(BaseActor actor)
    {
        if (SlotOf(actor) < 0)
        {
            callingActors.Remove(actor);
            Call(actor);
        }
        else
        {
            base.RequestMovement(actor);
        }
    }

    /// <summary>Whoever comes to look finds most of those who have nothing better to do on the wheel.</summary>
    public override void Resume(List<BaseActor> actors)
    {
        var riders = actors.FindAll(static actor => actor.InteractionObejctType == InteractionType.Actor && actor.IsInteractable);
        riders.RemoveRange(0, riders.Count / 3);
        // Every third cup: they sit all around.
        for (var i = 0; i < riders.Count && i < _cups.Length; i++)
        {
            if (_cups[i * 3 % _cups.Length] is { Holder: null, IsAwaited: false } cup)
            {
                actors.Remove(riders[i]);
                riders[i].Reset();
                cup.Seat(riders[i]);
            }
        }

        base.Resume(actors);
    }

    /// <summary>Whoever walks by sees the wheel from everywhere: somebody who goes from one thing to the next hardly ever waits to be called.</summary>
    protected override void File()
    {
        base.File();
        InteractiveObjectManager.Instance.AddInteractiveBoundingObject(this);
    }

    protected override void Unfile()
    {
        base.Unfile();
        InteractiveObjectManager.Instance.RemoveInteractiveBoundingObject(this);
    }
}
