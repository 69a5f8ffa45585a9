/// <summary>A button of a window that slides in from its place in the layout.</summary>
public class MoveFuncButton : Component
{
    // Seconds.
    private const float SlideTime = 0.3f;
    /// <summary>
    /// Longer than the slide, so a fading button reaches its place before it is fully seen.
    /// </summary>
    private const float FadeTime = 0.5f;

    internal Group _backButtonPanelCanvasGroup = null!;

    /// <summary>How far it slides, upwards.</summary>
    internal float _offSetY;

    private Sequence? _backButtonSeq;
    /// <summary>
    /// Each slide is reckoned from this place and not from the present one, so repeated shows don't
    /// add up. Init must therefore run while the button stands where the layout put it.
    /// </summary>
    private Vector2 _fOrigin;
    private float _fAddOffsetY;
    /// <summary>
    /// What was asked for last. It is false as soon as hiding begins, though the object stays
    /// active until the slide ends.
    /// </summary>
    private bool _bShow;

    /// <summary>
    /// With _offSetY 100 and 40 added, showing ends 140 above the origin and hiding 140 below it.
    /// </summary>
    private float Way => _offSetY + _fAddOffsetY;

    public void Init()
    {
        Object.Active = false;
        _fOrigin = Object.Rect!.AnchoredPosition;
        (_bShow, _fAddOffsetY) = (false, 0);
    }

    public void DoShowBackButton(bool bFade)
    {
        _bShow = true;
        Object.Active = true;
        Slide(bFade ? 0 : 1, 1, _fOrigin.Y + Way, null);
    }

    public void DoHideBackButton()
    {
        _bShow = false;
        if (Object.Active)
        {
            Slide(1, 0, _fOrigin.Y - Way, () => Object.Active = false);
        }
    }

    /// <summary>Makes room for something below the button.</summary>
    public void DoSetOffsetY(float offsetY)
    {
        // An unchanged offset must not restart the slide, which would block touches again.
        if (_fAddOffsetY == offsetY)
        {
            return;
        }

        _fAddOffsetY = offsetY;
        // While hidden the offset is only kept; the next show uses it.
        if (_bShow)
        {
            DoShowBackButton(false);
        }
    }

    private void Slide(float fromAlpha, float toAlpha, float y, Action? ended)
    {
        _backButtonSeq?.Kill();
        var group = _backButtonPanelCanvasGroup;
        (group.Alpha, group.CatchesPointer) = (fromAlpha, false);
        _backButtonSeq = this.Sequence().Append(Object.SlideTo(_fOrigin with { Y = y }, SlideTime));
        if (fromAlpha != toAlpha)
        {
            _backButtonSeq.Join(group.FadeTo(toAlpha, FadeTime));
        }

        _backButtonSeq.Call(() =>
        {
            ended?.Invoke();
            group.CatchesPointer = true;
        });
    }
}
