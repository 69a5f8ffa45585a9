using System.Collections.Concurrent;
using SkiaSharp;

namespace Tindra.Engine;

/// <summary>Glyphs whose outer corners are rounded, made once each.</summary>
internal static class RoundGlyphs
{
    public const float Em = 200;
    private const float Radius = Em * 0.034f;

    // Thai signs have parts so thin that the usual pen would swallow them.
    private const float Fine = Em * 0.013f;
    private static readonly ConcurrentDictionary<(nint, ushort), SKPath> Made = new();

    public static SKPath Get(SKTypeface face, ushort glyph)
    {
        if (!Made.TryGetValue((face.Handle, glyph), out var path))
        {
            path = Round(face, glyph);
            // Found out now, once: several threads may draw it afterwards.
            _ = path.Bounds;
            Made[(face.Handle, glyph)] = path;
        }

        return path;
    }

    /// <summary>Shrinks the glyph, then grows it again with a round pen: inner corners stay, outer ones turn round.</summary>
    private static SKPath Round(SKTypeface face, ushort glyph)
    {
        using var font = new SKFont(face, Em) { Hinting = SKFontHinting.None, Subpixel = true };
        var path = font.GetGlyphPath(glyph) ?? new SKPath();
        if (path.IsEmpty)
        {
            return path;
        }

        using var sharp = path;
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = (Typefaces.IsFine(face) ? Fine : Radius) * 2, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
        using var edge = pen.GetFillPath(sharp)!;
        using var core = sharp.Op(edge, SKPathOp.Difference);
        using var grown = pen.GetFillPath(core)!;
        return core.Op(grown, SKPathOp.Union);
    }
}
