using System.Numerics;

namespace Tindra.Engine;

/// <summary>Rotations in degrees, left-handed: positive pitch looks down, positive yaw turns right.</summary>
public static partial class Turn
{
    private const float ToRadians = MathF.PI / 180;
    private const float ToDegrees = 180 / MathF.PI;

    public static Quaternion Euler(Vector3 degrees) => Euler(degrees.X, degrees.Y, degrees.Z);

    public static Quaternion Euler(float pitch, float yaw, float roll) =>
        Quaternion.CreateFromYawPitchRoll(yaw * ToRadians, pitch * ToRadians, roll * ToRadians);

    /// <summary>Pitch is -90 to 90, yaw and roll are -180 to 180.</summary>
    public static Vector3 ToEuler(Quaternion turn)
    {
        var forward = Vector3.Transform(Vector3.UnitZ, turn);
        var pitch = MathF.Asin(Math.Clamp(-forward.Y, -1, 1));
        if (MathF.Abs(forward.Y) > 0.99999f)
        {
            // Straight up or down, yaw and roll are one turn: call it yaw.
            var right = Vector3.Transform(Vector3.UnitX, turn);
            return new Vector3(pitch * ToDegrees, MathF.Atan2(-right.Z, right.X) * ToDegrees, 0);
        }

        var yaw = MathF.Atan2(forward.X, forward.Z);
        var level = Quaternion.Inverse(Quaternion.CreateFromYawPitchRoll(yaw, pitch, 0)) * turn;
        var roll = 2 * MathF.Atan2(level.Z, level.W);
        roll = roll > MathF.PI ? roll - MathF.Tau : roll < -MathF.PI ? roll + MathF.Tau : roll;
        return new Vector3(pitch, yaw, roll) * ToDegrees;
    }
}
