/// <summary>What a talent does, in plain numbers.</summary>
public partial class TalentSlot
{
    private const int Minute = 60;

    /// <summary>What it does now, and what the next level adds.</summary>
    private static (string Now, string Next) Told(TalentElement talent)
    {
        var rules = CSVDataManager.Instance.constantData;
        var (now, next) = (talent.Value, talent.NextValue);
        return talent.TalentType switch
        {
            E_BaseCampTalentType.IncreaseProductGold => Growth(Factor(now), rules.product_bonus_scale_by_talent_level - 1),
            E_BaseCampTalentType.IncreaseProductHeart => Growth(Factor(now), rules.product_heart_bonus_scale_by_talent_level - 1),
            E_BaseCampTalentType.DiscountAreaUpgradeFee => Share("local_talent_info_percent", 1 - Factor(now), rules.reduce_fee_bonus_scale_by_talent_level),
            E_BaseCampTalentType.DiscountTravelerInviteFee => Share("local_talent_info_percent", 1 - Factor(now), rules.reduce_invite_fee_bonus_scale_by_talent_level),
            E_BaseCampTalentType.IncreaseOfflineReward => (Text("local_talent_info_min", talent.TalentDesc, Plain(now / Minute)), Text("local_increase_min", Plain((next - now) / Minute))),
            _ => Growth(1 + now, next - now),
        };

        (string, string) Growth(float whole, float more) => Share("local_talent_info_growth", whole, more);

        (string, string) Share(string key, float whole, float more) => (Text(key, talent.TalentDesc, Plain(whole * 100)), Text("local_increase_percent", Text("local_plus_extend", Plain(more * 100))));
    }

    /// <summary>A talent without a level multiplies by nothing.</summary>
    private static float Factor(float value) => value == 0 ? 1 : value;

    /// <summary>With one digit after the point at most, and none that says nothing.</summary>
    private static object Plain(float value) => MathF.Round(value, 1, MidpointRounding.AwayFromZero);

    private static string Text(string key, params object[] args) => Localization.Instance.GetLocalTextFormat(key, args) ?? "";
}
