using System.Globalization;

/// <summary>Where pictures are kept, and how they are called.</summary>
public static class PictureData
{
    /// <summary>Of the folder within the player's own pictures.</summary>
    public static string AlbumName => App.Device.Product;

    internal const string SharedName = "shared img.png";

    /// <summary>A picture that is being written. A game that is killed leaves it behind, and the next picture takes its place.</summary>
    internal const string DraftName = ".unfinished.part";

    internal static string FileName => string.Create(CultureInfo.InvariantCulture, $"{App.Device.Product}_{App.Device.LocalTime:yyyy-MM-dd_HH_mm_ss}");

    /// <summary>Writes a new file beside those that are there. May run on another thread.</summary>
    /// <param name="name">Without its ending.</param>
    /// <returns>The disk's trouble, if it has any: then nothing of the file is left.</returns>
    internal static Exception? Keep(Sprite picture, string folder, string name) => Try(Path.Combine(folder, DraftName), picture, draft =>
    {
        for (var number = 1; ; number++)
        {
            var path = Path.Combine(folder, number == 1 ? $"{name}.png" : $"{name} ({number}).png");
            try
            {
                File.Move(draft, path);
                return;
            }
            catch (IOException) when (File.Exists(path))
            {
                // Another picture of the same second.
            }
        }
    });

    /// <summary>Writes the one file that is there to be handed on.</summary>
    internal static Exception? Share(Sprite picture, string folder) =>
        Try(Path.Combine(folder, DraftName), picture, draft => File.Move(draft, Path.Combine(folder, SharedName), overwrite: true));

    /// <summary>Nothing else in that folder: the file manager has shown it to the player, who may have put something there.</summary>
    internal static void ForgetShared()
    {
        if (Cache.Shared is { } folder && Directory.Exists(folder))
        {
            Delete(Path.Combine(folder, SharedName));
            Delete(Path.Combine(folder, DraftName));
        }
    }

    internal static bool IsDiskFull(Exception trouble) => trouble.HResult is 28 or unchecked((int)0x80070070) or unchecked((int)0x80070027);

    private static Exception? Try(string draft, Sprite picture, Action<string> finish)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(draft)!);
            File.WriteAllBytes(draft, picture.ToPng());
            finish(draft);
            return null;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Delete(draft);
            return failure;
        }
    }

    private static void Delete(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // It is in nobody's way.
        }
    }
}
