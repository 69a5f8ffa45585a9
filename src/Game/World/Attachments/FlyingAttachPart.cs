/// <summary>Flies off on the wind when it is let go.</summary>
public class FlyingAttachPart : AttachPart
{
    private const float Upright = 2;

    /// <summary>Seconds of flight, in game time.</summary>
    internal float duration = 10;

    /// <summary>Units per second.</summary>
    internal float verticalSpeed = 1;

    /// <summary>The heavier, the less the wind takes it along.</summary>
    internal float weight = 1;

    private Routine? _flying;

    public override void Detach()
    {
        base.Detach();
        StopFlying();
        _flying = Run(Fly());
    }

    public override void Despawn()
    {
        StopFlying();
        base.Despawn();
    }

    protected override void OnEnabled() => StopFlying();

    private void StopFlying()
    {
        _flying?.Stop();
        _flying = null;
    }

    private IEnumerable<Wait> Fly()
    {
        for (var passed = 0f; passed < duration;)
        {
            var delta = TimeManager.Instance.deltaTime;
            passed += delta;
            var wind = WeatherController.Instance is { } weather ? weather.Wind : default;
            Object.Position += (wind / weight + new Vector3(0, verticalSpeed, 0)) * delta;
            Object.Rotation = Turn.Slerp(Object.Rotation, Turn.LookLevel(Object.Forward, Quaternion.Identity), Upright * delta);
            yield return Next.Frame;
        }

        _flying = null;
        Despawn();
    }
}
