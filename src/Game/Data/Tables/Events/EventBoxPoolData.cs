/// <summary>A reward of one box grade.</summary>
public sealed class EventBoxPoolData
{
    public int data_id;
    public Event_Box_Grade box_grade;
    public int select_rate;
    public Event_Reward_Type reward_type;
    public int reward_id, reward_amount;
    public int duplicate_id;
}
