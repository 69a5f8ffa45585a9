/// <summary>A thing of a place that would be opened by itself. No table holds any yet.</summary>
public sealed class TravelObjectData
{
    public int id;
    public bool is_randmark;
    public string local_name = "", local_manager_name = "";
    public int unlock_fee;
    public int basic_product_gold, basic_fee_gold;

    /// <summary>Seconds between two gold productions.</summary>
    public int product_gold_term;

    public string icon_assets = "", icon_name = "";
    public string assets_bundle = "", prefab = "";
}
