namespace Tindra.Engine;

/// <summary>A picture that is no sprite of its own: what a camera of its own draws anew in each frame, such as a model in a window, or the bare pixels of a sprite, stretched.</summary>
public sealed class LivePicture : Graphic
{
    private Sprite? _still;

    public CameraPicture? Source { get; set; }

    /// <summary>Shown while no camera has drawn.</summary>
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
