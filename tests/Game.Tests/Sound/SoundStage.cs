using Brambleworks.Sound;
using Tindra.Content.Scenes;

namespace Tindra.Tests;

/// <summary>The mixing desk alone, with clips that are silent and know their length.</summary>
public sealed class SoundStage : IDisposable
{
    private readonly EmptyStage _stage = new();

    public SoundStage()
    {
        _stage.Add(new TimeManager());
        Host.Scenes.Add(SoundRoom.Build());
        _stage.Step();
    }

    public Host Host => _stage.Host;

    public SoundManager Manager => SoundManager.Instance;

    /// <summary>The clips that sound in the game of this thread, if only softly.</summary>
    public static IEnumerable<string?> Heard =>
        SoundManager.Instance.samplePivot.Children.Where(static sample => sample.Active && sample.Get<Voice>()!.Volume > 0).Select(static sample => sample.Get<Voice>()!.Clip?.Name);

    public static AudioLayer Layer(double seconds = 3, float fadeOut = 0, float weight = 0) =>
        new() { clip = new SoundClip("test/silence", seconds, static _ => { }), fadeOutTime = fadeOut, random = weight };

    /// <summary>A template, as content would have made it.</summary>
    public static T Event<T>(Func<T> make) where T : AudioEvent => Maker.Of(() =>
    {
        var made = make();
        _ = new SceneObject("Event", made);
        return made;
    });

    /// <summary>The live copy that sounds.</summary>
    public AudioEvent Play(AudioEvent template, SceneObject? target = null) => Manager.PlayEvent(template, target)!.audioInstance;

    public void Wait(double seconds) => _stage.Step((int)Math.Round(seconds * 100), 0.01);

    public void Dispose() => _stage.Dispose();
}
