/// <summary>A mark that is there while the next place can be lit.</summary>
public class NextPlaceMark : Component
{
    /// <summary>
    /// The subscriptions last until destruction, so a hidden mark still hears when gold or a new
    /// place makes the next one possible.
    /// </summary>
    protected override void OnStarted()
    {
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ChangeGold, _OnChange);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelObjectAppear, _OnChange);
        Show();
    }

    protected override void OnDestroyed()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ChangeGold, _OnChange);
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.TravelObjectAppear, _OnChange);
        }
    }

    private void _OnChange(IMessage message) => Show();

    /// <summary>
    /// Without a next place the left side is null, which is not true, so the mark goes away.
    /// </summary>
    private void Show() => Object.Appear(TravelAreaController.Instance.GetNextTravelElement()?.IsUpgradeAble() == true);
}
