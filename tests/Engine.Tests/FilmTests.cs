/*
 * Plays films against a stepped host and compares what the scene shows at chosen times. A
 * FilmPlayer, a Receiver that gathers markers and the whale that gets animated are put into the
 * scene by the constructor, so a test sets a Film, calls Play and steps frames. The tests cover
 * held pictures, markers, loops, sequences and the blending of camera shots.
 */
namespace Tindra.Tests;

public sealed class FilmTests : IDisposable
{
    private readonly Host _host = new();
    private readonly SceneObject _whale = new("whale") { LocalPosition = new(9, 9, 9) };
    private readonly Receiver _receiver = new();
    private readonly FilmPlayer _player = new();

    /// <summary>
    /// The receiver sits on the player's own object and the whale below it, so hiding that object
    /// hides the player, the receiver and the whale together.
    /// </summary>
    public FilmTests() => _host.Scenes.Add(new SceneObject("place", _player, _receiver).Add(_whale));

    public void Dispose() => _host.Dispose();

    [Fact]
    public void First_picture_comes_inside_the_call_and_the_last_one_is_held()
    {
        _player.Film = new Film(
            new FilmTrack("Group").Add(new ClipTrack("Whale", _whale).Play(0, Swim)),
            new ActiveTrack("Shown", _whale).On(0.5, 0.5));
        _player.Play();
        // No frame has run yet: Play itself has put the whale at the clip's first key and switched
        // it off, since its active span starts only at 0.5.
        Assert.Equal((new Vector3(1, 0, 0), false), (_whale.LocalPosition, _whale.Active));
        // Twelve frames make 1.2 seconds, past the film's length of 1, so playing has ended while
        // the last key and the active state remain.
        _host.Frames(0.1, 12);
        Assert.Equal((new Vector3(5, 0, 0), true, false), (_whale.LocalPosition, _whale.Active, _player.IsPlaying));
        Assert.Same(_whale, _player.Film.Tracks[0].Children[0].Target);
        Assert.Equal(1, _player.Duration);
    }

    [Theory]
    [InlineData(0.016)]
    [InlineData(0.1)]
    public void Every_marker_comes_once_also_when_its_player_is_hidden(double frame)
    {
        // With frames of 0.1 the markers at 0.11 and 0.12 fall into one frame; both must come, and
        // in order.
        _player.Film = new Film(new FilmTrack("Marks", _player.Object).Mark(0, "a").Mark(0.11, "b").Mark(0.12, "c").Mark(0.5, "d"));
        _player.Play();
        _host.Frames(frame, 2);
        _player.Object.Active = false;
        _host.Frames(frame, 40);
        Assert.Equal("abcd", _receiver.Heard);
        // The object is still hidden here, and a new Play must bring the marker at 0 again as
        // well.
        _player.Play();
        _host.Frames(frame, 40);
        Assert.Equal("abcdabcd", _receiver.Heard);
    }

    [Fact]
    public void Loop_passes_its_markers_every_time_and_rests_while_hidden()
    {
        _player.Film = new Film(new FilmTrack("Marks", _player.Object).Mark(0.02, "a")) { Duration = 0.05 };
        _player.Loop = true;
        _player.Play();
        // Two frames of 0.1 cover four rounds of 0.05, so a single frame has to report the marker
        // twice. The two hidden frames add nothing.
        _host.Frames(0.1, 2);
        _player.Object.Active = false;
        _host.Frames(0.1, 2);
        Assert.Equal("aaaa", _receiver.Heard);
    }

    [Fact]
    public void Film_has_shown_its_last_picture_when_a_sequence_of_its_length_calls()
    {
        var seen = Vector3.Zero;
        _player.Film = new Film(new ClipTrack("Whale", _whale).Play(0, Swim));
        // Started by a tween's call, as films often are.
        _player.Sequence().Call(() =>
        {
            _player.Play();
            _player.Sequence().Interval(_player.Duration).Call(() => seen = _whale.LocalPosition);
        });
        // The film needs 60 frames, and two more leave room for the calls. The inner call must
        // find the last key already applied.
        _host.Frames(1 / 60.0, 62);
        Assert.Equal(new Vector3(5, 0, 0), seen);
    }

    [Fact]
    public void Camera_glides_where_shots_overlap_and_follows_the_game_camera()
    {
        var camera = new Camera();
        var driver = new FilmCamera();
        var game = new SceneObject("game camera") { LocalPosition = new(0, 10, 0), LocalEuler = new(30, 20, 0) };
        var start = new FilmShot { Follow = game, LookAt = game, FieldOfView = 30 };
        var close = new FilmShot { LookAt = _whale, FieldOfView = 20 };
        _host.Scenes.Add(new SceneObject("box").Add(game, new SceneObject("camera", driver, camera), new SceneObject("start", start), new SceneObject("close", close)));
        _whale.LocalPosition = new(0, 0, 10);
        _player.Film = new Film(new CameraTrack("Camera", driver).Shot(0, 1, start).Shot(0.5, 1, close));
        _player.Play();
        Assert.Equal((game.LocalPosition, 30f), (camera.Object.Position, camera.FieldOfView));
        Assert.Equal(20, camera.Object.Euler.Y, 1e-3);
        // The shots overlap from 0.5 to 1, so 0.75 is halfway: height 5 between 10 and 0, field of
        // view 25 between 30 and 20.
        _player.Time = 0.75;
        Assert.Equal(5, camera.Object.Position.Y, 1e-3);
        Assert.Equal(25, camera.FieldOfView, 1e-3);
        // One more second leads past both shots; the camera keeps the second one's place and looks
        // along z at the whale.
        _host.Frames(0.1, 10);
        Assert.Equal((Vector3.Zero, 20f), (camera.Object.Position, camera.FieldOfView));
        Assert.Equal(1, camera.Object.Forward.Z, 1e-4);
    }

    private static NodeClip Swim => new NodeClip(1).Move("", Channel.LocalPosition, (0, (1f, 0f, 0f)), (1, (5f, 0f, 0f)));

    private sealed class Receiver : Component, IFilmReceiver
    {
        public string Heard { get; private set; } = "";

        /// <summary>
        /// Appending keeps order and repeats visible, so a marker that is lost or doubled changes
        /// the text.
        /// </summary>
        public void OnNotify(FilmPlayer origin, object notification, object? context) => Heard += notification;
    }
}
