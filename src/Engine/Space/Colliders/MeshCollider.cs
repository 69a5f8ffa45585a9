using System.Numerics;

namespace Tindra.Engine;

/// <summary>The triangles of a mesh: ground, mostly. Two of them never touch each other.</summary>
public sealed class MeshCollider : Collider
{
    private Mesh? _mesh;

    public MeshCollider()
    {
    }

    public MeshCollider(Mesh mesh) => _mesh = mesh;

    public Mesh? Mesh
    {
        get => _mesh;
        set
        {
            _mesh = value;
            ShapeChanged();
        }
    }

    protected override Bounds Shape => _mesh?.Bounds ?? default;

    internal override float Hit(Vector3 from, Vector3 along) => _mesh is null ? float.PositiveInfinity : TriangleTree.Of(_mesh).Hit(from, along);

    internal bool Meets<T>(T shape, Bounds around) where T : IConvex
    {
        if (_mesh is null || !Matrix4x4.Invert(Object.World, out var back))
        {
            return false;
        }

        return TriangleTree.Of(_mesh).Any(around.Moved(back), Object.World, shape);
    }
}
