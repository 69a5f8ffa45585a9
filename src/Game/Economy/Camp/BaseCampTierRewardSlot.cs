/*
 * Fills an icon and an amount from one reward, and switches its own object off for a reward of
 * type None, whose icon and text are left as they were.
 */
using System.Globalization;

/// <summary>One thing that something new brings.</summary>
public class BaseCampTierRewardSlot : Component
{
    internal Image _icon = null!;
    internal Label _value = null!;

    /// <summary>Hidden for nothing.</summary>
    public void SetData(RewardInfo info)
    {
        if (info.RewardType != E_RewardType.None)
        {
            _icon.Sprite = DefsFunc.GetRewardIcon(info.RewardType, info.RewardId);
            _value.Text = info.Amount.ToString(CultureInfo.InvariantCulture);
        }

        Object.Active = info.RewardType != E_RewardType.None;
    }
}
