/*
 * Plays one event at a moving object and sets its volume and pan by where the camera looks. The
 * constructor starts the event and sets a first level. After that AmbientSoundController calls
 * Update during a close view, and Stop when it removes the entry. Levels reach the container
 * through UpdateVolumePanner, which does nothing if no container came back.
 */
using Brambleworks.Sound;

/// <summary>A sound that belongs to one moving thing and is heard from close by.</summary>
public sealed class AmbientSoundSource
{
    // Units within which it is as loud as it is.
    private const float Close = 1;

    internal float range = 10;

    private readonly SceneObject? _source;
    private readonly EventContainer? _audioEventContainer;
    private float _volumeRatio = 1;
    private float _panner;

    public AmbientSoundSource(AudioEvent template, SceneObject source)
    {
        _source = source;
        _audioEventContainer = SoundManager.Instance.PlayEvent(template, source);
        if (CameraManager.CheckInstance && CameraManager.Instance.targetViewController is { IsTargetView: true, CurrentTargetViewCamera.mainCamera: { } camera } view)
        {
            Update(view.TargetPosition, camera.Object.Forward, camera.FieldOfView);
        }
        else
        {
            // Without a close view nothing measures it yet, so it starts silent and waits for
            // Update.
            UpdateVolumePanner(0, 0);
        }
    }

    public AudioEvent? TargetEvent => _audioEventContainer?.audioTemplate;

    public SceneObject? SourceTrasnform => _source;

    /// <inheritdoc cref="AmbientSoundArea.UpdateTargetCamera"/>
    public void Update(Vector3 position, Vector3 direction, float halfFov)
    {
        if (!_source.Alive())
        {
            UpdateVolumePanner(0, 0);
            return;
        }

        var way = _source!.Position - position;
        var distance = way.Length();
        if (distance <= Close)
        {
            UpdateVolumePanner(1, 0);
        }
        else if (distance <= range)
        {
            var angle = Pan.Aside(direction, way);
            // The loss is squared: at distance 5 of 10 near is 0.5, so straight ahead gives 0.25,
            // and half of halfFov to the side gives 0.125.
            var near = 1 - distance / range;
            (_volumeRatio, _panner) = (Math.Clamp(1 - MathF.Abs(angle) / halfFov, 0, 1) * near * near, Pan.At(angle));
            UpdateVolumePanner(_volumeRatio, _panner);
        }
        else
        {
            UpdateVolumePanner(0, 0);
        }
    }

    public void UpdateVolumePanner(float volume, float pan)
    {
        _audioEventContainer?.UpdateVolumeRatio(volume);
        _audioEventContainer?.UpdatePanner(pan);
    }

    public void Stop() => _audioEventContainer?.Stop();
}
