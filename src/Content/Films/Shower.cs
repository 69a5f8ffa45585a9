using DefsValue;
using Tindra.Content.Travelers;

namespace Tindra.Content.Films;

/// <summary>Rain that somebody brings along. A rainbow ends it: that of a happy time, or after some minutes its own.</summary>
internal sealed class Shower : Component
{
    // Seconds of rain, and of the rainbow after it.
    private const double Rains = 240, Shines = 75;

    /// <summary>Seconds before the first drop in which coats are looked for.</summary>
    private const float Ahead = 100;

    private readonly FilmPlayer _film = new();

    /// <summary>Seconds of game time between two that come by themselves.</summary>
    private (float Least, float Most)? _pause;

    /// <param name="pause">Seconds of game time until it comes by itself, again and again. Otherwise it waits for <see cref="Begin"/>.</param>
    /// <param name="with">What else happens when it begins.</param>
    public static Shower Make((float Least, float Most)? pause = null, params FilmTrack[] with)
    {
        var shower = new Shower { _pause = pause };
        var sky = new SceneObject("Shower", new CustomMarkerReceiver(), shower._film, shower);
        var weather = new CustomMarkerTrack("Weather", sky)
            .Mark(0, new CustomMarker_ChangeWeather { weatherType = WeatherType.Rain })
            .Mark(Rains, new CustomMarker_ChangeWeather { weatherType = WeatherType.Rainbow })
            .Mark(Rains + Shines, new CustomMarker_ChangeWeather { weatherType = WeatherType.Sunny });
        shower._film.Film = new Film([weather, .. with]) { Duration = Rains + Shines + 1 };
        return shower;
    }

    /// <summary>Only out of a clear sky: the rainbow of a happy time stays as long as that lasts.</summary>
    public void Begin()
    {
        if (WeatherController.Instance is { CurrentWeartherType: WeatherType.Sunny })
        {
            RainDress.Prepare();
            _film.Play();
        }
    }

    protected override void OnStarted()
    {
        if (_pause is var (least, most))
        {
            Run(NowAndThen(least, most));
        }
    }

    protected override void OnEnabled() => MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.HeartBoostingStart, OnHappyTime);

    protected override void OnDisabled()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.HeartBoostingStart, OnHappyTime);
        }
    }

    private IEnumerable<Wait> NowAndThen(float least, float most)
    {
        while (true)
        {
            yield return new WaitForIngameSecond(Chance.Range(least, most) - Ahead);
            RainDress.Prepare();
            yield return new WaitForIngameSecond(Ahead);
            Begin();
        }
    }

    private void OnHappyTime(IMessage message) => _film.Stop();
}
