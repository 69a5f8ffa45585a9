using SkiaSharp;

namespace Tindra.Engine;

/// <summary>Thick soft paper that lies on the world: lighter above, a darker edge below.</summary>
/// <param name="Lift">How far the shadow falls; 0 for none.</param>
public record CardPaper(Color Color, float Radius = Theme.CardRadius, float Lift = 4) : Drawing
{
    public override float Margin => Lift * 4;

    public override void Paint(Pen pen, float width, float height)
    {
        if (Lift > 0)
        {
            pen.Shadow(0, 0, width, height, Radius, Lift, Lift * 1.4f, 0.75f);
        }

        Sheet(pen, width, height, Radius, Color);
    }

    internal static void Sheet(Pen pen, float width, float height, float radius, Color color)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, 0), new(0, height), [color.Lighter(0.35f).ToSkia(), color.ToSkia(), Color.Lerp(color, Theme.PaperShade, 0.5f).ToSkia()], [0, 0.3f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        pen.Fill(0, 0, width, height, radius, color.Darker(0.13f));
        using var top = Pen.RoundRect(0, 0, width, height - 3, radius);
        pen.Canvas.DrawPath(top, paint);
    }
}

/// <summary>A big sheet for pages and popups, with a stitched line inside when wanted.</summary>
public sealed record PanelPaper(float Radius = Theme.PanelRadius, bool Stitched = false) : Drawing
{
    public override float Margin => 34;

    public override void Paint(Pen pen, float width, float height)
    {
        pen.Shadow(0, 0, width, height, Radius, 8, 13);
        CardPaper.Sheet(pen, width, height, Radius, Theme.Paper);
        if (Stitched)
        {
            pen.Outline(11, 11, width - 11, height - 11, Radius - 9, Theme.Stitch, 2.4f, 9, 8);
        }
    }
}

/// <summary>A button's face on its lip. Pressed, it sinks.</summary>
public sealed record ButtonPaper(Color Color, float Radius = Theme.ButtonRadius, bool Pressed = false) : Drawing
{
    public override float Margin => 18;

    public override void Paint(Pen pen, float width, float height)
    {
        pen.Shadow(0, 0, width, height, Radius, 4, 6, 0.8f);
        pen.Fill(0, 0, width, height, Radius, Color.Darker(0.26f));
        var (top, bottom) = Pressed ? (4f, height - 2) : (0f, height - 6);
        pen.Glide(0, top, width, bottom, Radius, Color.Lighter(0.20f), Color);
        using var gloss = Pen.RoundRect(2.2f, top + 2.2f, width - 2.2f, bottom - 2.2f, Radius - 2);
        using var fade = SKShader.CreateLinearGradient(new(0, top), new(0, (top + bottom) / 2), [SKColors.White.WithAlpha(150), SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp);
        using var rim = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2.4f, Shader = fade };
        pen.Canvas.DrawPath(gloss, rim);
    }
}

/// <summary>One color, no shadow: grooves, spots, veils, dark tags.</summary>
/// <param name="Radius">More than half the height gives round ends.</param>
public sealed record PlainPaper(Color Color, float Radius = 0) : Drawing
{
    internal override bool IsFlat => Radius <= 0;

    public override void Paint(Pen pen, float width, float height) => pen.Fill(0, 0, width, height, Math.Min(Radius, Math.Min(width, height) / 2), Color);
}

/// <summary>A seam or a rim without anything inside.</summary>
public sealed record LinePaper(Color Color, float Radius, float Thickness = 2.6f, bool Stitched = true) : Drawing
{
    public override float Margin => Thickness;

    public override void Paint(Pen pen, float width, float height)
    {
        if (Stitched)
        {
            pen.Outline(0, 0, width, height, Radius, Color, Thickness, 9, 8);
        }
        else
        {
            pen.Outline(0, 0, width, height, Radius, Color, Thickness);
        }
    }
}
