namespace Tindra.Engine;

public sealed class Stores : IDisposable
{
    internal Stores(Host host) => _ = host;

    public void Flush() { }

    public void Dispose() { }

    internal void Step() { }
}
