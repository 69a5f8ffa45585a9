namespace Brambleworks;

/// <summary>Places of interface elements.</summary>
public static partial class PluginUtil
{
    public static void AttachRectTransform(Rect origin, Rect parent)
    {
        origin.Object.SetParent(parent.Object);
        InitRectTransform(origin);
    }

    /// <summary>Onto its anchors, at full size and upright.</summary>
    public static void InitRectTransform(Rect t)
    {
        t.Object.ResetPlacement();
        t.AnchoredPosition = default;
    }

    /// <summary>Exactly as large as its anchors lie apart.</summary>
    public static void InitRectTransformOffset(Rect t) => t.OffsetMin = t.OffsetMax = default;

    /// <summary>Fills the parent, whatever it looked like before.</summary>
    public static void DoRectTransformToStretch(Rect t)
    {
        t.Anchor(Vector2.Zero, Vector2.One);
        t.Pivot = new Vector2(0.5f);
        t.SizeDelta = default;
        InitRectTransform(t);
    }
}
