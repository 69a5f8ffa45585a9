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
    /// <param name="clearing">Lets everything else go: only what it keeps is in the way.</param>
    /// <returns>How far one sees from one point towards the other; infinitely far when nothing is in the way.</returns>
    public static float Reach(Vector3 from, Vector3 to, SceneObject? without = null, Clearing? clearing = null)
    {
        var length = Vector3.Distance(from, to);
        var nearest = length;
        var way = (to - from) / length;
        foreach (var model in Host.Current.Scenery.Models)
        {
            if (model is BodyModel || !model.Chosen || model.Mesh is not { } mesh || clearing is not null && mesh.Things.Length == 1 && !clearing.Keeps(model, 0) || !(BoxCollider.BoxHit(model.Bounds, from, way) <= nearest)
                || !model.ShadesGround && (Vector3.Distance(model.Bounds.Min, model.Bounds.Max) < Small || model.Faded > 0.5f || model.Object.IsPartOf(without)) || !Matrix4x4.Invert(model.Object.World, out var back))
            {
                continue;
            }

            // Lengths along the way stay what they are, since it is stretched with the space.
            // A tree of the triangles would take longer to build than all looks together.
            var seen = Array.Find(mesh.Coarser ?? [], static coarse => coarse is not null) ?? mesh;
            nearest = Hit(model, seen, Vector3.Transform(from, back), Vector3.TransformNormal(way, back), nearest, clearing);
        }

        return nearest < length ? nearest : float.PositiveInfinity;
    }

    private static float Hit(MeshModel model, Mesh mesh, Vector3 from, Vector3 way, float length, Clearing? clearing)
    {
        var (vertices, indices) = (mesh.Vertices, mesh.Indices);
        for (var i = 0; i + 2 < indices.Length; i += 3)
        {
            var hit = TriangleTree.Triangle(from, way, vertices[indices[i]].Position, vertices[indices[i + 1]].Position, vertices[indices[i + 2]].Position);
            if (hit < length && clearing?.Keeps(model, vertices[indices[i]].Thing) != false)
            {
                length = hit;
            }
        }

        return length;
    }
}
