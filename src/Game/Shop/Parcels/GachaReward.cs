/// <summary>One thing that came out of a parcel, as it is shown.</summary>
/// <param name="worth">As a gift; 0 for what is none.</param>
public sealed record GachaReward(Sprite? icon, string name, int count, int worth = 0)
{
    /// <summary>Something of the bag.</summary>
    public static GachaReward Of(int id, int count)
    {
        var item = InventoryController.Instance.GetItem(id);
        return new GachaReward(item?.GetIcon(), item?.GetName() ?? "", count, (item as MaterialElement)?.GetGainHappyPoint() ?? 0);
    }
}
