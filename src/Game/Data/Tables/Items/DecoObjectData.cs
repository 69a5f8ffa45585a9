/// <summary>A decoration for the island.</summary>
public sealed class DecoObjectData
{
    public int id;
    public string local_name = "";
    public DecoObjectType parts;
    public DecoObjectFuncType func_type;
    public string assets_bundle = "", prefab = "";
    public string icon_path = "", icon_name = "";

    /// <summary>The most that a player may hold.</summary>
    public int stack_limit;

    /// <summary>Each one above the limit pays this many seconds of gold production.</summary>
    public int duplicate_gold_scale;

    public int showing;
}
