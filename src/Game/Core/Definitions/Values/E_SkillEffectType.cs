namespace DefsValue;

/// <summary>What a skill does. <see cref="Max"/> is the count and no effect.</summary>
public enum E_SkillEffectType
{
    DecreaseInviteTravelerFee,
    IncreaseCameraMissionReward,
    IncreaseOfflineReward,
    IncreaseHeartBoxReward,
    IncreaseGoldBoxReward,
    IncreaseHeart_2x_Reward,
    HeartBoosting,
    GetGold,
    GetHeart,
    GetRuby,
    Increase_Happy_Point,
    Increase_Hairball_Drop_Rate,
    Reduce_Material_Drop_Term,
    Increase_Material_Drop_Rate,
    Increase_Material_Drop2X_Rate,
    GetMaterial,
    Increase_Offline_Treasure_Drop_Rate,
    heart_boosting_base_product_scale_2x,
    GetRecipe,
    Max,
}
