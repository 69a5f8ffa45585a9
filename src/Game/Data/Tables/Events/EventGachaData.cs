/// <summary>A reward card.</summary>
public sealed class EventGachaData
{
    public int id, event_id;
    public Event_Reward_Type item_type;
    public int item_id;

    /// <summary>Both included.</summary>
    public int item_amount_min, item_amount_max;

    /// <summary>Weight among the cards won.</summary>
    public int select_rate;

    /// <summary>Weight among the cards that are only turned over.</summary>
    public int fake_rate;

    public int reward_grade;
}
