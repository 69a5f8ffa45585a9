namespace Brambleworks.Sound;

/// <summary>One way in which an event may sound. Every live copy of an event has layers of its own.</summary>
public sealed class AudioLayer
{
    /// <summary>Without one, nothing plays.</summary>
    public SoundClip? clip;
    public float volume = 1;
    public float pitch = 1;

    /// <summary>Weight among the other layers, when one is drawn.</summary>
    public float random;

    // Seconds.
    public float fadeInTime;
    public float fadeOutTime;

    /// <summary>At most so much is added to the pitch.</summary>
    public float randomPitch;

    public float triggerDelay;

    /// <summary>Above 0 it takes the place of <see cref="triggerDelay"/>: any delay up to it.</summary>
    public float randomTriggerDelay;
    public float startOffset;

    /// <summary>Plays until it is stopped.</summary>
    public bool loop;

    /// <summary>How many samples play it now.</summary>
    public int playingSamples;
}
