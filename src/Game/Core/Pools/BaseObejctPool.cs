using Brambleworks;

/// <summary>A pool whose instances know it, so that they can give themselves back.</summary>
public class BaseObejctPool : ObjectPool<BaseObject>
{
    public static BaseObejctPool CreateInstancePool(SceneObject parent, BaseObject template, int defaultPoolSize, bool increasementable, int increasementSize)
    {
        var pool = new BaseObejctPool();
        pool.InitPool(parent, template, defaultPoolSize, increasementable, increasementSize);
        return pool;
    }

    public override BaseObject? Spawn()
    {
        var instance = base.Spawn();
        instance?.OnSpawn(this);
        return instance;
    }

    public T? Spawn<T>() where T : BaseObject => Spawn() as T;
}
