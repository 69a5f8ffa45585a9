/*
 * Plays one event at its own object, at creation, at each enabling or only when Play is called.
 * OnCreated loads the event before it may play it. Stop passes the same event and object as Play.
 */
namespace Brambleworks.Sound;

public enum SoundPlayType
{
    AtCreation = 0,

    /// <summary>Whenever the component is switched on.</summary>
    AtEnable = 1,
    /// <summary>
    /// Neither callback tests for it, so the sound waits for a call to Play.
    /// </summary>
    OnCalled = 2,
}

/// <summary>Lets an object make its sound without any code.</summary>
public class AudioEventController : Component
{
    internal AudioEvent? soundTemplate;
    internal SoundPlayType playType;
    internal bool stopWhenDisabled;

    public virtual void Play() => SoundManager.Instance?.PlayEvent(soundTemplate, Object);

    public virtual void Stop()
    {
        if (SoundManager.CheckInstance)
        {
            SoundManager.Instance.StopEvent(soundTemplate, Object);
        }
    }

    protected override void OnCreated()
    {
        SoundManager.Instance?.LoadEvent(soundTemplate);
        // If it is created switched off, this start is skipped, and OnEnabled does not make up for
        // it.
        if (Enabled && playType == SoundPlayType.AtCreation)
        {
            Play();
        }
    }

    protected override void OnEnabled()
    {
        if (playType == SoundPlayType.AtEnable)
        {
            Play();
        }
    }

    protected override void OnDisabled()
    {
        if (stopWhenDisabled)
        {
            Stop();
        }
    }
}
