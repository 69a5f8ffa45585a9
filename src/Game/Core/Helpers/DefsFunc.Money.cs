/// <summary>Prices. Gold, hearts, rubies and tickets are currencies; every other kind is neither held nor spent.</summary>
public static partial class DefsFunc
{
    /// <summary>Gold and hearts are compared with what the counters show.</summary>
    public static bool IsMoneyValue(E_MoneyType type, BigInteger value)
    {
        var wallet = MoneyDataController.Instance;
        return type switch
        {
            E_MoneyType.Gold => wallet.GetTotalGold() >= value,
            E_MoneyType.Heart => wallet.GetTotalHeart() >= value,
            E_MoneyType.Ruby => wallet.GetTotalRuby() >= value,
            E_MoneyType.Ticket => wallet.GetTotalTicket() >= value,
            _ => false,
        };
    }

    /// <inheritdoc cref="IsMoneyValue(E_MoneyType, BigInteger)"/>
    public static bool IsMoneyValue(E_MoneyType type, int value) => IsMoneyValue(type, (BigInteger)value);

    /// <summary>Spends without a test: callers ask <see cref="IsMoneyValue(E_MoneyType, BigInteger)"/> first.</summary>
    public static void UseMoneyValue(E_MoneyType type, BigInteger value)
    {
        var wallet = MoneyDataController.Instance;
        switch (type)
        {
            case E_MoneyType.Gold:
                wallet.UseGold(value, true);
                break;
            case E_MoneyType.Heart:
                wallet.UseHeart(value, true);
                break;
            case E_MoneyType.Ruby:
                wallet.UseRuby(Small(value), true);
                break;
            case E_MoneyType.Ticket:
                wallet.UseTicket(Small(value), true);
                break;
        }
    }

    /// <inheritdoc cref="UseMoneyValue(E_MoneyType, BigInteger)"/>
    public static void UseMoneyValue(E_MoneyType type, int value) => UseMoneyValue(type, (BigInteger)value);

    /// <summary>Free for rewards that are no currency.</summary>
    public static E_MoneyType GetRewardToMoneyType(E_RewardType type) => type switch
    {
        E_RewardType.Gold => E_MoneyType.Gold,
        E_RewardType.Heart => E_MoneyType.Heart,
        E_RewardType.Ruby => E_MoneyType.Ruby,
        E_RewardType.Ticket => E_MoneyType.Ticket,
        _ => E_MoneyType.Free,
    };
}
