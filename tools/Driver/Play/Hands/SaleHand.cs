namespace Tindra.Driver;

/// <summary>Buys what the shop has only today, if there is none of it in the bag.</summary>
public sealed class SaleHand : Hand
{
    public override string Feature => "shop";

    protected override double Rest => 45;

    protected override bool IsWanted => Screens.menuUI!.shopBtnObj is { IsLive: true } && News is { } offer && MoneyDataController.Instance.GetTotalRuby() >= ThemeHand.Saved + offer.shopData.Price;

    /// <summary>What the bag has none of, the cheapest first.</summary>
    internal static ShopDailyItem? News => !Save.IsClearedQuest(17) ? null : ShopManager.Instance.GetShopCategoryList(ShopCategoryType.DailySale).OfType<ShopDailyItem>()
        .Where(static offer => offer is { IsAlreadyPurchased: false, Element: AccessoryElement { TotalCount: 0 } or RecipeElement { Count: 0 } }).MinBy(static offer => offer.shopData.Price);

    protected override bool Use()
    {
        if (News is not { } offer || !Tap("Shop", 2) || Screens.GetUI<ShopUI>(E_UIType.ShopUI) is not { } shop)
        {
            return false;
        }

        return TapInList(shop.Find(ShopCategoryType.DailySale, offer.shopData.id)?.buyButton.Object) && Tap(shop._purchasePopup._normalButton.Object, 2.5) && offer.IsAlreadyPurchased;
    }
}
