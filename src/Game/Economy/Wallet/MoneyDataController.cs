using System.Globalization;
using System.Runtime.CompilerServices;
using Brambleworks;

/// <summary>
/// The wallet. Gold and hearts have two balances: the real one is saved, the displayed one is where the counter goes and what every price is compared with.
/// So nobody spends what is still flying to the counter. Spending tests nothing: callers ask first.
/// </summary>
public partial class MoneyDataController : SingletonMB<MoneyDataController>, IGameController, IGameRoutineUpdate
{
    internal BigInteger _gold, _heart;
    private BigInteger _displayGold, _displayHeart;

    /// <summary>What the counter shows or is on its way to.</summary>
    public BigInteger GetTotalGold() => _displayGold;

    /// <inheritdoc cref="GetTotalGold"/>
    public BigInteger GetTotalHeart() => _displayHeart;

    /// <summary>What is saved, with what still flies to the counter.</summary>
    public BigInteger GetTotalLocalGold() => _gold;

    /// <inheritdoc cref="GetTotalLocalGold"/>
    public BigInteger GetTotalLocalHeart() => _heart;

    /// <summary>The balance that a price of this kind is compared with, as far as 32 bits go.</summary>
    public int GetPrice(E_MoneyType moneyType) => moneyType switch
    {
        E_MoneyType.Gold => (int)BigInteger.Clamp(_displayGold, int.MinValue, int.MaxValue),
        E_MoneyType.Heart => (int)BigInteger.Clamp(_displayHeart, int.MinValue, int.MaxValue),
        E_MoneyType.Ruby => GetTotalRuby(),
        E_MoneyType.Ticket => GetTotalTicket(),
        _ => 0,
    };

    /// <param name="value">Added to the wallet.</param>
    /// <param name="bImmediateUpdate">The counter moves now; otherwise somebody else moves it, such as icons that fly there.</param>
    [OverloadResolutionPriority(1)]
    public void AddGold(BigInteger value, bool bImmediateUpdate)
    {
        _gold += value;
        if (bImmediateUpdate)
        {
            MessageSender.Instance.UpdateGold(value);
        }

        LocalUserInfo.Instance.SaveLocalMoneyData();
    }

    /// <inheritdoc cref="AddGold(BigInteger, bool)"/>
    public void AddGold(string value, bool bImmediateUpdate) => AddGold(BigInteger.Parse(value, CultureInfo.InvariantCulture), bImmediateUpdate);

    /// <inheritdoc cref="AddGold(BigInteger, bool)"/>
    public void AddGold(double value, bool bImmediateUpdate) => AddGold(new BigInteger(value), bImmediateUpdate);

    /// <inheritdoc cref="AddGold(BigInteger, bool)"/>
    public void UseGold(BigInteger value, bool bImmediateUpdate) => AddGold(-value, bImmediateUpdate);

    /// <inheritdoc cref="AddGold(BigInteger, bool)"/>
    [OverloadResolutionPriority(1)]
    public void AddHeart(BigInteger value, bool bImmediateUpdate)
    {
        _heart += value;
        if (bImmediateUpdate)
        {
            MessageSender.Instance.UpdateHeart(value);
        }

        LocalUserInfo.Instance.SaveLocalMoneyData();
    }

    /// <inheritdoc cref="AddGold(BigInteger, bool)"/>
    public void AddHeart(string value, bool bImmediateUpdate) => AddHeart(BigInteger.Parse(value, CultureInfo.InvariantCulture), bImmediateUpdate);

    /// <inheritdoc cref="AddGold(BigInteger, bool)"/>
    public void AddHeart(double value, bool bImmediateUpdate) => AddHeart(new BigInteger(value), bImmediateUpdate);

    /// <inheritdoc cref="AddGold(BigInteger, bool)"/>
    public void UseHeart(BigInteger value, bool bImmediateUpdate) => AddHeart(-value, bImmediateUpdate);

    /// <summary>Only the counter sets it.</summary>
    public void SetDisplayGold(BigInteger value)
    {
        _displayGold = value;
        MessageSender.Instance.ChangeGold();
    }

    /// <inheritdoc cref="SetDisplayGold"/>
    public void SetDisplayHeart(BigInteger value)
    {
        _displayHeart = value;
        MessageSender.Instance.ChangeHeart();
    }

    /// <summary>Sends the counters to what the wallet holds.</summary>
    public void ForceUpdateRealMoney()
    {
        MessageSender.Instance.UpdateGold(_gold - _displayGold);
        MessageSender.Instance.UpdateHeart(_heart - _displayHeart);
        MessageSender.Instance.UpdateRuby();
        MessageSender.Instance.UpdateTicket();
    }
}
