/// <summary>The step of an achievement that is being worked at.</summary>
public class AchievementElement : QuestElement
{
    private AchievementData? _achievementData;

    /// <summary>Its place in the chain, from 0.</summary>
    public int Step { get; private set; }

    public AchievementData? AchievementData => _achievementData ??= CSVDataManager.Instance.GetAchievementData(QuestId);

    public void Init(int questId, int count, int maxCount, E_QuestTermType questType, int conditionId, int step, bool bRewardComplete)
    {
        Init(questId, count, maxCount, questType, conditionId, bRewardComplete);
        Step = step;
        _achievementData = CSVDataManager.Instance.GetAchievementData(questId);
    }

    /// <summary>The screens that show it look again.</summary>
    public void Refresh() => Updated();

    /// <summary>Nobody is told of each step on the way.</summary>
    protected override void _NotiQuestClear(int count) { }
}
