using Raylib_cs;

namespace Tindra.Engine;

/// <summary>How new colors join those of the picture.</summary>
internal static class Blending
{
    private const int Zero = 0, One = 1, RestOfAlpha = 0x0303, Sum = 0x8006;

    public static void Off() => Rlgl.DisableColorBlend();

    public static void Add() => Set(One, One, One, One);

    /// <summary>For colors that are multiplied with their alpha already.</summary>
    public static void Over() => Set(One, RestOfAlpha, One, RestOfAlpha);

    /// <summary>The picture's alpha is its glow: what comes in front covers it.</summary>
    public static void OverGlow() => Set(One, RestOfAlpha, Zero, RestOfAlpha);

    private static void Set(int color, int keepColor, int alpha, int keepAlpha)
    {
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendFactorsSeparate(color, keepColor, alpha, keepAlpha, Sum, Sum);
        Rlgl.SetBlendMode(BlendMode.CustomSeparate);
    }
}
