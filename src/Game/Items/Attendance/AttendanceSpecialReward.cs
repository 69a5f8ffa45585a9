/// <summary>What a round of mornings brings besides.</summary>
public class AttendanceSpecialReward
{
    public AttendanceSpecialItemType ItemType;
    public int Amount;

    /// <summary>A traveler or something to wear.</summary>
    public int ItemId;
}
