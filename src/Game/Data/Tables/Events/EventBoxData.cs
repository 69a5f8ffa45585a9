/// <summary>One way to open an event's box.</summary>
public sealed class EventBoxData
{
    public int id, data_id;
    public Event_Box_Open_Type open_type;

    /// <summary>Keys or ruby.</summary>
    public int open_fee_count;

    public int common_box_rate, uncommon_box_rate, rare_box_rate, epic_box_rate;

    /// <summary>After this many openings the next one is epic. 0 for no promise.</summary>
    public int epic_fixed_count;

    /// <summary>Seconds.</summary>
    public int cool_time;

    /// <summary>-1 for none.</summary>
    public int oneday_limit;

    public string atlas = "", box_icon = "";
}

public enum Event_Box_Open_Type
{
    Event_Key = 0,
    Ads = 1,
    Ruby = 2,
}

public enum Event_Box_Grade
{
    Common = 0,
    Uncommon = 1,
    Rare = 2,
    Epic = 3,
}
