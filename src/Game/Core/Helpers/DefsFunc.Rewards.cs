/// <summary>Rewards: made in one place and paid out in one place.</summary>
public static partial class DefsFunc
{
    // Icons that fly to the counter for one reward.
    private const int RewardIcons = 5;

    public static RewardInfo CreateRewardInfo(E_RewardType type, int RewardCount, int RewardId) =>
        new() { RewardType = type, RewardCount = RewardCount, RewardId = RewardId };

    public static RewardInfo CreateRewardInfo(E_RewardType type, BigInteger biRewardCount, int RewardId) =>
        new() { RewardType = type, biRewardCount = biRewardCount, RewardId = RewardId };

    /// <summary>Pays with icons that fly to the counter. Items and decorations just arrive.</summary>
    /// <param name="rewardInfo">The reward.</param>
    /// <param name="bAfterEffectAcquire">False when the wallet has the amount already and only the icons are missing.</param>
    public static void GetReward(RewardInfo rewardInfo, bool bAfterEffectAcquire)
    {
        if (GetRewardToMoneyType(rewardInfo.RewardType) is not E_MoneyType.Free and var money)
        {
            MessageSender.Instance.MoneyAcquireIconEffect(money, rewardInfo.Amount, default, RewardIcons, true, bAfterEffectAcquire, false);
        }
        else
        {
            GetThing(rewardInfo);
        }
    }

    /// <inheritdoc cref="GetReward(RewardInfo, bool)"/>
    public static void GetReward(E_RewardType type, int RewardCount, int RewardId, bool bAfterEffectAcquire) =>
        GetReward(CreateRewardInfo(type, RewardCount, RewardId), bAfterEffectAcquire);

    /// <inheritdoc cref="GetReward(RewardInfo, bool)"/>
    public static void GetReward(E_RewardType type, BigInteger RewardCount, int RewardId) =>
        GetReward(CreateRewardInfo(type, RewardCount, RewardId), true);

    /// <summary>Pays at once, without icons.</summary>
    /// <param name="rewardInfo">The reward.</param>
    /// <param name="bAfterEffectAcquire">Somebody else moves the counter later.</param>
    public static void GetRewardAcquire(RewardInfo rewardInfo, bool bAfterEffectAcquire)
    {
        var wallet = MoneyDataController.Instance;
        switch (rewardInfo.RewardType)
        {
            case E_RewardType.Gold:
                wallet.AddGold(rewardInfo.Amount, !bAfterEffectAcquire);
                break;
            case E_RewardType.Heart:
                wallet.AddHeart(rewardInfo.Amount, !bAfterEffectAcquire);
                break;
            case E_RewardType.Ruby:
                wallet.AddFreeRuby(Small(rewardInfo.Amount), !bAfterEffectAcquire);
                break;
            case E_RewardType.Ticket:
                wallet.AddTicket(Small(rewardInfo.Amount), !bAfterEffectAcquire);
                break;
            default:
                GetThing(rewardInfo);
                break;
        }
    }

    /// <param name="list">Nothing pays nothing.</param>
    /// <param name="bNotEffect">At once, without icons.</param>
    /// <param name="bAfterEffectAcquire">As for a single reward.</param>
    public static void GetRewardList(List<RewardInfo>? list, bool bNotEffect, bool bAfterEffectAcquire)
    {
        foreach (var reward in list ?? [])
        {
            if (bNotEffect)
            {
                GetRewardAcquire(reward, bAfterEffectAcquire);
            }
            else
            {
                GetReward(reward, bAfterEffectAcquire);
            }
        }
    }

    private static void GetThing(RewardInfo rewardInfo)
    {
        if (rewardInfo.RewardType == E_RewardType.Item)
        {
            InventoryController.Instance.AddItem(rewardInfo.RewardId, rewardInfo.RewardCount, true);
        }
        else if (rewardInfo.RewardType == E_RewardType.Deco)
        {
            DecoObjectController.Instance.AddDecoObject(rewardInfo.RewardId, rewardInfo.RewardCount);
        }
    }

    private static int Small(BigInteger amount) => (int)BigInteger.Clamp(amount, int.MinValue, int.MaxValue);
}
