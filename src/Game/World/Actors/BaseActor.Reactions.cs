using Brambleworks.Interaction;
using Brambleworks.Sound;

namespace Brambleworks.Actor;

/// <summary>How a traveler answers to what the player does. Whoever is busy goes on with it.</summary>
public partial class BaseActor
{
    public virtual void _OnPlaySkillAnimation(IMessage message)
    {
        if (_isWandering && message is Message.DeactiveUseSkill { SkillElement: { } skill } && skill.ownerId == actorId)
        {
            React(DefsAnimation.trigger_Skilling);
        }
    }

    /// <summary>Gets something to eat.</summary>
    public void StartFeedMaterial(int materialId)
    {
        if (_isWandering)
        {
            React(DefsAnimation.trigger_Feed);
            animationController?.SetInt(DefsAnimation.param_Material, materialId);
        }
    }

    /// <summary>Two hearts rise over its head.</summary>
    public void ShowDoubleHeartEffect()
    {
        // On a hidden body they would never end.
        if (Object.IsLive && InteractiveObjectManager.Instance.GetEmotionObject(EmotionType.DoubleHeart) is { } hearts)
        {
            AttachObject(hearts, AttachPivotType.Head);
        }
    }

    /// <summary>Steps are heard only from the traveler that the camera follows.</summary>
    public void PlayFootStepEffect()
    {
        if (footStepEffectTemplate is not { } template || !CameraManager.CheckInstance
            || CameraManager.Instance.targetViewController is not { IsTargetView: true } view || view.targetActor != this)
        {
            return;
        }

        if (InstancePoolManager.Instance.Spawn<BaseObject>(template) is { } step)
        {
            step.Object.SetParent(null);
            step.Object.Position = Object.Position;
            step.Get<AmbientAudioController>()?.Play();
        }
    }

    /// <summary>The animation sends it wandering again when it ends.</summary>
    private void React(int trigger)
    {
        StopWandering();
        _toSpeed = 0;
        UpdateLowerState(LowerBodyState.Standing);
        animationController?.SetTrigger(trigger);
    }
}
