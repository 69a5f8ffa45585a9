public partial class CSVDataManager
{
    /// <summary>
    /// Empty until SortTravelers has run, which then puts in a list for each defined grade, even
    /// one without travelers. Go through GetTravelers, as indexing it earlier throws.
    /// </summary>
    private readonly Dictionary<E_TravelerGrade, List<TravelerData>> _travelerDataDics = [];
    private TravelerData[]? _allShowingTravelerDatas;
    /// <summary>
    /// Set in the same call as the shown travelers. GetTravelerDataInAll can read it without a null
    /// check because it asks GetTravelerData first, which triggers that call.
    /// </summary>
    private TravelerData[]? _allNotShowingTravelerDatas;
    private TravelerPrivateData[]? _travelerPrivateData;
    private TravelerTagData[]? _travelerTagData;
    private TravelerConstantData[]? _travelerConstantData;
    private VipTravelerLevelData[]? _vipTravelerLevelData;
    private HappyLevelData[]? _happyLevelData;
    private HeartProductData[]? _heartProductData;

    public TravelerData[] TravelerData => _allShowingTravelerDatas ?? SortTravelers();

    /// <summary>
    /// Counts the travelers that the game has in this grade, not those that the player has invited.
    /// </summary>
    public int NormalTravelerDataCount => GetTravelers(E_TravelerGrade.Normal).Count;

    public int EpicTravelerDataCount => GetTravelers(E_TravelerGrade.Epic).Count;

    public int VipTravelerDataCount => GetTravelers(E_TravelerGrade.Vip).Count;

    public TravelerPrivateData[] TravelerPrivateData => _travelerPrivateData ??= Load<TravelerPrivateData>();

    public TravelerTagData[] TravelerTagData => _travelerTagData ??= Load<TravelerTagData>();

    public TravelerConstantData[] TravelerConstantData => _travelerConstantData ??= Load<TravelerConstantData>();

    public VipTravelerLevelData[] VipTravelerLevelData => _vipTravelerLevelData ??= Load<VipTravelerLevelData>();

    public HappyLevelData[] HappyLevelData => _happyLevelData ??= Load<HappyLevelData>();

    public HeartProductData[] HeartProductData => _heartProductData ??= Load<HeartProductData>();

    /// <summary>Those in the game, by their order. The list itself, not a copy.</summary>
    public List<TravelerData> GetTravelers(E_TravelerGrade grade)
    {
        // Read only for its side effect: the first read runs SortTravelers, which fills the
        // dictionary used below.
        _ = TravelerData;
        return _travelerDataDics[grade];
    }

    public TravelerData? GetTravelerData(int id) => First(TravelerData, static row => row.id, id);

    public TravelerData? GetTravelerData(E_TravelerInviteFeeType feeType, int feeValue) =>
        First(TravelerData, static row => (row.invite_fee_type, row.invite_fee_value), (feeType, feeValue));

    /// <summary>Also finds travelers that are not in the game yet.</summary>
    public TravelerData? GetTravelerDataInAll(int id) => GetTravelerData(id) ?? First(_allNotShowingTravelerDatas!, static row => row.id, id);

    public TravelerPrivateData? GetTravelerPrivateData(int id) => First(TravelerPrivateData, static row => row.id, id);

    public VipTravelerLevelData? GetVipTravelerLevelData(int vipId, int level) => First(VipTravelerLevelData, static row => (row.vip_id, row.level), (vipId, level));

    public HappyLevelData? GetHappyLevelData(int level) => First(HappyLevelData, static row => row.level, level);

    public HeartProductData? GetHeartProductData(int productId) => UpTo(HeartProductData, static row => row.id, productId).FirstOrDefault();

    public HeartProductData[] GetHeartProductDataList(int travelerCount) => UpTo(HeartProductData, static row => row.unlock_traveler_count, travelerCount);

    /// <summary>How many times the base fee the next normal traveler costs. Every step of the table is charged at its own rate.</summary>
    public BigInteger GetInviteFeeScale() => InviteFeeScale(TravelerController.Instance.Alive() ? TravelerController.Instance.NormalTravelerCount : 0);

    /// <summary>
    /// Multiplies one factor for each traveler, at the rate of the step it falls in. With steps
    /// from 1 at 1.5 and from 4 at 2, a count of 5 gives 2² for travelers 4 and 5, then 1.5³ for 1
    /// to 3: 13.5, returned as 13. A count of 0 gives 1.
    /// </summary>
    internal BigInteger InviteFeeScale(int count)
    {
        var product = 1.0;
        var steps = TravelerConstantData;
        // Runs from the last step down, so the table must list its steps by rising
        // invite_count_step_min.
        for (var i = steps.Length - 1; i >= 0; i--)
        {
            // The step's first traveler belongs to it, hence the + 1.
            var above = count - steps[i].invite_count_step_min + 1;
            if (above >= 1)
            {
                product *= Math.Pow(steps[i].invite_fee_scale, above);
                // Leaves only the travelers below this step for the lower ones, so none is charged
                // twice.
                count = steps[i].invite_count_step_min - 1;
            }
        }

        // The upper bound matters because a product that overflowed to infinity would make the
        // BigInteger constructor throw. The lower bound keeps the fee from dropping under its
        // base. Fractions are cut off.
        return new BigInteger(Math.Clamp(product, 1, double.MaxValue));
    }

    private TravelerData[] SortTravelers()
    {
        var all = Load<TravelerData>();
        // This test is the exact opposite of the one in Shown, so each row lands in just one of
        // the two arrays.
        _allNotShowingTravelerDatas = Array.FindAll(all, static row => row.showing != 1);
        _allShowingTravelerDatas = Shown<TravelerData>(static row => row.showing);
        foreach (var grade in Enum.GetValues<E_TravelerGrade>())
        {
            // Travelers with the same order value stay in table order, as OrderBy is stable.
            _travelerDataDics[grade] = [.. _allShowingTravelerDatas.Where(row => row.grade == grade).OrderBy(static row => row.order)];
        }

        return _allShowingTravelerDatas;
    }
}
