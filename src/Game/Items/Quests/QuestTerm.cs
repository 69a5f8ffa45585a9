/// <summary>One kind of quest: how it counts, when it can be reached and the way there. Its name, goal and icon stand in <see cref="QuestDataInfo"/>.</summary>
public sealed record QuestTerm(E_QuestTermType Type)
{
    /// <summary>What the game stands at, asked with the condition. Kinds without it add up what is reported.</summary>
    public Func<int, int>? State { get; init; }

    /// <summary>For kinds that add up: what had been done before anybody asked for it. Asked with the condition.</summary>
    public Func<int, int> Before { get; init; } = static _ => 0;

    /// <summary>Only reports about the place or ground that the quest names count.</summary>
    public bool IsAboutOne { get; init; }

    /// <summary>The first main quest that may ask for it: what opens the feature lies behind the player by then.</summary>
    public int Since { get; init; } = 1;

    /// <summary>What it asks for is in this game. Asked with the condition.</summary>
    public Func<int, bool> IsThere { get; init; } = static _ => true;

    /// <summary>The highest count that can ever be reached with these places. Kinds without it never run out.</summary>
    public Func<IReadOnlyCollection<TravelAreaData>, int>? Most { get; init; }

    /// <summary>Leads there, asked with the condition. Null where a mark on the right button has to do.</summary>
    public Action<int>? Way { get; init; }

    /// <summary>The way is open just now.</summary>
    public Func<bool> IsWayOpen { get; init; } = static () => true;

    /// <summary>Somebody can do it in this game, sooner or later. The chain passes over everything else.</summary>
    public bool CanBeDone(QuestData quest) => IsThere(quest.condition_id) && (Most is null || quest.condition_count <= Most(CSVDataManager.Instance.TravelAreaDataList));

    /// <summary>Where a new quest starts.</summary>
    public int Start(int conditionId) => State?.Invoke(conditionId) ?? Before(conditionId);

    /// <param name="count">So far.</param>
    /// <param name="added">Reported now.</param>
    /// <param name="conditionId">The quest's own.</param>
    public int Count(int count, int added, int conditionId) => State?.Invoke(conditionId) ?? (IsAboutOne ? 1 : count + added);
}
