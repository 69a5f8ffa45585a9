namespace Brambleworks.Actor;

/// <summary>What a traveler does, one thing after another.</summary>
public partial class BaseActor
{
    // Seconds within which the animation ends an idle moment. It may be busy with something else.
    private const double IdleEnds = 2;

    private readonly Queue<ActionCommand> _actionCommandQueue = [];
    private readonly Dictionary<int, bool> _boolParameters = [];
    private ActionCommand? _curActionCommand;
    private UpperBodyAction _curUpperAction;
    private LowerBodyState _curLowerState = LowerBodyState.None;
    private int _actionTrigger;

    /// <summary>Game time at which the current action ends by itself.</summary>
    private double _loopEnds = double.PositiveInfinity;

    public LowerBodyState CurLowerState => _curLowerState;

    public UpperBodyAction CurUpperAction => _curUpperAction;

    /// <summary>The current one is at the head until it ends.</summary>
    public Queue<ActionCommand> ActionCommands => _actionCommandQueue;

    public virtual void PushActionCommand(ActionCommand command)
    {
        _actionCommandQueue.Enqueue(command);
        if (_actionCommandQueue.Count == 1)
        {
            _PlayAction(command);
        }
    }

    public virtual void _PlayAction(ActionCommand command)
    {
        _loopEnds = double.PositiveInfinity;
        animationController?.ResetTrigger(DefsAnimation.trigger_EndLoop);
        _curActionCommand = command;
        _curUpperAction = command.action;
        command.startActionCallback?.Invoke(this, command.action, command.duration);
        if (_curActionCommand != command)
        {
            // Whoever heard of it has ended it already.
            return;
        }

        SetLodTargets();
        Play(command.action);
        if (command.isWanderingPointIdle && _curLowerState == LowerBodyState.Standing)
        {
            SetBoolAnimatorParameter(DefsAnimation.param_LowerIdle, true);
        }

        // A jump lasts as long as its flight.
        if (command is { duration: > 0, action: not UpperBodyAction.Jumping })
        {
            _loopEnds = TimeManager.Instance.time + command.duration;
        }
    }

    /// <summary>The current action may come to its end.</summary>
    public virtual void ForceEndLoop()
    {
        animationController?.SetTrigger(DefsAnimation.trigger_EndLoop);
        if (GetBoolAnimatorParameter(DefsAnimation.param_LowerIdle))
        {
            SetBoolAnimatorParameter(DefsAnimation.param_LowerIdle, false);
        }
    }

    /// <summary>The next action begins now.</summary>
    public virtual void ForceNextAction()
    {
        if (GetBoolAnimatorParameter(DefsAnimation.param_LowerIdle))
        {
            ForceEndLoop();
        }
        else
        {
            EndActionFromAnimation();
        }
    }

    /// <summary>The current action is over. After the last one the partner lets the traveler go.</summary>
    public virtual void EndActionFromAnimation()
    {
        if (_curActionCommand is { } ended)
        {
            ended.endActionCallback?.Invoke(this, ended.action);
        }

        _loopEnds = double.PositiveInfinity;
        animationController?.ResetTrigger(DefsAnimation.trigger_EndLoop);
        DropActionTrigger();
        if (_actionCommandQueue.Count == 0)
        {
            return;
        }

        _curActionCommand = null;
        _actionCommandQueue.Dequeue();
        if (_actionCommandQueue.TryPeek(out var next))
        {
            _PlayAction(next);
        }
        else
        {
            _interacted?.ReleaseActor(this);
        }
    }

    /// <summary>Forgets everything that it was to do. Nobody is told.</summary>
    public virtual void ResetActionCommand()
    {
        _loopEnds = double.PositiveInfinity;
        _curActionCommand = null;
        _actionCommandQueue.Clear();
        DropActionTrigger();
        ForceEndLoop();
    }

    public virtual void SetBoolAnimatorParameter(int hash, bool value)
    {
        _boolParameters[hash] = value;
        animationController?.SetBool(hash, value);
    }

    public bool GetBoolAnimatorParameter(int hash) => _boolParameters.GetValueOrDefault(hash);

    public virtual void SetTrigger(int hash)
    {
        _actionTrigger = hash;
        animationController?.SetTrigger(hash);
    }

    public virtual void UpdateLowerState(LowerBodyState state)
    {
        if (_curLowerState == state)
        {
            return;
        }

        _curLowerState = state;
        SetLodTargets();
        if (state != LowerBodyState.Moving)
        {
            (IsWaitForMovement, _toSpeed) = (false, 0);
        }

        animationController?.SetInt(DefsAnimation.param_LowerState, (int)state);
    }

    /// <summary>Without sitting down or getting up.</summary>
    public void ForceUpdateLowerState(LowerBodyState state)
    {
        animationController?.SetTrigger(DefsAnimation.trigger_ForceLowerState);
        UpdateLowerState(state);
    }

    /// <summary>An action that the animation has not begun yet must not begin when it is over.</summary>
    private void DropActionTrigger()
    {
        if (_actionTrigger != 0)
        {
            animationController?.ResetTrigger(_actionTrigger);
            _actionTrigger = 0;
        }
    }

    private void StepAction()
    {
        if (TimeManager.Instance.time < _loopEnds)
        {
            return;
        }

        animationController?.SetTrigger(DefsAnimation.trigger_EndLoop);
        _loopEnds = double.PositiveInfinity;
        if (GetBoolAnimatorParameter(DefsAnimation.param_LowerIdle))
        {
            SetBoolAnimatorParameter(DefsAnimation.param_LowerIdle, false);
            _loopEnds = TimeManager.Instance.time + IdleEnds;
        }
        else if (_curActionCommand?.action == UpperBodyAction.Idle)
        {
            EndActionFromAnimation();
        }
    }
}
