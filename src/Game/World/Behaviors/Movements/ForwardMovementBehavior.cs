using Brambleworks.Actor;

/// <summary>An arc that is walked.</summary>
public class ForwardMovementBehavior : BezierMovementBehavior
{
    private const float ShortestWalk = 0.1f;

    protected override void OnStart(BaseActor target, float duration)
    {
        target.UpdateLowerState(LowerBodyState.Moving);
        target.SetSpeed(destinationPivot is { } end ? Vector3.Distance(target.Object.Position, end.Position) / MathF.Max(ShortestWalk, duration) : 0);
        base.OnStart(target, duration);
    }

    protected override void OnEnd(BaseActor target)
    {
        base.OnEnd(target);
        target.SetSpeed(0);
        // Or whatever comes next would be done in the middle of a step.
        target.UpdateLowerState(LowerBodyState.Standing);
    }
}
