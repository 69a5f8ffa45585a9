/*
 * Lets a mission start when its cooldown is over, and pays for it once. Init reads the rules and
 * the saved cooldown, or waits for the quest that unlocks pictures. Execute, registered in
 * OnStarted, keeps trying to start a mission until _missionActive is set. MissionComplete clears
 * that flag and sets the next cooldown, which hands control back to Execute.
 */
using Brambleworks;
using Brambleworks.Actor;
using UI;

/// <summary>From time to time somebody wants a picture. The next one that is taken pays.</summary>
public class PhotoMissionController : SingletonMB<PhotoMissionController>, IGameController, IGameRoutineUpdate
{
    private const int Icons = 5;

    /// <summary>
    /// A factor on the seconds of gold that a picture pays, read from the constant table in Init.
    /// </summary>
    private float _missionRewardScale;

    // Seconds.
    private float _missionCool;
    private bool _missionActive;

    /// <summary>On the day clock: when somebody may ask again.</summary>
    private double _coolTime;

    public bool IsActiveMission => _missionActive;

    /// <summary>Seconds. From 0 on somebody may ask.</summary>
    public double RemainCoolTime => _coolTime - GameTimer.Instance.CurrentTime;

    private static bool IsLearned => LocalUserInfo.Instance.IsClearedQuest(UnlockConditionQuestValue.openPictureQuestId);

    private static bool IsConnected => WASServerClient.Instance.IsConnectNetwork();

    public void Init()
    {
        var rules = CSVDataManager.Instance.constantData;
        (_missionRewardScale, _missionCool) = (rules.camera_mission_reward_scale, rules.camera_mission_cool);
        // Before the quest is cleared the saved cooldown is not read, so _coolTime stays 0 until
        // the first mission is completed.
        if (!IsLearned)
        {
            MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MenuNoticeQuestComplete, _OnMenuNoticeQuestComplete);
            return;
        }

        _coolTime = LocalUserInfo.Instance.User.photoMissionCooltime;
        // When this start fails for want of a connection, Execute tries again later.
        if (RemainCoolTime <= 0)
        {
            _MissionStart();
        }
    }

    public void SyncData() { }

    public void Release() { }

    public SceneObject GetGameObject() => Object;

    public void Execute(float fElapsedTime)
    {
        // The quest is not asked about here: _MissionStart does that, so before it is cleared this
        // call has no effect.
        if (!_missionActive && GameTimer.Instance.IsSyncTimeServer && IsConnected && RemainCoolTime <= 0)
        {
            _MissionStart();
        }
    }

    /// <summary>Leads the camera to somebody, with the shutter at hand.</summary>
    public void OpenPhotoMission()
    {
        if (FindPhotoMissionActor() is not { } actor)
        {
            return;
        }

        CameraManager.Instance.targetViewController.StartTargetView(TargetViewTargetType.Traveler, actor.Object, actor.targetViewOffset, null);
        // Asked before PictureUI is shown, because that screen hides the detail screen as it opens
        // and uses this path to bring it back on closing.
        var path = UIManager.Instance.IsActivated(E_UIType.TargetViewDetailUI) ? PicturePathInType.TargetViewDetail : PicturePathInType.Direct;
        UIManager.Instance.Show(E_UIType.PictureUI, new UIParamPictureData(path));
    }

    /// <summary>So many seconds of gold.</summary>
    public BigInteger GetRewardValue()
    {
        var talent = BaseCampController.Instance.GetTalentElement(E_BaseCampTalentType.IncreaseCameraMissionReward)?.Value ?? 0;
        // A missing talent counts as 0 and leaves the factor at 1. With skill 1, talent 1 and
        // scale 300.25 this gives 1 × (2 × 300.25) = 600.5, cut to 600 seconds of gold. A skill
        // value of 0 pays nothing.
        var seconds = SkillController.Instance.GetSkillEffectValue(E_SkillEffectType.IncreaseCameraMissionReward) * ((talent + 1) * _missionRewardScale);
        return MoneyDataController.Instance.GetGoldPerSecond() * new BigInteger(MathF.Truncate(seconds));
    }

    /// <summary>Pays, and is over until somebody asks again.</summary>
    /// <param name="effectPos">Where the gold flies up, from the middle of the screen.</param>
    public void MissionComplete(Vector3 effectPos)
    {
        // Since the flag is cleared below, a second picture in the same mission ends here without
        // pay, and so does one taken offline, which leaves the mission open.
        if (!_missionActive || !IsConnected)
        {
            return;
        }

        var save = LocalUserInfo.Instance;
        // The same moment goes into the save and the running field, so the wait goes on after a
        // restart: at clock 1000 with a cooldown of 600, nobody asks before 1600.
        save.User.photoMissionCooltime = _coolTime = GameTimer.Instance.CurrentTime + _missionCool;
        save.SaveLocalUserData();
        _missionActive = false;
        QuestController.Instance.UpdateQuest(E_QuestTermType.CameraMission, 0);
        MessageSender.Instance.MoneyAcquireIconEffect(E_MoneyType.Gold, GetRewardValue(), effectPos, Icons, true, true, false);
        MessageSender.Instance.PhotoMissionDeactive();
    }

    /// <summary>Somebody who is busy; when nobody is, anybody.</summary>
    public BaseActor? FindPhotoMissionActor()
    {
        var travelers = TravelerController.Instance.travelerDic.Values;
        // Copied into an array so that one can be picked by index. Each call draws anew, and null
        // comes back only when there are no travelers at all.
        BaseActor[] busy = [.. travelers.Where(static traveler => traveler.IsOrderAction)];
        BaseActor[] from = busy.Length > 0 ? busy : [.. travelers];
        return from.Length > 0 ? from[Chance.Range(0, from.Length)] : null;
    }

    protected override void OnStarted() => GamePlayManager.Instance.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        // Undoes OnStarted and the subscription from Init, asking first whether each manager
        // exists. The message is removed whether or not this object still listens to it.
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MenuNoticeQuestComplete, _OnMenuNoticeQuestComplete);
        }

        base.OnDestroyed();
    }

    private void _MissionStart()
    {
        // Both conditions belong here because Init and Execute share this way in, and Init checks
        // no connection.
        if (IsLearned && IsConnected)
        {
            _missionActive = true;
            MessageSender.Instance.PhotoMissionActive();
        }
    }

    /// <summary>The first one asks at once.</summary>
    private void _OnMenuNoticeQuestComplete(IMessage message)
    {
        // Other quests may send this message too, so the listener stays until the right one is
        // cleared. This only announces the mission; the flag that lets it pay is set in
        // _MissionStart.
        if (IsLearned)
        {
            MessageSender.Instance.PhotoMissionActive();
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MenuNoticeQuestComplete, _OnMenuNoticeQuestComplete);
        }
    }
}
