/// <summary>How a traveler moves and rests. Ranges in units, durations in seconds.</summary>
public sealed class TravelerPrivateData
{
    public int id;
    public string private_local = "";
    public float interaction_range = 5;

    /// <summary>Units a second.</summary>
    public float speed = 2;

    public float angular_speed = 180;
    public float socialbility = 0.8f;
    public float wandering_range = 5;

    /// <summary>Chance, 0 to 1, to walk on instead of idling.</summary>
    public float wardering_moving_rate = 0.2f;

    /// <summary>Weights of the idle poses.</summary>
    public float wandering_standing_rate = 0.4f, wandering_sitting_rate = 0.6f, wandering_lying_rate;

    public int standing_duration_min = 1, standing_duration_max = 1;
    public int sitting_duration_min = 1, sitting_duration_max = 1;
    public int lying_duration_min = 1, lying_duration_max = 1;
    public float order_action_accept_rate_by_area, order_action_accept_rate_by_traveler;
    public float order_action_duration_ratio_by_spot, order_action_cooltime_ratio_by_spot;
}
