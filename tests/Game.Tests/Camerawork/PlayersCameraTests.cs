/*
 * Moves the camera of the running game by finger, wheel, menus, flights and close looks, and
 * checks where it comes to rest. Several of these can own the camera in turn, and the tests above
 * all check the handover: who may move it, and to which pose and state it returns. Normal is the
 * state in which the player can look around, while menus put it in OnlyShow. Movements take time,
 * so each test waits for them to end, or deliberately cuts in before that.
 */
namespace Tindra.Tests;

/// <summary>The camera of the real Game scene, moved as a player moves it.</summary>
public sealed class PlayersCameraTests : IDisposable
{
    /// <summary>
    /// Where the camera rests after the start, and where most returns are expected to end. The
    /// first test checks it against the real scene.
    /// </summary>
    private static readonly Vector3 Home = new(0, 34, -55);
    private readonly TestGame _game = new TestGame().Play();

    private static CameraManager Cameras => CameraManager.Instance;

    private static SceneObject Eye => Cameras.mainCamera!.Object;

    // The title has to fade first.
    public PlayersCameraTests() => _game.Wait(2);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_world_follows_the_finger_and_the_camera_springs_back_from_its_bounds()
    {
        Assert.Equal(Home, Eye.Position);
        Press(660, 640);
        // One move per frame, from 660 down to 70: a drag of 590 with the finger still down at the
        // end.
        for (var x = 660; x > 60; x -= 10)
        {
            _game.Host.Pointer.Move(x, 640);
            _game.Step();
        }

        // While the finger holds it, the camera may go beyond its bound of 6; letting go brings it
        // back.
        Assert.InRange(Eye.Position.X, 9, 16);
        _game.Host.Pointer.Release();
        _game.Wait(3);
        // Seven degrees closer than the widest view: seven lengths of the level part of its direction.
        Assert.Equal(6, Eye.Position.X, 0.1f);
    }

    [Fact]
    public void A_slow_machine_pans_as_far_as_a_fast_one()
    {
        _game.Drag(new Vector2(460, 640), new Vector2(300, 640), seconds: 0.8);
        _game.Wait(2);
        // Staying below the bound of 6 matters: had the camera been stopped there, the way back
        // would not match the way out.
        Assert.InRange(Eye.Position.X, 2, 5.9f);
        // The same drag now takes 12 frames of a fifteenth of a second. If panning depended on the
        // number of frames, the camera would not get back to 0.
        _game.Frame = 1 / 15.0;
        _game.Drag(new Vector2(300, 640), new Vector2(460, 640), seconds: 0.8);
        _game.Wait(2);
        Assert.Equal(0, Eye.Position.X, 0.7f);
    }

    [Fact]
    public void What_hangs_before_the_lens_steps_aside_and_comes_back()
    {
        // Eight ahead is within the 12 of moveChecker. The small shift to the right gives the
        // balloon a side to leave by, so its X grows.
        var place = Home + Eye.Forward * 8 + Eye.Right * 0.2f;
        var balloon = new SceneObject("Balloon", new MoveByCameraDistance { moveChecker = 12, isMoveByZoom = false }) { LocalPosition = place };
        _game.Host.Scenes.Add(balloon);
        _game.Wait(3);
        Assert.InRange(balloon.Position.X, 5, 12);
        Assert.Equal((place.Y, place.Z), (balloon.Position.Y, balloon.Position.Z));

        // Fifty further back the balloon is well outside the 12, and it has to return to its
        // place.
        Cameras.CurrentCamera!.SetPos(Home - new Vector3(0, 0, 50));
        _game.Wait(8);
        Assert.Equal(place, balloon.Position, (one, other) => Vector3.Distance(one, other) < 0.1f);
    }

    [Fact]
    public void The_wheel_zooms_within_its_limits_and_widens_the_bounds()
    {
        // A notch is worth 3 degrees. From 33, five notches would lead to 18, but the limit is 25;
        // nine notches back would lead to 52, but the limit is 40.
        _game.Host.Pointer.Turn(5);
        _game.Wait(3);
        Assert.Equal(25, Cameras.mainCamera!.FieldOfView, 0.1f);
        _game.Host.Pointer.Turn(-9);
        _game.Wait(3);
        Assert.Equal(40, Cameras.mainCamera.FieldOfView, 0.1f);

        // Also over a marker.
        var at = UIManager.Instance.Object.GetBelow<TravelStatusUI_Open>()!.Object.Rect!.Middle;
        _game.Host.Pointer.Move(at.X, at.Y);
        _game.Step();
        // Proves that the pointer really is over something on the screen; the wheel has to reach
        // the camera all the same.
        Assert.NotNull(_game.Host.Pointer.Over);
        _game.Host.Pointer.Turn(1);
        _game.Wait(3);
        Assert.Equal(37, Cameras.mainCamera.FieldOfView, 0.1f);
    }

