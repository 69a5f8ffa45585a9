/*
 * Runs the box through its states: None until the quest is cleared and the server time is known,
 * then CoolTime, then RewardAble, and back to CoolTime when it is taken. Execute watches the
 * clock, and ChangeRewardState leads to UpdateChangeState and UpdateQuickButton, which bring in or
 * remove the calf, its icon and the shortcut. OpenUI fixes the amount that the popup shows, and
 * GetGiftGold hands that same amount to the big whale. The saved lastGiftGold carries the cooldown
 * over from one run to the next.
 */
using UI;

/// <summary>The whale's box. A cloud calf shows that it is due; once it is taken, the gold comes, and after it the whale itself.</summary>
public partial class MoneyTimeReward_GiftGold : MoneyTimeReward
{
    // With this package the box has a shortcut too.
    private const int ShortcutPackage = 16;
    private const int QuickId = 1;

    /// <summary>
    /// Set when the popup opens and cleared once the box is taken; zero means that nothing has been
    /// offered.
    /// </summary>
    private BigInteger _giftGold;

    // Seconds.
    private int _coolTime;
    /// <summary>
    /// Set once the saved state has been checked against server time, so that Execute does this a
    /// single time.
    /// </summary>
    private bool _bSyncTime;
    private WhaleMiniObject? _calf;

    public override E_RewardType RewardType => E_RewardType.GiftGold;

    /// <summary>What the popup offers.</summary>
    public BigInteger GiftGold => _giftGold;

    /// <summary>Seconds.</summary>
    public int RemainCoolTime => (int)(LocalUserInfo.Instance.User.lastGiftGold + _coolTime - GameTimer.Instance.CurrentTime);

    public bool IsRewardAble() => WASServerClient.Instance.IsConnectNetwork() && RewardState == E_RewardState.RewardAble;

