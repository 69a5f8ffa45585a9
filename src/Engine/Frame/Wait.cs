namespace Tindra.Engine;

public enum WaitKind { Frame, EndOfFrame, Seconds, RealSeconds, While, Routine }

/// <summary>What a routine waits for. A value: waiting allocates nothing.</summary>
public readonly record struct Wait(WaitKind Kind, double Length = 0, object? On = null)
{
    public static implicit operator Wait(Routine routine) => new(WaitKind.Routine, 0, routine);
}

/// <summary>What a routine may say after <c>yield return</c>, beside another routine.</summary>
public static class Next
{
    public static Wait Frame => new(WaitKind.Frame);

    /// <summary>After drawing, still in this frame.</summary>
    public static Wait EndOfFrame => new(WaitKind.EndOfFrame);

    public static Wait Seconds(double seconds) => new(WaitKind.Seconds, seconds);

    /// <summary>Seconds of the world outside, whatever the game's clock does.</summary>
    public static Wait RealSeconds(double seconds) => new(WaitKind.RealSeconds, seconds);

    /// <summary>Asked once a frame, the first time in the next frame.</summary>
    public static Wait While(Func<bool> condition) => new(WaitKind.While, 0, condition);
}

/// <summary>Something that takes several frames, such as loading a scene.</summary>
public sealed class Work
{
    /// <summary>0 to 1.</summary>
    public float Progress { get; internal set; }

    public bool Done { get; internal set; }

    internal void Finish() => (Progress, Done) = (1, true);
}
