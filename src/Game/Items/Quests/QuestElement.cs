/// <summary>A quest in progress.</summary>
public class QuestElement
{
    public int QuestId { get; protected set; }

    public int Count { get; protected set; }

    public int MaxCount { get; protected set; }

    public E_QuestTermType QuestType { get; protected set; }

    public int ConditionId { get; protected set; }

    public bool IsRewardComplete { get; protected set; }

    public string QuestDesc => "";

    public bool IsClearQuest() => Count >= MaxCount;
}
