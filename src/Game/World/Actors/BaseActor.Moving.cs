using Brambleworks.Interaction;

namespace Brambleworks.Actor;

/// <summary>Where a traveler goes.</summary>
public partial class BaseActor
{
    /// <summary>Units in front of a gate.</summary>
    private const float GateDistance = 2;

    private const long Never = long.MaxValue;

    private protected readonly Stack<MoveCommand> _moveCommandStack = [];
    private readonly List<MoveCommand> _sorted = [];
    private Action? _moving, _arrived;
    private long _endMoveFrame = Never;

    /// <summary>The current one is on top.</summary>
    public Stack<MoveCommand> MoveCommands => _moveCommandStack;

    /// <summary>It has somewhere to go and waits until its legs move.</summary>
    public bool IsWaitForMovement { get; protected set; }

    /// <summary>Its last stroll led nowhere: the next one is short.</summary>
    internal bool StaysNear { get; set; }

    /// <summary>How far apart two places are on the map; heights do not count.</summary>
    public static float CalcDistance(Vector3 a, Vector3 b) => new Vector2(a.X - b.X, a.Z - b.Z).Length();

    public static bool CheckDestination(Vector3 point, Vector3 target) => CalcDistance(point, target) <= ConstantValue.ARRIVAL_DISTANCE;

    public static bool CheckDestination(BaseActor actor, Vector3 target) => CheckDestination(actor.Object.Position, target);

    public static bool CheckDirection(SceneObject one, Vector3 direction) =>
        Turn.Angle(one.Rotation, Turn.LookLevel(direction, one.Rotation)) <= ConstantValue.ARRIVAL_ANGLE;

    public static bool CheckArrival(BaseActor actor, Vector3 target, Vector3 direction) => CheckDestination(actor, target) && CheckDirection(actor.Object, direction);

    /// <summary>From now on this is where it goes; what it was going to comes after.</summary>
    public virtual void PushMoveCommnad(MoveCommand command)
    {
        if (_isPausing && command.isWanderingCommand)
        {
            (_toSpeed, _isWandering) = (0, true);
            UpdateLowerState(LowerBodyState.Standing);
            return;
        }

        if (!command.isWanderingCommand)
        {
            StopWandering();
        }

        _moveCommandStack.Push(command);
        if (CheckDestination(this, command.position) && (command.stayDirection || CheckDirection(Object, command.direction)))
        {
            EndMove();
        }
        else if (_curLowerState != LowerBodyState.Moving)
        {
            StartMove();
        }
        else if (!_CheckAdditionalCammand(command))
        {
            StartMoveFromAnimationState();
        }
    }

    /// <summary>Gets up and sets off. The animation calls <see cref="StartMoveFromAnimationState"/> when the legs move.</summary>
    public void StartMove()
    {
        if (!_moveCommandStack.TryPeek(out var command) || _CheckAdditionalCammand(command))
        {
            return;
        }

        IsWaitForMovement = true;
        UpdateLowerState(LowerBodyState.Moving);
        if (animationController is null)
        {
            StartMoveFromAnimationState();
        }
    }

    public virtual void StartMoveFromAnimationState()
    {
        IsWaitForMovement = false;
        if (!_moveCommandStack.TryPeek(out var command) || pathFollower is not { } legs)
        {
            return;
        }

        _isWandering = command.isWanderingCommand;
        if (_isWandering)
        {
            InteractiveObjectManager.Instance.StartWandering(this);
        }

        Go(legs, command, _isWandering);
    }

    private protected void Go(NavPathAI legs, in MoveCommand command, bool isWandering)
    {
        _moving ??= UpdateMovement;
        _arrived ??= EndMove;
        if (command.stayDirection)
        {
            legs.UpdatePathTrackerDestination(command.position, isWandering, NavMoveType.Move, null, _moving, _arrived);
        }
        else if (!CheckDestination(this, command.position))
        {
            legs.UpdatePathTrackerDestination(command.position, command.direction, isWandering, null, _moving, _arrived);
        }
        else if (CheckDirection(Object, command.direction))
        {
            EndMove();
        }
        else
        {
            legs.UpdatePathTrackerDestination(command.direction, isWandering, NavMoveType.Dir, null, _moving, _arrived);
        }
    }

    /// <summary>Every frame of a walk: looks for something to do on the way.</summary>
    public virtual void UpdateMovement()
    {
        if (_isPausing)
        {
            return;
        }

        // Whoever is on the way to another group would never get there past a dozen benches and flowers.
        var registry = InteractiveObjectManager.Instance;
        if ((_isWandering || _interacted is null) && _moveCommandStack.TryPeek(out var command) && command.subject is { InteractionObejctType: InteractionType.Spot }
            && !registry.IsTransporting(this) && registry.CheckIntersection(this) is { } found && !IsGoingTo(found))
        {
            found.RequestMovement(this);
        }

        KeepPace();
    }

    /// <summary>The legs keep pace with the ground at once, or the feet would slide.</summary>
    private protected void KeepPace()
    {
        _isLost = false;
        _curSpeed = _toSpeed = pathFollower!.CurSpeed;
    }

    /// <summary>The last way that it asked for did not exist.</summary>
    private bool _isLost;

