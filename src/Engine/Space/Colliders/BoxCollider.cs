/*
 * Tests a box against rays in its object's own space, and gives its farthest corner in world space
 * for tests against convex shapes. Both setters call ShapeChanged, so that the world bounds are
 * worked out anew when next read. Rays go through BoxHit, which TriangleTree also uses to pass
 * over branches.
 */
using System.Numerics;

namespace Tindra.Engine;

public sealed class BoxCollider : Collider, IConvex
{
    private Vector3 _center;
    private Vector3 _size = Vector3.One;

    public Vector3 Center
    {
        get => _center;
        set
        {
            _center = value;
            ShapeChanged();
        }
    }

    public Vector3 Size
    {
        get => _size;
        set
        {
            _size = value;
            ShapeChanged();
        }
    }

    protected override Bounds Shape => Bounds.Around(_center, Vector3.Abs(_size));

    Vector3 IConvex.Middle => Object.ToWorld(_center);

    Vector3 IConvex.Farthest(Vector3 direction)
    {
        var world = Object.World;
        // Dots with the world's rows weigh the direction along the box's own axes; their signs
        // alone pick the corner.
        var local = new Vector3(
            Vector3.Dot(direction, new Vector3(world.M11, world.M12, world.M13)),
            Vector3.Dot(direction, new Vector3(world.M21, world.M22, world.M23)),
            Vector3.Dot(direction, new Vector3(world.M31, world.M32, world.M33)));
        return Vector3.Transform(_center + new Vector3(Side(local.X), Side(local.Y), Side(local.Z)) * Vector3.Abs(_size), world);

        static float Side(float value) => value < 0 ? -0.5f : 0.5f;
    }

    internal override float Hit(Vector3 from, Vector3 along) => BoxHit(Shape, from, along);

    internal static float BoxHit(Bounds box, Vector3 from, Vector3 along)
    {
        // Enter starts at 0: a start inside gives 0, a box behind gives infinity.
        var (enter, leave) = (0f, float.PositiveInfinity);
        for (var axis = 0; axis < 3; axis++)
        {
            if (along[axis] == 0)
            {
                if (from[axis] < box.Min[axis] || from[axis] > box.Max[axis])
                {
                    return float.PositiveInfinity;
                }

                continue;
            }

            // From 0 along 2, a box from 1 to 3 gives 0.5 and 1.5; a negative direction swaps
            // them.
            var (near, far) = ((box.Min[axis] - from[axis]) / along[axis], (box.Max[axis] - from[axis]) / along[axis]);
            enter = MathF.Max(enter, MathF.Min(near, far));
            leave = MathF.Min(leave, MathF.Max(near, far));
        }

        return enter <= leave ? enter : float.PositiveInfinity;
    }
}
