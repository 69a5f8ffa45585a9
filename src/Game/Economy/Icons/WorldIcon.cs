/// <summary>Icons that float over something in the world that can be collected.</summary>
public static partial class WorldIcon
{
    public enum E_IconType
    {
        Heart = 0,
        GoldBox = 1,
        Picture = 2,
    }
}
