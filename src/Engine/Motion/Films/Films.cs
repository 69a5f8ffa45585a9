namespace Tindra.Engine;

public sealed class Films
{
    internal void Step(double delta) => _ = delta;
}
