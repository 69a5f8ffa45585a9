using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>Wandering points: who holds which, which is next, and which are gone. A traveler holds at most one, and a point at most one traveler.</summary>
public partial class InteractiveObjectManager
{
    private const float ShortStroll = 3;

    private readonly List<WanderingArea> _wanderingAreas = [];
    private readonly List<WanderingArea> _nearAreas = [];
    private readonly Dictionary<BaseActor, WanderingPoint> _reservedPoints = [];
    private Vector3 _target;

    public void AddWonderingArea(WanderingArea area)
    {
        _wanderingAreas.AddOnce(area);
        ListOf(_navGroupActors, area.groupIndex);
        ListOf(_wanderingActors, area.groupIndex);
        if (IsInitialized)
        {
            _ReconstructCameraArea();
        }
    }

    public void RemoveWonderingArea(WanderingArea area) => _wanderingAreas.Remove(area);

    public List<WanderingArea> GetWanderingAreaList(int groupId) => _wanderingAreas.FindAll(area => area.groupIndex == groupId);

    public WanderingPoint? GetReservedPoint(BaseActor actor) => _reservedPoints.GetValueOrDefault(actor);

    public void ReservedWanderingPoint(WanderingPoint point, BaseActor actor)
    {
        ReleaseWanderingPoint(actor);
        point.SetReserve(actor);
        _reservedPoints[actor] = point;
    }

    public void ReleaseWanderingPoint(BaseActor actor)
    {
        if (_reservedPoints.Remove(actor, out var point))
        {
            point.SetReserve(null);
        }
    }

    public bool IsReservedWanderingPoint(BaseActor actor, int groupId) => GetReservedPoint(actor)?.GroupId == groupId;

    /// <summary>The group is crowded, or has no points at all.</summary>
    public bool IsHalfOver(int groupId) =>
        Count(groupId) is var (areas, points, reserved) && (areas == 0 || Math.Clamp(reserved / (float)points, 0, 1) >= ConstantValue.LIMIT_WANDERING_RESERVED_RATE);

    public int GetEmptyWanderingPoint(int groupId) => Count(groupId) is var (_, points, reserved) ? points - reserved : 0;

    /// <summary>Points for each one that is taken: the higher, the emptier.</summary>
    public float GetReservedRatio(int groupId) => Count(groupId) is var (areas, points, reserved) && areas > 0 ? points / (float)reserved : 1;

    /// <summary>Where a walking traveler stops next: near, in its own group while there is room, otherwise behind a gate.</summary>
    public WanderingPoint? FindWanderingPoint(BaseActor actor)
    {
        if (actor.PrivateData is not { } data)
        {
            return null;
        }

        var target = actor.Object.Position + _GetRandDirect() * (actor.StaysNear ? ShortStroll : data.statData.wandering_range);
        actor.StaysNear = false;
        if ((_FindWanderingPoint(actor.CurNavGroupId, target, false) ?? _FindEmptyWanderingPoint(actor.CurNavGroupId, actor)) is { } near)
        {
            return near;
        }

        if (_linkedNavGroupIds.TryGetValue(actor.CurNavGroupId, out var links))
        {
            foreach (var group in links)
            {
                if (_FindWanderingPoint(group, target, true) is { } far)
                {
                    return far;
                }
            }
        }

        return null;
    }

    /// <summary>A new place covers points of the places before it.</summary>
    public void RemoveOverlapWanderingPointsByPlace(int placeId)
    {
        foreach (var area in _wanderingAreas.FindAll(area => area.placeId == placeId))
        {
            RemovePoints(area.Object.Position, area.range, other => other.placeId < placeId);
        }
    }

    /// <summary>Nobody wanders inside that circle any more.</summary>
    public void RemoveAbutmentWanderingPointsByTarget(Vector3 targetPosition, float targetRadius) => RemovePoints(targetPosition, targetRadius, static _ => true);

    /// <summary>Any way over level ground, at most one unit long.</summary>
    private static Vector3 _GetRandDirect() => Chance.InCircle() is var way ? new Vector3(way.X, 0, way.Y) : default;

    private void RemovePoints(Vector3 place, float radius, Predicate<WanderingArea> which)
    {
        foreach (var area in _wanderingAreas.FindAll(which))
        {
            if (Vector3.Distance(area.Object.Position, place) <= area.range + radius)
            {
                _RemoveOverlapWanderingListPoint(area, place, radius);
            }
        }
    }

    private static void _RemoveOverlapWanderingListPoint(WanderingArea area, Vector3 targetPosition, float targetRadius)
    {
        var covered = area.wanderingPoints.FindAll(point => Vector3.Distance(point.GetWorldPosition(), targetPosition) < targetRadius);
        // First they are gone, then whoever stands there looks for another one.
        area.wanderingPoints.RemoveAll(covered.Contains);
        foreach (var point in covered)
        {
            LocalUserInfo.Instance.SaveLocalTravelUnusableWanderingData(point);
            point.Reserved?.LoseWanderingPoint();
        }
    }

    private (int Areas, int Points, int Reserved) Count(int groupId)
    {
        var (areas, points, reserved) = (0, 0, 0);
        foreach (var area in _wanderingAreas)
        {
            if (area.groupIndex == groupId)
            {
                (areas, points, reserved) = (areas + 1, points + area.WanderingPointCount, reserved + area.CurrentReservedCount);
            }
        }

        return (areas, points, reserved);
    }

    /// <param name="force">Takes a crowded area, too; otherwise the fuller one is, the more often it is passed over.</param>
    private WanderingPoint? _FindWanderingPoint(int groupId, Vector3 target, bool force)
    {
        _nearAreas.Clear();
        _target = target;
        foreach (var area in _wanderingAreas)
        {
            if (area.groupIndex == groupId)
            {
                Insert(area);
            }
        }

        var patience = Chance.Share;
        foreach (var area in _nearAreas)
        {
            if ((force || !area.IsHalfOver || patience >= area.CurrentReservedRatio * 0.5f) && area.GetNearestWanderingPoint(target) is { } point)
            {
                return point;
            }
        }

        return null;
    }

    /// <summary>The nearest first, equal ones in the order in which they came.</summary>
    private void Insert(WanderingArea area)
    {
        var (distance, at) = (Vector3.DistanceSquared(area.Object.Position, _target), _nearAreas.Count);
        while (at > 0 && Vector3.DistanceSquared(_nearAreas[at - 1].Object.Position, _target) > distance)
        {
            at--;
        }

        _nearAreas.Insert(at, area);
    }

    /// <summary>Where most room is, or everybody would gather in the first area. Somebody may stand on all free points there: then in the next one.</summary>
    private WanderingPoint? _FindEmptyWanderingPoint(int groupId, BaseActor actor)
    {
        _nearAreas.Clear();
        foreach (var area in _wanderingAreas)
        {
            if (area.groupIndex == groupId)
            {
                var at = _nearAreas.Count;
                while (at > 0 && _nearAreas[at - 1].CurrentReservedRatio > area.CurrentReservedRatio)
                {
                    at--;
                }

                _nearAreas.Insert(at, area);
            }
        }

        foreach (var area in _nearAreas)
        {
            if (area.GetRandPoint(IsTaken) is { } point)
            {
                ReservedWanderingPoint(point, actor);
                return point;
            }
        }

        return null;
    }

    private bool IsTaken(Vector3 place)
    {
        foreach (var actor in _actors)
        {
            if (Vector3.Distance(actor.RestingPoint, place) < Elbows)
            {
                return true;
            }
        }

        return false;
    }
}
