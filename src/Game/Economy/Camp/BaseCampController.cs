using Brambleworks;

/// <summary>
/// Home. Its environment level is bought with hearts and makes every area worth more; much of the game waits for one of its levels.
/// A level also asks for an open travel area.
/// </summary>
public partial class BaseCampController : SingletonMB<BaseCampController>, IGameController, IGameStartPlay
{
    private BigInteger _needHeart;
    private bool _bMaxLevel;

    /// <summary>What each level adds to the gold of all areas.</summary>
    public static string LevelBonus => DefsString.Growth(CSVDataManager.Instance.constantData.product_bonus_scale_by_envirionment_level);

    public int EnvLevel { get; private set; }

    /// <summary>Kept in the save; nothing changes it.</summary>
    public int Tier { get; private set; }

    /// <summary>Price of the next level.</summary>
    public BigInteger NeedHeart => _needHeart;

    /// <summary>What every area makes is multiplied by this.</summary>
    public double ProductBonusGold { get; private set; } = 1;

    /// <summary>The same at the next level; 0 when there is none.</summary>
    public double NextProductBonusGold { get; private set; }

    /// <summary>The area that the next level asks for.</summary>
    public int OpenConditionTraveId { get; private set; }

    /// <summary>That area is open.</summary>
    public bool IsOpenTravelArea => TravelAreaController.Instance.LastOpenId >= OpenConditionTraveId;

    /// <summary>The next level asks for a place that there is not.</summary>
    public bool IsHighest => CSVDataManager.Instance.GetTravelAreaDataDontCheckShowing(OpenConditionTraveId) is null;

    /// <summary>The camp in the world.</summary>
    public BaseCampObject? BaseCamp { get; private set; }

    public bool IsMaxEnvLevel() => _bMaxLevel;

    /// <summary>What a tier brings. There is none.</summary>
    public IReadOnlyList<RewardInfo> GetRewardInfos() => [];

    public void AddBaseCampObject(BaseCampObject baseCamp) => BaseCamp = baseCamp;

    public void Init()
    {
        (Tier, EnvLevel) = (LocalUserInfo.Instance.BaseCamp.tier, LocalUserInfo.Instance.BaseCamp.envLevel);
        InitTalents();
        _UpdateEnvLevelData();
        Listen(MessageManager.Instance.AddMessageEvent);
    }

    public void SyncData() => UpdateAlarms();

    public void StartPlay() => UpdateAlarms();

    public void Release()
    {
        Listen(MessageManager.Instance.RemoveMessageEvent);
        BaseCamp = null;
        _dicTalentElement.Clear();
    }

    public SceneObject GetGameObject() => Object;

    /// <summary>Buys the next level. Whether its area is open is for the page to ask.</summary>
    /// <returns>False when the hearts do not reach.</returns>
    public bool LevelUpEnvLevel()
    {
        var wallet = MoneyDataController.Instance;
        if (wallet.GetTotalHeart() < _needHeart)
        {
            return false;
        }

        wallet.UseHeart(_needHeart, true);
        EnvLevel++;
        LogManager.Milestone(AttributionLogToken.ENVIRONMENT_LEVEL_UP, AnalyticsLogToken.ENVIRONMENT_LEVEL_UP, EnvLevel - 1);
        _UpdateEnvLevelData();
        _UpdateBaseCampAlarm();
        LocalUserInfo.Instance.SaveBaseCampData(Tier, EnvLevel);
        MessageSender.Instance.BaseCampEnvLevelUp();
        QuestController.Instance.UpdateQuest(E_QuestTermType.EnvironmentLevel, 0);
        _CheckTalentLevelUpAble();
        return true;
    }

    protected override void OnCreated() => GamePlayManager.Instance.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }

    private void UpdateAlarms()
    {
        _UpdateBaseCampAlarm();
        _CheckTalentLevelUpAble();
    }

    // Beyond the table's last level its price and area go on.
    private void _UpdateEnvLevelData()
    {
        var tables = CSVDataManager.Instance;
        double scale = tables.constantData.product_bonus_scale_by_envirionment_level;
        var row = tables.GetEnvironmentLevelData(EnvLevel) ?? tables.EnvironmentLevelData[^1];
        (_needHeart, OpenConditionTraveId) = (new BigInteger(row.need_heart_for_next_level), row.area_id);
        _bMaxLevel = tables.GetEnvironmentLevelData(EnvLevel + 1) is null;
        ProductBonusGold = Math.Pow(scale, EnvLevel);
        NextProductBonusGold = _bMaxLevel ? 0 : Math.Pow(scale, EnvLevel + 1);
    }

    /// <summary>The shortcut and the badge that say that the next level can be bought.</summary>
    private void _UpdateBaseCampAlarm()
    {
        if (!GamePlayManager.CheckInstance)
        {
            return;
        }

        var able = !_bMaxLevel && IsOpenTravelArea && MoneyDataController.Instance.GetTotalHeart() >= _needHeart;
        if (able)
        {
            MessageSender.Instance.QuickMenuAdd(
                E_QuickMenuType.BaseCampLevelUp, QuickId, DefsPath.lobby_atlas, DefsIcon.ICON_BASECAMP_LEVELUP, DefsShortcut.OpenBaseCamp, DefsColor.QUICK_BUTTON_BG_BASECAMP_LEVELUP);
        }
        else
        {
            MessageSender.Instance.QuickMenuRemove(E_QuickMenuType.BaseCampLevelUp, QuickId);
        }

        GamePlayManager.Instance.GameAlarmController?.UpdateAlarm(E_AlarmType.BaseCamp, able ? 1 : 0);
    }

    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.ChangeHeart, _OnChangeHeart);
        how(eMESSAGE_CODE.TravelObjectAppear, _OnTravelObjectAppear);
        how(eMESSAGE_CODE.ChangeRuby, _OnChangeTalentMoney);
        how(eMESSAGE_CODE.ChangeTicket, _OnChangeTalentMoney);
        how(eMESSAGE_CODE.TravelerPossibleListUpdate, _OnChangeTalentMoney);
        how(eMESSAGE_CODE.BaseCampTalentLevelUp, _OnTalentLevelUp);
    }

    private void _OnChangeHeart(IMessage message) => _UpdateBaseCampAlarm();

    private void _OnTravelObjectAppear(IMessage message) => _UpdateBaseCampAlarm();
}
