using System.Runtime.InteropServices;

namespace Tindra;

/// <summary>Windows gives a program with a window no terminal, not even the one that it was started from.</summary>
internal static partial class Terminal
{
    private const int OfParent = -1;

    /// <summary>Whoever started the game from a terminal reads there what it says.</summary>
    public static void Join()
    {
        if (OperatingSystem.IsWindows())
        {
            AttachConsole(OfParent);
        }
    }

    [LibraryImport("kernel32.dll")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(int process);
}
