/*
 * Replaces the plain movement loop of the base with one that also turns the body and ends the
 * animation's loop shortly before the arc is over. The arc itself still comes from Aim and
 * _UpdateMove.
 */
using Brambleworks;
using Brambleworks.Actor;

/// <summary>A jump. It decides how long the action lasts, and lets the animation land in time.</summary>
public class JumpMovementBehavior : BezierMovementBehavior
{
    private const float LandingShare = 0.3f;

    /// <summary>Turns on the way to how the destination stands.</summary>
    internal bool followDestinationDirection;

    protected override IEnumerable<Wait> _PlayMoavableAction(float duration, BaseActor target)
    {
        Aim(target);
        var (passed, hasLanded, body) = (0f, false, target.Object);
        // The landing takes at most the last 0.3 of the way: a jump of 2 seconds lands at 1.4, or
        // later if the end animation is shorter than 0.6.
        var landing = duration - MathF.Min(LandingShare * duration, DefsAnimation.jumpEndAnimationLength);
        PluginUtil.AttachTransformSetWorldScaleInit(body, destinationPivot);
        while (passed <= duration)
        {
            passed += TimeManager.Instance.deltaTime;
            var ratio = duration > 0 ? Math.Clamp(passed / duration, 0, 1) : 1;
            _UpdateMove(ratio, target);
            if (followDestinationDirection && destinationPivot is { } end)
            {
                body.Rotation = Turn.Slerp(body.Rotation, end.Rotation, ratio);
            }

            if (!hasLanded && passed >= landing)
            {
                hasLanded = true;
                target.ForceEndLoop();
            }

            yield return Next.Frame;
            if (!target.Alive())
            {
                yield break;
            }
        }

        // A negative duration never enters the loop above, yet the animation must still be let out
        // of its own.
        if (!hasLanded)
        {
            target.ForceEndLoop();
        }
    }
}
