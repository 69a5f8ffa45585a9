/// <summary>One area to open and level up. Most numbers are exponents of the growth scales in <see cref="ConstantData"/>.</summary>
public sealed class TravelAreaData
{
    /// <summary>The opening fee also grows with id - 1, so area 1 is free.</summary>
    public int id;

    public int place_id;
    public string local_name = "", local_manager_name = "";

    /// <summary>What the keeper says while the place is far too dear for one visit; empty for those that are not.</summary>
    public string local_later = "";

    /// <summary>Rank of the area: exponent of the fee and production scales.</summary>
    public int unlock_level;

    /// <summary>Exponents of the four production bonuses in the opening fee.</summary>
    public int traveler_count, environment_level, gold_talent_level, happy_level;

    /// <summary>Factor of the opening fee.</summary>
    public int need_duration;

    /// <summary>Seconds between two gold productions, at least 1.</summary>
    public int product_gold_term;

    public string icon_assets = "", icon_name = "";
    public E_RewardType reward_type_1;
    public int reward_amount_1, reward_id_1;
    public E_RewardType reward_type_2;
    public int reward_amount_2, reward_id_2;
    public E_RewardType reward_type_3;
    public int reward_amount_3, reward_id_3;

    /// <summary>Told when the area opens, 0 for none.</summary>
    public int narration_id;

    /// <summary>More room for normal travelers once the area is open.</summary>
    public int invite_add_count;

    public int showing;
}
