using Brambleworks.Interaction;

namespace Brambleworks.Actor;

/// <summary>What a traveler does when nobody wants anything of it, and how its group rests and wakes up.</summary>
public partial class BaseActor
{
    private ActionCommand? _idle;
    private protected bool _isWandering;
    private bool _isPausing;

    /// <summary>Its group is out of view: it stands where it is.</summary>
    public bool IsPausing => _isPausing;

    public bool IsWanadering => _isWandering;

    /// <summary>Goes wherever it likes.</summary>
    public virtual void PlayWandering()
    {
        // An older wandering point is given back below: two would stand there.
        while (_moveCommandStack.TryPeek(out var command) && command.isWanderingCommand)
        {
            _moveCommandStack.Pop();
        }

        ResetActionCommand();
        GoHome();
        InteractiveObjectManager.Instance.RequestMovement(this);
    }

    public virtual void StopWandering()
    {
        _isWandering = false;
        Stop();
        ResetActionCommand();
        InteractiveObjectManager.Instance.StopWandering(this);
    }

    /// <summary>Does nothing for some seconds of game time.</summary>
    /// <param name="isWanderingPointIdle">Whoever stands may pass the time.</param>
    public void Idle(float seconds, bool isWanderingPointIdle)
    {
        // Pauses are the most frequent command, and nobody keeps them: one serves for all.
        _idle ??= new ActionCommand(UpperBodyAction.Idle);
        if (_actionCommandQueue.Contains(_idle))
        {
            _idle = new ActionCommand(UpperBodyAction.Idle);
        }

        (_idle.duration, _idle.isWanderingPointIdle) = (seconds, isWanderingPointIdle);
        PushActionCommand(_idle);
    }

    /// <summary>Its wandering point is no longer ground to stand on.</summary>
    internal void LoseWanderingPoint()
    {
        InteractiveObjectManager.Instance.ReleaseWanderingPoint(this);
        DropMoves(static command => command.isWanderingCommand);
        if (_moveCommandStack.Count == 0 && IsInteractable)
        {
            PlayWandering();
        }
    }

    public override void Pause()
    {
        _isPausing = true;
        ForceLODLevel(ConstantValue.FORCE_ACOTR_LOD_LEVEL);
        EnableInteractionBounding(false);
    }

    public override void Resume()
    {
        _isPausing = false;
        ForceLODLevel(-1);
        _toSpeed = 0;
        EnableInteractionBounding(true);
    }

    /// <summary>Puts an idle traveler somewhere in a group, or in another one that nobody sees.</summary>
    public virtual void Resume(int navGroupId)
    {
        var registry = InteractiveObjectManager.Instance;
        if (PrivateData is not { } data || _interacted is not null && _interacted != (IInteractiveElement)registry)
        {
            return;
        }

        Stop();
        ResetMoveCommand();
        ResetActionCommand();
        _isWandering = true;
        GoHome();
        if (registry.PlayWanderingActor(navGroupId, this) is not { } point)
        {
            return;
        }

        if (point.GroupId != CurNavGroupId)
        {
            registry.ArrivedNavGroupActor(this, point.GroupId);
        }

        var facing = Chance.InCircle();
        Object.Place(Walk.Nearest(point.GetWorldPosition()), Turn.LookLevel(new Vector3(facing.X, 0, facing.Y), Object.Rotation));
        var stat = data.statData;
        ForceUpdateLowerState(InteractiveObjectManager.RandLowerBodyState(stat.wandering_standing_rate, stat.wandering_sitting_rate, stat.wandering_lying_rate));
        var stands = _curLowerState == LowerBodyState.Standing;
        Idle(stands ? Chance.Range(1f, 10f) : Chance.Range(5f, 8f), stands);
    }
}
