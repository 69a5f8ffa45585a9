using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>The ground of all places as one graph. Places stand apart, so nobody walks from one to the next: crossings carry travelers over.</summary>
public static class WorldGround
{
    // Between two points of the graph, in world units.
    private const float Cell = 0.5f;

    private static readonly Lazy<WalkData> All = new(static () =>
    {
        var places = BuiltPlaces.All.AsParallel().AsOrdered().Select(static place => (Middle: PlaceMap.Center(place.Id), Model: place.Model())).ToArray();
        Vector2 near = new(float.PositiveInfinity), far = new(float.NegativeInfinity);
        foreach (var (middle, model) in places)
        {
            foreach (var corner in model.Land.Outline())
            {
                near = Vector2.Min(near, new Vector2(middle.X + corner.X, middle.Z + corner.Z));
                far = Vector2.Max(far, new Vector2(middle.X + corner.X, middle.Z + corner.Z));
            }
        }

        return WalkData.From(near - Vector2.One, far + Vector2.One, Cell, Height);

        float? Height(float x, float z)
        {
            foreach (var (middle, model) in places)
            {
                var (ownX, ownZ) = (x - middle.X, z - middle.Z);
                if (model.IsWalkable(ownX, ownZ))
                {
                    return middle.Y + model.Height(ownX, ownZ);
                }
            }

            return null;
        }
    });

    public static WalkData Data => All.Value;

    /// <summary>Jetty and platform: the raised floors of the camp and the station. Those of other places are stone.</summary>
    public static bool IsBoards(Vector3 at) => IsFloor(at, 1, LampCamp.Model) || IsFloor(at, 3, LittleStation.Model);

    private static bool IsFloor(Vector3 at, int place, PlaceModel model)
    {
        var own = at - PlaceMap.Center(place);
        foreach (var floor in model.Floors)
        {
            if (floor(own.X, own.Z) is not null)
            {
                return true;
            }
        }

        return false;
    }

    public static IEnumerable<(int Place, PlaceModel Model)> Models => BuiltPlaces.All.Select(static place => (place.Id, place.Model()));
}
