using System.Numerics;

namespace Tindra.Engine;

/// <summary>Small sums that games need every day. Fractions are clamped to 0 to 1, angles are degrees.</summary>
public static class Maths
{
    public static float Lerp(float from, float to, float share) => from + (to - from) * Math.Clamp(share, 0, 1);

    public static Vector3 Lerp(Vector3 from, Vector3 to, float share) => Vector3.Lerp(from, to, Math.Clamp(share, 0, 1));

    /// <summary>Nearer to the target by at most a step, never beyond it.</summary>
    public static float MoveTowards(float from, float to, float step) => MathF.Abs(to - from) <= step ? to : from + MathF.Sign(to - from) * step;

    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float step)
    {
        var way = Vector3.Distance(from, to);
        return way <= step || way == 0 ? to : from + (to - from) * (step / way);
    }

    /// <summary>Of length 1. Who stands there already keeps the other one.</summary>
    public static Vector3 Direction(Vector3 from, Vector3 to, Vector3 otherwise) => from == to ? otherwise : Vector3.Normalize(to - from);

    /// <summary>The value wrapped into 0 to length.</summary>
    public static float Repeat(float value, float length) => length <= 0 ? 0 : Math.Clamp(value - MathF.Floor(value / length) * length, 0, length);

    /// <summary>There and back again between 0 and length.</summary>
    public static float PingPong(float value, float length) => length - MathF.Abs(Repeat(value, length * 2) - length);

    /// <summary>Between two directions, 0 to 180. A direction without length lies at 0.</summary>
    public static float Angle(Vector3 from, Vector3 to)
    {
        var lengths = MathF.Sqrt(from.LengthSquared() * to.LengthSquared());
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(from, to) / lengths, -1, 1)) * (180 / MathF.PI);
    }

    /// <summary>The full angle, with the sign of the turn around the axis. Around up, right is positive.</summary>
    public static float SignedAngle(Vector3 from, Vector3 to, Vector3 axis) =>
        Vector3.Dot(axis, Vector3.Cross(from, to)) < 0 ? -Angle(from, to) : Angle(from, to);
}
