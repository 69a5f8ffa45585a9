/*
 * Pairs names with functions that build scene objects, in two tables under different folders.
 * Reading a table builds nothing: a clip is looked up only when the function of its entry runs.
 * Pieces go through Music, which settles mixer group and fade for them in one place, while the
 * entries of All choose their own volume and manner.
 */
using Tindra.Content.Sounds.Effects;
using Tindra.Content.Sounds.Music;
using Tindra.Content.Sounds.Places;
using static Tindra.Content.Sounds.Heard;

namespace Tindra.Content.Sounds;

/// <summary>Music, weather, and what travelers do, by name.</summary>
internal static class WorldEvents
{
    /// <summary>
    /// SoundShelf.Music lists the same four clips by hand; a piece added only here would be missing
    /// from SoundShelf.All.
    /// </summary>
    [Templates("Prefabs/Music/")]
    private static IEnumerable<(string, Func<SceneObject>)> Pieces() =>
    [
        ("Bgm_1", static () => Music(SomeoneIsHome.Clip)),
        ("Bgm_2", static () => Music(NothingUrgent.Clip)),
        ("Bgm_3", static () => Music(PlatformThree.Clip)),
        ("Bgm_4", static () => Music(LanternsUp.Clip)),
    ];

    /// <summary>
    /// PlaceEvents puts Island and its Place_ names under Folder too, so new names have to differ
    /// from those. Step, tool and travel clips reach SoundShelf by themselves if they are public
    /// static fields.
    /// </summary>
    [Templates(Folder)]
    private static IEnumerable<(string, Func<SceneObject>)> All() =>
    [
        // Rain is heard from everywhere, from afar too.
        ("Rain", static () => Always(PlaceSound.Rain, MixerGroupType.SFX, 0.5f, fade: 3)),
        ("Hum", static () => Close(0.5f, TravelSounds.Hum)),
        ("StepGrass", static () => Close(0.4f, StepSounds.Grass, StepSounds.Leaves)),
        ("StepWood", static () => Close(0.4f, StepSounds.Wood)),
        ("StepSnow", static () => Close(0.35f, StepSounds.Snow)),
        ("Splash", static () => Close(0.6f, StepSounds.Splash)),
        ("Water", static () => Working(0.7f, ToolSounds.Water)),
        ("Cast", static () => Close(0.7f, ToolSounds.Cast)),
        ("Cup", static () => Close(0.6f, ToolSounds.Cup)),
        ("Stir", static () => Working(0.7f, ToolSounds.Stir)),
        ("Sweep", static () => Working(0.6f, ToolSounds.Sweep)),
        ("Swish", static () => Close(0.6f, ToolSounds.Swish)),
        ("Lens", static () => Close(0.6f, ToolSounds.Lens)),
        ("Match", static () => Close(0.8f, ToolSounds.Match)),
        ("Umbrella", static () => Close(0.6f, ToolSounds.Umbrella)),
        ("Dig", static () => Working(0.6f, ToolSounds.Dig)),
        ("Ring", static () => Close(0.7f, TravelSounds.Bell)),
        ("Knock", static () => Close(0.6f, ToolSounds.Knock)),
        ("Strum", static () => Close(0.7f, ToolSounds.Strum)),
    ];

    private static SceneObject Music(SoundClip clip) => Always(clip, MixerGroupType.BGM, fade: 0.05f);
}
