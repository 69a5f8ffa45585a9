/// <summary>Quests of the island. None is given while it is closed.</summary>
public class CustomizeQuestHandler : BaseQuestHandler
{
    public QuestElement? CurrentQuestElement => null;

    public bool IsAllClear => false;

    public bool IsGetAllCompleteReward => false;

    public override void Init() { }

    public override void UpdateQuest(E_QuestTermType eQuestType, int nCount, int nId) { }
}
