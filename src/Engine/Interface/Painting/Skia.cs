/*
 * Turns colors and drawings into Skia's types.
 */
using SkiaSharp;

namespace Tindra.Engine;

internal static class Skia
{
    public static SKColor ToSkia(this Color color) => new(Byte(color.R), Byte(color.G), Byte(color.B), Byte(color.A));

    /// <summary>Painted on clear ground, in the order red, green, blue, alpha.</summary>
    public static SKBitmap ToPicture(this Drawing drawing, int size)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        drawing.Paint(new Pen(surface.Canvas), size, size);
        // Reading the pixels into this bitmap converts them from premultiplied to plain alpha. The
        // caller owns it.
        var picture = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        surface.ReadPixels(picture.Info, picture.GetPixels(), picture.RowBytes, 0, 0);
        return picture;
    }

    /// <summary>
    /// Clamped first, then rounded: 0.5 gives 128, 1.2 gives 255.
    /// </summary>
    private static byte Byte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
}
