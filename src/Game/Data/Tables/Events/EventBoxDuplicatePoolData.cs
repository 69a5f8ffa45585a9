/// <summary>Given instead of a puzzle piece that the player holds already.</summary>
public sealed class EventBoxDuplicatePoolData
{
    public int data_id;
    public int select_rate;
    public Event_Reward_Type reward_type;
    public int reward_id, reward_amount;
}
