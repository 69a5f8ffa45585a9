using System.Numerics;

namespace Tindra.Engine;

/// <summary>Text. <c>&lt;color=#RRGGBB&gt;words&lt;/color&gt;</c> colors a part of it. Pointers pass through unless it is told to catch them.</summary>
public sealed class Label : Graphic
{
    private string _text = "";
    private Font _font = Font.Body;
    private Font? _written;
    private float _size = Theme.Body;
    private float _minSize;
    private Align _align = Align.MiddleCenter;
    private bool _wraps;
    private bool _cuts;
    private bool _marked;
    private Color _under;
    private Color _rim;

    public Label() => CatchesPointer = false;

    public string Text
    {
        get => _text;
        set
        {
            // The latest of equal texts is kept: a change of language knows it again.
            var isNew = _text != (value ?? "");
            _text = value ?? "";
            if (isNew)
            {
                _marked = TextSetter.HasMarkup(_text);
                ChangeSize();
            }
        }
    }

    public Font Font
    {
        get => _font;
        set
        {
            _written = null;
            Set(ref _font, value);
        }
    }

    /// <summary>Height of the letters' field, in units. With <see cref="MinSize"/>, the largest that is tried.</summary>
    public float Size
    {
        get => _size;
        set => Set(ref _size, value);
    }

    /// <summary>Above 0, the text takes the largest size down to this one that fits its area.</summary>
    public float MinSize
    {
        get => _minSize;
        set => Set(ref _minSize, value);
    }

    public Align Align
    {
        get => _align;
        set => Set(ref _align, value);
    }

    /// <summary>Long text goes on in a new line, also between signs of scripts without blanks. Otherwise a line that is too long shrinks.</summary>
    public bool Wraps
    {
        get => _wraps;
        set => Set(ref _wraps, value);
    }

    /// <summary>Lines below the area are left out; otherwise they run on.</summary>
    public bool Cuts
    {
        get => _cuts;
        set => Set(ref _cuts, value);
    }

    /// <summary>A copy just below the letters; for light text on a colored button.</summary>
    public Color Under
    {
        get => _under;
        set => Set(ref _under, value);
    }

    /// <summary>A rim around the letters; for text straight on the world.</summary>
    public Color Rim
    {
        get => _rim;
        set => Set(ref _rim, value);
    }

    /// <summary>The size in which the text is shown, after fitting.</summary>
    public float ShownSize
    {
        get
        {
            var size = _size;
            if (_minSize > 0 && Rect.Width > 0)
            {
                if (_wraps)
                {
                    // Words stay whole.
                    size = Math.Min(size, Math.Max(_minSize, MathF.Floor(size * Rect.Width / Math.Max(1, EvenLines.LongestWord(_text, Written, size)))));
                }

                while (size > _minSize && !Fits(size))
                {
                    size = Math.Max(_minSize, size - 1);
                }
            }

            return size;
        }
    }

    /// <summary>What is left of the letters' size when the text has found room: 1 when it fits.</summary>
    public float Share
    {
        get
        {
            var size = ShownSize;
            var wanted = _wraps || Rect.Width <= 0 ? 0 : TextSetter.Measure(_text, Written, size, 0).X;
            return size / _size * (wanted > Rect.Width ? Rect.Width / wanted : 1);
        }
    }

    /// <summary>Lines stand below the area, or would if they were not left out.</summary>
    public bool RunsOver => _wraps && Rect.Height > 0 && TextSetter.Measure(_text, Written, ShownSize, Rect.Width).Y > Rect.Height + ShownSize / 3;

    /// <summary>A word goes on in the next line.</summary>
    public bool BreaksWord => _wraps && Rect.Width > 0 && EvenLines.LongestWord(_text, Written, ShownSize) > Rect.Width + 0.5f;

    /// <summary>The width that the text takes in one line, at its full size.</summary>
    public float PreferredWidth => TextSetter.Measure(_text, Written, _size, 0).X;

    /// <summary>The height that the text takes in the present width, at its full size.</summary>
    public float PreferredHeight => TextSetter.Measure(_text, Written, _size, _wraps ? Rect.Width : 0).Y;

    public int LineCount => TextSetter.Set(_text, Written, ShownSize, _wraps ? Rect.Width : 0).Lines;

    public int CharacterCount => TextSetter.Set(_text, Written, _size, 0).Characters;

    /// <summary>The font in the language of the game.</summary>
    private Font Written => _written is { } known && known.Language == Host.Current.Language ? known : _written = _font.Language == Host.Current.Language ? _font : _font with { Language = Host.Current.Language };

    // Text of one color is painted white and tinted, so that gliding colors repaint nothing.
    internal override Color Tint => Colored ? Color.White with { A = Color.A } : Color;

    private bool Colored => _marked || _under.A > 0 || _rim.A > 0;

    protected internal override Drawing? Look() =>
        _text.Length == 0 ? null : new TextDrawing(_text, Written, ShownSize, Colored ? Color with { A = 1 } : Color.White, _align, _wraps, _cuts, _under, _rim);

    protected internal override Vector2 Measure(float width) => TextSetter.Measure(_text, Written, _size, _wraps ? width : 0);

    internal override void Recolored(Color old)
    {
        if (Colored && old with { A = 1 } != Color with { A = 1 })
        {
            Change();
        }
    }

    /// <summary>Sets <see cref="Text"/> from a buffer, for what is written again and again: nothing is allocated while it stays the same.</summary>
    public void Write(ReadOnlySpan<char> text)
    {
        if (!text.SequenceEqual(_text))
        {
            Text = text.ToString();
        }
    }

    private bool Fits(float size)
    {
        var wanted = TextSetter.Measure(_text, Written, size, _wraps ? Rect.Width : 0);
        return wanted.X <= Rect.Width + 0.5f && (Rect.Height <= 0 || wanted.Y <= Rect.Height + 0.5f);
    }
}
