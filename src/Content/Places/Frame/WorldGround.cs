using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>The ground of all places as one graph. Places stand apart, so nobody walks from one to the next: crossings carry travelers over.</summary>
internal static class WorldGround
{
    // Between two points of the graph, in world units.
    private const float Cell = 0.5f;

    private static readonly PlaceFacts[] Wooden = Array.FindAll(PlaceMap.Built, static place => place.HasBoards);

    private static readonly Lazy<WalkData> All = new(static () =>
    {
        var places = PlaceMap.Built.AsParallel().AsOrdered().Select(static place => (Middle: place.Center, Model: place.Model!())).ToArray();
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

    /// <summary>On a raised floor of wood: a jetty, a platform.</summary>
    public static bool IsBoards(Vector3 at)
    {
        foreach (var place in Wooden)
        {
            var own = at - place.Center;
            if (MathF.Abs(own.X) < place.Width && MathF.Abs(own.Z) < place.Depth && IsFloor(place.Model!(), own))
            {
                return true;
            }
        }

        return false;
    }

    private static bool IsFloor(PlaceModel model, Vector3 own)
    {
        foreach (var floor in model.Floors)
        {
            if (floor(own.X, own.Z) is not null)
            {
                return true;
            }
        }

        return false;
    }
}
