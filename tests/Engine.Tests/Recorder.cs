/*
 * Appends the name of its object and one sign for each hook to a list handed in by the test.
 * Recorders that share a list show the order of hooks across objects.
 */
namespace Tindra.Tests;

/// <summary>Writes down which hooks it hears, with the name of its object.</summary>
internal sealed class Recorder(List<string> heard) : Component
{
    public Action<Recorder>? WhenEnabled { get; init; }

    public Action<Recorder>? WhenDisabled { get; init; }

    protected internal override void OnCreated() => heard.Add($"{Object.Name}+");

    protected internal override void OnEnabled()
    {
        // The test's action goes first, so hooks that it sets off are written down before this
        // one.
        WhenEnabled?.Invoke(this);
        heard.Add($"{Object.Name}^");
    }

    protected internal override void OnDisabled()
    {
        WhenDisabled?.Invoke(this);
        heard.Add($"{Object.Name}v");
    }

    protected internal override void OnStarted() => heard.Add($"{Object.Name}s");

    protected internal override void OnUpdate() => heard.Add($"{Object.Name}u");

    protected internal override void OnDestroyed() => heard.Add($"{Object.Name}x");
}
