/// <summary>A quest in progress. Its owner uses the same one for quest after quest.</summary>
public class QuestElement
{
    private QuestTerm? _term;
    private QuestDataInfo? _infoData;

    // Not capped: what the game stands at may lie far beyond the target, and may fall below it again.
    private int _count;

    public int QuestId { get; private set; }

    /// <summary>Never more than the target.</summary>
    public int Count => Math.Min(_count, MaxCount);

    /// <summary>The target.</summary>
    public int MaxCount { get; private set; }

    public E_QuestTermType QuestType { get; private set; }

    /// <summary>The place or ground that it names, otherwise 0.</summary>
    public int QuestConditionId { get; private set; }

    public bool IsRewardComplete { get; private set; }

    /// <summary>Page of the help, 0 for none.</summary>
    public int QuestLinkedGuideId => _infoData?.linked_guide_info_id ?? 0;

    public string QuestName => Text(_infoData?.local_name);

    public string QuestDesc => Text(_infoData?.local_quest_condition);

    public Sprite? QuestIcon => _infoData is { } row ? ResourceManager.Instance.LoadSpriteFromAtlas(row.icon_assets, row.icon_name) : null;

    /// <summary>A report has counted.</summary>
    public event Action? onUpdate;

    /// <summary>A report has counted, and the quest is done.</summary>
    public event Action? onClearQuest;

    public void Init(int questId, int count, int maxCount, E_QuestTermType questType, int conditionId, bool bRewardComplete)
    {
        (QuestId, QuestType, QuestConditionId, IsRewardComplete) = (questId, questType, conditionId, bRewardComplete);
        MaxCount = maxCount;
        _term = QuestTerms.Of(questType);
        _infoData = CSVDataManager.Instance.GetQuestDataInfo(questType);
        _count = _term?.State?.Invoke(conditionId) ?? Math.Min(Math.Max(count, _term?.Before(conditionId) ?? 0), maxCount);
        MessageSender.Instance.QuestStart();
    }

    public bool IsClearQuest() => _count >= MaxCount;

    public void UpdateQuest(E_QuestTermType questType, int nAddCount, int id)
    {
        if (questType == QuestType)
        {
            UpdateQuest(nAddCount, id, true);
        }
    }

    /// <returns>False when the report is not for this quest.</returns>
    public bool UpdateQuest(int nAddCount, int id, bool notiOn)
    {
        if (_term is null || (IsClearQuest() && IsRewardComplete) || (_term.IsAboutOne && id != QuestConditionId))
        {
            return false;
        }

        var before = _count;
        _count = _term.Count(before, nAddCount, QuestConditionId);
        if (notiOn && _count != before)
        {
            _NotiQuestClear(_count);
            if (IsClearQuest())
            {
                _NotiQuestComplete();
            }
        }

        if (IsClearQuest())
        {
            onClearQuest?.Invoke();
        }

        onUpdate?.Invoke();
        return true;
    }

    /// <summary>Its reward has been taken.</summary>
    public virtual void GetRewardQuest() => IsRewardComplete = true;

    /// <summary>Tells of every step on the way.</summary>
    protected virtual void _NotiQuestClear(int count)
    {
        if (count < MaxCount)
        {
            MessageSender.Instance.MenuNoticeQuestClear(QuestType, QuestConditionId, count, MaxCount);
        }
    }

    protected virtual void _NotiQuestComplete() => MessageSender.Instance.MenuNoticeQuestComplete();

    protected void Updated() => onUpdate?.Invoke();

    private string Text(string? key) => key is null ? "" : QuestTexts.Fill(key, QuestType, QuestConditionId);
}
