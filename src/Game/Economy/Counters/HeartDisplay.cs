/// <summary>
/// Feeds the counting text of its base class with hearts: the wallet's total is the starting goal,
/// each UpdateHeart message moves it by its value, and the new goal goes back as the displayed
/// balance.
/// </summary>
public class HeartDisplay : BigMoneyDisplay
{
    protected override BigInteger Balance
    {
        get => MoneyDataController.Instance.GetTotalHeart();
        set => MoneyDataController.Instance.SetDisplayHeart(value);
    }

    protected override void Init()
    {
        base.Init();
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.UpdateHeart, _OnUpdateHeart);
    }

    protected override void Release()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.UpdateHeart, _OnUpdateHeart);
        }
    }

    private void _OnUpdateHeart(IMessage message) => Move(((Message.UpdateHeart)message).value);
}
