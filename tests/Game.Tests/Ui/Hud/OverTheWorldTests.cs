/*
 * Checks how signs on the UI follow points in the world: their scale, their fading, how they make
 * way for the window's edge, for papers and for each other, and when they let go. The constructor
 * sets up one sign and takes the main camera away from the game's own updates, so that only the
 * tests move it. Look places the camera, and Watch runs the frames in which the sign reacts. The
 * signs get their Execute from the tests, so a change of target or camera is only judged after
 * Watch or Places.
 */
namespace Tindra.Tests;

/// <summary>Elements that stay over places in the world while the camera moves.</summary>
public sealed class OverTheWorldTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Play();
    private readonly WorldPositionFollow _sign = new();
    private readonly Camera _eye;

    public OverTheWorldTests()
    {
        var one = new SceneObject("Sign", _sign, new Group());
        Rect.On(one).SizeDelta = new Vector2(100);
        UIManager.Instance.Object.Add(one);
        UIManager.Instance.HideUI(E_UIType.MenuUI, false);
        // A camera that nobody else moves.
        CameraManager.Instance.BlockCameraUpdate(true);
        _eye = Camera.Main!;
        _eye.Object.LocalEuler = default;
        Look(distance: 65, fieldOfView: 30);
        _sign.SetTargetPosition(new Vector3(0, 10, 0));
        // Lets the sign settle, so that the tests begin with a finished position and not in the
        // middle of a fade.
        Watch();
    }

    /// <summary>
    /// With the same field of view, 20 units more distance bring the scale from 1 down to 0.7, and
    /// at 140 it rests on its floor of 0.5. The last three cases have a scale of at least 0.5 too,
    /// so only the alpha tells that the sign is gone.
    /// </summary>
    [Theory]
    [InlineData(65, 30, 1, 1)]
    [InlineData(85, 30, 0.7f, 1)]
    [InlineData(140, 30, 0.5f, 1)] // Never smaller.
    [InlineData(30, 30, 0.5f, 0)] // Too near.
    [InlineData(19, 60, 0.76f, 0)]
    [InlineData(90, 20, 0.775f, 0)] // Zoomed in.
    public void They_shrink_with_the_distance_and_fade_when_the_camera_is_too_close(float distance, float fieldOfView, float scale, float alpha)
    {
        Look(distance, fieldOfView);
        Watch();
        Assert.Equal(scale, _sign.Object.LocalScale.X, 0.001);
        Assert.Equal(alpha, _sign.Get<Group>()!.Alpha);
    }

    [Theory]
    [InlineData(-9.5f, 0)] // Half behind the window's edge.
    [InlineData(-3, 16.5f)] // Under a counter.
    public void They_make_way_to_be_whole_or_fade(float x, float y)
    {
        _sign.SetTargetPosition(new Vector3(x, 10 + y, 0));
        Watch();
        // With the reach it has by default the sign cannot get clear. It fades out whole and lets
        // the pointer through as well.
        Assert.Equal((0, false), (_sign.Get<Group>()!.Alpha, _sign.Get<Group>()!.CatchesPointer));

        _sign._reach = 150;
        Watch();
        Assert.Equal((1, true), (_sign.Get<Group>()!.Alpha, _sign.Get<Group>()!.CatchesPointer));
        // The sign is square, so half its scaled width serves for both axes. At scale 1 that is
        // 50, and X has to lie between 50 and 670.
        var (at, half) = (_sign.Object.Position, _sign.Object.Rect!.Width * _sign.Object.LocalScale.X / 2);
        Assert.InRange(at.X, half, 720 - half);
        Assert.InRange(at.Y, half, 1280 - UIManager.TopRow + 14 - half);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Two_in_one_place_do_not_make_way_for_each_other_again_and_again(bool floats, bool otherFloats)
    {
        // Both get the same target, so they can only be seen together if at least one of them
        // moves aside.
        WorldPositionFollow[] signs = [new() { _reach = 200 }, new() { _reach = 200 }];
        foreach (var (sign, paper) in signs.Zip([new HudPaper { Floats = floats }, new HudPaper { Floats = otherFloats }]))
        {
            var one = new SceneObject("Sign", sign, new Group(), paper);
            Rect.On(one).SizeDelta = new Vector2(100);
            UIManager.Instance.Object.Add(one);
            sign.SetTargetPosition(new Vector3(0, 10, 0));
        }

        // One frame for both signs, in the order of the array. The first has moved, and its
        // position is read, before the second looks for its place.
        Vector3[] Places(float seconds)
        {
            _game.Step();
            return [.. signs.Select(sign =>
            {
                sign.Execute(seconds);
                return sign.Object.Position;
            })];
        }

        // 25 frames of 0.1 are 2.5 seconds for the signs to find their places and fade in.
        for (var frame = 0; frame < 25; frame++)
        {
            Places(0.1f);
        }

        var before = Places(0.1f);
        Assert.True(Vector3.Distance(before[0], before[1]) >= 100 * signs[0].Object.LocalScale.X);
        // Exact equality over one more frame: signs that kept pushing each other to and fro would
        // differ here.
        Assert.Equal(before, Places(0.1f));
        Assert.All(signs, static sign => Assert.Equal(1, sign.Get<Group>()!.Alpha));
    }

    [Fact]
    public void They_wait_until_words_in_their_place_have_faded()
    {
        var words = new Group();
        var paper = new SceneObject("Words", words, new HudPaper());
        Rect.On(paper).SizeDelta = new Vector2(200);
        UIManager.Instance.Object.Add(paper);
        paper.Position = _sign.Object.Position;
        Watch();
        Assert.Equal(0, _sign.Get<Group>()!.Alpha);

        // The paper stays where it is and keeps its size. Only its alpha changes, and that is
        // enough to free the place.
        words.Alpha = 0;
        Watch();
        Assert.Equal(1, _sign.Get<Group>()!.Alpha);
    }

    [Fact]
    public void They_stay_over_their_place_until_they_are_let_go()
    {
        // The target lies straight ahead of the camera, which is the middle of a window 720 wide.
        Assert.Equal(360, _sign.Object.Position.X, 0.5);
        _sign.SetTargetPosition(new Vector3(4, 10, 0));
        Watch();
        var aside = _sign.Object.Position.X;
        Assert.InRange(aside, 370, 600);

        // Without a target the sign keeps its last position exactly, though the camera moves 10
        // units sideways.
        _sign.RemoveTarget();
        _eye.Object.Position += new Vector3(10, 0, 0);
        Watch();
        Assert.Equal(aside, _sign.Object.Position.X);
    }

    [Fact]
    public void Things_in_the_world_turn_to_the_camera()
    {
        var flag = new SceneObject("Flag");
        var follower = new PositionFollow { target = flag, offset = new Vector3(0, 3, 0), isFixedScaleRate = true, scaleOffset = 0.1f };
        _game.Host.Scenes.Add(flag);
        _game.Host.Scenes.Add(new SceneObject("Board", follower));
        flag.Position = new Vector3(5, 0, 20);
        _eye.Object.LocalEuler = new Vector3(30, 0, 0);
        _game.Step();

        Assert.Equal(new Vector3(5, 3, 20), follower.Object.Position);
        Assert.Equal(-1, Vector3.Dot(follower.Object.Forward, _eye.Object.Forward), 0.001);
        Assert.Equal(1, Vector3.Dot(follower.Object.Up, _eye.Object.Up), 0.001);
        // The camera stands at (0, 10, -65), so the distance to (5, 3, 20) is about 85.4. The
        // angle in the next line is half of the 30 degree field of view, which gives a scale of
        // 0.1 x 85.4 x 0.268, about 2.29.
        var distance = Vector3.Distance(follower.Object.Position, _eye.Object.Position);
        Assert.Equal(0.1 * distance * Math.Tan(Math.PI / 12), follower.Object.LocalScale.X, 0.01);
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Keeps the camera at the height of the sign's first target, so that with no rotation a target
    /// at (0, 10, 0) is exactly this distance straight ahead.
    /// </summary>
    private void Look(float distance, float fieldOfView) => (_eye.Object.Position, _eye.FieldOfView) = (new Vector3(0, 10, -distance), fieldOfView);

    /// <summary>As the layer of the sign does it, for long enough to fade.</summary>
    private void Watch()
    {
        // 25 frames of a sixtieth are about 0.42 seconds of the sign's own time.
        for (var frame = 0; frame < 25; frame++)
        {
            _game.Step();
            _sign.Execute(1 / 60f);
        }
    }
}
