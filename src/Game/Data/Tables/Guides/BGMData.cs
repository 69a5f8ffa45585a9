/// <summary>A piece of music. The table is the playlist.</summary>
public sealed class BGMData
{
    public int id;
    public string name = "";
    public string assets_bundle = "", prefab = "";
}
