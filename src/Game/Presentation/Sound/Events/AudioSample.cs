namespace Brambleworks.Sound;

/// <summary>One voice of the pool while it plays a layer. It fades in, ends itself in time, fades out and goes back to the pool.</summary>
public class AudioSample : Component
{
    // Seconds that a faded sample waits before it goes.
    private const double Rest = 0.1;

    internal Voice audioSource = null!;

    private AudioLayer? _curPlayedLayer;
    private Routine? _fade;
    private Routine? _stop;
    private SceneObject? _target;
    private float _curVolume = 1;
    private float _curVolumeRatio = 1;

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

        _stop?.Stop();
        _fade?.Stop();
        _fade = Run(FadeOut(_curPlayedLayer.fadeOutTime));
    }

    /// <summary>Ends at once and goes back to the pool.</summary>
    public void Despawn()
    {
        _stop?.Stop();
        _fade?.Stop();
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
            _fade = Run(FadeIn(delay, layer.volume, layer.fadeInTime));
        }

        _Play(delay, layer.fadeOutTime);
    }

    private void _Play(float delay, float fadeOutTime)
    {
        if (!audioSource.Loop)
        {
            var length = audioSource.Clip!.Seconds;
            _stop = Run(StopAfter(length + delay - Math.Clamp(fadeOutTime, 0, length)));
        }

        audioSource.Play(delay);
        if (_curPlayedLayer is { } layer)
        {
            layer.playingSamples++;
        }

        playStartTime = Time.Now;
    }

    private IEnumerable<Wait> StopAfter(double seconds)
    {
        yield return Next.Seconds(seconds);
        Stop();
    }

    private IEnumerable<Wait> FadeIn(float delay, float volume, float seconds)
    {
        UpdateVolume(0);
        if (delay > 0)
        {
            yield return Next.Seconds(delay);
        }

        for (var passed = 0.0; passed <= seconds;)
        {
            passed += Time.Delta;
            UpdateVolume(float.Lerp(0, volume, (float)Math.Min(1, passed / seconds)));
            yield return Next.Frame;
        }
    }

    private IEnumerable<Wait> FadeOut(float seconds)
    {
        var volume = _curVolume;
        for (var passed = 0.0; seconds > 0 && passed <= seconds && audioSource.IsPlaying;)
        {
            passed += Time.Delta;
            UpdateVolume(float.Lerp(volume, 0, (float)Math.Min(1, passed / seconds)));
            yield return Next.Frame;
        }

        yield return Next.Seconds(Rest);
        UpdateVolume(0);
        Despawn();
    }
}
