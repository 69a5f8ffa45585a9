using System.Numerics;
using SkiaSharp;

namespace Tindra.Engine;

/// <summary>A picture with a name. Drawn in code at whatever size it is shown, or made of pixels.</summary>
public sealed class Sprite
{
    /// <summary>The field that icons are drawn on.</summary>
    public const float IconField = 64;

    private readonly Action<Pen>? _icon;

    /// <summary>An icon, drawn on a field of 64 x 64.</summary>
    public Sprite(string name, Action<Pen> icon)
    {
        (Name, _icon) = (name, icon);
        Size = new Vector2(IconField);
        Drawing = new IconDrawing(this);
    }

    /// <summary>Paper that is painted anew for every size, so its corners and edges stay as they are.</summary>
    public Sprite(string name, Drawing drawing)
    {
        (Name, Drawing) = (name, drawing);
        Stretches = true;
    }

    private Sprite(string name, Sprite same) => (Name, Size, Drawing, Stretches, Image) = (name, same.Size, same.Drawing, same.Stretches, same.Image);

    private Sprite(string name, SKImage image)
    {
        (Name, Image) = (name, image);
        Size = new Vector2(image.Width, image.Height);
        Drawing = new PixelDrawing(image);
    }

    public string Name { get; }

    /// <summary>Its own size in units; 0 for paper that has none.</summary>
    public Vector2 Size { get; }

    public Drawing Drawing { get; }

    /// <summary>Fits any shape without being bent.</summary>
    public bool Stretches { get; }

    internal SKImage? Image { get; }

    public static implicit operator Sprite(Drawing drawing) => new("", drawing);

    /// <summary>The same picture under another name.</summary>
    public Sprite Named(string name) => new(name, this);

    /// <summary>From a file's bytes (PNG, JPEG, WebP). Unreadable ones give null.</summary>
    public static Sprite? FromFile(string name, ReadOnlySpan<byte> bytes)
    {
        using var data = SKData.CreateCopy(bytes);
        var image = SKImage.FromEncodedData(data);
        if (image is null)
        {
            Log.Warn($"The picture {name} is unreadable");
            return null;
        }

        return new Sprite(name, image);
    }

    /// <summary>From pixels: four bytes each, red first, alpha multiplied in, upper row first.</summary>
    public static Sprite FromPixels(string name, int width, int height, ReadOnlySpan<byte> pixels) =>
        new(name, SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), pixels));

    /// <summary>The file of a sprite that is made of pixels and clear nowhere. It takes a while, and may run on any thread.</summary>
    public byte[] ToPng()
    {
        using var pixels = Image?.PeekPixels() ?? throw new InvalidOperationException($"{Name} has no pixels");
        using var opaque = pixels.WithAlphaType(SKAlphaType.Opaque);
        using var data = opaque.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub | SKPngEncoderFilterFlags.Up, 5));
        return data!.ToArray();
    }

    /// <summary>The file of a sprite that is made of pixels.</summary>
    public byte[] ToWebp()
    {
        using var data = (Image ?? throw new InvalidOperationException($"{Name} has no pixels")).Encode(SKEncodedImageFormat.Webp, 88);
        return data.ToArray();
    }

    private sealed record IconDrawing(Sprite Sprite) : Drawing
    {
        public override void Paint(Pen pen, float width, float height)
        {
            pen.Canvas.Scale(width / IconField, height / IconField);
            Sprite._icon!(pen);
        }
    }

    private sealed record PixelDrawing(SKImage Pixels) : Drawing
    {
        public override void Paint(Pen pen, float width, float height) =>
            pen.Canvas.DrawImage(Pixels, new SKRect(0, 0, width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }
}
