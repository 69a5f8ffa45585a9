/// <summary>Achievements. None is given yet.</summary>
public class AchievementHandler : BaseQuestHandler
{
    /// <summary>
    /// Null makes NoticeClearInfo hide its achievement panel whenever it updates it.
    /// </summary>
    public QuestElement? GetCompleteAchievement() => null;

    public override void Init() { }

    public override void UpdateQuest(E_QuestTermType eQuestType, int nCount, int nId) { }
}
