/// <summary>The quests of the island, one after the other, and a great present behind the last one.</summary>
public class CustomizeQuestHandler : BaseQuestHandler
{
    private readonly Dictionary<int, DecoQuestElement> _dicQuestElement = [];
    /// <summary>
    /// Init empties and refills this same list, and GetRewardInfoList hands it out uncopied, so
    /// whoever changes it changes what GetAllCompleteReward pays.
    /// </summary>
    private readonly List<RewardInfo> _listRewardInfo = [];

    /// <summary>In the order of the table.</summary>
    public IReadOnlyDictionary<int, DecoQuestElement> GetDicQuestElement => _dicQuestElement;

    /// <summary>After the last reward it stays the last quest.</summary>
    public DecoQuestElement? CurrentQuestElement { get; private set; }

    public int AllQuestCount => _dicQuestElement.Count;

    /// <summary>Quests whose reward has been taken.</summary>
    public int CompleteQuestCount { get; private set; }

    /// <summary>
    /// Locked quests count in the total as well. With an empty table it is 0 &gt;= 0, so true.
    /// </summary>
    public bool IsAllClear => CompleteQuestCount >= AllQuestCount;

    public bool IsGetAllCompleteReward { get; private set; }

    /// <summary>The present behind the last quest.</summary>
    public List<RewardInfo> GetRewardInfoList => _listRewardInfo;

    private static LocalUserInfo Save => LocalUserInfo.Instance;

    /// <summary>
    /// Rebuilds everything from the table and the save. It may run again: the dictionary, the list
    /// and the count start from nothing each time.
    /// </summary>
    public override void Init()
    {
        // Read again in the loop after the branches below may have saved a new quest, so it has to
        // show what SaveDecoQuestData wrote.
        var saved = Save.DecoObjectInventory.Quest;
        var tables = CSVDataManager.Instance;
        if (saved.curId == 0)
        {
            Save.SaveDecoQuestData(1, 0, false);
        }
        else if (saved.reward && tables.GetDecoQuestData(saved.curId + 1) is { } more)
        {
            // The last one was done when the list grew.
            Save.SaveDecoQuestData(more.id, CheckQuestTypeCount(more.quest_type, more.condition_id), false);
        }

        _dicQuestElement.Clear();
        (CurrentQuestElement, CompleteQuestCount) = (null, 0);
        foreach (var row in tables.DecoQuestData)
        {
            var element = _dicQuestElement[row.id] = new DecoQuestElement();
            // The order of ids decides the state. With curId 3, rows 1 and 2 are rewarded, 3 takes
            // count and reward from the save, and 4 onwards are locked. When no row has curId,
            // CurrentQuestElement stays null.
            var (isCurrent, isLocked) = (row.id == saved.curId, row.id > saved.curId);
            var isRewarded = isCurrent ? saved.reward : !isLocked;
            element.Init(row, isCurrent ? saved.cnt : row.condition_count, isLocked, isRewarded);
            CompleteQuestCount += isRewarded ? 1 : 0;
            CurrentQuestElement = isCurrent ? element : CurrentQuestElement;
        }

        var great = tables.constantData;
        _listRewardInfo.Clear();
        Promise(great.deco_quest_all_clear_1_reward_type, great.deco_quest_all_clear_1_reward_amount, great.deco_quest_all_clear_1_reward_id);
        Promise(great.deco_quest_all_clear_2_reward_type, great.deco_quest_all_clear_2_reward_amount, great.deco_quest_all_clear_2_reward_id);
        Promise(great.deco_quest_all_clear_3_reward_type, great.deco_quest_all_clear_3_reward_amount, great.deco_quest_all_clear_3_reward_id);
        IsGetAllCompleteReward = saved.allReward;
        CheckAlarm();
    }

    public DecoQuestElement? GetQuestElement(int id) => _dicQuestElement.GetValueOrDefault(id);

