/// <summary>The gold that the whale brings.</summary>
public partial class MoneyTimeReward_GiftGold : MoneyTimeReward
{
    public bool IsRewardAble() => false;
}
