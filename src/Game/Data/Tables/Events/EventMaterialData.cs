/// <summary>What an event is paid with, ids above 90000.</summary>
public sealed class EventMaterialData
{
    public int id;
    public string local_name = "";
    public string atlas = "", icon = "";
}
