namespace Brambleworks;

/// <summary>Keeps instances of a template for later instead of making and destroying them.</summary>
public class ObjectPool<T> where T : Component
{
    private readonly List<T> _spawnedPool = [];
    private readonly Queue<T> _despawnedQueue = [];
    private SceneObject _owner = null!;
    private T _prefab = null!;
    private int _defaultPoolSize;
    private bool _increasementable;
    private int _increasementSize;

    public T Prefab => _prefab;

    /// <summary>Handed out and idle ones together.</summary>
    public int PoolCount => _spawnedPool.Count + _despawnedQueue.Count;

    /// <param name="owner">Parent of the idle ones.</param>
    /// <param name="template">What new ones are copied from.</param>
    /// <param name="defaultPoolSize">How many are made now.</param>
    /// <param name="increasementable">Whether more may be made when none is idle.</param>
    /// <param name="increasementSize">How many more at once.</param>
    public void InitPool(SceneObject owner, T template, int defaultPoolSize, bool increasementable, int increasementSize)
    {
        (_owner, _prefab) = (owner, template);
        (_defaultPoolSize, _increasementable, _increasementSize) = (defaultPoolSize, increasementable, increasementSize);
        IncreasePoolInstance(_defaultPoolSize);
    }

    /// <summary>The instance that was idle for the longest time, switched on; null when there is none and the pool may not grow.</summary>
    public virtual T? Spawn()
    {
        var instance = TakeIdle();
        if (instance is null && _increasementable)
        {
            IncreasePoolInstance(_increasementSize);
            instance = TakeIdle();
        }

        if (instance is not null)
        {
            _spawnedPool.Add(instance);
            instance.Object.Active = true;
        }

        return instance;
    }

    public void IncreasePoolInstance(int count)
    {
        for (var i = 0; i < count; i++)
        {
            Despawn(_prefab.Copy());
        }
    }

    /// <summary>Takes an instance back. One from elsewhere joins the pool.</summary>
    public void Despawn(T instance)
    {
        _spawnedPool.Remove(instance);
        _AddToDespawnQueue(instance);
    }

    public void DespawnAll(Action<T>? eachAction = null)
    {
        foreach (var instance in _spawnedPool)
        {
            eachAction?.Invoke(instance);
            _AddToDespawnQueue(instance);
        }

        _spawnedPool.Clear();
    }

    /// <summary>Destroys every instance. The pool can grow again.</summary>
    public void RemovePool()
    {
        DespawnAll();
        while (TakeIdle() is { } instance)
        {
            instance.Object.DestroyNow();
        }
    }

    /// <summary>Idle ones may have been destroyed with the scene they were in.</summary>
    private T? TakeIdle()
    {
        while (_despawnedQueue.TryDequeue(out var instance))
        {
            if (instance.Alive())
            {
                return instance;
            }
        }

        return null;
    }

    private void _AddToDespawnQueue(T instance)
    {
        if (!instance.Alive())
        {
            return;
        }

        var one = instance.Object;
        if (one.Parent != _owner)
        {
            one.SetParent(_owner);
            one.ResetPlacement();
        }

        one.Active = false;
        if (!_despawnedQueue.Contains(instance))
        {
            _despawnedQueue.Enqueue(instance);
        }
    }
}
