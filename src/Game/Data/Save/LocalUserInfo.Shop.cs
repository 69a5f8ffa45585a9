/*
 * Keeps the player's shop records in four lists of Shop, each searched by shop id: timed items, ad
 * items, bought packages and the daily offer. A setter looks its entry up, changes or adds it, and
 * then calls SaveShopData. Lookups return the live record or null, so whoever changes a returned
 * record directly must save it too.
 */
using DataObject;

public partial class LocalUserInfo
{
    public LocalShopPeriodItem? GetPeriodItem(int shop_id) => Shop.listPeriodItem.Find(item => item.id == shop_id);

    public void SetPeriodItem(int shop_id, int day)
    {
        if (GetPeriodItem(shop_id) is not { } item)
        {
            item = new LocalShopPeriodItem { id = shop_id };
            Shop.listPeriodItem.Add(item);
        }

        // The end counts from now, not from the old end: setting 7 days while 3 are left gives 7,
        // not 10.
        item.expiredTime = GameTimer.Instance.CurrentTime + day * TimeSpan.SecondsPerDay;
        SaveShopData();
    }

    public void RemovePeriodItem(int shop_id)
    {
        Shop.listPeriodItem.RemoveAll(item => item.id == shop_id);
        SaveShopData();
    }

    public LocalShopAdsItem? GetAdsItem(int shop_id) => Shop.listAdsItem.Find(item => item.id == shop_id);

    public void SetAdsItem(int shop_id, double coolTime)
    {
        if (GetAdsItem(shop_id) is not { } item)
        {
            item = new LocalShopAdsItem { id = shop_id };
            Shop.listAdsItem.Add(item);
        }

        item.coolTime = coolTime;
        SaveShopData();
    }

    public LocalShopBuyData? GetPackageBuyItem(int shop_id) => Shop.listPackageBuyItem.Find(item => item.id == shop_id);

    public void BuyPackageItem(int shop_id)
    {
        // The entry itself is the mark of a purchase, so buying again adds no second one.
        if (GetPackageBuyItem(shop_id) is null)
        {
            Shop.listPackageBuyItem.Add(new LocalShopBuyData { id = shop_id });
        }

        SaveShopData();
    }

    public LocalDailyItemData? GetDailyItemData(int shop_id) => Shop.listDailyAccItem.Find(item => item.id == shop_id);

    public void BuyDailyItem(int shop_id)
    {
        // An id outside the current daily offer is ignored, and nothing is saved.
        if (GetDailyItemData(shop_id) is { } item)
        {
            item.buy = true;
            SaveShopData();
        }
    }

    public void ResetDailyItem(List<int> listDailyAccItem)
    {
        // New entries replace the whole list, so the purchase marks of the previous offer go with
        // it.
        Shop.listDailyAccItem = listDailyAccItem.ConvertAll(static id => new LocalDailyItemData { id = id });
        SaveShopData();
    }
}
