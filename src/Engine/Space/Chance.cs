using System.Numerics;

namespace Tindra.Engine;

/// <summary>The run's one source of chance; <see cref="HostOptions.Seed"/> makes it repeat itself.</summary>
public static class Chance
{
    private const int Steps = 1 << 24;

    /// <summary>0 to 1, both included.</summary>
    public static float Share => Host.Current.Random.Next(Steps + 1) / (float)Steps;

    /// <summary>From the first to just below the second.</summary>
    public static int Range(int from, int below) => below <= from ? from : Host.Current.Random.Next(from, below);

    /// <summary>Both ends included.</summary>
    public static float Range(float from, float to) => from + (to - from) * Share;

    /// <summary>A point of the disc of radius 1, evenly spread.</summary>
    public static Vector2 InCircle()
    {
        var (sin, cos) = MathF.SinCos(Share * MathF.Tau);
        return new Vector2(cos, sin) * MathF.Sqrt(Share);
    }

    /// <summary>A point of the ball of radius 1, evenly spread.</summary>
    public static Vector3 InSphere()
    {
        var height = Range(-1f, 1f);
        var (sin, cos) = MathF.SinCos(Share * MathF.Tau);
        var around = MathF.Sqrt(1 - height * height);
        return new Vector3(cos * around, height, sin * around) * MathF.Cbrt(Share);
    }
}
