namespace DataObject;

public sealed class LocalBaseCampData
{
    public int tier, envLevel;
    public List<LocalBaseCampTalentData> talentDatas = [];

    /// <summary>All talent levels ever gained, for the quests.</summary>
    public int TalentAccumulationLevel;
}

public sealed class LocalBaseCampTalentData
{
    public E_BaseCampTalentType talentType;
    public int level, bonusLevel;
}
