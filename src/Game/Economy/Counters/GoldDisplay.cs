/*
 * Feeds the counting text of its base class with gold: the wallet's total is the starting goal,
 * and each UpdateGold message moves it. The income line runs apart from this, through
 * onUpdateGold, and changes at once without counting. Init subscribes to both, and Release leaves
 * whichever of the two sources still exists.
 */
using Brambleworks;

/// <summary>Gold, and below it what comes in every second.</summary>
public class GoldDisplay : BigMoneyDisplay
{
    internal LocalFont? _goldPerSecond;

    /// <summary>
    /// Null until the first update, so even an income of 0 is written once; after that only a
    /// changed one is.
    /// </summary>
    private BigInteger? _shownPerSecond;

    protected override BigInteger Balance
    {
        get => MoneyDataController.Instance.GetTotalGold();
        set => MoneyDataController.Instance.SetDisplayGold(value);
    }

    protected override void Init()
    {
        base.Init();
        UpdatePerSecond();
        MoneyDataController.Instance.onUpdateGold += UpdatePerSecond;
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.UpdateGold, _OnUpdateGold);
    }

    protected override void Release()
    {
        if (MoneyDataController.CheckInstance)
        {
            MoneyDataController.Instance.onUpdateGold -= UpdatePerSecond;
        }

        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.UpdateGold, _OnUpdateGold);
        }
    }

    private void _OnUpdateGold(IMessage message) => Move(((Message.UpdateGold)message).value);

    private void UpdatePerSecond()
    {
        var perSecond = MoneyDataController.Instance.GetGoldPerSecond();
        if (_shownPerSecond != perSecond)
        {
            _shownPerSecond = perSecond;
            _goldPerSecond?.SetLocalizedText("local_star_per_second", NumericalFormatter.Format(perSecond));
        }
    }
}
