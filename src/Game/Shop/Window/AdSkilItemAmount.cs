/*
 * Shows the count of the shop's skip ticket and hides its own object at zero. Show runs once at
 * the start and again when a ShopItemChange message names that ticket.
 */
using Message;

/// <summary>How many tickets one has that skip a tip. Without any it is not there.</summary>
public sealed class AdSkilItemAmount : Component
{
    internal Label _tfCount = null!;

    private ItemElement? _element;

    protected override void OnStarted()
    {
        // Bound to start and destruction, not to enabling: Show switches the object off, and it
        // must still hear when tickets arrive.
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ShopItemChange, _OnShopItemChange);
        Show();
    }

    protected override void OnDestroyed()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ShopItemChange, _OnShopItemChange);
        }
    }

    private void _OnShopItemChange(IMessage message)
    {
        if (((ShopItemChange)message).Id == ShopManager.Instance.subscribeItemId)
        {
            Show();
        }
    }

    private void Show()
    {
        // Looked up until found, then kept; its Count is read afresh.
        _element ??= InventoryController.Instance.GetItem(ShopManager.Instance.subscribeItemId);
        (_tfCount.Text, Object.Active) = ($"x{_element?.Count ?? 0}", _element is { Count: > 0 });
    }
}
