namespace DataObject;

public sealed class LocalDecoMakingInfoList
{
    /// <summary>Decorations ever made, for the quests.</summary>
    public int makingTotalCount;

    /// <summary>One for every recipe.</summary>
    public List<LocalDecoMakingInfoItem> infoList = [];
}

public sealed class LocalDecoMakingInfoItem
{
    public int recipeId = -1;
    public DecoMakingSlotState currentState;

    /// <summary>0 when nothing is being made.</summary>
    public double startTime;
}
