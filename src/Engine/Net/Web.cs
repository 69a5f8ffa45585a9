namespace Tindra.Engine;

public sealed class Web
{
    internal void Answer() { }
}
