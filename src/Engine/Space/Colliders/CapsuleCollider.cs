/*
 * Treats a capsule as two balls joined by a cylinder, all measured from Half, the way from the
 * middle to a ball's centre. Hit takes the nearest of the three in the object's own space, while
 * Farthest answers in world space for Overlap.
 */
using System.Numerics;

namespace Tindra.Engine;

/// <summary>An upright capsule, the shape of a body.</summary>
public sealed class CapsuleCollider : Collider, IConvex
{
    private Vector3 _center = new(0, 1, 0);
    private float _radius = 0.5f;
    private float _height = 2;

    public Vector3 Center
    {
        get => _center;
        set
        {
            _center = value;
            ShapeChanged();
        }
    }

    public float Radius
    {
        get => _radius;
        set
        {
            _radius = value;
            ShapeChanged();
        }
    }

    /// <summary>With both round ends. Less than two radii makes a ball.</summary>
    public float Height
    {
        get => _height;
        set
        {
            _height = value;
            ShapeChanged();
        }
    }

    /// <summary>
    /// With the first values this is 1 by 2 by 1.
    /// </summary>
    protected override Bounds Shape => Bounds.Around(_center, new Vector3(_radius, _radius + Half, _radius) * 2);

    Vector3 IConvex.Middle => Object.ToWorld(_center);

    /// <summary>
    /// Height 2 and radius 0.5 give 0.5; at 0 both balls coincide.
    /// </summary>
    private float Half => MathF.Max(0, _height / 2 - _radius);

    Vector3 IConvex.Farthest(Vector3 direction)
    {
        var world = Object.World;
        var up = new Vector3(world.M21, world.M22, world.M23);
        var scale = Vector3.Abs(Object.Scale);
        // Up keeps the object's vertical scale, so Half needs none of its own.
        var end = Vector3.Transform(_center, world) + up * (Vector3.Dot(up, direction) < 0 ? -Half : Half);
        var length = direction.Length();
        return length == 0 ? end : end + direction * (_radius * MathF.Max(scale.X, scale.Z) / length);
    }

    internal override float Hit(Vector3 from, Vector3 along)
    {
        var half = Half;
        // The ray's start as seen from the lower ball's centre, then from the upper's.
        var low = from - _center + new Vector3(0, half, 0);
        var high = from - _center - new Vector3(0, half, 0);
        var nearest = MathF.Min(Ball(low, along), Ball(high, along));
        if (half == 0)
        {
            return nearest;
        }

        // Without Y this is a circle seen from above; an upright ray has a = 0 and gets infinity.
        var side = Root(along.X * along.X + along.Z * along.Z, low.X * along.X + low.Z * along.Z, low.X * low.X + low.Z * low.Z - _radius * _radius);
        var height = low.Y + along.Y * side;
        // The endless cylinder counts only between the ball centres; an infinite side fails here
        // too, even as NaN.
        return height >= 0 && height <= half * 2 ? MathF.Min(nearest, side) : nearest;
    }

    private float Ball(Vector3 from, Vector3 along) => Root(along.LengthSquared(), Vector3.Dot(from, along), from.LengthSquared() - _radius * _radius);

    /// <summary>The first root of a·t² + 2b·t + c, when it lies ahead.</summary>
    private static float Root(float a, float b, float c)
    {
        var inside = b * b - a * c;
        if (a <= 0 || inside < 0)
        {
            return float.PositiveInfinity;
        }

        // Only the smaller root is tried, so a start inside the ball or circle gives infinity.
        var root = (-b - MathF.Sqrt(inside)) / a;
        return root >= 0 ? root : float.PositiveInfinity;
    }
}
