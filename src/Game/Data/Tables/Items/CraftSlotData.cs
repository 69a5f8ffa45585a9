public sealed class CraftSlotData
{
    public int id;
    public int slot_idx;
    public UnlockCondition unlock_condition;

    /// <summary>The travel area to open.</summary>
    public int condition_value;

    public UnlockConditionFeeType unlock_fee_type;

    /// <summary>Material and how much of it.</summary>
    public int unlock_fee_value, unlock_fee_amount;
}

public enum UnlockCondition
{
    None = 0,
    Area_Open = 1,
}

public enum UnlockConditionFeeType
{
    Item = 0,
}
