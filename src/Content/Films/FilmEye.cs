using Tindra.Content.Places;

namespace Tindra.Content.Films;

/// <summary>The camera of a film and its shots.</summary>
internal sealed class FilmEye
{
    private readonly CameraTrack _shots;

    /// <param name="box">That of another film of the same place: they share one camera, because all in the box are on at once.</param>
    public FilmEye(SceneObject? box = null)
    {
        Box = box ?? new SceneObject("Cameras").Add(
            new SceneObject("Film camera", new Camera { Order = 1 }, new FilmCamera(), new PostVolume(), new CameraSettings(), new PostEffectController()));
        var brain = Box.GetBelow<FilmCamera>()!;
        Camera = brain.Get<Camera>()!;
        _shots = new CameraTrack(DefsString.TimeLineTrackStr.CameraBrainTrack, brain);
        Track = new FilmTrack(DefsString.TimeLineTrackStr.SubTrack_Camera).Add(_shots);
    }

    /// <summary>Above the player's camera while both are there.</summary>
    public Camera Camera { get; }

    /// <summary>Holds the camera and its views.</summary>
    public SceneObject Box { get; }

    public FilmTrack Track { get; }

    /// <summary>From one view to another, slow at both ends. The next one begins where this one ends, or it is a cut.</summary>
    public FilmEye Glide(double at, double time, View from, View to)
    {
        _shots.Shot(at, time, Shot(from)).Shot(at, time, Shot(to));
        return this;
    }

    /// <summary>To wherever the player's camera is, so that nobody sees who is filming.</summary>
    public FilmEye GlideToPlayer(double at, double time, View from)
    {
        var players = new FilmShot();
        Box.Add(new SceneObject("The player's view", players, new CineCamFollowMainCam()));
        _shots.Shot(at, time, Shot(from)).Shot(at, time, players);
        return this;
    }

    private FilmShot Shot(View view)
    {
        var shot = new FilmShot { FieldOfView = view.FieldOfView };
        Box.Add(new SceneObject("View", shot) { LocalPosition = view.From, LocalRotation = Turn.Look(view.At - view.From, Quaternion.Identity) });
        return shot;
    }
}
