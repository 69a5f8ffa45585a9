using Brambleworks.Interaction;
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Where idle travelers stop, laid out over the free ground of a place.</summary>
internal static class Strolls
{
    // World units around whatever reaches over the ground.
    private const float Reaches = 0.9f;

    /// <param name="model">The ground.</param>
    /// <param name="group">Its group.</param>
    /// <param name="place">Its number.</param>
    /// <param name="area">The number of this circle within the place.</param>
    /// <param name="x">Middle of the circle, in the place.</param>
    /// <param name="z">Middle of the circle, in the place.</param>
    /// <param name="range">Radius of the circle.</param>
    /// <param name="apart">Distance between two points; two travelers who lie need 1.8.</param>
    /// <param name="except">One can walk there, but something reaches over the ground.</param>
    public static SceneObject Over(PlaceModel model, int group, int place, int area, float x, float z, float range, float apart = 2.2f, params Vector2[] except)
    {
        var middle = model.Land.At(x, z);
        var points = new List<WanderingPoint>();
        var rows = (int)(range / apart);
        for (var row = -rows; row <= rows; row++)
        {
            for (var column = -rows - 1; column <= rows; column++)
            {
                // Every second row is moved by half, and nothing lies quite in line.
                var (dx, dz) = ((column + (row & 1) * 0.5f) * apart + 0.35f * MathF.Sin(row * 2.4f + column), row * apart * 0.87f + 0.35f * MathF.Cos(column * 1.9f + row));
                if (dx * dx + dz * dz <= range * range && IsFree(model, x + dx, z + dz) && !Array.Exists(except, point => Vector2.Distance(point, new(x + dx, z + dz)) < Reaches))
                {
                    points.Add(new WanderingPoint(place, area, points.Count, model.At(x + dx, z + dz) - middle));
                }
            }
        }

        return new SceneObject($"Stroll {area}", new WanderingArea { groupIndex = group, placeId = place, areaId = area, range = range, wanderingPoints = Mixed(points) }) { LocalPosition = middle };
    }

    /// <summary>The first free point is taken when travelers are dealt out: neighbors must not follow each other.</summary>
    public static List<WanderingPoint> Mixed(List<WanderingPoint> points) => [.. points.OrderBy(static point => point.pointId * 0.618034f % 1)];

    /// <summary>Nobody stops where somebody else comes to do something.</summary>
    /// <param name="life">Strolls and spots of one place.</param>
    public static void KeepClear(SceneObject life)
    {
        const float room = 1.15f;
        var taken = life.AllBelow<ActionSpot>().Where(static spot => spot is not AttractiveSpot).Select(static spot => spot.Object.Position).ToArray();
        foreach (var area in life.AllBelow<WanderingArea>())
        {
            var middle = area.Object.Position;
            area.wanderingPoints.RemoveAll(point => Array.Exists(taken, spot => Flat(spot - middle - point.position).Length() < room));
        }

        static Vector2 Flat(Vector3 way) => new(way.X, way.Z);
    }

    /// <summary>Nobody rests with an arm in a lamp post.</summary>
    private static bool IsFree(PlaceModel model, float x, float z)
    {
        const float arm = 0.42f;
        return model.IsWalkable(x, z) && model.IsWalkable(x + arm, z) && model.IsWalkable(x - arm, z) && model.IsWalkable(x, z + arm) && model.IsWalkable(x, z - arm);
    }
}
