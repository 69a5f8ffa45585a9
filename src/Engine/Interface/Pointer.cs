/*
 * Takes a host without keeping it; delivering has no effect.
 */
namespace Tindra.Engine;

public sealed class Pointer
{
    internal Pointer(Host host) => _ = host;

    internal void Deliver() { }
}
