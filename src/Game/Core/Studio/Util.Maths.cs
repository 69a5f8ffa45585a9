namespace Brambleworks;

/// <summary>Directions, curves and numbers.</summary>
public static partial class Util
{
    /// <summary>The turn that brings one direction of looking to another.</summary>
    public static Quaternion vectorRotationQ(Vector3 from, Vector3 target) =>
        Turn.Look(target, Quaternion.Identity) * Quaternion.Inverse(Turn.Look(from, Quaternion.Identity));

    /// <summary>Above 0 on one side of the way ahead, below 0 on the other.</summary>
    public static float AngleDir(Vector3 fwd, Vector3 targetDir, Vector3 up) =>
        Vector3.Dot(Vector3.Cross(Vector3.Normalize(fwd), Vector3.Normalize(targetDir)), up);

    /// <summary>Degrees, with the sign of the side.</summary>
    public static float AngleDir2(Vector3 fwd, Vector3 targetDir, Vector3 up) => Maths.SignedAngle(fwd, targetDir, up);

    /// <summary>Radians between two directions, seen along x.</summary>
    public static float SignedAngle(Vector3 a, Vector3 b) => MathF.Atan2(b.Z, b.Y) - MathF.Atan2(a.Z, a.Y);

    public static int GetGCD(int a, int b) => (int)BigInteger.GreatestCommonDivisor(a, b);

    public static int GetLCM(int a, int b) => a / GetGCD(a, b) * b;

    public static float Remap(float value, float from1, float to1, float from2, float to2) => (value - from1) / (to1 - from1) * (to2 - from2) + from2;

    public static float GetBazier(float t, float p1, float p2, float p3) => (1 - t) * (1 - t) * p1 + 2 * (1 - t) * t * p2 + t * t * p3;

    public static float GetBazier(float t, float p1, float p2, float p3, float p4) => (1 - t) * GetBazier(t, p1, p2, p3) + t * GetBazier(t, p2, p3, p4);

    public static Vector3 GetBazier(float t, Vector3 p1, Vector3 p2, Vector3 p3, Vector3 p4)
    {
        var (a, b, c) = (Vector3.Lerp(p1, p2, t), Vector3.Lerp(p2, p3, t), Vector3.Lerp(p3, p4, t));
        return Vector3.Lerp(Vector3.Lerp(a, b, t), Vector3.Lerp(b, c, t), t);
    }

    public static string ColorToHexString(Color color) => $"{Byte(color.R):X2}{Byte(color.G):X2}{Byte(color.B):X2}";

    private static byte Byte(float share) => (byte)MathF.Round(Math.Clamp(share, 0, 1) * 255);
}
