using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>
/// Clicks that begin and end between two looks at the window, as they do on a slow machine: the window library only knows what is down at the moment.
/// The system's own events and counts tell.
/// </summary>
internal sealed partial class QuickClicks : IDisposable
{
    private const int RawPress = 15;
    private const int RawRelease = 16;
    private const int GenericEvent = 35;

    // Where a raw event keeps the button.
    private const int Detail = 56;

    private readonly nint _display;
    private bool _down;
    private uint _ended;

    private QuickClicks(nint display) => _display = display;

    /// <summary>Nothing where the system cannot tell.</summary>
    public static QuickClicks? Watch()
    {
        if (OperatingSystem.IsWindows())
        {
            return new QuickClicks(0);
        }

        if (OperatingSystem.IsMacOS())
        {
            return new QuickClicks(0) { _ended = Ended() };
        }

        return OperatingSystem.IsLinux() && Environment.Is64BitProcess ? Listen() : null;
    }

    /// <summary>How many clicks have ended since the last call, anywhere on the screen. To be asked before the window is.</summary>
    public int Take()
    {
        if (OperatingSystem.IsMacOS())
        {
            var before = _ended;
            _ended = Ended();
            return (int)(_ended - before);
        }

        if (_display == 0)
        {
            // Buttons may be swapped for the left hand. The lowest bit says that it went down since the last call, the highest that it still is.
            const int buttonsSwapped = 23;
            return (GetAsyncKeyState(GetSystemMetrics(buttonsSwapped) == 0 ? 1 : 2) & 0x8001) == 1 ? 1 : 0;
        }

        var clicks = 0;
        while (XPending(_display) > 0)
        {
            XNextEvent(_display, out var next);
            if (next.Type != GenericEvent || !XGetEventData(_display, ref next))
            {
                continue;
            }

            if (Marshal.ReadInt32(next.Data, Detail) == 1)
            {
                clicks += _down && next.Kind == RawRelease ? 1 : 0;
                _down = next.Kind == RawPress;
            }

            XFreeEventData(_display, ref next);
        }

        return clicks;
    }

    public void Dispose()
    {
        if (_display != 0)
        {
            XCloseDisplay(_display);
        }
    }

    /// <summary>The left button's releases since the session began.</summary>
    private static uint Ended()
    {
        const int wholeSession = 0;
        const uint leftButtonUp = 2;
        return CGEventSourceCounterForEventType(wholeSession, leftButtonUp);
    }

    /// <summary>The window's own connection is the library's; a second one may hear raw events beside it.</summary>
    private static unsafe QuickClicks? Listen()
    {
        try
        {
            var display = XOpenDisplay(0);
            if (display == 0)
            {
                return null;
            }

            var (major, minor) = (2, 2);
            if (!XQueryExtension(display, "XInputExtension", out _, out _, out _) || XIQueryVersion(display, ref major, ref minor) != 0)
            {
                XCloseDisplay(display);
                return null;
            }

            const int allMasters = 1;
            var bits = stackalloc byte[4];
            bits[RawPress / 8] |= 1 << (RawPress % 8);
            bits[RawRelease / 8] |= 1 << (RawRelease % 8);
            var mask = new EventMask { Device = allMasters, Length = 4, Bits = bits };
            XISelectEvents(display, XDefaultRootWindow(display), ref mask, 1);
            XFlush(display);
            return new QuickClicks(display);
        }
        catch (Exception failure) when (failure is DllNotFoundException or EntryPointNotFoundException)
        {
            return null;
        }
    }

    [LibraryImport("/System/Library/Frameworks/CoreGraphics.framework/CoreGraphics")]
    private static partial uint CGEventSourceCounterForEventType(int source, uint kind);

    [LibraryImport("user32.dll")]
    private static partial short GetAsyncKeyState(int key);

    [LibraryImport("user32.dll")]
    private static partial int GetSystemMetrics(int index);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool XQueryExtension(nint display, string name, out int opcode, out int firstEvent, out int firstError);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XPending(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XNextEvent(nint display, out AnyEvent next);

    [LibraryImport("libX11.so.6")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool XGetEventData(nint display, ref AnyEvent next);

    [LibraryImport("libX11.so.6")]
    private static partial void XFreeEventData(nint display, ref AnyEvent next);

    [LibraryImport("libXi.so.6")]
    private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport("libXi.so.6")]
    private static partial int XISelectEvents(nint display, nint window, ref EventMask masks, int count);

    private unsafe struct EventMask
    {
        public int Device;
        public int Length;
        public byte* Bits;
    }

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    private struct AnyEvent
    {
        [FieldOffset(0)]
        public int Type;

        [FieldOffset(36)]
        public int Kind;

        [FieldOffset(48)]
        public nint Data;
    }
}
