using Raylib_cs;

namespace Tindra.Engine;

/// <summary>The window as a thing on the desktop.</summary>
public sealed partial class GameWindow
{
    private const string PlaceKey = "WindowPlace";
    private static readonly int[] IconSizes = [16, 24, 32, 48, 64, 128, 256];
    private SettingsStore? _memory;
    private WindowPlace _place;
    private long _nextLook;

    /// <summary>Shows it where and as large as it was left, if that is still on a monitor, and remembers from now on.</summary>
    public void StandWhereItWas()
    {
        _memory = _host.Stores.Plain;
        var monitors = Enumerable.Range(0, Raylib.GetMonitorCount()).Select(Monitor).ToArray();
        var known = WindowPlace.Read(_memory.Get(PlaceKey, ""));
        _place = known is { } left && Array.Exists(monitors, left.FitsOn) ? left : WindowPlace.FirstOn(Monitor(Raylib.GetCurrentMonitor()));
        Raylib.SetWindowSize(_place.Width, _place.Height);
        Raylib.SetWindowPosition(_place.Left, _place.Top);
        if (_place.IsMaximized)
        {
            Raylib.MaximizeWindow();
        }

        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        Measure();
    }

    public void Resize(int width, int height) => Raylib.SetWindowSize(width, height);

    /// <summary>For the title bar and the task bar.</summary>
    public unsafe void SetIcon(Drawing drawing)
    {
        var icons = IconSizes.Select(size => drawing.ToPicture(size)).ToArray();
        var images = stackalloc Raylib_cs.Image[icons.Length];
        for (var i = 0; i < icons.Length; i++)
        {
            images[i] = new Raylib_cs.Image { Data = (void*)icons[i].GetPixels(), Width = icons[i].Width, Height = icons[i].Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
        }

        Raylib.SetWindowIcons(images, icons.Length);
        Array.ForEach(icons, static icon => icon.Dispose());
    }

    private static WindowPlace Monitor(int number)
    {
        var corner = Raylib.GetMonitorPosition(number);
        return new WindowPlace((int)corner.X, (int)corner.Y, Raylib.GetMonitorWidth(number), Raylib.GetMonitorHeight(number));
    }

    /// <summary>Once a second: asking the desktop takes a while.</summary>
    private void RememberPlace()
    {
        if (_memory is null || Environment.TickCount64 < _nextLook || Raylib.IsWindowMinimized())
        {
            return;
        }

        _nextLook = Environment.TickCount64 + 1000;
        var now = _place with { IsMaximized = Raylib.IsWindowState(ConfigFlags.MaximizedWindow) };
        if (!now.IsMaximized)
        {
            // Where the desktop counts in points, a picture may have more dots than that.
            var dots = OperatingSystem.IsMacOS() ? Raylib.GetWindowScaleDPI() : System.Numerics.Vector2.One;
            var corner = Raylib.GetWindowPosition();
            now = new WindowPlace((int)corner.X, (int)corner.Y, (int)(Raylib.GetRenderWidth() / dots.X), (int)(Raylib.GetRenderHeight() / dots.Y));
        }

        if (now != _place)
        {
            _place = now;
            _memory.Set(PlaceKey, now.ToString());
        }
    }
}
