/*
 * Walks the way from the purchase of a place through film, narration and result back to play, and
 * disturbs it at different points. Open starts the purchase; GoOnFromNarration and GoOnFromResult
 * then have to follow in this order, as each waits for its screen and closes it. The way ends in
 * AssertPans, which drags the world to see whether the camera answers. PlayWithCamp does all this
 * once for place 1, so that a test can go on with the meadow.
 */
using Tindra.Content.Places;

namespace Tindra.Tests;

/// <summary>From the purchase of a place until the player can pan again: one broken link would leave a dead screen.</summary>
public sealed class OpeningRoadTests : IDisposable
{
    private const int Meadow = 2;
    /// <summary>
    /// Not readonly: two tests put another game in its place, and Dispose ends whichever is there
    /// last. The test that replaces a game has to dispose the old one itself.
    /// </summary>
    private TestGame _game = new();

    private static UIManager Screens => UIManager.Instance;

    private static CameraManager Cameras => CameraManager.Instance;

    private static Vector3 Eye => Cameras.mainCamera!.Object.Position;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("as usual")]
    [InlineData("minimized in the middle")]
    [InlineData("without its film")]
    [InlineData("while the window is pulled about")]
    public void A_place_opens_with_film_narration_and_result_and_the_player_goes_on(string how)
    {
        PlayWithCamp();

        var place = TravelAreaController.Instance.GetTravelPlace(Meadow)!;
        var film = place.startAniDirector!;
        // Has to happen before Open, which starts the film. With null the narration must come all
        // the same.
        film.Film = how == "without its film" ? null : film.Film;
        Open(Meadow);
        if (film.Film is not null)
        {
            // One second before the middle of the film, which leaves the second half for the
            // disturbances below.
            _game.Wait(film.Duration / 2 - 1);
            Assert.False(Screens.canvasScaler.Enabled);
            // Clouds are counted from 0 and places from 1, so the cloud over place 2 is number 1.
            // It has to have sunk out of the way by now.
            Assert.True(_game.Host.Stage.Find<NotMoveCloudBox>()!.GetCloud(Meadow - 1)!.LocalPosition.Y < -10);
            Assert.Same(place.cameraBox!.GetBelow<Camera>(), Scenery.Current.WorldCamera);
        }

        if (how.StartsWith("minimized", StringComparison.Ordinal))
        {
            _game.Minimize(240);
        }
        else if (how.StartsWith("while", StringComparison.Ordinal))
        {
            // 101 widths at the same height, with 3 frames for each, while the film goes on.
            for (var width = 600; width <= 2600; width += 20)
            {
                _game.Host.Resize(width, 1100);
                _game.Step(3);
            }
        }

        GoOnFromNarration("The meadow opened one eye");
        GoOnFromResult("Flower meadow");
        // The camp and the meadow.
        Assert.Equal(2, TravelAreaController.Instance.OpenTravelPlaceCount);
        Assert.Equal(26, Cameras.CurrentPlaceCameraData.camPosRange.Z);
    }

    /// <summary>The menu closes while the film begins, and both move the camera.</summary>
    [Fact]
    public void A_place_lit_from_the_page_of_places_is_in_sight_afterwards()
    {
        PlayWithCamp();
        MessageSender.Instance.MainMenuOpen(E_MainMenuType.TravelArea, 0);
        _game.Wait(1);
        _game.Tap("Light");
        _game.Wait(3);
        // One touch does not buy: the first leads to a second button of the same name, and only
        // this one starts the film.
        _game.Tap("Light");
        _game.Until(() => Screens.IsActivated(E_UIType.NarrationUI), "the narration", seconds: 20);
        // The narration ignores touches at first. 3.2 seconds is the age at which
        // GoOnFromNarration gets through as well.
        _game.Wait(3.2);
        // Escape goes on like a touch.
        _game.Host.Pointer.PressBack();
        _game.Until(() => _game.Text.Contains("All right", StringComparison.Ordinal), "the result", seconds: 10);
        _game.Wait(1);
        _game.Tap("All right");
        _game.Wait(4);
        var seen = Cameras.mainCamera!.WorldToScreen(TravelAreaController.Instance.GetTravelElement(Meadow)!.GetTravelObject()!.Object.Position);
        // Both ranges lie around the middle of the screen at (360, 640), so the new place is not
        // just somewhere at the edge.
        Assert.InRange(seen.X, 180, 540);
        Assert.InRange(seen.Y, 320, 960);
    }

    [Fact]
    public void Who_closes_the_game_during_a_film_finds_the_place_open()
    {
        _game.Play();
        _game.Wait(2);
        MoneyDataController.Instance.AddGold(1_000_000_000, true);
        Open(1);
        _game.Wait(2);
        // The old game must live until Reopen has made the new one from it, and is disposed at the
        // end of the block. The field holds the new game by then, so Dispose does not meet the old
        // one again.
        using (var before = _game)
        {
            _game = before.Reopen(secondsLater: 60);
        }

        _game.Host.Enter();
        _game.Play();
        _game.Wait(2);
        // The place counts as open from the purchase on, not from the end of its film, so leaving
        // after 2 seconds loses nothing.
        Assert.True(TravelAreaController.Instance.IsOpenedTravelArea(1));
        AssertPans();
    }

    /// <summary>Night falls for it, and it leads back to the hour of the day, and to where every day begins.</summary>
    [Fact]
    public void When_the_last_lamp_burns_the_others_answer_back_to_the_camp()
    {
        const int shore = 12;
        // The field has already made a game for this test; it goes before another takes its place.
        _game.Dispose();
        // 11 places are open, which makes the shore, number 12, the next one, and there is gold
        // for any price.
        _game = new TestGame(Player.WithEverything with { Places = shore - 1, Pieces = 0, Gold = $"{BigInteger.Pow(10, 60)}" });
        _game.Play();
        _game.Wait(2);
        var home = Eye;
        var film = TravelAreaController.Instance.GetTravelPlace(shore)!.startAniDirector!;
        Open(shore);
        _game.Wait(film.Duration / 2);
        // The sky goes towards night in the film only; by the end of the narration it must show
        // the controller's hour again.
        Assert.True(Hour() > 0.8f);
        Assert.False(_game.Host.Stage.Find<RestingWhale>()!.Object.FindBelow("Whale")!.IsLive);
        _game.Wait(film.Duration / 2 - 1);
        // One second before its end the film's camera is back near where the player's stood
        // before, so the change between them is small.
        Assert.InRange(Vector3.Distance(home, Scenery.Current.WorldCamera!.Object.Position), 0, 3);
        GoOnFromNarration("Every lamp was once lit from this one");
        Assert.Equal(WeatherController.Instance.dayTime, Hour(), 0.01f);
        GoOnFromResult("Whale shore");

        static float Hour() => Scenery.Current.Sky.Float("_DayTime");
    }

    /// <summary>The world is built anew for the new shape.</summary>
    [Fact]
    public void Who_turns_the_screen_during_a_film_goes_on_in_a_new_shape()
    {
        PlayWithCamp();
        Open(Meadow);
        _game.Wait(5);
        _game.Host.Device.Screen = new Vector2(960, 1280);
        // The interface is hidden during a film, so its return marks the end.
        _game.Until(static () => Screens.canvasScaler.Enabled, "the end of the film", seconds: 20);
        _game.Wait(1);
        _game.Tap("All right");
        _game.Wait(2);
        // After the change of shape the game stands at its title again and has to be started once
        // more.
        _game.Start();
        _game.Wait(2);
        Assert.True(TravelAreaController.Instance.IsOpenedTravelArea(Meadow));
        AssertPans();
    }

    /// <summary>The camp is open, and there is gold for more.</summary>
    private void PlayWithCamp()
    {
        _game.Play();
        _game.Wait(2);
        MoneyDataController.Instance.AddGold(1_000_000_000, true);
        Open(1);
        // Both screens of the camp have to be gone, or they would lie over whatever the test opens
        // next.
        GoOnFromNarration("The camp stretched");
        GoOnFromResult("Lamp camp");
    }

    /// <summary>
    /// True means that the purchase went through and the way has begun; film, narration and result
    /// are still to come.
    /// </summary>
    private static void Open(int area) => Assert.True(TravelAreaController.Instance.GetTravelElement(area)!.OpenTravel());

    private void GoOnFromNarration(string text)
    {
        _game.Until(() => Screens.IsActivated(E_UIType.NarrationUI), "the narration", seconds: 20);
        // Gives the screen time to fade in before its text, the blur and the hidden menu are
        // looked at.
        _game.Wait(1.2);
        Assert.Contains(text, _game.Text);
        Assert.True(Cameras.bokehFeature.Active);
        Assert.Equal(default, Screens.menuUI!.Object.LocalScale);

        // It has its time first.
        _game.Tap(360, 300);
        _game.Wait(0.5);
        Assert.True(Screens.IsActivated(E_UIType.NarrationUI));
        _game.Wait(1.5);
        _game.Tap(360, 300);
        _game.Until(() => !Screens.IsOpen(E_UIType.NarrationUI), "the end of the narration", seconds: 3);
        _game.Wait(0.5);
        // The blur and the menu's size are undone by the closing; if either stayed, the player
        // would be left with a blurred world or without a menu.
        Assert.False(Cameras.bokehFeature.Active);
        Assert.Equal(Vector3.One, Screens.menuUI.Object.LocalScale);
    }

    private void GoOnFromResult(string name)
    {
        _game.Until(() => _game.Text.Contains("All right", StringComparison.Ordinal), "the result", seconds: 10);
        Assert.Contains(name, _game.Text);
        _game.Wait(1);
        _game.Tap("All right");
        // The result gives the camera back with some delay. Only the normal state lets the player
        // pan, so nothing is dragged before.
        _game.Until(() => Cameras.CurrentCamera!.cameraStateType == CameraStateType.Normal, "the player's camera", seconds: 5);
        Assert.Equal(33, Cameras.mainCamera!.FieldOfView, 0.1f);
        AssertPans();
    }

    /// <summary>
    /// Shows that the player can pan again. It leaves the camera about where it was, so that a test
    /// can go on from there.
    /// </summary>
    private void AssertPans()
    {
        _game.Wait(1);
        // Found treasure may cover the world and would catch the drag.
        if (Screens.IsOpen(E_UIType.TreasureUI))
        {
            _game.TakeFinds();
        }

        var (before, y) = (Eye, 640f);
        // Travelers walk about with hearts over them, and a heart catches the pointer.
        do
        {
            // Looks for a free spot in steps of 40 upwards, from 600 to 200 at the latest; the
            // frame after each move lets the pointer find out what lies below it.
            _game.Host.Pointer.Move(200, y -= 40);
            _game.Step();
        }
        while (_game.Host.Pointer.Over is not null && y > 200);

        _game.Drag(new Vector2(200, y), new Vector2(420, y));
        _game.Wait(1);
        // The message names what lay under the pointer, which tells a blocked drag from a camera
        // that is still held.
        Assert.True(Vector3.Distance(before, Eye) > 1, $"The camera stays at {before}; over the world lies {_game.Host.Pointer.Over?.Path}");
        // The same way back undoes the pan.
        _game.Drag(new Vector2(420, y), new Vector2(200, y));
        _game.Wait(1);
    }
}
