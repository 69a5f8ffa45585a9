/*
 * Runs the whole game in windows of chosen shapes and measures two things: where the camera stands
 * and where the world's origin lands on the screen. A test calls Play first, which sizes the
 * window before the game starts. It then opens a page, drags, taps or resizes, waits for the
 * camera to settle and compares with values noted earlier. Managers are singletons read anew at
 * each use, so they show the state after the latest wait. Tests that need six places dispose of
 * the first game and start another before Play.
 */
namespace Tindra.Tests;

/// <summary>A window of any shape: the world fills it, and an open page leaves it to the player.</summary>
public sealed class WideWindowTests : IDisposable
{
    /// <summary>
    /// Not readonly, because some tests swap in a game with another player; Dispose then ends
    /// whichever one is current.
    /// </summary>
    private TestGame _game = new();

    private static UIManager Screens => UIManager.Instance;

    private static CameraManager Cameras => CameraManager.Instance;

    private static Vector3 Eye => Cameras.mainCamera!.Object.Position;

    /// <summary>Where the lamp camp's fire is on the screen.</summary>
    private static Vector3 Fire => Cameras.mainCamera!.WorldToScreen(default);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Beside_a_page_the_world_is_in_the_middle_of_what_is_free_and_can_be_panned()
    {
        Play(1600, 900);
        // Both are noted before the page opens, since Eye and Fire are measured again at each
        // later use.
        var (home, middle) = (Eye, Fire);
        Assert.Equal(Screens.WindowSize.X / 2, middle.X, 1f);

        MessageSender.Instance.MainMenuOpen(E_MainMenuType.TravelArea, 0);
        _game.Wait(2);
        // Compared without tolerance: the picture moves aside for the page while the camera keeps
        // its position.
        Assert.Equal(home, Eye);
        // The page takes 720 of the width, so the middle of the free strip lies 360 left of the
        // window's middle.
        Assert.Equal((Screens.WindowSize.X - 720) / 2, Fire.X, 2f);
        Assert.Equal(middle.Y, Fire.Y, 1f);

        // Starts in the free strip and pulls downward, as Y grows upward here; that brings the eye
        // forward along Z and must not close the page.
        _game.Drag(new Vector2(500, 700), new Vector2(500, 500));
        _game.Wait(1);
        Assert.True(Screens.menuUI!.IsMainMenuOpen);
        Assert.True(Eye.Z > home.Z + 1, $"The camera stays at {Eye}");

        // A tap on the world, unlike a drag, closes the page.
        _game.Tap(300, 1100);
        _game.Wait(2);
        Assert.False(Screens.menuUI.IsMainMenuOpen);
        // Only X is compared, as the drag has changed the depth and with it Fire.Y.
        Assert.Equal(middle.X, Fire.X, 2f);
    }

    [Fact]
    public void A_page_that_stays_open_while_the_window_changes_leaves_the_world_in_view()
    {
        Play(1600, 900);
        var home = Eye;
        MessageSender.Instance.MainMenuOpen(E_MainMenuType.TravelArea, 0);
        _game.Wait(2);
        _game.Host.Resize(720, 1280);
        _game.Wait(3);
        // Now it lies above the page.
        Assert.Equal((360, 0), (Fire.X, Cameras.mainCamera!.Side), (one, other) => MathF.Abs(one.Item1 - other.Item1) < 2 && one.Item2 == other.Item2);
        // In a window 1280 high this is near the upper edge, clear of the page below.
        Assert.InRange(Fire.Y, 1062, 1210);
        Assert.Equal(home.Y - 3.3f, Eye.Y, 0.1f);

        // Back to a wide window with the page still open: the world has to move aside again, and
        // nothing of the upright arrangement may remain in Shift or in the eye's height.
        _game.Host.Resize(2560, 1080);
        _game.Wait(3);
        Assert.Equal((Screens.WindowSize.X - 720) / 2, Fire.X, 2f);
        Assert.Equal(0, Cameras.mainCamera.Shift);
        Assert.Equal(home.Y, Eye.Y, 0.1f);
        Assert.Equal(CameraStateType.Normal, Cameras.CurrentCamera!.cameraStateType);
    }

