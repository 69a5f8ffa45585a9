namespace Brambleworks;

/// <summary>How the 720 x 1280 layout fits a screen of another shape.</summary>
public static partial class Util
{
    // An old model whose notch is higher than the others', in units of the layout.
    private const string WideNotchModel = "HUAWEI ANE-LX2J";
    private const float WideNotch = 90;

    /// <summary>Something covers an edge of the screen.</summary>
    public static bool isNotch => Fit.IsNotch;

    /// <summary>How much longer than 16:9 the screen is; below 1 for wide ones.</summary>
    public static float ScreenScale => Fit.Scale;

    /// <summary>Half of the length that the screen has more than the layout, along both axes.</summary>
    public static Vector2 fullScreenAdj => Fit.FullScreen;

    /// <summary>What is left of that length beside the covered edge, along the long axis.</summary>
    public static Vector2 safeAreaAdj => Fit.SafeArea;

    private static ScreenFit Fit => Host.Current.Own<ScreenFit>();

    public static float GetScreenScale(bool forRandScape)
    {
        var screen = Host.Current.Device.Screen;
        return forRandScape ? screen.X / screen.Y / 0.5625f : screen.Y / screen.X / 1.7777778f;
    }

    public static int GetAndroidSDKVersion() => Host.Current.Device.SystemLevel;

    public static bool CheckSafeAreaSupport() => GetAndroidSDKVersion() >= ConstantValue.STANDARD_API_VERSION;

    /// <summary>What the system keeps free, in pixels; on the model that does not know its own notch a tenth less.</summary>
    public static ScreenArea GetSafeArea()
    {
        var area = Host.Current.Device.SafeArea;
        return CheckSafeAreaSupport() || Host.Current.Device.Model != WideNotchModel ? area : area with { Height = area.Height * 0.9f };
    }

    public static void SetSafeArea(bool isRandScape)
    {
        var fit = Fit;
        (fit.Scale, fit.IsNotch, fit.FullScreen, fit.SafeArea) = (GetScreenScale(isRandScape), false, default, default);
        if (fit.Scale < 1)
        {
            return;
        }

        var layout = new Vector2(ConstantValue.DEFAULT_WIDTH, ConstantValue.DEFAULT_HEIGHT);
        fit.FullScreen = (fit.Scale - 1) * layout / 2;
        var covered = Covered(isRandScape, fit.Scale);
        fit.IsNotch = covered > 0;
        if (fit.IsNotch)
        {
            var left = fit.FullScreen - covered * fit.Scale * layout;
            fit.SafeArea = isRandScape ? left with { Y = 0 } : left with { X = 0 };
        }
    }

    /// <summary>The share of the long axis that the wider of the two covered ends takes.</summary>
    private static float Covered(bool isRandScape, float scale)
    {
        var device = Host.Current.Device;
        var area = device.SafeArea;
        var (full, from, length) = isRandScape ? (device.Screen.X, area.X, area.Width) : (device.Screen.Y, area.Y, area.Height);
        if (!CheckSafeAreaSupport())
        {
            (from, length) = Guess(full, scale, isRandScape ? ConstantValue.DEFAULT_WIDTH : ConstantValue.DEFAULT_HEIGHT);
        }

        return from > 0 ? MathF.Max(from / full, 1 - (from + length) / full) : (full - length) / full;
    }

    /// <summary>Old systems do not say what is covered: then both ends beyond the layout count as covered.</summary>
    private static (float From, float Length) Guess(float full, float scale, float layout)
    {
        var extra = (scale - 1) * layout;
        var unit = full / (extra + layout);
        var inset = unit * (Host.Current.Device.Model == WideNotchModel ? WideNotch : extra / 2);
        return (inset, full - 2 * inset);
    }

    private sealed class ScreenFit
    {
        public bool IsNotch;
        public float Scale = 1;
        public Vector2 FullScreen, SafeArea;
    }
}
