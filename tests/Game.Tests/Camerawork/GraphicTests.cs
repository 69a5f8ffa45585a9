/*
 * Checks how the picture quality is recommended, stored and applied to the renderer, and how depth
 * of field takes its settings. Most of it runs on an empty stage that Build fills with the
 * managers and a camera. InfoInit then reads or creates the stored options, so whatever it depends
 * on, such as memory, screen or a stored quality, is set before that call. The results are read
 * from the store, the drawing quality and the camera's own settings.
 */
namespace Tindra.Tests;

public sealed class GraphicTests : IDisposable
{
    private readonly EmptyStage _stage = new();
    private CameraSettings _settings = null!;

    private static GraphicManager Graphics => GraphicManager.Instance;

    private SettingsStore Store => _stage.Host.Stores.Plain;

    private DrawingQuality Quality => _stage.Host.Scenery.Quality;

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// Without a known model the memory decides, and 4096 is just enough. Some models are settled
    /// whatever their memory: one gets Medium with 1, another Low with 9999. The SM-T500 needs more
    /// than 4096, so exactly 4096 still gives Low.
    /// </summary>
    [Theory]
    [InlineData("", 4096, GraphicOptionFlag.Medium)]
    [InlineData("", 4095, GraphicOptionFlag.Low)]
    [InlineData("samsung SM-G960N", 1, GraphicOptionFlag.Medium)]
    [InlineData("samsung SM-A505N", 9999, GraphicOptionFlag.Low)]
    [InlineData("samsung SM-T500", 4096, GraphicOptionFlag.Low)]
    [InlineData("samsung SM-T500", 4097, GraphicOptionFlag.Medium)]
    [InlineData("samsung GT-I9300", 9999, GraphicOptionFlag.Low)]
    public void A_first_start_recommends_what_the_device_can_draw(string model, int memory, GraphicOptionFlag expected) =>
        Assert.Equal(expected, GraphicRecommendation.Of(model, memory));

    /// <summary>The third of more words is read as a telephone's version, and "elementary OS 7.1 Horus" as an old one.</summary>
    [Fact]
    public void No_desktop_counts_as_an_old_telephone() => Assert.InRange(_stage.Host.Device.System.Split(' ').Length, 1, 3);

    [Fact]
    public void The_first_start_stores_its_recommendation_without_special_effects()
    {
        _stage.Host.Device.MemoryMegabytes = 8000;
        Build();
        Graphics.InfoInit();
        // The fallback of -1 tells a missing key from a stored 0.
        Assert.Equal((337, 0), (Store.Get("GraphicOptionKey", -1), Store.Get("SpecialEffectsKey", -1)));
        Assert.Equal((1, 1.1f, 60), (Quality.Level, Quality.RenderScale, _stage.Host.TargetFrameRate));
        Assert.Equal(AntiAliasing.None, _settings.AntiAliasing);
        // Bloom counts as a special effect and goes out with them; tone mapping stays on.
        Assert.False(CameraManager.Instance.volumeProfile.Find<Bloom>()!.Active);
        Assert.True(CameraManager.Instance.volumeProfile.Find<Tonemapping>()!.Active);
    }

    [Fact]
    public void Options_change_the_running_picture_and_are_kept()
    {
        Store.Set("GraphicOptionKey", (int)GraphicOptionFlag.Medium);
        _stage.Host.Device.Screen = new Vector2(1440, 2560);
        Build();
        // It came with the scene, before the stored quality was known.
        var (low, medium, high) = (new Material("low"), new Material("medium"), new Material("high"));
        var model = new MeshModel { Materials = [low] };
        _stage.Host.Scenes.Add(new SceneObject("Water", model, new QualityMaterial { _materials = [new MaterialList(0, [low, medium, high])] }));
        // Adding the object alone changes nothing; InfoInit has to reach objects that are already
        // in the scene.
        Assert.Same(low, model.Material);
        Graphics.InfoInit();
        Assert.Same(medium, model.Material);

        Graphics.QualityChanage(QualityType.High);
        Graphics.ChangeSpecialEffect(false);
        Assert.Same(high, model.Material);
        Assert.Equal((2, 0.6f), (Quality.Level, Quality.RenderScale));
        Assert.Equal((338, 0), (Store.Get("GraphicOptionKey", -1), Store.Get("SpecialEffectsKey", -1)));
        Graphics.QualityChanage(QualityType.Low);
        Assert.Equal((0, 45), (Quality.Level, _stage.Host.TargetFrameRate));
    }

    [Fact]
    public void Depth_of_field_takes_new_settings_when_it_is_told()
    {
        var (bokeh, cameras) = (_stage.Add(new CustomBokeh()), _stage.Add(new CameraManager()));
        cameras.bokehFeature = bokeh;
        cameras.ToggleBokeh(true, 12);
        // Switching on does not hand over the distance yet: the feature still has its 10. The 12
        // arrives together with the focal length in the next call.
        Assert.Equal((true, 10), (bokeh.Active, bokeh.FocusDistance));
        cameras.SetBokehFocalLength(220);
        Assert.Equal((12, 220), (bokeh.FocusDistance, bokeh.FocalLength));

        // Once depth of field is ruled out, a request to switch it on has no effect and the new
        // distance does not reach the feature, which keeps 12.
        cameras.SetPossibleBokeh(false);
        cameras.SetBokehDistance(3);
        cameras.ToggleBokeh(true, 3);
        Assert.Equal((false, 12), (bokeh.Active, bokeh.FocusDistance));
    }

    /// <summary>
    /// Leaves InfoInit to the caller, so that a test can look at the scene before the quality is
    /// applied. The camera settings are kept in a field for the assertions.
    /// </summary>
    private void Build()
    {
        _stage.Add(new UIManager());
        _stage.Add(new CameraManager());
        _stage.Add(new GraphicManager());
        _settings = new CameraSettings();
        _stage.Host.Scenes.Add(new SceneObject("Eye", new Camera(), new PostVolume(), _settings, new PostEffectController()));
    }
}
