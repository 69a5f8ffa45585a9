using SkiaSharp;

namespace Tindra.Engine;

/// <summary>Paints drawings: y goes down, one unit is one unit of the screen. This part moves the paper and knows plain shapes.</summary>
public sealed partial class Pen
{
    internal Pen(SKCanvas canvas) => Canvas = canvas;

    internal SKCanvas Canvas { get; }

    public void Save() => Canvas.Save();

    public void Restore() => Canvas.Restore();

    /// <summary>Turns everything that follows, clockwise, around a point.</summary>
    public void Turn(float degrees, float x, float y) => Canvas.RotateDegrees(degrees, x, y);

    public void Move(float x, float y) => Canvas.Translate(x, y);

    public void Scale(float factor) => Canvas.Scale(factor);

    public void Stretch(float across, float down) => Canvas.Scale(across, down);

    /// <summary>What follows shows only in a slice around the middle of the area, clockwise from the top.</summary>
    public void ClipToSlice(float width, float height, float degrees)
    {
        if (degrees >= 360)
        {
            return;
        }

        var reach = width + height;
        using var builder = new SKPathBuilder();
        builder.MoveTo(width / 2, height / 2);
        builder.ArcTo(new SKRect(width / 2 - reach, height / 2 - reach, width / 2 + reach, height / 2 + reach), -90, degrees, false);
        builder.Close();
        using var slice = builder.Detach();
        Canvas.ClipPath(slice, antialias: true);
    }

    /// <summary>What follows shows only inside this round rectangle.</summary>
    public void ClipTo(float left, float top, float right, float bottom, float radius = 0)
    {
        using var path = RoundRect(left, top, right, bottom, radius);
        Canvas.ClipPath(path, antialias: true);
    }

    /// <summary>What follows shows only inside an outline, given as in SVG.</summary>
    public void ClipTo(string outline)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        Canvas.ClipPath(path, antialias: true);
    }

    /// <summary>Flat paper of any outline, with its shadow.</summary>
    public void Sheet(string outline, Color color, float lift = 6, float blur = 9)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        Shadow(path, lift, blur, 1);
        Fill(path, color);
    }

    public void Fill(float left, float top, float right, float bottom, float radius, Color color)
    {
        using var path = RoundRect(left, top, right, bottom, radius);
        Fill(path, color);
    }

    /// <summary>A color that glides from the upper edge to the lower one.</summary>
    public void Glide(float left, float top, float right, float bottom, float radius, Color from, Color to)
    {
        using var path = RoundRect(left, top, right, bottom, radius);
        using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), [from.ToSkia(), to.ToSkia()], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        Canvas.DrawPath(path, paint);
    }

    /// <summary>Light around something; it fades out at the radius.</summary>
    public void Halo(float x, float y, float radius, Color color)
    {
        using var shader = SKShader.CreateRadialGradient(new(x, y), radius, [color.ToSkia(), color.WithAlpha(color.A * 0.4f).ToSkia(), color.WithAlpha(0).ToSkia()], [0, 0.5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        Canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>A band that fades out to the left and right.</summary>
    public void Ribbon(float left, float top, float right, float bottom, Color color)
    {
        using var shader = SKShader.CreateLinearGradient(new(left, 0), new(right, 0), [color.WithAlpha(0).ToSkia(), color.ToSkia(), color.ToSkia(), color.WithAlpha(0).ToSkia()], [0, 0.22f, 0.78f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        Canvas.DrawRect(new SKRect(left, top, right, bottom), paint);
    }

    public void Outline(float left, float top, float right, float bottom, float radius, Color color, float width, params ReadOnlySpan<float> dashes)
    {
        using var path = RoundRect(left, top, right, bottom, radius);
        Outline(path, color, width, dashes);
    }

    /// <summary>A line along any outline, given as in SVG. With dashes it is a seam.</summary>
    public void Outline(string outline, Color color, float width, params ReadOnlySpan<float> dashes)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        Outline(path, color, width, dashes);
    }

    /// <summary>A soft warm shadow below anything that lies on something else.</summary>
    public void Shadow(float left, float top, float right, float bottom, float radius, float lift = 6, float blur = 9, float strength = 1)
    {
        // Blurred round rectangles are quick, blurred paths are not.
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = filter, Color = Theme.Shadow.WithAlpha(Theme.Shadow.A * strength).ToSkia() };
        Canvas.DrawRoundRect(new SKRect(left, top + lift, right, bottom + lift), radius, radius, paint);
    }

    internal static SKPath RoundRect(float left, float top, float right, float bottom, float radius)
    {
        using var builder = new SKPathBuilder();
        using var shape = new SKRoundRect(new SKRect(left, top, right, bottom), Math.Max(0, radius));
        builder.AddRoundRect(shape, SKPathDirection.Clockwise);
        return builder.Detach();
    }

    internal void Fill(SKPath path, Color color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color.ToSkia() };
        Canvas.DrawPath(path, paint);
    }

    internal void Outline(SKPath path, Color color, float width, ReadOnlySpan<float> dashes)
    {
        using var effect = dashes.Length > 0 ? SKPathEffect.CreateDash(dashes.ToArray(), 0) : null;
        using var paint = new SKPaint { IsAntialias = true, Color = color.ToSkia(), Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round, PathEffect = effect };
        Canvas.DrawPath(path, paint);
    }

    internal void Shadow(SKPath path, float lift, float blur, float strength)
    {
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = filter, Color = Theme.Shadow.WithAlpha(Theme.Shadow.A * strength).ToSkia() };
        Canvas.Save();
        Canvas.Translate(0, lift);
        Canvas.DrawPath(path, paint);
        Canvas.Restore();
    }
}
