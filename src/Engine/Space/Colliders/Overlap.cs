using System.Numerics;

namespace Tindra.Engine;

/// <summary>A shape without dents, told by its farthest point in each direction. All in world space.</summary>
internal interface IConvex
{
    Vector3 Middle { get; }

    Vector3 Farthest(Vector3 direction);
}

internal readonly record struct Triangle3(Vector3 A, Vector3 B, Vector3 C) : IConvex
{
    public Vector3 Middle => (A + B + C) / 3;

    public Vector3 Farthest(Vector3 direction)
    {
        var (a, b, c) = (Vector3.Dot(A, direction), Vector3.Dot(B, direction), Vector3.Dot(C, direction));
        return a >= b && a >= c ? A : b >= c ? B : C;
    }
}

/// <summary>
/// Whether two convex shapes share a point: then their difference holds the origin. Gilbert, Johnson and Keerthi's way:
/// corners of the difference are picked, each farther towards the origin, until they enclose it or cannot reach it.
/// </summary>
internal static class Overlap
{
    private const int MostSteps = 32;

    public static bool Test<TOne, TOther>(TOne one, TOther other) where TOne : IConvex where TOther : IConvex
    {
        Vector3 b = default, c = default, d = default;
        var corners = 0;
        var towards = other.Middle - one.Middle;
        if (towards.LengthSquared() < 1e-12f)
        {
            return true;
        }

        for (var step = 0; step < MostSteps; step++)
        {
            var a = one.Farthest(towards) - other.Farthest(-towards);
            if (Vector3.Dot(a, towards) < 0)
            {
                return false;
            }

            var back = -a;
            switch (corners)
            {
                case 0:
                    (b, corners, towards) = (a, 1, back);
                    break;
                case 1:
                    (b, c, corners) = (a, b, 2);
                    towards = Across(c - b, back);
                    break;
                case 2:
                    (b, c, d, corners, towards) = Triangle(a, b, c);
                    break;
                default:
                    if (Enclosed(a, ref b, ref c, ref d, ref corners, ref towards))
                    {
                        return true;
                    }

                    break;
            }

            // The origin lies on the corners found so far: the shapes just touch.
            if (towards.LengthSquared() < 1e-12f)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Square to an edge, towards the origin.</summary>
    private static Vector3 Across(Vector3 edge, Vector3 back) => Vector3.Cross(Vector3.Cross(edge, back), edge);

    private static (Vector3 B, Vector3 C, Vector3 D, int Corners, Vector3 Towards) Triangle(Vector3 a, Vector3 b, Vector3 c)
    {
        var back = -a;
        var face = Vector3.Cross(b - a, c - a);
        if (Vector3.Dot(Vector3.Cross(face, c - a), back) > 0)
        {
            return Vector3.Dot(c - a, back) > 0 ? (a, c, default, 2, Across(c - a, back)) : Edge(a, b);
        }

        if (Vector3.Dot(Vector3.Cross(b - a, face), back) > 0)
        {
            return Edge(a, b);
        }

        return Vector3.Dot(face, back) > 0 ? (a, b, c, 3, face) : (a, c, b, 3, -face);

        static (Vector3, Vector3, Vector3, int, Vector3) Edge(Vector3 a, Vector3 b) =>
            Vector3.Dot(b - a, -a) > 0 ? (a, b, default, 2, Across(b - a, -a)) : (a, default, default, 1, -a);
    }

    private static bool Enclosed(Vector3 a, ref Vector3 b, ref Vector3 c, ref Vector3 d, ref int corners, ref Vector3 towards)
    {
        if (Vector3.Dot(Vector3.Cross(b - a, c - a), -a) > 0)
        {
            (b, c, d, corners, towards) = Triangle(a, b, c);
            return false;
        }

        if (Vector3.Dot(Vector3.Cross(c - a, d - a), -a) > 0)
        {
            (b, c, d, corners, towards) = Triangle(a, c, d);
            return false;
        }

        if (Vector3.Dot(Vector3.Cross(d - a, b - a), -a) > 0)
        {
            (b, c, d, corners, towards) = Triangle(a, d, b);
            return false;
        }

        return true;
    }
}
