using Brambleworks.Sound;

/// <summary>The one live copy of an event's template, and how loud and on which side it is heard.</summary>
public sealed class EventContainer(AudioEvent template, SceneObject parent)
{
    private float _curVolumeRatio = 1;
    private float _curPanner;

    public AudioEvent audioTemplate { get; } = template;

    public AudioEvent audioInstance { get; } = template.Copy(parent);

    /// <summary>Where it was played last; nothing for a position, and after a stop.</summary>
    public SceneObject? target { get; private set; }

    public void Play(SceneObject? at)
    {
        target = at;
        audioInstance.Play(at);
        UpdateVolumeRatio(1);
        UpdatePanner(0);
    }

    public void Play(Vector3 position)
    {
        target = null;
        audioInstance.Play(position);
        UpdateVolumeRatio(1);
        UpdatePanner(0);
    }

    public void Stop()
    {
        target = null;
        audioInstance.Stop();
    }

    public void UpdateVolumeRatio(float ratio)
    {
        if (ratio == _curVolumeRatio)
        {
            return;
        }

        _curVolumeRatio = ratio;
        foreach (var layer in audioInstance.layers)
        {
            SoundManager.Instance.UpdateVolumeRatio(layer, ratio);
        }
    }

    public void UpdatePanner(float pan)
    {
        if (pan == _curPanner)
        {
            return;
        }

        _curPanner = pan;
        foreach (var layer in audioInstance.layers)
        {
            SoundManager.Instance.UpdatePanner(layer, pan);
        }
    }
}
