namespace Tindra.Engine;

/// <summary>The program around the game.</summary>
public static class App
{
    /// <summary>Ends the run after this frame, when everything is saved.</summary>
    public static void Quit() => Host.Current.Quit();

    public static Device Device => Host.Current.Device;

    /// <summary>Only web and mail addresses and pages that ship with the game ("Pages/terms.html"): other texts could start programs. False when it was refused.</summary>
    public static bool Open(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var outside) && outside.Scheme is "https" or "http" or "mailto")
        {
            return Device.Doors.Open(outside.AbsoluteUri);
        }

        if (address.StartsWith("Pages/", StringComparison.OrdinalIgnoreCase) && TextFiles.Find(address, directory: false) is { } page)
        {
            return Device.Doors.Open(page);
        }

        Log.Warn($"\"{address}\" is no address to open");
        return false;
    }

    /// <summary>Puts a text where other programs can paste it.</summary>
    public static void Copy(string text) => Device.Doors.Copy(text);

    public static void KeepAwake(bool on) => Host.Current.KeepAwake(on);
}
