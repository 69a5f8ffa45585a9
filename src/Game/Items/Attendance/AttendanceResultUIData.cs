using UI;

/// <summary>One present of a morning.</summary>
public sealed class AttendanceResultUIData(E_RewardType rewardType, int amount, int itemId) : UIParam
{
    public E_RewardType RewardType => rewardType;

    public int Amount => amount;

    public int ItemId => itemId;

    /// <summary>What follows once it is closed. Otherwise the first screens of the day go on.</summary>
    public Action? Then { get; init; }
}
