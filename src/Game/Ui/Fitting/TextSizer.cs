/// <summary>As large as its text, between two limits.</summary>
public class TextSizer : LateUpdatePart
{
    [Flags]
    public enum Mode
    {
        None = 0,
        Horizontal = 1,
        Vertical = 2,
        Both = 3,
    }

    internal Label? _text;

    /// <summary>The text's own area follows, too.</summary>
    internal bool _resizeTextObject = true;
    internal Vector2 _padding;
    internal Vector2 _maxSize = new(1000, float.PositiveInfinity);
    internal Vector2 _minSize;
    internal Mode _controlAxes = Mode.Both;

    /// <summary>Looks after the text while the game is played; otherwise only when it is told.</summary>
    internal bool _autoUpdate;

    private string _lastText = "";
    private Mode _lastControlAxes;
    private Vector2 _lastSize;
    /// <summary>
    /// True at first, so that the first pass measures even when the text and size equal the initial
    /// values.
    /// </summary>
    private bool _forceRefresh = true;

    // An axis that is not controlled keeps its size.
    protected virtual float MinX => _controlAxes.HasFlag(Mode.Horizontal) ? _minSize.X : Own.Width - _padding.X;

    /// <summary>
    /// Without control this equals MinX, so the limits meet and adding the padding gives back the
    /// present width.
    /// </summary>
    protected virtual float MaxX => _controlAxes.HasFlag(Mode.Horizontal) ? _maxSize.X : Own.Width - _padding.X;

    protected virtual float MinY => _controlAxes.HasFlag(Mode.Vertical) ? _minSize.Y : Own.Height - _padding.Y;

    protected virtual float MaxY => _controlAxes.HasFlag(Mode.Vertical) ? _maxSize.Y : Own.Height - _padding.Y;

    protected override bool Follows => _autoUpdate;

    private Rect Own => Object.Rect!;

    /// <summary>
    /// Only marks; the next UpdateTextSize measures.
    /// </summary>
    public virtual void Refresh() => _forceRefresh = true;

    public void SetText(string text)
    {
        if (_text is not null)
        {
            _text.Text = text;
        }

        UpdateTextSize();
    }

    public void OnUpdateText()
    {
        Refresh();
        UpdateTextSize();
    }

    public override void Execute(float fElapsed) => UpdateTextSize();

    public void UpdateTextSize()
    {
        // Padding, limits and the text's style are not compared, so after changing them call
        // OnUpdateText. Without a label the mark stays set for later.
        if (_text is null || !_forceRefresh && _text.Text == _lastText && Own.Size == _lastSize && _controlAxes == _lastControlAxes)
        {
            return;
        }

        // The limits hold for the text without padding: 1200 wanted, at most 1000, padding 20
        // gives 1020.
        var width = Limit(_text.PreferredWidth, MinX, MaxX) + _padding.X;
        var height = Limit(_text.PreferredHeight, MinY, MaxY) + _padding.Y;
        if (_controlAxes.HasFlag(Mode.Horizontal))
        {
            Own.Width = width;
            // The text's area gets the full width, padding included.
            _text.Rect.Width = _resizeTextObject ? width : _text.Rect.Width;
        }

        if (_controlAxes.HasFlag(Mode.Vertical))
        {
            Own.Height = height;
            _text.Rect.Height = _resizeTextObject ? height : _text.Rect.Height;
        }

        (_lastText, _lastSize, _lastControlAxes, _forceRefresh) = (_text.Text, Own.Size, _controlAxes, false);

        // The lower limit wins if they cross: min 50 and max 30 give 50.
        static float Limit(float size, float min, float max) => Math.Max(min, Math.Min(size, max));
    }

    protected override void OnEnabled()
    {
        // Fits on each enabling, even without _autoUpdate; the base call only registers for later
        // frames.
        OnUpdateText();
        base.OnEnabled();
    }
}
