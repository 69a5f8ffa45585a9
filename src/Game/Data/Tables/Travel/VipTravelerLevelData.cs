/// <summary>
/// One level of what vip_id refers to, with the strength of the effect at that level.
/// </summary>
public sealed class VipTravelerLevelData
{
    public int id, vip_id, level;
    public float effect_value;
}
