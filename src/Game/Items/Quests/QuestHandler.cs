/// <summary>The main quests, one after the other.</summary>
public class QuestHandler : BaseQuestHandler
{
    /// <summary>
    /// One element serves all main quests, so a reference to it shows the next quest after a
    /// reward.
    /// </summary>
    private readonly QuestElement _currentQuestElement = new();
    private LocalUserInfo _localUserInfo = null!;

    /// <summary>Null before the game is set up.</summary>
    public QuestElement? CurrentQuestElement { get; private set; }

    public QuestElement? GetQuest() => CurrentQuestElement;

    public override void Init()
    {
        _localUserInfo = LocalUserInfo.Instance;
        var tables = CSVDataManager.Instance;
        var saved = _localUserInfo.Quest;
        // A save whose id has no row begins again at the first quest of the table.
        if (tables.GetQuestData(saved.questId) is not { } row)
        {
            row = tables.QuestData[0];
            _localUserInfo.SaveQuestData(row.id, 0, false);
        }

        // A quest saved as paid gives way to the one after it: 7 paid starts 8. If 8 does not
        // exist, 7 stays, still marked as paid.
        if (saved.isRewardComplete && tables.GetQuestData(row.id + 1) is { } next)
        {
            (row, saved.isRewardComplete) = (next, false);
        }

        var count = saved.count;
        // FirstThere returns the same row when it can be done or nothing later can. Only a real
        // change drops the count and is saved.
        if (!saved.isRewardComplete && FirstThere(row) is var there && there != row)
        {
            (row, count) = (there, 0);
            _localUserInfo.SaveQuestData(row.id, 0, false);
        }

        // A count of 0 asks the game where it stands, so things done earlier can count; any other
        // count is taken from the save.
        Start(row, count == 0 ? CheckQuestTypeCount(row.quest_type, row.condition_id) : count, saved.isRewardComplete);
        CurrentQuestElement = _currentQuestElement;
    }

    public override void UpdateQuest(E_QuestTermType eQuestType, int nCount, int nId)
    {
        // The quest's own UpdateQuest refuses reports about another place, so only accepted ones
        // are saved. Before Init there is no quest and reports are dropped.
        if (CurrentQuestElement is { } quest && quest.QuestType == eQuestType && quest.UpdateQuest(nCount, nId, true))
        {
            _localUserInfo.SaveQuestData(quest.QuestId, quest.Count, quest.IsRewardComplete);
        }
    }

    /// <summary>Pays for the quest and begins the next one.</summary>
    /// <param name="bForceClear">Also when it is not done.</param>
    public void GetQuestReward(bool bForceClear)
    {
        // The paid mark bars a second payment, even with bForceClear.
        if (CurrentQuestElement is not { IsRewardComplete: false } quest || !(bForceClear || quest.IsClearQuest()))
        {
            return;
        }

        var tables = CSVDataManager.Instance;
        var row = tables.GetQuestData(quest.QuestId)!;
        _QuestSendLog(row.id);
        if (row.reward_type == E_RewardType.Ruby)
        {
            LogManager.OnAnalyticsLogEvent("Ruby_Get", "QuestClear", row.reward_count);
        }

        DefsFunc.GetReward(row.reward_type, row.reward_count, row.reward_id, true);
        // The payment is saved before the next quest begins. If the game ends in between, Init
        // finds the paid mark and moves on instead of paying again.
        _localUserInfo.SaveQuestData(row.id, quest.Count, true);
        quest.GetRewardQuest();
        if (tables.GetQuestData(row.id + 1) is { } next)
        {
            next = FirstThere(next);
            Start(next, CheckQuestTypeCount(next.quest_type, next.condition_id), false);
            // Start has refilled the same element, so quest.Count is now the count of the next
            // quest.
            _localUserInfo.SaveQuestData(next.id, quest.Count, false);
        }

        // Sent last, so that listeners asking for the quest already find the next one, or the paid
        // one if none follows.
        MessageSender.Instance.MenuNoticeQuestRewardComplete();
    }

    /// <summary>Passes over what this game does not have. With nothing behind it, it stays.</summary>
    private static QuestData FirstThere(QuestData row)
    {
        // Goes up one id at a time and ends at the first gap. If 10 cannot be done but 11 can, it
        // gives 11; if 11 does not exist, it gives 10 back.
        for (var next = row; next is not null; next = CSVDataManager.Instance.GetQuestData(next.id + 1))
        {
            // A type without a term gives null, which is not true, so such a quest is passed over
            // as well.
            if (QuestTerms.Of(next.quest_type)?.CanBeDone(next) == true)
            {
                return next;
            }
        }

        return row;
    }

    private static void _QuestSendLog(int questId)
    {
        switch (questId)
        {
            case 16:
                LogManager.SimpleEvent(AttributionLogToken.QUEST_16, AnalyticsLogToken.QUEST_16);
                break;
            case 23:
                LogManager.SimpleEvent(AttributionLogToken.QUEST_23, AnalyticsLogToken.QUEST_23);
                break;
            default:
                // Quests without an event of their own share this one and differ by the number:
                // quest 5 passes 3.
                LogManager.Milestone(AttributionLogToken.QUEST_2_13, AnalyticsLogToken.QUEST_2_13, questId - 2);
                break;
        }
    }

    private void Start(QuestData row, int count, bool rewarded) =>
        _currentQuestElement.Init(row.id, count, row.condition_count, row.quest_type, row.condition_id, rewarded);
}
