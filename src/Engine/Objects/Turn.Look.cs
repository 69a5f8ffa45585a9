using System.Numerics;

namespace Tindra.Engine;

public static partial class Turn
{
    /// <summary>Looks along a direction, head up. Without a direction the old rotation stays, so somebody who stands on the target faces it.</summary>
    public static Quaternion Look(Vector3 along, Quaternion old)
    {
        var level = MathF.Sqrt(along.X * along.X + along.Z * along.Z);
        if (along.LengthSquared() < 1e-12f)
        {
            return old;
        }

        // Straight up or down there is no heading: keep the old one.
        var yaw = level < 1e-6f * MathF.Abs(along.Y) ? ToEuler(old).Y : MathF.Atan2(along.X, along.Z) * ToDegrees;
        return Euler(-MathF.Atan2(along.Y, level) * ToDegrees, yaw, 0);
    }

    /// <summary>Only the heading: stays upright on slopes.</summary>
    public static Quaternion LookLevel(Vector3 along, Quaternion old) =>
        along.X * along.X + along.Z * along.Z < 1e-12f ? old : Euler(0, MathF.Atan2(along.X, along.Z) * ToDegrees, 0);

    /// <summary>Degrees between two rotations, 0 to 180.</summary>
    public static float Angle(Quaternion from, Quaternion to)
    {
        var apart = Quaternion.Inverse(from) * to;
        return 2 * MathF.Atan2(MathF.Sqrt(apart.X * apart.X + apart.Y * apart.Y + apart.Z * apart.Z), MathF.Abs(apart.W)) * ToDegrees;
    }

    /// <summary>Along the shorter arc; the share is clamped to 0 to 1.</summary>
    public static Quaternion Slerp(Quaternion from, Quaternion to, float share) => Quaternion.Slerp(from, to, Math.Clamp(share, 0, 1));

    /// <summary>Cheaper than <see cref="Slerp"/>, and a little uneven in speed.</summary>
    public static Quaternion Lerp(Quaternion from, Quaternion to, float share) => Quaternion.Lerp(from, to, Math.Clamp(share, 0, 1));

    /// <summary>Nearer to the target by at most some degrees.</summary>
    public static Quaternion Towards(Quaternion from, Quaternion to, float degrees)
    {
        var apart = Angle(from, to);
        return apart <= degrees || apart < 1e-4f ? to : Quaternion.Slerp(from, to, degrees / apart);
    }
}
