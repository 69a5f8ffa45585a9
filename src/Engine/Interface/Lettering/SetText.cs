/*
 * Holds lettering already split into lines and glyph runs, and draws it without measuring again.
 * Paint shifts each part by its line's alignment, then passes it to one of two painters: cached
 * outlines for rounded fonts on bundled typefaces, a text blob otherwise. The parts share one
 * paint object, so its color, style and stroke are set anew for each.
 */
using System.Numerics;
using SkiaSharp;

namespace Tindra.Engine;

/// <summary>A text that has found its lines. It never changes.</summary>
internal sealed class SetText(SetText.Part[] parts, float[] lineWidths, Vector2 size, int characters)
{
    /// <summary>Glyphs of one typeface and color in one line; positions count from the text's upper left corner.</summary>
    public readonly record struct Part(SKTypeface Face, float Size, int Line, float Bottom, ushort[] Glyphs, SKPoint[] Places, SKColor? Color);

    public ReadOnlySpan<Part> Parts => parts;

    public Vector2 Size => size;

    public int Lines => lineWidths.Length;

    public int Characters => characters;

    /// <summary>Draws into a column of the given width, upper left corner at 0, 0. Lines below the limit are left out.</summary>
    public void Paint(SKCanvas canvas, Font font, float width, float across, SKColor color, float rim, float limit, bool own)
    {
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var part in parts)
        {
            if (part.Bottom > limit + 0.5f && part.Line > 0)
            {
                continue;
            }

            // TextDrawing passes own as false for rim and under copies, so marked colors show only
            // in the top copy.
            paint.Color = own && part.Color is { } marked ? marked : color;
            canvas.Save();
            // In a width of 200, a line of 120 moves by 40 when across is 0.5.
            canvas.Translate((width - lineWidths[part.Line]) * across, 0);
            if (font.Rounded && Typefaces.IsBundled(part.Face))
            {
                PaintRounded(canvas, part, paint, rim);
            }
            else
            {
                PaintPlain(canvas, part, paint, rim);
            }

            canvas.Restore();
        }
    }

    private static void PaintRounded(SKCanvas canvas, Part part, SKPaint paint, float rim)
    {
        // The canvas scale also shrinks the stroke, so the rim is divided by it: size 50 gives
        // 0.25, and rim 6 is set as 24.
        var scale = part.Size / RoundGlyphs.Em;
        (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (rim > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill, rim / scale, SKStrokeJoin.Round);
        for (var i = 0; i < part.Glyphs.Length; i++)
        {
            canvas.Save();
            canvas.Translate(part.Places[i].X, part.Places[i].Y);
            canvas.Scale(scale);
            canvas.DrawPath(RoundGlyphs.Get(part.Face, part.Glyphs[i]), paint);
            canvas.Restore();
        }
    }

    private static void PaintPlain(SKCanvas canvas, Part part, SKPaint paint, float rim)
    {
        (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (rim > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill, rim, SKStrokeJoin.Round);
        using var font = new SKFont(part.Face, part.Size) { Hinting = SKFontHinting.None, Subpixel = true, Edging = SKFontEdging.Antialias };
        using var builder = new SKTextBlobBuilder();
        builder.AddPositionedRun(part.Glyphs, font, part.Places);
        using var blob = builder.Build();
        // Build returns null when the run has no glyphs.
        if (blob is not null)
        {
            canvas.DrawText(blob, 0, 0, paint);
        }
    }
}
