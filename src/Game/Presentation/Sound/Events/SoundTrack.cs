using Brambleworks.Sound;

/// <summary>The sounds of a film.</summary>
public sealed class SoundTrack() : FilmTrack("Sounds")
{
    /// <param name="at">Seconds from the beginning of the film.</param>
    /// <param name="sound">Nothing is silent.</param>
    public SoundTrack Play(double at, AudioEvent? sound)
    {
        if (sound is not null)
        {
            Call(at, () => SoundManager.Instance?.PlayEvent(sound));
        }

        return this;
    }
}
