/// <summary>On which side something is heard.</summary>
internal static class Pan
{
    /// <summary>-1 left to 1 right. Straight ahead and straight behind are in the middle.</summary>
    /// <param name="angle">Degrees from the direction of view, positive to the right.</param>
    public static float At(float angle) => MathF.CopySign(Maths.PingPong(MathF.Abs(angle), 90) / 90, angle);

    /// <summary>How far something lies to the right of the direction of view, in degrees on the ground: a camera that looks down hears what is ahead.</summary>
    public static float Aside(Vector3 direction, Vector3 way) => Maths.SignedAngle(direction with { Y = 0 }, way with { Y = 0 }, Vector3.UnitY);
}
