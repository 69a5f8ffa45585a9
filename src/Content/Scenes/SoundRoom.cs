/*
 * Builds the sound object: the manager with its three controllers, and two pivots below it. The
 * manager refers to the controllers by its fields, and the same instances sit beside it as
 * components. Desk makes the tree of mixer groups, and Sample is handed over as a maker of voices.
 */
using Brambleworks.Sound;

namespace Tindra.Content.Scenes;

/// <summary>The mixing desk: the groups of sounds, the voices that wait, and where the camera begins to hear the world.</summary>
internal static class SoundRoom
{
    public static SceneObject Build()
    {
        var manager = new SoundManager
        {
            volumeController = new VolumeController { masterMixer = Desk() },
            // The ends of the player's zoom.
            ambientController = new AmbientSoundController { minAmbientFov = 25, maxAmbientFov = 40, angleAttenuattionRange = 5 },
            bgmController = new BGMController(),
            eventPivot = new SceneObject("Events"),
            samplePivot = new SceneObject("Samples"),
            baseSample = Maker.Of(Sample),
        };
        return new SceneObject("Sound", manager, manager.volumeController, manager.ambientController, manager.bgmController).Add(manager.eventPivot, manager.samplePivot);
    }

    private static Mixer Desk()
    {
        // Kept in a local because the ducking group must point to the very group that goes into
        // the tree.
        var music = new MixerGroup(nameof(MixerGroupType.BGM), "BGMVolume");
        // DuckBGM hangs below the effects, so SFXVolume governs it too, and it names no volume of
        // its own.
        var effects = new MixerGroup(nameof(MixerGroupType.SFX), "SFXVolume").Add(new MixerGroup(nameof(MixerGroupType.DuckBGM), makesWayFor: music));
        return new Mixer(new MixerGroup("Master", "MasterVolume").Add(new MixerGroup(nameof(MixerGroupType.None)), music, effects, new MixerGroup(nameof(MixerGroupType.Ambient), "AmbientVolume")));
    }

    private static AudioSample Sample()
    {
        var sample = new AudioSample { audioSource = new Voice() };
        _ = new SceneObject("SoundSample", sample, sample.audioSource);
        return sample;
    }
}
