using Brambleworks;
using Brambleworks.Sound;

/// <summary>Everything that can be heard. This part knows the events: one live copy of each template.</summary>
public partial class SoundManager : SingletonMB<SoundManager>
{
    internal VolumeController volumeController = null!;
    internal AmbientSoundController ambientController = null!;
    internal BGMController bgmController = null!;

    /// <summary>Holds the live copies.</summary>
    internal SceneObject eventPivot = null!;

    private readonly List<EventContainer> _globalEvents = [];

    /// <summary>Prepares a sound that will be played soon.</summary>
    public EventContainer? LoadEvent(AudioEvent? template)
    {
        if (template is null)
        {
            return null;
        }

        foreach (var known in _globalEvents)
        {
            if (known.audioTemplate == template)
            {
                return known;
            }
        }

        var container = new EventContainer(template, eventPivot);
        _globalEvents.Add(container);
        return container;
    }

    /// <param name="template">The sound.</param>
    /// <param name="target">Where it comes from; nothing is everywhere.</param>
    public EventContainer? PlayEvent(AudioEvent? template, SceneObject? target = null)
    {
        var container = Find(template, target) ?? Find(template, null) ?? LoadEvent(template);
        container?.Play(target);
        return container;
    }

    public EventContainer? PlayEvent(AudioEvent? template, Vector3 position)
    {
        var container = Find(template, null) ?? LoadEvent(template);
        container?.Play(position);
        return container;
    }

    public void StopEvent(AudioEvent? template, SceneObject? target) => (Find(template, target) ?? Find(template, null))?.Stop();

    public bool IsPlayingEvent(AudioEvent? template, SceneObject? target) => Find(template, target)?.audioInstance.IsPlaying ?? false;

    /// <summary>Ends and forgets all sounds, before the Game scene is left.</summary>
    public void ReleaseAudioEvents()
    {
        StopAllSamples();
        foreach (var container in _globalEvents)
        {
            container.audioInstance.Object.Destroy();
        }

        _globalEvents.Clear();
    }

    private EventContainer? Find(AudioEvent? template, SceneObject? target)
    {
        foreach (var container in _globalEvents)
        {
            if (container.audioTemplate == template && container.target == target)
            {
                return container;
            }
        }

        return null;
    }
}
