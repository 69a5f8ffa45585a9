using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>A place for one traveler at a time: it comes, takes a pose, does one thing after another and leaves. Without commands it would stay for ever.</summary>
public class ActionSpot : BaseSpot
{
    /// <summary>The pose on the spot.</summary>
    internal LowerBodyState state = LowerBodyState.Standing;

    internal List<ActionCommand> commands = [];

    /// <summary>Travelers look wherever they come from; otherwise along the spot.</summary>
    internal bool stayDirection;

    /// <summary>Travelers stop somewhere in this circle first, and come onto the spot when it is theirs. 0 sends them straight onto it.</summary>
    internal float waitingRange = 2;

    private BaseActor? _interacted, _expected;
    private BaseSpot? _parent;
    private Action<BaseActor, UpperBodyAction, float>? _started;
    private Action<BaseActor, UpperBodyAction>? _ended;

    public override bool IsInteractable => Holder is null;

    /// <summary>Who holds the spot. Whoever has gone for good holds nothing.</summary>
    public BaseActor? Holder => _interacted.Alive() ? _interacted : null;

    /// <summary>Somebody is on the way. Others who pass by leave the spot alone, or they would crowd around it.</summary>
    public bool IsAwaited => _expected.Alive() && _expected.MoveCommands.TryPeek(out var next) && next.subject == (IInteractiveElement)this;

    public override void SetParent(BaseSpot parent)
    {
        base.SetParent(parent);
        _parent = parent;
    }

    /// <summary>It has been carried to another group.</summary>
    public virtual void UpdateNavGroupIdRecursive(int groupId)
    {
        if (navGroupId == groupId)
        {
            return;
        }

        // Filed under the old number it would never be noticed, nor forgotten.
        var isFiled = IsRunning && !_isChild;
        if (isFiled)
        {
            Unfile();
        }

        navGroupId = groupId;
        if (isFiled)
        {
            File();
        }
    }

    public override void RequestMovement(BaseActor actor)
    {
        _expected = actor;
        _RequestMovement(this, actor);
    }

    /// <param name="spot">Who speaks for this spot and learns of the arrival.</param>
    /// <param name="actor">Who is sent here.</param>
    public void RequestMovement(BaseSpot spot, BaseActor actor) => _RequestMovement(spot, actor);

    public override bool ReserveInteraction(BaseActor actor)
    {
        if (!Object.IsLive)
        {
            actor.Release();
            return false;
        }

        if (Holder is { } holder && holder != actor)
        {
            actor.RemoveTargetMoveCommand(this);
            actor.Release();
            return false;
        }

        Hold(actor);
        var (place, ahead) = (Object.Position, Object.Forward);
        if (_isChild || waitingRange <= 0 || (stayDirection ? BaseActor.CheckDestination(actor, place) : BaseActor.CheckArrival(actor, place, ahead)))
        {
            return true;
        }

        actor.PushMoveCommnad(Onto(this));
        return false;
    }

    public override void RequestAction(BaseActor actor)
    {
        if (Holder is null)
        {
            Hold(actor);
        }

        // It follows a spot that moves.
        PluginUtil.AttachTransformSetWorldScaleInit(actor.Object, Object);
        foreach (var command in commands)
        {
            command.startActionCallback = _started ??= OnStartAction;
            command.endActionCallback = _ended ??= OnEndAction;
            actor.PushActionCommand(command);
        }
    }

    public override void ReleaseActor(BaseActor actor) => LetGo(actor, false);

    public override void ForceReleaseActor(BaseActor actor) => LetGo(actor, true);

    public override void ReleaseActorUpward(BaseActor actor, bool force)
    {
        if (_parent is null)
        {
            Release(actor);
        }
        else if (_parent is not DynamicSpotController { IsChildSpot: false } controller)
        {
            _parent.ReleaseActorUpward(actor, force);
        }
        else if (force)
        {
            controller.ForceReleaseActor(actor);
        }
        else
        {
            controller.ReleaseActor(actor);
        }
    }

    /// <summary>Somebody who went on from here is done. By then another one may hold the spot.</summary>
    public void Release(BaseActor actor)
    {
        if (Holder == actor)
        {
            ClearInteraction();
        }

        actor.Release();
    }

    public override void Release()
    {
        var holder = Holder;
        ClearInteraction();
        holder?.Release();
    }

    public override void ClearInteraction() => _interacted = null;

    public override void ReleaseAll()
    {
        if (Holder is { } holder)
        {
            holder.Reset();
            holder.PlayWandering();
        }

        ClearInteraction();
    }

    public override void RecvSpotEvent(SpotEventType type)
    {
        if (!_isChild)
        {
            base.RecvSpotEvent(type);
        }

        if (type == SpotEventType.NextAction)
        {
            Holder?.ForceNextAction();
        }
        else if (type == SpotEventType.EndLoopAction)
        {
            Holder?.ForceEndLoop();
        }
    }

    protected virtual void _RequestMovement(BaseSpot spot, BaseActor actor)
    {
        if (_isChild || waitingRange <= 0)
        {
            actor.PushMoveCommnad(Onto(spot));
            return;
        }

        var (place, stray) = (Object.Position, Chance.InCircle() * waitingRange);
        var approach = Walk.Nearest(place + new Vector3(stray.X, 0, stray.Y));
        var towards = Maths.Direction(approach, place, Object.Forward);
        actor.PushMoveCommnad(new MoveCommand(spot, approach, towards, LowerBodyState.Standing, false));
    }

    protected override void File()
    {
        base.File();
        if (interactionRange > 0)
        {
            InteractiveObjectManager.Instance.AddInteractiveBoundingObject(this);
        }
    }

    protected override void Unfile()
    {
        base.Unfile();
        InteractiveObjectManager.Instance.RemoveInteractiveBoundingObject(this);
    }

    private MoveCommand Onto(BaseSpot subject) => stayDirection
        ? new MoveCommand(subject, Object.Position, state, false)
        : new MoveCommand(subject, Object.Position, Object.Forward, state, false);

    private void Hold(BaseActor actor)
    {
        _interacted = actor;
        actor.ReserveInteraction(this);
    }

    private void LetGo(BaseActor actor, bool force)
    {
        if (_parent is null)
        {
            Release();
            return;
        }

        ClearInteraction();
        ReleaseActorUpward(actor, force);
    }
}