    [Fact]
    public void Music_makes_room_for_the_place_where_the_camera_comes_to_rest()
    {
        var (sounds, volume) = (SoundManager.Instance.ambientController, SoundManager.Instance.volumeController);
        _game.Host.Pointer.Turn(5);
        _game.Wait(3);
        // The expected value comes from the controller's own reckoning for 25 degrees, the closest
        // zoom, so other volumes in the data do not break the test.
        Assert.Equal(sounds.GetAmbientBgmVolumeByFov(25).MaxBgm, volume.BGMVolumeRatio, 0.02f);
        Assert.Equal(sounds.maxNormalAmbientVolume, volume.AmbientVolume, 0.02f);

        // Ambience follows the music volume down to silence at once, without a step in between.
        volume.BGMVolume = 0;
        Assert.Equal(0, volume.AmbientVolume);
    }

    [Fact]
    public void An_open_menu_lowers_the_camera_and_gives_it_back()
    {
        Cameras.CameraView = CameraViewType.Menu;
        _game.Wait(2.1);
        // The menu lowers the camera by 3.3 and takes it from the player until the view is Normal
        // again.
        Assert.Equal(Home.Y - 3.3f, Eye.Position.Y, 0.01f);
        Assert.Equal(CameraStateType.OnlyShow, Cameras.CurrentCamera!.cameraStateType);

        Cameras.CameraView = CameraViewType.Normal;
        _game.Wait(2.1);
        Assert.Equal(Home.Y, Eye.Position.Y, 0.01f);
        Assert.Equal(CameraStateType.Normal, Cameras.CurrentCamera.cameraStateType);
    }

