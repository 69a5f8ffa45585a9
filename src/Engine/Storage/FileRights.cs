namespace Tindra.Engine;

/// <summary>Nobody else who uses this computer may read the player's files.</summary>
public static class FileRights
{
    private const UnixFileMode Own = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    /// <summary>For files that are there. Those that are not stay absent.</summary>
    private static void KeepPrivate(params ReadOnlySpan<string> paths)
    {
        if (OperatingSystem.IsWindows())
        {
            return;
        }

        foreach (var path in paths)
        {
            try
            {
                if (File.Exists(path))
                {
                    File.SetUnixFileMode(path, Own);
                }
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
            {
                // Some disks know no owners, such as memory sticks. A game can be kept there all the same.
            }
        }
    }

    /// <summary>Before anything is written there. The journals of a database get the rights that its file has by then.</summary>
    public static void Prepare(string path)
    {
        if (!OperatingSystem.IsWindows() && !File.Exists(path))
        {
            new FileStream(path, new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, UnixCreateMode = Own }).Dispose();
        }

        KeepPrivate(path, path + "-wal", path + "-shm", path + "-journal");
    }
}
