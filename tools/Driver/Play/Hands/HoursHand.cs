/*
 * Uses one time ticket through the shop: presses its button in the list, then confirms in the
 * purchase popup.
 */
namespace Tindra.Driver;

/// <summary>Uses the hours of gold and of hearts that lie in the bag.</summary>
public sealed class HoursHand : Hand
{
    public override string Feature => "hours";

    protected override double Rest => 30;

    protected override bool IsWanted => Screens.menuUI!.shopBtnObj is { IsLive: true } && Hours is not null;

    private static Shop_Ticket? Hours => ShopManager.Instance.GetShopCategoryList(ShopCategoryType.TimeTicket).OfType<Shop_Ticket>().FirstOrDefault(static hours => hours.ItemCount > 0);

    protected override bool Use()
    {
        if (Hours is not { ItemCount: var before } hours || !Tap("Shop", 2) || Screens.GetUI<ShopUI>(E_UIType.ShopUI) is not { } shop)
        {
            return false;
        }

        // The count is read again after the taps and must have dropped, say from 3 to 2; taps that
        // went through are not enough.
        return TapInList(shop.Find(ShopCategoryType.TimeTicket, hours.shopData.id)?.buyButton.Object) && Tap(shop._purchasePopup._normalButton.Object, 2.5) && hours.ItemCount < before;
    }
}
