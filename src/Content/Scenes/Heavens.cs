using DefsValue;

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
            directionalLight = sun,
            directionalLightPivot = pivot,
            wind = wind,
            weatherElementList = [Weather(WeatherType.Sunny), Weather(WeatherType.Rain), Weather(WeatherType.Rainbow)],
        };
        return new SceneObject("Weather", controller).Add(pivot, new SceneObject("Wind", wind) { LocalEuler = new Vector3(0, 70, 0) });
    }

    private static WeatherElement Weather(WeatherType type)
    {
        var isRain = type == WeatherType.Rain;
        return new WeatherElement
        {
            weatherType = type,
            directionalLightColor = Over(static light => light.SunColor),
            ambientColor = Over(static light => light.ShadeColor),
            fogColor = Over(static light => light.SkyLow),
            waterShallowColor = Always(isRain ? "A9D3D9" : "A9E4E4"),
            waterDeapColor = Always(isRain ? "76ACC4" : "6FC3D6"),
            effectPrefab = type == WeatherType.Rainbow ? Maker.Of(RainbowInSky.Build) : null,
        };

        Gradient Over(Func<DayLight, Color> color) => DayLight.Over(light => color(isRain ? light.InRain() : light));
    }

    private static Gradient Always(string hex) => new((0, hex));
}