    public override void UpdateQuest(E_QuestTermType eQuestType, int nCount, int nId)
    {
        // Progress counts for the current quest only, and only until its reward is taken. The
        // element's UpdateQuest comes last in the chain, so another quest type never reaches it.
        if (CurrentQuestElement is { IsRewardComplete: false } quest && quest.QuestType == eQuestType && quest.UpdateQuest(nCount, nId, true))
        {
            CheckAlarm();
            Save.SaveDecoQuestData(quest.QuestId, quest.Count, false);
        }
    }

    /// <summary>Pays for the quest and begins the next one.</summary>
    /// <param name="bForceClear">Also when it is not done.</param>
    public void GetQuestReward(bool bForceClear)
    {
        // Force skips only the check of the condition. Without a current quest, or when its reward
        // is taken, nothing is paid.
        if (CurrentQuestElement is not { IsRewardComplete: false } quest || !(bForceClear || quest.IsClearQuest()))
        {
            return;
        }

        var row = quest.QuestData;
        LogManager.Milestone(AttributionLogToken.DECO_QUEST_1_10, AnalyticsLogToken.DECO_QUEST_1_10, row.id - 1);
        if (row.reward_type == E_RewardType.Ruby)
        {
            LogManager.OnAnalyticsLogEvent("Ruby_Get", "QuestClear", row.reward_count);
        }

        DefsFunc.GetReward(row.reward_type, row.reward_count, row.reward_id, true);
        // Saved as rewarded before the next quest overwrites it. If the game stops in between,
        // Init finds the reward flag and moves on to the next id.
        Save.SaveDecoQuestData(row.id, quest.Count, true);
        quest.GetRewardQuest();
        CompleteQuestCount++;
        quest.Refresh();
        // The next quest is found by id + 1, here as in Init, so ids in the table must follow each
        // other without gaps.
        _InitNewQuest(row.id + 1);
        if (IsAllClear)
        {
            MessageSender.Instance.DecoQuestAllClear();
        }

        CheckAlarm();
    }

    public void GetAllCompleteReward()
    {
        if (!IsAllClear || IsGetAllCompleteReward)
        {
            return;
        }

        // Set before paying, so a call that comes in during the payout stops at the check above.
        IsGetAllCompleteReward = true;
        DefsFunc.GetRewardList(_listRewardInfo, false, true);
        Save.SaveDecoQuestAllCompleteReward(true);
        MessageSender.Instance.DecoQuestAllClearRewardComplete();
        CheckAlarm();
    }

    /// <summary>A reward waits, or none does.</summary>
    public void CheckAlarm()
    {
        // Once all quests are rewarded, only the great present can wait; until then, only the
        // current quest can, when it is done and unpaid.
        var waits = IsAllClear ? !IsGetAllCompleteReward : CurrentQuestElement is { IsRewardComplete: false } quest && quest.IsClearQuest();
        GamePlayManager.Instance?.GameAlarmController?.UpdateAlarm(E_AlarmType.DecoQuest, waits ? 1 : 0);
    }

    private void _InitNewQuest(int questId)
    {
        // Behind the last quest CurrentQuestElement and the save stay on it, marked as rewarded.
        if (GetQuestElement(questId) is not { } next)
        {
            MessageSender.Instance.DecoQuestRewardComplete();
            return;
        }

        var row = next.QuestData;
        // Replaces the locked state from Init. The count starts at what CheckQuestTypeCount
        // returns, not at 0, so a quest can be done as soon as it begins.
        next.Init(row, CheckQuestTypeCount(row.quest_type, row.condition_id), false, false);
        CurrentQuestElement = next;
        // Sent after CurrentQuestElement has changed, so listeners already find the new quest
        // there.
        MessageSender.Instance.DecoQuestRewardComplete();
        Save.SaveDecoQuestData(questId, next.Count, false);
        next.Refresh();
        // It waits for this one now.
        GetQuestElement(questId + 1)?.Refresh();
    }

    private void Promise(E_RewardType type, int amount, int id)
    {
        if (type != E_RewardType.None)
        {
            _listRewardInfo.Add(DefsFunc.CreateRewardInfo(type, amount, id));
        }
    }
}
