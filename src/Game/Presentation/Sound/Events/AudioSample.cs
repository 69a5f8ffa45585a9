namespace Brambleworks.Sound;

/// <summary>One voice of the pool while it plays a layer. It fades in, ends itself in time, fades out and goes back to the pool.</summary>
public class AudioSample : Component
{
    // Seconds that a faded sample waits before it goes.
    private const double Rest = 0.1;
    private const double Never = double.PositiveInfinity;

    // Sixty sixtieths are a little less than one.
    private const double Tolerance = 1e-6;

    internal Voice audioSource = null!;

    private AudioLayer? _curPlayedLayer;
    private Fade? _fade;

    /// <summary>Engine time at which it fades out by itself, and at which it goes.</summary>
    private double _stopsAt = Never, _leavesAt = Never;
    private SceneObject? _target;
    private float _curVolume = 1;
    private float _curVolumeRatio = 1;

    /// <summary>From one volume to another. One that begins later, when the sound does, has waited until then.</summary>
    private record struct Fade(float From, float To, float Seconds, double Begins, double Passed = 0);

    /// <summary>Engine time; the largest float while it waits in the pool.</summary>
    public double playStartTime { get; private set; } = float.MaxValue;

    /// <summary>Nothing for a plain clip.</summary>
    public AudioLayer? PlayedLayer => _curPlayedLayer;

    /// <summary>Silent until somebody plays.</summary>
    public void Init() => audioSource.Stop();

    public void Play(AudioLayer layer, int priority, MixerGroupType group, SceneObject? target)
    {
        _target = target;
        if (target is not null)
        {
            Object.Position = target.Position;
        }

        Play(layer, priority, group, isSpatial: target is not null);
    }

    public void Play(AudioLayer layer, int priority, MixerGroupType group, Vector3 position)
    {
        _target = null;
        Object.Position = position;
        Play(layer, priority, group, isSpatial: true);
    }

    /// <summary>A plain clip, everywhere, among the effects.</summary>
    public void Play(SoundClip clip, float volume)
    {
        (_curPlayedLayer, _target) = (null, null);
        ResetVolume();
        UpdateVolume(volume);
        audioSource.Group = SoundManager.Instance.volumeController.GetAudioMixerGroup(MixerGroupType.SFX);
        (audioSource.Clip, audioSource.Loop, audioSource.IsSpatial, audioSource.Pitch, audioSource.Pan, audioSource.StartOffset) = (clip, false, false, 1, 0, 0);
        _Play(0, 0);
    }

    /// <summary>Ends with the layer's fade.</summary>
    public void Stop()
    {
        if (playStartTime == Time.Now || _curPlayedLayer is null)
        {
            Despawn();
            return;
        }

        _fade = new Fade(_curVolume, 0, _curPlayedLayer.fadeOutTime, Time.Now);
        (_stopsAt, _leavesAt) = (Never, Never);
    }

    /// <summary>Ends at once and goes back to the pool.</summary>
    public void Despawn()
    {
        _fade = null;
        (_stopsAt, _leavesAt) = (Never, Never);
        audioSource.Stop();
        UpdateVolume(0);
        playStartTime = float.MaxValue;
        if (_curPlayedLayer is { } layer)
        {
            layer.playingSamples--;
        }

        _target = null;
        SoundManager.Instance.DespawnSample(_curPlayedLayer, this);
    }

    public void Pause() => audioSource.Pause();

    public void UnPause() => audioSource.Resume();

    public void ResetVolume() => _curVolume = _curVolumeRatio = audioSource.Volume = 1;

    public void UpdateVolume(float volume)
    {
        if (volume != _curVolume)
        {
            _curVolume = volume;
            audioSource.Volume = Math.Clamp(_curVolumeRatio * volume, 0, 1);
        }
    }

    /// <summary>What the distance leaves of the volume.</summary>
    public void UpdateVolumeRatio(float ratio)
    {
        if (ratio != _curVolumeRatio)
        {
            _curVolumeRatio = ratio;
            audioSource.Volume = Math.Clamp(_curVolume * ratio, 0, 1);
        }
    }

    /// <param name="pan">-1 left to 1 right.</param>
    public void UpdatePanner(float pan) => audioSource.Pan = pan;

    protected override void OnAfterUpdate()
    {
        if (_target is not null && _curVolume > 0 && _target.Alive())
        {
            Object.Position = _target.Position;
        }

        // No routines: somebody makes a sound every other second.
        var now = Time.Now + Tolerance;
        if (now >= _stopsAt)
        {
            Stop();
        }

        if (_fade is { } fade && now >= fade.Begins)
        {
            Go(fade);
        }

        if (now >= _leavesAt)
        {
            Despawn();
        }
    }

    private void Play(AudioLayer layer, int priority, MixerGroupType group, bool isSpatial)
    {
        _curPlayedLayer = layer;
        (audioSource.Priority, audioSource.Group) = (priority, SoundManager.Instance.volumeController.GetAudioMixerGroup(group));
        ResetVolume();
        UpdateVolume(layer.volume);
        (audioSource.Clip, audioSource.Loop, audioSource.StartOffset) = (layer.clip, layer.loop, layer.startOffset);
        (audioSource.IsSpatial, audioSource.Pan) = (isSpatial, 0);
        audioSource.Pitch = layer.pitch + (layer.randomPitch > 0 ? Chance.Range(0, layer.randomPitch) : 0);
        var delay = layer.randomTriggerDelay > 0 ? Chance.Range(0, layer.randomTriggerDelay) : Math.Max(0, layer.triggerDelay);
        if (layer.fadeInTime > 0)
        {
            UpdateVolume(0);
            _fade = new Fade(0, layer.volume, layer.fadeInTime, Time.Now + delay);
        }

        _Play(delay, layer.fadeOutTime);
    }

    private void _Play(float delay, float fadeOutTime)
    {
        if (!audioSource.Loop)
        {
            var length = audioSource.Clip!.Seconds;
            _stopsAt = Time.Now + length + delay - Math.Clamp(fadeOutTime, 0, length);
        }

        audioSource.Play(delay);
        if (_curPlayedLayer is { } layer)
        {
            layer.playingSamples++;
        }

        playStartTime = Time.Now;
    }

    /// <summary>One frame. Silence is followed by a short rest, and the way back to the pool.</summary>
    private void Go(Fade fade)
    {
        var isLast = fade.To == 0;
        if (fade.Seconds > 0 && fade.Passed <= fade.Seconds && (!isLast || audioSource.IsPlaying))
        {
            fade.Passed += Time.Delta;
            UpdateVolume(float.Lerp(fade.From, fade.To, (float)Math.Min(1, fade.Passed / fade.Seconds)));
            _fade = fade;
            return;
        }

        _fade = null;
        _leavesAt = isLast ? Time.Now + Rest : Never;
    }
}
