namespace Tindra.Engine;

/// <summary>
/// Says how a picture looks and paints it at any size. It never changes and is compared by value: equal drawings of one size share one painted picture.
/// Many are painted at the same time, on several threads.
/// </summary>
public abstract record Drawing
{
    /// <summary>Units around the area that may be painted too, for shadows.</summary>
    public virtual float Margin => 0;

    /// <summary>One color from edge to edge: painted small and stretched.</summary>
    internal virtual bool IsFlat => false;

    /// <summary>Paints the area from 0, 0 (upper left) to the given size; y goes down.</summary>
    public abstract void Paint(Pen pen, float width, float height);
}
