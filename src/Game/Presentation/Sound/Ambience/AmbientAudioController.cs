namespace Brambleworks.Sound;

/// <summary>A small sound that belongs to a moving thing, such as its steps. It is heard when one looks closely.</summary>
public class AmbientAudioController : Component
{
    internal AudioEvent? soundTemplate;

    public virtual void Play()
    {
        if (SoundManager.CheckInstance && soundTemplate is not null)
        {
            SoundManager.Instance.ambientController.PlayAmbientSound(soundTemplate, Object);
        }
    }

    public virtual void Stop()
    {
        if (SoundManager.CheckInstance && soundTemplate is not null)
        {
            SoundManager.Instance.ambientController.RemoveAmbientSound(soundTemplate, Object);
        }
    }

    protected override void OnCreated() => SoundManager.Instance?.ambientController.LoadAmbientSound(soundTemplate);

    protected override void OnDisabled() => Stop();
}
