/// <summary>Who may be invited, for how much, and whether there is room.</summary>
public partial class TravelerController
{
    // Digits behind the point that the discounted fee keeps while it grows.
    private const int FeeParts = 100000000;

    private readonly List<int> _canInviteRandomList = [];
    private readonly List<int> _canInviteFixedNormalList = [];
    private readonly List<int> _canInviteVipList = [];
    private BigInteger _travelerInviteFee;

    /// <summary>What the next normal traveler costs. It grows with each of them.</summary>
    public BigInteger InviteFee => _travelerInviteFee;

    public int RandomInviteNormalPossibleCount => _canInviteRandomList.Count;

    public int FixedInviteNormalPossibleCount => _canInviteFixedNormalList.Count;

    public int InviteVipPossibleCount => _canInviteVipList.Count;

    /// <summary>Everybody has come whom <see cref="InviteFee"/> could bring.</summary>
    public bool IsTrainEmpty => Array.TrueForAll(CSVDataManager.Instance.TravelerData, row => row.grade == E_TravelerGrade.Vip || IsHaveTraveler(row.id));

    /// <summary>Travelers with a ticket of their own, because they wait for something.</summary>
    public List<int> GetCanInviteFixedNormalList => _canInviteFixedNormalList;

    /// <summary>Places for invited normal travelers. Areas bring them.</summary>
    public int NormalTravelerInviteMaxCount
    {
        get
        {
            var last = TravelAreaController.Instance.LastOpenId;
            var places = 0;
            foreach (var area in CSVDataManager.Instance.TravelAreaDataList)
            {
                places += area.id <= last ? area.invite_add_count : 0;
            }

            return places;
        }
    }

    public bool CanInviteNormalTravelerByArea => NormalTravelerCount < NormalTravelerInviteMaxCount;

    public bool IsAbleNormalInviteCost => MoneyDataController.Instance.GetTotalGold() >= _travelerInviteFee;

    public bool CanInviteRandomNormalTraveler => IsAbleNormalInviteCost && _canInviteRandomList.Count > 0 && CanInviteNormalTravelerByArea;

    /// <summary>At least one of them could come now.</summary>
    public bool CanInviteFixedNormalTraveler
    {
        get
        {
            // Asked whenever gold comes in.
            foreach (var row in _canInviteFixedNormalList)
            {
                if (IsInviteAble(row))
                {
                    return true;
                }
            }

            return false;
        }
    }

    public bool CanInviteAllNormalTraveler => CanInviteRandomNormalTraveler || CanInviteFixedNormalTraveler;

    public bool CanInviteVipTraveler => _canInviteVipList.Count > 0 && CanInviteVipTravelerByArea;

    public bool CanInviteVipTravelerByArea => VipTravelerCount < CSVDataManager.Instance.VipTravelerDataCount;

    /// <summary>The one answer for tickets and for invitations: there is room, the price can be paid, and what the traveler waits for has come.</summary>
    public bool IsInviteAble(TravelerData row) => HasPlace(row) && IsAbleInviteCost(row) && IsInviteConditionMet(row);

    /// <summary>VIP travelers bring their own bed, unless they pay like everybody.</summary>
    public bool HasPlace(TravelerData row) =>
        CanInviteNormalTravelerByArea || row is { grade: E_TravelerGrade.Vip } and not { invite_fee_type: E_TravelerInviteFeeType.Gold, invite_fee_value: < 0 };

    public bool IsAbleInviteCost(TravelerData row)
    {
        var wallet = MoneyDataController.Instance;
        return row.invite_fee_type switch
        {
            E_TravelerInviteFeeType.Ticket => wallet.GetVipTicket(row.invite_fee_value) > 0,
            E_TravelerInviteFeeType.Ruby => wallet.GetTotalRuby() >= row.invite_fee_value,
            _ => wallet.GetTotalGold() >= GetInviteGold(row),
        };
    }

    /// <summary>For travelers who cost gold: a price of their own, or the one for everybody.</summary>
    public BigInteger GetInviteGold(TravelerData row) =>
        row.invite_fee_value > 0 || row is { invite_fee_value: 0, grade: E_TravelerGrade.Vip } ? row.invite_fee_value : _travelerInviteFee;

    public bool IsInviteConditionMet(TravelerData row) => row.invite_condition_type switch
    {
        E_TravelerInviteConditionType.BaseCampLevel => LocalUserInfo.Instance.BaseCamp.envLevel >= row.invite_condition_value,
        E_TravelerInviteConditionType.AreaOpen => TravelAreaController.Instance.IsOpenedTravelArea(row.invite_condition_value),
        _ => true,
    };

    /// <summary>Sorts everybody who is not here.</summary>
    public void UpdateInviteAbleList()
    {
        _canInviteRandomList.Clear();
        _canInviteFixedNormalList.Clear();
        _canInviteVipList.Clear();
        foreach (var row in CSVDataManager.Instance.TravelerData)
        {
            if (!IsHaveTraveler(row.id))
            {
                ListOf(row)?.Add(row.id);
            }
        }

        MessageSender.Instance.TravelerPossibleListUpdate();
    }

    public void UpdateTravelerData()
    {
        _CalcTravlerFormula();
        UpdateInviteAbleList();
    }

    private bool IsInviteAble(int id) => CSVDataManager.Instance.GetTravelerData(id) is { } row && IsInviteAble(row);

    private List<int>? ListOf(TravelerData row) => row switch
    {
        { grade: E_TravelerGrade.Vip } => IsInviteAble(row) ? _canInviteVipList : null,
        { invite_condition_type: E_TravelerInviteConditionType.None } => _canInviteRandomList,
        _ => _canInviteFixedNormalList,
    };

    /// <summary>Whatever depends on the number of travelers.</summary>
    private void _CalcTravlerFormula()
    {
        _CalcVisitBonus();
        var tables = CSVDataManager.Instance;
        var basic = SkillController.Instance.GetSkillEffectValue(E_SkillEffectType.DecreaseInviteTravelerFee) * tables.constantData.basic_invite_fee;
        var talent = BaseCampController.Instance.GetTalentElement(E_BaseCampTalentType.DiscountTravelerInviteFee)?.Value ?? 0;
        var scale = tables.InviteFeeScale(NormalTravelerCount);
        _travelerInviteFee = talent == 0 ? new BigInteger(basic) * scale : new BigInteger(talent * basic * FeeParts) * scale / FeeParts;
        MoneyDataController.Instance.CalcBaseHeartProduct();
    }

    private void _OnConditionChanged(IMessage message) => UpdateInviteAbleList();

    private void _OnLandMarkOpen(IMessage message) => OnLandmark(((Message.LandMarkOpen)message).SkillEffectType);

    private void _OnLandMarkLevelUp(IMessage message) => OnLandmark(((Message.LandMarkLevelUp)message).SkillEffectType);

    private void OnLandmark(E_SkillEffectType skill)
    {
        if (skill == E_SkillEffectType.DecreaseInviteTravelerFee)
        {
            _CalcTravlerFormula();
        }
    }

    private void _OnBaseCampTalentLevelUp(IMessage message) => _CalcTravlerFormula();
}
