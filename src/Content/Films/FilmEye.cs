using Tindra.Content.Places;

namespace Tindra.Content.Films;

/// <summary>The camera of a film and its shots.</summary>
internal sealed class FilmEye
{
    private readonly FilmCamera _brain = new();
    private readonly CameraTrack _shots;

    public FilmEye()
    {
        _shots = new CameraTrack(DefsString.TimeLineTrackStr.CameraBrainTrack, _brain);
        Track = new FilmTrack(DefsString.TimeLineTrackStr.SubTrack_Camera).Add(_shots);
        Box.Add(new SceneObject("Film camera", Camera, _brain, new PostVolume(), new CameraSettings(), new PostEffectController()));
    }

    /// <summary>Above the player's camera while both are there.</summary>
    public Camera Camera { get; } = new() { Order = 1 };

    /// <summary>Holds the camera and its views.</summary>
    public SceneObject Box { get; } = new("Cameras");

    public FilmTrack Track { get; }

    /// <summary>From one view to another, slow at both ends. The next one begins where this one ends, or it is a cut.</summary>
    public FilmEye Glide(double at, double time, View from, View to)
    {
        _shots.Shot(at, time, Shot(from)).Shot(at, time, Shot(to));
        return this;
    }

    private FilmShot Shot(View view)
    {
        var shot = new FilmShot { FieldOfView = view.FieldOfView };
        Box.Add(new SceneObject("View", shot) { LocalPosition = view.From, LocalRotation = Turn.Look(view.At - view.From, Quaternion.Identity) });
        return shot;
    }
}
