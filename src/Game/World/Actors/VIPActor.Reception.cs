namespace Brambleworks.Actor;

/// <summary>How a special guest receives others.</summary>
public partial class VIPActor
{
    /// <summary>Others may come and be received.</summary>
    internal bool isEnableActorInteraction;

    /// <summary>Seconds of game time between two visitors.</summary>
    internal float interactionCooltime = 30;

    /// <summary>What the guest does, and what the visitor does.</summary>
    internal List<ActionCommand> casterCommands = [], targetCommands = [];

    private double _receivesAgain = double.PositiveInfinity;

    public override bool EnableActorInteraction => isEnableActorInteraction;

    public override void RequestAction(BaseActor actor)
    {
        if (casterCommands.Count == 0 || targetCommands.Count == 0)
        {
            // Somebody without anything to do would stay for ever.
            base.RequestAction(actor);
            return;
        }

        _guest = null;
        foreach (var command in targetCommands)
        {
            (command.startActionCallback, command.endActionCallback) = (OnStartAction, OnEndAction);
            actor.PushActionCommand(command);
        }

        foreach (var command in casterCommands)
        {
            (command.startActionCallback, command.endActionCallback) = (_OnStartCasterAction, _OnEndCasterAction);
            PushActionCommand(command);
        }
    }

    public override void ReleaseActor(BaseActor actor)
    {
        _ScheduleResumInteraction();
        actor.Release();
    }

    public override void Resume()
    {
        base.Resume();
        _ScheduleResumInteraction();
    }

    public override void Pause()
    {
        base.Pause();
        _receivesAgain = double.PositiveInfinity;
    }

    /// <summary>Whether passing travelers notice the guest.</summary>
    public override void EnableInteractionBounding(bool enable)
    {
        if (isEnableActorInteraction)
        {
            LetNotice(enable);
        }
    }

    /// <summary>Nobody else comes for a while.</summary>
    public virtual void _ScheduleResumInteraction()
    {
        if (isEnableActorInteraction)
        {
            EnableInteractionBounding(false);
            _receivesAgain = TimeManager.Instance.time + interactionCooltime;
        }
    }

    private void StepReception()
    {
        if (TimeManager.Instance.time >= _receivesAgain)
        {
            _receivesAgain = double.PositiveInfinity;
            EnableInteractionBounding(true);
        }
    }
}
