using Brambleworks.Actor;

/// <summary>Does one thing some time after an action began. A later beginning takes the place of an earlier one.</summary>
public abstract class DelayedBehavior : TargetActionBehavior
{
    /// <summary>Seconds of game time.</summary>
    internal float delay;

    private Routine? _pending;

    protected override void OnStart(BaseActor target, float duration)
    {
        _pending?.Stop();
        _pending = null;
        if (delay <= 0)
        {
            Act(target);
        }
        else if (Object.IsLive)
        {
            _pending = Run(ActLater(target));
        }
    }

    protected abstract void Act(BaseActor actor);

    private IEnumerable<Wait> ActLater(BaseActor actor)
    {
        yield return new WaitForIngameSecond(delay);
        _pending = null;
        if (actor.Alive())
        {
            Act(actor);
        }
    }
}
