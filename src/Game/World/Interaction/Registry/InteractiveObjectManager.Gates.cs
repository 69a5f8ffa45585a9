using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>Gates between groups, and the ways through several of them.</summary>
public partial class InteractiveObjectManager
{
    private readonly List<GateSpotController> _gateSpots = [];
    private readonly Dictionary<int, List<int>> _linkedNavGroupIds = [];
    private readonly List<NavGroupPath> _navGroupPaths = [];

    public void AddGate(GateSpotController gate)
    {
        _gateSpots.AddOnce(gate);
        var links = ListOf(_linkedNavGroupIds, gate.CurNavGroupId);
        links.AddOnce(gate.destNavGroupId);
        links.Sort();
    }

    /// <summary>Ways that were found through it stay known.</summary>
    public void RemoveGate(GateSpotController gate)
    {
        _gateSpots.Remove(gate);
        ListOf(_linkedNavGroupIds, gate.CurNavGroupId).Remove(gate.destNavGroupId);
    }

    /// <summary>The first gate that stands in a group.</summary>
    public GateSpotController? GetGate(int groupIndex) => _gateSpots.Find(gate => gate.CurNavGroupId == groupIndex);

    /// <summary>The gate of one group through which the way to another begins.</summary>
    public GateSpotController? GetNavGroupGateSpot(int from, int to)
    {
        if (FindGate(from, to) is { } direct)
        {
            return direct;
        }

        var way = FindWay(from, to);
        if (way is null && _RecursiveFindPath([], from, to))
        {
            way = FindWay(from, to);
        }

        return way is { path.Count: > 1 } ? FindGate(from, way.path[1]) : null;
    }

    /// <summary>Puts a traveler at the gate of a group, as if it had just come.</summary>
    public void ForceRecall(int actorId, int groupIndex)
    {
        if (Find(actorId) is not { } actor || GetGate(groupIndex) is not { } gate)
        {
            return;
        }

        actor.Stop();
        actor.Reset();
        ArrivedNavGroupActor(actor, groupIndex);
        actor.Object.Place(gate.Object.Position, gate.Object.Rotation);
        gate.ReserveInteraction(actor);
    }

    /// <summary>Sends a traveler away from the island, to where there is most room.</summary>
    public void ForceCallback(int actorId)
    {
        if (Find(actorId) is not { } actor)
        {
            return;
        }

        foreach (var group in _navGroupActors.Keys.OrderByDescending(GetReservedRatio))
        {
            if (group != ConstantValue.DECO_ISLAND_GROUP_ID && GetEmptyWanderingPoint(group) > FewPoints)
            {
                actor.Reset();
                actor.Resume(group);
                return;
            }
        }
    }

    private BaseActor? Find(int actorId)
    {
        var actor = _actors.Find(actor => actor.actorId == actorId);
        if (actor is null)
        {
            // "The traveler cannot be found".
            Log.Error($"해당 엑터를 찾을 수 없습니다 :{actorId}");
        }

        return actor;
    }

    private GateSpotController? FindGate(int from, int to)
    {
        foreach (var gate in _gateSpots)
        {
            if (gate.CurNavGroupId == from && gate.destNavGroupId == to)
            {
                return gate;
            }
        }

        return null;
    }

    private NavGroupPath? FindWay(int from, int to) => _navGroupPaths.Find(path => path.departureNavGroupId == from && path.destinationNavGroupId == to);

    private bool _RecursiveFindPath(List<int> passed, int cur, int destination)
    {
        if (cur == destination && passed.Count > 0)
        {
            _navGroupPaths.Add(new NavGroupPath(passed[0], cur, passed));
            return true;
        }

        if (passed.Contains(cur) || !_linkedNavGroupIds.TryGetValue(cur, out var links))
        {
            return false;
        }

        List<int> here = [.. passed, cur];
        return links.Exists(link => _RecursiveFindPath(here, link, destination));
    }
}
