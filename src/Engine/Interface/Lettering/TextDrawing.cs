namespace Tindra.Engine;

/// <summary>Lettering in an area.</summary>
/// <param name="Wraps">Lines break at the area's width; otherwise a line that is too long shrinks.</param>
/// <param name="Cuts">Lines that do not fit are left out.</param>
/// <param name="Under">A copy just below, in this color: keeps light text readable on colored buttons.</param>
/// <param name="Rim">A wide rim in this color: keeps text readable on the world.</param>
public sealed record TextDrawing(string Text, Font Font, float Size, Color Color, Align Align, bool Wraps, bool Cuts, Color Under, Color Rim) : Drawing
{
    private const float RimWidth = 6;

    public override float Margin => Size * 0.4f + (Rim.A > 0 ? RimWidth : 0);

    public override void Paint(Pen pen, float width, float height)
    {
        var text = TextSetter.Set(Text, Font, Size, Wraps ? width : 0, evenly: Align.Across() == 0.5f);
        var shrink = !Wraps && text.Size.X > width && width > 0 ? width / text.Size.X : 1;
        var top = (height - text.Size.Y * shrink) * Align.Down();
        var canvas = pen.Canvas;
        canvas.Save();
        canvas.Translate(0, Cuts ? Math.Max(0, top) : top);
        canvas.Scale(shrink);
        var limit = Cuts ? height / shrink : float.MaxValue;
        if (Rim.A > 0)
        {
            Copy(Rim, RimWidth, 1.5f, false);
        }

        if (Under.A > 0)
        {
            Copy(Under, 0, Size * 0.06f, false);
        }

        Copy(Color, 0, 0, true);
        canvas.Restore();

        void Copy(Color color, float rim, float lower, bool own)
        {
            canvas.Translate(0, lower);
            text.Paint(canvas, Font, width / shrink, Align.Across(), color.ToSkia(), rim, limit, own);
            canvas.Translate(0, -lower);
        }
    }
}
