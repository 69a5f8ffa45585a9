/// <summary>Lamps that come on at dusk, each switch at a slightly different moment.</summary>
public class LightSwitch : Component, IDayTimeUpdater
{
    internal List<PointLight> targetLights = [];

    /// <summary>Time of day; 1 is night.</summary>
    internal float nightThreshold = 0.6f;

    internal float randRange = 0.05f;

    /// <summary>Its windows light up with the lamps.</summary>
    internal MeshModel? targetRenderer;

    /// <summary>
    /// Drawn once in OnCreated, because OnStarted hands it to the material and compares the hour
    /// with it. With the default values it lies about 0.6, between 0.55 and 0.65.
    /// </summary>
    private float _randThreshold;

    public virtual void UpdateDayTime(float time) => _ToggleLight(time >= _randThreshold);

    protected virtual void _ToggleLight(bool enable)
    {
        foreach (var light in targetLights)
        {
            // The hour is reported again and again, but a lamp is written to only when its state
            // really changes.
            if (light.Enabled != enable)
            {
                light.Enabled = enable;
            }
        }
    }

    protected override void OnCreated() => _randThreshold = nightThreshold + Chance.Range(-randRange, randRange);

    protected override void OnStarted()
    {
        if (targetRenderer is not null && Array.Find(targetRenderer.Materials, static material => material.Name.Contains(Material.NightEmission, StringComparison.Ordinal)) is { } glow)
        {
            // The windows get the switch's own drawn threshold and not nightThreshold, so that
            // they keep step with these lamps.
            glow.Set("_NightThreshold", _randThreshold);
            glow.Set("_NightEdge", _randThreshold);
        }

        if (WeatherController.Instance is { } weather)
        {
            weather.AddDayTimeUpdater(this);
            // Sets the lamps for the present hour at once, without waiting for the next report.
            UpdateDayTime(weather.dayTime);
        }
    }

    protected override void OnDestroyed() => WeatherController.Instance?.RemoveDayTimeUpdater(this);
}