    public override void Init()
    {
        _CheckGiftGold();
        _coolTime = CSVDataManager.Instance.constantData.gold_box_cool;
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MenuNoticeQuestRewardComplete, _OnQuestRewardComplete);
    }

    public override void Remove() => MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MenuNoticeQuestRewardComplete, _OnQuestRewardComplete);

    public override void Execute(float fElapsed)
    {
        // Init may run before the server time is known and then leaves the state at None; the
        // check is made up for here.
        if (!_bSyncTime && GameTimer.Instance.IsSyncTimeServer)
        {
            _bSyncTime = true;
            _CheckGiftGold();
        }

        if (RewardState == E_RewardState.CoolTime && GameTimer.Instance.CurrentTime >= LocalUserInfo.Instance.User.lastGiftGold + _coolTime)
        {
            ChangeRewardState(E_RewardState.RewardAble);
        }
    }

    public override void OpenUI()
    {
        if (IsRewardAble())
        {
            // Worked out at each opening and then kept, so a change in production while the video
            // runs does not alter what was promised.
            _giftGold = GetGoldValue(CSVDataManager.Instance.constantData.gold_box_reward_scale);
            UIManager.Instance.Show(E_UIType.MoneyRewardUI_GiftGold, new UIParamUIMoneyReward(this));
        }
    }

    /// <summary>The gold of so many seconds, with all that makes the box bigger.</summary>
    public BigInteger GetGoldValue(int nSec)
    {
        var talent = BaseCampController.Instance.GetTalentElement(E_BaseCampTalentType.IncreaseGoldGiftReward)?.Value ?? 0;
        // A whole percentage is needed because BigInteger takes no fractions. With a talent of
        // 0.125 and a skill factor of 1 this is 112.5, cut to 112, so 6000 plain gold becomes
        // 6720.
        var percent = SkillController.Instance.GetSkillEffectValue(E_SkillEffectType.IncreaseGoldBoxReward) * ((talent + 1) * 100);
        return GetGoldValueBySkill(nSec) * new BigInteger(percent) / 100;
    }

    /// <summary>The plain gold of so many seconds.</summary>
    public BigInteger GetGoldValueBySkill(int nSec) => MoneyDataController.Instance.GetGoldPerSecond() * nSec;

    /// <summary>Takes the box.</summary>
    /// <param name="bViewAds">Without it the box stays.</param>
    public void GetGiftGold(bool bViewAds)
    {
        // A repeated callback stops here as well, since the first one has already moved the state
        // to CoolTime.
        if (!bViewAds || _giftGold.IsZero || RewardState != E_RewardState.RewardAble)
        {
            return;
        }

        LocalUserInfo.Instance.User.lastGiftGold = GameTimer.Instance.CurrentTime;
        SaveLocalData();
        // Must come before the amount is cleared: UpdateChangeState passes _giftGold to the big
        // whale during this call, and nothing else here pays it out.
        ChangeRewardState(E_RewardState.CoolTime);
        _giftGold = 0;
        QuestController.Instance.UpdateQuest(E_QuestTermType.OpenGoldBox, 0);
    }

    public override void UpdateQuickButton()
    {
        if (RewardState != E_RewardState.RewardAble)
        {
            MessageSender.Instance.QuickMenuRemove(E_QuickMenuType.MoneyRewardGiftGold, QuickId);
        }
        else if (LocalUserInfo.Instance.GetPackageBuyItem(ShortcutPackage) is not null)
        {
            MessageSender.Instance.QuickMenuAdd(
                E_QuickMenuType.MoneyRewardGiftGold, QuickId, DefsPath.lobby_atlas, DefsIcon.ICON_GIFT_GOLD, OpenUI, DefsColor.QUICK_BUTTON_BG_GIFT_GOLD);
        }
    }

    /// <summary>Puts the box over the calf, if it is there.</summary>
    public void SendAddWorldIconSlot()
    {
        if (_calf.Alive())
        {
            MessageSender.Instance.AddWorldIconSlot(WorldIcon.E_IconType.GoldBox, _calf.Object, _ => OpenUI());
        }
    }

    /// <summary>
    /// ChangeRewardState calls this only when the state really differs, so the calf appears once
    /// for each box.
    /// </summary>
    protected override void UpdateChangeState(E_RewardState preState, E_RewardState curState)
    {
        var sky = EnvironmentObjectController.Instance;
        if (curState == E_RewardState.RewardAble)
        {
            _calf = sky.AppearMiniWhale();
            SendAddWorldIconSlot();
        }
        else if (preState == E_RewardState.RewardAble)
        {
            CameraManager.Instance.cameraMoveController.MoveWhaleCameraView();
            sky.DisappearMiniWhale();
            sky.AppearBigWhale(_giftGold);
            MessageSender.Instance.RemoveWorldIconSlot(WorldIcon.E_IconType.GoldBox, null);
        }
    }

    /// <summary>From the third quest on the box comes again and again.</summary>
    private void _CheckGiftGold()
    {
        var save = LocalUserInfo.Instance;
        // Execute repeats the check when the time arrives, and _OnQuestRewardComplete takes over
        // when the quest is cleared later.
        if (!save.IsClearedQuest(UnlockConditionQuestValue.openWhaleQuestId) || !GameTimer.Instance.IsSyncTimeServer)
        {
            RewardState = E_RewardState.None;
            return;
        }

        _bSyncTime = true;
        // Zero means that no cooldown has ever begun, so a full one starts now.
        if (save.User.lastGiftGold == 0)
        {
            save.User.lastGiftGold = GameTimer.Instance.CurrentTime;
            SaveLocalData();
        }

        // Set directly, without ChangeRewardState, so nothing appears yet. If the cooldown is
        // already over, the next look in Execute moves on to RewardAble and brings the calf.
        RewardState = E_RewardState.CoolTime;
    }

    /// <summary>The first box comes at once.</summary>
    private void _OnQuestRewardComplete(IMessage message)
    {
        // Only None passes, so later quest rewards cannot cut a running cooldown short.
        if (RewardState == E_RewardState.None && GameTimer.Instance.IsSyncTimeServer && LocalUserInfo.Instance.IsClearedQuest(UnlockConditionQuestValue.openWhaleQuestId))
        {
            // Otherwise the first check in Execute would put the state back to CoolTime behind the
            // calf's back.
            _bSyncTime = true;
            // Dated back by a whole cooldown: at 10000 with a cooldown of 600 it saves 9400. If
            // the game ends before the box is taken, the next run finds it due again.
            LocalUserInfo.Instance.User.lastGiftGold = GameTimer.Instance.CurrentTime - _coolTime;
            SaveLocalData();
            ChangeRewardState(E_RewardState.RewardAble);
        }
    }
}
