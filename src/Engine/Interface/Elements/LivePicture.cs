namespace Tindra.Engine;

/// <summary>What a camera of its own draws anew in each frame, such as a model in a window. Nothing while it has not drawn.</summary>
public sealed class LivePicture : Graphic
{
    public CameraPicture? Source { get; set; }

    protected internal override Drawing? Look() => null;
}
