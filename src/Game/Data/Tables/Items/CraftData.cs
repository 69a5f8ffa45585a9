/// <summary>An accessory craft that a crafting slot can offer.</summary>
public sealed class CraftData
{
    public int id;
    public int slot_idx;
    public CraftType craft_type;
    public int grade_select_id;

    /// <summary>0 for a random one.</summary>
    public int accessory_id;

    /// <summary>Seconds.</summary>
    public int craft_time;

    public int material_id1, material_amount1;
    public int material_id2, material_amount2;
    public int material_id3, material_amount3;
    public int showing;
}
