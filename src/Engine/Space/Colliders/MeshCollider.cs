using System.Numerics;

namespace Tindra.Engine;

/// <summary>The triangles of a mesh: ground, mostly. Two of them never touch each other.</summary>
public sealed class MeshCollider(Mesh mesh) : Collider
{
    protected override Bounds Shape => mesh.Bounds;

    internal override float Hit(Vector3 from, Vector3 along) => TriangleTree.Of(mesh).Hit(from, along);

    internal bool Meets<T>(T shape, Bounds around) where T : IConvex =>
        Matrix4x4.Invert(Object.World, out var back) && TriangleTree.Of(mesh).Any(around.Moved(back), Object.World, shape);
}
