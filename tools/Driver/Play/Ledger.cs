using Message;

namespace Tindra.Driver;

/// <summary>A book of what a player sees come in and pays. The wallet must agree with it at every moment: then nothing is lost and nothing is paid twice.</summary>
public sealed class Ledger
{
    private BigInteger _gold, _hearts;

    /// <param name="before">The book of the session before, which the save has to agree with.</param>
    public Ledger(Ledger? before)
    {
        var wallet = MoneyDataController.Instance;
        (_gold, _hearts) = before is null ? (wallet.GetTotalLocalGold(), wallet.GetTotalLocalHeart()) : (before._gold, before._hearts);
        Check();
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MoneyAcquireEffect, message =>
        {
            var gain = (MoneyAcquireEffect)message;
            Enter(gain.moneyType, gain.value);
            Picked += gain.moneyType == E_MoneyType.Heart ? gain.value : 0;
        });
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MoneyAcquireIconEffect, message =>
        {
            var gain = (MoneyAcquireIconEffect)message;
            Enter(gain.moneyType, gain.isUpdateMoney ? gain.value : 0);
        });
    }

    /// <summary>Hearts that were picked up in the world.</summary>
    public BigInteger Picked { get; private set; }

    public void Pay(E_MoneyType money, BigInteger price) => Enter(money, -price);

    public void Check()
    {
        var wallet = MoneyDataController.Instance;
        var (gold, hearts, shownGold, shownHearts) = (wallet.GetTotalLocalGold(), wallet.GetTotalLocalHeart(), wallet.GetTotalGold(), wallet.GetTotalHeart());
        if (gold != _gold || hearts != _hearts || shownGold < 0 || shownGold > gold || shownHearts < 0 || shownHearts > hearts)
        {
            throw new InvalidOperationException($"The book says {_gold} gold and {_hearts} hearts, the wallet {gold} and {hearts}, the screen {shownGold} and {shownHearts}");
        }
    }

    /// <summary>Takes over what the wallet holds, after deeds whose prices and rewards nobody wrote down.</summary>
    public void Count()
    {
        var wallet = MoneyDataController.Instance;
        (_gold, _hearts) = (wallet.GetTotalLocalGold(), wallet.GetTotalLocalHeart());
    }

    private void Enter(E_MoneyType money, BigInteger amount)
    {
        switch (money)
        {
            case E_MoneyType.Gold:
                _gold += amount;
                break;
            case E_MoneyType.Heart:
                _hearts += amount;
                break;
        }
    }
}
