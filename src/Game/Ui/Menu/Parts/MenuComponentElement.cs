/// <summary>A part of the main screen that comes and goes on its own.</summary>
public class MenuComponentElement : Component
{
    internal List<UIMotion> _uiShowTweens = [];

    /// <summary>With several flags it is shown only together with all of them.</summary>
    internal MenuUI.E_MenuComponent _menuComponentType;
    internal Group? _canvasGroup;

    // Seconds, as long as backdrops take.
    private const float FadeTime = 0.2f;
    private Sequence? _seq;
    private Tween? _fade;

    public MenuUI.E_MenuComponent MenuComponentType => _menuComponentType;

    public virtual void Show()
    {
        _seq?.Kill();
        _seq = null;
        Object.Active = true;
        foreach (var motion in _uiShowTweens)
        {
            motion.Show(null);
        }
    }

    public virtual void Hide()
    {
        if (!Object.Active)
        {
            return;
        }

        _seq?.Kill();
        _seq = null;
        var length = 0f;
        foreach (var motion in _uiShowTweens)
        {
            length = Math.Max(length, motion.Hide(null));
        }

        if (_uiShowTweens.Count == 0)
        {
            Object.Active = false;
            return;
        }

        _seq = this.Sequence().Interval(length).Call(() =>
        {
            _seq = null;
            Object.Active = false;
        });
    }

    /// <summary>It comes back with its entrance all the same.</summary>
    public void HideAtOnce()
    {
        Object.Active = false;
        foreach (var motion in _uiShowTweens)
        {
            motion.SetNoneState();
        }
    }

    public void SetAlpha(float alpha)
    {
        _fade?.Kill();
        _fade = _canvasGroup?.FadeTo(alpha, FadeTime);
    }
}
