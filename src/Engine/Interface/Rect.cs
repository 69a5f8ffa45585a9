/*
 * Layout takes a host without keeping it; running has no effect.
 */
namespace Tindra.Engine;

public sealed class Rect
{
    internal void ChangedLayout() { }
}

public sealed class Layout
{
    internal Layout(Host host) => _ = host;

    internal void Run() { }
}

public sealed class Overlay;
