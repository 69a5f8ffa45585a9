using Brambleworks.Sound;

/// <summary>A state of an animation makes a sound, once each time it is entered.</summary>
public class PlayAudioEventBehavior : StateBehavior
{
    /// <summary>The point of the state at which it sounds: 0.5 is halfway through the clip.</summary>
    internal float targetNormalizedTime;
    internal AudioEvent? audioEventTemplate;
    internal bool exitStop = true;

    private bool _isPlayed;

    private static AmbientSoundController? Sounds => SoundManager.Instance?.ambientController;

    public override void OnEntered(Animator animator, int layer, double time)
    {
        Sounds?.LoadAmbientSound(audioEventTemplate);
        _isPlayed = false;
    }

    public override void OnFrame(Animator animator, int layer, double time)
    {
        if (_isPlayed || time < targetNormalizedTime)
        {
            return;
        }

        _isPlayed = true;
        if (audioEventTemplate is not null)
        {
            Sounds?.PlayAmbientSound(audioEventTemplate, animator.Object);
        }
    }

    public override void OnLeft(Animator animator, int layer, double time)
    {
        if (exitStop && audioEventTemplate is not null && SoundManager.CheckInstance)
        {
            Sounds?.RemoveAmbientSound(audioEventTemplate, animator.Object);
        }
    }
}

/// <summary>A state of an animation ends a sound.</summary>
public class StopAudioEventBehavior : StateBehavior
{
    internal AudioEvent? audioEventTemplate;

    /// <summary>Already when the state begins.</summary>
    internal bool startStop;

    public override void OnEntered(Animator animator, int layer, double time)
    {
        if (startStop)
        {
            SoundManager.Instance?.StopEvent(audioEventTemplate, animator.Object);
        }
    }

    public override void OnLeft(Animator animator, int layer, double time)
    {
        if (SoundManager.CheckInstance)
        {
            SoundManager.Instance.StopEvent(audioEventTemplate, animator.Object);
        }
    }
}