    /// <summary>Somebody with six places, where the map says that the ends are.</summary>
    [Theory]
    [InlineData(720, 1280, false, -34, 34)]
    [InlineData(1600, 900, false, -14, 14)]
    [InlineData(1600, 900, true, -23, 23)]
    public void What_the_window_shows_by_itself_need_not_be_panned_to(int width, int height, bool besidePage, float left, float right)
    {
        // The constructor's game goes first, so that two games never run side by side.
        _game.Dispose();
        _game = new TestGame(Player.WithSixPlaces);
        Play(width, height);
        if (besidePage)
        {
            MessageSender.Instance.MainMenuOpen(E_MainMenuType.TravelArea, 0);
            _game.Wait(2);
        }

        // The wider the free picture, the less there is to pan: 34 each way upright, 23 beside a
        // page, 14 in a whole wide window.
        Assert.Equal(left, End(1), 1f);
        Assert.Equal(right, End(-1), 1f);

        // With way 1 the finger goes from X 100 to 500, which pulls the world right and takes the
        // eye to its left end; -1 does the reverse. Both stay left of the page.
        float End(int way)
        {
            // Repeated pulls bring the eye up against its bound, so the result does not hang on
            // the length of one drag.
            for (var pull = 0; pull < 12; pull++)
            {
                _game.Drag(new Vector2(300 - way * 200, 900), new Vector2(300 + way * 200, 900));
                _game.Wait(0.5);
            }

            _game.Wait(1);
            return Eye.X;
        }
    }

    /// <summary>A row of the page leads there, and the camera waits.</summary>
    [Fact]
    public void From_a_place_that_a_page_shows_the_player_goes_on()
    {
        _game.Dispose();
        _game = new TestGame(Player.WithSixPlaces);
        Play(1600, 900);
        MessageSender.Instance.MainMenuOpen(E_MainMenuType.TravelArea, 0);
        _game.Wait(1);
        var pose = TravelAreaController.Instance.GetTravelElement(4)!.GetTravelObject()!.camPreviewInfo;
        Cameras.cameraMoveController.MoveCameraByFixingPosition(new CameraMoveData(pose.pos, pose.rot, pose.fov), CameraViewType.Normal, null);
        _game.Wait(2.2);
        Assert.Equal(pose.pos, Eye);

        _game.Drag(new Vector2(500, 700), new Vector2(500, 550));
        _game.Wait(1);
        Assert.Equal(pose.pos.X, Eye.X, 1f);
        // A pull of 150 moves on from the shown pose; a jump back to where the camera was before
        // would miss this range.
        Assert.InRange(Eye.Z, pose.pos.Z + 5, pose.pos.Z + 15);
        Assert.True(Screens.menuUI!.IsMainMenuOpen);
    }

    /// <summary>The island lies beyond what the first places let one pan to.</summary>
    [Fact]
    public void Where_the_game_sends_the_camera_it_can_stay()
    {
        Play(1600, 900);
        Cameras.cameraMoveController.NormalCameraMove(new Vector3(-34, 25, -33));
        _game.Wait(2.2);
        // A short pull straight down: if panning forced the eye back within its usual bounds, X
        // would jump away from -34.
        _game.Drag(new Vector2(900, 700), new Vector2(900, 660));
        _game.Wait(2);
        Assert.Equal(-34, Eye.X, 0.5f);
        // A pull to the left moves the eye right, toward the places that are open, and that way
        // must be free.
        _game.Drag(new Vector2(900, 700), new Vector2(400, 700));
        _game.Wait(2);
        Assert.True(Eye.X > -30, $"It does not come back from {Eye}");
    }

    [Fact]
    public void A_close_look_rises_over_a_card_and_moves_aside_for_a_page_but_never_both()
    {
        Play(1600, 900);
        var view = Cameras.targetViewController;
        // Fire projects the world's origin, so it shows where the target is only while the target
        // keeps its default position.
        var target = _game.Host.Scenes.Add(new SceneObject("Somebody"));
        view.StartOffsetTargetView(TargetViewTargetType.Travel, target, default);
        _game.Wait(3);
        var (middle, high) = (Screens.WindowSize / 2, Fire);
        Assert.Equal(middle.X, high.X, 2f);
        Assert.InRange(high.Y, middle.Y + 100, 1200);

        MessageSender.Instance.MainMenuOpen(E_MainMenuType.BaseCamp, 0);
        _game.Wait(3);
        Assert.Equal(middle.X - 360, Fire.X, 2f);
        // The height is back in the middle: once the view moves aside, it gives up its rise over
        // the card.
        Assert.Equal(middle.Y, Fire.Y, 5f);

        _game.Host.Resize(720, 1280);
        _game.Wait(3);
        Assert.Equal(360, Fire.X, 2f);
        // Half of 1280 is 640, so the target has risen by at least 100 again.
        Assert.InRange(Fire.Y, 740, 1200);
        Assert.Equal(0, Cameras.mainCamera!.Shift);
    }

    /// <summary>
    /// Waits until the opening has settled, so positions noted right after this call serve as a
    /// starting point.
    /// </summary>
    private void Play(int width, int height)
    {
        _game.Host.Resize(width, height);
        _game.Play();
        _game.Wait(2);
    }
}
