using Brambleworks.Interaction;

namespace Brambleworks.Actor;

/// <summary>Where a special guest goes.</summary>
public partial class VIPActor
{
    /// <summary>Seconds of game time after which somebody without a spot looks for one again.</summary>
    private const float LooksAgain = 10;

    internal VIPWanderingOrder orderType = VIPWanderingOrder.RandomNoRepeat;

    /// <summary>Spots that have called, the one that is served in front.</summary>
    private readonly Queue<BaseSpot> _spotQueue = [];

    private VIPWanderingSpot? _lastWanderingSpot;

    /// <summary>A spot calls. Each is served in its turn.</summary>
    public void PushRequestMovemnt(BaseSpot spot)
    {
        if (_spotQueue.Contains(spot))
        {
            return;
        }

        _spotQueue.Enqueue(spot);
        if (_spotQueue.Count == 1)
        {
            spot.RequestMovement(this);
        }
    }

    public override void PlayWandering()
    {
        while (_moveCommandStack.TryPeek(out var command) && command.isWanderingCommand)
        {
            _moveCommandStack.Pop();
        }

        ResetActionCommand();
        LeaveRound();
        GoHome();
        (_interacted, _interactedSpot) = (null, null);
        _isWandering = true;
        if (ChooseSpot() is { } spot)
        {
            spot.RequestMovement(this);
        }
        else
        {
            ReserveInteraction((IInteractiveElement)InteractiveObjectManager.Instance);
            Idle(LooksAgain, isWanderingPointIdle: true);
        }
    }

    public override void StopWandering()
    {
        _isWandering = false;
        Stop();
        ResetActionCommand();
        LeaveRound();
    }

    public override bool ReserveInteraction(BaseSpot spot)
    {
        // Whoever came through a gate is on its round again.
        _isWandering |= spot == _lastWanderingSpot;
        _interacted = _interactedSpot = spot;
        return true;
    }

    public override void Release()
    {
        LeaveRound();
        (_interacted, _interactedSpot) = (null, null);
        GoHome();
        _spotQueue.TryDequeue(out _);
        if (_isCalledAway)
        {
            return;
        }

        if (_spotQueue.TryPeek(out var next))
        {
            next.RequestMovement(this);
        }
        else if (_moveCommandStack.Count == 0)
        {
            PlayWandering();
        }
        else
        {
            StartMove();
        }
    }

    public override void StartMoveFromAnimationState()
    {
        IsWaitForMovement = false;
        if (_moveCommandStack.TryPeek(out var command) && pathFollower is { } legs)
        {
            Go(legs, command, command.isWanderingCommand);
        }
    }

    public override void UpdateMovement() => KeepPace();

    /// <summary>Its group has come into view after a long time: it is found at one of its spots.</summary>
    public override void Resume(int navGroupId)
    {
        if (_interacted is not null && !_isWandering || ChooseSpot() is not { } spot)
        {
            return;
        }

        if (spot.CurNavGroupId != CurNavGroupId)
        {
            spot = _lastWanderingSpot = Spots.MaxBy(one => Math.Abs(one.CurNavGroupId - CurNavGroupId))!;
        }

        Stop();
        ResetMoveCommand();
        ResetActionCommand();
        LeaveSeat();
        _isWandering = true;
        if (spot.CurNavGroupId != CurNavGroupId)
        {
            InteractiveObjectManager.Instance.ArrivedNavGroupActor(this, spot.CurNavGroupId);
        }

        Object.Place(spot.Object.Position, spot.Object.Rotation);
        ForceUpdateLowerState(spot.state);
        spot.RequestAction(this);
    }

    /// <summary>Those that are there now: some open later, others only at night.</summary>
    private VIPWanderingSpot[] Spots => InteractiveObjectManager.Instance.GetVipWanderingSpots(actorId) ?? [];

    private VIPWanderingSpot? ChooseSpot()
    {
        var spots = Spots;
        var last = _lastWanderingSpot is { } spot ? Array.IndexOf(spots, spot) : -1;
        _lastWanderingSpot?.ClearInteraction();
        if (spots.Length == 0)
        {
            return _lastWanderingSpot = null;
        }

        var next = spots.Length == 1 ? 0 : orderType switch
        {
            VIPWanderingOrder.Order => (last + 1) % spots.Length,
            VIPWanderingOrder.RandomNoRepeat when last >= 0 => (last + Chance.Range(1, spots.Length)) % spots.Length,
            _ => Chance.Range(0, spots.Length),
        };
        // Somebody may be received there just now. The one after it is as good.
        for (var others = 1; others < spots.Length && (next == last && orderType != VIPWanderingOrder.AllRandom || IsTaken(spots[next].Object.Position)); others++)
        {
            next = (next + 1) % spots.Length;
        }

        return _lastWanderingSpot = spots[next];
    }

    private void LeaveRound()
    {
        LeaveSeat();
        _lastWanderingSpot?.ClearInteraction();
        if (_interacted is VIPWanderingSpot)
        {
            (_interacted, _interactedSpot) = (null, null);
        }
    }
}
