namespace Tindra.Engine;

/// <summary>Who is told when something happens. What the content wrote stays; what the game added can be taken away one by one or all together.</summary>
public abstract class Listeners<TCall> where TCall : Delegate
{
    /// <summary>Replaced as a whole, so that listeners may come and go while they are called.</summary>
    private protected TCall[] Authored { get; private set; } = [];

    /// <inheritdoc cref="Authored"/>
    private protected TCall[] Added { get; private set; } = [];

    public int Count => Authored.Length + Added.Length;

    /// <summary>For content: survives <see cref="Clear"/>.</summary>
    public void Always(TCall listener) => Authored = [.. Authored, listener];

    public void Add(TCall listener) => Added = [.. Added, listener];

    public void Remove(TCall listener)
    {
        if (Array.IndexOf(Added, listener) is >= 0 and var at)
        {
            Added = [.. Added[..at], .. Added[(at + 1)..]];
        }
    }

    public void Clear() => Added = [];
}

/// <summary>Something happened.</summary>
public sealed class Signal : Listeners<Action>
{
    public void Raise()
    {
        var (authored, added) = (Authored, Added);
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

/// <summary>Something happened, and there is a value to tell.</summary>
public sealed class Signal<T> : Listeners<Action<T>>
{
    public void Raise(T value)
    {
        var (authored, added) = (Authored, Added);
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
