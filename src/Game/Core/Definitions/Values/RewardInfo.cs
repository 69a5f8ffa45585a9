namespace DefsValue;

/// <summary>One reward, as it travels from whoever gives it to whoever pays it out.</summary>
public record struct RewardInfo
{
    public E_RewardType RewardType;
    public int RewardCount;

    /// <summary>The count when <see cref="RewardCount"/> is 0: gold and hearts soon outgrow 32 bits.</summary>
    public BigInteger biRewardCount;

    /// <summary>The item or decoration; 0 for currencies.</summary>
    public int RewardId;

    public readonly BigInteger Amount => RewardCount != 0 ? RewardCount : biRewardCount;
}
