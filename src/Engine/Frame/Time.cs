namespace Tindra.Engine;

/// <summary>The clocks of the current run, all in seconds.</summary>
public static class Time
{
    /// <summary>Length of this frame, scaled.</summary>
    public static double Delta => Host.Current.DeltaTime;

    public static double UnscaledDelta => Host.Current.UnscaledDeltaTime;

    /// <inheritdoc cref="Host.StalledTime"/>
    public static double Stalled => Host.Current.StalledTime;

    public static double SmoothDelta => Host.Current.SmoothDeltaTime;

    /// <summary>Scaled time since the start.</summary>
    public static double Now => Host.Current.Time;

    /// <summary>Time of the world outside since the start; goes on while paused and asleep.</summary>
    public static double Real => Host.Current.RealTime;

    public static long Frame => Host.Current.Frame;
}
