namespace Tindra.Engine;

public static class FileRights
{
    /// <summary>Nobody else who uses this computer may read the file.</summary>
    public static void KeepPrivate(string path)
    {
        if (OperatingSystem.IsWindows())
        {
            return;
        }

        try
        {
            File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserWrite);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // Some disks know no owners, such as memory sticks. A game can be kept there all the same.
        }
    }
}
