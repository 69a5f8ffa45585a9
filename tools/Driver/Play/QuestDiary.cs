namespace Tindra.Driver;

/// <summary>Writes down when each quest of the chain came, and when it was done.</summary>
public sealed class QuestDiary
{
    private readonly List<Entry> _quests = [];

    /// <summary>In the order in which they came, the running one last.</summary>
    public IReadOnlyList<Entry> Entries => _quests;

    /// <summary>The player sits down.</summary>
    public void Begin(TestGame game)
    {
        Look(game);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.QuestStart, _ => Look(game));
    }

    /// <summary>As often as anything can have changed.</summary>
    public void Look(TestGame game)
    {
        if (!MenuGroupQuest.IsTime || QuestController.Instance.QuestHandler.GetQuest() is not { IsRewardComplete: false } quest)
        {
            return;
        }

        var (now, isDone) = (CalendarOfFirsts.DayOf(game), quest.IsClearQuest());
        if (_quests.Count == 0 || _quests[^1].Id != quest.QuestId)
        {
            _quests.Add(new Entry(quest.QuestId, quest.QuestType, QuestTerms.Of(quest.QuestType)!.Start(quest.QuestConditionId), quest.MaxCount, now, isDone ? now : null));
        }
        else if (isDone && _quests[^1].Done is null)
        {
            _quests[^1] = _quests[^1] with { Done = now };
        }
    }

    /// <param name="Count">What was done of it when it came.</param>
    /// <param name="Came">Days since the first touch.</param>
    /// <param name="Done">Null while it is not.</param>
    public readonly record struct Entry(int Id, E_QuestTermType Kind, int Count, int Target, double Came, double? Done)
    {
        /// <summary>There was nothing left to do when it came.</summary>
        public bool WasDone => Count >= Target;
    }
}
