/// <summary>In a narrow window the page sinks while a piece is in the hand. In a wide one it lies beside the island and stays.</summary>
public class DecoModeSizeController : Component
{
    private const double SlideTime = 0.3;

    /// <summary>Units of the window that the page covers.</summary>
    internal float _maxSize, _minSize;

    internal Rect _rectTransform = null!;

    /// <summary>Lies over everything but the head of a sunk page, where the way back stands.</summary>
    internal Group _lid = null!;

    private Sequence? _seq;
    private bool _bMaxSize = true;

    /// <summary>At once.</summary>
    public void InitSize()
    {
        _seq?.Kill();
        (_bMaxSize, _rectTransform.AnchoredPosition, _lid.Alpha) = (true, default, 0);
    }

    public void DoMaxSize() => Slide(true);

    public void DoMinSize() => Slide(false);

    public void SwapSize() => Slide(!_bMaxSize);

    protected override void OnDestroyed() => _seq?.Kill();

    private void Slide(bool isMax)
    {
        _bMaxSize = isMax;
        _seq?.Kill();
        var down = isMax || UIManager.Instance.IsWide ? 0 : _minSize - _maxSize;
        _seq = this.Sequence().Append(_rectTransform.Object.SlideTo(new Vector2(0, down), SlideTime, Ease.InOutSine)).Join(_lid.FadeTo(down == 0 ? 0 : 1, SlideTime));
    }
}
