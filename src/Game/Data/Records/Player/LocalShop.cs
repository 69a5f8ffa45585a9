namespace DataObject;

public sealed class LocalShop
{
    /// <summary>The whale's skin: the one that was bought last.</summary>
    public int whale;

    public bool isSubscribe;
    public List<LocalShopAdsItem> listAdsItem = [];
    public List<LocalShopPeriodItem> listPeriodItem = [];
    public List<LocalShopBuyData> listPackageBuyItem = [];
    public List<LocalDailyItemData> listDailyAccItem = [];

    /// <summary>The midnight (UTC) with which the day began that has paid its share and drawn its things.</summary>
    public double saleDay;
}

public class LocalShopBuyData
{
    public int id;
}

public sealed class LocalShopAdsItem : LocalShopBuyData
{
    /// <summary>When it can be taken again.</summary>
    public double coolTime;
}

public sealed class LocalShopPeriodItem : LocalShopBuyData
{
    public double expiredTime;
}

public sealed class LocalDailyItemData
{
    /// <summary>The accessory or recipe on sale.</summary>
    public int id;

    public bool buy;
}
