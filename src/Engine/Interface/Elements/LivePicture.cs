namespace Tindra.Engine;

/// <summary>A picture that is no sprite of its own: a texture which the renderer draws anew, such as a model in a window of its own, or the bare pixels of a sprite, stretched.</summary>
public sealed class LivePicture : Graphic
{
    private Sprite? _still;

    /// <summary>0 for nothing. Its colours have the alpha multiplied in; the lowest row comes first.</summary>
    public uint Texture { get; set; }

    public int PixelWidth { get; set; } = 1;

    public int PixelHeight { get; set; } = 1;

    /// <summary>Shown while there is no texture.</summary>
    public Sprite? Still
    {
        get => _still;
        set
        {
            if (_still != value)
            {
                _still = value;
                Change();
            }
        }
    }

    protected internal override Drawing? Look() => _still?.Drawing;
}
