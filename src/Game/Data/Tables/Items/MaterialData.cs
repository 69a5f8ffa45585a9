/// <summary>Things that travelers like and crafts are made of, ids 10001 to 20000.</summary>
public sealed class MaterialData : BaseItemData
{
    public string local_desc = "";
    public int gain_happy_point;

    /// <summary>Weights among the treasures found.</summary>
    public int drop_rate_by_offline, drop_rate_by_online;

    /// <summary>Both included.</summary>
    public int drop_count_min, drop_count_max;

    /// <summary>Seconds before it can be given again.</summary>
    public int gift_cooltime;

    public int grade;
}
