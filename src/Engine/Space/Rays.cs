using System.Numerics;

namespace Tindra.Engine;

public readonly record struct RayHit(Collider Collider, Vector3 Point, float Distance)
{
    public SceneObject Object => Collider.Object;

    public Bounds Bounds => Collider.Bounds;
}

/// <summary>What a ray meets: all colliders of live objects, where they stand now. Masks are those of <see cref="Layers"/>.</summary>
public static class Rays
{
    /// <summary>Fills the list with every hit, nearest first.</summary>
    public static void All(Ray ray, List<RayHit> hits, float length = float.PositiveInfinity, int mask = Layers.All)
    {
        hits.Clear();
        foreach (var collider in Host.Current.Contacts.Colliders)
        {
            if (Cast(collider, ray, length, mask) is not { } hit)
            {
                continue;
            }

            var at = hits.Count;
            while (at > 0 && hits[at - 1].Distance > hit.Distance)
            {
                at--;
            }

            hits.Insert(at, hit);
        }
    }

    public static bool Nearest(Ray ray, out RayHit nearest, float length = float.PositiveInfinity, int mask = Layers.All)
    {
        nearest = default;
        var found = false;
        foreach (var collider in Host.Current.Contacts.Colliders)
        {
            if (Cast(collider, ray, length, mask) is { } hit)
            {
                (nearest, length, found) = (hit, hit.Distance, true);
            }
        }

        return found;
    }

    private static RayHit? Cast(Collider collider, Ray ray, float length, int mask)
    {
        if ((mask & 1 << collider.Object.Layer) == 0
            || !(BoxCollider.BoxHit(collider.Bounds, ray.Origin, ray.Direction) <= length)
            || !Matrix4x4.Invert(collider.Object.World, out var back))
        {
            return null;
        }

        // Lengths along the ray stay what they are, since its direction is stretched with the space.
        var distance = collider.Hit(Vector3.Transform(ray.Origin, back), Vector3.TransformNormal(ray.Direction, back));
        return distance <= length && float.IsFinite(distance) ? new RayHit(collider, ray.At(distance), distance) : null;
    }
}
