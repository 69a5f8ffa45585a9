/// <summary>Chains of goals, one for each kind of quest that has any. Each chain has one step at a time.</summary>
public class AchievementHandler : BaseQuestHandler
{
    /// <summary>
    /// Sorted by step. Everywhere else a step means the index in this list, not the number in the
    /// table's column.
    /// </summary>
    private readonly Dictionary<E_QuestTermType, List<AchievementData>> _dicAchievementTableData = [];
    /// <summary>
    /// One element per kind, filled anew for each step, so a screen that holds it sees the next
    /// step without fetching another.
    /// </summary>
    private readonly Dictionary<E_QuestTermType, AchievementElement> _dicAchivementElement = [];
    private AchievementElement? _currentCompleteAchievementElement;

    /// <summary>In the order of the table.</summary>
    public IReadOnlyDictionary<E_QuestTermType, AchievementElement> GetAchivementElementList() => _dicAchivementElement;

    /// <summary>One whose reward waits, or null.</summary>
    public AchievementElement? GetCompleteAchievement() => _currentCompleteAchievementElement;

    public override void Init()
    {
        _dicAchievementTableData.Clear();
        _dicAchivementElement.Clear();
        foreach (var rows in CSVDataManager.Instance.AchievementData.GroupBy(static row => row.quest_type))
        {
            var steps = _dicAchievementTableData[rows.Key] = [.. rows];
            // Needed before Begin, which picks the row by index: table steps 1, 2 and 3 sit at 0,
            // 1 and 2.
            steps.Sort(_CompareAchievementStep);
            Begin(rows.Key, steps);
        }

        CheckAlarm();
    }

    public override void UpdateQuest(E_QuestTermType eQuestType, int nCount, int nId)
    {
        // Saves only when the element reports a change; a kind without a chain is ignored.
        if (_dicAchivementElement.GetValueOrDefault(eQuestType) is { } element && element.UpdateQuest(nCount, nId, true))
        {
            Save(element);
            if (element.IsClearQuest())
            {
                CheckAlarm();
            }
        }
    }

    /// <summary>The reward of this step is taken: whoever calls it pays it. The next step begins.</summary>
    public void GetRewardQuest(E_QuestTermType eQuestType)
    {
        // Leaves without a change if the kind has no chain, the goal is not reached, or the reward
        // was already taken, as on a finished last step.
        if (_dicAchivementElement.GetValueOrDefault(eQuestType) is not { IsRewardComplete: false } element || !element.IsClearQuest())
        {
            return;
        }

        element.GetRewardQuest();
        Save(element);
        // With 3 steps, index 1 goes on to 2. At index 2 the element stays as it is, marked as
        // rewarded, and the chain is over.
        if (element.Step + 1 < _dicAchievementTableData[eQuestType].Count)
        {
            // Passing 0 lets the next step ask for its own starting count instead of inheriting
            // this one's.
            _NextAchievement(eQuestType, element.Step + 1, 0);
        }

        // Comes after the element has been refilled, so the screens read the new step.
        element.Refresh();
        CheckAlarm();
    }

    /// <summary>Counts the rewards that wait.</summary>
    public void CheckAlarm()
    {
        // Found anew each time: null if no reward waits, otherwise the last one in the loop.
        _currentCompleteAchievementElement = null;
        var count = 0;
        foreach (var element in _dicAchivementElement.Values)
        {
            if (element.IsClearQuest() && !element.IsRewardComplete)
            {
                _currentCompleteAchievementElement = element;
                count++;
            }
        }

        // The alarm is skipped while the manager or its controller is missing, but the message
        // below still goes out.
        GamePlayManager.Instance?.GameAlarmController?.UpdateAlarm(E_AlarmType.Achievement, count);
        MessageSender.Instance.MenuNoticeAchievementComplete();
    }

    private static int _CompareAchievementStep(AchievementData a, AchievementData b) => a.step.CompareTo(b.step);

    private static void Save(AchievementElement element) =>
        LocalUserInfo.Instance.SaveAchievementData(element.Count, element.QuestType, element.Step, element.IsRewardComplete);

    private void Begin(E_QuestTermType type, List<AchievementData> steps)
    {
        // A kind without a save gets one at step 0 with nothing counted.
        var saved = LocalUserInfo.Instance.GetAchievementData(type) ?? LocalUserInfo.Instance.SaveAchievementData(0, type, 0, false);
        // Keeps the index inside the table if it has become shorter: a saved 5 with 3 steps
        // becomes 2. A group has at least one row, so the upper bound is never below 0.
        saved.step = Math.Clamp(saved.step, 0, steps.Count - 1);
        // Stored before it is filled, because _NextAchievement looks it up in the dictionary.
        var element = _dicAchivementElement[type] = new AchievementElement();
        var row = steps[saved.step];
        // A saved count of 0 asks CheckQuestTypeCount for what has been reached so far.
        var count = saved.count == 0 ? CheckQuestTypeCount(type, row.condition_id) : saved.count;
        // The save can hold a rewarded step that has a successor, for instance when the table has
        // grown: index 2 was last of 3, and with 4 rows the chain goes on at 3.
        if (saved.isRewardComplete && saved.step + 1 < steps.Count)
        {
            _NextAchievement(type, saved.step + 1, count);
        }
        else
        {
            element.Init(row.id, count, row.condition_count, type, row.condition_id, saved.step, saved.isRewardComplete);
        }
    }

    /// <summary>
    /// Refills the element of this kind and saves it, so the new step survives a restart. The step
    /// must be a valid index and the element must exist; both callers see to that.
    /// </summary>
    private void _NextAchievement(E_QuestTermType eQuestType, int nStep, int nCount)
    {
        var row = _dicAchievementTableData[eQuestType][nStep];
        var element = _dicAchivementElement[eQuestType];
        element.Init(row.id, nCount == 0 ? CheckQuestTypeCount(eQuestType, row.condition_id) : nCount, row.condition_count, eQuestType, row.condition_id, nStep, false);
        Save(element);
    }
}
