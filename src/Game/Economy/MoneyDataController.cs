using Brambleworks;

/// <summary>The wallet. What it holds and what the counters show are two values: the counters catch up while icons fly.</summary>
public partial class MoneyDataController : SingletonMB<MoneyDataController>
{
    internal BigInteger _gold;
    internal BigInteger _heart;
    internal BigInteger _displayGold;
    internal BigInteger _displayHeart;

    private int _ruby;
    private int _ticket;

    public BigInteger displayGold => _displayGold;

    public BigInteger displayHeart => _displayHeart;

    public BigInteger goldPerSecond { get; private set; }

    public BigInteger baseHeartProduct { get; private set; }

    public HeartBoostingHandler heartBoosting { get; } = new();

    /// <summary>Null until play has begun once.</summary>
    public MoneyTimeReward_Offline? offlineReward { get; private set; }

    /// <inheritdoc cref="offlineReward"/>
    public MoneyTimeReward_GiftGold? giftGold { get; private set; }

    /// <summary>What the wallet holds, which is what is saved.</summary>
    public BigInteger GetTotalLocalGold() => _gold;

    /// <inheritdoc cref="GetTotalLocalGold"/>
    public BigInteger GetTotalLocalHeart() => _heart;

    public BigInteger GetGoldPerSecond() => goldPerSecond;

    public int GetTotalRuby() => _ruby;

    public int GetTotalTicket() => _ticket;

    /// <param name="value">Added to the wallet.</param>
    /// <param name="bImmediateUpdate">The counter moves now; otherwise flying icons move it.</param>
    public void AddGold(BigInteger value, bool bImmediateUpdate)
    {
        _gold += value;
        _displayGold += bImmediateUpdate ? value : 0;
    }

    /// <inheritdoc cref="AddGold"/>
    public void AddHeart(BigInteger value, bool bImmediateUpdate)
    {
        _heart += value;
        _displayHeart += bImmediateUpdate ? value : 0;
    }

    /// <inheritdoc cref="AddGold"/>
    public void AddFreeRuby(int value, bool bImmediateUpdate) => _ruby += value;

    /// <inheritdoc cref="AddGold"/>
    public void AddInappRuby(int value, bool bImmediateUpdate) => _ruby += value;

    /// <inheritdoc cref="AddGold"/>
    public void AddTicket(int value, bool bImmediateUpdate) => _ticket += value;

    /// <summary>Callers test the balance first.</summary>
    public void UseGold(BigInteger value, bool bImmediateUpdate) => AddGold(-value, bImmediateUpdate);

    /// <inheritdoc cref="UseGold"/>
    public void UseHeart(BigInteger value, bool bImmediateUpdate) => AddHeart(-value, bImmediateUpdate);

    /// <inheritdoc cref="UseGold"/>
    public void UseRuby(int value, bool bImmediateUpdate) => _ruby -= value;

    /// <inheritdoc cref="UseGold"/>
    public void UseTicket(int value, bool bImmediateUpdate) => _ticket -= value;

    public void AddVipTicket(int id) => InventoryController.Instance.AddItem(id, 1, false);

    public int GetPrice(E_MoneyType moneyType) => 0;

    /// <summary>The counters show what the wallet holds.</summary>
    public void ForceUpdateRealMoney() => (_displayGold, _displayHeart) = (_gold, _heart);

    /// <summary>When play begins: the offline reward and the gift box start.</summary>
    public void InitTimeReward() { }

    /// <summary>When the game comes back from a pause.</summary>
    public void CheckOfflineReward() { }

    /// <summary>One heart after another, for the lesson about them.</summary>
    public void SetTutorialOn() { }

    public void SetTutorialOff() { }
}
