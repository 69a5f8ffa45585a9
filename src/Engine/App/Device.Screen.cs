namespace Tindra.Engine;

/// <summary>A part of the screen in pixels, from its lower left corner.</summary>
public readonly record struct ScreenArea(float X, float Y, float Width, float Height);

public sealed partial class Device
{
    private ScreenArea? _safeArea;

    /// <summary>What no notch and no bar covers. A desktop window is free everywhere.</summary>
    public ScreenArea SafeArea
    {
        get => _safeArea ?? new ScreenArea(0, 0, Host.Current.Options.Width, Host.Current.Options.Height);
        set => _safeArea = value;
    }
}
