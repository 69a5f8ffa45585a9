/*
 * Saves the step, count and reward flag that the player has reached for each quest term.
 */
namespace DataObject;

public sealed class LocalAchievementDataList
{
    /// <summary>One for each quest term.</summary>
    public List<LocalAchievementData> Achivements = [];
}

public sealed class LocalAchievementData
{
    public E_QuestTermType questType;
    public int step, count;
    public bool isRewardComplete;
}
