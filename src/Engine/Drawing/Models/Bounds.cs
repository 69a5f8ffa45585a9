/*
 * Keeps an axis-aligned box as its two corners and works out everything else from them, for tests
 * of what is near or overlaps.
 */
using System.Numerics;

namespace Tindra.Engine;

/// <summary>An upright box. The default one is empty.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    public Vector3 Center => (Min + Max) / 2;

    public Vector3 Size => Max - Min;

    /// <summary>Half of its size.</summary>
    public Vector3 Extents => (Max - Min) / 2;

    public static Bounds Around(Vector3 center, Vector3 size) => new(center - size / 2, center + size / 2);

    /// <summary>
    /// The minimum equals Min only if no coordinate lies below it, and likewise for Max, so points
    /// on the faces count as inside.
    /// </summary>
    public bool Contains(Vector3 point) => Vector3.Min(point, Min) == Min && Vector3.Max(point, Max) == Max;

    public bool Overlaps(Bounds other) =>
        Min.X <= other.Max.X && Max.X >= other.Min.X && Min.Y <= other.Max.Y && Max.Y >= other.Min.Y && Min.Z <= other.Max.Z && Max.Z >= other.Min.Z;

    public Bounds With(Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>The nearest point of the box.</summary>
    public Vector3 Nearest(Vector3 point) => Vector3.Clamp(point, Min, Max);

    /// <summary>The upright box around this one after a move.</summary>
    public Bounds Moved(in Matrix4x4 by)
    {
        var extents = Extents;
        // Each row is where one axis of the box goes; the absolute parts add up to the farthest
        // corner. Extents of 1 turned 45 degrees about Y reach 0.71 + 0.71 = 1.41 along X.
        var reach = Vector3.Abs(new Vector3(by.M11, by.M12, by.M13)) * extents.X
            + Vector3.Abs(new Vector3(by.M21, by.M22, by.M23)) * extents.Y
            + Vector3.Abs(new Vector3(by.M31, by.M32, by.M33)) * extents.Z;
        var center = Vector3.Transform(Center, by);
        return new Bounds(center - reach, center + reach);
    }
}
