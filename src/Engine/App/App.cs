namespace Tindra.Engine;

/// <summary>The program around the game.</summary>
public static class App
{
    /// <summary>Ends the run after this frame, when everything is saved.</summary>
    public static void Quit() => Host.Current.Quit();

    public static Device Device => Host.Current.Device;

    /// <summary>False when it was refused, or when the system has no program for it.</summary>
    public static bool Open(string address) => Place(address) is { } place && Device.Doors.Open(place);

    /// <summary>Where an address leads: a web or mail address, or the file of a page that ships with the game ("Pages/terms.html"). Nothing for other texts: they could start programs.</summary>
    public static string? Place(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var outside) && outside.Scheme is "https" or "http" or "mailto")
        {
            return outside.AbsoluteUri;
        }

        if (address.StartsWith("Pages/", StringComparison.OrdinalIgnoreCase) && TextFiles.Find(address, directory: false) is { } page)
        {
            return Path.GetFullPath(page);
        }

        Log.Warn($"\"{address}\" is no address to open");
        return null;
    }

    /// <summary>Puts a text where other programs can paste it.</summary>
    public static void Copy(string text) => Device.Doors.Copy(text);

    public static void KeepAwake(bool on) => Host.Current.KeepAwake(on);
}
