using Brambleworks.Actor;

/// <summary>Moves a traveler while it does something.</summary>
public abstract class MovableActorBehavior : TargetActionBehavior
{
    private Routine? _playingMovableAction;

    protected override void OnStart(BaseActor target, float duration) => StartMoving(duration, target);

    /// <summary>Whatever is left of the way is skipped.</summary>
    protected override void OnEnd(BaseActor target)
    {
        StopMoving();
        _UpdateMove(1, target);
    }

    protected void StartMoving(float duration, BaseActor target)
    {
        StopMoving();
        target.LeaveSeat();
        _playingMovableAction = Run(_PlayMoavableAction(duration, target));
    }

    protected void StopMoving()
    {
        _playingMovableAction?.Stop();
        _playingMovableAction = null;
    }

    protected virtual IEnumerable<Wait> _PlayMoavableAction(float duration, BaseActor target)
    {
        for (var passed = 0f; passed <= duration;)
        {
            passed += TimeManager.Instance.deltaTime;
            _UpdateMove(duration > 0 ? Math.Clamp(passed / duration, 0, 1) : 1, target);
            yield return Next.Frame;
            if (!target.Alive())
            {
                yield break;
            }
        }

        _UpdateMove(1, target);
    }

    /// <param name="ratio">0 at the start, 1 at the end.</param>
    /// <param name="target">Who is moved.</param>
    protected virtual void _UpdateMove(float ratio, BaseActor target) { }
}
