/*
 * Checks what SoundManager does across events: its pool of samples, the live copies of templates,
 * releasing everything at once, and the volumes. Sounds are started through the stage or the
 * manager, and the results are read from samplePivot, eventPivot and the mixer. Whether a sample
 * has lived past its first frame decides if it ends at once or fades, so the short waits matter.
 */
using Brambleworks.Sound;
using static Tindra.Tests.SoundStage;

namespace Tindra.Tests;

public sealed class SoundManagerTests : IDisposable
{
    private readonly SoundStage _stage = new();

    private SoundManager Manager => _stage.Manager;

    private VolumeController Volume => Manager.volumeController;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void The_pool_grows_when_all_samples_sound()
    {
        // The high limit keeps the event from stealing its own samples, so the pool has to grow.
        // One play here and fifty below make 51.
        var sound = _stage.Play(Event(static () => new AudioEvent { layers = [Layer()], maxPlaybackCount = 100 }));
        var names = new HashSet<string>();
        for (var i = 0; i < 50; i++)
        {
            sound.Play(null);
        }

        foreach (var sample in Manager.samplePivot.Children)
        {
            // Add returns false for a name already seen, so this also catches two samples with one
            // name.
            Assert.True(sample.Active && names.Add(sample.Name));
        }

        Assert.Equal(51, names.Count);
        Assert.Contains("SoundSample50", names);
    }

    /// <summary>Samples of this frame leave the table while it is walked.</summary>
    [Fact]
    public void Everything_can_end_in_the_frame_in_which_it_began()
    {
        var old = _stage.Play(Event(static () => new AudioEvent { layers = [Layer(fadeOut: 0.2f)] }));
        // This makes old outlive its first frame. It is therefore still fading after the release,
        // while the sounds begun below are gone at once.
        _stage.Wait(0.1);
        var sounds = Enumerable.Range(0, 3).Select(_ => _stage.Play(Event(static () => new AudioEvent { layers = [Layer()], maxPlaybackCount = 2 }))).ToArray();
        sounds[0].Play(null);
        // A clip played without an event has to be released too.
        Manager.PlayClip(new SoundClip("test/clip", 1, static _ => { }), 0.5f);
        Manager.ReleaseAudioEvents();
        Assert.All(sounds, static sound => Assert.Equal(0, sound.layers[0].playingSamples));
        Assert.Equal(1, old.layers[0].playingSamples);
        _stage.Wait(0.4);
        Assert.All(Manager.samplePivot.Children, static sample => Assert.False(sample.Active));
        Assert.Empty(Manager.eventPivot.Children);
    }

    [Fact]
    public void A_template_has_one_copy_that_moves_to_where_it_is_played()
    {
        var template = Event(static () => new AudioEvent { layers = [Layer()], maxPlaybackCount = 2 });
        var (fox, owl) = (_stage.Host.Scenes.Add(new SceneObject("Fox")), _stage.Host.Scenes.Add(new SceneObject("Owl")));
        var container = Manager.PlayEvent(template, fox);
        Assert.Same(container, Manager.PlayEvent(template, owl));
        _stage.Wait(0.1);
        // The copy has moved on to the owl, so a stop meant for the fox must leave it playing.
        Manager.StopEvent(template, fox);
        Assert.True(Manager.IsPlayingEvent(template, owl));
        Manager.StopEvent(template, owl);
        _stage.Wait(0.3);
        Assert.Equal(0, container!.audioInstance.layers[0].playingSamples);
        Assert.Null(Manager.PlayEvent(null));
    }

    [Fact]
    public void Volumes_act_at_once_and_are_kept()
    {
        Assert.Equal((1, 1), (Volume.BGMVolume, Volume.SFXVolume));
        Volume.BGMVolumeRatio = 0.2f;
        // The mixer holds decibels: 20 · log10(0.2) = -13.98. Zero has no logarithm and is set to
        // -80.
        Assert.Equal(-13.98f, Volume.masterMixer.Get("BGMVolume")!.Value, 0.01f);
        Volume.BGMVolume = 0;
        Assert.Equal(-80f, Volume.masterMixer.Get("BGMVolume"));
        Volume.SFXVolume = 0;
        Manager.MuteAllSamples(true);
        Assert.Equal(-80f, Volume.masterMixer.Get("MasterVolume"));
        Manager.MuteAllSamples(false);
        Assert.Equal(0f, Volume.masterMixer.Get("MasterVolume"));

        // The next run finds them.
        var next = new VolumeController { masterMixer = Volume.masterMixer };
        // A fresh controller has to find both zeros in Init, without a setter being called.
        next.Init();
        Assert.Equal((0, 0), (next.BGMVolume, next.SFXVolume));
        // Groups are found by the name of the enum value, so a new value needs a group of that
        // name.
        Assert.All(Enum.GetValues<MixerGroupType>(), type => Assert.Equal(type.ToString(), Volume.GetAudioMixerGroup(type)?.Name));
    }
}
