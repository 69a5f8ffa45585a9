using Brambleworks;
using Brambleworks.Sound;

/// <summary>Everything that can be heard.</summary>
public partial class SoundManager : SingletonMB<SoundManager>
{
    internal VolumeController volumeController = null!;
    internal AmbientSoundController ambientController = null!;
    internal BGMController bgmController = null!;

    /// <summary>Prepares a sound that will be played soon.</summary>
    public void LoadEvent(AudioEvent? audioEvent) { }

    /// <param name="audioEvent">The sound.</param>
    /// <param name="target">Where it comes from; null is everywhere.</param>
    public void PlayEvent(AudioEvent? audioEvent, SceneObject? target = null) { }

    /// <summary>Ends and forgets all sounds, before the Game scene is left.</summary>
    public void ReleaseAudioEvents() { }
}
