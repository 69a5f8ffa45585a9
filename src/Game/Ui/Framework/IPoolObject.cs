/// <summary>A row or icon that a list takes from its pool and gives back.</summary>
public interface IPoolObject
{
    void Execute(float fElapsed);

    /// <summary>Destroys the element.</summary>
    void Remove();

    /// <summary>Hides the element and moves it under the pool.</summary>
    void ReturnObject(SceneObject parent);
}
