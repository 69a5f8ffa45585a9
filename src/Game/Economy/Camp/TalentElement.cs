/// <summary>One talent of the camp. Its value follows from all its levels, bought and given, and is read wherever the talent helps.</summary>
public partial class TalentElement
{
    private readonly BaseCampTalentInfo _talentInfo;
    private readonly int _maxLevel;

    // The row of the next level, or of the highest one.
    private BaseCampTalentData? _talentData;

    public TalentElement(BaseCampTalentInfo talentInfo)
    {
        _talentInfo = talentInfo;
        _maxLevel = CSVDataManager.Instance.GetBaseCampMaxLevel(TalentType);
        if (LocalUserInfo.Instance.GetLocalTalentData(TalentType) is { } saved)
        {
            (Level, BonusLevel) = (saved.level, saved.bonusLevel);
        }

        _UpdateInfo();
    }

    public int Id => _talentInfo.id;

    public E_BaseCampTalentType TalentType => _talentInfo.talent_type;

    /// <summary>Bought levels.</summary>
    public int Level { get; private set; }

    /// <summary>Levels that were given.</summary>
    public int BonusLevel { get; private set; }

    public int TotalLevel => Level + BonusLevel;

    /// <summary>0 without a level: whoever multiplies by it takes 1 then.</summary>
    public float Value { get; private set; }

    public float NextValue { get; private set; }

    public E_MoneyType NeedMoneyType => _talentData?.fee_type ?? E_MoneyType.Ticket;

    public int NeedMoneyValue => _talentData?.fee_amount ?? 0;

    /// <summary>The environment level that the next level asks for.</summary>
    public int LevelCondition => _talentData?.environment_level_condition ?? 0;

    public string TalentName => Localization.Instance.GetLocalText(TalentNameLocalId);

    public string TalentDesc => Localization.Instance.GetLocalText(TalentDescLocalId);

    public string TalentNameLocalId => _talentInfo.local_talent_name;

    public string TalentDescLocalId => _talentInfo.local_talent_desc;

    public string IconAsset => _talentInfo.icon_asset;

    public string IconName => _talentInfo.icon_name;

    /// <summary>The highest level that can be bought.</summary>
    public int MaxLevel() => _maxLevel;

    public bool IsMaxLevel() => Level >= _maxLevel;

    /// <summary>Nobody is left for whom another level would do anything.</summary>
    public bool IsOver => TalentType == E_BaseCampTalentType.DiscountTravelerInviteFee && TravelerController.Instance.IsTrainEmpty;

    public bool IsUpgradeAbleWithLevel() => BaseCampController.Instance.EnvLevel >= LevelCondition;

    /// <summary>Prices that are no money can always be paid.</summary>
    public bool IsUpgradeAble() => IsUpgradeAbleWithLevel() && !IsMaxLevel() && !IsOver
        && (NeedMoneyType is not (E_MoneyType.Ruby or E_MoneyType.Ticket) || DefsFunc.IsMoneyValue(NeedMoneyType, NeedMoneyValue));

    /// <summary>A factor, a share that is added, or seconds; it depends on the talent.</summary>
    /// <param name="level">Bought and given levels.</param>
    public float CalcValue(int level)
    {
        if (level == 0)
        {
            return 0;
        }

        var rules = CSVDataManager.Instance.constantData;
        return TalentType switch
        {
            E_BaseCampTalentType.IncreaseProductGold => MathF.Pow(rules.product_bonus_scale_by_talent_level, level),
            E_BaseCampTalentType.IncreaseProductHeart => MathF.Pow(rules.product_heart_bonus_scale_by_talent_level, level),
            E_BaseCampTalentType.DiscountAreaUpgradeFee => MathF.Pow(1 - rules.reduce_fee_bonus_scale_by_talent_level, level),
            E_BaseCampTalentType.IncreaseGoldGiftReward => rules.gold_box_reward_scale_by_talent_level * level,
            E_BaseCampTalentType.IncreaseOfflineReward => rules.offline_reward_added_max_time * level,
            E_BaseCampTalentType.IncreaseHeartGiftReward => rules.heart_box_reward_scale_by_talent_level * level,
            E_BaseCampTalentType.DiscountTravelerInviteFee => MathF.Pow(1 - rules.reduce_invite_fee_bonus_scale_by_talent_level, level),
            E_BaseCampTalentType.IncreaseCameraMissionReward => rules.camera_mission_reward_scale_talent_level * level,
            _ => 0,
        };
    }

    private void _UpdateInfo()
    {
        var tables = CSVDataManager.Instance;
        _talentData = tables.GetBaseCampTalentData(TalentType, Level + 1) ?? tables.GetBaseCampTalentData(TalentType, Level);
        (Value, NextValue) = (CalcValue(TotalLevel), CalcValue(TotalLevel + 1));
    }
}
