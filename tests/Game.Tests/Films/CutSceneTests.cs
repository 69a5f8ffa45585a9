/*
 * Checks how a film takes over the camera and the interface and how it hands them back. Land
 * builds a piece of land whose film a test starts through DoEventAni or through the controller,
 * and _heard keeps the order in which the callbacks run. The other tests deal with markers: one
 * plays a track of them in a FilmPlayer, one hands a single marker straight to its receiver.
 */
using Tindra.Content.Films;
using Tindra.Content.Places;

namespace Tindra.Tests;

/// <summary>Films in the running game, with small ones of our own.</summary>
public sealed class CutSceneTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Play();
    private readonly List<string> _heard = [];

    // The title has to fade first.
    public CutSceneTests() => _game.Wait(2);

    private static CutSceneController Films => GamePlayManager.Instance.cutSceneController;

    private static CameraManager Cameras => CameraManager.Instance;

    private static bool IsInterfaceShown => UIManager.Instance.canvasScaler.Enabled;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_film_takes_the_picture_and_gives_everything_back()
    {
        var before = Cameras.GetCurrentPose();
        // Set before the film starts, but run after it, and after the film's own callback: the
        // list below reads "end", then "invited".
        Films.SetIniviteFriendAction(() => _heard.Add("invited"));
        var land = Land(6);
        // The land has no film 8, so the call returns false and changes nothing that would keep
        // film 7 from starting.
        Assert.False(land.DoEventAni(8, closeUI: true, null));
        Assert.True(land.DoEventAni(7, closeUI: true, () => _heard.Add("end")));
        // 2.9 of 6 seconds: the film's own camera draws the world, while the player's camera is
        // still in its normal state behind it.
        _game.Wait(2.9);
        Assert.False(IsInterfaceShown);
        Assert.Equal("Film camera", Scenery.Current.WorldCamera!.Object.Name);
        Assert.Equal(CameraStateType.Normal, Cameras.CurrentCamera!.cameraStateType);

        // The back key must neither end the film nor open the popup it otherwise may: 0.3 seconds
        // later no callback has run.
        _game.Host.Pointer.PressBack();
        _game.Wait(0.3);
        Assert.False(UIManager.Instance.IsOpen(E_UIType.CommonPopUpUI));
        Assert.Equal(CameraStateType.OnlyShow, Cameras.CurrentCamera.cameraStateType);
        Assert.Empty(_heard);

        // Now at 6.2 seconds, just past the film's length of 6.
        _game.Wait(3);
        Assert.Equal(["end", "invited"], _heard);
        Assert.True(IsInterfaceShown);
        Assert.False(TouchManager.Instance.isCutSceneCameraOn);
        Assert.Equal("Main Camera", Scenery.Current.WorldCamera.Object.Name);

        // Nobody else wanted the camera, so the player has it again, where it was.
        _game.Wait(2.5);
        Assert.Equal(CameraStateType.Normal, Cameras.CurrentCamera.cameraStateType);
        Assert.Equal(before.cameraPos, Cameras.GetCurrentPose().cameraPos);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_cannot_be_shown_ends_at_once(bool isMissing)
    {
        // Two reasons not to play: with true the film is null and the land active, with false the
        // film is there but the land that holds it is switched off.
        var player = Land(6).eventDirectorDictionary[7];
        player.Film = isMissing ? null : player.Film;
        player.Object.Parent!.Active = isMissing;
        Films.StartTimeLineCutSceneByTraveler(player, () => _heard.Add("end"));
        // No frame has passed since the call, so the callback ran inside it. Whoever waits for the
        // end of a film is not left waiting.
        Assert.Equal(["end"], _heard);
        Assert.True(IsInterfaceShown);
        Assert.NotNull(Cameras.mainCamera!.Object.LoadedIn);
        Assert.True(Cameras.mainCamera.IsRunning);
    }

    [Fact]
    public void Markers_fade_change_the_weather_and_open_screens()
    {
        var receiver = _game.Host.Scenes.Add(new SceneObject("Receiver", new CustomMarkerReceiver()));
        // The times are seconds of the film: rain at 0, black from 0.2, the narration from 0.5 to
        // 1.5, and a fade of 0.2 back to the picture from 1.6.
        var moments = new CustomMarkerTrack("Moments", receiver)
            .Mark(0, new CustomMarker_ChangeWeather { weatherType = WeatherType.Rain })
            .Mark(0.2, new CustomMarker_BlackScreen())
            .Mark(0.5, new CustomMarker_ShowAndHideUI { uIType = E_UIType.NarrationUI })
            .Mark(1.5, new CustomMarker_ShowAndHideUI { uIType = E_UIType.NarrationUI, isShow = false })
            .Mark(1.6, new CustomMarker_BlackScreen { isFadeIn = false, fadeTime = 0.2f });
        _game.Host.Scenes.Add(new SceneObject("Film", new FilmPlayer { Film = new Film(moments) { Duration = 2 }, PlaysOnStart = true }));
        // 1.3 lies between the opening and the closing of the narration, with the screen fully
        // black. The second wait ends at 2.6, after the last fade and after the film itself, and
        // the rain has to outlast both.
        _game.Wait(1.3);
        Assert.True(UIManager.Instance.IsActivated(E_UIType.NarrationUI));
        Assert.Equal(1, UIManager.Instance.blackScreenUI!.blackCanvas.Alpha, 0.01f);
        _game.Wait(1.3);
        Assert.False(UIManager.Instance.IsOpen(E_UIType.NarrationUI));
        Assert.False(UIManager.Instance.blackScreenUI.Object.Active);
        Assert.Equal(WeatherType.Rain, WeatherController.Instance.CurrentWeartherType);
    }

    [Fact]
    public void A_rainbow_road_stretches_and_shines()
    {
        var (road, broken) = (new Particles { PlaysOnStart = false }, new Particles { PlaysOnStart = false });
        var receiver = new CustomMarkerReceiver_RainbowRoad { rainbowRoad = new SceneObject("Road") };
        receiver.rainbowRoad.Add(new SceneObject("Band", road), new SceneObject("Off", broken) { Active = false });
        _game.Host.Scenes.Add(new SceneObject("Receiver", receiver).Add(receiver.rainbowRoad));
        // Called directly, without a film or a track. The length goes into the Y scale of the
        // particles, 1 to 6, and only of those whose object is active; "Off" keeps its scale of 1.
        receiver.OnNotify(null!, new CustomMarker_RainbowRoad { roadLength = 6 }, null);
        Assert.Equal((new Vector3(1, 6, 1), Vector3.One), (road.Object.LocalScale, broken.Object.LocalScale));
        Assert.True(road.IsPlaying);
    }

    /// <summary>A piece of land with film number 7.</summary>
    private SWLandObject Land(double length)
    {
        // The glide lasts as long as the film, so the camera moves until the end.
        var eye = new FilmEye().Glide(0, length, new View(new Vector3(0, 34, -55), Vector3.Zero), new View(new Vector3(0, 10, -20), Vector3.Zero));
        var player = new FilmPlayer { Film = new Film(eye.Track) { Duration = length } };
        var land = new SWLandObject { cameraBox = eye.Box, eventDirectorDictionary = { [7] = player } };
        // The player hangs directly below the land, so its Parent is the object a test can switch
        // off.
        _game.Host.Scenes.Add(new SceneObject("Land", land).Add(new SceneObject("Film", player), eye.Box));
        land.Init(1);
        return land;
    }
}
