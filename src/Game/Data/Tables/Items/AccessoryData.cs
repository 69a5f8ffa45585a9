/// <summary>Things that travelers wear, ids 20001 to 30000.</summary>
public sealed class AccessoryData : BaseItemData
{
    public AttachPivotType parts_type;

    /// <summary>Who may wear it: empty anyone, -1 every id up to 9999, otherwise traveler ids.</summary>
    public int[] equip_target = [];

    public string parts_asset_bundle = "", prefab = "";

    /// <summary>Selling pays this many seconds of gold production.</summary>
    public int sell_price_gold_scale;

    public int grade;

    /// <summary>Weight in crafting draws.</summary>
    public int crafting_rate;

    public int order;
    public int showing;

    public bool IsAllNormalEquipAble => Array.IndexOf(equip_target, -1) >= 0;
}
