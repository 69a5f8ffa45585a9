/// <summary>One chain or group of quests.</summary>
public abstract class BaseQuestHandler
{
    public abstract void Init();

    public abstract void UpdateQuest(E_QuestTermType eQuestType, int nCount, int nId);
}
