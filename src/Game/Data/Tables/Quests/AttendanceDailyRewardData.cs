/// <summary>One of the rewards from which a new cycle draws its days.</summary>
public sealed class AttendanceDailyRewardData
{
    public int id;
    public AttendanceCycleType attendance_type;
    public int select_rate;
    public E_RewardType item_type;
    public int item_id, item_amount;
}