    /// <summary>From the page of places, beside which a wide window shows the world, and then from the world while the camera still comes back.</summary>
    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1600, 900)]
    public void Whoever_declines_a_place_can_look_around_again(int width, int height)
    {
        _game.Host.Resize(width, height);
        _game.Wait(1);
        MessageSender.Instance.MainMenuOpen(E_MainMenuType.TravelArea, 0);
        _game.Wait(3);
        Decline();
        // In a wide window the world beside the page can still be dragged; in a narrow one the
        // page is in the way.
        Assert.Equal(UIManager.Instance.IsWide, FollowsTheFinger());
        _game.Host.Pointer.PressBack();
        // Kept short on purpose: the next offer opens while the camera is still on its way back
        // from the page.
        _game.Wait(0.5);
        Decline();
        Assert.True(FollowsTheFinger());

        void Decline()
        {
            DefsShortcut.OpenTravelAreaOpenPopup();
            _game.Wait(1);
            _game.Tap("Not now");
            _game.Wait(3);
        }

        // The position is a value, so the copy taken before the drag does not move with the
        // camera.
        bool FollowsTheFinger()
        {
            var before = Eye.Position;
            _game.Drag(new Vector2(500, 1000), new Vector2(300, 1000));
            _game.Wait(0.5);
            return Eye.Position != before;
        }
    }

    /// <summary>Who comes in the morning closes the page of places, but not the offer that it led to.</summary>
    [Fact]
    public void Whoever_declines_a_place_after_an_arrival_can_look_around_again()
    {
        MessageSender.Instance.MainMenuOpen(E_MainMenuType.TravelArea, 0);
        _game.Wait(3);
        DefsShortcut.OpenTravelAreaOpenPopup();
        _game.Wait(1);
        // The page goes while the offer it led to stays open. The guest's arrival then comes on
        // top, so that two windows have to be closed before the camera is free.
        UIManager.Instance.menuUI!.OnClickCloseMainMenu(false);
        TravelerController.Instance.InviteVipTravler(CSVDataManager.Instance.GetTravelerData(10002)!, bSaveServer: false, isFree: true);
        _game.Until(static () => UIManager.Instance.IsActivated(E_UIType.CommonResultUI), "the guest");
        _game.Wait(2);
        _game.Tap("All right");
        _game.Wait(5);
        _game.Tap("Not now");
        _game.Wait(5);
        Assert.Equal((CameraStateType.Normal, Home), (Cameras.CurrentCamera!.cameraStateType, Eye.Position));
    }

    [Fact]
    public void A_flight_there_and_back_is_not_disturbed_by_a_closing_menu()
    {
        Cameras.CameraView = CameraViewType.Menu;
        _game.Wait(2.1);
        Cameras.DoAutoCamMove(new Vector3(5, 20, -20), new Vector3(20, 0, 0), 30, 5);
        // Closing the menu would normally raise the camera to its usual place; during a flight it
        // must not pull it away from the goal.
        Cameras.CameraView = CameraViewType.Normal;
        _game.Wait(2.5);
        Assert.Equal(new Vector3(5, 20, -20), Eye.Position);

        _game.Wait(5);
        // The flight set out from the lowered menu height, yet it ends at the normal one, since
        // the menu was closed meanwhile.
        Assert.Equal(Home.Y, Eye.Position.Y, 0.01f);
        Assert.Equal(CameraStateType.Normal, Cameras.CurrentCamera!.cameraStateType);
    }

    [Fact]
    public void A_jump_wakes_whoever_is_there()
    {
        var fenni = TravelerController.Instance.GetFirstActor()!;
        var home = Cameras.GetCurrentPose();
        // The copy differs from the home pose in its position alone, 300 to the side, so that the
        // traveler is far out of the picture.
        Cameras.ChangeCamera(CameraStateType.Normal, home with { cameraPos = Home + new Vector3(300, 0, 0) });
        _game.Step(2);
        Assert.True(fenni.IsPausing);
        Cameras.ChangeCamera(CameraStateType.Normal, home);
        _game.Step(2);
        Assert.False(fenni.IsPausing);
    }

    [Fact]
    public void A_stopped_flight_writes_no_more_poses()
    {
        Cameras.DoAutoCamMove(new Vector3(5, 20, -20), default, 30, 5);
        _game.Wait(0.5);
        Cameras.AllStopCameraMove();
        // Set after the stop: a flight that was still running would carry the camera away from
        // Home within the next second.
        Cameras.ChangeCamera(CameraStateType.OnlyShow, new CameraMoveData(Home, default, 33));
        _game.Wait(1);
        Assert.Equal(Home, Eye.Position);
    }

    [Fact]
    public void The_close_look_follows_its_target_turns_and_returns_to_where_the_camera_was()
    {
        var target = _game.Host.Scenes.Add(new SceneObject("Somebody") { LocalPosition = new Vector3(3, 0, 0) });
        var view = Cameras.targetViewController;
        view.StartTargetView(TargetViewTargetType.Traveler, target, new Vector3(0, 1, 0), null);
        _game.Wait(1);
        // The target moves after the view has begun, so a camera that had only noted the first
        // position would miss the distance of 10 to the new one.
        target.Position = new Vector3(5, 0, 0);
        _game.Wait(2);
        Assert.Equal(10, Vector3.Distance(Eye.Position, new Vector3(5, 1, 0)), 0.05f);

        _game.Drag(new Vector2(200, 700), new Vector2(400, 700));
        _game.Wait(1);
        // A drag of 200 at 0.2 degrees each makes 40.
        Assert.Equal(40, Eye.Euler.Y, 2f);

        // A second one on the way keeps the first return.
        view.StartTargetView(TargetViewTargetType.Travel, _game.Host.Scenes.Add(new SceneObject("Place")), default, null);
        _game.Wait(2.2);
        view.StopTargetView();
        _game.Wait(2.2);
        Assert.False(view.IsTargetView);
        // Had the second view noted its own start, the camera would come back to the first close
        // look instead of Home.
        Assert.Equal(Home, Eye.Position);
        Assert.Equal(CameraStateType.Normal, Cameras.CurrentCamera!.cameraStateType);
    }

    /// <summary>
    /// The camera goes round only until 150 degrees lie between its direction and the traveler's. A
    /// turn of 0 needs the full 150, a turn of 100 needs 50, and at 180 the face is already towards
    /// it, so it stays at 0.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(100)]
    [InlineData(180)]
    public void A_close_look_at_a_traveler_begins_with_the_face(float turn)
    {
        var fenni = TravelerController.Instance.GetFirstActor()!;
        fenni.Reset();
        // Nothing stands there.
        fenni.Object.LocalPosition = new Vector3(0.2f, 0, -9);
        fenni.Object.LocalEuler = new Vector3(0, turn, 0);
        Cameras.targetViewController.StartTargetView(TargetViewTargetType.Traveler, fenni.Object, fenni.targetViewOffset, null);
        // The turn is written again before each step, or the traveler could look elsewhere while
        // the camera is still on its way.
        for (var frame = 0; frame < 132; frame++)
        {
            fenni.Object.LocalEuler = new Vector3(0, turn, 0);
            _game.Step();
        }

        Assert.True(Maths.Angle(fenni.Object.Forward, Eye.Forward with { Y = 0 }) > 145);
        // No further round than it has to be.
        Assert.Equal(MathF.Max(0, 150 - turn), MathF.Abs(Eye.Euler.Y), 3f);
    }

    [Fact]
    public void Who_turns_back_on_the_way_to_a_traveler_leaves_no_work_on_those_beside_the_picture()
    {
        var fenni = TravelerController.Instance.GetFirstActor()!;
        Cameras.targetViewController.StartTargetView(TargetViewTargetType.Traveler, fenni.Object, fenni.targetViewOffset, null);
        _game.Wait(0.5);
        Cameras.targetViewController.StopTargetView();
        _game.Wait(2.2);
        // The level is set to 0 by hand and the traveler moved 90 aside, so the game itself has to
        // bring in the level for those out of the picture. It would not if the broken-off view
        // still held on to him.
        fenni.ForceLODLevel(0);
        fenni.Object.Position += new Vector3(90, 0, 0);
        _game.Wait(1);
        Assert.Equal(ConstantValue.FORCE_ACOTR_LOD_LEVEL, fenni.lodGroup!.Level);
    }

    [Fact]
    public void The_traveler_looked_at_last_is_remembered_until_there_is_a_favorite()
    {
        var (view, store, told) = (Cameras.targetViewController, _game.Host.Stores.Protected, 0);
        var fenni = TravelerController.Instance.GetFirstActor()!;
        Assert.Same(fenni, view.GetTargetViewButtonActor());
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelerFavoritesUpdate, _ => told++);
        view.StartTargetView(TargetViewTargetType.Traveler, fenni.Object, fenni.targetViewOffset, null);
        // Starting the view sends one message and stores the traveler's id. With a favorite
        // stored, the same start below sends none, so the count stays at 1.
        Assert.Equal((1, 1), (told, store.Get("TARGET_VIEW_ACTOR_ID", 0)));
        store.Set("TARGET_FAVORITES_ACTOR_ID", 1);
        view.StartTargetView(TargetViewTargetType.Traveler, fenni.Object, fenni.targetViewOffset, null);
        Assert.Equal(1, told);

        // Somebody else takes the camera: it stays where it is, and the view can begin again.
        Cameras.AllStopCameraMove();
        // Stopping ends the view but keeps its target, so starting again with the same traveler
        // must not be taken for a view that is still running.
        Assert.False(view.IsTargetView);
        Assert.Same(fenni, view.targetActor);
        view.StartTargetView(TargetViewTargetType.Traveler, fenni.Object, fenni.targetViewOffset, null);
        _game.Wait(2.2);
        Assert.Equal(CameraStateType.TargetView, Cameras.CurrentCamera!.cameraStateType);
    }

    [Fact]
    public void Clouds_lie_on_what_is_not_open_and_make_room()
    {
        var box = _game.Host.Stage.Find<NotMoveCloudBox>()!;
        Assert.Equal(1, box.GetCloud(1)!.LocalPosition.Y);
        // No step lies between the two calls. The end fits the later one: cloud 1 sinks by 15,
        // from 1 to -14, and cloud 2 lies at 1.
        Cameras.ChangeBasicCloudPos(3);
        Cameras.ChangeBasicCloudPos(2);
        _game.Wait(0.6);
        Assert.Equal([-15, -14, 1], Enumerable.Range(0, 3).Select(cloud => box.GetCloud(cloud)!.LocalPosition.Y));
    }

    /// <summary>
    /// Moves before pressing, so that the press lands at the given point, and steps once so that
    /// the game takes notice. The pointer stays down until the caller releases it.
    /// </summary>
    private void Press(float x, float y)
    {
        _game.Host.Pointer.Move(x, y);
        _game.Host.Pointer.Press();
        _game.Step();
    }
}
