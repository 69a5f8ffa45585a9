namespace Tindra.Content;

/// <summary>Motions that play anew whenever the object appears.</summary>
internal sealed class Replays(string motion) : Component
{
    private TweenPart[]? _parts;

    protected override void OnEnabled() => (_parts ??= Object.FindTweens(motion)).Restart();
}
