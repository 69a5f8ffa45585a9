namespace Tindra.Engine;

/// <summary>Nobody else who uses this computer may read the player's files.</summary>
public static class FileRights
{
    private const UnixFileMode Own = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    /// <summary>For files that are there. Those that are not stay absent.</summary>
    public static void KeepPrivate(params ReadOnlySpan<string> paths)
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

    /// <summary>Before a database is opened: its journals get the rights that the file has by then.</summary>
    public static void Prepare(string database)
    {
        if (!OperatingSystem.IsWindows() && !File.Exists(database))
        {
            new FileStream(database, new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, UnixCreateMode = Own }).Dispose();
        }

        KeepPrivate(database, database + "-wal", database + "-shm", database + "-journal");
    }
}
