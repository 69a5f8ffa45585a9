public partial class CSVDataManager
{
    /// <summary>
    /// Each table stays null until its property is first read, then the loaded array is kept and
    /// shared by all lookups.
    /// </summary>
    private BaseCampTalentData[]? _baseCampTalentData;
    private BaseCampTalentInfo[]? _baseCampTalentInfo;
    private EnvironmentLevelData[]? _environmentLevelData;
    private EnvironmentLevelFeeData[]? _environmentLevelFeeData;
    private SkillData[]? _skillData;
    private SkillLevelData[]? _skillLevelData;

    public BaseCampTalentData[] BaseCampTalentData => _baseCampTalentData ??= Load<BaseCampTalentData>();

    public BaseCampTalentInfo[] BaseCampTalentInfo => _baseCampTalentInfo ??= Load<BaseCampTalentInfo>();

    public EnvironmentLevelData[] EnvironmentLevelData => _environmentLevelData ??= Load<EnvironmentLevelData>();

    public EnvironmentLevelFeeData[] EnvironmentLevelFeeData => _environmentLevelFeeData ??= Load<EnvironmentLevelFeeData>();

    public SkillData[] SkillData => _skillData ??= Load<SkillData>();

    public SkillLevelData[] SkillLevelData => _skillLevelData ??= Load<SkillLevelData>();

    public BaseCampTalentData[] GetBaseCampTalentDataList(E_BaseCampTalentType talentType) => All(BaseCampTalentData, static row => row.talent_type, talentType);

    /// <summary>
    /// Type and level are matched together as one pair; null when no row has both, for instance for
    /// a level past the last.
    /// </summary>
    public BaseCampTalentData? GetBaseCampTalentData(E_BaseCampTalentType talentType, int level) =>
        First(BaseCampTalentData, static row => (row.talent_type, row.talent_level), (talentType, level));

    public bool IsExistTalentData(E_BaseCampTalentType talentType) => First(BaseCampTalentData, static row => row.talent_type, talentType) is not null;

    /// <summary>
    /// Reads the level of the last row, so the rows of a talent must stand in ascending order of
    /// level; a talent without rows gives 0.
    /// </summary>
    public int GetBaseCampMaxLevel(E_BaseCampTalentType talentType) => GetBaseCampTalentDataList(talentType) is [.., var last] ? last.talent_level : 0;

    public EnvironmentLevelData? GetEnvironmentLevelData(int level) => First(EnvironmentLevelData, static row => row.level, level);

    public EnvironmentLevelFeeData? GetEnvironmentLevelFeeData(int level) => First(EnvironmentLevelFeeData, static row => row.level, level);

    /// <summary>
    /// With a last row of level 10, levels 10 and 12 are at the maximum and 9 is not. An empty
    /// table counts as maximum, so nothing can be raised without data. This too relies on ascending
    /// rows.
    /// </summary>
    public bool IsMaxEnvironmentLevel(int level) => EnvironmentLevelData is not [.., var last] || level >= last.level;

    public SkillData? GetSkillData(int id) => First(SkillData, static row => row.id, id);

    public SkillLevelData[] GetSkillLevelDataList(int groupId) => All(SkillLevelData, static row => row.group_id, groupId);

    public SkillLevelData? GetSkillLevelData(int groupId, int level) => First(SkillLevelData, static row => (row.group_id, row.level), (groupId, level));

    /// <summary>The longest time away, in seconds, that is rewarded.</summary>
    public double GetOffLineRewardMaxTime()
    {
        // Without a living camp controller, or without this talent, only the constant counts.
        var talent = BaseCampController.Instance.Alive() ? BaseCampController.Instance.GetTalentElement(E_BaseCampTalentType.IncreaseOfflineReward) : null;
        // The talent adds seconds and does not multiply: 7200 from the constant and a talent value
        // of 600 give 7800.
        return constantData.offline_reward_max_time + (talent?.Value ?? 0);
    }
}
