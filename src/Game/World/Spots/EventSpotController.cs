using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>Leads one chosen traveler over a list of spots, for a film or a step of the tutorial.</summary>
public class EventSpotController : DynamicSpotController
{
    /// <summary>The traveler is put onto the first spot at once.</summary>
    internal bool isTeleport;

    internal List<ActionSpot> spotList = [];

    private int _currentIdx;
    private BaseActor? _connectedActor;
    private Action? _arriveAction, _leaveAction;

    /// <param name="arriveAction">Once, at the first spot.</param>
    /// <param name="leaveAction">Once, after the last one.</param>
    public void AddSpotAnotherAction(Action? arriveAction, Action? leaveAction) => (_arriveAction, _leaveAction) = (arriveAction, leaveAction);

    public void DoStartEventSpotAction(BaseActor actor)
    {
        (_connectedActor, _currentIdx) = (actor, 0);
        UpdateChild();
        spotList.ForEach(static spot => spot.Release());
        if (isTeleport && spotList.Count > 0)
        {
            PutThere(actor);
        }

        actor.OnDisableInteraction();
        actor.Reset();
        actor.ReserveInteraction(this);
        RequestMovement(actor);
    }

    public override void UpdateChild() => spotList.ForEach(spot => spot.SetParent(this));

    public override void RequestMovement(BaseActor actor)
    {
        if (_currentIdx >= spotList.Count)
        {
            End(actor);
            return;
        }

        var (target, place) = (spotList[_currentIdx], spotList[_currentIdx].Object.Position);
        actor.ResetActionCommand();
        var towards = place - actor.Object.Position is var way && new Vector2(way.X, way.Z) != default ? Vector3.Normalize(way) : target.Object.Forward;
        actor.PushMoveCommnad(new MoveCommand(this, place, towards, target.state, false));
    }

    /// <summary>Others who ask are left alone.</summary>
    public override bool ReserveInteraction(BaseActor actor) => actor == _connectedActor;

    public override void RequestAction(BaseActor actor)
    {
        spotList[_currentIdx].RequestAction(actor);
        var arrived = _arriveAction;
        _arriveAction = null;
        arrived?.Invoke();
    }

    public override void ReleaseActor(BaseActor actor)
    {
        _currentIdx++;
        RequestMovement(actor);
    }

    /// <summary>No way leads to the next spot: the visit goes on there all the same, because a film waits for its end.</summary>
    internal void SkipWay(BaseActor actor)
    {
        actor.RemoveTargetMoveCommand(this);
        PutThere(actor);
        RequestMovement(actor);
    }

    protected override void OnEnabled() { }

    protected override void OnDisabled() { }

    private void PutThere(BaseActor actor)
    {
        var spot = spotList[_currentIdx].Object;
        actor.Object.Place(spot.Position, spot.Rotation);
        // It stands on this ground now, or it would look for a gate to it.
        InteractiveObjectManager.Instance.ArrivedNavGroupActor(actor, CurNavGroupId);
    }

    private void End(BaseActor actor)
    {
        _currentIdx = 0;
        actor.OnEnableInteraction();
        _ReleaseEventActor(actor);
        actor.Release();
        var left = _leaveAction;
        _leaveAction = null;
        left?.Invoke();
    }
}
