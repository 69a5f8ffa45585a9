/*
 * Asks the SoundManager to load the audio event on creation, ahead of the first PlaySound; without
 * an event or a manager, both steps do nothing.
 */
using Brambleworks.Sound;

/// <summary>The sound of a button.</summary>
public class CustomButtonSound : Component
{
    internal AudioEvent? audioEvent;

    public virtual void PlaySound()
    {
        if (audioEvent is not null)
        {
            SoundManager.Instance?.PlayEvent(audioEvent);
        }
    }

    protected override void OnCreated()
    {
        if (audioEvent is not null)
        {
            SoundManager.Instance?.LoadEvent(audioEvent);
        }
    }
}
