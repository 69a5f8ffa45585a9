public partial class CSVDataManager
{
    private MaterialData[]? _materialData;
    /// <summary>
    /// Holds just the rows whose showing is 1. LineUpAccessories sets it together with the total
    /// rate, so both come from the same rows.
    /// </summary>
    private AccessoryData[]? _accessoryData;
    private AccessoryData[]? _accessoryAllData;
    private ItemData[]? _itemData;
    private float _total_accessory_boxdrop_rate;

    public MaterialData[] MaterialData => _materialData ??= Load<MaterialData>();

    /// <summary>
    /// Needs no `??=`, since LineUpAccessories stores the array itself before returning it.
    /// </summary>
    public AccessoryData[] AccessoryShowData => _accessoryData ?? LineUpAccessories();

    /// <summary>Accessories that are not in the game yet included.</summary>
    public AccessoryData[] AccessoryAllData => _accessoryAllData ??= Load<AccessoryData>();

    public ItemData[] ItemData => _itemData ??= Load<ItemData>();

    /// <summary>Length of the accessories' drop-rate line; 0 until the accessories have been asked for.</summary>
    public float TotalAccessoryBoxdropRate => _total_accessory_boxdrop_rate;

    /// <summary>Any item but event materials, found by the band that its id lies in.</summary>
    public BaseItemData? GetItemData(int itemId) => itemId switch
    {
        > 10000 and <= 20000 => GetMaterialData(itemId),
        > 20000 and <= 30000 => GetAccessoryData(itemId),
        > 30000 and <= 40000 => GetEtcData(itemId),
        > 40000 and <= 50000 => GetDecoRecipeData(itemId),
        _ => null,
    };

    public MaterialData? GetMaterialData(int id) => First(MaterialData, static row => row.id, id);

    /// <summary>What boxes can give of this grade.</summary>
    public MaterialData[] GetMaterialList(int grade) => All(MaterialData, static row => (row.grade, row.boxdrop_rate != 0), (grade, true));

    /// <summary>
    /// Searches shown accessories only, so a hidden one gives null, also when it is asked for
    /// through GetItemData.
    /// </summary>
    public AccessoryData? GetAccessoryData(int id) => First(AccessoryShowData, static row => row.id, id);

    /// <summary>
    /// Reads the whole table and does not lay out the drop-rate line, so calling only this leaves
    /// TotalAccessoryBoxdropRate at 0.
    /// </summary>
    public AccessoryData? GetAccessoryDataInAll(int id) => First(AccessoryAllData, static row => row.id, id);

    public AccessoryData[] GetAccessoryDataList(int grade) => All(AccessoryShowData, static row => row.grade, grade);

    /// <summary>
    /// The second half of the key is a yes or no: for grade 3, a rate of 0.5 makes (3, true) and
    /// fits, while a rate of 0 makes (3, false) and is left out.
    /// </summary>
    public AccessoryData[] GetAccessoryRandomBoxDataList(int grade) => All(AccessoryShowData, static row => (row.grade, row.boxdrop_rate != 0), (grade, true));

    public AccessoryData[] GetAccessoryRandomBoxDataList() => All(AccessoryShowData, static row => row.boxdrop_rate != 0, true);

    public ItemData? GetEtcData(int id) => First(ItemData, static row => row.id, id);

    /// <summary>
    /// Reading AccessoryShowData as the argument makes sure that the line has been laid out before
    /// Sale gets the rows.
    /// </summary>
    public List<DailySaleData> GetAccessoryDailySaleList() => Sale(AccessoryShowData, static row => row.boxdrop_rate);

    private AccessoryData[] LineUpAccessories()
    {
        _accessoryData = Shown<AccessoryData>(static row => row.showing);
        // Only the shown rows are passed on, so hidden accessories add nothing to the total.
        _total_accessory_boxdrop_rate = LineUp(_accessoryData, static row => row.boxdrop_rate);
        return _accessoryData;
    }
}
