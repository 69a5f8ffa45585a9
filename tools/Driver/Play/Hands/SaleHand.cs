namespace Tindra.Tests;

/// <summary>Buys what the shop has only today, if there is none of it in the bag.</summary>
public sealed class SaleHand : Hand
{
    public override string Feature => "shop";

    protected override double Rest => 45;

    protected override bool IsWanted => Save.IsClearedQuest(17) && Screens.menuUI!.shopBtnObj is { IsLive: true } && Offer is not null;

    private static ShopDailyItem? Offer => ShopManager.Instance.GetShopCategoryList(ShopCategoryType.DailySale).OfType<ShopDailyItem>().FirstOrDefault(static offer =>
        offer is { IsAlreadyPurchased: false, Element.Count: 0 } && MoneyDataController.Instance.GetTotalRuby() >= offer.shopData.Price);

    protected override bool Use()
    {
        if (Offer is not { } offer || !Tap("Shop", 2) || Screens.GetUI<ShopUI>(E_UIType.ShopUI) is not { } shop)
        {
            return false;
        }

        return TapInList(shop.Find(ShopCategoryType.DailySale, offer.shopData.id)?.buyButton.Object) && Tap(shop._purchasePopup._normalButton.Object, 2.5) && offer.IsAlreadyPurchased;
    }
}
