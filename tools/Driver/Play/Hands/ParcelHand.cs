/*
 * Buys one small parcel in the shop while its tip offer is active, pays with a tip or the normal
 * button, and confirms what was inside.
 */
namespace Tindra.Driver;

/// <summary>Opens the small parcel that a tip pays for.</summary>
public sealed class ParcelHand : Hand
{
    private const int SmallParcel = 27;

    public override string Feature => "parcels";

    protected override bool IsWanted => Save.IsClearedQuest(17) && Screens.menuUI!.shopBtnObj is { IsLive: true } && Parcel is { ShopAdsItem.IsActive: true };

    private static ShopBase? Parcel => ShopManager.Instance.GetShopBase(ShopCategoryType.RandomItemBox, SmallParcel);

    protected override bool Use()
    {
        if (!Tap("Shop", 2) || Screens.GetUI<ShopUI>(E_UIType.ShopUI) is not { } shop || !TapInList(shop.Find(ShopCategoryType.RandomItemBox, SmallParcel)?.buyButton.Object))
        {
            return false;
        }

        // Kept in a variable because two later choices must agree: which button is tapped, and
        // whether a tip has to be heard. After the normal button HearTip is not called.
        var isTip = shop._purchasePopup._adsButton.Object.IsLive;
        if (!Tap(isTip ? shop._purchasePopup._adsButton.Object : shop._purchasePopup._normalButton.Object) || isTip && !HearTip())
        {
            return false;
        }

        Game.Wait(4);
        return Tap("All right", 1.5);
    }
}
