/// <summary>Lets the wind turn, and blow stronger and weaker.</summary>
public class RandomWind : Component
{
    // Wind hardly blows up or down.
    private const float Steep = 0.1f;

    internal WindZone? wind;
    internal float minWindForce = 0.1f, maxWindForce = 5, windForceWeight = 1;

    /// <summary>Seconds of game time.</summary>
    internal float minChangeInterval = 10, maxChangeInterval = 60;

    /// <summary>Share of the change that is left, each second.</summary>
    internal float changeSpeed = 5;

    private Vector3 _toDirection = Vector3.UnitZ;
    private float _toWindForce, _passedTime, _changeTime;

    protected override void OnStarted() => ChangeWind();

    protected override void OnUpdate()
    {
        var delta = TimeManager.Instance.deltaTime;
        var share = Math.Clamp(changeSpeed * delta, 0, 1);
        Object.Rotation = Turn.Look(Vector3.Lerp(Object.Forward, _toDirection, share), Object.Rotation);
        if (wind is { } zone)
        {
            zone.Strength = Maths.Lerp(zone.Strength, _toWindForce, share);
            if (WeatherController.Instance?.wind == zone)
            {
                // All that grows leans with it at once, not only when the hour changes.
                Scenery.Current.Values.Set("_Wind", new Vector4(zone.Wind, 0));
            }
        }

        _passedTime += delta;
        if (_passedTime >= _changeTime)
        {
            ChangeWind();
            _passedTime = 0;
        }
    }

    private void ChangeWind()
    {
        var along = Chance.InSphere() * new Vector3(1, Steep, 1);
        _toDirection = along == default ? Vector3.UnitZ : Vector3.Normalize(along);
        _toWindForce = Chance.Range(minWindForce, maxWindForce) * windForceWeight;
        _changeTime = Chance.Range(minChangeInterval, maxChangeInterval);
    }
}
