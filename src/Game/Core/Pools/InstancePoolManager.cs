using Brambleworks;

/// <summary>
/// The pools of the Game scene. Whoever needs copies calls <see cref="RegistPool(BaseObject, int, bool, int)"/>, which leaves a pool that is there as it is, then
/// <see cref="Spawn{T}(BaseObject)"/> for each one, and <see cref="BaseObject.Despawn()"/> to give it back. Idle ones stand below this object.
/// </summary>
public class InstancePoolManager : Singleton<InstancePoolManager>
{
    private readonly BaseObejctPoolManager<BaseObject> _instancePool = new();

    public void RegistPool(BaseObject template, int defaultPoolSize, bool increasementable, int increasementSize) =>
        _instancePool.RegistPool(template, defaultPoolSize, increasementable, increasementSize);

    public void RegistPool(int key, BaseObject template, int defaultPoolSize, bool increasementable, int increasementSize) =>
        _instancePool.RegistPool(key, template, defaultPoolSize, increasementable, increasementSize);

    public BaseObejctPool BaseRegistPool(BaseObject template, int defaultPoolSize, int increasementSize) =>
        _instancePool.BaseRegistPool(template, defaultPoolSize, increasementSize);

    public BaseObejctPool BaseRegistPool(int key, BaseObject template, int defaultPoolSize, int increasementSize) =>
        _instancePool.BaseRegistPool(key, template, defaultPoolSize, increasementSize);

    public bool IsRegistered(int key) => _instancePool.IsRegistered(key);

    public bool IsRegistered(BaseObject template) => _instancePool.IsRegistered(template);

    public BaseObejctPool? GetRegisteredPool(int key) => _instancePool.GetRegisteredPool(key);

    public BaseObejctPool? GetRegisteredPool(BaseObject template) => _instancePool.GetRegisteredPool(template);

    public void RemovePool(int key) => _instancePool.RemovePool(key);

    public void RemovePool(BaseObject template) => _instancePool.RemovePool(template);

    public void RemovePool(BaseObejctPool pool) => _instancePool.RemovePool(pool);

    public T? Spawn<T>(int key) where T : BaseObject => _instancePool.Spawn<T>(key);

    public T? Spawn<T>(BaseObject template) where T : BaseObject => _instancePool.Spawn<T>(template);

    public void DespawnAll() => _instancePool.DespawnAll();

    public void RemoveAll() => _instancePool.RemoveAll();

    protected override void OnAttached() => _instancePool.Init(Object);
}
