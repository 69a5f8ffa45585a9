/// <summary>The main quests. None is given yet.</summary>
public class QuestHandler : BaseQuestHandler
{
    public QuestElement? CurrentQuestElement => null;

    public QuestElement? GetQuest() => CurrentQuestElement;

    public override void Init() { }

    public override void UpdateQuest(E_QuestTermType eQuestType, int nCount, int nId) { }
}
