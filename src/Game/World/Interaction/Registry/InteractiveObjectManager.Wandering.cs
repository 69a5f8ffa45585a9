using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>The partner of everybody who has nothing to do: sends them to a free point, lets them rest there, and sends them on.</summary>
public partial class InteractiveObjectManager
{
    private readonly Dictionary<int, List<BaseActor>> _wanderingActors = [];

    public bool IsInteractable => true;

    public float InteractionInterval => 0;

    public int CurNavGroupId => ConstantValue.INTERACTIVE_MANGER_GROUP_ID;

    public InteractionType InteractionObejctType => InteractionType.Spot;

    /// <summary>Draws a pose by its weights.</summary>
    public static LowerBodyState RandLowerBodyState(float standing, float sitting, float lying)
    {
        var drawn = Chance.Range(0, standing + sitting + lying);
        return drawn <= standing ? LowerBodyState.Standing : drawn <= standing + sitting ? LowerBodyState.SittingGround : LowerBodyState.Lying;
    }

    public SceneObject GetSceneObject() => Object;

    public void RequestMovement(BaseActor actor)
    {
        StartWandering(actor);
        _PlayWanderingActor(actor);
    }

    public bool ReserveInteraction(BaseActor actor) => actor.ReserveInteraction(this);

    public void RequestAction(BaseActor actor)
    {
        if (actor.PrivateData?.statData.wardering_moving_rate >= Chance.Share)
        {
            _PlayWanderingActor(actor);
        }
        else
        {
            Idle(actor);
        }
    }

    public void ReleaseActor(BaseActor actor)
    {
        StopWandering(actor);
        actor.Release();
    }

    public void ForceReleaseActor(BaseActor actor) { }

    public void StartWandering(BaseActor actor)
    {
        if (actor.InteractionObejctType == InteractionType.Actor)
        {
            ListOf(_wanderingActors, actor.CurNavGroupId).AddOnce(actor);
        }
    }

    public void StopWandering(BaseActor actor) => ListOf(_wanderingActors, actor.CurNavGroupId).Remove(actor);

    /// <summary>A point for a traveler that is put down at once: in its group, or in another one that nobody sees.</summary>
    public WanderingPoint? PlayWanderingActor(int groupId, BaseActor actor)
    {
        actor.ReserveInteraction(this);
        if (_FindEmptyWanderingPoint(groupId, actor) is { } point)
        {
            return point;
        }

        foreach (var group in _navGroupAreas.Keys)
        {
            if (group != ConstantValue.DECO_ISLAND_GROUP_ID && !_currentActivatedGroups.Contains(group) && _FindEmptyWanderingPoint(group, actor) is { } other)
            {
                return other;
            }
        }

        return null;
    }

    public BaseActor? GetRandActor(int navGroupId) =>
        _wanderingActors.TryGetValue(navGroupId, out var actors) && actors.Count > 0 ? actors[Chance.Range(0, actors.Count)] : null;

    /// <summary>The traveler stays where it is for a while, and asks again.</summary>
    public void Rest(BaseActor actor)
    {
        actor.ReserveInteraction(this);
        Idle(actor);
    }

    /// <summary>Number of groups in which somebody may wander.</summary>
    public int GetWanderingActorCount() => _wanderingActors.Count;

    /// <summary>Seconds. The longest one is never drawn.</summary>
    private static float _RandIdleDuration(LowerBodyState state, TravelerPrivateData data) => state switch
    {
        LowerBodyState.SittingGround => Chance.Range(data.sitting_duration_min, data.sitting_duration_max),
        LowerBodyState.Lying => Chance.Range(data.lying_duration_min, data.lying_duration_max),
        _ => Chance.Range(data.standing_duration_min, data.standing_duration_max),
    };

    private static void Idle(BaseActor actor)
    {
        if (actor.PrivateData is { } data)
        {
            actor.Idle(_RandIdleDuration(actor.CurLowerState, data.statData), isWanderingPointIdle: true);
        }
    }

    private void _PlayWanderingActor(BaseActor actor)
    {
        if (FindWanderingPoint(actor) is not { } point)
        {
            // Everything is taken.
            Rest(actor);
            return;
        }

        ReservedWanderingPoint(point, actor);
        var data = actor.PrivateData!.statData;
        var pose = RandLowerBodyState(data.wandering_standing_rate, data.wandering_sitting_rate, data.wandering_lying_rate);
        actor.PushMoveCommnad(new MoveCommand(this, point, pose));
    }
}
