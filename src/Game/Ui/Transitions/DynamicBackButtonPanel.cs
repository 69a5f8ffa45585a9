/// <summary>The back button of large windows: it slides up from below the screen and back.</summary>
public class DynamicBackButtonPanel : Component
{
    // Seconds.
    private const float SlideTime = 0.5f;

    /// <summary>The usual icon, and an arrow.</summary>
    internal Sprite?[] backButtonImgSprite = [];
    /// <summary>
    /// Index 0 is the usual icon and index 1 the arrow, as DoShowBackButton picks them.
    /// </summary>
    internal Image backButtonImg = null!;
    internal Button backButton = null!;
    internal Group backButtonPanelCanvasGroup = null!;

    // Where the button's middle stands, from the lower edge and half its height.
    internal float offSetX;
    internal float offSetY;

    private Action? _buttonAction;
    private Sequence? _backButtonSeq;
    private bool _useArrowImg;

    public void Init(Action? buttonCall)
    {
        _buttonAction = buttonCall;
        // Without this a second Init would leave two handlers, and one click would run the action
        // twice.
        backButton.Clicked.Clear();
        backButton.Clicked.Add(() => _buttonAction?.Invoke());
        Object.Active = false;
    }

    /// <summary>
    /// Takes effect with the next DoShowBackButton; a button already in view keeps its icon.
    /// </summary>
    public void SetArrow(bool useArrowImage) => _useArrowImg = useArrowImage;

    public void DoShowBackButton()
    {
        Object.Active = true;
        var height = backButton.Object.Rect!.Height;
        // A short array or a null entry leaves the present icon in place.
        if (backButtonImgSprite.ElementAtOrDefault(_useArrowImg ? 1 : 0) is { } icon)
        {
            backButtonImg.Sprite = icon;
        }

        backButton.Object.Rect.AnchoredPosition = new Vector2(offSetX, -height);
        // With a height of 100 and offSetY 20 the middle rises from -100 to 70, so the lower edge
        // stands 20 above the screen's.
        Slide(0, 1, height / 2 + offSetY, null);
    }

    public void DoHideBackButton()
    {
        // A hidden panel must stay out of this, because Slide would first set its alpha to 1.
        if (Object.Active)
        {
            Slide(1, 0, -backButton.Object.Rect!.Height - offSetY, () => Object.Active = false);
        }
    }

    private void Slide(float fromAlpha, float toAlpha, float y, Action? ended)
    {
        // A hide still under way would otherwise switch off the panel that has just been shown
        // again.
        _backButtonSeq?.Kill();
        var group = backButtonPanelCanvasGroup;
        (group.Alpha, group.CatchesPointer) = (fromAlpha, false);
        _backButtonSeq = this.Sequence()
            .Append(backButton.Object.SlideTo(new Vector2(offSetX, y), SlideTime))
            .Join(group.FadeTo(toAlpha, SlideTime))
            .Call(() =>
            {
                ended?.Invoke();
                group.CatchesPointer = true;
            });
    }
}
