namespace Tindra.Engine;

/// <summary>Files that are needed for some time only. Without a data folder there are none.</summary>
public static class Cache
{
    public static string? Folder => InData("cache");

    /// <summary>What other programs were given. Nobody knows when they are done with it, so it stays until the next start.</summary>
    public static string? Shared => InData("shared");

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

    private static string? InData(string name) => Host.Current.Options.DataFolder is { } data ? Path.Combine(data, name) : null;
}
