using System.Numerics;

namespace Tindra.Engine;

/// <summary>What stands between two points: land, houses, trees, lamps, but nobody who walks. Every face on the way is looked at, so ask now and then, not in each frame.</summary>
public static class Sight
{
    // Smaller things hide nothing, unless they are part of a place. World units from corner to corner.
    private const float Small = 1.6f;

    /// <param name="from">Where one looks from.</param>
    /// <param name="to">Where to.</param>
    /// <param name="without">It hides nothing itself, and neither does what it wears and holds.</param>
    /// <param name="lasting">Only what a <see cref="Clearing"/> never lets go: ground, and whatever is as wide.</param>
    /// <returns>How far one sees from one point towards the other; infinitely far when nothing is in the way.</returns>
    public static float Reach(Vector3 from, Vector3 to, SceneObject? without = null, bool lasting = false)
    {
        var length = Vector3.Distance(from, to);
        var nearest = length;
        var way = (to - from) / length;
        foreach (var model in Host.Current.Scenery.Models)
        {
            if (model is BodyModel || !model.Chosen || model.Mesh is not { } mesh || lasting && mesh.Things.Length == 1 && !Clearing.IsGround(model.Bounds) || !(BoxCollider.BoxHit(model.Bounds, from, way) <= nearest)
                || !model.ShadesGround && (Vector3.Distance(model.Bounds.Min, model.Bounds.Max) < Small || model.Faded > 0.5f || model.Object.IsPartOf(without)) || !Matrix4x4.Invert(model.Object.World, out var back))
            {
                continue;
            }

            // Lengths along the way stay what they are, since it is stretched with the space.
            // A tree of the triangles would take longer to build than all looks together.
            nearest = Hit(Array.Find(mesh.Coarser ?? [], static coarse => coarse is not null) ?? mesh, Vector3.Transform(from, back), Vector3.TransformNormal(way, back), nearest, lasting);
        }

        return nearest < length ? nearest : float.PositiveInfinity;
    }

    private static float Hit(Mesh mesh, Vector3 from, Vector3 way, float length, bool lasting)
    {
        var (vertices, indices) = (mesh.Vertices, mesh.Indices);
        for (var i = 0; i + 2 < indices.Length; i += 3)
        {
            if (!lasting || vertices[indices[i]].Thing == 0)
            {
                length = MathF.Min(length, TriangleTree.Triangle(from, way, vertices[indices[i]].Position, vertices[indices[i + 1]].Position, vertices[indices[i + 2]].Position));
            }
        }

        return length;
    }
}
