/// <summary>All things to wear. There are none yet.</summary>
public class AccessoryHandler
{
    public AccessoryElement? GetAccessoryItem(int id) => null;

    /// <summary>The traveler could wear something that is in the bag.</summary>
    public bool IsEquippedToWearAccesrroy(AttachPivotType type, int actorId) => false;
}
