using Brambleworks;

/// <summary>The shop. Its shelves are empty.</summary>
public class ShopManager : SingletonMB<ShopManager>
{
    /// <summary>The ticket that is used instead of an advertisement; 0 is none.</summary>
    public int subscribeItemId => 0;

    public bool IsSubscribe => false;

    /// <summary>Only a package that has run out sends a traveler away.</summary>
    public bool IsShopTravelerAble(int travelerId) => true;

    public ShopBase? GetShopBase(ShopCategoryType category, E_MoneyType priceType) => null;

    /// <returns>Whether the shop has opened.</returns>
    public bool OpenShopUI(ShopCategoryType categoryType, E_UIType uiType) => false;

    public void BuyShopProductList(ShopProductData[] list) { }

    /// <summary>When play begins and every midnight: the day's mails are asked for, so that the mailbox can say that there are new ones.</summary>
    public void SubscriptionInfoInit()
    {
        if (MailDataController.Instance is { } mails)
        {
            mails.RequesstMailInfo(true);
            mails.SetGetMailInfo(true);
        }
    }
}
