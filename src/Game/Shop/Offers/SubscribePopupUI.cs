/// <summary>The subscription: what it brings, and while it runs, what goes when it ends.</summary>
public sealed class SubscribePopupUI : ShopOfferUI
{
    internal SceneObject[] subscribeObj = [];
    internal SceneObject[] notSubscribeObj = [];

    /// <summary>
    /// Listens from Init to Remove, also while the window is closed, which is why _OnChange asks
    /// for IsActivated.
    /// </summary>
    public override void Init() => MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ShopPriceUpdate, _OnChange);

    public override void Remove() => MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ShopPriceUpdate, _OnChange);

    public override void OnOpenStart(UI.UIParam? data)
    {
        base.OnOpenStart(data);
        // Has to follow the base call, which has just written the entry's own name here.
        titleText.Text = Localization.Instance.GetLocalText("local_shop_name_subscribe_30");
        var runs = LocalUserInfo.Instance.Shop.isSubscribe;
        // The two sets are opposites and are set only on opening, so they keep the state the
        // window was opened in.
        Array.ForEach(subscribeObj, part => part.Active = runs);
        Array.ForEach(notSubscribeObj, part => part.Active = !runs);
    }

    public void OnClickBtnSubscribe() => Buy();

    public void OnClickBtnTermsOfServiceOpenURL() => Pages.Open(Localization.Instance.GetLocalText("local_shop_subscribe_terms_of_service_aos_url"));

    public void OnClickBtnPrivacyPolicyOpenURL() => Pages.Open(Localization.Instance.GetLocalText("local_shop_subscribe_privacy_policy_aos_url"));

    public void OnClickBtnEnd()
    {
        Close();
        ((ShopSubscribe)_offer.entry).End();
    }

    /// <summary>It has begun: the guest is on the way.</summary>
    private void _OnChange(IMessage message)
    {
        // The first of notSubscribeObj tells that no subscription ran on opening, so the windows
        // close only when one has begun since. A price update during a running subscription
        // changes nothing. The array needs at least one element.
        if (IsActivated && notSubscribeObj[0].Active && LocalUserInfo.Instance.Shop.isSubscribe)
        {
            Close();
            UIManager.Instance.Close(E_UIType.ShopUI);
        }
    }
}
