public sealed class SkillLevelData
{
    public int id, group_id, level;
    public E_MoneyType price_type;
    public int price_value;

    /// <summary>A share (0.2 is 20 %), or seconds for boosting and gold.</summary>
    public float effect_value;
}
