/*
 * Sells the day's accessory or recipe for ruby, kept in a saved record that SetDailyItemData swaps
 * in. BuyItem turns away an empty slot or an owned recipe and leaves the rest to ShopOnceBuy.
 * BuyComplete pays, marks the record bought and then gives the thing.
 */
using DataObject;

/// <summary>Something to wear, or an idea for the workshop, for one day.</summary>
public sealed class ShopDailyItem : ShopOnceBuy
{
    private LocalDailyItemData? _dailyItem;

    /// <summary>0 while there is nothing.</summary>
    public int DailyItemId => _dailyItem?.id ?? 0;

    public bool IsRecipe => Element is RecipeElement;

    public ItemElement? Element => DailyItemId == 0 ? null : InventoryController.Instance.GetItem(DailyItemId);

    /// <summary>Ideas need to be had only once.</summary>
    public bool IsOwned => Element is RecipeElement { Count: > 0 };

    public override void BuyItem()
    {
        if (DailyItemId != 0 && !IsOwned)
        {
            base.BuyItem();
        }
    }

    public override void BuyComplete()
    {
        // PayRuby stands last because it takes the ruby: the other tests must pass before anything
        // is charged.
        if (IsAlreadyPurchased || IsOwned || Element is not { } thing || !PayRuby("DailySale"))
        {
            return;
        }

        _dailyItem!.buy = true;
        LocalUserInfo.Instance.SaveShopData();
        thing.SetNotiShopBuy(false);
        if (thing is RecipeElement)
        {
            InventoryController.Instance.AddRecipeItem(thing.Id, 1, false, false);
        }
        else
        {
            InventoryController.Instance.AddAccessoryItem(thing.Id, 1, true);
        }

        Upload();
        EndPurchase();
        SayBought();
    }

    /// <summary>Another day, another thing.</summary>
    public void SetDailyItemData(LocalDailyItemData? item)
    {
        // Clears the mark while Element still finds the old thing; after the next line it finds
        // the new one.
        Element?.SetNotiShopBuy(false);
        _dailyItem = item;
        SetPurchase(item is { buy: true });
        Element?.SetNotiShopBuy(!IsAlreadyPurchased);
    }
}
