/// <summary>A reward in a list: its picture and how much of it.</summary>
public class RewardIcon : Component
{
    internal Image rewardIcon = null!;
    internal Label rewardValueText = null!;

    /// <summary>Nothing changes for a thing that no table knows.</summary>
    public void RewardInit(E_RewardType rewardType, double value, int id)
    {
        var tables = CSVDataManager.Instance;
        var (isThing, isKnown) = rewardType switch
        {
            E_RewardType.Deco => (true, tables.GetDecoObjectData(id) is not null),
            E_RewardType.Item => (true, tables.GetItemData(id) is not null),
            _ => (false, true),
        };
        if (isKnown)
        {
            rewardIcon.Sprite = DefsFunc.GetRewardIcon(rewardType, id);
            rewardValueText.Text = (isThing ? "x" : "") + Math.Floor(value).ToString("n0", Localization.Instance.Numbers);
        }
    }
}
