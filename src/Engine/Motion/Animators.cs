namespace Tindra.Engine;

public sealed class Animators
{
    internal void Step(double delta) => _ = delta;
}

public sealed class Films
{
    internal void Step(double delta) => _ = delta;
}
