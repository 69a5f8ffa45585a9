using UI;

/// <summary>
/// Gold and hearts for the time away. Seconds away are gathered in the save until they are paid; the save's last moment of play moves on with them,
/// so that no second counts twice, however the game ended.
/// </summary>
public partial class MoneyTimeReward_Offline : MoneyTimeReward
{
    // Seconds without a frame after which the computer must have slept, with the game open. That is time away, too.
    private const double Sleep = 60;

    private BigInteger _goldRewardValue, _heartRewardValue;

    // Seconds away that are not paid yet.
    private int _curOfflineTime;

    // Those of them that the popup has offered.
    private int _offeredTime;

    // The clock can be trusted, and the time before this run has been counted.
    private bool _bSyncTime;

    public override E_RewardType RewardType => E_RewardType.Offline;

    public BigInteger GetGoldRewardValue() => _goldRewardValue;

    public BigInteger GetHeartRewardValue() => _heartRewardValue;

    /// <summary>The gold of the longest time away.</summary>
    public BigInteger GetGoldRewardTotal() => MoneyDataController.Instance.GetGoldPerSecond() * PaidSeconds(MaxTime);

    /// <summary>Seconds that are paid.</summary>
    public BigInteger CurrentOfflineTime() => new(Math.Min(_curOfflineTime, MaxTime));

    /// <summary>Seconds until no more gathers.</summary>
    public int RemainMaxOfflineTime() => (int)MaxTime - _curOfflineTime;

    private bool IsWorthIt => _curOfflineTime >= CSVDataManager.Instance.constantData.offline_reward_min_time;

    private static double MaxTime => CSVDataManager.Instance.GetOffLineRewardMaxTime();

    public override void Init()
    {
        _curOfflineTime = LocalUserInfo.Instance.User.offlineReward;
        CheckOfflineReward();
    }

    public override void Execute(float fElapsed)
    {
        if (!GameTimer.Instance.IsSyncTimeServer)
        {
            return;
        }

        var user = LocalUserInfo.Instance.User;
        if (!_bSyncTime)
        {
            CheckOfflineReward();
        }
        else if (GameTimer.Instance.CurrentTime - user.lastUpdate > Sleep)
        {
            // As after a pause.
            GamePlayManager.Instance.CheckOfflineReward();
        }

        // Every save from here on says that the player was still here.
        StampPlay(user);
    }

    /// <summary>Counts the time since the game was last played.</summary>
    public void CheckOfflineReward()
    {
        if (!GameTimer.Instance.IsSyncTimeServer)
        {
            ChangeRewardState(E_RewardState.None);
            return;
        }

        _bSyncTime = true;
        if (BaseCampController.Instance.EnvLevel == 0)
        {
            ChangeRewardState(E_RewardState.None);
            return;
        }

        var save = LocalUserInfo.Instance;
        if (save.User.lastUpdate == 0)
        {
            return;
        }

        var away = Math.Round(GameTimer.Instance.CurrentTime - save.User.lastUpdate, MidpointRounding.ToEven);
        _curOfflineTime = (int)Math.Min(_curOfflineTime + Math.Max(0, away), int.MaxValue);
        StampPlay(save.User);
        save.SaveOfflineReward(_curOfflineTime);
        ChangeRewardState(IsWorthIt ? E_RewardState.RewardAble : E_RewardState.None);
    }

    public override void OpenUI()
    {
        (_goldRewardValue, _heartRewardValue) = GetValueNow();
        _offeredTime = _curOfflineTime;
        UIManager.Instance.Show(E_UIType.MoneyRewardUI_Offline, new UIParamUIMoneyReward(this));
    }

    /// <summary>What lies in the jar.</summary>
    public (BigInteger Gold, BigInteger Hearts) GetValueNow()
    {
        var (wallet, seconds) = (MoneyDataController.Instance, PaidSeconds(Math.Min(_curOfflineTime, MaxTime)));
        return (wallet.GetGoldPerSecond() * seconds, wallet.GetBaseHeartProduct() * seconds);
    }

    /// <summary>Pays what the popup has shown, once.</summary>
    /// <param name="bViewAds">Pays twice as much.</param>
    public void GetOfflineReward(bool bViewAds)
    {
        if (RewardState != E_RewardState.RewardAble)
        {
            return;
        }

        var times = bViewAds ? 2 : 1;
        MessageSender.Instance.MoneyAcquireIconEffect(E_MoneyType.Gold, _goldRewardValue * times, default, Icons, true, true, false);
        MessageSender.Instance.MoneyAcquireIconEffect(E_MoneyType.Heart, _heartRewardValue * times, new Vector3(0, 30, 0), Icons, true, true, false);
        // Whoever left again with the popup open keeps that time for the next one.
        (_goldRewardValue, _heartRewardValue, _curOfflineTime, _offeredTime) = (0, 0, _curOfflineTime - _offeredTime, 0);
        LocalUserInfo.Instance.SaveOfflineReward(_curOfflineTime);
        ChangeRewardState(E_RewardState.Complete);
        if (IsWorthIt)
        {
            ChangeRewardState(E_RewardState.RewardAble);
        }
    }

    public override void UpdateQuickButton()
    {
        if (RewardState == E_RewardState.RewardAble)
        {
            MessageSender.Instance.QuickMenuAdd(
                E_QuickMenuType.MoneyRewardOffline, 0, DefsPath.lobby_atlas, DefsIcon.ICON_OFFLINE, OpenUI, DefsColor.QUICK_BUTTON_BG_OFFILNE);
        }
        else
        {
            MessageSender.Instance.QuickMenuRemove(E_QuickMenuType.MoneyRewardOffline, 0);
        }
    }

    private static BigInteger PaidSeconds(double seconds) => new(seconds * SkillController.Instance.GetSkillEffectValue(E_SkillEffectType.IncreaseOfflineReward));

    // A pause dates its save ahead; that stays.
    private static void StampPlay(DataObject.User user)
    {
        var now = GameTimer.Instance.CurrentTime;
        user.lastUpdate = Math.Max(user.lastUpdate, now);
        // Travelers bring what they have found after a gap. While somebody plays there is none, however the game ends.
        if (now - user.offlineTreasureTime < Sleep || !Tutor.AreFindsKnown)
        {
            user.offlineTreasureTime = Math.Max(user.offlineTreasureTime, now);
        }
    }
}
