/*
 * Sends wandering travelers from the listed groups to points near the spot, again and again on a
 * timer. Enabling starts the timer, and OnUpdate fires CallActors, which draws how many are to
 * come and shares that number out among the groups. On arrival ReserveInteraction lets the
 * traveler go at once, so it takes no hold of the spot.
 */
using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>Brings travelers over from other groups. When they have arrived they stroll about here.</summary>
public class AttractiveSpot : ActionSpot
{
    private const double FirstCall = 10;

    /// <summary>The groups whose travelers are called.</summary>
    internal List<int> targetNavGroupIds = [];

    internal int minCallingActorCount = 1;

    /// <summary>Hardly ever reached: the highest draw lies below it.</summary>
    internal int maxCallingActorCount = 3;

    /// <summary>Seconds of game time between two calls.</summary>
    internal float cooltime = 60;

    private readonly List<BaseActor> callingActors = [];
    private readonly HashSet<BaseActor> _lately = [];
    /// <summary>
    /// Infinity means that no call is planned, as no game time reaches it.
    /// </summary>
    private double _nextCall = double.PositiveInfinity;
    private bool _hasCalled;

    /// <summary>Nobody stays.</summary>
    public override bool ReserveInteraction(BaseActor actor)
    {
        actor.Release();
        return false;
    }

    public void StartScheduledCall() => (_hasCalled, _nextCall) = (false, TimeManager.Instance.time + FirstCall);

    public void StopScheduledCall() => _nextCall = double.PositiveInfinity;

    public void CallActors()
    {
        var registry = InteractiveObjectManager.Instance;
        if (targetNavGroupIds.Count == 0 || registry.IsHalfOver(CurNavGroupId))
        {
            return;
        }

        _lately.Clear();
        // The travelers of the last call go to the registry in a set of their own, because
        // callingActors is emptied and refilled below.
        _lately.UnionWith(callingActors);
        callingActors.Clear();
        // One free point is held back: with 2 free points most is 1, with 1 it is 0 and nobody is
        // called.
        var most = Math.Min(registry.GetEmptyWanderingPoint(CurNavGroupId) - 1, maxCallingActorCount);
        if (most <= 0)
        {
            return;
        }

        var count = minCallingActorCount >= most ? minCallingActorCount : Chance.Range(minCallingActorCount, most);
        foreach (var group in targetNavGroupIds)
        {
            // Several groups each draw between 0 and what is left, so the total may fall short of
            // the count drawn above.
            var share = targetNavGroupIds.Count == 1 ? count : Chance.Range(0, count + 1);
            var before = callingActors.Count;
            registry.GetAttracttWanderingActors(this, group, share, _lately, callingActors);
            count -= callingActors.Count - before;
            if (count < 1)
            {
                break;
            }
        }

        foreach (var actor in callingActors)
        {
            Call(actor);
        }
    }

    /// <summary>
    /// The base is not called, so enabling does not file the spot.
    /// </summary>
    protected override void OnEnabled() => StartScheduledCall();

    protected override void OnDisabled() => StopScheduledCall();

    protected override void OnUpdate()
    {
        // The first call waits for the ground.
        if (TimeManager.Instance.time >= _nextCall && (_hasCalled || !Walk.HasUpdates))
        {
            (_hasCalled, _nextCall) = (true, TimeManager.Instance.time + cooltime);
            CallActors();
        }
    }

    private void Call(BaseActor actor)
    {
        if (actor.IsPausing)
        {
            actor.Resume();
        }

        var stray = Chance.InCircle();
        actor.ResetMoveCommand();
        actor.PushMoveCommnad(new MoveCommand(this, Walk.Nearest(Object.Position + new Vector3(stray.X, 0, stray.Y)), LowerBodyState.Standing, false));
    }
}
