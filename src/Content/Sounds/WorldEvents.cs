using Tindra.Content.Sounds.Effects;
using Tindra.Content.Sounds.Music;
using Tindra.Content.Sounds.Places;
using static Tindra.Content.Sounds.Heard;

namespace Tindra.Content.Sounds;

/// <summary>Music, weather, and what travelers do, by name.</summary>
internal static class WorldEvents
{
    [Template("Prefabs/Music/Bgm_1")]
    private static SceneObject Music1() => Always(SomeoneIsHome.Clip, MixerGroupType.BGM, fade: 0.05f);

    [Template("Prefabs/Music/Bgm_2")]
    private static SceneObject Music2() => Always(NothingUrgent.Clip, MixerGroupType.BGM, fade: 0.05f);

    [Template("Prefabs/Music/Bgm_3")]
    private static SceneObject Music3() => Always(PlatformThree.Clip, MixerGroupType.BGM, fade: 0.05f);

    [Template("Prefabs/Music/Bgm_4")]
    private static SceneObject Music4() => Always(LanternsUp.Clip, MixerGroupType.BGM, fade: 0.05f);

    /// <summary>Rain is heard from everywhere, from afar too.</summary>
    [Template(Folder + "Rain")]
    private static SceneObject Rain() => Always(PlaceSounds.Rain, MixerGroupType.SFX, 0.5f, fade: 3);

    [Template(Folder + "Hum")]
    private static SceneObject Hum() => Close(0.5f, TravelSounds.Hum);

    [Template(Folder + "StepGrass")]
    private static SceneObject StepGrass() => Close(0.4f, StepSounds.Grass, StepSounds.Leaves);

    [Template(Folder + "StepWood")]
    private static SceneObject StepWood() => Close(0.4f, StepSounds.Wood);

    [Template(Folder + "StepSnow")]
    private static SceneObject StepSnow() => Close(0.35f, StepSounds.Snow);

    [Template(Folder + "Splash")]
    private static SceneObject Splash() => Close(0.6f, StepSounds.Splash);

    [Template(Folder + "Water")]
    private static SceneObject Water() => Working(0.7f, ToolSounds.Water);

    [Template(Folder + "Cast")]
    private static SceneObject Cast() => Close(0.7f, ToolSounds.Cast);

    [Template(Folder + "Cup")]
    private static SceneObject Cup() => Close(0.6f, ToolSounds.Cup);

    [Template(Folder + "Stir")]
    private static SceneObject Stir() => Working(0.7f, ToolSounds.Stir);

    [Template(Folder + "Sweep")]
    private static SceneObject Sweep() => Working(0.6f, ToolSounds.Sweep);

    [Template(Folder + "Swish")]
    private static SceneObject Swish() => Close(0.6f, ToolSounds.Swish);

    [Template(Folder + "Lens")]
    private static SceneObject Lens() => Close(0.6f, ToolSounds.Lens);

    [Template(Folder + "Match")]
    private static SceneObject Match() => Close(0.8f, ToolSounds.Match);

    [Template(Folder + "Umbrella")]
    private static SceneObject Umbrella() => Close(0.6f, ToolSounds.Umbrella);

    [Template(Folder + "Dig")]
    private static SceneObject Dig() => Working(0.6f, ToolSounds.Dig);

    [Template(Folder + "Knock")]
    private static SceneObject Knock() => Close(0.6f, ToolSounds.Knock);

    [Template(Folder + "Strum")]
    private static SceneObject Strum() => Close(0.7f, ToolSounds.Strum);
}
