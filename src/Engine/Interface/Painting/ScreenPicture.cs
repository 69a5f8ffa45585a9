/*
 * Draws the collected interface with Skia alone and encodes it as PNG. The overload for a host
 * first sets the scale that all hosts' pictures share with the collecting step, then lays down
 * ground, world photo and interface in that order, and puts the earlier scale back.
 */
using SkiaSharp;

namespace Tindra.Engine;

/// <summary>Draws the whole interface on a plain bitmap, without a window.</summary>
public static class ScreenPicture
{
    /// <summary>The screen as a PNG file's bytes.</summary>
    /// <param name="scale">Pixels to a unit.</param>
    /// <param name="ground">What lies behind; clear by default.</param>
    /// <param name="world">A photo of the world, to lie above that.</param>
    public static byte[] ToPng(Host host, float scale = 1, Color ground = default, Sprite? world = null)
    {
        var before = host.Pictures.Scale;
        host.Pictures.Scale = scale;
        var screen = host.Device.View * scale;
        using var surface = SKSurface.Create(new SKImageInfo((int)screen.X, (int)screen.Y, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Clear(ground.ToSkia());
        world?.Drawing.Paint(new Pen(surface.Canvas), screen.X, screen.Y);
        Draw(host, surface.Canvas);
        host.Pictures.Scale = before;
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        return data.ToArray();
    }

    /// <summary>A single drawing as a PNG file's bytes.</summary>
    public static byte[] ToPng(Drawing drawing, int size)
    {
        using var picture = drawing.ToPicture(size);
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    internal static void Draw(Host host, SKCanvas canvas)
    {
        // Collecting reads the scale of the pictures, so that must be set by now.
        host.Quads.Collect();
        using var paint = new SKPaint();
        foreach (ref readonly var quad in host.Quads.All)
        {
            // What a camera drew is read back from its texture; a quad that yields no image is
            // left out.
            if ((quad.Live is { } live ? WorldPhoto.Read("Model", live.Texture, live.Width, live.Height).Image : quad.Picture?.GetImage()) is not { } image)
            {
                continue;
            }

            canvas.Save();
            // The clip is in window pixels, so it comes before the quad's matrix, which would move
            // it too.
            canvas.ClipRect(new SKRect(quad.Clip.X, quad.Clip.Y, quad.Clip.Z, quad.Clip.W));
            var matrix = quad.Matrix;
            // Skia wants the matrix row by row, so M21 stands second and M12 fourth.
            canvas.SetMatrix(new SKMatrix(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1));
            // The filter carries only the tint's color, and white needs none. Alpha goes through
            // the paint: 0.5 becomes 128.
            using var filter = quad.Tint is { R: 1, G: 1, B: 1 } ? null : SKColorFilter.CreateBlendMode(quad.Tint.WithAlpha(1).ToSkia(), SKBlendMode.Modulate);
            (paint.ColorFilter, paint.Color) = (filter, SKColors.White.WithAlpha((byte)(quad.Tint.A * 255 + 0.5f)));
            var part = new SKRect(quad.Part.X, quad.Part.Y, quad.Part.Z, quad.Part.W);
            // Unscaled, upright quads copy pixel for pixel; others are smoothed.
            var sharp = matrix is { M11: 1, M22: 1, M12: 0, M21: 0 };
            canvas.DrawImage(image, part, part, new SKSamplingOptions(sharp ? SKFilterMode.Nearest : SKFilterMode.Linear), paint);
            canvas.Restore();
        }
    }
}
