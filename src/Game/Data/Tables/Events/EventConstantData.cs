public sealed class EventConstantData
{
    public int id, event_id;

    /// <summary>Seconds until the event's quests are renewed.</summary>
    public int quest_cooltime;

    public int cooltime_skip_ruby;

    /// <summary>Event material for one ordinary opening.</summary>
    public int normal_open_fee1;

    /// <summary>Ruby for the first and second extra card.</summary>
    public int ruby_open_fee1, ruby_open_fee2;
}