    /// <summary>Stands still.</summary>
    public void Stop()
    {
        pathFollower?.Stop();
        _endMoveFrame = Never;
        if (_curLowerState == LowerBodyState.Moving)
        {
            UpdateLowerState(LowerBodyState.Standing);
        }
    }

    /// <summary>Forgets the moves towards somebody, as far as they come next.</summary>
    public void RemoveTargetMoveCommand(InteractiveObject target)
    {
        while (_moveCommandStack.TryPeek(out var command) && command.subject?.GetSceneObject() == target.Object)
        {
            _moveCommandStack.Pop();
        }
    }

    /// <summary>Now or some time later.</summary>
    internal bool IsGoingTo(InteractiveObject one)
    {
        foreach (var command in _moveCommandStack)
        {
            if (command.subject == (IInteractiveElement)one)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>It is not wanted there any more. Whatever else it does it goes on with.</summary>
    internal void GiveUp(BaseSpot spot)
    {
        var wasOnTheWay = _interacted is null && _moveCommandStack.TryPeek(out var command) && command.subject == (IInteractiveElement)spot;
        DropMoves(command => command.subject == (IInteractiveElement)spot);
        if (wasOnTheWay)
        {
            Stop();
            Release();
        }
    }

    /// <summary>Goes nowhere any more.</summary>
    public void ResetMoveCommand()
    {
        var registry = InteractiveObjectManager.Instance;
        registry.ReleaseWanderingPoint(this);
        _moveCommandStack.Clear();
        if (registry.IsTransporting(this))
        {
            // It was on its way to a gate and is in no group.
            registry.ArrivedNavGroupActor(this, CurNavGroupId);
        }
    }

    /// <summary>In another group now: wandering points of the old one are out of reach.</summary>
    public virtual void SetCurrentNavGroupId(int groupId)
    {
        _curNavGroupId = groupId;
        while (_moveCommandStack.TryPeek(out var command) && command is { isWanderingCommand: true, destPoint: { } point } && point.GroupId != groupId)
        {
            _moveCommandStack.Pop();
        }
    }

    /// <summary>No way leads to where it was going.</summary>
    internal void LoseWay()
    {
        var isFound = _moveCommandStack.TryPeek(out var command);
        if (isFound && command.subject is EventSpotController visit)
        {
            visit.SkipWay(this);
            return;
        }

        LetPartnerGo();
        ResetMoveCommand();
        if (isFound && command.isWanderingCommand)
        {
            // Behind a closed fence most places are out of reach. It looks for something near at once; when that is none either, it takes its time.
            StaysNear = true;
            if (_isLost)
            {
                InteractiveObjectManager.Instance.Rest(this);
            }
            else
            {
                _isLost = true;
                Release();
            }

            return;
        }

        if (isFound && command.subject is { InteractionInterval: > 0 } lost)
        {
            // Or it would try again at its next step.
            _lastInteractions[lost] = TimeManager.Instance.time + (double)lost.InteractionInterval;
        }

        Release();
    }

    /// <summary>The others keep their order.</summary>
    private void DropMoves(Predicate<MoveCommand> which)
    {
        _sorted.Clear();
        _sorted.AddRange(_moveCommandStack);
        _sorted.RemoveAll(which);
        _moveCommandStack.Clear();
        for (var i = _sorted.Count - 1; i >= 0; i--)
        {
            _moveCommandStack.Push(_sorted[i]);
        }
    }

    private void EndMove() => _endMoveFrame = Time.Frame + 2;

    private void StepMove()
    {
        if (Time.Frame < _endMoveFrame)
        {
            return;
        }

        _endMoveFrame = Never;
        if (_moveCommandStack.TryPop(out var command))
        {
            if (command.arrivedState != LowerBodyState.None)
            {
                UpdateLowerState(command.arrivedState);
            }

            if (command.subject is { } subject)
            {
                if (!Life.AliveAny(subject))
                {
                    Release();
                }
                else if (subject.ReserveInteraction(this))
                {
                    subject.RequestAction(this);
                }
            }
        }

        if (_moveCommandStack.Count == 0 && _curLowerState == LowerBodyState.Moving)
        {
            _toSpeed = 0;
            UpdateLowerState(LowerBodyState.Standing);
        }
    }

    /// <summary>Whoever goes to another group goes to a gate first.</summary>
    private bool _CheckAdditionalCammand(MoveCommand command)
    {
        var registry = InteractiveObjectManager.Instance;
        var to = command.destPoint is { } point && point.GroupId != CurNavGroupId ? point.GroupId
            : command.subject is { } subject && subject.CurNavGroupId != ConstantValue.INTERACTIVE_MANGER_GROUP_ID ? subject.CurNavGroupId
            : CurNavGroupId;
        if (to == CurNavGroupId || registry.GetNavGroupGateSpot(CurNavGroupId, to) is not { spots.Count: > 0 } gate)
        {
            return false;
        }

        registry.AddTransportingActor(this);
        var place = gate.spots[^1].Object.Position;
        var back = Maths.Direction(Object.Position, place, default) * GateDistance;
        PushMoveCommnad(new MoveCommand(gate, Walk.Nearest(place - back), gate.Object.Forward, LowerBodyState.Standing, false));
        return true;
    }
}
