/// <summary>Hides what only the other kind of phone needs.</summary>
public class PlatformCheckComponent : Component
{
    internal bool _ios;

    protected override void OnStarted() => Object.Active = !_ios;
}
