/// <summary>The layer above all screens: fades to black, and catches touches. It is switched off while it does neither.</summary>
public partial class BlackScreenUI : Component
{
    /// <summary>Clear, over the whole screen; catches every touch.</summary>
    internal SceneObject objBlock = null!;

    /// <summary>Its alpha is the fade.</summary>
    internal Group blackCanvas = null!;
    internal SceneObject backBg = null!;

    // Seconds.
    internal float fadeInOutTime = 0.15f;
    internal float keepingTime = 0.2f;

    private Action? _endCallback;
    private Sequence? _fadeSeq;
    private Sequence? _blockSeq;
    private bool _show;

    /// <summary>Nothing takes touches.</summary>
    public bool IsBlocking => objBlock.IsLive;

    /// <summary>Catches touches until it is told otherwise.</summary>
    public void BlockUI(bool bBlock)
    {
        Object.Active = bBlock;
        objBlock.Active = bBlock;
    }

    /// <summary>Catches touches for some seconds, then calls. A new block takes the place of the one before, whose call is forgotten.</summary>
    public void DoTransparentBlock(float fTime, Action? onCompleteFunc)
    {
        if (!Object.Active)
        {
            blackCanvas.Alpha = 0;
        }

        Object.Active = true;
        objBlock.Active = true;
        _blockSeq?.Kill();
        _blockSeq = this.Sequence().Interval(fTime).Call(() =>
        {
            _blockSeq = null;
            objBlock.Active = false;
            Object.Active = _fadeSeq is not null || _fadeInOut is { Ended: false };
            onCompleteFunc?.Invoke();
        });
    }

    public void DoFade(bool isShow, Action? endCallback) => DoFade(isShow, fadeInOutTime, keepingTime, Ease.Linear, endCallback);

    /// <param name="isShow">To black; otherwise from black.</param>
    /// <param name="fadeTime">Seconds.</param>
    /// <param name="keepTime">Seconds before the fade begins.</param>
    public void DoFade(bool isShow, float fadeTime, float keepTime, Ease easeType, Action? endCallback)
    {
        if (_fadeSeq is not null)
        {
            _fadeSeq.Kill();
            _fadeSeq = null;
            End();
        }

        _show = isShow;
        Object.Active = true;
        Object.SiblingIndex = int.MaxValue;
        backBg.Active = true;
        _endCallback = isShow ? endCallback : endCallback + SwitchOff;
        blackCanvas.Alpha = isShow ? 0 : 1;
        _fadeSeq = this.Sequence().Interval(keepTime).Append(blackCanvas.FadeTo(isShow ? 1 : 0, fadeTime, easeType)).Call(() =>
        {
            _fadeSeq = null;
            End();
        });
    }

    private void End()
    {
        var end = _endCallback;
        _endCallback = null;
        end?.Invoke();
    }

    private void SwitchOff()
    {
        backBg.Active = false;
        Object.Active = false;
    }
}
