/// <summary>One thing that came out of a parcel, as it is shown.</summary>
/// <param name="worth">As a gift; 0 for what is none.</param>
/// <param name="isLong">The name has more than the one short word of things in the bag.</param>
public sealed record GachaReward(Sprite? icon, string name, int count, int worth = 0, bool isLong = false)
{
    /// <summary>Something of the bag.</summary>
    public static GachaReward Of(int id, int count)
    {
        var item = InventoryController.Instance.GetItem(id);
        return new GachaReward(item?.GetIcon(), item?.GetName() ?? "", count, (item as MaterialElement)?.GetGainHappyPoint() ?? 0);
    }
}
