/// <summary>Gives the pooled object that it stands beside back some time after it was shown.</summary>
public class DurableBaseObject : Component
{
    /// <summary>Seconds of game time.</summary>
    public float duration = 10;

    private BaseObject? _instance;

    protected override void OnEnabled() => (_instance ??= Get<BaseObject>())?.Despawn(duration);
}
