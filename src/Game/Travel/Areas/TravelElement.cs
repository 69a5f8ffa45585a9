/// <summary>One area as the player owns it: closed, for sale, or open with a level. An open one pays by itself at the end of every term.</summary>
public partial class TravelElement
{
    public enum E_State
    {
        /// <summary>The area before it is not open yet.</summary>
        Lock = 0,
        OpenAble = 1,

        /// <summary>Open, a term runs.</summary>
        Cooltime = 2,

        /// <summary>Open, a term has just ended.</summary>
        Acquire = 3,
        Wait = 4,
    }

    // Above the point where the area shows its status.
    private static readonly Vector3 GainHeight = new(0, 1.5f, 0);

    private readonly List<RewardInfo> _listRewardInfo = [];
    private TravelAreaData _areaTableData = null!;
    private TravelArea? _travelAreaObject;
    private E_State _eState;
    private float _prodcutTerm;

    // Not a float: terms shall end at the same moment after hours of small steps.
    private double _termTimer;

    /// <summary>Asked with the new state. The short end of a term is told only once.</summary>
    public event Action<E_State>? onChangeState;

    /// <summary>Level, price or production have changed.</summary>
    public event Action? onUpdateInfo;

    public int _areaLevel { get; private set; }

    public string LocalName => Localization.Instance.GetLocalText(_areaTableData.local_name);

    public string LocalManagerName => Localization.Instance.GetLocalText(_areaTableData.local_manager_name);

    /// <summary>0 while the area is closed.</summary>
    public int GetLevel() => _areaLevel;

    public E_State GetState() => _eState;

    public bool IsOpen() => _eState > E_State.OpenAble;

    public bool IsOpenAble() => _eState == E_State.OpenAble;

    public bool IsView() => _eState > E_State.Lock;

    public bool IsCooltime() => _eState == E_State.Cooltime;

    public bool IsMaxLevel() => _areaLevel >= CSVDataManager.Instance.constantData.area_level_max;

    /// <summary>The displayed gold reaches for the next price.</summary>
    public bool IsUpgradeAble() => IsView() && CanPay;

    /// <summary>How much of the term has passed, 0 to 1.</summary>
    public float GetCooltimeRate() => (float)(_termTimer / _prodcutTerm);

    /// <summary>What the area gives once, when it opens.</summary>
    public List<RewardInfo> GetRewardInfos() => _listRewardInfo;

    public TravelAreaData GetTravelTableData() => _areaTableData;

    /// <summary>Null while no loaded place has the area.</summary>
    public TravelArea? GetTravelObject()
    {
        if (!_travelAreaObject.Alive())
        {
            _travelAreaObject = TravelAreaController.Instance.GetTravelArea(_areaTableData.id);
        }

        return _travelAreaObject;
    }

    public Vector3 GetTravelPosition() => GetTravelObject()?.GetUIPosition() ?? default;

    /// <summary>Where the area is offered.</summary>
    public Vector3 GetTravelOpenPosition() => GetTravelObject()?.GetUIOpenPosition() ?? default;

    public Vector3 GetTravelCameraPosition() => GetTravelObject()?.Object.Position ?? default;

    /// <param name="travelData">The area's row.</param>
    /// <param name="localTravelData">Null when it was never saved.</param>
    public void SetData(TravelAreaData travelData, DataObject.LocalTravelAreaData? localTravelData)
    {
        (_areaTableData, _prodcutTerm, _termTimer) = (travelData, travelData.product_gold_term, 0);
        _listRewardInfo.Clear();
        AddReward(travelData.reward_type_1, travelData.reward_amount_1, travelData.reward_id_1);
        AddReward(travelData.reward_type_2, travelData.reward_amount_2, travelData.reward_id_2);
        AddReward(travelData.reward_type_3, travelData.reward_amount_3, travelData.reward_id_3);

        if (localTravelData is { isOpen: true })
        {
            (_eState, _areaLevel) = (E_State.Cooltime, localTravelData.level);
            CalcUpgradeLevelFee();
        }
        else
        {
            UpdateLockState(travelData.id == 1 || LocalUserInfo.Instance.GetLocalTravelData(travelData.id - 1) is { isOpen: true });
        }

        CalcGoldProduct();
    }

    public void UpdateLockState(bool bPreAreaOpen)
    {
        CalcUpgradeLevelFee();
        _eState = bPreAreaOpen ? E_State.OpenAble : E_State.Lock;
    }

    /// <param name="eState">The new state.</param>
    /// <param name="bForce">Tells it even when it is the old one.</param>
    public void ChangeState(E_State eState, bool bForce = false)
    {
        if (_eState != eState || bForce)
        {
            _eState = eState;
            onChangeState?.Invoke(eState);
        }
    }

    public void ViewTravel()
    {
        if (_eState == E_State.Lock)
        {
            ChangeState(E_State.OpenAble);
        }
    }

    /// <summary>Runs the term. One term is paid a frame; what a long frame leaves over is paid in the next ones.</summary>
    public void Update(float fElapsedTime)
    {
        if (_eState != E_State.Cooltime)
        {
            return;
        }

        _termTimer += fElapsedTime;
        if (_termTimer >= _prodcutTerm)
        {
            ChangeState(E_State.Acquire);
            MessageSender.Instance.MoneyAcquireEffect(E_MoneyType.Gold, _totalProduct, GetTravelPosition() + GainHeight, DefsColor.TRAVEL_AREA_ACQUIRE_COLOR);
            GetAcquireStar();
        }
    }

    private void GetAcquireStar()
    {
        if (_eState == E_State.Acquire)
        {
            _termTimer -= _prodcutTerm;
            MoneyDataController.Instance.AddGold(_totalProduct, true);
            _eState = E_State.Cooltime;
        }
    }

    private void AddReward(E_RewardType type, int amount, int id)
    {
        if (type != E_RewardType.None)
        {
            _listRewardInfo.Add(DefsFunc.CreateRewardInfo(type, amount, id));
        }
    }
}
