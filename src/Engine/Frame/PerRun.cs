using System.Runtime.CompilerServices;

namespace Tindra.Engine;

/// <summary>A value that each run of the game has for itself. It may stand in a static readonly field: the value hangs on the <see cref="Host"/> and goes with it.</summary>
public sealed class PerRun<T>(Func<T> first)
{
    private readonly ConditionalWeakTable<Host, StrongBox<T>> _values = [];

    public T Value
    {
        get => Box.Value!;
        set => Box.Value = value;
    }

    private StrongBox<T> Box => _values.GetValue(Host.Current, _ => new StrongBox<T>(first()));
}
