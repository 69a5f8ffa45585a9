using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>Who and what is near.</summary>
public partial class InteractiveObjectManager
{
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
                && one != checkor && one.IsInteractable && checkor.CheckinteractionInterval(one))
            {
                return one;
            }
        }

        return null;
    }

    /// <summary>Up to so many travelers of another group whom a spot may call. Nobody when the group is unknown.</summary>
    /// <param name="called">They were called last time.</param>
    public List<BaseActor>? GetAttracttWanderingActors(InteractiveObject interacting, int targetNavGroupId, int count, HashSet<BaseActor> called)
    {
        var groups = _currentActivatedGroups.Contains(targetNavGroupId) ? _wanderingActors : _navGroupActors;
        if (!groups.TryGetValue(targetNavGroupId, out var actors))
        {
            return null;
        }

        var found = new List<BaseActor>();
        foreach (var actor in actors)
        {
            if (found.Count < count && actor.IsWanadering && !called.Contains(actor) && !_transportingActors.Contains(actor) && actor.CurNavGroupId == targetNavGroupId
                && actor.InteractionObejctType == InteractionType.Actor && actor.CheckinteractionInterval(interacting))
            {
                found.Add(actor);
            }
        }

        return found;
    }

    /// <summary>Idle travelers of the same group near a point, the nearest first. Nothing when the group is unknown.</summary>
    public List<BaseActor>? GetWanderingActorsInRange(InteractiveObject interacting, Vector3 checkPos, float range)
    {
        if (!_wanderingActors.TryGetValue(interacting.CurNavGroupId, out var actors))
        {
            return null;
        }

        return
        [
            .. actors
                .Where(actor => actor.IsWanadering && Vector3.Distance(actor.Object.Position, checkPos) <= range && actor.CheckinteractionInterval(interacting))
                .OrderBy(actor => Vector3.DistanceSquared(actor.Object.Position, checkPos)),
        ];
    }
}
