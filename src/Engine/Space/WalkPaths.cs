/*
 * Two types whose methods do nothing and keep no state.
 */
namespace Tindra.Engine;

public sealed class WalkPaths
{
    internal void Answer() { }
}

public sealed class Contacts
{
    internal Contacts(Host host) => _ = host;

    internal void Step() { }
}
