/// <summary>One chain or group of quests.</summary>
public abstract class BaseQuestHandler
{
    /// <summary>Starts from the save.</summary>
    public abstract void Init();

    /// <summary>Takes one report of progress.</summary>
    public abstract void UpdateQuest(E_QuestTermType eQuestType, int nCount, int nId);

    /// <summary>Where a new quest starts: at what the game stands at, or at 0.</summary>
    public int CheckQuestTypeCount(E_QuestTermType eQuestType, int nId) => QuestTerms.Of(eQuestType)?.Start(nId) ?? 0;
}
