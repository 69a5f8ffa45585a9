/*
 * Opens real windows and acts on them from outside, over a second connection to the same X
 * display. One test sends clicks and keys between frames and notes what the pointer of the host
 * reports; the other minimizes the window and closes it from a second thread. Open must set the
 * display before the window is made, and Run holds the calling thread until the window ends.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tindra.Tests;

[Collection(nameof(VirtualScreen))]
public sealed partial class WindowTests(VirtualScreen screen)
{
    /// <summary>On a slow machine a frame takes longer than a click or a key.</summary>
    [WindowFact]
    public void Clicks_and_keys_that_are_over_before_the_next_frame_count()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libXtst.so.6", out _))
        {
            return;
        }

        var (host, seen) = (new Host(), new List<string>());
        using var window = Open(host);
        var keyboard = XOpenDisplay(screen.Display);
        var frames = 0;
        window.BeforeFrame = () =>
        {
            // One word at most is noted in a frame, so a press and a release reported together
            // would leave only "press" and fail the test.
            if (host.Pointer.Pressed || host.Pointer.Released || host.Pointer.Back)
            {
                seen.Add(host.Pointer.Back ? "back" : host.Pointer.Pressed ? "press" : "release");
            }

            // The gaps between these frames give the window time to work off one group of events
            // before the next.
            switch (++frames)
            {
                case 20:
                    var corner = Raylib.GetWindowPosition();
                    XTestFakeMotionEvent(keyboard, -1, (int)corner.X + 100, (int)corner.Y + 100, 0);
                    break;
                case 30:
                    // Gives 1, 0, 1, 0: two whole clicks before the next frame. With the slow
                    // click of frames 40 and 45 that makes the three pairs expected below.
                    for (var i = 0; i < 4; i++)
                    {
                        XTestFakeButtonEvent(keyboard, 1, 1 - i % 2, 0);
                    }

                    XTestFakeKeyEvent(keyboard, 9, 1, 0);
                    XTestFakeKeyEvent(keyboard, 9, 0, 0);
                    break;
                case 40:
                    XTestFakeButtonEvent(keyboard, 1, 1, 0);
                    break;
                case 45:
                    XTestFakeButtonEvent(keyboard, 1, 0, 0);
                    break;
                case 60:
                    host.Quit();
                    break;
            }

            // Xlib keeps requests back until it is flushed. The sleep after it lets them arrive
            // while the frame is still waiting.
            XFlush(keyboard);
            Thread.Sleep(20);
        };
        window.Run();
        // The key is sent along with the clicks, so its place among them is left open and it is
        // counted by itself.
        Assert.Equal("press release press release press release", string.Join(' ', seen.Where(static what => what != "back")));
        Assert.Single(seen, "back");
    }

    /// <summary>By the task bar, or because the computer is shut down.</summary>
    [WindowFact]
    public void A_minimized_window_can_be_closed()
    {
        if (!OperatingSystem.IsLinux())
        {
            return;
        }

        var (host, isLate) = (new Host(), false);
        using var window = Open(host);
        var desktop = XOpenDisplay(screen.Display);
        var frames = 0;
        window.BeforeFrame = () => frames += 1;
        // Run blocks the thread of the test, so the closing has to come from another one.
        var player = Task.Run(() =>
        {
            SpinWait.SpinUntil(() => frames > 5);
            Minimize(desktop, true);
            SpinWait.SpinUntil(() => host.Paused);
            window.Close();
            if (!SpinWait.SpinUntil(() => host.Ended, 3000))
            {
                isLate = true;
                // Brings the window back, so that a close that went unheard while minimized fails
                // the test instead of leaving it stuck in Run.
                Minimize(desktop, false);
            }
        });
        window.Run();
        // Only after this is isLate final, and an exception in the task comes out here.
        player.Wait();
        Assert.False(isLate);
    }

    /// <summary>As a desktop tells its windows. There is none on a virtual screen.</summary>
    private static unsafe void Minimize(nint desktop, bool isMinimized)
    {
        // With format 32 Xlib reads the data as C longs, not as 32-bit numbers, hence the nint
        // values below.
        const int longs = 32, replace = 0;
        var state = XInternAtom(desktop, "WM_STATE", 0);
        // In WM_STATE 3 means iconic and 1 normal; the second value names the icon window, and 0
        // is none.
        var values = stackalloc nint[] { isMinimized ? 3 : 1, 0 };
        // Without a window manager the windows of programs are direct children of the root, so
        // going through its children reaches the one of the test.
        _ = XQueryTree(desktop, XDefaultRootWindow(desktop), out _, out _, out var windows, out var count);
        for (var i = 0; i < count; i++)
        {
            _ = XChangeProperty(desktop, windows[i], state, state, longs, replace, values, 2);
        }

        _ = XFlush(desktop);
    }

    private GameWindow Open(Host host)
    {
        // The window library asks the process itself, which does not hear of what the framework sets.
        Environment.SetEnvironmentVariable("DISPLAY", screen.Display);
        // The last argument lets setenv replace a value that is already there.
        _ = SetEnvironment("DISPLAY", screen.Display, 1);
        var window = GameWindow.Open(host, "Test", 360, 640, out var problem);
        Assert.True(window is not null, problem);
        return window;
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetEnvironment(string name, string value, int overwrite);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string name);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint display);

    /// <summary>
    /// With 0 for onlyIfExists the atom is made if nobody has used the name yet, as may be so
    /// without a window manager.
    /// </summary>
    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfExists);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XQueryTree(nint display, nint window, out nint root, out nint parent, out nint* children, out uint count);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XChangeProperty(nint display, nint window, nint property, nint type, int format, int mode, nint* data, int count);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeMotionEvent(nint display, int screen, int x, int y, nuint delay);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeButtonEvent(nint display, uint button, int down, nuint delay);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeKeyEvent(nint display, uint key, int down, nuint delay);
}
