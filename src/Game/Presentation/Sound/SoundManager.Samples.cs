/*
 * Keeps a pool of samples and a record of which layer each busy one plays. PlaySample and PlayClip
 * take a sample from the pool, start it, and list it under its layer or among the plain clips. A
 * sample that ends, by itself or through a stop, calls DespawnSample, which takes it off its list
 * and puts it back. The methods for volume, pan, pause and stop find their samples through these
 * lists, so a sample that is no longer listed is out of their reach.
 */
using Brambleworks.Sound;

/// <summary>The pool of samples, and who plays what.</summary>
public partial class SoundManager
{
    internal SceneObject samplePivot = null!;
    internal AudioSample baseSample = null!;
    internal int startSampleCount = 50;

    /// <summary>Taken from the front, given back at the end.</summary>
    private readonly List<AudioSample> _samples = [];

    /// <summary>In the order in which they began. A layer that nobody plays is not in it.</summary>
    private readonly Dictionary<AudioLayer, List<AudioSample>> _playingSamples = [];
    private readonly List<AudioSample> _playingClipSamples = [];

    /// <summary>Lists that are empty, for the next layers.</summary>
    private readonly Stack<List<AudioSample>> _spare = [];
    private int _sampleIndex;

    /// <summary>
    /// With a target the sample is spatial and follows it; without one it is heard everywhere. The
    /// result is null only when Take gives none.
    /// </summary>
    public AudioSample? PlaySample(AudioLayer layer, int priority, MixerGroupType group, SceneObject? target)
    {
        var sample = Take(layer);
        sample?.Play(layer, priority, group, target);
        return sample;
    }

    public AudioSample? PlaySample(AudioLayer layer, int priority, MixerGroupType group, Vector3 position)
    {
        var sample = Take(layer);
        sample?.Play(layer, priority, group, position);
        return sample;
    }

    public void PlayClip(SoundClip clip, float volume)
    {
        if (Take() is { } sample)
        {
            sample.Play(clip, volume);
            _playingClipSamples.Add(sample);
        }
    }

    /// <summary>Back into the pool.</summary>
    public void DespawnSample(AudioLayer? layer, AudioSample sample)
    {
        // Reached through the sample's own Despawn, which has silenced it and lowered the layer's
        // count first.
        sample.Object.Active = false;
        if (layer is not null && _playingSamples.TryGetValue(layer, out var playing))
        {
            playing.Remove(sample);
            // An empty list must leave the dictionary, because GetTargetSample reads the first
            // entry without checking the count.
            if (playing.Count == 0)
            {
                _playingSamples.Remove(layer);
                _spare.Push(playing);
            }
        }
        else
        {
            // Also the way for a layer's sample that StopAllSamples has already unlisted: nothing
            // is found to remove, and it still returns to the pool.
            _playingClipSamples.Remove(sample);
        }

        _samples.Add(sample);
    }

    /// <summary>The first that plays the layer.</summary>
    public AudioSample? GetTargetSample(AudioLayer layer) => _playingSamples.TryGetValue(layer, out var playing) ? playing[0] : null;

    /// <summary>
    /// Reaches only samples that play now; one that starts later begins again at ratio 1.
    /// </summary>
    public void UpdateVolumeRatio(AudioLayer layer, float ratio)
    {
        if (_playingSamples.TryGetValue(layer, out var playing))
        {
            foreach (var sample in playing)
            {
                sample.UpdateVolumeRatio(ratio);
            }
        }
    }

    public void UpdatePanner(AudioLayer layer, float pan)
    {
        if (_playingSamples.TryGetValue(layer, out var playing))
        {
            foreach (var sample in playing)
            {
                sample.UpdatePanner(pan);
            }
        }
    }

    /// <summary>They fade out.</summary>
    public void StopSamples(List<AudioLayer> layers) => ForAll(layers, static sample => sample.Stop());

