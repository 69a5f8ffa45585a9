/// <summary>One level of a talent.</summary>
public sealed class BaseCampTalentData
{
    public int id;
    public E_BaseCampTalentType talent_type;
    public int talent_level;
    public E_MoneyType fee_type;
    /// <summary>
    /// Counted in the money of fee_type, so amounts compare only between rows that share it.
    /// </summary>
    public int fee_amount;
    public int environment_level_condition;
}
