/// <summary>What skills do, in words and numbers.</summary>
public static partial class DefsFunc
{
    /// <summary>The value as it is shown: percent, or whole numbers.</summary>
    public static float GetSkillEffectValue(E_SkillEffectType type, float value) =>
        type >= E_SkillEffectType.Max ? value : MathF.Floor(IsPercentage(type) ? value * 100 : value);

    /// <summary>What the next level adds.</summary>
    public static string GetSkillEffectNextValue(E_SkillEffectType type, float value) => type switch
    {
        _ when IsPercentage(type) => $"+{MathF.Round(value * 100)}%",
        E_SkillEffectType.HeartBoosting or E_SkillEffectType.GetGold or E_SkillEffectType.GetHeart => Text("local_increase_sec", MathF.Floor(value)),
        E_SkillEffectType.GetRuby => $"x{MathF.Floor(value)}",
        _ => "",
    };

    /// <summary>
    /// Takes the kind, sentence, cooldown and item from the skill but the strength from the caller,
    /// so a screen can describe a strength other than the current one.
    /// </summary>
    public static string GetSkillEffectDesc(SkillElement element, float value) =>
        GetSkillEffectDesc(element.effectType, element.localDescKey, value, element.cooltime, element.acquireId);

    /// <param name="type">What the skill does.</param>
    /// <param name="localDescKey">Its sentence.</param>
    /// <param name="value">Strength.</param>
    /// <param name="coolTime">Seconds between two uses.</param>
    /// <param name="acquireId">The item that it gives, -1 for any.</param>
    public static string GetSkillEffectDesc(E_SkillEffectType type, string localDescKey, float value, int coolTime, int acquireId) => type switch
    {
        _ when IsPercentage(type) => Text(localDescKey, GetSkillEffectValue(type, value)),
        >= E_SkillEffectType.HeartBoosting and <= E_SkillEffectType.GetRuby => Text(localDescKey, coolTime, GetSkillEffectValue(type, value)),
        E_SkillEffectType.GetMaterial when acquireId == -1 => Text(localDescKey, coolTime, Text("local_landmark_treasure")),
        E_SkillEffectType.GetMaterial => Text(localDescKey, coolTime, GetRewardName(E_RewardType.Item, acquireId)),
        E_SkillEffectType.GetRecipe => Text(localDescKey, coolTime, Text("local_deco_recipe")),
        _ => "",
    };

    /// <summary>
    /// Decides whether a strength is a fraction to be shown times 100, so 0.25 reads as 25. The two
    /// ranges follow the declaration order of E_SkillEffectType: they cover 0 to 5 and 10 to 14,
    /// with 16 and 17 named singly. A member added inside a range becomes a percentage without any
    /// change here, and reordering the enum changes the answers. The callers test this before their
    /// other cases, so a percentage never gets the cooldown in its sentence.
    /// </summary>
    private static bool IsPercentage(E_SkillEffectType type) => type is >= 0 and <= E_SkillEffectType.IncreaseHeart_2x_Reward
        or >= E_SkillEffectType.Increase_Happy_Point and <= E_SkillEffectType.Increase_Material_Drop2X_Rate
        or E_SkillEffectType.Increase_Offline_Treasure_Drop_Rate
        or E_SkillEffectType.heart_boosting_base_product_scale_2x;

    /// <summary>
    /// A call with the key alone binds to this overload and not to the one with params, so such a
    /// text is not run through formatting.
    /// </summary>
    private static string Text(string key) => Localization.Instance.GetLocalText(key);

    /// <summary>
    /// A null from the formatter becomes an empty string, so callers can join or show the result
    /// without a test.
    /// </summary>
    private static string Text(string key, params object[] args) => Localization.Instance.GetLocalTextFormat(key, args) ?? "";
}
