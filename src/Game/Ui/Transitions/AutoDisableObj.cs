/// <summary>Switches itself off some seconds after it was switched on: short notices and effects.</summary>
public class AutoDisableObj : Component
{
    internal float _delay = 1;
    private Sequence? _seq;

    protected override void OnEnabled()
    {
        _seq?.Kill();
        _seq = this.Sequence().Interval(_delay).Call(() => Object.Active = false);
    }

    protected override void OnDisabled()
    {
        _seq?.Kill();
        // Also when something above it was switched off: it must not come back with it.
        Object.Active = false;
    }
}

/// <summary>Plays its authored motions each time.</summary>
public class AutoDisableObj_Tween : AutoDisableObj
{
    private List<TweenPart>? _tweens;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _tweens ??= Object.AllBelow<TweenPart>(withInactive: false);
        _tweens.ForEach(static tween => tween.Restart());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _tweens?.ForEach(static tween => tween.Pause());
    }
}
