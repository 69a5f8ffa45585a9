/// <summary>A thing from a parcel, in its place.</summary>
public class GachaRewardSlot : Component
{
    internal Image itemIcon = null!;
    internal Label nameText = null!;
    internal Label countText = null!;
    internal Label infoText = null!;

    /// <summary>In place of name and count.</summary>
    internal Label longNameText = null!;

    /// <summary>Its paper and words. They come when the picture has landed.</summary>
    internal Group paper = null!;

    public void Init(GachaReward reward)
    {
        (itemIcon.Sprite, nameText.Text, countText.Text) = (reward.icon, reward.name, $"{reward.count}");
        longNameText.Text = reward.count > 1 ? Localization.Instance.Join(reward.name, reward.count) : reward.name;
        (nameText.Object.Active, countText.Object.Active, longNameText.Object.Active) = (!reward.isLong, !reward.isLong, reward.isLong);
        (infoText.Text, infoText.Object.Active) = ($"{reward.worth}", reward.worth > 0);
        (itemIcon.Object.Active, paper.Alpha) = (false, 0);
    }
}
