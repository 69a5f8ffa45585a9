/// <summary>A stage of the decoration island.</summary>
public sealed class DecoPlaceData
{
    public int id;
    public string local_name = "";

    /// <summary>Hearts.</summary>
    public double open_fee;

    public string assets_bundle = "", prefab = "";

    /// <summary>Looked up in the bundle of the theme in use.</summary>
    public string island_prefab = "";

    public string icon_path = "", icon_name = "";

    /// <summary>What the stage adds to the two limits.</summary>
    public int invite_slot_max, extend_deco_max;

    public E_RewardType reward_type_1;
    public int reward_amount_1, reward_id_1;
    public E_RewardType reward_type_2;
    public int reward_amount_2, reward_id_2;
    public E_RewardType reward_type_3;
    public int reward_amount_3, reward_id_3;

    private List<RewardInfo>? _listRewardInfo;

    /// <summary>What opening the stage gives.</summary>
    public List<RewardInfo> ListRewardInfo => _listRewardInfo ??= [.. new[]
    {
        new RewardInfo { RewardType = reward_type_1, RewardCount = reward_amount_1, RewardId = reward_id_1 },
        new RewardInfo { RewardType = reward_type_2, RewardCount = reward_amount_2, RewardId = reward_id_2 },
        new RewardInfo { RewardType = reward_type_3, RewardCount = reward_amount_3, RewardId = reward_id_3 },
    }.Where(static reward => reward.RewardType != E_RewardType.None)];
}
