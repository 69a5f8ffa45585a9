/// <summary>Something that is told on the screen.</summary>
public sealed class NarrationData
{
    public int id;
    public string local_key = "";
    public string voice_prefab = "";
    public string atlas = "";

    /// <summary>Empty for no icon.</summary>
    public string front_icon = "", back_icon = "";
}
