namespace DefsValue;

/// <summary>What a box or draw of a limited event gives.</summary>
public record struct EventRewardInfo
{
    public Event_Reward_Type rawardType;
    public int rewardId;
    public int rewardAmount;

    /// <summary>The duplicate that this reward stands in for.</summary>
    public Event_Reward_Type beforeChangeType;

    /// <summary>-1 when nothing was replaced.</summary>
    public int beforeChangeId;
    public bool isReal;
    public int grade;
}
