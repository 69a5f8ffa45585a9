using Brambleworks.Sound;

namespace Tindra.Content.Sounds;

/// <summary>The way from a name to a sound that the game can play, and the forms that all sounds are poured into.</summary>
internal static class Heard
{
    public const string Folder = "Prefabs/Sound/";

    /// <summary>Nothing where no content is loaded.</summary>
    public static AudioEvent? As(string name) => Assets.Load<AudioEvent>(Folder + name);

    /// <summary>The same for one source alone. A template has one volume, which the source farthest away would turn down for all.</summary>
    public static AudioEvent Own(string name) => Maker.Of(() => Assets.Build(Folder + name)!).Get<AudioEvent>()!;

    /// <summary>Something that happens once. Quick repeats cut the oldest one off.</summary>
    /// <param name="clip">What is heard.</param>
    /// <param name="volume">0 to 1.</param>
    /// <param name="spread">How much higher it may be at random: 0.1 is not quite a whole tone.</param>
    /// <param name="most">So many at once.</param>
    public static SceneObject Once(SoundClip clip, float volume = 0.7f, float spread = 0, int most = 3) => Event(clip.Name, new AudioEvent
    {
        layers = [new AudioLayer { clip = clip, volume = volume, pitch = 1 - spread / 2, randomPitch = spread }],
        mixerGroup = MixerGroupType.SFX,
        maxPlaybackCount = most,
    });

    /// <summary>A moment of the story: the music makes way.</summary>
    public static SceneObject Moment(SoundClip clip, float volume = 0.9f) => Event(clip.Name, new AudioEvent
    {
        layers = [new AudioLayer { clip = clip, volume = volume, fadeOutTime = 0.3f }],
        mixerGroup = MixerGroupType.DuckBGM,
        priority = 32,
    });

    /// <summary>Goes on until somebody ends it.</summary>
    public static SceneObject Always(SoundClip clip, MixerGroupType group, float volume = 1, float fade = 1.5f) => Event(clip.Name, new AudioEvent
    {
        layers = [new AudioLayer { clip = clip, volume = volume, loop = true, fadeInTime = fade, fadeOutTime = fade }],
        mixerGroup = group,
        priority = 16,
    });

    /// <summary>What a traveler does, heard from where it happens.</summary>
    public static SceneObject Close(float volume, params SoundClip[] clips) => Close(volume, loop: false, clips);

    /// <summary>The same as long as the traveler goes on.</summary>
    public static SceneObject Working(float volume, SoundClip clip) => Close(volume, loop: true, clip);

    private static SceneObject Close(float volume, bool loop, params SoundClip[] clips) => Event(clips[0].Name, new AudioEvent
    {
        layers = [.. clips.Select(clip => new AudioLayer { clip = clip, volume = volume, loop = loop, pitch = 0.95f, randomPitch = 0.12f, fadeOutTime = loop ? 0.3f : 0 })],
        mixerGroup = MixerGroupType.Ambient,
        maxPlaybackCount = 4,
        randomNoRepeat = true,
        is3D = true,
    });

    private static SceneObject Event(string name, AudioEvent sound) => new(name, sound);
}
