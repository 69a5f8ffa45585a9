using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>A note in the corner of a Windows screen. It belongs to an icon beside the clock, which is there for as long as the note.</summary>
internal static unsafe partial class WindowsNote
{
    private const int Stay = 15_000;
    private const uint Add = 0;
    private const uint Delete = 2;

    // Icon, tip and note are given.
    private const uint Parts = 0x02 | 0x04 | 0x10;
    private const uint GetIcon = 0x7F;

    /// <param name="window">The game's window, as the system knows it.</param>
    public static void Show(nint window, string title, string text)
    {
        // The game's own, as its title bar has it.
        var icon = new NotifyIcon { Size = (uint)sizeof(NotifyIcon), Window = window, Flags = Parts, Icon = SendMessage(window, GetIcon, 0, 0) };
        Write("Tindra", new Span<char>(icon.Tip, 128));
        Write(title, new Span<char>(icon.Title, 64));
        Write(text, new Span<char>(icon.Text, 256));
        Tell(Delete, &icon);
        if (Tell(Add, &icon))
        {
            RemoveLater(icon);
        }
    }

    private static void RemoveLater(NotifyIcon icon) => Task.Delay(Stay).ContinueWith(_ => Remove(icon), TaskScheduler.Default);

    private static void Remove(NotifyIcon icon) => Tell(Delete, &icon);

    /// <summary>What is too long is cut off; the last place stays 0.</summary>
    private static void Write(string text, Span<char> place) => text.AsSpan(0, Math.Min(text.Length, place.Length - 1)).CopyTo(place);

    [LibraryImport("shell32.dll", EntryPoint = "Shell_NotifyIconW")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool Tell(uint what, NotifyIcon* icon);

    [LibraryImport("user32.dll", EntryPoint = "SendMessageW")]
    private static partial nint SendMessage(nint window, uint message, nint first, nint second);

    /// <summary>The system's NOTIFYICONDATAW, field by field.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct NotifyIcon
    {
        public uint Size;
        public nint Window;
        public uint Id;
        public uint Flags;
        public uint Message;
        public nint Icon;
        public fixed char Tip[128];
        public uint State;
        public uint StateMask;
        public fixed char Text[256];
        public uint Version;
        public fixed char Title[64];
        public uint Kind;
        public Guid Identity;
        public nint NoteIcon;
    }
}
