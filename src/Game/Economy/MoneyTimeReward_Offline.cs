/// <summary>The gold made while the player was away.</summary>
public partial class MoneyTimeReward_Offline : MoneyTimeReward
{
    public BigInteger GetGoldRewardTotal() => 0;

    /// <summary>Seconds until no more gathers.</summary>
    public int RemainMaxOfflineTime() => 0;
}
