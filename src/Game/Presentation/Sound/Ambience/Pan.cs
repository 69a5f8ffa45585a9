/// <summary>On which side something is heard.</summary>
internal static class Pan
{
    /// <summary>-1 left to 1 right. Straight ahead and straight behind are in the middle.</summary>
    /// <param name="angle">Degrees from the direction of view, positive to the right.</param>
    public static float At(float angle) => MathF.CopySign(Maths.PingPong(MathF.Abs(angle), 90) / 90, angle);
}
