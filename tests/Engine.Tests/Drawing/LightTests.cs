namespace Tindra.Tests;

public class LightTests
{
    /// <summary>The game hands colors over in linear space and turns the sun by its yaw: what arrives must be the light that the hour has by itself.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.4f)]
    [InlineData(1)]
    public void Light_that_the_game_sets_by_hand_is_the_hours_own(float night)
    {
        using var host = new Host();
        var scenery = host.Scenery;
        scenery.Sky.Set("_DayTime", night);
        var own = LightNow.Of(scenery);

        var sun = new Sun { Color = DayLight.Over(static hour => hour.SunColor).At(night) };
        host.Scenes.Add(new SceneObject("Sun", sun) { LocalEuler = new(0, 180 * (1 - night), 0) });
        scenery.Values.Set("_AmbientColor", DayLight.Over(static hour => hour.ShadeColor).At(night).ToLinear());
        scenery.Values.Set("_ShallowWaterColor", Color.Hex("A9E4E4").ToLinear());
        var set = LightNow.Of(scenery);

        Same(own.SunFrom, set.SunFrom);
        Same(own.Sun, set.Sun);
        Same(own.Shade, set.Shade);
        Same(own.Bounce, set.Bounce);
        Same(own.ShallowWater, set.ShallowWater);
    }

    /// <summary>It once turned the sky to the grey of a wet noon, and most lamps off.</summary>
    [Theory]
    [InlineData(0.5f)]
    [InlineData(0.75f)]
    [InlineData(1)]
    public void Rain_leaves_the_hour_as_it_is(float night)
    {
        var (dry, wet, noon) = (DayLight.At(night), DayLight.At(night, 1), DayLight.At(0, 1));

        Assert.True(wet.Lamps >= dry.Lamps);
        Assert.True(wet.SkyMiddle.Vector.Length() < noon.SkyMiddle.Vector.Length());
        Assert.True(wet.CloudLight.Vector.Length() <= dry.CloudLight.Vector.Length());
        Assert.True(wet.Sun.Length() <= dry.Sun.Length());
    }

    private static void Same(Vector3 expected, Vector3 found) => Assert.True(Vector3.Distance(expected, found) < 0.004f, $"{found} is not {expected}");
}
