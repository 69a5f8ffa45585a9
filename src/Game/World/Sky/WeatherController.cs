using Brambleworks;

/// <summary>The slow day, and the weather. Both color sun, sky, air and water; whoever changes with the hour is told.</summary>
public partial class WeatherController : SingletonMB<WeatherController>
{
    /// <summary>How far one step of the day goes.</summary>
    internal float changeSection = 0.25f;

    // Seconds of game time.
    internal float changeDuration = 1;
    internal float ChangeTimeThreshold = 60;
    internal float weatherChangeDuration = 1;

    internal float totalDayTime = 1;

    /// <summary>One for each weather.</summary>
    internal List<WeatherElement> weatherElementList = [];

    internal Sun? directionalLight;
    internal SceneObject? directionalLightPivot;

    /// <summary>Yaw of the sun by day and at night, in degrees.</summary>
    internal float startYAngle = 180;
    internal float endYAngle;

    internal WindZone? wind;

    private readonly Dictionary<WeatherType, WeatherElement> _weatherElements = [];
    private readonly List<IDayTimeUpdater> _dayTimeUpdaters = [];
    private WeatherElement? _currentWeatherElements;
    private WeatherType _currentWeatherType;
    private Material? _originSkyBox;
    private Material? _dummySkyBox;

    /// <summary>0 by day, 1 at night.</summary>
    public float dayTime { get; internal set; }

    /// <summary>The settled weather: while it changes, the old one.</summary>
    public WeatherType CurrentWeartherType => _currentWeatherType;

    /// <summary>Units per second.</summary>
    public Vector3 Wind => wind?.Wind ?? default;

    private static Scenery World => Scenery.Current;

    /// <summary>The Game scene has just become the active one. It is always sunny then.</summary>
    public void LoadEnd()
    {
        Init();
        _originSkyBox = World.Sky;
        World.Sky = _dummySkyBox = _originSkyBox.Copy();
        _SetWeatherData(WeatherType.Sunny);
        UpdateTime(dayTime);
        if (IsDayGoingOn)
        {
            OnOffUpdateTime(true);
        }
    }

    public void Init()
    {
        LoadTime();
        foreach (var element in weatherElementList)
        {
            element.PrepareResource();
            _weatherElements[element.weatherType] = element;
        }
    }

    /// <summary>Before the Game scene is left.</summary>
    public void Reset()
    {
        _weatherElements.Clear();
        if (_originSkyBox is not null && World.Sky == _dummySkyBox)
        {
            World.Sky = _originSkyBox;
        }

        _dummySkyBox = null;
    }

    /// <summary>Shows a time of day; the day itself does not move.</summary>
    public void UpdateTime(float curTime)
    {
        var t = curTime / totalDayTime;
        if (_currentWeatherElements is { } look)
        {
            Paint(look, t);
        }

        World.Sky.Set("_DayTime", t);
        World.Values.Set("_NightFade", t);
        if (wind is not null)
        {
            World.Values.Set("_Wind", new Vector4(Wind, 0));
        }

        for (var i = 0; i < _dayTimeUpdaters.Count; i++)
        {
            _dayTimeUpdaters[i].UpdateDayTime(t);
        }
    }

    public void ForceUpdate()
    {
        if (_currentWeatherElements is null)
        {
            _SetWeatherData(WeatherType.Sunny);
        }

        UpdateTime(dayTime);
    }

    public void AddDayTimeUpdater(IDayTimeUpdater updater) => _dayTimeUpdaters.AddOnce(updater);

    public void RemoveDayTimeUpdater(IDayTimeUpdater updater) => _dayTimeUpdaters.Remove(updater);

    protected override void OnDestroyed()
    {
        Reset();
        base.OnDestroyed();
    }

    private void Paint(WeatherElement look, float t)
    {
        if (directionalLight is not null)
        {
            directionalLight.Color = Now(static look => look.directionalLightColor);
            if (directionalLightPivot is not null)
            {
                directionalLightPivot.Rotation = Turn.Euler(0, float.Lerp(startYAngle, endYAngle, t), 0);
            }
        }

        if (World.Fog)
        {
            World.FogColor = Now(static look => look.fogColor);
        }

        var ambient = Now(static look => look.ambientColor);
        World.Ambient = ambient;
        World.Values.Set("_AmbientColor", ambient.ToLinear());
        World.Values.Set("_ShallowWaterColor", Now(static look => look.waterShallowColor).ToLinear());
        World.Values.Set("_DeepWaterColor", Now(static look => look.waterDeapColor).ToLinear());

        Color Now(Func<WeatherElement, Gradient> part)
        {
            var color = part(look).At(t);
            return _nextWeatherElements is { } next ? Color.Lerp(color, part(next).At(t), _changed) : color;
        }
    }
}
