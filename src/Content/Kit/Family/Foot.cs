namespace Tindra.Content;

/// <summary>The foot of a page: plain paper with the way back in its middle, and nothing else to press below the list.</summary>
public static partial class Kit
{
    /// <summary>Units of a page below its list.</summary>
    public const float FootHeight = 104;

    // A page's paper goes on below the screen.
    private const float BelowScreen = 60;

    /// <summary>The way back of pages that slide it in and out, and raise it above a sheet.</summary>
    /// <param name="more">A second button, at the right end; the game may hide it.</param>
    public static MoveFuncButton PageFoot(MoveFuncButton foot, Action back, Component? more = null)
    {
        const float height = 76, below = height + 30;
        foot._backButtonPanelCanvasGroup = new Group();
        foot._offSetY = below + (FootHeight - height) / 2;
        Element(foot, BackButton(back), more?.Pinned(Align.MiddleRight, 20)).Named("Foot").With(foot._backButtonPanelCanvasGroup, new Lamplight()).InColumn().Apart();
        var rect = foot.Object.Rect!;
        var (left, right) = (rect.OffsetMin.X, rect.OffsetMax.X);
        rect.Anchor(rect.AnchorMin with { Y = 0 }, rect.AnchorMax with { Y = 0 });
        rect.Pivot = new Vector2(0.5f, 0);
        (rect.OffsetMin, rect.OffsetMax) = (new Vector2(left, -below), new Vector2(right, height - below));
        return foot;
    }
}
