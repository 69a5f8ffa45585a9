/// <summary>Gives the pooled object that it stands beside back some time after it was shown, unless somebody else has set it a time.</summary>
public class DurableBaseObject : Component
{
    // Sixty sixtieths are a little less than one.
    private const double Tolerance = 1e-6;

    /// <summary>Seconds of game time.</summary>
    public float duration = 10;

    private BaseObject? _instance;
    private double _end;

    protected override void OnEnabled() => _end = TimeManager.Instance.time + duration;

    protected override void OnUpdate()
    {
        if (TimeManager.Instance.time >= _end - Tolerance && (_instance ??= Get<BaseObject>()) is { IsLeaving: false } instance)
        {
            instance.Despawn();
        }
    }
}
