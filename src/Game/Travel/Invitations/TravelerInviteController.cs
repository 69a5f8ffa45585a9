/*
 * Keeps the guests of the island in two places, the save data and travelerDic, and plays their
 * arrival at the gate. Init fills the dictionary from the save, and AddInviteTraveler and
 * RemoveInviteTraveler change both sides. InviteAniStart then runs Call over several seconds. New
 * guests have to be added before it starts, because Call looks them up in travelerDic when there
 * is no gate.
 */
using Brambleworks;
using Brambleworks.Actor;
using Brambleworks.Interaction;

/// <summary>Guests of the island. They come through the gate and stay until somebody else is asked in their place.</summary>
public class TravelerInviteController : SingletonMB<TravelerInviteController>, IGameController
{
    private const int Island = ConstantValue.DECO_ISLAND_GROUP_ID;

    // Seconds.
    private const float GateOpens = 2, NextGuest = 2, GateCloses = 3.3f;

    /// <summary>Everybody who is invited, by id.</summary>
    public readonly Dictionary<int, BaseActor> travelerDic = [];

    private Routine? _calling;

    private static LocalUserInfo Save => LocalUserInfo.Instance;

    private static InteractiveObjectManager Registry => InteractiveObjectManager.Instance;

    /// <summary>Those who were there are there.</summary>
    public void Init()
    {
        travelerDic.Clear();
        foreach (var invited in Save.DecoInviteTraveler.Travelers)
        {
            // An invited id without an actor stays in the save but gets no entry, so
            // IsInviteTraveler can say yes while travelerDic has nobody. TryAdd fails for an id
            // that is saved twice, which keeps the actor from being registered a second time.
            if (TravelerController.Instance.GetActor(invited.travelerId) is { } guest && travelerDic.TryAdd(invited.travelerId, guest))
            {
                Registry.AddFixedActor(Island, guest);
            }
        }
    }

    public void SyncData() { }

    public void Release() { }

    public SceneObject GetGameObject() => Object;

    public bool IsInviteTraveler(int travelerId) => Save.IsInviteTraveler(travelerId);

    public void AddInviteTraveler(int travelerId)
    {
        // The save is written even when no actor is found. Bringing the guest to the island is
        // left to Call.
        Save.SaveDecoInviteTravelerData(travelerId);
        if (TravelerController.Instance.GetActor(travelerId) is { } guest)
        {
            travelerDic.TryAdd(travelerId, guest);
        }
    }

    /// <summary>Goes back to where most room is.</summary>
    public void RemoveInviteTraveler(int travelerId)
    {
        Registry.ForceCallback(travelerId);
        Save.SaveLocalDecoInviteTravelerRemove(travelerId);
        travelerDic.Remove(travelerId);
    }

    /// <summary>They come through the gate, one after the other, while the camera looks on.</summary>
    public void InviteAniStart(IReadOnlyList<int> travelerList)
    {
        // Two arrivals at once would both steer the camera, the touch lock and the UI, so the
        // running one is stopped first.
        _calling?.Stop();
        _calling = Run(Call(travelerList));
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

    private IEnumerable<Wait> Call(IReadOnlyList<int> guests)
    {
        DecoObjectController.Instance.FinishArrival();
        var (view, gate) = (CameraManager.Instance.targetViewController, Registry.GetGate(Island));
        if (gate is null)
        {
            // It lies in the bag. They find their way.
            foreach (var id in guests)
            {
                // The indexer throws for an id without an entry. Leaving here is early enough that
                // neither touch nor UI has been switched off.
                travelerDic[id].Reset();
                travelerDic[id].Resume(Island);
            }

            yield break;
        }

        gate.TriggerSpotAnimator(DefsAnimation.trigger_inviteIn);
        view.StartTargetView(TargetViewTargetType.LandMark, gate.Object, default, null);
        SetWatching(true);
        yield return Seconds(GateOpens);
        // Every guest is followed by a pause, the last one too: three guests take 2 + 3 × 2 + 3.3
        // = 11.3 seconds in all. The list is read across these pauses, so the caller must not
        // change it meanwhile.
        foreach (var guest in guests)
        {
            Registry.ForceRecall(guest, Island);
            yield return Seconds(NextGuest);
        }

        gate.TriggerSpotAnimator(DefsAnimation.trigger_inviteOut);
        yield return Seconds(GateCloses);
        SetWatching(false);
        view.StopTargetView();
        _calling = null;
    }

    private static void SetWatching(bool isWatching)
    {
        TouchManager.Instance.isTravelerCanTouch = !isWatching;
        UIManager.Instance.VisibleUI(!isWatching);
    }
}
