/// <summary>Pools by key. The key is the caller's, or the template's own id.</summary>
public class BaseObejctPoolManager<T> where T : BaseObject
{
    private readonly Dictionary<int, BaseObejctPool> _poolDic = [];
    private SceneObject _owner = null!;

    public void Init(SceneObject owner) => _owner = owner;

    public void RegistPool(T template, int defaultPoolSize, bool increasementable, int increasementSize) =>
        RegistPool(Key(template), template, defaultPoolSize, increasementable, increasementSize);

    /// <summary>A pool that is there already stays as it is.</summary>
    public void RegistPool(int key, T template, int defaultPoolSize, bool increasementable, int increasementSize)
    {
        if (!_poolDic.ContainsKey(key))
        {
            _poolDic.Add(key, BaseObejctPool.CreateInstancePool(_owner, template, defaultPoolSize, increasementable, increasementSize));
        }
    }

    public BaseObejctPool BaseRegistPool(T template, int defaultPoolSize, int increasementSize) =>
        BaseRegistPool(Key(template), template, defaultPoolSize, increasementSize);

    /// <summary>The key's pool; a new one may grow.</summary>
    public BaseObejctPool BaseRegistPool(int key, T template, int defaultPoolSize, int increasementSize)
    {
        RegistPool(key, template, defaultPoolSize, true, increasementSize);
        return _poolDic[key];
    }

    public bool IsRegistered(int key) => _poolDic.ContainsKey(key);

    public bool IsRegistered(T template) => IsRegistered(Key(template));

    public BaseObejctPool? GetRegisteredPool(int key) => _poolDic.GetValueOrDefault(key);

    public BaseObejctPool? GetRegisteredPool(T template) => GetRegisteredPool(Key(template));

    public void RemovePool(int key)
    {
        if (_poolDic.Remove(key, out var pool))
        {
            pool.RemovePool();
        }
    }

    public void RemovePool(T template) => RemovePool(Key(template));

    public void RemovePool(BaseObejctPool pool)
    {
        foreach (var (key, one) in _poolDic)
        {
            if (one == pool)
            {
                RemovePool(key);
                return;
            }
        }
    }

    /// <summary>Null for an unknown key, for an empty pool that may not grow, and for an instance of another kind.</summary>
    public U? Spawn<U>(int key) where U : BaseObject => GetRegisteredPool(key)?.Spawn() as U;

    public U? Spawn<U>(T template) where U : BaseObject => Spawn<U>(Key(template));

    public void DespawnAll()
    {
        foreach (var pool in _poolDic.Values)
        {
            pool.DespawnAll();
        }
    }

    /// <summary>Empties every pool and keeps it.</summary>
    public void Clear()
    {
        foreach (var pool in _poolDic.Values)
        {
            pool.RemovePool();
        }
    }

    public void RemoveAll()
    {
        Clear();
        _poolDic.Clear();
    }

    private static int Key(T template) => template.Object.Id;
}
