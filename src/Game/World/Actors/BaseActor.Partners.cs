using Brambleworks.Interaction;

namespace Brambleworks.Actor;

/// <summary>Whom a traveler has to do with, and how it is let go.</summary>
public partial class BaseActor
{
    private readonly Dictionary<IInteractiveElement, double> _lastInteractions = [];
    private protected readonly List<ActionBehavior> _casterActorBehaviors = [];
    private protected IInteractiveElement? _interacted;
    private protected BaseSpot? _interactedSpot;
    private bool _enableInteractionBounding;

    /// <summary>It is called away: whoever releases it meanwhile sends it nowhere.</summary>
    private protected bool _isCalledAway;

    public override bool IsInteractable => _isWandering || _interacted is null;

    /// <summary>It is busy at a spot.</summary>
    public bool IsOrderAction => !_isWandering && _interacted is not null and not BaseActor;

    /// <summary>The two have to do with each other from now on.</summary>
    public override bool ReserveInteraction(BaseActor actor)
    {
        (_interacted, actor._interacted) = (actor, this);
        return true;
    }

    public bool ReserveInteraction(IInteractiveElement element)
    {
        _interacted = element;
        return true;
    }

    public virtual bool ReserveInteraction(BaseSpot spot)
    {
        StopWandering();
        SetLastInteracted(spot);
        EnableInteractionBounding(false);
        return true;
    }

    /// <summary>Whom the traveler will remember when it is released.</summary>
    public void SetLastInteracted(BaseSpot spot) => _interacted = _interactedSpot = spot;

    /// <summary>Leaves the partner and goes on: to where it was going, or wherever it likes.</summary>
    public override void Release()
    {
        Remember();
        (_interacted, _interactedSpot) = (null, null);
        LeaveSeat();
        GoHome();
        if (_isCalledAway)
        {
            return;
        }

        if (_moveCommandStack.Count == 0)
        {
            PlayWandering();
        }
        else
        {
            StartMove();
        }
    }

    /// <summary>The other one has done what it came for.</summary>
    public override void ReleaseActor(BaseActor actor)
    {
        EnableInteractionBounding(true);
        actor.Release();
    }

    /// <summary>Ends everything at once. Whoever calls says what comes next.</summary>
    public void Reset()
    {
        LetPartnerGo();
        ResetMoveCommand();
        animationController?.SetBool(DefsAnimation.param_LowerIdle, false);
        animationController?.ResetTrigger(DefsAnimation.trigger_EndInternalLoop);
        _actionCommandQueue.Clear();
        EndActionFromAnimation();
        _curActionCommand = null;
        DetachActionPartAll();
        DespawnAttachedAll();
        ForceUpdateLowerState(LowerBodyState.Standing);
        DropActionTrigger();
        animationController?.SetTrigger(DefsAnimation.trigger_Reset);
    }

    /// <summary>Whether it may use something (again) now.</summary>
    public bool CheckinteractionInterval(InteractiveObject target)
    {
        if (target is BaseActor other && (other.InteractionObejctType == InteractionType.VIPActor ? !other.EnableActorInteraction : !other.IsNewbie))
        {
            return false;
        }

        return !_lastInteractions.TryGetValue(target, out var until) || until <= TimeManager.Instance.time;
    }

    /// <summary>For newcomers: whether others notice them.</summary>
    public virtual void EnableInteractionBounding(bool enable)
    {
        if (IsNewbie)
        {
            LetNotice(enable);
        }
    }

    protected void LetNotice(bool enable)
    {
        if (_enableInteractionBounding == enable)
        {
            return;
        }

        _enableInteractionBounding = enable;
        if (enable)
        {
            InteractiveObjectManager.Instance.AddInteractiveBoundingObject(this);
        }
        else
        {
            InteractiveObjectManager.Instance.RemoveInteractiveBoundingObject(this);
        }
    }

    public void _OnStartCasterAction(BaseActor caster, UpperBodyAction action, float duration)
    {
        foreach (var behavior in _casterActorBehaviors)
        {
            behavior.OnStartAction(caster, action, duration);
        }
    }

    public void _OnEndCasterAction(BaseActor caster, UpperBodyAction action)
    {
        foreach (var behavior in _casterActorBehaviors)
        {
            behavior.OnEndAction(caster, action);
        }
    }

    /// <summary>The partner drops its hold first, or a seat would stay taken by somebody who left.</summary>
    private void LetPartnerGo()
    {
        _isCalledAway = true;
        try
        {
            _interacted?.ForceReleaseActor(this);
            if (_interacted is not null)
            {
                Release();
            }

            Stop();
        }
        finally
        {
            _isCalledAway = false;
        }
    }

    /// <summary>It does not come back there for as long as if it had just been there.</summary>
    internal void Leave(BaseSpot spot)
    {
        _lastInteractions[spot] = TimeManager.Instance.time + spot.InteractionInterval;
        GiveUp(spot);
    }

    private void Remember()
    {
        if (_interacted is not { InteractionInterval: > 0 } partner)
        {
            return;
        }

        var likes = _interactedSpot is { } spot && PrivateData is { } data && Array.IndexOf(data.tableData.likeTags, spot.favoriteTag) >= 0;
        var weight = likes ? CSVDataManager.Instance.constantData.order_action_cooltime_weight_by_like : 1;
        _lastInteractions[partner] = TimeManager.Instance.time + (double)weight * partner.InteractionInterval;
    }
}
