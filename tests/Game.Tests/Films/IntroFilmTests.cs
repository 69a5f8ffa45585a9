/*
 * Checks the film that runs before and behind the title, and its hand-over to the player's camera.
 * The game is only booted here, not played, so each test meets the film from its start. One
 * watches it to the end, one starts the game before the end, and one changes the shape of the
 * screen, after which the film has to come again.
 */
namespace Tindra.Tests;

public sealed class IntroFilmTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Boot();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void It_rains_until_there_is_one_thing_to_do()
    {
        var (told, views) = (new List<string>(), new HashSet<Vector3>());
        Vector3 eye = default;
        // 230 looks, 0.1 seconds apart, cover 23 seconds of film.
        for (var i = 0; i < 23 * 10; i++)
        {
            _game.Wait(0.1);
            // The loading screen is still fading away.
            var line = _game.Text.Split('\n')[0];
            // Lines ending in a percent sign belong to the loading screen, and a line that stays
            // for many looks is kept once.
            if (line.Length > 0 && !line.EndsWith('%') && !told.Contains(line))
            {
                told.Add(line);
            }

            // A cut, not a glide.
            var camera = Scenery.Current.WorldCamera!.Object.Position;
            // More than 3 within 0.1 seconds counts as a jump. Glides stay below it, so the set
            // holds about one position for each picture.
            if (Vector3.Distance(camera, eye) > 3)
            {
                views.Add(camera);
            }

            eye = camera;
            // The first 15 looks, 1.5 seconds, are left out; after that the rain must be at full
            // strength at each look.
            Assert.True(i < 15 || Scenery.Current.Sky.Float("_RainLerpRate") == 1);
        }

        _game.Wait(0.5);
        Assert.Equal(["It had rained for a long time.", "Under the clouds a small camp lay asleep.", "It had a kettle, a tent, and one lamp.", "The lamp was out."], told.Take(4));
        Assert.True(views.Count >= 6);
        Assert.Contains("Light the lamp", _game.Text);
        Assert.Equal(WeatherType.Rain, WeatherController.Instance.CurrentWeartherType);

        // The hand-over cannot be seen.
        var player = CameraManager.Instance.mainCamera!;
        Assert.True(player.IsRunning);
        // eye is where the film's camera stood at the last look. The main camera must stand within
        // 0.05 of it, or the change would show as a jerk.
        Assert.Equal(eye, player.Object.Position, (one, other) => Vector3.Distance(one, other) < 0.05f);
        Assert.Null(_game.Host.Stage.Find<IntroCutScene>());

        // The first touch lights all lamps.
        Assert.Equal(1, Scenery.Current.Values.Float("_LampsOut"));
        _game.Start();
        _game.Wait(1);
        Assert.Equal(0, Scenery.Current.Values.Float("_LampsOut"));
    }

    [Fact]
    public void Who_touches_the_title_before_the_last_picture_does_not_see_it_again()
    {
        _game.Until(static () => UIManager.Instance.IsActivated(E_UIType.TitleUI), "the title");
        UIManager.Instance.GetUI<TitleUI>(E_UIType.TitleUI)!.OnClickStartGame();
        _game.Until(static () => GamePlayManager.Instance.IsGamePlay, "play");
        // Play begins while the film is still there; it has to remove itself within the next 4
        // seconds.
        Assert.NotNull(_game.Host.Stage.Find<IntroCutScene>());
        _game.Wait(4);
        Assert.Null(_game.Host.Stage.Find<IntroCutScene>());
        Assert.False(UIManager.Instance.IsOpen(E_UIType.TitleUI));
    }

    [Fact]
    public void Who_gives_the_window_another_shape_meanwhile_sees_it_again_and_can_play()
    {
        _game.Wait(8);
        _game.Host.Device.Screen = new Vector2(720, 1560);
        _game.Wait(1);
        _game.Tap("All right");
        _game.Wait(3);
        // CheckInstance comes first, because there may be no manager to ask while the world is
        // built anew.
        _game.Until(static () => GamePlayManager.CheckInstance && !UIManager.Instance.IsOpen(E_UIType.BTSLoadingUI) && _Intro() is not null, "the film");
        // The film has begun again from the front, so its last prompt is not on the screen yet.
        Assert.DoesNotContain("Light the lamp", _game.Text);
        _game.Start();
        _game.Wait(1);
        Assert.Equal(CameraStateType.Normal, CameraManager.Instance.CurrentCamera!.cameraStateType);

        static IntroCutScene? _Intro() => Host.Current.Stage.Find<IntroCutScene>();
    }
}
