using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Tindra.Engine;

/// <summary>Icon parts. Each gets a light upper edge and a shaded lower one, so that all icons look cut from the same thick felt.</summary>
public sealed partial class Pen
{
    public void Disc(float x, float y, float radius, Color color, float depth = 3) => Box(x - radius, y - radius, x + radius, y + radius, radius, color, depth);

    public void Oval(float left, float top, float right, float bottom, Color color, float depth = 3)
    {
        using var builder = new SKPathBuilder();
        builder.AddOval(new SKRect(left, top, right, bottom), SKPathDirection.Clockwise);
        using var path = builder.Detach();
        Felt(path, color, depth);
    }

    public void Box(float left, float top, float right, float bottom, float radius, Color color, float depth = 3)
    {
        using var path = RoundRect(left, top, right, bottom, radius);
        Felt(path, color, depth);
    }

    /// <summary>Path text as in SVG; its outline is drawn with a round pen so that every corner is soft.</summary>
    public void Cut(string outline, Color color, float soft = 3, float depth = 3)
    {
        using var raw = SKPath.ParseSvgPathData(outline);
        if (soft <= 0)
        {
            Felt(raw, color, depth);
            return;
        }

        using var pen = new SKPaint { Style = SKPaintStyle.StrokeAndFill, StrokeWidth = soft, StrokeJoin = SKStrokeJoin.Round };
        using var round = pen.GetFillPath(raw)!;
        using var path = round.Simplify() ?? round;
        Felt(path, color, depth);
    }

    /// <summary>A round stroke along path text.</summary>
    public void Stroke(string line, float width, Color color, float depth = 0)
    {
        using var raw = SKPath.ParseSvgPathData(line);
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
        using var outline = pen.GetFillPath(raw)!;
        using var path = outline.Simplify() ?? outline;
        Felt(path, color, depth);
    }

    public void Star(float x, float y, float radius, Color color, float depth = 2.4f, int points = 5, float inner = 0.52f)
    {
        var corners = new StringBuilder("M");
        for (var i = 0; i < points * 2; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / points);
            var reach = i % 2 == 0 ? radius : radius * inner;
            corners.Append(CultureInfo.InvariantCulture, $"{(i > 0 ? " L" : "")}{x + sin * reach:F2} {y - cos * reach:F2}");
        }

        Cut(corners.Append('Z').ToString(), color, radius * 0.24f, depth);
    }

    /// <summary>Another icon as a part of this one; its middle lies there.</summary>
    public void Put(Sprite icon, float x, float y, float size, float degrees = 0)
    {
        Canvas.Save();
        Canvas.Translate(x, y);
        Canvas.RotateDegrees(degrees);
        Canvas.Translate(-size / 2, -size / 2);
        icon.Drawing.Paint(this, size, size);
        Canvas.Restore();
    }

    private void Felt(SKPath path, Color color, float depth)
    {
        Fill(path, color);
        if (depth <= 0)
        {
            return;
        }

        Canvas.Save();
        Canvas.ClipPath(path, antialias: true);
        Crescent(path, -depth, color.Darker(0.20f));
        Crescent(path, depth * 0.62f, color.Lighter(0.45f));
        Canvas.Restore();
    }

    /// <summary>What remains of the shape when a copy, moved up or down, is taken away.</summary>
    private void Crescent(SKPath path, float shift, Color color)
    {
        using var moved = new SKPath(path);
        moved.Transform(SKMatrix.CreateTranslation(shift * 0.35f, shift));
        using var rest = path.Op(moved, SKPathOp.Difference);
        Fill(rest, color);
    }
}
