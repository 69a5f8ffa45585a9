using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>Who and what is near.</summary>
public partial class InteractiveObjectManager
{
    /// <summary>World units that somebody takes up.</summary>
    private const float Elbows = 1;

    /// <summary>What a walking traveler comes across: the first thing in reach that it may use.</summary>
    public InteractiveObject? CheckIntersection(BaseActor checkor)
    {
        if (!_interactiveObjects.TryGetValue(checkor.CurNavGroupId, out var near))
        {
            return null;
        }

        var (place, reach) = (checkor.Object.Position, checkor.IntractionRange);
        foreach (var one in near)
        {
            // The distance first: it is the cheapest question, and this one is asked by every walker in every frame.
            var range = one.IntractionRange;
            if (range > 0 && Vector3.DistanceSquared(one.Object.Position, place) <= (range + reach) * (range + reach)
                && one != checkor && one.IsInteractable && one is not ActionSpot { IsAwaited: true } && checkor.CheckinteractionInterval(one))
            {
                return one;
            }
        }

        return null;
    }

    /// <summary>Travelers come to that very place already, to do something.</summary>
    public bool HasSpot(int groupId, Vector3 place) => ListOf(_navGroupSpots, groupId).Exists(spot => spot is ActionSpot && Vector3.Distance(spot.Object.Position, place) < Elbows);

    /// <summary>Everybody in a group, in a list of its own.</summary>
    public BaseActor[] GetActors(int groupId) => [.. ListOf(_navGroupActors, groupId)];

    /// <summary>Who of the same group is nearest, whatever it does.</summary>
    /// <param name="range">No farther than this, in world units.</param>
    public BaseActor? GetNearestActor(BaseActor to, float range)
    {
        var (nearest, from) = ((BaseActor?)null, to.Object.Position);
        foreach (var actor in ListOf(_navGroupActors, to.CurNavGroupId))
        {
            var distance = Vector3.Distance(actor.Object.Position, from);
            if (actor != to && distance < range)
            {
                (nearest, range) = (actor, distance);
            }
        }

        return nearest;
    }

    /// <summary>Whether somebody rests so near to a place that another one there would stand in him.</summary>
    /// <param name="groupId">Of the place.</param>
    /// <param name="place">Where feet would be.</param>
    /// <param name="one">Does not count.</param>
    /// <param name="other">Neither.</param>
    internal bool IsTaken(int groupId, Vector3 place, BaseActor one, BaseActor? other)
    {
        foreach (var actor in ListOf(_navGroupActors, groupId))
        {
            if (actor != one && actor != other && actor.CurLowerState != LowerBodyState.Moving && Vector3.Distance(actor.Object.Position, place) < BaseActor.Shoulders)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Adds up to so many travelers of another group whom a spot may call.</summary>
    /// <param name="called">They were called last time.</param>
    public void GetAttracttWanderingActors(InteractiveObject interacting, int targetNavGroupId, int count, HashSet<BaseActor> called, List<BaseActor> found)
    {
        var groups = _currentActivatedGroups.Contains(targetNavGroupId) ? _wanderingActors : _navGroupActors;
        if (!groups.TryGetValue(targetNavGroupId, out var actors))
        {
            return;
        }

        foreach (var actor in actors)
        {
            if (count > 0 && actor.Object.IsLive && actor.IsWanadering && !called.Contains(actor) && !_transportingActors.Contains(actor) && actor.CurNavGroupId == targetNavGroupId
                && actor.InteractionObejctType == InteractionType.Actor && actor.CheckinteractionInterval(interacting))
            {
                found.Add(actor);
                count--;
            }
        }
    }

    /// <summary>Finds idle travelers of the same group near a point, the nearest first.</summary>
    public void GetWanderingActorsInRange(InteractiveObject interacting, Vector3 checkPos, float range, List<BaseActor> found)
    {
        found.Clear();
        if (!_wanderingActors.TryGetValue(interacting.CurNavGroupId, out var actors))
        {
            return;
        }

        foreach (var actor in actors)
        {
            var distance = Vector3.Distance(actor.Object.Position, checkPos);
            if (!actor.Object.IsLive || !actor.IsWanadering || distance > range || !actor.CheckinteractionInterval(interacting))
            {
                continue;
            }

            var at = found.Count;
            while (at > 0 && Vector3.Distance(found[at - 1].Object.Position, checkPos) > distance)
            {
                at--;
            }

            found.Insert(at, actor);
        }
    }
}
