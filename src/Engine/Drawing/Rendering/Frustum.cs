/*
 * Culls boxes and spheres: the constructor cuts six planes from a view-projection matrix, and a
 * shape passes unless it lies wholly behind one of them.
 */
using System.Numerics;

namespace Tindra.Engine;

/// <summary>What a camera sees: six planes that look inwards.</summary>
internal readonly struct Frustum
{
    private readonly Vector4 _left, _right, _bottom, _top, _near, _far;

    public Frustum(in Matrix4x4 viewProjection)
    {
        var m = viewProjection;
        // Each column gives one clip coordinate, so -w <= x <= w becomes the planes w + x and w -
        // x. Depth must run from -w to w.
        Vector4 x = new(m.M11, m.M21, m.M31, m.M41), y = new(m.M12, m.M22, m.M32, m.M42), z = new(m.M13, m.M23, m.M33, m.M43), w = new(m.M14, m.M24, m.M34, m.M44);
        (_left, _right, _bottom, _top, _near, _far) = (w + x, w - x, w + y, w - y, w + z, w - z);
    }

    /// <summary>Never misses what is visible; a box beside a corner may pass.</summary>
    public bool Sees(in Bounds box) =>
        Reaches(_left, box) && Reaches(_right, box) && Reaches(_bottom, box) && Reaches(_top, box) && Reaches(_near, box) && Reaches(_far, box);

    public bool Sees(Vector3 center, float radius) =>
        Reaches(_left, center, radius) && Reaches(_right, center, radius) && Reaches(_bottom, center, radius)
        && Reaches(_top, center, radius) && Reaches(_near, center, radius) && Reaches(_far, center, radius);

    /// <summary>
    /// Tests only the corner farthest along the plane's normal, picked axis by axis.
    /// </summary>
    private static bool Reaches(Vector4 plane, in Bounds box) =>
        MathF.Max(box.Min.X * plane.X, box.Max.X * plane.X) + MathF.Max(box.Min.Y * plane.Y, box.Max.Y * plane.Y)
        + MathF.Max(box.Min.Z * plane.Z, box.Max.Z * plane.Z) + plane.W >= 0;

    /// <summary>
    /// The planes are not normalized, so the radius is scaled by the normal's length like the dot
    /// product.
    /// </summary>
    private static bool Reaches(Vector4 plane, Vector3 center, float radius) =>
        Vector4.Dot(plane, new Vector4(center, 1)) + radius * new Vector3(plane.X, plane.Y, plane.Z).Length() >= 0;
}
