/// <summary>A piece of the world that holds travel areas.</summary>
public sealed class TravelPlaceData
{
    public int id;
    public string assets_bundle = "", prefab = "";
}
