/// <summary>Drops on the lens of a camera that stands in the rain.</summary>
public class RainDropScreenEffect : RainOnLens
{
    internal float size
    {
        get => Size;
        set => Size = value;
    }

    internal float speed
    {
        get => Speed;
        set => Speed = value;
    }

    internal float distortion
    {
        get => Distortion;
        set => Distortion = value;
    }
}
