/// <summary>A quest of the island. All of them are there from the beginning; most are locked.</summary>
public class DecoQuestElement : QuestElement
{
    private bool _bNotInProgress = true;

    /// <summary>It is being worked at, or is done.</summary>
    public bool IsProgress => !_bNotInProgress;

    public DecoQuestData QuestData { get; private set; } = null!;

    public void Init(DecoQuestData row, int count, bool bNotInProgress, bool bRewardComplete)
    {
        Init(row.id, count, row.condition_count, row.quest_type, row.condition_id, bRewardComplete);
        (_bNotInProgress, QuestData) = (bNotInProgress, row);
    }

    /// <summary>The screens that show it look again.</summary>
    public void Refresh() => Updated();

    /// <summary>Tells of every step, the last one too.</summary>
    protected override void _NotiQuestClear(int count) => MessageSender.Instance.DecoQuestClear();

    protected override void _NotiQuestComplete() => MessageSender.Instance.DecoQuestComplete();
}
