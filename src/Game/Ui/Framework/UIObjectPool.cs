/// <summary>Keeps the rows of a list and the icons of an effect layer for their next use. The owning screen steps it.</summary>
public class UIObjectPool : Component
{
    /// <summary>What is copied, hidden itself.</summary>
    internal SceneObject _originObject = null!;

    private readonly List<IPoolObject> _activeList = [];
    private readonly List<IPoolObject> _deactiveList = [];

    public List<IPoolObject> GetActiveList => _activeList;

    public void SetOriginObject(SceneObject obj) => _originObject = obj;

    public T GetObject<T>()
    {
        IPoolObject element;
        if (_deactiveList.Count > 0)
        {
            element = _deactiveList[0];
            _deactiveList.RemoveAt(0);
        }
        else
        {
            element = _originObject.Copy(Object).Get<IPoolObject>() ?? throw new InvalidOperationException($"{_originObject.Path} is nothing for a pool");
        }

        _activeList.Add(element);
        return (T)element;
    }

    /// <summary>Shown below another object until it comes back.</summary>
    public T GetObject<T>(SceneObject parent) where T : Component
    {
        var element = GetObject<T>();
        element.Object.SetParent(parent);
        element.Object.Active = true;
        return element;
    }

    /// <summary>Nothing for an element that is not in use.</summary>
    public void ReturnObject(IPoolObject obj)
    {
        if (_activeList.Remove(obj))
        {
            _deactiveList.Add(obj);
            obj.ReturnObject(Object);
        }
    }

    public void ReturnAll()
    {
        while (_activeList.Count > 0)
        {
            ReturnObject(_activeList[0]);
        }
    }

    public void Execute(float fElapsed)
    {
        for (var i = 0; i < _activeList.Count;)
        {
            var element = _activeList[i];
            element.Execute(fElapsed);
            // One that went back to the pool meanwhile has left its place to the next.
            i += i < _activeList.Count && _activeList[i] != element ? 0 : 1;
        }
    }

    public void RemoveAll()
    {
        Remove(_activeList);
        Remove(_deactiveList);
    }

    protected override void OnStarted()
    {
        if (_originObject is not null)
        {
            _originObject.Active = false;
        }
    }

    protected override void OnDestroyed() => RemoveAll();

    private static void Remove(List<IPoolObject> elements)
    {
        for (var i = elements.Count - 1; i >= 0; i--)
        {
            elements[i].Remove();
        }

        elements.Clear();
    }
}
