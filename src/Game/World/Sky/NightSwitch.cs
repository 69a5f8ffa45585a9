/// <summary>Shows something at night.</summary>
public class NightSwitch : Component, IDayTimeUpdater
{
    internal SceneObject? targetObject;

    /// <summary>From this time of day on; 1 is night.</summary>
    internal float nightThreshold = 0.9f;

    public void UpdateDayTime(float time)
    {
        // The comparison with the threshold comes first, and 0.9 itself counts as night. Active is
        // written only when it has to change.
        if (targetObject is not null && targetObject.Active != time >= nightThreshold)
        {
            targetObject.Active = time >= nightThreshold;
        }
    }

    protected override void OnEnabled()
    {
        if (WeatherController.Instance is { } weather)
        {
            weather.AddDayTimeUpdater(this);
            // The day rests between its steps, so without this call the object would keep an
            // outdated state until the next one.
            UpdateDayTime(weather.dayTime);
        }
    }

    protected override void OnDisabled() => WeatherController.Instance?.RemoveDayTimeUpdater(this);
}
