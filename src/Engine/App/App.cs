namespace Tindra.Engine;

/// <summary>The program around the game.</summary>
public static class App
{
    public static bool IsQuitting => Host.Find() is not { } host || host.IsQuitting;

    /// <summary>Ends the run after this frame, when everything is saved.</summary>
    public static void Quit() => Host.Current.Quit();

    public static Device Device => Host.Current.Device;
}
