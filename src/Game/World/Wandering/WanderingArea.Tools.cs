/// <summary>Ways to fill an area while a place is made.</summary>
public partial class WanderingArea
{
    /// <summary>Rays start so far above the area.</summary>
    private const float RayHeight = 10;

    /// <summary>Distance between two points of the grid.</summary>
    internal float leastDistance = 0.5f;

    /// <summary>The points are laid onto it.</summary>
    internal MeshModel? floor;

    /// <summary>How far points stray from the grid, as a share of <see cref="leastDistance"/>.</summary>
    internal float randomRatio;

    /// <summary>Fills the area with new points, as far as the floor reaches.</summary>
    public void UpdateArea()
    {
        if (floor?.Mesh is null)
        {
            return;
        }

        wanderingPoints.Clear();
        var steps = (int)MathF.Floor(range / leastDistance) * 2;
        for (var i = 0; i <= steps; i++)
        {
            for (var j = 0; j <= steps; j++)
            {
                var x = leastDistance * (i + Chance.Range(-randomRatio, randomRatio)) - range;
                var z = leastDistance * (j + Chance.Range(-randomRatio, randomRatio)) - range;
                if (x * x + z * z <= range * range && OnFloor(new Vector3(x, 0, z)) is { } point && point.Length() <= range)
                {
                    wanderingPoints.Add(new WanderingPoint(placeId, areaId, wanderingPoints.Count, point));
                }
            }
        }
    }

    /// <summary>Numbers the points anew and lays them onto the floor.</summary>
    public void RefreshInfo()
    {
        if (floor?.Mesh is null)
        {
            return;
        }

        for (var i = 0; i < wanderingPoints.Count; i++)
        {
            var point = wanderingPoints[i];
            (point.placeId, point.areaId, point.pointId) = (placeId, areaId, i);
            point.position = OnFloor(point.position) ?? point.position;
        }
    }

    public void AddPoint() => wanderingPoints.Add(new WanderingPoint(placeId, areaId, wanderingPoints.Count, new Vector3(0.5f, 0, 0)));

    private Vector3? OnFloor(Vector3 local)
    {
        var (place, ground) = (Object.ToWorld(local) + new Vector3(0, RayHeight, 0), floor!.Object);
        var (from, to) = (ground.ToLocal(place), ground.ToLocal(place - Vector3.UnitY));
        var distance = TriangleTree.Of(floor.Mesh!).Hit(from, to - from);
        return float.IsFinite(distance) ? Object.ToLocal(place - new Vector3(0, distance, 0)) : null;
    }
}
