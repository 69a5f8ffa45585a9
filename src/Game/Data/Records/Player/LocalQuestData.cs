namespace DataObject;

/// <summary>The main quest in hand. Every lower id is done.</summary>
public sealed class LocalQuestData
{
    public int questId;
    public int count;
    public bool isRewardComplete;
}
