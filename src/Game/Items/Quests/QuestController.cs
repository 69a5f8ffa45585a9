using Brambleworks;

/// <summary>Takes every report of progress. No quest is given yet, so none listens.</summary>
public class QuestController : SingletonMB<QuestController>
{
    public QuestHandler QuestHandler { get; } = new();

    public AchievementHandler AchivementHandler { get; } = new();

    public CustomizeQuestHandler CustomizeQuestHandler { get; } = new();

    public void UpdateQuest(E_QuestTermType eQuestType, int nId) => UpdateQuest(eQuestType, 1, nId);

    public void UpdateQuest(E_QuestTermType eQuestType, int nCount, int nId) { }
}
