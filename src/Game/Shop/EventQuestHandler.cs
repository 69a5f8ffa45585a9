/// <summary>Errands of a visit. None is given.</summary>
public class EventQuestHandler : BaseQuestHandler
{
    public override void Init() { }

    public override void UpdateQuest(E_QuestTermType eQuestType, int nCount, int nId) { }
}
