namespace Tindra.Engine;

/// <summary>An element that shows a texture which the renderer draws anew, such as a model in a window of its own.</summary>
public sealed class LivePicture : Graphic
{
    /// <summary>0 for nothing. Its colours have the alpha multiplied in; the lowest row comes first.</summary>
    public uint Texture { get; set; }

    public int PixelWidth { get; set; } = 1;

    public int PixelHeight { get; set; } = 1;

    protected internal override Drawing? Look() => null;
}
