namespace UI;

public sealed class UIParamShopData(ShopCategoryType categoryType, E_UIType uiType) : UIParam
{
    public ShopCategoryType categoryType = categoryType;

    /// <summary>The screen to go back to.</summary>
    public E_UIType uiType = uiType;
}

/// <summary>The offer of a heart boost.</summary>
public sealed class UIParamShopHeartBoostingPopupData(E_MoneyType priceType, int boostingTime, int price, int itemId, Action? buyCompleteAction) : UIParam
{
    public E_MoneyType priceType = priceType;

    /// <summary>Seconds.</summary>
    public int boostingTime = boostingTime;
    public int price = price;
    public int itemId = itemId;
    public Action? buyCompleteAction = buyCompleteAction;
}

/// <summary>One entry in detail, before it is bought.</summary>
public abstract class UIParamShopOffer(PackageSubscribePathInType pathInType, ShopBase entry) : UIParam
{
    public PackageSubscribePathInType pathInType = pathInType;
    public ShopBase entry = entry;
}

public sealed class UIParamShopPackageData(PackageSubscribePathInType pathInType, ShopBase entry) : UIParamShopOffer(pathInType, entry);

public sealed class UIParamShopSubscribeData(PackageSubscribePathInType pathInType, ShopBase entry) : UIParamShopOffer(pathInType, entry);

/// <summary>What a parcel held.</summary>
public sealed class UIParamGachaOpenData(string title, Sprite? box, List<GachaReward> rewardItemList) : UIParam
{
    public string title = title;
    public Sprite? box = box;
    public List<GachaReward> rewardItemList = rewardItemList;

    /// <summary>The title once everybody can see what it is.</summary>
    public string? foundTitle;

    /// <summary>Where to find what does not lie in the bag.</summary>
    public string note = "";

    /// <summary>Opens another one like it; null when nothing opens. Without it this is the last one of a row.</summary>
    public Func<UIParamGachaOpenData?>? next;

    /// <summary>What there is to pay the next one with. It is told before one sees what is in this one, so it must not depend on that.</summary>
    public string nextPrice = "";

    /// <summary>The visit that gave it; 0 for the shop.</summary>
    public int eventId;

    /// <summary>The same things as the visit knows them.</summary>
    public List<EventRewardInfo> eventRewardInfoList = [];
}

/// <summary>What something may hold, and how likely.</summary>
public sealed class UIParamGachaDropProbabilityData(string title, string desc, Sprite? itemIcon, int itemGroupId, int eventId, bool isEventData, bool isDuplicateData) : UIParam
{
    public string title = title;
    public string desc = desc;
    public Sprite? itemIcon = itemIcon;

    /// <summary>The grades of a parcel, the box of a visit, or the pot.</summary>
    public int itemGroupId = itemGroupId;

    /// <summary>-1 from the shop.</summary>
    public int eventId = eventId;
    public bool isEventData = isEventData;
    public bool isDuplicateData = isDuplicateData;
}

/// <summary>Whom a visit brings.</summary>
/// <param name="eventId">The visit.</param>
/// <param name="paramList">A traveler's id, where the visit has several.</param>
public sealed class UIParamEventData(int eventId, List<string> paramList) : UIParam
{
    public int eventId = eventId;
    public List<string> paramList = paramList;
}
