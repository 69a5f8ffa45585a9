using System.Numerics;

namespace Tindra.Engine;

/// <summary>The light of one frame: the hour's own, bent by what the game has set.</summary>
internal readonly record struct LightNow(DayLight Hour, Vector3 SunFrom, Vector3 Sun, Vector3 Shade, Vector3 Bounce, float Lamps, float Rain, Vector3 ShallowWater, Vector3 DeepWater, Vector4 Fog)
{
    private static readonly Vector3 Shallow = ((Hue)0xA9E4E4).Vector, Deep = ((Hue)0x6FC3D6).Vector;

    /// <summary>Day light of an hour and a weather.</summary>
    /// <param name="night">0 day, 1 night.</param>
    /// <param name="rain">0 to 1.</param>
    public static LightNow At(float night, float rain)
    {
        var hour = DayLight.At(night, rain);
        return new LightNow(hour, Vector3.Normalize(hour.SunFrom), hour.Sun, hour.Shade, hour.Bounce, hour.Lamps, rain, Shallow, Deep, default);
    }

    /// <param name="scenery">What the game has set.</param>
    /// <param name="isModel">For a model in a picture of its own. It may be lit as if by day while the world behind it sleeps.</param>
    public static LightNow Of(Scenery scenery, bool isModel = false)
    {
        var values = scenery.Values;
        var light = At(scenery.Sky.Float("_DayTime"), Math.Clamp(scenery.Sky.Float("_RainLerpRate"), 0, 1));
        if (scenery.Sun is { } sun)
        {
            light = light with { SunFrom = Vector3.Normalize(DayLight.SunPath(sun.Night)), Sun = new Vector3(sun.Color.R, sun.Color.G, sun.Color.B) * sun.Intensity };
        }

        Color? global = values.Has("_AmbientColor") ? values.Color("_AmbientColor").ToDisplay() : null;
        var ambient = isModel ? global ?? scenery.Ambient : scenery.Ambient ?? global;
        if (ambient is { } set)
        {
            // Light from below is the same share of it as at this hour.
            var shade = new Vector3(set.R, set.G, set.B);
            light = light with { Shade = shade, Bounce = light.Bounce * shade / Vector3.Max(light.Shade, new Vector3(0.01f)) };
        }

        return light with
        {
            Lamps = light.Lamps * (1 - values.Float("_LampsOut")),
            ShallowWater = Water(values, "_ShallowWaterColor", Shallow),
            DeepWater = Water(values, "_DeepWaterColor", Deep),
            Fog = scenery.FogColor is { } fog ? new Vector4(fog.R, fog.G, fog.B, 0.35f) : default,
        };
    }

    /// <summary>The same light with these colors behind everything instead of the sky's.</summary>
    public LightNow Before(Hue top, Hue middle, Hue low) => this with { Hour = Hour with { SkyTop = top, SkyMiddle = middle, SkyLow = low, Stars = 0 } };

    private static Vector3 Water(ShaderValues values, string name, Vector3 otherwise) =>
        values.Has(name) && values.Color(name).ToDisplay() is var color ? new Vector3(color.R, color.G, color.B) : otherwise;
}
