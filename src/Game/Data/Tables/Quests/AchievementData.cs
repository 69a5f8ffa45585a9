public sealed class AchievementData : QuestData
{
    /// <summary>Place in the chain of the same quest term.</summary>
    public int step;
}
