using Brambleworks;
using Brambleworks.Actor;

/// <summary>The travelers who are here, and who may come next.</summary>
public partial class TravelerController : SingletonMB<TravelerController>
{
    /// <summary>By traveler id.</summary>
    public readonly Dictionary<int, BaseActor> travelerDic = [];

    /// <summary>The first traveler is not counted: nobody invited it.</summary>
    public int NormalTravelerCount => 0;

    /// <inheritdoc cref="NormalTravelerCount"/>
    public int TotalTravelerCount => 0;

    public BigInteger InviteFee { get; private set; }

    public bool CanInviteAllNormalTraveler => false;

    public bool CanInviteVipTraveler => false;

    /// <summary>Every guest makes all areas and hearts worth more: a factor.</summary>
    public double GetTravelVisitBonus() => 1;

    /// <summary>Any traveler of the plain sort who is not on the list.</summary>
    public BaseActor? GetEmptyTraveler(List<SceneObject> listInfos)
    {
        var free = travelerDic.Values.Where(actor => !listInfos.Contains(actor.Object) && actor.actorId <= ConstantValue.CHECK_EPIC_ID).ToList();
        return free.Count > 0 ? free[Chance.Range(0, free.Count)] : null;
    }

    public BaseActor? GetActor(int id) => travelerDic.GetValueOrDefault(id);

    public BaseActor? GetFirstActor() => GetActor(ConstantValue.FIRST_ACTOR_ID);

    public BaseActor? GetLastInvitedActor() => null;

    public bool IsHaveTraveler(int id) => travelerDic.ContainsKey(id);

    public BaseActor? AddTraveler(DataObject.LocalTravelerData travelerData, TravelerData travelerTableData, bool isInviting) => null;

    public void RemoveTraveler(int nTravelerId) => travelerDic.Remove(nTravelerId);

    public void InviteVipTravler(TravelerData vipData, bool bSaveServer, bool isFree) { }

    public void UpdateInviteAbleList() { }

    public void UpdateTravelerData() { }

    /// <summary>Shows the button of the traveler who crafts.</summary>
    public void CheckSpecialTravelers() { }

    /// <summary>A letter with a present waits.</summary>
    public bool IsTravelerLetterAlarm(BaseActor actor) => false;

    /// <summary>The material that the traveler would like.</summary>
    public ItemElement? GetTravelerMaterialAlarmItem(BaseActor actor) => null;

    public int GetAchieveSpecificHappyLevelTravelerCount(int checkLevel) => 0;

    public int GetAchieveSpecificHappyLevelTravelerTotalLevel() => 0;

    public Sprite? GetGradeMarkImage(E_TravelerGrade grade) => null;
}
