namespace Tindra.Engine;

public sealed partial class Host
{
    private static int _kinds;
    private object?[] _own = new object?[64];

    /// <summary>The one <typeparamref name="T"/> of this run, made when it is first asked for: the place for what would be a static field if a process held one game only.</summary>
    public T Own<T>() where T : class, new()
    {
        var at = Kind<T>.Number;
        if (at < _own.Length && _own[at] is { } known)
        {
            return (T)known;
        }

        var made = new T();
        if (at >= _own.Length)
        {
            Array.Resize(ref _own, at * 2);
        }

        _own[at] = made;
        return made;
    }

    private static class Kind<T>
    {
        public static readonly int Number = Interlocked.Increment(ref _kinds) - 1;
    }
}
