/// <summary>Screens with canvases of their own.</summary>
public abstract partial class UIBase
{
    internal UICanvasType uiCanvasType;

    /// <summary>The highest order that <see cref="SortOrder"/> has met.</summary>
    public int MaxOrderInUI { get; set; }

    public int UISortingLayer { get; set; }

    /// <summary>Raises every canvas of the screen, hidden ones included.</summary>
    public void SortOrder(int startOrder)
    {
        foreach (var canvas in Object.AllBelow<Canvas>())
        {
            canvas.Order += startOrder;
            MaxOrderInUI = Math.Max(MaxOrderInUI, canvas.Order);
        }
    }
}
