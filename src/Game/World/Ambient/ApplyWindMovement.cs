/// <summary>Gusts push something that hangs: a lantern, a sign.</summary>
public class ApplyWindMovement : Component
{
    internal TetheredBody? body;

    /// <summary>Seconds of game time between two gusts.</summary>
    internal float minInterval = 1, maxInterval = 3;

    private double _next = double.PositiveInfinity;

    protected override void OnStarted() => _next = TimeManager.Instance.time;

    protected override void OnUpdate()
    {
        if (TimeManager.Instance.time < _next)
        {
            return;
        }

        _next = TimeManager.Instance.time + Chance.Range(minInterval, maxInterval);
        if (WeatherController.Instance is { } weather)
        {
            body?.Push(weather.Wind);
        }
    }
}
