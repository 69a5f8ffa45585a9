namespace Tindra.Engine;

public sealed class Voices : IDisposable
{
    public void Dispose() { }

    internal void Step(double elapsed) => _ = elapsed;
}
