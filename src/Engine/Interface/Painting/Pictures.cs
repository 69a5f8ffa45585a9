using SkiaSharp;

namespace Tindra.Engine;

/// <summary>A drawing painted at one size. Many elements may show it.</summary>
internal sealed class Picture
{
    /// <summary>Pixels along each side of a flat picture.</summary>
    public const int FlatSide = 4;

    public readonly Pictures.Key Key;

    /// <summary>Units around the element's area, in whole pixels.</summary>
    public readonly float Margin;
    public readonly int Width;
    public readonly int Height;
    public int Users;

    /// <summary>Stands in the line of those that may be forgotten, and was shown again since it came there.</summary>
    public bool Waits, Returned;

    /// <summary>Its copy on the graphics card, if there is one yet.</summary>
    public TexturePlace? Place;
    private SKImage? _image;

    public Picture(Pictures.Key key)
    {
        Key = key;
        Margin = MathF.Ceiling(key.Drawing.Margin * key.Scale) / key.Scale;
        Width = (int)MathF.Ceiling((key.Width + 2 * Margin) * key.Scale);
        Height = (int)MathF.Ceiling((key.Height + 2 * Margin) * key.Scale);
    }

    /// <summary>Fits any size.</summary>
    public bool IsFlat => Key.Drawing.IsFlat;

    /// <summary>What went wrong while it was painted; the rest of it shows.</summary>
    public Exception? Failure { get; private set; }

    public long Bytes => 4L * Width * Height;

    /// <summary>The pixels, painted now if nobody has them.</summary>
    public SKImage GetImage() => _image ??= Paint();

    public void DropImage()
    {
        _image?.Dispose();
        _image = null;
    }

    private SKImage Paint()
    {
        using var bitmap = new SKBitmap(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Scale(Key.Scale);
        canvas.Translate(Margin, Margin);
        try
        {
            Key.Drawing.Paint(new Pen(canvas), Key.Width, Key.Height);
        }
        catch (Exception failure)
        {
            Failure = failure;
        }

        // The image shares what does not change any more.
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }
}

/// <summary>
/// Painted pictures, shared by all elements that look alike. Those that nobody shows any more wait a while, because closed screens open again; running counters would pile up otherwise.
/// </summary>
internal sealed class Pictures
{
    private const long MostIdleBytes = 12 << 20;

    /// <summary>Of photos that Skia has read from their files: once painted, they are seldom asked for again.</summary>
    private const long MostReadBytes = 4 << 20;
    private readonly Dictionary<Key, Picture> _known = [];
    private readonly Queue<Picture> _idle = [];
    private readonly List<Picture> _new = [];
    private long _idleBytes;

    public Pictures() => SKGraphics.SetResourceCacheTotalByteLimit(MostReadBytes);

    /// <summary>Exactly what a picture depends on.</summary>
    public readonly record struct Key(Drawing Drawing, float Width, float Height, float Scale);

    /// <summary>Pixels of the real window to a pixel of the game's screen.</summary>
    public float Scale { get; set; } = 1;

    public int Count => _known.Count;

    /// <summary>How many were painted since the start.</summary>
    public int Painted { get; private set; }

    /// <summary>Copies on the graphics card whose pictures are gone; the window takes them away.</summary>
    public List<TexturePlace> Unused { get; } = [];

    /// <param name="scale">Pixels to a unit.</param>
    public Picture Use(Drawing drawing, float width, float height, float scale)
    {
        var key = drawing.IsFlat ? new Key(drawing, Picture.FlatSide, Picture.FlatSide, 1) : new Key(drawing, width, height, scale);
        if (!_known.TryGetValue(key, out var picture))
        {
            Painted++;
            _known[key] = picture = new Picture(key);
            _new.Add(picture);
        }

        picture.Users++;
        return picture;
    }

    public Picture? Release(Picture? picture)
    {
        if (picture is null || --picture.Users > 0)
        {
            return null;
        }

        picture.Returned = picture.Waits;
        if (!picture.Waits)
        {
            picture.Waits = true;
            _idle.Enqueue(picture);
            _idleBytes += picture.Bytes;
        }

        while (_idleBytes > MostIdleBytes)
        {
            LookAtOldest();
        }

        return null;
    }

    /// <summary>Paints what came new. A screen that opens has many: they are painted side by side.</summary>
    public void PaintNew()
    {
        if (_new.Count == 0)
        {
            return;
        }

        if (_new.Count < 4)
        {
            _new.ForEach(static picture => picture.GetImage());
        }
        else
        {
            Parallel.ForEach(_new, static picture => picture.GetImage());
        }

        foreach (var picture in _new)
        {
            if (picture.Failure is { } failure)
            {
                Log.Error($"{picture.Key.Drawing} could not be painted: {failure.GetType().Name}: {failure.Message}");
            }
        }

        _new.Clear();
    }

    /// <summary>It is forgotten, unless somebody shows it or has shown it since it came into the line: the steps of a clock come back all the time.</summary>
    private void LookAtOldest()
    {
        var oldest = _idle.Dequeue();
        if (oldest.Users == 0 && oldest.Returned)
        {
            oldest.Returned = false;
            _idle.Enqueue(oldest);
            return;
        }

        oldest.Waits = false;
        _idleBytes -= oldest.Bytes;
        if (oldest.Users == 0)
        {
            Forget(oldest);
        }
    }

    private void Forget(Picture picture)
    {
        if (_known.TryGetValue(picture.Key, out var known) && known == picture)
        {
            _known.Remove(picture.Key);
        }

        if (picture.Place is { } place)
        {
            Unused.Add(place);
            picture.Place = null;
        }

        picture.DropImage();
    }
}
