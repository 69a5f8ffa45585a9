using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>The ground, a piece for each place. They stand apart, so nobody walks from one to the next: crossings carry travelers over.</summary>
internal static class WorldGround
{
    private static readonly PlaceFacts[] Wooden = Array.FindAll(PlaceMap.All, static place => place.HasBoards), Snowy = Array.FindAll(PlaceMap.All, static place => place.HasSnow);

    private static readonly Lazy<WalkData>[] Pieces = Array.ConvertAll(PlaceMap.All, static place => new Lazy<WalkData>(() => Ground(place)));

    /// <summary>The ground of all places up to this one. Places after it are not built for it.</summary>
    public static WalkData[] UpTo(int place) => [.. Pieces.Take(place).AsParallel().AsOrdered().Select(static piece => piece.Value)];

    /// <summary>On a raised floor of wood: a jetty, a platform.</summary>
    public static bool IsBoards(Vector3 at)
    {
        foreach (var place in Wooden)
        {
            var own = at - place.Center;
            if (MathF.Abs(own.X) < place.Width && MathF.Abs(own.Z) < place.Depth && IsFloor(place.Model(), own))
            {
                return true;
            }
        }

        return false;
    }

    public static bool IsSnow(Vector3 at)
    {
        foreach (var place in Snowy)
        {
            var own = at - place.Center;
            if (MathF.Abs(own.X) < place.Width && MathF.Abs(own.Z) < place.Depth)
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

    private static WalkData Ground(PlaceFacts place)
    {
        var (model, near, far) = (place.Model(), new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        foreach (var corner in model.Edge())
        {
            near = Vector2.Min(near, new Vector2(corner.X, corner.Z));
            far = Vector2.Max(far, new Vector2(corner.X, corner.Z));
        }

        var middle = new Vector2(place.Center.X, place.Center.Z);
        return WalkData.From(middle + near - Vector2.One, middle + far + Vector2.One, place.Step, Height);

        float? Height(float x, float z)
        {
            var (ownX, ownZ) = (x - middle.X, z - middle.Y);
            return model.IsWalkable(ownX, ownZ) ? place.Center.Y + model.Height(ownX, ownZ) : null;
        }
    }
}
