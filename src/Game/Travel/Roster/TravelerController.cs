using Brambleworks;
using Brambleworks.Actor;
using Brambleworks.Interaction;
using DataObject;

/// <summary>The travelers who are here, each with a body in the world, and who may come next.</summary>
public partial class TravelerController : SingletonMB<TravelerController>, IGameController, IGameRoutineUpdate
{
    /// <summary>By traveler id.</summary>
    public readonly Dictionary<int, BaseActor> travelerDic = [];

    private BaseActor? _lastInvitedActor;

    // The first traveler is one of the normal ones here.
    private int _normalTravelerInviteCount, _vipTravelerInviteCount;

    /// <summary>The first traveler is not counted: nobody invited it.</summary>
    public int NormalTravelerCount => _normalTravelerInviteCount - 1;

    public int VipTravelerCount => _vipTravelerInviteCount;

    /// <inheritdoc cref="NormalTravelerCount"/>
    public int TotalTravelerCount => NormalTravelerCount + VipTravelerCount;

    public BaseActor? GetActor(int id) => travelerDic.GetValueOrDefault(id);

    public BaseActor? GetFirstActor() => GetActor(ConstantValue.FIRST_ACTOR_ID);

    /// <summary>Whoever came last, now or in an earlier session.</summary>
    public BaseActor? GetLastInvitedActor() => _lastInvitedActor;

    public bool IsHaveTraveler(int id) => travelerDic.ContainsKey(id);

    public void Init()
    {
        foreach (var saved in LocalUserInfo.Instance.Traveler.Travelers)
        {
            if (ShopManager.Instance.IsShopTravelerAble(saved.id) && CSVDataManager.Instance.GetTravelerDataInAll(saved.id) is { } row)
            {
                _lastInvitedActor = AddTraveler(saved, row, isInviting: false) ?? _lastInvitedActor;
            }
        }

        UpdateTravelerData();
        Listen(MessageManager.Instance.AddMessageEvent);
    }

    public void SyncData() { }

    public void Release()
    {
        Listen(MessageManager.Instance.RemoveMessageEvent);
    }

    public SceneObject GetGameObject() => Object;

    public void Execute(float fElapsed) { }

    /// <summary>Gives a traveler a body.</summary>
    /// <param name="travelerData">What is saved of it.</param>
    /// <param name="travelerTableData">Its row.</param>
    /// <param name="isInviting">It arrives now, and walks about only after its arrival.</param>
    /// <returns>Null when it is here already or has no body.</returns>
    public BaseActor? AddTraveler(LocalTravelerData travelerData, TravelerData travelerTableData, bool isInviting)
    {
        if (IsHaveTraveler(travelerData.id) || _InitBaseActor(travelerData, travelerTableData, isInviting) is not { } actor)
        {
            return null;
        }

        actor.InitAccessoryParts([.. travelerData.accParts.Select(static part => part.id).Where(static id => id != 0)]);
        if (!isInviting)
        {
            actor.OnEnableInteraction();
        }

        return actor;
    }

    /// <summary>The package that sent the traveler has ended: it goes and leaves its clothes. Its letters and its friendship are kept for the next time.</summary>
    public void RemoveTraveler(int nTravelerId)
    {
        InventoryController.Instance.AccessoryHandler.Undress(nTravelerId);
        if (!travelerDic.Remove(nTravelerId, out var actor))
        {
            return;
        }

        InteractiveObjectManager.Instance.RemoveVIPActor(actor);
        SkillController.Instance.RemoveSkillElement(actor.skillElement);
        Count(actor.PrivateData!.tableData.grade, -1);
        actor.Stop();
        actor.Object.Destroy();
        _lastInvitedActor = _lastInvitedActor == actor ? GetFirstActor() : _lastInvitedActor;
        UpdateTravelerData();
        TravelAreaController.Instance.UpdateTravelAreaCalcInfo();
    }

    protected override void OnStarted() => GamePlayManager.Instance.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }

    private BaseActor? _InitBaseActor(LocalTravelerData saved, TravelerData row, bool isInviting)
    {
        var made = ResourceManager.Instance.LoadAsset(row.assets_bundle, row.prefab)?.Copy(Object);
        if (made?.Get<BaseActor>() is not { } actor)
        {
            made.Destroy();
            Log.Error($"Traveler {row.id} has no body: {row.assets_bundle}/{row.prefab}");
            return null;
        }

        var vip = row.grade == E_TravelerGrade.Vip;
        made.Name = $"{(vip ? "Vip" : "Tindra")}_{row.id}";
        actor.Init(new ActorPrivateData(row), isInviting);
        if (isInviting)
        {
            InteractiveObjectManager.Instance.ArrivedNavGroupActor(actor, ConstantValue.START_NAV_GROUP_ID);
        }

        Count(row.grade, 1);
        (actor.skillElement as SkillElement_Active)?.Init(saved.ctime);
        travelerDic.Add(row.id, actor);
        return actor;
    }

    private void Count(E_TravelerGrade grade, int change)
    {
        if (grade == E_TravelerGrade.Vip)
        {
            _vipTravelerInviteCount += change;
        }
        else
        {
            _normalTravelerInviteCount += change;
        }
    }

    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.BaseCampEnvLevelUp, _OnConditionChanged);
        how(eMESSAGE_CODE.TravelOpen, _OnConditionChanged);
        how(eMESSAGE_CODE.LandMarkOpen, _OnLandMarkOpen);
        how(eMESSAGE_CODE.LandMarkLevelUp, _OnLandMarkLevelUp);
        how(eMESSAGE_CODE.BaseCampTalentLevelUp, _OnBaseCampTalentLevelUp);
    }
}
