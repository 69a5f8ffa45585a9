namespace Brambleworks.Sound;

/// <summary>A sound of the game as a template: its layers, and what happens when it is played more often than it may sound.</summary>
public partial class AudioEvent : Component
{
    internal List<AudioLayer> layers = [];
    internal MixerGroupType mixerGroup;

    /// <summary>So many samples of it may sound at once.</summary>
    internal int maxPlaybackCount = 1;

    /// <summary>The smaller the more important for the ear, and the first to go when <see cref="PlaybackStyle.StealLowest"/> makes room.</summary>
    internal int priority = 128;

    /// <summary>Comes from the object it is played at.</summary>
    internal bool is3D;

    internal PlaybackStyle style;

    /// <summary>Never the same layer twice in a row.</summary>
    internal bool randomNoRepeat;

    private bool _isPlaying;

    public enum PlaybackStyle
    {
        /// <summary>The oldest sample of this event makes room.</summary>
        StealOldest = 0,

        /// <summary>The sample with the smallest priority of all events makes room.</summary>
        StealLowest = 1,
        PreventNew = 2,
    }

    /// <summary>From a play to a stop or a pause. A natural end does not change it.</summary>
    public bool IsPlaying => _isPlaying;

    /// <param name="target">Where it comes from, and whom it follows; nothing is everywhere.</param>
    public virtual void Play(SceneObject? target)
    {
        if (Choose() is { } layer)
        {
            _PlayLayer(layer, target);
        }
    }

    public virtual void Play(Vector3 position)
    {
        if (Choose() is { } layer)
        {
            _PlayLayer(layer, position);
        }
    }

    public void ForcePlay2D() => Play(null);

    /// <summary>All its samples fade out.</summary>
    public virtual void Stop()
    {
        _isPlaying = false;
        SoundManager.Instance?.StopSamples(layers);
    }

    public virtual void Pause()
    {
        _isPlaying = false;
        SoundManager.Instance?.PauseSamples(layers);
    }

    public virtual void UnPause()
    {
        _isPlaying = true;
        SoundManager.Instance?.UnPauseSamples(layers);
    }

    protected override void OnCreated() => _CalcRandomWeight(-1);

    protected virtual void _PlayLayer(AudioLayer layer, SceneObject? target)
    {
        if (MakeRoom() && Begin(layer))
        {
            SoundManager.Instance.PlaySample(layer, priority, mixerGroup, is3D ? target : null);
        }
    }

    protected virtual void _PlayLayer(AudioLayer layer, Vector3 position)
    {
        if (MakeRoom() && Begin(layer))
        {
#if DEBUG
            DebugExtend.Debug.Log("Sound", $"{Object.Name} {layer.clip}");
#endif
            SoundManager.Instance.PlaySample(layer, priority, mixerGroup, position);
        }
    }

    /// <returns>Whether another sample may begin.</returns>
    private bool MakeRoom()
    {
        if (!SoundManager.Instance.Alive())
        {
            return false;
        }

        var playing = 0;
        foreach (var layer in layers)
        {
            playing += layer.playingSamples;
        }

        if (playing < maxPlaybackCount)
        {
            return true;
        }

        switch (style)
        {
            case PlaybackStyle.StealOldest:
                SoundManager.Instance.StopOldestSample(layers);
                return true;
            case PlaybackStyle.StealLowest:
                SoundManager.Instance.StopLowestPrioritySample();
                return true;
            default:
                return false;
        }
    }

    private bool Begin(AudioLayer layer)
    {
        if (layer.clip is null)
        {
            return false;
        }

        _isPlaying = true;
        _lastPlayedLayerIndex = layers.IndexOf(layer);
        return true;
    }
}
