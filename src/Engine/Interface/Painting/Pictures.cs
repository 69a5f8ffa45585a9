using SkiaSharp;

namespace Tindra.Engine;

/// <summary>A drawing painted at one size. Many elements may show it.</summary>
internal sealed class Picture(Pictures.Key key, SKImage image, float margin)
{
    public readonly Pictures.Key Key = key;
    public readonly float Margin = margin;
    public int Users;

    /// <summary>Its copy on the graphics card, if there is one yet.</summary>
    public TexturePlace? Place;

    public int Width { get; } = image.Width;

    public int Height { get; } = image.Height;

    public long Bytes => 4L * Width * Height;

    /// <summary>The pixels; null once only the graphics card has them.</summary>
    public SKImage? Image { get; private set; } = image;

    /// <summary>Paints the pixels again if they were given away.</summary>
    public SKImage GetImage() => Image ??= Pictures.Paint(Key, Margin);

    public void DropImage()
    {
        Image?.Dispose();
        Image = null;
    }
}

/// <summary>
/// Painted pictures, shared by all elements that look alike. Those that nobody shows any more wait a while, because closed screens open again; running counters would pile up otherwise.
/// </summary>
internal sealed class Pictures
{
    private const long MostIdleBytes = 48 << 20;
    private readonly Dictionary<Key, Picture> _known = [];
    private readonly Queue<Picture> _idle = [];
    private long _idleBytes;

    /// <summary>Exactly what a picture depends on.</summary>
    public readonly record struct Key(Drawing Drawing, float Width, float Height, float Scale);

    /// <summary>Pixels of the real window to a unit of the screen.</summary>
    public float Scale { get; set; } = 1;

    public int Count => _known.Count;

    /// <summary>How many were painted since the start.</summary>
    public int Painted { get; private set; }

    /// <summary>Copies on the graphics card whose pictures are gone; the window takes them away.</summary>
    public List<TexturePlace> Unused { get; } = [];

    public Picture Use(Drawing drawing, float width, float height)
    {
        var key = new Key(drawing, width, height, Scale);
        if (!_known.TryGetValue(key, out var picture))
        {
            Painted++;
            var margin = MathF.Ceiling(drawing.Margin * Scale) / Scale;
            _known[key] = picture = new Picture(key, Paint(key, margin), margin);
        }

        picture.Users++;
        return picture;
    }

    public Picture? Release(Picture? picture)
    {
        if (picture is not null && --picture.Users == 0)
        {
            _idle.Enqueue(picture);
            _idleBytes += picture.Bytes;
            while (_idleBytes > MostIdleBytes)
            {
                var oldest = _idle.Dequeue();
                _idleBytes -= oldest.Bytes;
                if (oldest.Users == 0)
                {
                    Forget(oldest);
                }
            }
        }

        return null;
    }

    internal static SKImage Paint(Key key, float margin)
    {
        var info = new SKImageInfo((int)MathF.Ceiling((key.Width + 2 * margin) * key.Scale), (int)MathF.Ceiling((key.Height + 2 * margin) * key.Scale), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        surface.Canvas.Clear();
        surface.Canvas.Scale(key.Scale);
        surface.Canvas.Translate(margin, margin);
        key.Drawing.Paint(new Pen(surface.Canvas), key.Width, key.Height);
        return surface.Snapshot();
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
