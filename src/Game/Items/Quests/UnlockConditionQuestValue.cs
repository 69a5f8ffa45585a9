/// <summary>Main quests after which something new is there.</summary>
public static class UnlockConditionQuestValue
{
    /// <summary>The whale's box.</summary>
    public const int openWhaleQuestId = 3;

    /// <summary>Wishes for pictures.</summary>
    public const int openPictureQuestId = 6;

    /// <summary>Gifts, and friends who grow happier with them.</summary>
    public const int openHappyLevelPointId = 8;

    public const int openHappyTimeQuestId = 9;
}
