/// <summary>Something that is shown again and again: taken from a pool, given back instead of destroyed.</summary>
public class BaseObject : Component
{
    private bool _isActivated;
    private BaseObejctPool? _instancePool;
    private Routine? _delayDespawn;

    public virtual bool IsActivated => _isActivated;

    public virtual bool IsDeactivated => !IsActivated;

    /// <summary>A time is set at which it goes.</summary>
    internal bool IsLeaving => _delayDespawn is { Ended: false };

    public virtual void OnSpawn(BaseObejctPool instancePool) => _instancePool = instancePool;

    /// <summary>Back to its pool, or away for good when it came from none.</summary>
    public virtual void Despawn()
    {
        _delayDespawn?.Stop();
        _delayDespawn = null;
        if (_instancePool is { } pool)
        {
            pool.Despawn(this);
        }
        else
        {
            Object.Destroy();
        }
    }

    /// <summary>The same after some seconds of game time. A later call takes the place of this one.</summary>
    public virtual void Despawn(float delaySecond)
    {
        _delayDespawn?.Stop();
        _delayDespawn = Run(_DelayDespawn(delaySecond));
    }

    protected override void OnCreated() => _isActivated = true;

    protected virtual IEnumerable<Wait> _DelayDespawn(float delay)
    {
        yield return new WaitForIngameSecond(delay);
        _delayDespawn = null;
        Despawn();
    }
}
