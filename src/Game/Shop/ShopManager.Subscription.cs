/// <summary>The subscription: somebody lives here for as long as it runs.</summary>
public partial class ShopManager
{
    /// <summary>
    /// The traveler who lives here with the subscription. IsShopTravelerAble answers for this id
    /// from the saved flag, not from its dictionary.
    /// </summary>
    private const int Guest = 10004;

    /// <summary>
    /// Until this is set, SubscriptionNewDay does nothing and Execute does not check for a new day.
    /// </summary>
    private bool _isSubscriptionKnown;

    /// <summary>
    /// The saved flag as it was at the last RefreshSubscription.
    /// </summary>
    public bool IsSubscribe { get; private set; }

    /// <summary>When play begins, or later on when the game learns who plays. Only the first call counts.</summary>
    public void SubscriptionInfoInit()
    {
        if (!_isSubscriptionKnown)
        {
            // Set before the refresh, so that a call arriving here during it is turned away.
            _isSubscriptionKnown = true;
            RefreshSubscription();
        }
    }

    /// <summary>Every midnight of play.</summary>
    public void SubscriptionNewDay()
    {
        if (_isSubscriptionKnown)
        {
            RefreshSubscription();
        }
    }

    /// <summary>
    /// Brings guest, skills and talents in line with the saved flag. It may run again at any time:
    /// MoveIn stops when the guest is here, and ApplyShopPackageData counts nothing twice.
    /// </summary>
    internal void RefreshSubscription()
    {
        var save = LocalUserInfo.Instance;
        IsSubscribe = save.Shop.isSubscribe;
        // Comes from the shelves that Init fills; an empty shelf gives null.
        save.userSubscriptionInfo = IsSubscribe ? GetShopCategoryList(ShopCategoryType.Subscribe).FirstOrDefault() : null;
        var products = SubscriptionProducts();
        if (IsSubscribe)
        {
            MoveIn(save);
            Array.ForEach(products, ApplyShopPackageData);
        }
        else
        {
            TravelerController.Instance.RemoveTraveler(Guest);
            Array.ForEach(products, EndShopPackageData);
        }

        save.SaveShopData();
        if (MailDataController.Instance is { } mails)
        {
            mails.RequesstMailInfo(true);
            CheckNewDay();
            mails.SetGetMailInfo(true);
        }
    }

    private static void MoveIn(LocalUserInfo save)
    {
        var (guests, tables) = (TravelerController.Instance, CSVDataManager.Instance);
        if (guests.IsHaveTraveler(Guest) || tables.GetTravelerDataInAll(Guest) is not { } row)
        {
            return;
        }

        // The guest is saved first, because AddTraveler needs the saved data. Without an actor the
        // steps below are left out.
        if (guests.AddTraveler(save.SaveLocalTravelerData(Guest, row), row, false) is { } actor)
        {
            guests.UpdateTravelerData();
            TravelAreaController.Instance.UpdateTravelAreaCalcInfo();
            if (actor.skillElement is { } skill)
            {
                MessageSender.Instance.CreateUseSkill(skill);
            }
        }
    }

    /// <summary>
    /// Without a subscription row the list is empty, and both loops in RefreshSubscription have
    /// nothing to do.
    /// </summary>
    private static ShopProductData[] SubscriptionProducts() =>
        CSVDataManager.Instance.GetShopData(ShopCategoryType.Subscribe, 1) is { } row ? CSVDataManager.Instance.GetShopProductList(row.product_group_id) : [];
}
