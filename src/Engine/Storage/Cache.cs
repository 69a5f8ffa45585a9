namespace Tindra.Engine;

/// <summary>Files that are needed for a moment only. Without a data folder there are none.</summary>
public static class Cache
{
    public static string? Folder => Host.Current.Options.DataFolder is { } data ? Path.Combine(data, "cache") : null;

    public static void Clear()
    {
        if (Folder is not { } folder || !Directory.Exists(folder))
        {
            return;
        }

        foreach (var entry in new DirectoryInfo(folder).EnumerateFileSystemInfos())
        {
            try
            {
                if (entry is DirectoryInfo { LinkTarget: null } inner)
                {
                    inner.Delete(recursive: true);
                }
                else
                {
                    entry.Delete();
                }
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
            {
                Log.Warn($"{entry.FullName} stays in the cache: {failure.Message}");
            }
        }
    }
}
