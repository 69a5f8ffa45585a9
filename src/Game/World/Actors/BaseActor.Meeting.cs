using Brambleworks.Interaction;

namespace Brambleworks.Actor;

/// <summary>Somebody comes to greet this one.</summary>
public partial class BaseActor
{
    /// <summary>Whom it stands and waits for.</summary>
    private protected BaseActor? _guest;

    public override void RequestMovement(BaseActor actor)
    {
        var here = Object.Position;
        var towards = Maths.Direction(actor.Object.Position, here, Object.Forward);
        var meeting = Walk.Nearest(here - towards * actorInteractionDistance);
        if (_interacted is not null && !_isWandering)
        {
            actor.Release();
            return;
        }

        if (IsTaken(here, actor) || IsTaken(meeting, actor))
        {
            // Somebody rests there: the other just passes.
            return;
        }

        Stop();
        ResetActionCommand();
        actor.PushMoveCommnad(new MoveCommand(this, meeting, towards, LowerBodyState.Standing, false));
        PushMoveCommnad(new MoveCommand(here, meeting - here, LowerBodyState.Standing));
        EnableInteractionBounding(false);
        actor.EnableInteractionBounding(false);
        _guest = actor;
    }

    public override void RequestAction(BaseActor actor)
    {
        _guest = null;
        actor.PushActionCommand(new ActionCommand(UpperBodyAction.Greeting));
        PushActionCommand(new ActionCommand(UpperBodyAction.Greeting));
    }

    /// <summary>Whether somebody else rests there: two would stand in each other.</summary>
    /// <param name="guest">May be there.</param>
    private protected bool IsTaken(Vector3 place, BaseActor? guest = null) => InteractiveObjectManager.Instance.IsTaken(CurNavGroupId, place, this, guest);

    /// <summary>The guest may have been called elsewhere: nobody waits for ever.</summary>
    private void StepWaiting()
    {
        if (_guest is not { } guest || guest.Alive() && (guest._interacted == this || guest.IsGoingTo(this)) || _curLowerState == LowerBodyState.Moving)
        {
            return;
        }

        _guest = null;
        if (_interacted is null)
        {
            EnableInteractionBounding(true);
            Release();
        }
    }
}
