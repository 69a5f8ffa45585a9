using Brambleworks.Interaction;

namespace Brambleworks.Actor;

/// <summary>
/// The body of a special guest. It does not stroll like the others but walks rounds between spots of its own, and receives whoever comes by in its own way.
/// </summary>
public partial class VIPActor : BaseActor
{
    private ActionCommand? _skipped;

    public override InteractionType InteractionObejctType => InteractionType.VIPActor;

    /// <summary>Behaviors that belong to nobody's visit take part in what the guest itself does.</summary>
    public override void AddBehavior(ActionBehavior behavior)
    {
        if (behavior.isTargetBehavior)
        {
            base.AddBehavior(behavior);
        }
        else
        {
            _casterActorBehaviors.AddOnce(behavior);
        }
    }

    public override void OnEnableInteraction()
    {
        InteractiveObjectManager.Instance.AddVIPActor(this);
        Join();
    }

    public override void OnDisableInteraction() => InteractiveObjectManager.Instance.RemoveVIPActor(this);

    /// <summary>Moves are kept: its spots may lie anywhere.</summary>
    public override void SetCurrentNavGroupId(int groupId) => _curNavGroupId = groupId;

    public override void ForceNextAction()
    {
        if (Knows(DefsAnimation.param_LowerIdle) && GetBoolAnimatorParameter(DefsAnimation.param_LowerIdle))
        {
            SetBoolAnimatorParameter(DefsAnimation.param_LowerIdle, false);
            SetTrigger(DefsAnimation.trigger_EndLoop);
        }
        else
        {
            EndActionFromAnimation();
        }
    }

    /// <summary>What this body cannot do is passed over, once everything that was ordered with it is known.</summary>
    public override void SetTrigger(int hash)
    {
        if (Knows(hash))
        {
            base.SetTrigger(hash);
        }
        else
        {
            _skipped = ActionCommands.TryPeek(out var command) ? command : null;
        }
    }

    public override void _OnPlaySkillAnimation(IMessage message)
    {
        if (Knows(DefsAnimation.trigger_Skilling))
        {
            base._OnPlaySkillAnimation(message);
        }
    }

    /// <summary>A tool of its own is only seen while it is used.</summary>
    public override void AttachAccesory(AccessoryPart? part, bool playAnimation, bool isInstant)
    {
        base.AttachAccesory(part, playAnimation, isInstant);
        if (part?.pivot == AttachPivotType.Custom1)
        {
            SetVisibleAcionAccessory(false);
        }
    }

    /// <summary>Takes out the tool that it always carries, or puts it away.</summary>
    public void SetVisibleAcionAccessory(bool visible)
    {
        if (GetAttachPart(AttachPivotType.Custom1) is { } part && part.Alive())
        {
            part.Object.Active = visible;
        }
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        StepReception();
        if (_skipped is { } skipped)
        {
            _skipped = null;
            if (ActionCommands.TryPeek(out var command) && command == skipped)
            {
                EndActionFromAnimation();
            }
        }
    }

    private bool Knows(int hash) => animationController?.Has(hash) == true;
}
