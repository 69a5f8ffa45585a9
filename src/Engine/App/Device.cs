using System.Numerics;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>Facts about the machine, as a desktop has them, and doors to the system. Tests set what they like.</summary>
public sealed class Device
{
    private readonly Clock _clock;
    private ScreenArea? _safeArea;
    private Vector2? _view;

    internal Device(Clock clock)
    {
        _clock = clock;
        (Language, Country) = Locale.OfSystem();
    }

    /// <summary>Device pixels to an inch of screen.</summary>
    public double Dpi { get; set; } = 96;

    public Doors Doors { get; set; } = new();

    public string Product { get; set; } = "Tindra";

    /// <summary>The application's version, such as "1.0.0".</summary>
    public string Version { get; set; } = (typeof(Device).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion ?? "1.0.0").Split('+')[0];

    public string Model { get; set; } = "";

    /// <summary>Name and version, such as "Debian GNU/Linux 12". A fourth word would belong to a telephone, and is read so.</summary>
    public string System { get; set; } = string.Join(' ', RuntimeInformation.OSDescription.Split(' ').Take(3));

    /// <summary>Above 27 the system reports the screen's safe area itself.</summary>
    public int SystemLevel { get; set; } = 30;

    public int MemoryMegabytes { get; set; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>Two letters, such as "en"; Chinese is "zh-Hans" or "zh-Hant".</summary>
    public string Language { get; set; }

    /// <summary>Two letters, such as "US".</summary>
    public string Country { get; set; }

    /// <summary>Code of the phone network's operator; a desktop has none.</summary>
    public int NetworkOperator { get; set; } = -1;

    public DateTime LocalTime => _clock.LocalNow;

    /// <summary>The screen that the game is laid out for, in pixels. The real window may have any size and shape.</summary>
    public Vector2 Screen { get; set; } = new(720, 1280);

    /// <summary>What is drawn, in the same pixels: the screen, and beside or above it whatever else the window has room for. It may change at any time, see <see cref="Host.Resize"/>.</summary>
    public Vector2 View
    {
        get => _view ?? Screen;
        internal set => _view = value;
    }

    /// <summary>What no notch and no bar covers. A desktop window is free everywhere.</summary>
    public ScreenArea SafeArea
    {
        get => _safeArea ?? new ScreenArea(0, 0, Screen.X, Screen.Y);
        set => _safeArea = value;
    }
}
