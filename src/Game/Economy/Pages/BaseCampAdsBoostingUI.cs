/// <summary>A button over the camp while a happy time is offered for watching something.</summary>
public class BaseCampAdsBoostingUI : WorldPositionFollow, IGameRoutineLateUpdate
{
    private ShopBase_HeartBoosting? _shopItem;

    /// <summary>
    /// Worked out anew at each read, and false while _shopItem is null, so a click before OnCreated
    /// opens nothing.
    /// </summary>
    private bool IsOffered => _shopItem is { } offer && offer.IsActive();

    /// <summary>Opens the shop at the offer.</summary>
    public void OnClick()
    {
        if (IsOffered)
        {
            ShopManager.Instance.OpenShopUI(ShopCategoryType.HeartBoosting, E_UIType.MenuUI);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        GamePlayManager.Instance.AddRegistRoutine(this);
        // Must come before the last line of this method, where IsOffered reads the item to decide
        // whether the button starts visible.
        _shopItem = ShopManager.Instance.GetHeartBoostingAdsItem();
        if (BaseCampController.Instance.BaseCamp is { } camp)
        {
            // The camp's position is read once, here; without a camp no target position is set.
            SetTargetPosition(camp.Object.Position);
        }

        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.HeartBoostingAdsActive, _OnOffer);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.HeartBoostingAdsDeactive, _OnOffer);
        Object.Active = IsOffered;
    }

    protected override void OnDestroyed()
    {
        // Each manager is tested on its own before Instance is used, so the absence of one does
        // not keep the button registered with the other.
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.HeartBoostingAdsActive, _OnOffer);
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.HeartBoostingAdsDeactive, _OnOffer);
        }
    }

    /// <summary>
    /// Serves both messages: it ignores which one came and asks the offer itself, so a repeated
    /// message does no harm.
    /// </summary>
    private void _OnOffer(IMessage message) => Object.Active = IsOffered;
}
