/// <summary>One weather glides into the next.</summary>
public partial class WeatherController
{
    private Routine? _changeWeather;
    private AttachObject? _weatherEffect;

    /// <summary>What the colors are on their way to. Null while they stand.</summary>
    private WeatherElement? _nextWeatherElements;

    // Of that way, 0 to 1.
    private float _changed;

    /// <summary>Nothing happens when it is like that already.</summary>
    public void StartChangeWeather(WeatherType to)
    {
        var isChanging = _changeWeather is { Ended: false };
        // The current type stays the old one during a change, so asking for the old weather
        // halfway is a real change back and must not end here.
        if (to == _currentWeatherType && !isChanging)
        {
            return;
        }

        // Two routines would write the same rates in turn. The stopped one leaves
        // _nextWeatherElements and _changed behind, and from these the new one knows how far the
        // colors had come.
        _changeWeather?.Stop();
        _changeWeather = Run(_ChangeWeather(to));
    }

    public void ChangeSunny() => StartChangeWeather(WeatherType.Sunny);

    public void ChangeRainning() => StartChangeWeather(WeatherType.Rain);

    public void ChangeRainbow() => StartChangeWeather(WeatherType.Rainbow);

    private IEnumerable<Wait> _ChangeWeather(WeatherType to)
    {
        ShowEffect(to);
        var sky = World.Sky;
        // Read from the sky, not taken as 0 or 1, since a stopped change may have left them in
        // between.
        var (rain, rainbow) = (sky.Float("_RainLerpRate"), sky.Float("_RainbowLerpRate"));
        if (_nextWeatherElements is { } halfway)
        {
            // From the colors of this moment: who changes his mind sees no jump.
            _currentWeatherElements?.Blend(halfway, _changed);
        }

        _nextWeatherElements = _weatherElements.GetValueOrDefault(to);
        for (var elapsed = 0f; elapsed < weatherChangeDuration;)
        {
            elapsed += TimeManager.Instance.deltaTime;
            var share = elapsed / weatherChangeDuration;
            _changed = Math.Clamp(share, 0, 1);
            sky.Set("_RainLerpRate", Towards(rain, to == WeatherType.Rain, share));
            sky.Set("_RainbowLerpRate", Towards(rainbow, to == WeatherType.Rainbow, share));
            // The day may be standing still, so the colors are painted again here with the new
            // _changed.
            UpdateTime(dayTime);
            yield return Next.Frame;
        }

        // The colors have reached the new weather by now, so making it the current one shows no
        // jump.
        _SetWeatherData(to);
        _changeWeather = null;
    }

    /// <summary>
    /// From 0.4, a rising rate is full at a share of 0.6 and a falling one is 0 at a share of 0.4;
    /// after that it stays there.
    /// </summary>
    private static float Towards(float rate, bool up, float share) => up ? MathF.Min(1, rate + share) : MathF.Max(0, rate - share);

    /// <summary>The old effect leaves in its own time.</summary>
    private void ShowEffect(WeatherType to)
    {
        _weatherEffect?.SetTrigger(DefsAnimation.trigger_ChangeOut);
        _weatherEffect?.Despawn(weatherChangeDuration);
        // The leaving effect is let go here, so a weather without an effect of its own leaves the
        // field null and the next change does not despawn the old one twice.
        _weatherEffect = null;
        if (_weatherElements.GetValueOrDefault(to)?.effectPrefab is { } template)
        {
            _weatherEffect = InstancePoolManager.Instance.Spawn<AttachObject>(template);
            _weatherEffect?.Attach(Object);
            _weatherEffect?.SetTrigger(DefsAnimation.trigger_ChangeIn);
        }
    }

    private void _SetWeatherData(WeatherType type)
    {
        (_currentWeatherType, _nextWeatherElements) = (type, null);
        if (_weatherElements.TryGetValue(type, out var element))
        {
            // An element of its own, because Blend replaces the gradients of the current one. Done
            // to the element in the dictionary, that would change this weather for later.
            _currentWeatherElements = new WeatherElement { weatherType = type };
            _currentWeatherElements.Take(element);
        }
    }
}
