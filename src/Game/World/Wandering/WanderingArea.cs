using Brambleworks.Interaction;

/// <summary>A round piece of ground with places where idle travelers stop.</summary>
public partial class WanderingArea : Component
{
    /// <summary>The connected ground that it is a part of.</summary>
    internal int groupIndex = 1;

    internal int placeId;

    /// <summary>Its number within the place.</summary>
    internal int areaId;

    internal float range = 5;
    internal List<WanderingPoint> wanderingPoints = [];

    /// <summary>Points under decorations, until those are taken away.</summary>
    private readonly List<WanderingPoint> unavailablePoints = [];

    public int WanderingPointCount => wanderingPoints.Count;

    public int CurrentReservedCount
    {
        get
        {
            var count = 0;
            foreach (var point in wanderingPoints)
            {
                count += point.Reserved is null ? 0 : 1;
            }

            return count;
        }
    }

    public int EmptyWanderingPointCount => WanderingPointCount - CurrentReservedCount;

    /// <summary>0 to 1. Without points it is full.</summary>
    public float CurrentReservedRatio => WanderingPointCount == 0 ? 1 : Math.Clamp(CurrentReservedCount / (float)WanderingPointCount, 0, 1);

    /// <summary>Crowded.</summary>
    public bool IsHalfOver => CurrentReservedCount >= ConstantValue.LIMIT_WANDERING_RESERVED_RATE * WanderingPointCount;

    public WanderingPoint? GetNearestWanderingPoint(Vector3 point)
    {
        var (nearest, best) = ((WanderingPoint?)null, float.PositiveInfinity);
        foreach (var one in wanderingPoints)
        {
            if (one.Reserved is null && Vector3.DistanceSquared(one.GetWorldPosition(), point) is var distance && distance < best)
            {
                (nearest, best) = (one, distance);
            }
        }

        return nearest;
    }

    /// <summary>Any free one: the first of the list.</summary>
    /// <param name="isTaken">Somebody may still stand where nobody stops any more.</param>
    public WanderingPoint? GetRandPoint(Predicate<Vector3> isTaken) => wanderingPoints.Find(point => point.Reserved is null && !isTaken(point.GetWorldPosition()));

    /// <summary>Something was put on the ground there.</summary>
    public void CheckUnavailableWanderingPoint(Predicate<Vector3> isCovered) => Move(wanderingPoints, unavailablePoints, isCovered);

    /// <summary>It was taken away.</summary>
    public void ActiveUnabailableWanderingPoint(Predicate<Vector3> isFree) => Move(unavailablePoints, wanderingPoints, isFree);

    /// <summary>Sends everybody off and forgets the points.</summary>
    public void ClearPoint()
    {
        foreach (var point in wanderingPoints.ToArray())
        {
            point.Reserved?.Release();
        }

        wanderingPoints.Clear();
    }

    public void RemovePoint(int index)
    {
        if (wanderingPoints.FindIndex(point => point.pointId == index) is >= 0 and var at)
        {
            wanderingPoints.RemoveAt(at);
        }
    }

    protected override void OnEnabled()
    {
        foreach (var point in wanderingPoints)
        {
            point.Init(this);
        }

        if (LocalUserInfo.CheckInstance)
        {
            var save = LocalUserInfo.Instance;
            wanderingPoints.RemoveAll(point => save.GetLocalTravelUnusableWanderingData(placeId, areaId, point.pointId) is not null);
        }

        InteractiveObjectManager.Instance.AddWonderingArea(this);
    }

    protected override void OnDisabled()
    {
        if (InteractiveObjectManager.CheckInstance)
        {
            InteractiveObjectManager.Instance.RemoveWonderingArea(this);
        }
    }

    private static void Move(List<WanderingPoint> from, List<WanderingPoint> to, Predicate<Vector3> which)
    {
        for (var i = 0; i < from.Count; i++)
        {
            if (which(from[i].GetWorldPosition()))
            {
                to.Add(from[i]);
                from.RemoveAt(i--);
            }
        }
    }
}
