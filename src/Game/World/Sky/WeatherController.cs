using Brambleworks;

/// <summary>Time of day and weather.</summary>
public partial class WeatherController : SingletonMB<WeatherController>
{
    private readonly List<IDayTimeUpdater> _updaters = [];

    internal WindZone? wind;

    /// <summary>Units per second.</summary>
    public Vector3 Wind => wind?.Wind ?? default;

    /// <summary>0 by day, 1 at night.</summary>
    public float dayTime { get; private set; }

    /// <summary>Share of the day after which evening begins.</summary>
    internal float changeSection = 0.25f;

    /// <summary>Seconds that a change of weather takes.</summary>
    internal float weatherChangeDuration = 1;

    public WeatherType currentWeatherType { get; private set; }

    /// <summary>The Game scene has just become the active one.</summary>
    public void LoadEnd() { }

    /// <summary>Before the Game scene is left.</summary>
    public void Reset() { }

    public void StartChangeWeather(WeatherType to) => currentWeatherType = to;

    /// <summary>Lets the time of day go on by itself, or holds it.</summary>
    public void OnOffUpdateTime(bool isOn) { }

    public void UpdateTime(float curTime)
    {
        dayTime = curTime;
        foreach (var updater in _updaters)
        {
            updater.UpdateDayTime(curTime);
        }
    }

    public void AddDayTimeUpdater(IDayTimeUpdater updater)
    {
        if (!_updaters.Contains(updater))
        {
            _updaters.Add(updater);
        }
    }

    public void RemoveDayTimeUpdater(IDayTimeUpdater updater) => _updaters.Remove(updater);
}
