using System.Numerics;

namespace Tindra.Engine;

/// <summary>
/// All light of one moment. Surfaces multiply their own color with Sun, Shade or Bounce, so a color of the palette
/// appears as it was written where the day's sun falls on it.
/// </summary>
public sealed record DayLight(
    Vector3 SunFrom, Vector3 Sun, Vector3 Shade, Vector3 Bounce,
    Hue SkyTop, Hue SkyMiddle, Hue SkyLow, Hue CloudLight, Hue CloudShade, float Lamps, float Stars)
{
    public static readonly Vector3 Lamp = new(1.06f, 0.54f, 0.24f);

    [ThreadStatic]
    private static Kept? _last;

    /// <summary>Day, afternoon, evening, dusk, night. The eight steps of a day walk down this list and up again.</summary>
    private static readonly DayLight[] Hours =
    [
        new(new(-0.58f, 0.66f, -0.60f), new(1.07f, 1.03f, 0.96f), new(0.72f, 0.78f, 0.94f), new(0.80f, 0.75f, 0.81f),
            0x86C6EA, 0xB4DFF0, 0xCFEAF2, 0xFFFDF6, 0xB4CBEA, 0, 0),
        new(new(-0.70f, 0.56f, -0.52f), new(1.10f, 1.00f, 0.87f), new(0.71f, 0.73f, 0.90f), new(0.80f, 0.72f, 0.77f),
            0x9CC6E6, 0xD3E2E6, 0xF1E6D8, 0xFFF8EA, 0xD3D3EA, 0, 0),
        new(new(-0.86f, 0.46f, -0.30f), new(1.14f, 0.90f, 0.79f), new(0.60f, 0.54f, 0.74f), new(0.66f, 0.50f, 0.56f),
            0xA7A6DC, 0xF0BFC0, 0xFBD9B4, 0xFFE6C8, 0xD7A9C6, 0.25f, 0),
        new(new(-0.86f, 0.40f, -0.22f), new(0.82f, 0.62f, 0.70f), new(0.44f, 0.42f, 0.68f), new(0.46f, 0.38f, 0.56f),
            0x6A70B4, 0xB78DBE, 0xE0A9B4, 0xE9BDCB, 0x9682B8, 0.85f, 0.35f),
        new(new(0.48f, 0.80f, 0.20f), new(0.50f, 0.60f, 0.92f), new(0.27f, 0.33f, 0.62f), new(0.24f, 0.26f, 0.50f),
            0x1E2A5E, 0x35478A, 0x4C62A6, 0x93A8DE, 0x4A5C9E, 1, 1),
    ];

    public Color SunColor => new(Sun.X, Sun.Y, Sun.Z);

    public Color ShadeColor => new(Shade.X, Shade.Y, Shade.Z);

    /// <summary>One color of the day's list as a gradient from day to night.</summary>
    public static Gradient Over(Func<DayLight, Color> color) => new(Hours.Select((hour, i) => new ColorKey(i / (Hours.Length - 1f), color(hour))));

    /// <param name="night">0 is day, 1 is night; a step of the day is a quarter.</param>
    public static DayLight At(float night)
    {
        var position = Math.Clamp(night, 0, 1) * (Hours.Length - 1);
        var index = Math.Min((int)position, Hours.Length - 2);
        return Hours[index].Mix(Hours[index + 1], position - index);
    }

    /// <summary>The same record for the same answer as long as neither changes, so that asking in each frame costs nothing.</summary>
    /// <param name="rain">0 dry, 1 rain.</param>
    public static DayLight At(float night, float rain)
    {
        var last = _last;
        if (last is null || last.Night != night || last.Rain != rain)
        {
            var light = At(night);
            _last = last = new Kept(night, rain, rain > 0 ? light.Mix(light.InRain(), rain) : light);
        }

        return last.Light;
    }

    /// <summary>Where sun or moon stand.</summary>
    public static Vector3 SunPath(float night)
    {
        var position = Math.Clamp(night, 0, 1) * (Hours.Length - 1);
        var index = Math.Min((int)position, Hours.Length - 2);
        return Vector3.Normalize(Vector3.Lerp(Hours[index].SunFrom, Hours[index + 1].SunFrom, position - index));
    }

    /// <summary>Rain: the sun is a soft white spot behind clouds, everything moves towards blue-grey. Grey is as dark and as tinted as the shade of the hour.</summary>
    public DayLight InRain()
    {
        var hour = Shade / Hours[0].Shade;
        return this with
        {
            Sun = Vector3.Lerp(Shade, new Vector3(0.86f, 0.92f, 1.0f) * hour, 0.62f),
            Shade = Shade * new Vector3(1.05f, 1.08f, 1.06f),
            SkyTop = Towards(SkyTop, 0x8FA6BC, 0.75f), SkyMiddle = Towards(SkyMiddle, 0xB3C5D0, 0.75f), SkyLow = Towards(SkyLow, 0xCBD8DC, 0.75f),
            CloudLight = Towards(CloudLight, 0xDCE6EC, 0.8f), CloudShade = Towards(CloudShade, 0x9DB0C6, 0.75f), Lamps = MathF.Max(Lamps, 0.35f),
        };

        Hue Towards(Hue color, Hue grey, float share)
        {
            var wet = grey.Vector * hour;
            return color.Mix(new Hue(wet.X, wet.Y, wet.Z), share);
        }
    }

    public DayLight Mix(DayLight other, float t) => new(
        Vector3.Normalize(Vector3.Lerp(SunFrom, other.SunFrom, t)), Vector3.Lerp(Sun, other.Sun, t), Vector3.Lerp(Shade, other.Shade, t),
        Vector3.Lerp(Bounce, other.Bounce, t), SkyTop.Mix(other.SkyTop, t), SkyMiddle.Mix(other.SkyMiddle, t), SkyLow.Mix(other.SkyLow, t),
        CloudLight.Mix(other.CloudLight, t), CloudShade.Mix(other.CloudShade, t), float.Lerp(Lamps, other.Lamps, t), float.Lerp(Stars, other.Stars, t));

    private sealed record Kept(float Night, float Rain, DayLight Light);
}
