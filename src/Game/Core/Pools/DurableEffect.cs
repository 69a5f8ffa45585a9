/// <summary>A pooled effect that gives itself back some time after it was shown.</summary>
public class DurableEffect : BaseObject
{
    /// <summary>Seconds of game time.</summary>
    public float duration = 10;

    protected override void OnEnabled() => Despawn(duration);
}
