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

        // The window library asks the process itself, which does not hear of what the framework sets.
        Environment.SetEnvironmentVariable("DISPLAY", screen.Display);
        _ = SetEnvironment("DISPLAY", screen.Display, 1);
        var (host, seen) = (new Host(), new List<string>());
        using var window = GameWindow.Open(host, "Clicks", 360, 640, out var problem);
        Assert.True(window is not null, problem);
        var keyboard = XOpenDisplay(screen.Display);
        var frames = 0;
        window.BeforeFrame = () =>
        {
            if (host.Pointer.Pressed || host.Pointer.Released || host.Pointer.Back)
            {
                seen.Add(host.Pointer.Back ? "back" : host.Pointer.Pressed ? "press" : "release");
            }

            switch (++frames)
            {
                case 20:
                    var corner = Raylib.GetWindowPosition();
                    XTestFakeMotionEvent(keyboard, -1, (int)corner.X + 100, (int)corner.Y + 100, 0);
                    break;
                case 30:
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

            XFlush(keyboard);
            Thread.Sleep(20);
        };
        window.Run();
        Assert.Equal("press release press release press release", string.Join(' ', seen.Where(static what => what != "back")));
        Assert.Single(seen, "back");
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetEnvironment(string name, string value, int overwrite);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string name);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint display);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeMotionEvent(nint display, int screen, int x, int y, nuint delay);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeButtonEvent(nint display, uint button, int down, nuint delay);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeKeyEvent(nint display, uint key, int down, nuint delay);
}
