using System.Numerics;
using System.Runtime.CompilerServices;

namespace Tindra.Engine;

/// <summary>Finds the triangles of a mesh near a ray or a box. Made once for each mesh and never changed.</summary>
public sealed class TriangleTree
{
    private const int Few = 4;
    private static readonly ConditionalWeakTable<Mesh, TriangleTree> Known = [];
    private readonly Mesh _mesh;

    /// <summary>Three for each triangle, those of a branch side by side.</summary>
    private readonly int[] _corners;
    private readonly List<Branch> _branches = [];

    private TriangleTree(Mesh mesh)
    {
        (_mesh, _corners) = (mesh, [.. mesh.Indices]);
        if (_corners.Length > 0)
        {
            Split(0, _corners.Length / 3);
        }
    }

    /// <param name="Next">The second half of a branch, or 0 for a leaf; the first half follows the branch itself.</param>
    private readonly record struct Branch(Bounds Box, int First, int Count, int Next);

    public static TriangleTree Of(Mesh mesh) => Known.GetValue(mesh, static found => new TriangleTree(found));

    /// <summary>How far along the ray the nearest triangle lies, or infinity. Both sides of a triangle count.</summary>
    public float Hit(Vector3 from, Vector3 along)
    {
        var nearest = float.PositiveInfinity;
        Span<int> stack = stackalloc int[64];
        var left = _branches.Count > 0 ? 1 : 0;
        while (left > 0)
        {
            var at = stack[--left];
            var branch = _branches[at];
            if (BoxCollider.BoxHit(branch.Box, from, along) >= nearest)
            {
                continue;
            }

            if (branch.Next > 0)
            {
                stack[left++] = branch.Next;
                stack[left++] = at + 1;
                continue;
            }

            for (var i = branch.First; i < branch.First + branch.Count; i++)
            {
                nearest = MathF.Min(nearest, Triangle(from, along, Corner(i * 3), Corner(i * 3 + 1), Corner(i * 3 + 2)));
            }
        }

        return nearest;
    }

    /// <summary>The highest surface above or below a place, for grounds that are looked at from above.</summary>
    public float? HeightAt(float x, float z)
    {
        if (_branches.Count == 0)
        {
            return null;
        }

        var top = _branches[0].Box.Max.Y + 1;
        var way = Hit(new Vector3(x, top, z), -Vector3.UnitY);
        return float.IsFinite(way) ? top - way : null;
    }

    internal bool Any<T>(Bounds near, Matrix4x4 world, T shape) where T : IConvex
    {
        Span<int> stack = stackalloc int[64];
        var left = _branches.Count > 0 ? 1 : 0;
        while (left > 0)
        {
            var at = stack[--left];
            var branch = _branches[at];
            if (!branch.Box.Overlaps(near))
            {
                continue;
            }

            if (branch.Next > 0)
            {
                stack[left++] = branch.Next;
                stack[left++] = at + 1;
                continue;
            }

            for (var i = branch.First; i < branch.First + branch.Count; i++)
            {
                var triangle = new Triangle3(Vector3.Transform(Corner(i * 3), world), Vector3.Transform(Corner(i * 3 + 1), world), Vector3.Transform(Corner(i * 3 + 2), world));
                if (Overlap.Test(triangle, shape))
                {
                    return true;
                }
            }
        }

        return false;
    }

    private Vector3 Corner(int at) => _mesh.Vertices[_corners[at]].Position;

    /// <summary>How far along the ray it meets a triangle, from either side, or infinity.</summary>
    internal static float Triangle(Vector3 from, Vector3 along, Vector3 a, Vector3 b, Vector3 c)
    {
        var (first, second) = (b - a, c - a);
        var across = Vector3.Cross(along, second);
        var area = Vector3.Dot(first, across);
        if (MathF.Abs(area) < 1e-12f)
        {
            return float.PositiveInfinity;
        }

        var way = (from - a) / area;
        var u = Vector3.Dot(way, across);
        var turned = Vector3.Cross(way, first);
        var v = Vector3.Dot(along, turned);
        var hit = Vector3.Dot(second, turned);
        // Edges belong to both neighbors, so that no ray slips through a seam.
        return u < -1e-5f || v < -1e-5f || u + v > 1 + 1e-5f || hit < 0 ? float.PositiveInfinity : hit;
    }

    private void Split(int first, int count)
    {
        Vector3 min = Corner(first * 3), max = min;
        for (var i = first * 3; i < (first + count) * 3; i++)
        {
            min = Vector3.Min(min, Corner(i));
            max = Vector3.Max(max, Corner(i));
        }

        var box = new Bounds(min, max);
        var place = _branches.Count;
        _branches.Add(new Branch(box, first, count, 0));
        if (count <= Few)
        {
            return;
        }

        var size = box.Size;
        var axis = size.X >= size.Y && size.X >= size.Z ? 0 : size.Y >= size.Z ? 1 : 2;
        var order = new (float Key, int A, int B, int C)[count];
        for (var i = 0; i < count; i++)
        {
            var at = (first + i) * 3;
            order[i] = (Corner(at)[axis] + Corner(at + 1)[axis] + Corner(at + 2)[axis], _corners[at], _corners[at + 1], _corners[at + 2]);
        }

        Array.Sort(order, static (one, other) => one.Key.CompareTo(other.Key));
        for (var i = 0; i < count; i++)
        {
            (_corners[(first + i) * 3], _corners[(first + i) * 3 + 1], _corners[(first + i) * 3 + 2]) = (order[i].A, order[i].B, order[i].C);
        }

        Split(first, count / 2);
        _branches[place] = new Branch(box, first, count, _branches.Count);
        Split(first + count / 2, count - count / 2);
    }
}
