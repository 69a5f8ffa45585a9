/*
 * Builds the weather object: a controller, and below it the sun on its pivot and the wind. Build
 * makes sun, pivot and wind first, because the controller refers to them and the same instances
 * must stand in the tree. Weather runs once for each of the three kinds and gives its colors over
 * the day and, for rain and rainbow, a maker of the effect.
 */
using Brambleworks.Sound;
using DefsValue;
using Tindra.Content.Sounds;

namespace Tindra.Content.Scenes;

/// <summary>Sun, wind and the three kinds of weather.</summary>
internal static class Heavens
{
    public static SceneObject Build()
    {
        var (sun, wind) = (new Sun(), new WindZone { Strength = 0.6f });
        var pivot = new SceneObject("Path of the sun").Add(new SceneObject("Sun", sun));
        var controller = new WeatherController
        {
            // Half of the time the day glides on, so slowly that nobody sees it move.
            changeDuration = 30,
            ChangeTimeThreshold = 30,
            directionalLight = sun,
            directionalLightPivot = pivot,
            wind = wind,
            weatherElementList = [Weather(WeatherType.Sunny), Weather(WeatherType.Rain), Weather(WeatherType.Rainbow)],
        };
        return new SceneObject("Weather", controller).Add(pivot, new SceneObject("Wind", wind, new RandomWind { wind = wind, minWindForce = 0.2f, maxWindForce = 1.6f, changeSpeed = 0.3f }) { LocalEuler = new Vector3(0, 70, 0) });
    }

    private static WeatherElement Weather(WeatherType type)
    {
        // Rain alone changes the colors. A rainbow has those of sunny weather and differs from it
        // by its effect.
        var isRain = type == WeatherType.Rain;
        return new WeatherElement
        {
            weatherType = type,
            directionalLightColor = Over(static light => light.SunColor),
            ambientColor = Over(static light => light.ShadeColor),
            fogColor = Over(static light => light.SkyLow),
            waterShallowColor = Always(isRain ? "A9D3D9" : "A9E4E4"),
            waterDeapColor = Always(isRain ? "76ACC4" : "6FC3D6"),
            effectPrefab = type switch { WeatherType.Rainbow => Maker.Of(RainbowInSky.Build), WeatherType.Rain => Maker.Of(Drumming), _ => null },
        };

        // Rain is applied to the light before a color is picked, so the three pickers above need
        // not know the weather.
        Gradient Over(Func<DayLight, Color> color) => DayLight.Over(light => color(isRain ? light.InRain() : light));
    }

    /// <summary>Rain is drawn with the sky; this is what one hears of it.</summary>
    private static AttachObject Drumming()
    {
        var rain = new AttachObject();
        _ = new SceneObject("Rain", rain, new AudioEventController { soundTemplate = Heard.As("Rain"), playType = SoundPlayType.AtEnable, stopWhenDisabled = true });
        return rain;
    }

    /// <summary>
    /// A single key at 0 is the whole gradient, so water keeps one color through the day.
    /// </summary>
    private static Gradient Always(string hex) => new((0, hex));
}
