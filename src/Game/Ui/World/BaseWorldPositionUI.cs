/// <summary>A layer of elements that float over the world: it owns their pool and moves them once the camera has moved.</summary>
public abstract class BaseWorldPositionUI : Component, IGameRoutineLateUpdate
{
    /// <summary>Where those in use stand.</summary>
    internal SceneObject _graphicContainer = null!;
    internal UIObjectPool? _graphicPool;

    public virtual void Execute(float fElapsed) => _graphicPool?.Execute(fElapsed);

    public void _ReturnGraphicSlot(IPoolObject poolObject) => _graphicPool?.ReturnObject(poolObject);

    protected virtual void _Init() { }

    protected virtual void _Remove() { }

    /// <summary>Begins to listen.</summary>
    protected abstract void _InitEvent();

    protected abstract void _RemoveEvent();

    /// <summary>An element from the pool, shown.</summary>
    protected virtual T _GetGraphicSlot<T>() where T : Component, IPoolObject => _graphicPool!.GetObject<T>(_graphicContainer);

    protected override void OnStarted()
    {
        GamePlayManager.Instance.AddRegistRoutine(this);
        _Init();
        _InitEvent();
    }

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        _Remove();
        _RemoveEvent();
    }
}
