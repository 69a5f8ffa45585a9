/// <summary>
/// Describes one quest that an event can draw for a slot, weighted by select_rate.
/// </summary>
public sealed class EventQuestData
{
    public int id, event_id;

    /// <summary>1 or 2.</summary>
    public int slot_id;

    public E_QuestTermType quest_type;
    public int quest_clear_count;
    public int select_rate;
    public int reward_id, reward_amount;
}
