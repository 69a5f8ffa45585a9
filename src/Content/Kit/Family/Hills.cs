namespace Tindra.Content;

/// <summary>Hills cut from felt, for the foot of a page with little to say. Above them the paper goes on. What stands there counts from the middle of the lower edge, y down, and reaches 210 units to both sides.</summary>
internal abstract record Hills : Drawing
{
    private static readonly Color Grass = Color.Hex("A6D68C");
    private static readonly Color Air = Color.Hex("CDE9F2");

    /// <summary>Units of what stands there, from the lower edge up.</summary>
    protected virtual float Highest => 150;

    public sealed override void Paint(Pen pen, float width, float height)
    {
        pen.ClipTo(0, 0, width, height, 24);
        pen.Glide(0, 0, width, height, 0, Air.WithAlpha(0), Air);
        pen.Move(width / 2, height);
        pen.Scale(Math.Min(width / 420, height / Highest));
        pen.Oval(-380, -78, 20, 180, Grass.Lighter(0.28f), 4);
        Behind(pen);
        pen.Oval(-140, -62, 420, 200, Grass, 5);
        InFront(pen);
    }

    /// <summary>The near hill hides its feet.</summary>
    protected virtual void Behind(Pen pen) { }

    protected abstract void InFront(Pen pen);
}
