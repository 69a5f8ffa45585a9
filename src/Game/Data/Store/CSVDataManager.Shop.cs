public partial class CSVDataManager
{
    /// <summary>
    /// Holds the filtered and sorted catalogue, not the raw table. It is built once, so the version
    /// is not compared again later.
    /// </summary>
    private ShopData[]? _shopData;
    private ShopProductData[]? _shopProductData;
    private PackageUnlockData[]? _packageUnlockData;
    private RandomBoxGradeSelectData[]? _randomBoxGradeSelectData;

    /// <summary>What this version of the game sells, in the order in which the shop shows it.</summary>
    public ShopData[] ShopData => _shopData ??= Catalogue();

    public ShopProductData[] ShopProductData => _shopProductData ??= Load<ShopProductData>();

    public PackageUnlockData[] PackageUnlockData => _packageUnlockData ??= Load<PackageUnlockData>();

    public RandomBoxGradeSelectData[] RandomBoxGradeSelectData => _randomBoxGradeSelectData ??= Load<RandomBoxGradeSelectData>();

    /// <summary>
    /// Searches the catalogue, so a hidden row, or one meant for a newer version, gives null
    /// although the table has it.
    /// </summary>
    public ShopData? GetShopData(int shopId) => First(ShopData, static row => row.id, shopId);

    public ShopData? GetShopData(ShopCategoryType category, int order) => First(ShopData, static row => (row.category, row.order), (category, order));

    /// <summary>
    /// The catalogue is already sorted and All keeps that order, so the rows come back by their
    /// order value.
    /// </summary>
    public ShopData[] GetShopData(ShopCategoryType category) => All(ShopData, static row => row.category, category);

    public bool GetHasShopCategory(ShopCategoryType category) => First(ShopData, static row => row.category, category) is not null;

    /// <summary>
    /// The id alone is not enough: a row with this id but another product type gives null.
    /// </summary>
    public ShopData? GetEventPackageData(int id) => First(ShopData, static row => (row.product_item_type, row.id), (ShopProductItemType.Event_Package, id));

    public ShopData? GetShopDataByPriceId(string priceId) => First(ShopData, static row => row.price_id_aos, priceId);

    public ShopProductData[] GetShopProductList(int groupId) => All(ShopProductData, static row => row.group_id, groupId);

    public ShopProductData? GetShopProduct(int id) => First(ShopProductData, static row => row.id, id);

    public PackageUnlockData? GetPackageUnlockData(int packageId) => First(PackageUnlockData, static row => row.package_id, packageId);

    public RandomBoxGradeSelectData[] GetRandomBoxGradeSelectDataList(int boxGrade) => All(RandomBoxGradeSelectData, static row => row.box_grade, boxGrade);

    public bool PackageUnlockCheck(int packageId)
    {
        var unlock = GetPackageUnlockData(packageId);
        // A package without an unlock row makes the switched value null, which falls to the last
        // arm and counts as unlocked. An area condition counts as locked while the area controller
        // is not alive.
        return unlock?.condition_type switch
        {
            PackageUnlockType.TutorialClear => LocalUserInfo.Instance.IsClearedTutorial(unlock.condition_value),
            PackageUnlockType.AreaOpen => TravelAreaController.Instance.Alive() && TravelAreaController.Instance.IsOpenedTravelPlace(unlock.condition_value),
            _ => true,
        };
    }

    /// <summary>
    /// Category decides first: order 9 of a lower category comes before order 1 of a higher one.
    /// Within a category the lower order comes first.
    /// </summary>
    public int CompareTo(ShopData a, ShopData b) => a.category != b.category ? a.category.CompareTo(b.category) : a.order.CompareTo(b.order);

    private ShopData[] Catalogue()
    {
        var version = Host.Current.Device.Version;
        // A comparison result of 0 keeps the row, so goods made for exactly this version are sold.
        // The sort is stable, so equal rows stay in table order, and it fills a new array, leaving
        // the shared table as it was.
        return [.. Shown<ShopData>(static row => row.showing).Where(row => AppVersion.Compare(row.shop_version, version) <= 0).Order(Comparer<ShopData>.Create(CompareTo))];
    }
}
