namespace Tindra.Engine;

/// <summary>Who is told when something happens. What the content wrote stays; what the game added can be taken away one by one or all together.</summary>
public sealed class Signal<T>
{
    // Replaced as a whole, so that listeners may come and go while they are called.
    private Action<T>[] _authored = [];
    private Action<T>[] _added = [];

    public int Count => _authored.Length + _added.Length;

    /// <summary>For content: survives <see cref="Clear"/>.</summary>
    public void Always(Action<T> listener) => _authored = [.. _authored, listener];

    public void Add(Action<T> listener) => _added = [.. _added, listener];

    public void Remove(Action<T> listener)
    {
        if (Array.IndexOf(_added, listener) is >= 0 and var at)
        {
            _added = [.. _added[..at], .. _added[(at + 1)..]];
        }
    }

    public void Clear() => _added = [];

    public void Raise(T value)
    {
        var (authored, added) = (_authored, _added);
        foreach (var listener in authored)
        {
            listener(value);
        }

        foreach (var listener in added)
        {
            listener(value);
        }
    }
}

/// <inheritdoc cref="Signal{T}"/>
public sealed class Signal
{
    private Action[] _authored = [];
    private Action[] _added = [];

    public int Count => _authored.Length + _added.Length;

    /// <inheritdoc cref="Signal{T}.Always"/>
    public void Always(Action listener) => _authored = [.. _authored, listener];

    public void Add(Action listener) => _added = [.. _added, listener];

    public void Remove(Action listener)
    {
        if (Array.IndexOf(_added, listener) is >= 0 and var at)
        {
            _added = [.. _added[..at], .. _added[(at + 1)..]];
        }
    }

    public void Clear() => _added = [];

    public void Raise()
    {
        var (authored, added) = (_authored, _added);
        foreach (var listener in authored)
        {
            listener();
        }

        foreach (var listener in added)
        {
            listener();
        }
    }
}