    public void PauseSamples(List<AudioLayer> layers) => ForAll(layers, static sample => sample.Pause());

    public void UnPauseSamples(List<AudioLayer> layers) => ForAll(layers, static sample => sample.UnPause());

    /// <summary>Makes room at once, without a fade.</summary>
    public void StopOldestSample(List<AudioLayer> layers)
    {
        AudioSample? oldest = null;
        foreach (var layer in layers)
        {
            // Each list is in order of starting, so its first entry is the oldest of that layer.
            // With firsts begun at 4, 2 and 7 seconds, the one from 2 goes; on a tie the earlier
            // layer in the list loses its sample.
            if (GetTargetSample(layer) is { } first && (oldest is null || oldest.playStartTime > first.playStartTime))
            {
                oldest = first;
            }
        }

        oldest?.Despawn();
    }

    /// <inheritdoc cref="StopOldestSample"/>
    public void StopLowestPrioritySample() =>
        _playingSamples.Values.SelectMany(static playing => playing).MinBy(static sample => sample.audioSource.Priority)?.Despawn();

    /// <summary>They fade out and find back into the pool by themselves.</summary>
    public void StopAllSamples()
    {
        // A sample that began in this frame leaves its list inside the call.
        var playing = _playingSamples.Values.SelectMany(static samples => samples).Concat(_playingClipSamples).ToArray();
        // Plain clips have no layer to take a fade from, so Stop sends them back to the pool at
        // once.
        foreach (var sample in playing)
        {
            sample.Stop();
        }

        // Samples that still fade are unlisted here, so a layer played again meanwhile starts a
        // fresh list without them.
        _playingSamples.Clear();
        _playingClipSamples.Clear();
    }

    /// <summary>Plain clips go on.</summary>
    public void PauseAllSamples()
    {
        foreach (var playing in _playingSamples.Values)
        {
            // No copy is needed, since pausing leaves the lists as they are.
            foreach (var sample in playing)
            {
                sample.Pause();
            }
        }
    }

    /// <summary>While an advertisement speaks.</summary>
    public void MuteAllSamples(bool mute) => volumeController.MasterVolume = mute ? 0 : 1;

    protected override void OnCreated()
    {
        // With 50 at the start the names run from SoundSample0 to SoundSample49, and the first one
        // added on demand is SoundSample50.
        for (var i = 0; i < startSampleCount; i++)
        {
            _samples.Add(Make());
        }
    }

    protected override void OnStarted() => volumeController.Init();

    private AudioSample Make()
    {
        var sample = baseSample.Copy(samplePivot);
        sample.Object.Name = $"SoundSample{_sampleIndex++}";
        sample.Object.Active = false;
        sample.Init();
        return sample;
    }

    private AudioSample? Take(AudioLayer layer)
    {
        if (Take() is not { } sample)
        {
            return null;
        }

        if (!_playingSamples.TryGetValue(layer, out var playing))
        {
            _playingSamples[layer] = playing = _spare.TryPop(out var spare) ? spare : [];
        }

        playing.Add(sample);
        return sample;
    }

    private AudioSample? Take()
    {
        // Once the manager is gone nothing is taken or listed, and callers have to cope with null.
        if (!this.Alive())
        {
            return null;
        }

        // An empty pool grows by one instead of refusing. Samples made this way stay in it
        // afterwards.
        if (_samples.Count == 0)
        {
            _samples.Add(Make());
        }

        var sample = _samples[0];
        _samples.RemoveAt(0);
        sample.Object.Active = true;
        return sample;
    }

    private void ForAll(List<AudioLayer> layers, Action<AudioSample> act)
    {
        foreach (var layer in layers)
        {
            if (_playingSamples.TryGetValue(layer, out var playing))
            {
                // Stop may despawn a sample at once, which removes it from this very list; looping
                // over the list itself would then throw.
                foreach (var sample in playing.ToArray())
                {
                    act(sample);
                }
            }
        }
    }
}
