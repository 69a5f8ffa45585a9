using Brambleworks;
using Message;
using UI;

/// <summary>The shop as a whole: what is on its shelves, what of it can be taken now, and who may live here because of it.</summary>
public partial class ShopManager : SingletonMB<ShopManager>, IGameController, IGameRoutineUpdate
{
    private readonly Dictionary<ShopCategoryType, List<ShopBase>> _dicShopCatetory = [];
    private readonly List<ShopAdsItem> _adsItems = [];
    private readonly Dictionary<int, ShopAdsItem> _dicAdsList = [];
    private readonly Dictionary<int, Shop_Item> _dicShopItemList = [];
    private readonly Dictionary<int, bool> _dicShopTravelerCoord = [];

    /// <summary>The ticket that skips a tip; 0 is none.</summary>
    public int subscribeItemId { get; private set; }

    /// <summary>How many of them the subscription brings.</summary>
    public int subscribeItemAmount { get; private set; }

    /// <summary>What its skill adds, in percent.</summary>
    public int subscribeSkillPercent { get; private set; }

    public void Init()
    {
        ReadSubscription();
        foreach (var row in CSVDataManager.Instance.ShopData)
        {
            if (IsOnShelf(row) && Create(row) is { } entry)
            {
                entry.Init(row);
                (_dicShopCatetory.TryGetValue(row.category, out var shelf) ? shelf : _dicShopCatetory[row.category] = []).Add(entry);
                if (entry is Shop_Item item && row.price_type != E_MoneyType.InApp && row.product_item_id != 0)
                {
                    _dicShopItemList[row.product_item_id] = item;
                }
            }
        }

        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ShopItemChange, _OnShopItemChange);
        NotificationUpdate();
    }

    public void SyncData() { }

    public void Release() => MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ShopItemChange, _OnShopItemChange);

    public SceneObject GetGameObject() => Object;

    public void Execute(float fElapsed)
    {
        foreach (var item in _adsItems)
        {
            item.Execute(fElapsed);
        }

        if (_isSubscriptionKnown && LocalUserInfo.Instance.IsNewDayForCheckShop)
        {
            // The server was away when play began, and has told the day since.
            CheckNewDay();
        }
    }

    public IReadOnlyList<ShopBase> GetShopCategoryList(ShopCategoryType category) => _dicShopCatetory.TryGetValue(category, out var shelf) ? shelf : [];

    /// <summary>The first one that is paid in this way.</summary>
    public ShopBase? GetShopBase(ShopCategoryType category, E_MoneyType priceType) => GetShopCategoryList(category).FirstOrDefault(entry => entry.shopData.price_type == priceType);

    /// <summary>Happy time for a tip.</summary>
    public ShopBase_HeartBoosting? GetHeartBoostingAdsItem() => GetShopCategoryList(ShopCategoryType.HeartBoosting).OfType<ShopBase_HeartBoosting>().FirstOrDefault(static entry => entry.ShopAdsItem is not null);

    public ShopBase? GetShopBase(ShopCategoryType category, int shopId) => GetShopCategoryList(category).FirstOrDefault(entry => entry.shopData.id == shopId);

    public ShopAdsItem? GetShopAdsItem(int shopId) => _dicAdsList.GetValueOrDefault(shopId);

    /// <summary>The first one of an id stays.</summary>
    public void AddShopAdsItem(int shopId, ShopAdsItem item)
    {
        if (_dicAdsList.TryAdd(shopId, item))
        {
            _adsItems.Add(item);
        }
    }

    /// <summary>Where it stands in the shop's window; nothing before that was opened.</summary>
    public ShopItemBase? GetShopItemBase(ShopCategoryType category, int shopId) => UIManager.Instance.GetUI<ShopUI>(E_UIType.ShopUI)?.Find(category, shopId);

    /// <summary>The shop has something to take that costs nothing.</summary>
    public void NotificationUpdate()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.GameAlarmController?.UpdateAlarm(E_AlarmType.Shop, IsSomethingFree() ? 1 : 0);
        }
    }

    /// <param name="categoryType">The shelf to begin with; none for the top.</param>
    /// <param name="uiType">The screen to go back to.</param>
    /// <returns>Whether the shop has opened.</returns>
    public bool OpenShopUI(ShopCategoryType categoryType, E_UIType uiType)
    {
        if (Tutor.IsFirstChapterOn)
        {
            return false;
        }

        UIManager.Instance.Show(E_UIType.ShopUI, new UIParamShopData(categoryType, uiType));
        return true;
    }

    public void SetShopTravelerAble(int travelerId, bool able) => _dicShopTravelerCoord[travelerId] = able;

    /// <summary>Only a package that has run out sends a traveler away, or the end of the round.</summary>
    public bool IsShopTravelerAble(int travelerId) => travelerId == Guest ? LocalUserInfo.Instance.Shop.isSubscribe : _dicShopTravelerCoord.GetValueOrDefault(travelerId, true);

    protected override void OnStarted() => GamePlayManager.Instance.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }

    /// <summary>What money would buy costs nothing here. Ruby and skips without end would end the game, so they are there only for tests.</summary>
    private static bool IsOnShelf(ShopData row) =>
        row.price_type != E_MoneyType.InApp || row.category is not (ShopCategoryType.Currency or ShopCategoryType.AdsTicket) || Main.CheckInstance && Main.Instance.isTestShop;

    private static ShopBase? Create(ShopData row) => row.category switch
    {
        ShopCategoryType.Currency => new ShopCurrency(),
        ShopCategoryType.TimeTicket when row.product_item_type == ShopProductItemType.Heart_Ticket => new Shop_HeartTicket(),
        ShopCategoryType.TimeTicket when row.product_item_type == ShopProductItemType.Gold_Ticket => new Shop_GoldTicket(),
        ShopCategoryType.HeartBoosting => new ShopBase_HeartBoosting(),
        ShopCategoryType.Package when row.product_item_type == ShopProductItemType.Period => new ShopPeriod(),
        ShopCategoryType.Package => new ShopPackage(),
        ShopCategoryType.Subscribe => new ShopSubscribe(),
        ShopCategoryType.DailySale => new ShopDailyItem(),
        ShopCategoryType.RandomItemBox => new Shop_Randombox(),
        ShopCategoryType.AdsTicket => new ShopAdsTicket(),
        _ => null,
    };

    private bool IsSomethingFree() =>
        LocalUserInfo.Instance.User.adPoint >= CSVDataManager.Instance.constantData.point_reward_need_point
        || _adsItems.Exists(static item => item.IsActive)
        || _dicShopItemList.Values.Any(static item => item.ItemCount != 0 && item.ShopAdsItem is null or { IsActive: true });

    private void ReadSubscription()
    {
        var tables = CSVDataManager.Instance;
        if (tables.GetShopData(ShopCategoryType.Subscribe, 1) is not { } row)
        {
            return;
        }

        foreach (var product in tables.GetShopProductList(row.product_group_id))
        {
            if (product.product_type == E_ShopProductType.Item)
            {
                (subscribeItemId, subscribeItemAmount) = (product.product_id, product.amount);
            }
            else if (product.product_type == E_ShopProductType.Skill)
            {
                subscribeSkillPercent = (int)((tables.GetSkillLevelData(product.amount, 1)?.effect_value ?? 0) * 100.0);
            }
        }
    }

    private void _OnShopItemChange(IMessage message)
    {
        if (_dicShopItemList.TryGetValue(((ShopItemChange)message).Id, out var item))
        {
            item.UpdateItemElement();
            NotificationUpdate();
        }
    }
}
